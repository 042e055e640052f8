// The room for heroes: it can be enlarged, and nobody calls more of them than find a place.
import { AttrId } from '../../src/data/attributes';
import { ItemConst } from '../../src/data/ItemConst';
import { answer, isNewcomer, type Player, role, state, take } from '../kit';
import { heroBag } from './heroes';
import { perkOf } from './shared';

const STEP = 5;
const FIRST = 100;
const ENLARGEMENTS = 20;
const room = state('heroRoom', (player) => ({
  /** How often the player has bought more; whoever has played for long has bought half of it. */
  bought: isNewcomer(player) ? 0 : ENLARGEMENTS / 2,
}));
const priceOf = (player: Player) => 50 + 10 * room(player).bought;
/** For VIPs of this level. */
export const roomFor = (vipLv: number) => 10 * vipLv;
const capacityOf = (player: Player) =>
  FIRST + STEP * room(player).bought + roomFor(role(player).vipLv) + perkOf(player, AttrId.QIWU_SPECIAL_ATTR_34);

export const sendRoom = (player: Player) =>
  player.send.GC_HERO_CAP_QUERY({
    capacity: capacityOf(player),
    price: room(player).bought < ENLARGEMENTS ? priceOf(player) : -1,
  });

/** Whether so many more could stay; with a word to the player if not. */
export function hasRoomFor(player: Player, count: number) {
  const hasRoom = heroBag(player).owned.length + count <= capacityOf(player);
  if (!hasRoom) player.refuse('武将位置不足，请先扩充，或遣散几名武将');
  return hasRoom;
}

answer({
  CG_HERO_CAP_BUY(player) {
    if (room(player).bought >= ENLARGEMENTS) player.refuse('兑换次数达到上限');
    else if (take(player, { [ItemConst.ITEM_ZUANSHI]: priceOf(player) })) {
      room(player).bought++;
      sendRoom(player);
    }
  },
});
