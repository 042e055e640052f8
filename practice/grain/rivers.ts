// The rivers and everybody who sails on them. Time passes there while the player is away, too.
import { Combat } from '../../src/data/Combat';
import { fight } from '../fight';
import { teamOf } from '../fight/lineups';
import { day, give, type Player, role, seconds, state } from '../kit';
import { armiesAt } from '../people/armies';
import { crowdOf } from '../people/crowd';
import { personAt } from '../people/neighbours';
import { Blessing, isBlessed, MORE, WEAKER } from './blessings';
import { loadOf, sailTimeOf, told } from './kinds';
import { LogType, record } from './log';
import { pay, scores } from './scores';

export const LANES = 15;
/** How many others sail on each river: some lanes are always free. */
const crowds = [12, 9, 6];
export const rivers = crowds.map((_, i) => i + 1);

export const Status = { SAILS: 1, SUNK: 2, SALVAGED: 3 } as const;

export interface Ship {
  id: number;
  river: number;
  /** Its lane, from 1. */
  pos: number;
  quality: number;
  uuid: string;
  /** When it has set out. */
  since: number;
  status: number;
  /** Of the player's: whose soldiers are aboard, by how much luck has raised the load, and when somebody comes for it. */
  helper?: string;
  luck?: number;
  raidAt?: number;
}

const waters = state('grain', () => ({ ships: [] as Ship[], nextId: 1, seen: 0 }));
export const robbed = day.state('grainRobbed', () => ({ count: 0 }));

export const arrivalOf = ({ since, quality }: Ship) => since + sailTimeOf(quality);
export const isOwn = (player: Player, { uuid }: Ship) => uuid === player.account;

export const shipsOf = (player: Player) => waters(player).ships;
export const shipAt = (player: Player, id: number) => shipsOf(player).find((ship) => ship.id === id);

const freeLanes = ({ ships }: { ships: readonly Ship[] }, river: number) =>
  Array.from({ length: LANES }, (_, i) => i + 1).filter(
    (pos) => !ships.some((ship) => ship.river === river && ship.pos === pos),
  );
/** A ship in one of the free lanes; nothing when there is none. */
export function setOut(player: Player, river: number, ship: Pick<Ship, 'quality' | 'uuid'> & Partial<Ship>) {
  const mine = waters(player);
  const lanes = freeLanes(mine, river);
  if (!lanes.length) return undefined;
  const set: Ship = {
    id: mine.nextId++,
    river,
    pos: player.oneOf(lanes)!,
    since: seconds(),
    status: Status.SAILS,
    ...ship,
  };
  mine.ships.push(set);
  return set;
}

export const hasRoom = (player: Player, river: number) => freeLanes(waters(player), river).length > 0;
/** The player's ships go where most lanes are free. */
export const emptiest = (player: Player) =>
  rivers.toSorted((a, b) => freeLanes(waters(player), b).length - freeLanes(waters(player), a).length)[0];

/** Most of them are small. */
const QUALITIES = [1, 1, 1, 2, 2, 2, 3, 3, 4, 5];

/** Others set out wherever there are fewer than usual. Nobody has seen since when those sail who came meanwhile. */
function crew(player: Player, before: number) {
  const mine = waters(player);
  const now = seconds();
  let hasSetOut = false;
  for (const [i, most] of crowds.entries()) {
    const others = mine.ships.filter((ship) => ship.river === i + 1 && !isOwn(player, ship)).length;
    for (let count = others; count < most; count++) {
      const quality = player.oneOf(QUALITIES)!;
      const age = Math.floor(player.random() * 0.9 * sailTimeOf(quality));
      const sailing = new Set(mine.ships.map(({ uuid }) => uuid));
      const free = crowdOf(0).filter((uuid) => !sailing.has(uuid));
      const set = setOut(player, i + 1, { quality, uuid: player.oneOf(free)!, since: Math.max(before, now - age) });
      hasSetOut ||= !!set;
    }
  }
  return hasSetOut;
}

/** Seconds between two ships of others that are robbed. */
const RAIDS = 300;
const MOST_WRECKS = 4;

function robOthers(player: Player, before: number) {
  const { ships } = waters(player);
  const count = Math.floor(seconds() / RAIDS) - Math.floor(before / RAIDS);
  const wrecks = ships.filter(({ status }) => status === Status.SUNK).length;
  const sailing = ships.filter((ship) => ship.status === Status.SAILS && !isOwn(player, ship));
  const sinking = sailing.length ? Math.min(count, MOST_WRECKS - wrecks) : 0;
  for (let i = 0; i < sinking; i++) player.oneOf(sailing)!.status = Status.SUNK;
  return sinking > 0;
}

/** Everybody who defends a ship: whoever wants it has to beat them all. */
const defendersOf = (player: Player, { helper }: Ship) => [
  ...(helper ? armiesAt(player, helper, Combat.GRAIN_SHIP_LINEUP) : []),
  teamOf(player, Combat.GRAIN_SHIP_LINEUP),
];

/** Somebody comes for a ship of the player's. */
export function raid(player: Player, ship: Ship, uuid: string, { time = seconds(), force = 1 } = {}) {
  const [army] = armiesAt(player, uuid, Combat.GRAIN_SHIP);
  const attackers = { ...army, force: isBlessed(player, Blessing.ARMOUR) ? force * WEAKER : force };
  const isWon = defendersOf(player, ship).every(
    (defenders) => fight({ attackers, defenders, seed: player.seed(), type: Combat.GRAIN_SHIP }).isWon,
  );
  if (isWon) ship.status = Status.SUNK;
  robbed(player).count++;
  record(player, { type: isWon ? LogType.LOST : LogType.HELD, time, quality: ship.quality, uuid, id: ship.id });
}

/** Those who think that they can take it. */
function raiderOf(player: Player) {
  const near = crowdOf(0).filter((uuid) => Math.abs((personAt(player, uuid)?.role.lv ?? 0) - role(player).lv) < 8);
  return player.oneOf(near.length ? near : crowdOf(0))!;
}

function arrive(player: Player, ship: Ship) {
  const { quality, status, luck = 0 } = ship;
  const isRobbed = status !== Status.SAILS;
  const load = loadOf(quality, isRobbed, luck / 100 + (isBlessed(player, Blessing.FREIGHT) ? MORE : 0));
  give(player, load);
  if (!isRobbed) scores(player).transport += 10 * quality;
  const type = isRobbed ? LogType.ARRIVED_ROBBED : LogType.ARRIVED;
  record(player, { type, time: arrivalOf(ship), quality, text: told(load), id: ship.id });
}

/** All that has happened since somebody looked last. True when the rivers look different. */
export function flow(player: Player, now = seconds()): boolean {
  const mine = waters(player);
  const before = mine.seen;
  mine.seen = now;
  for (const ship of mine.ships) {
    const { raidAt } = ship;
    if (!raidAt || raidAt > now) continue;
    ship.raidAt = 0;
    if (ship.status === Status.SAILS) raid(player, ship, raiderOf(player), { time: raidAt });
  }
  const arrived = mine.ships.filter((ship) => arrivalOf(ship) <= now);
  mine.ships = mine.ships.filter((ship) => arrivalOf(ship) > now);
  for (const ship of arrived) if (isOwn(player, ship)) arrive(player, ship);
  const hasNew = crew(player, before);
  const hasWrecks = robOthers(player, before);
  return arrived.length > 0 || hasNew || hasWrecks;
}

// Whatever has come home by midnight counts for the day, and has its blessings.
day.ends((player) => {
  flow(player, day.clock(player));
  pay(player);
});

/** Some ships are left alone; whoever comes for the others does so on the open river. */
const RAIDED = 0.4;
export function raidTime(player: Player, quality: number) {
  if (player.random() >= RAIDED) return 0;
  return seconds() + Math.floor(sailTimeOf(quality) * (0.3 + 0.5 * player.random()));
}

/** All of them, within half a minute. */
export function hurry(player: Player) {
  const { ships } = waters(player);
  ships.forEach((ship, i) => {
    ship.raidAt = 0;
    ship.since = seconds() + 6 + Math.floor((24 * i) / ships.length) - sailTimeOf(ship.quality);
  });
}
