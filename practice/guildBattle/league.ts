// The league of the guilds: points for every victory, and more for those who come with many teams.
import { HOUR } from '../../src/base/durations';
import { Combat } from '../../src/data/Combat';
import { Panel } from '../../src/data/Panel';
import { standings } from '../arena/standings';
import { type Fight, fight } from '../fight';
import { Field } from '../fight/fields';
import { guildOf, isLed, playersIn } from '../guild/guild';
import { Deed, deed, meanwhile, type Player, regrowing } from '../kit';
import { guildNames } from '../people/guilds';
import type { Place } from '../rankings/places';
import { battle, keeperOf, Phase } from './season';
import { chosenOf, MOST, OWN, teamsOf } from './teams';

export const MOST_STAMINA = 10;
/** One for each fight. */
export const stamina = regrowing('guildBattleStamina', { most: MOST_STAMINA, each: () => HOUR });

/** Team against team, in their order, as long as both have some. */
export function meet(player: Player, left: number, right: number, count: number): Fight[] {
  const defenders = teamsOf(player, right, count);
  const attacking = teamsOf(player, left, count).slice(0, defenders.length);
  return attacking.map((attackers, i) =>
    fight({
      attackers,
      defenders: defenders[i],
      seed: player.seed(),
      type: Combat.GUILD_BATTLE,
      mapId: Field.ENEMY_CAMP,
    }),
  );
}

export const league = standings('guildLeague', {
  season: battle,
  others: guildNames.slice(1).map((_, i) => String(i + 1)),
  back: [Panel.GUILD_BATTLE],
  points: { start: 1000, best: 1600, least: 700 },
  worth(player, isWon, lead) {
    const full = isWon ? Math.min(90, Math.max(20, 40 + lead / 10)) : -Math.min(40, Math.max(10, 20 - lead / 20));
    return Math.round((full * chosenOf(player).length) / MOST);
  },
  raid(player, rival) {
    count(player);
    return meet(player, Number(rival), OWN, chosenOf(player).length);
  },
});

/** It counts for all whose own teams have fought. */
function count(player: Player) {
  const fighting = chosenOf(player).map(({ uuid }) => uuid);
  for (const one of playersIn(player)) if (fighting.includes(one.account)) deed(one, Deed.GUILD_WAR);
}

const entries = battle.state('guildBattleEntry', () => ({
  guild: '',
  isAsked: false,
  /** Whom it can fight now; 0 is nobody. */
  rival: 0,
  /** Whom it has met last. */
  last: 0,
}));

/** Where no officer plays, others have looked for fights. */
const PACE = 6 * HOUR;
const others = meanwhile('guildLeague', {
  every: PACE,
  most: 6,
  season: battle,
  from: (player) => battle.clock(player) - 3 * PACE,
  happens(player) {
    if (!isLed(player) || battle(player).phase !== Phase.LEAGUE) return;
    league.attack(player);
    tellStanding(player);
  },
});
battle.ends((player) => void entryOf(player), Phase.LEAGUE);

/** Who plays in the same guild, and has been here since the season began. */
const matesOf = (player: Player) => playersIn(player).filter((one) => one !== player && battle.isSame(player, one));

/** Whoever keeps it after the player knows how the guild stands. */
function tellStanding(player: Player) {
  const { jifen, isRanked, points } = league.stateOf(player);
  for (const one of matesOf(player)) Object.assign(league.stateOf(one), { jifen, isRanked, points: { ...points } });
}

/** Signed up by the player, or by the officers of his guild. */
function ownEntry(player: Player) {
  const mine = entries(player);
  const { uuid } = guildOf(player);
  if (mine.guild !== uuid) {
    Object.assign(mine, { guild: uuid, isAsked: false, rival: 0, last: 0 });
    const isIn = matesOf(player).some((one) => entries(one).guild === uuid && entries(one).isAsked);
    if (isLed(player) || isIn) enter(player);
    else league.leave(player);
  }
  return mine;
}
/** The one of the player's guild. */
export function entryOf(player: Player) {
  ownEntry(player);
  const keeper = keeperOf(player);
  const entry = ownEntry(keeper);
  others(keeper);
  return entry;
}

function enter(player: Player) {
  entries(player).isAsked = true;
  league.enter(player);
}
/** The guild takes part, for all who play in it. */
export function signUp(player: Player) {
  for (const one of [player, ...matesOf(player)]) if (!ownEntry(one).isAsked) enter(one);
}

export function findRival(player: Player) {
  const mine = entryOf(player);
  const others = league.offer(keeperOf(player), 4, 4, 4).map(({ uuid }) => Number(uuid));
  mine.rival = others.findLast((place) => place !== mine.rival && place !== mine.last) ?? others[0];
  return mine.rival;
}

/** The guild fights its rival, and has to look for another one. */
export function fightRival(player: Player) {
  const keeper = keeperOf(player);
  const mine = entryOf(player);
  const rival = String(mine.rival);
  const fights = meet(keeper, OWN, mine.rival, chosenOf(player).length);
  stamina.spend(keeper);
  Object.assign(mine, { rival: 0, last: mine.rival });
  count(player);
  league.fought(keeper, rival, fights);
  tellStanding(keeper);
  return league.stateOf(keeper).records.find(({ uuid }) => uuid === rival);
}

/** The guilds by their points, and their places among those at war. */
export const standingOf = (player: Player) => league.stateOf(keeperOf(player));
export function boardOf(player: Player) {
  const { places, own } = league.board(keeperOf(player));
  const placeOf = (one: Place) => ({ ...one, guild: one.uuid === own.uuid ? OWN : Number(one.uuid) });
  return { places: places.map(placeOf), own: placeOf(own) };
}
