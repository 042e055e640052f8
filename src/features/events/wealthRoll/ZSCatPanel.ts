import { ItemConst } from '../../../data/ItemConst';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { ItemInfo, Lang, only, type ReceivedFields, RoleData, set } from '../../../uikit/panel';
import { RollPage } from './RollPage';
import { ZSCatPanelScene } from './roll.scene';

const INGOT = ItemConst.ITEM_ZUANSHI;
/** The server tells only how many: no other word of it is needed for its picture. */
const ingots = (cnt: number) => set(new ItemInfo(), { id: INGOT, icon: INGOT, name: '元宝', rare: 4, order: 2, cnt });

/** The cat of merged servers and of the national day. */
export class ZSCatPanel extends RollPage {
  static get instance() {
    return only(this);
  }
  readonly scene = ZSCatPanelScene;
  protected readonly pace = { next: 250, rolls: 2500 };

  protected showWords({ leftCnt, needCharge }: ReceivedFields['GC_ABS_ACT_ZCJB_QUERY']) {
    const { txtCnt, htmlGet, txtMax, txtNeed } = this.ui;
    txtCnt.label = `${Lang.getLang('招财次数')} ${leftCnt}`;
    htmlGet.text = '本次最高奖励';
    txtMax.text = '次数已达上限';
    txtNeed.rawText =
      RoleData.showPriceType === 0
        ? Lang.getLangArg('再充值{1}元，获得招财次数哦!', [needCharge / 10])
        : Lang.getLangArg('再获得{1}VIP经验，获得招财次数哦!', [needCharge]);
  }

  protected override showWon(amount: number) {
    if (amount) RewardCommonPanel.instance.show([ingots(amount)]);
  }
}
