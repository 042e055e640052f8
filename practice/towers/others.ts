// Who else has climbed these towers.
import { BillboardType } from '../../src/data/billboard';
import { fight } from '../fight';
import { retells } from '../fight/archive';
import type { Player } from '../kit';
import { neighboursOf } from '../people/neighbours';
import { boards } from '../rankings';
import { campTowers, floorOf, sky, type Tower } from './climb';
import { boardOf, heightOf, orderOf } from './ladder';

/**
 * Sets up the rankings of the sky tower and the camps, and offers fights of neighbours to watch.
 * No fight is stored: `winnersOf` puts floor and uuid into an id, from which the function given to
 * `retells` builds the same order again.
 */
const SHOWN = 5;

const board = (tower: Tower) => boardOf(tower, (player) => floorOf(player, tower) - 1);
boards({ [BillboardType.ROLE_PATA]: board(sky) });
// Needs the types of the six camps to be consecutive numbers: tower 1 adds 0, tower 6 adds 5.
for (const tower of campTowers) boards({ [BillboardType.ROLE_TYPE_CAMPTOWER1 + tower.id - 1]: board(tower) });

const NAME = 'tower';

/** Those who have just got past a floor of the sky tower. */
export const winnersOf = (player: Player, floor: number) =>
  neighboursOf(player)
    .map(({ role }) => ({ role, height: heightOf(player, role.uuid, sky) }))
    .filter(({ role, height }) => height >= floor && fight(orderOf(player, role.uuid, sky, floor)).isWon)
    .sort((a, b) => a.height - b.height)
    .slice(0, SHOWN)
    .map(({ role }) => ({ videoUuid: [NAME, floor, role.uuid].join('/'), roleBase: role }));

retells((player, told) => {
  const [name, floor, uuid] = told.split('/');
  // Ids with another first part are left alone by returning undefined.
  return name === NAME ? { order: orderOf(player, uuid, sky, Number(floor)), panelIDs: [sky.panel] } : undefined;
});
