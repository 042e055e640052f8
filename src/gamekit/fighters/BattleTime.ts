import { Global } from '../../base/Global';
import { store } from '../../engine/store';
import { BattleUnitList } from './BattleUnitList';
import { Timeline } from './Timeline';

/** It never stands still. */
const SLOWEST = 0.1;

/** Everything in a battle is timed here: it follows the play speed that the player has chosen, and slow motion. */
export const BattleTime = store(
  class extends Timeline {
    private readonly slowdowns: { ratio: number; left: number }[] = [];

    setSpeed(speed: number) {
      Global.playSpeed = speed;
      this.apply();
    }

    /** For so long, as the player feels it, all goes on at a part of its speed. Of several, the slowest counts. */
    slowDown(ratio: number, ms: number) {
      this.slowdowns.push({ ratio: Math.max(ratio, SLOWEST), left: ms / Global.playSpeed });
      this.apply();
    }

    override advance(ms: number) {
      super.advance(ms);
      const { slowdowns } = this;
      if (!slowdowns.length) return;
      for (let i = slowdowns.length - 1; i >= 0; i--) {
        slowdowns[i].left -= ms;
        if (slowdowns[i].left <= 0) slowdowns.splice(i, 1);
      }
      this.apply();
    }

    override clear() {
      super.clear();
      this.slowdowns.length = 0;
      this.apply();
    }

    private apply() {
      this.speed = Global.playSpeed * this.slowdowns.reduce((slowest, { ratio }) => Math.min(slowest, ratio), 1);
      BattleUnitList.setSpeed(this.speed);
    }
  },
);
