import { Toast } from '../../uikit/panel';
import { NOT_OPEN_YET } from '../../uikit/panels/SystemOpen';

const closed = () => Toast.show(NOT_OPEN_YET);

/** Where the buttons around a battle lead. Who has these views puts them here. */
export const battleDoors = {
  /** The bonuses of a line-up: 0 the player's, 1 the opponent's. */
  formation: closed as (side: 0 | 1) => void,
  /** Which camp is strong against which. */
  restraint: closed,
};
