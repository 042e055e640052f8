// Which campaigns of old are open.
import { campaign } from '../campaign/stages';
import { filled } from '../items/template';
import { isNewcomer, type Player } from '../kit';
import { classicsFrom } from '../notices/openings';
import { adventure, honours, playing, stories } from './progress';

/** Why a campaign is still closed; nothing when it is open. */
export function lockOf(player: Player, id = 1) {
  const from = classicsFrom[id - 1];
  return !isNewcomer(player) || campaign(player).stage > from ? '' : filled('通关第{1}关开启', from);
}

/** Something has opened that the player has never seen. */
export const isNewThere = (player: Player) => !lockOf(player) && !honours(player).won.length && !adventure(player).copy;

const State = { LOCKED: 0, OPEN: 1, PASSED: 2, TO_COME: 3 } as const;
/** Known by name only. */
const toCome = ['白马末路', '徐州之围'];

export function tellList(player: Player) {
  const { won } = honours(player);
  player.send.GC_CAVE_COPY_LIST({
    nowCopyId: playing(player),
    copies: [
      ...stories.map(({ id: copyID, name }) => {
        const desc = lockOf(player, copyID);
        const state = desc ? State.LOCKED : won.includes(copyID) ? State.PASSED : State.OPEN;
        return { copyID, name, bg: copyID, state, desc };
      }),
      ...toCome.map((name, i) => ({
        copyID: stories.length + i + 1,
        name,
        bg: stories.length + i + 1,
        state: State.TO_COME,
      })),
    ],
  });
}
