import { Money } from '../../gamekit/widgets/moneySources';
import { showPodium, showRanking } from '../../gamekit/widgets/showRanking';
import type { RoleBaseInfo } from '../../net/records';
import { countdown } from '../../uikit/countdown';
import { numberFix } from '../../uikit/numbers';
import { BasePanel, Lang, Msg } from '../../uikit/panel';
import { toDateTwo } from '../../uikit/times';
import type { contestScene } from './contestScene';

export interface Ranked {
  rank: number;
  jifen: number;
  roleBase: RoleBaseInfo;
}

/** A contest for points: how everybody stands, and the time that is left. */
export abstract class ContestPanel<R extends Ranked> extends BasePanel<ReturnType<typeof contestScene>> {
  /** The best, as many as the server tells of. */
  protected ranks: readonly R[] = [];
  /** The player's own place. */
  protected own!: R;
  /** When the season ends; 0 when nobody knows. */
  protected end = 0;

  /** What there is to know of somebody who takes part. */
  protected abstract showRole(role: RoleBaseInfo): void;
  /** What stands at the right below the points. */
  protected extra?(one: R): string;

  protected override onFirst() {
    const { daoju } = this.ui;
    this.setFull();
    daoju.setType(Money.TICKETS);
    daoju.bgClkFn = () => Msg.CG_ITEM_PATH(Money.TICKETS, 0);
  }

  override onShow() {
    const { ui, ranks, own, extra } = this;
    if (this.end)
      countdown(
        this.shown,
        'season',
        this.end,
        (left) => this.showTime(left),
        () => this.renew(),
      );
    const press = ({ roleBase }: R) => this.showRole(roleBase);
    showPodium(ui.podium, ranks, { role: ({ roleBase }) => roleBase, value: ({ jifen }) => jifen, press });
    showRanking(ui.ranks, ranks, own, {
      value: ({ jifen }) => jifen,
      note: ({ roleBase }) => Lang.fill('战力：{1}', [numberFix(roleBase.zhandouli)]),
      extra,
      press,
    });
  }

  private showTime(left: number) {
    this.ui.txtTime.rawText = Lang.getLang('赛季结束倒计时：') + toDateTwo(left);
  }
}
