import { Global } from '../../base/Global';
import { store } from '../../engine/store';
import { BattleUnitList } from './BattleUnitList';
import { Timeline } from './Timeline';

const SLOWEST = 0.1;

/** Everything in a battle is timed here: it follows the play speed that the player has chosen, and slow motion. */
export const BattleTime = store(
  class extends Timeline {
    private speedRatio = 1;

    setSpeed(speed: number) {
      Global.playSpeed = speed;
      this.apply();
    }

    /** Slow motion: 0.4 is less than half as fast. It never stands still. */
    setSpeedRatio(ratio: number) {
      this.speedRatio = Math.max(ratio, SLOWEST);
      this.apply();
    }

    private apply() {
      this.speed = Global.playSpeed * this.speedRatio;
      BattleUnitList.setSpeed(this.speed);
    }
  },
);
