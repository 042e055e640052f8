// Who has which treasure in the end: a guild keeps what it has defended, and takes what it has won.
import { guildOf } from '../guild/guild';
import { total } from '../heroes/heroes';
import type { Goods, Player } from '../kit';
import { sendGift } from '../mail';
import { board } from '../relic/boards';
import { Phase, relic } from '../relic/run';
import { chestsOf, starsOf } from '../relic/treasure';
import { outcomes, warOf } from './war';

/** What others have earned by exploring. */
const RIVAL_STARS = 3;

/** In the chest of a road, on the side of the player's guild or on the other one. */
export function chestAt(player: Player, isOwn: boolean, way: number): Goods {
  const stars = isOwn ? starsOf(player) : RIVAL_STARS;
  return stars ? chestsOf(stars)[way - 1] : {};
}

const wonBy = (player: Player) =>
  warOf(player)
    .flatMap(({ duels }) => duels)
    .filter(({ isWon, order }) => isWon && order.attackers.role?.uuid === player.account).length;

relic.ends((player) => {
  if (!guildOf(player).uuid) return;
  board(player).kills += wonBy(player);
  const chests = outcomes(player).flatMap((result, i) => [
    ...(result === 0 ? [] : [chestAt(player, true, i + 1)]),
    ...(result === 1 ? [chestAt(player, false, i + 1)] : []),
  ]);
  const goods = total(chests);
  if (!Object.keys(goods).length) return;
  sendGift(player, '公会宝藏', '公会守住和夺得的宝藏已送达，请查收。', goods);
}, Phase.CONTEST);
