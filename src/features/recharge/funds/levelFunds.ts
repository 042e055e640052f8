import { AttrId } from '../../../data/attributes';
import { BR } from '../../../uikit/markup';
import { type DiamondFundInfo, Lang, only, type ReceivedFields, RoleData } from '../../../uikit/panel';
import { FundPage, vipExpText } from './FundPage';
import { FundPanelScene, GodFundPanelScene } from './funds.scene';

/** Pays for the levels of the player. */
abstract class LevelFund extends FundPage {
  protected abstract readonly slogan: string;
  protected abstract extraOf(fund: DiamondFundInfo): string;

  GC_TEQUAN_ZSJIJIN_QUERY({ fund }: ReceivedFields['GC_TEQUAN_ZSJIJIN_QUERY']) {
    const { buyItem: product, fundFlag, lvRewardMsg: tiers } = fund;
    const level = RoleData.getAttr(AttrId.LEVEL);
    const ingots = tiers.reduce((sum, { lvReward }) => sum + lvReward.cnt, 0);
    this.tellFund(
      {
        product,
        isBought: fundFlag === 1,
        worth: Lang.fill('返还{1}元宝', [ingots]),
        extra: this.extraOf(fund),
        desc: [this.slogan, '等级超过则一次性获得所有元宝'].map(Lang.getLang).join(BR),
      },
      tiers.map(({ id, lv, lvReward, state }) => ({
        id,
        task: Lang.getLangArg('达到{1}级', [lv]),
        rewards: [lvReward],
        state,
        done: Math.min(level, lv),
        of: lv,
      })),
    );
  }
}

export class FundPanel extends LevelFund {
  static get instance() {
    return only(this);
  }
  readonly scene = FundPanelScene;
  protected readonly slogan = '超值性价比 伴您成长';

  protected extraOf({ vipexp }: DiamondFundInfo) {
    return vipExpText(vipexp);
  }
}

export class GodFundPanel extends LevelFund {
  static get instance() {
    return only(this);
  }
  readonly scene = GodFundPanelScene;
  protected readonly slogan = '助您成就大神之路';

  protected extraOf() {
    return Lang.fill('限购：{1}', [1]);
  }
}
