import { disconnected } from '../../base/moments';
import { CityState } from '../../boot/cityEntry';
import { SessionHandler } from '../../boot/SessionHandler';
import { store } from '../../engine/store';
import type { ItemInfo } from '../../net/records';
import { Global, Msg } from '../../uikit/panel';
import { askFight } from './askFight';

/**
 * Fights that belong together. The server has fought all of them, and shows each when it is asked for: the first one at
 * once, every other one when the player has seen the result of the last.
 */
export const Match = store(
  class {
    /** The fight that is shown, from 1 on; 0 outside of a match. */
    championIndex = 0;
    /** How many there are. */
    atklen = 0;
    /** The fights are a match of the king war, and no replay of one. */
    dianfengFight = false;
    /** Of a match of the king war. */
    videoUuid = '';
    /** What the last fight brings. */
    championItems: readonly ItemInfo[] = [];
    private type = 0;
    /** Only the results of its fights are shown. */
    private isQuick = false;

    get hasNext() {
      return this.championIndex > 0 && this.championIndex < this.atklen;
    }

    /** Boxes that the fight which is shown brings. */
    get boxes() {
      return this.championIndex > 0 && !this.hasNext ? this.championItems : [];
    }

    /** Begins with the first fight. */
    playChampionCombat(type: number, atklen: number, items: readonly ItemInfo[] = []) {
      const isQuick = Global.IsQuickBattle;
      Object.assign(this, { type, atklen, championItems: items, championIndex: 0, videoUuid: '', isQuick });
      this.goOn();
    }

    /** The server shows the first fight of a king war's match by itself. */
    joined(type: number, videoUuid: string, atklen: number) {
      const isQuick = Global.IsQuickBattle;
      Object.assign(this, { type, videoUuid, atklen, championIndex: this.championIndex + 1, isQuick });
    }

    /** To the next fight. Without one the match is over, and there is only the city. */
    goOn() {
      const giveUp = () => {
        this.end();
        if (!CityState.isInCity) SessionHandler.GC_ENTER_CITY();
      };
      if (!this.next(giveUp)) giveUp();
    }

    /** Asks for the next fight, and says whether it has. `refused` runs if it does not come. */
    next(refused: () => void): boolean {
      const { type, championIndex, atklen, videoUuid, isQuick } = this;
      if (championIndex >= atklen) return false;
      this.championIndex++;
      const number = String(this.championIndex);
      const param = videoUuid ? [videoUuid, number, 1].join('|') : number;
      return askFight(() => Msg.CG_COMBAT_REPEAT(type, param), { isQuick, refused });
    }

    end() {
      Object.assign(this, { championIndex: 0, atklen: 0, championItems: [], videoUuid: '', dianfengFight: false });
    }
  },
);

disconnected.add(() => Match.end());
