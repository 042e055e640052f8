// What the client is told of the estate.

import { System } from '../../src/data/System';
import { Plot } from '../../src/features/fief/kinds';
import type { FiefPlaceInfo } from '../../src/net/records';
import { countOf, type Given, type Player } from '../kit';
import { dotAt } from '../notices';
import { itemChanged } from '../role';
import { bodyOf, roomOf, worksOf } from './buildings';
import { ORDER, receiveOrders } from './orders';
import { builtAt, estate, storedIn } from './state';
import { hasExpeditions } from './waters';

/** The level of the office at which each plot opens, one after another. */
export const opensAt: Readonly<Record<number, readonly number[]>> = {
  [Plot.GARDEN_MINE]: [1, 3, 5, 7, 9, 11],
  [Plot.GARDEN_BUILD]: [2, 4, 6, 8, 10, 12, 13, 14],
};
const LOCKED = -1;
export const FREE = 0;
/** A store of which less is full can wait. */
const WORTH_A_WAY = 0.1;

export function placeOf(player: Player, type: number, index: number): Given<FiefPlaceInfo> {
  const needLv = opensAt[type]?.[index - 1] ?? 0;
  const built = builtAt(player, type, index);
  if (!built) return { id: needLv > estate(player).lv ? LOCKED : FREE, index, needLv };
  const one = worksOf(built.kind);
  const stored = storedIn(built);
  const room = roomOf(one, built.lv);
  return {
    id: one.kind,
    type: one.kind,
    name: one.name,
    index,
    body: bodyOf(one, built.lv),
    resource: one.yields && stored >= room * WORTH_A_WAY ? one.yields.item : 0,
    haveMax: Number(room > 0 && stored >= room),
    needLv,
  };
}
const placesOf = (player: Player, type: number) => opensAt[type].map((_, i) => placeOf(player, type, i + 1));

/** After everything that has changed the estate or the military orders. */
export function sendEstate(player: Player) {
  if (receiveOrders(player)) return;
  player.send.GC_GARDEN_QUERY({
    cityLv: estate(player).lv,
    city: placeOf(player, Plot.GARDEN_CITY, 1),
    functionPlaces: placesOf(player, Plot.GARDEN_BUILD),
    resourcePlaces: placesOf(player, Plot.GARDEN_MINE),
    orderCnt: countOf(player, ORDER),
    expeditionRed: Number(countOf(player, ORDER) > 0 && hasExpeditions(player)),
  });
}

itemChanged.push((player, item) => {
  if (item === ORDER) sendEstate(player);
});
dotAt(System.FIEF, (player) => placesOf(player, Plot.GARDEN_MINE).some(({ haveMax }) => haveMax === 1));
