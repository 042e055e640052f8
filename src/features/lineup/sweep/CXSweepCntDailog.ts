import { gain, inkSoft } from '../../../uikit/kit/colours';
import { font } from '../../../uikit/markup';
import { BasePanel, Lang, only } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { LineupPanel } from '../LineupPanel';
import { CXSweepCntDailogScene } from './CXSweepCntDailog.scene';

const SIZE = 24;

/** The server reads how often behind what is to be fought. */
const withCount = (param: string, count: number) => (param ? `${param}|${count}` : String(count));

/**
 * How often something shall be fought that costs a ticket. The line-up comes next, and the fights with it:
 * `CXSweepCntDailog.instance.show(ItemConst.ITEM_TILI, 5, Combat.FRIEND_BOSS, uuid)`
 */
export class CXSweepCntDailog extends BasePanel<typeof CXSweepCntDailogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CXSweepCntDailogScene;
  private itemID = 0;
  private maxNum = 1;
  private battleType = 0;
  private param = '';
  private freeSweepCnt = 0;

  show(itemID: number, maxNum: number, battleType: number, param = '', freeSweepCnt = 0) {
    Object.assign(this, { itemID, maxNum, battleType, param, freeSweepCnt });
    this.present();
  }

  protected override onFirst() {
    const { stepper, txtCount } = this.ui;
    stepper.change = (count) => {
      txtCount.rawText = `${count}/${this.maxNum}`;
    };
    this.press('btnOK', () => {
      const { battleType, param } = this;
      this.close();
      LineupPanel.instance.show(battleType, withCount(param, stepper.getCount()));
    });
  }

  override onShow() {
    const { ui, maxNum, freeSweepCnt } = this;
    ui.imgItem.skin = itemPicture(this.itemID);
    ui.stepper.setMinCount(1);
    ui.stepper.setMaxCount(maxNum);
    ui.stepper.setCount(freeSweepCnt || maxNum);
    const left = font(Lang.getLang('剩余免费挑战次数：'), inkSoft, SIZE) + font(freeSweepCnt, gain, SIZE);
    ui.txtTip.text = freeSweepCnt ? left : '';
  }
}
