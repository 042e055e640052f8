/*
 * Paints one buff and keeps its remaining time running. `setData` stores and paints the buff, then
 * `updateTime` decides whether it shows and starts the countdown, which at its end calls `setData`
 * with nothing.
 */
import { clock } from '../../../engine/clock';
import { stop } from '../../../engine/timers';
import { countdown } from '../../../uikit/countdown';
import { Lang } from '../../../uikit/panel';
import { SceneWidget } from '../../../uikit/SceneWidget';
import { toClockHMS } from '../../../uikit/times';
import { BuffItemScene } from './BuffItem.scene';
import type { Buff } from './buffs';

/** What makes heroes stronger, and for how long: it goes when that is over. */
export class BuffItem extends SceneWidget<typeof BuffItemScene> {
  private buff?: Buff;

  constructor() {
    super(BuffItemScene);
    this.width = 176;
    this.height = 58;
    this.ghost = true;
  }

  /** Nothing hides it. */
  setData(buff?: Buff) {
    const { imgIcon, txtValue } = this.ui;
    this.buff = buff;
    if (buff) {
      imgIcon.skin = `worldwar/icon_${buff.isAttack ? 1 : 2}.png`;
      txtValue.text = Lang.getLangArg(buff.isAttack ? '攻击{1}%' : '生命{1}%', [buff.value]);
      txtValue.color = buff.isAttack ? '#ff9d8c' : '#7dffb0';
    }
    this.updateTime();
  }

  protected override onEnable() {
    // No countdown starts while the item is not live, so a buff that was set earlier gets its
    // countdown here.
    this.updateTime();
  }
  protected override onDisable() {
    stop(this, 'left');
  }

  private updateTime() {
    const { buff } = this;
    // Comes before the early return, or the countdown of the former buff could go on writing.
    stop(this, 'left');
    // A buff that ends exactly now is already hidden.
    this.visible = !!buff && buff.endsAt > clock.now;
    if (!buff || !this.visible || !this.live) return;
    countdown(
      this,
      'left',
      buff.endsAt,
      (left) => {
        this.ui.txtLeftTime.rawText = toClockHMS(left);
      },
      () => this.setData(),
    );
  }
}
