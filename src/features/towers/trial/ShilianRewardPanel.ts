import { PassPanel } from '../../../gamekit/pass/PassPanel';
import { type BuyItemInfo, Msg, only, type ReceivedFields, type ShilianTowerRewardInfo } from '../../../uikit/panel';
import { priceText } from './priceText';
import { ShilianRewardPanelScene } from './ShilianRewardPanel.scene';
import { Dot } from './trialTower';

const bannerOf = (tab: number) => `shilian/ad${tab}.png`;
const withNeed = (rewards: readonly ShilianTowerRewardInfo[]) =>
  rewards.map(({ needStar: of, ...reward }) => ({ ...reward, of }));

/** What the stars of the trial tower bring. */
export class ShilianRewardPanel extends PassPanel {
  static get instance() {
    return only(this);
  }
  readonly scene = ShilianRewardPanelScene;
  protected readonly task = '累计获得{1}星';
  protected readonly pages = [
    {
      title: '试炼奖励',
      banner: bannerOf(0),
      query: () => Msg.CG_SHILIAN_TOWER_REWARD_QUERY(),
      claim: (id: number) => Msg.CG_SHILIAN_TOWER_REWARD_GET(id),
    },
    {
      title: '试炼秘录',
      banner: bannerOf(1),
      query: () => Msg.CG_SHILIAN_TOWER_GIFT_QUERY(),
      claim: () => Msg.CG_SHILIAN_TOWER_GIFT_GET(),
    },
  ] as const;

  GC_SHILIAN_TOWER_REWARD_QUERY({ starCnt, rewards }: ReceivedFields['GC_SHILIAN_TOWER_REWARD_QUERY']) {
    this.tell(starCnt, withNeed(rewards));
  }

  GC_SHILIAN_TOWER_GIFT_QUERY({ isBuy, buyItem, vipExp, rewards }: ReceivedFields['GC_SHILIAN_TOWER_GIFT_QUERY']) {
    this.tellPass({ isBought: isBuy === 1, product: buyItem, vipExp }, withNeed(rewards));
  }

  GC_SHILIAN_TOWER_DOT({ dots }: ReceivedFields['GC_SHILIAN_TOWER_DOT']) {
    this.showDots((dots & Dot.STARS) > 0, (dots & Dot.PASS) > 0);
  }

  protected override priceOf(product: BuyItemInfo) {
    return priceText(product);
  }
}
