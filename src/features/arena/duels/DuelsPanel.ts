import { Money } from '../../../gamekit/widgets/moneySources';
import { showPodium, showRanking } from '../../../gamekit/widgets/showRanking';
import { numberFix } from '../../../uikit/numbers';
import { Lang, Msg, type RoleBaseInfo } from '../../../uikit/panel';
import { ContestPanel } from '../ContestPanel';
import type { duelsScene } from './duelsScene';

export interface Ranked {
  rank: number;
  jifen: number;
  roleBase: RoleBaseInfo;
}

/** A contest between single players. */
export abstract class DuelsPanel<R extends Ranked> extends ContestPanel<ReturnType<typeof duelsScene>> {
  /** The best, as many as the server tells of. */
  protected ranks: readonly R[] = [];
  /** The player's own place. */
  protected own!: R;

  /** What there is to know of somebody who takes part. */
  protected abstract showRole(role: RoleBaseInfo): void;
  /** What stands at the right below the points. */
  protected extra?(one: R): string;

  protected override onFirst() {
    const { daoju } = this.ui;
    super.onFirst();
    daoju.setType(Money.TICKETS);
    daoju.bgClkFn = () => Msg.CG_ITEM_PATH(Money.TICKETS, 0);
  }

  override onShow() {
    const { ui, ranks, own, extra } = this;
    const press = ({ roleBase }: R) => this.showRole(roleBase);
    this.showSeason();
    showPodium(ui.podium, ranks, { role: ({ roleBase }) => roleBase, value: ({ jifen }) => jifen, press });
    showRanking(ui.ranks, ranks, own, {
      value: ({ jifen }) => jifen,
      note: ({ roleBase }) => Lang.fill('战力：{1}', [numberFix(roleBase.zhandouli)]),
      extra,
      press,
    });
    this.showRank(own.rank, ui.ranks.own);
  }
}
