import { SoundManager } from '../../base/SoundManager';
import type { Node } from '../../engine/Node';
import type { Owner } from '../../engine/owner';
import { eachFrame } from '../../engine/timers';
import { tween } from '../../engine/tweens';
import { playMagicOnce } from '../../uikit/figures/playMagic';
import type { LuckyDraw, Won } from './LuckyDraw';
import { angleOf, lightOn } from './wheel';

const ROUNDS = 1800;
const TURNING = 5000;
const PRIZE_LIGHT = 10476;

/** What points at the prizes of a `prizeWheel`: it drifts among them until somebody draws. */
export class PrizePointer {
  constructor(
    private readonly ui: { pointer: Node; imgSelect: Node },
    private readonly draw: LuckyDraw<Won>,
  ) {}

  /** So many degrees a second, for as long as its owner lives. */
  drift(owner: Owner, degrees: number) {
    const { pointer, imgSelect } = this.ui;
    imgSelect.visible = false;
    eachFrame(owner, 'drift', (ms) => {
      if (!this.draw.isSecret) pointer.rotation = (pointer.rotation + (degrees * ms) / 1000) % 360;
    });
  }

  turnTo(target: number) {
    const { pointer, imgSelect } = this.ui;
    SoundManager.playUISound('drawCard3');
    imgSelect.visible = false;
    const done = () => this.draw.reach();
    tween(this.draw.turning, pointer, { rotation: angleOf(target) + ROUNDS }, TURNING, { ease: 'circInOut', done });
    this.draw.canBeSkipped();
  }

  light(target: number) {
    const { pointer, imgSelect } = this.ui;
    const { angle, action } = lightOn(target);
    pointer.rotation = angleOf(target);
    imgSelect.visible = true;
    imgSelect.rotation = angle;
    playMagicOnce(imgSelect, 0, 0, PRIZE_LIGHT, { action });
  }
}
