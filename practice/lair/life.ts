// Others dig, too, and they want the player's seat.
import { HOUR, MINUTE } from '../../src/base/durations';
import { Combat } from '../../src/data/Combat';
import { fight } from '../fight';
import { teamOf } from '../fight/lineups';
import { connection } from '../frame/server';
import { guildOf } from '../guild/guild';
import { after, meanwhile, type Player, playersHere, role, seconds, switches } from '../kit';
import { armiesAt } from '../people/armies';
import { crowdOf } from '../people/crowd';
import { personAt } from '../people/neighbours';
import { isMate } from './guilds';
import { cities, Type } from './land';
import { LogType, record } from './log';
import { tellDots } from './rewards';
import { isOpen, lair, whenChanged } from './season';
import { clear, freeSeats, holderAt, othersOf, own, put, type Seat, settle } from './seats';
import { tellAll, tellCity, tellDetail, tellInfo } from './tell';

const TURN = 5000;
/** Whoever has just sat down, or has been there to collect, is left in peace. */
const PEACE = 15 * MINUTE;
/** Somebody comes for the player's seat, be he there or not. */
const catchUp = meanwhile('lairRaids', {
  every: HOUR,
  season: lair,
  // `at` is the hour at which the raid was due, which may be long past when it is played.
  happens(player, at) {
    const { index, since } = own(player);
    // Seated at 10:50, he is spared at 11:00, since peace lasts until 11:05. Once a raid has taken
    // the seat, the later hours of the same catch-up find index 0 and do nothing.
    if (!index || at < since + PEACE) return;
    // Those who think that they can take it.
    const near = idlers(player).filter(
      (uuid) => !isMate(player, uuid) && Math.abs((personAt(player, uuid)?.role.lv ?? 0) - role(player).lv) < 8,
    );
    const uuid = player.oneOf(near);
    if (uuid) raid(player, uuid, { at });
  },
});
// Nobody digs any more.
lair.ends((player) => {
  // Raids due before the end must still be fought while he has his seat; the `settle` below takes
  // it away.
  catchUp(player);
  const { zone, city } = own(player);
  settle(player, { zone, city });
}, 'digs');

/** Those who have the map open. */
const watching = new WeakSet<Player>();
/**
 * Those with a turn already scheduled. Kept apart from `watching`, so that closing the map and
 * opening it again within one turn does not start a second chain of timers.
 */
const living = new WeakSet<Player>();

export function watch(player: Player) {
  // Comes before he counts as watching, so raids from his absence reach him through the log and
  // not as moves on the map.
  catchUp(player);
  watching.add(player);
  if (living.has(player)) return;
  living.add(player);
  after(TURN, () => live(player));
}
/**
 * The timer is not stopped here; its next turn notices and ends the chain.
 */
export const leave = (player: Player) => {
  watching.delete(player);
};

function live(player: Player) {
  if (!player.line || !watching.has(player)) {
    // Without this, `watch` would take the chain for running and never start it again.
    living.delete(player);
    return;
  }
  // Scheduled before the check below, so a silent line or a closed lair only skips a turn.
  after(TURN, () => live(player));
  // A line that has gone dead brings no news either.
  if (connection.silent || !isOpen(player)) return;
  catchUp(player);
  stir(player);
}

/** Somebody sits down, gives up, or is driven out, most often where the player looks. */
function stir(player: Player) {
  // In seven of ten cases it picks from the player's zone if that has such seats, else from the
  // whole land.
  const near = (seats: readonly Seat[]) => {
    const here = seats.filter(({ zone }) => zone === own(player).zone);
    return player.oneOf(here.length && player.random() < 0.7 ? here : seats);
  };
  const taken = near(othersOf(player));
  const free = near(freeSeats(player));
  const comer = player.oneOf(idlers(player));
  const what = player.random();
  // 0.4 to sit down, 0.2 to give up, 0.4 to drive somebody out. When somebody or something is
  // lacking, the roll falls through: 0.3 without a free seat clears a taken one. The player's
  // guild mates are not driven out.
  if (what < 0.4 && free && comer) put(player, free, comer);
  else if (what < 0.6 && taken) clear(player, taken);
  else if (taken && comer && !isMate(player, holderAt(player, taken)!)) put(player, taken, comer);
  for (const seat of [taken, free]) if (seat) tellCity(player, seat);
}

function idlers(player: Player) {
  // Whoever holds a seat is left out, so nobody sits in two places.
  const busy = new Set(othersOf(player).map((seat) => holderAt(player, seat)));
  return [...guildOf(player).members.map(({ uuid }) => uuid), ...crowdOf(1)].filter(
    (uuid) => uuid !== player.account && !busy.has(uuid),
  );
}

// For the player's seat

/** Somebody comes for the player's seat, and whoever defends it fights. */
function raid(player: Player, uuid: string, { at = seconds(), force = 1 }) {
  // The old place is copied first, since `settle` below moves the player and the winner still
  // needs the seat.
  const { zone, city, index } = own(player);
  const [army] = armiesAt(player, uuid, Combat.DRAGON_LAIR);
  const { isWon } = fight({
    attackers: { ...army, force },
    defenders: teamOf(player, Combat.DRAGON_LAIR),
    seed: player.seed(),
    type: Combat.DRAGON_LAIR_SEAT,
  });
  if (!isWon) {
    record(player, LogType.HELD, { uuid, id: city, time: at });
    tellDots(player);
    return;
  }
  const town = player.oneOf(cities.filter(({ type }) => type === Type.TOWN))!;
  // He lands in a random town of the same zone without a seat. Passing `at` ends his digging when
  // the raid came, and he has to be out before the other is put in.
  settle(player, { zone, city: town.id }, 0, at);
  put(player, { zone, city, index }, uuid);
  record(player, LogType.LOST, { uuid, id: city, newId: town.id, time: at });
  tellDots(player);
  // Somebody who is not looking has the log and the dot; the rest is only for an open map.
  if (!watching.has(player)) return;
  player.refuse('有人夺走了你的席位，快去信息里看看是谁');
  tellCity(player, { zone, city });
  player.send.GC_LONGXUE_MOVE({ zone, cityId: city, toZone: zone, toCityId: town.id });
}

whenChanged((player) => {
  if (watching.has(player)) tellAll(player);
});

switches('lair', {
  rob: {
    about: 'Somebody whom nobody can stop takes the seat of everybody in the dragon lair',
    run() {
      for (const player of playersHere()) {
        const uuid = idlers(player).find((one) => !isMate(player, one));
        // Only those with a seat can be robbed, and a hundredfold force stands in for an attacker
        // whom nobody stops.
        if (own(player).index && uuid) raid(player, uuid, { force: 100 });
      }
    },
  },
  ripen: {
    about: 'Everybody has dug for an hour more in the dragon lair',
    run() {
      for (const player of playersHere()) {
        // An earlier start counts as an hour more of digging. It also uses up the peace that is
        // reckoned from `since`.
        own(player).since -= HOUR;
        tellInfo(player);
        tellDetail(player, own(player));
      }
    },
  },
});
