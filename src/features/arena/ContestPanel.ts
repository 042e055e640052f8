import { SoundManager } from '../../base/SoundManager';
import type { Button } from '../../engine/controls/Button';
import type { Node } from '../../engine/Node';
import type { Scene } from '../../engine/scene';
import type { Label } from '../../engine/text/Label';
import { stop } from '../../engine/timers';
import { tween } from '../../engine/tweens';
import { seasonText } from '../../gamekit/contests/seasonText';
import { burst } from '../../gamekit/growth/celebrate';
import { countdown, endIn } from '../../uikit/countdown';
import { BasePanel, Lang, set, Toast } from '../../uikit/panel';

/** Where the text begins that tells of a better rank. */
const ABOVE_OWN = 300;
const RISE = 500;
const REST = 1600;
const FADE = 300;

/** A contest for points: how everybody stands, and the time that is left. */
export abstract class ContestPanel<S extends Scene<{ txtTime: Label; txtRise: Button }>> extends BasePanel<S> {
  /** When the season ends; 0 when nobody knows. */
  private end = 0;
  /** Where the player stood at the last look, if there was one. */
  private lastRank?: number;

  protected set leftTime(seconds: number) {
    this.end = endIn(seconds);
  }

  protected override onFirst() {
    this.setFull();
  }

  /** To the opponents. Between two seasons there are none. */
  protected challenge(opponents: { open(): void }) {
    if (this.end) opponents.open();
    else Toast.show('活动未开始');
  }

  protected timeText(left: number) {
    return seasonText(left);
  }

  protected showSeason() {
    const { txtTime } = this.ui;
    // Between two seasons nothing runs down.
    stop(this.shown, 'season');
    txtTime.rawText = '';
    if (!this.end) return;
    const show = (left: number) => {
      txtTime.rawText = this.timeText(left);
    };
    countdown(this.shown, 'season', this.end, show, () => this.renew());
  }

  /** Says so where the player's own place stands if he has risen since the last look. 0 is no place. */
  protected showRank(rank: number, place: Node) {
    const { lastRank } = this;
    this.lastRank = rank;
    if (lastRank !== undefined && rank && (!lastRank || rank < lastRank)) this.cheer(lastRank - rank, place);
  }

  private cheer(places: number, place: Node) {
    const { txtRise } = this.ui;
    burst(place, { isGolden: true, scale: 0.6 });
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
}
