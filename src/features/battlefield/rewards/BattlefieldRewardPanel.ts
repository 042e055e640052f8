import { PassPanel } from '../../../gamekit/pass/PassPanel';
import { type BattlefieldRewardInfo, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { BattlefieldRewardPanelScene } from './BattlefieldRewardPanel.scene';

/** Bits of the red dots. */
const Dot = { REWARDS: 1, TREASURY: 2 } as const;
const withNeed = (rewards: readonly BattlefieldRewardInfo[]) =>
  rewards.map(({ needCnt: of, ...reward }) => ({ ...reward, of }));

/** What the tokens bring that were spent on the battlefield. One press takes all that is ready. */
export class BattlefieldRewardPanel extends PassPanel {
  static get instance() {
    return only(this);
  }
  readonly scene = BattlefieldRewardPanelScene;
  protected readonly task = '消耗{1}个战场令';
  protected readonly pages = [
    {
      title: '战场奖励',
      banner: 'battlefield/dzc_banner_zcjl01.png',
      query: () => Msg.CG_GARDEN_BATTLE_REWARD_QUERY(),
      claim: () => Msg.CG_GARDEN_BATTLE_REWARD_GET(),
    },
    {
      title: '战场宝库',
      banner: 'battlefield/dzc_banner_zcbk02.png',
      query: () => Msg.CG_GARDEN_BATTLE_CHARGE_QUERY(),
      claim: () => Msg.CG_GARDEN_BATTLE_CHARGE_GET(),
    },
  ] as const;

  GC_GARDEN_BATTLE_REWARD_QUERY({ usedCnt, rewards }: ReceivedFields['GC_GARDEN_BATTLE_REWARD_QUERY']) {
    this.tell(usedCnt, withNeed(rewards));
  }
  GC_GARDEN_BATTLE_CHARGE_QUERY(treasury: ReceivedFields['GC_GARDEN_BATTLE_CHARGE_QUERY']) {
    const { usedCnt, isBuy, vipExp, buyItem: product, rewards } = treasury;
    this.tellPass({ isBought: isBuy === 1, product, vipExp }, withNeed(rewards), usedCnt);
  }
  GC_GARDEN_BATTLE_REWARD_RED({ dots }: ReceivedFields['GC_GARDEN_BATTLE_REWARD_RED']) {
    this.showDots((dots & Dot.REWARDS) > 0, (dots & Dot.TREASURY) > 0);
  }
}
