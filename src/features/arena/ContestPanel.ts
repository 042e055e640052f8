import { SoundManager } from '../../base/SoundManager';
import { stop } from '../../engine/timers';
import { tween } from '../../engine/tweens';
import { burst } from '../../gamekit/growth/celebrate';
import { Money } from '../../gamekit/widgets/moneySources';
import { showPodium, showRanking } from '../../gamekit/widgets/showRanking';
import type { RoleBaseInfo } from '../../net/records';
import { countdown, momentIn } from '../../uikit/countdown';
import { numberFix } from '../../uikit/numbers';
import { BasePanel, Lang, Msg, set } from '../../uikit/panel';
import { toDateTwo } from '../../uikit/times';
import type { contestScene } from './contestScene';

/** Where the text begins that says so. */
const ABOVE_OWN = 300;
const RISE = 500;
const REST = 1600;
const FADE = 300;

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
  private end = 0;
  /** Where the player stood at the last look, if there was one. */
  private lastRank?: number;

  protected set leftTime(seconds: number) {
    this.end = seconds > 0 ? momentIn(seconds) : 0;
  }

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
    // Between two seasons nothing runs down.
    stop(this.shown, 'season');
    ui.txtTime.rawText = '';
    if (this.end)
      countdown(
        this.shown,
        'season',
        this.end,
        (left) => {
          ui.txtTime.rawText = this.timeText(left);
        },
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
    const { lastRank } = this;
    if (lastRank !== undefined && own.rank && (!lastRank || own.rank < lastRank)) this.cheer(lastRank - own.rank);
    this.lastRank = own.rank;
  }

  /** The player has risen since the last look. */
  private cheer(places: number) {
    const { txtRise, ranks } = this.ui;
    burst(ranks.own, { isGolden: true, scale: 0.6 });
    SoundManager.playUISound('get');
    if (places <= 0) return;
    const from = this.ui.height - ABOVE_OWN;
    txtRise.label = Lang.getLangArg('排名上升{1}名', [places]);
    set(txtRise, { visible: true, alpha: 1, y: from });
    tween(txtRise, txtRise, { y: from - 40 }, RISE, {
      ease: 'quadOut',
      done: () => tween(txtRise, txtRise, { alpha: 0 }, FADE, { delay: REST }),
    });
  }

  protected timeText(left: number) {
    return Lang.getLang('赛季结束倒计时：') + toDateTwo(left);
  }
}
