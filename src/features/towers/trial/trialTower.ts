import { Combat } from '../../../data/Combat';
import { store } from '../../../engine/store';
import { LineupPanel } from '../../lineup/LineupPanel';

/** The bits of what can be taken. */
export const Dot = { STARS: 2, PASS: 4 } as const;

/** What its dialogs have in common. */
export const Trial = store(
  class {
    /** The server says as what its fights count. */
    combatType: number = Combat.TRIAL_TOWER;

    fight(floor: number | string) {
      LineupPanel.instance.show(this.combatType, String(floor));
    }
  },
);
