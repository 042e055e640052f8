// Who sits where. Others were here before the player came.

import { HOUR } from '../../src/base/durations';
import { ItemConst } from '../../src/data/ItemConst';
import { madeUpMates } from '../guild/guild';
import { type Goods, type Player, reward, seconds } from '../kit';
import { sendGift } from '../mail';
import { crowdOf } from '../people/crowd';
import { isMate, mined } from './guilds';
import { cities, citiesOf, cityAt, isVein, SEATS, Type, yieldOf, ZONES } from './land';
import { lair } from './season';

/** So many seconds of output a seat holds. */
export const MOST = 2 * HOUR;
/** How many of the seats are taken at the start, by the type of their vein: everybody wants the best. */
const CROWDED = [0, 0, 0.3, 0.42, 0.6, 0.9];
const BONUS = 0.04;

export interface Place {
  zone: number;
  city: number;
}
export interface Seat extends Place {
  index: number;
}

const keyOf = ({ zone, city, index }: Seat) => `${zone}|${city}|${index}`;
export const seatIn = (text: string): Seat | undefined => {
  const [zone, city, index] = text.split('|').map(Number);
  const isReal = zone <= ZONES && index >= 1 && index <= SEATS && citiesOf(zone).some(({ id }) => id === city);
  const found = cityAt(city);
  return isReal && found && isVein(found) ? { zone, city, index } : undefined;
};

const allSeats = Array.from({ length: ZONES }, (_, i) => i + 1).flatMap((zone) =>
  citiesOf(zone)
    .filter(isVein)
    .flatMap(({ id: city }) => Array.from({ length: SEATS }, (_, i): Seat => ({ zone, city, index: i + 1 }))),
);

const ground = lair.state('lairSeats', (player) => ({ seats: crowded(player) }));
/** Where the player is, and since when he digs there. */
export const own = lair.state('lairPlace', () => ({ zone: 1, city: cities[0].id, index: 0, since: seconds() }));

function crowded(player: Player) {
  const mates = madeUpMates(player).map(({ uuid }) => uuid);
  const others = crowdOf(1).filter((uuid) => !mates.includes(uuid));
  // The player's own people stay together, so that it is worth joining them.
  const theirs = mates
    .slice(0, 7)
    .map((uuid, i): [string, string] => [keyOf({ zone: 1, city: i < 4 ? 6 : 9, index: 2 * (i % 4) + 1 }), uuid]);
  const seats: Record<string, string> = Object.fromEntries(theirs);
  for (const seat of allSeats) {
    const key = keyOf(seat);
    if (!seats[key] && player.random() < CROWDED[cityAt(seat.city)!.type]) {
      const [uuid] = others.splice(Math.floor(player.random() * others.length), 1);
      if (uuid) seats[key] = uuid;
    }
  }
  return seats;
}

/** By uuid; nothing for a free seat. */
export const holderAt = (player: Player, seat: Seat): string | undefined => ground(player).seats[keyOf(seat)];
export const holdersIn = (player: Player, { zone, city }: Place) =>
  Array.from({ length: SEATS }, (_, i) => i + 1).flatMap((index) => {
    const uuid = holderAt(player, { zone, city, index });
    return uuid ? [{ index, uuid }] : [];
  });
export const put = (player: Player, seat: Seat, uuid: string) => {
  ground(player).seats[keyOf(seat)] = uuid;
};
export const clear = (player: Player, seat: Seat) => {
  delete ground(player).seats[keyOf(seat)];
};
/** Everybody who sits somewhere, the player left out. */
export const othersOf = (player: Player) =>
  allSeats.filter((seat) => {
    const holder = holderAt(player, seat);
    return holder && holder !== player.account;
  });
export const freeSeats = (player: Player) => allSeats.filter((seat) => !holderAt(player, seat));

/** What those of the player's guild who dig side by side gain from it. */
export function bonusIn(player: Player, place: Place) {
  const mates = holdersIn(player, place).filter(({ uuid }) => isMate(player, uuid));
  return BONUS * Math.max(0, mates.length - 1);
}

// What the player digs

const digsIn = (player: Player) => {
  const { city, index } = own(player);
  return index > 0 || cityAt(city)?.type === Type.TOWN;
};
export const outputTime = (player: Player, moment = seconds()) =>
  digsIn(player) && lair(player).phase === 'digs' ? Math.min(MOST, moment - own(player).since) : 0;

/** What has come together, which is the player's from now on. */
function dig(player: Player, moment = seconds()): Goods {
  const mine = own(player);
  const goods = yieldOf(cityAt(mine.city)!.type, outputTime(player, moment), mine.index ? bonusIn(player, mine) : 0);
  // Whoever looks too soon loses nothing.
  if (Object.keys(goods).length) mine.since = moment;
  mined(player).coins += goods[ItemConst.ITEM_LONGMAI] ?? 0;
  return goods;
}

export function collect(player: Player) {
  const goods = dig(player);
  const hasSome = Object.keys(goods).length > 0;
  if (hasSome) reward(player, goods);
  else player.refuse('还没有收益');
  return hasSome;
}

/** Somewhere else. What the old place has yielded comes by mail. */
export function settle(player: Player, { zone, city }: Place, index = 0, moment = seconds()) {
  const mine = own(player);
  const goods = dig(player, moment);
  if (Object.keys(goods).length) {
    sendGift(player, '龙脉收益', '您已不在原来的龙脉，这是您在那里挖到的全部收益。', goods);
  }
  if (mine.index) clear(player, mine);
  Object.assign(mine, { zone, city, index, since: moment });
  if (!index) return;
  put(player, mine, player.account);
  if (cityAt(city)?.type === Type.PALACE) mined(player).hasHeldPalace = true;
}
