// Two guilds on three roads. Whoever wins a duel stays, with his wounds, until nobody is left on the other side.
import { Combat } from '../../src/data/Combat';
import { fight, type Order, type Team } from '../fight';
import { Field } from '../fight/fields';
import { seedOf } from '../frame/random';
import { decided } from '../guild/decided';
import { guildOf, guildsAtWar, type OtherGuild, playersIn } from '../guild/guild';
import { Deed, deed, type Player } from '../kit';
import { armiesAt } from '../people/armies';
import { Phase, relic } from '../relic/run';
import { MOST, ownWay, roadsOf, spreadOut, WAYS } from './roads';

export const Stage = { PREPARATION: 1, MATCHING: 2, FIGHTING: 3, OVER: 4 } as const;

/** Seconds, unless the whole contest is shorter than usual. */
const MATCHING = 15;
const DUEL = 10;
const fields = [Field.SNOW, Field.HILLS, Field.GREEN_WOOD];

interface Duel {
  order: Order;
  /** The player's guild has. */
  isWon: boolean;
  /** The places of both teams on their road, from 1 on. */
  our: number;
  their: number;
  /** Whoever wins it has won before. */
  isGreat: boolean;
  /** In duels of usual length, since the first one has begun. */
  ends: number;
}
export interface Road {
  ours: readonly Team[];
  theirs: readonly Team[];
  duels: readonly Duel[];
}

const kept = decided('territoryWar', relic, (player) => {
  const others = guildsAtWar(player).filter(({ uuid }) => uuid !== guildOf(player).uuid);
  const rival = player.oneOf(others)!;
  return {
    rival: rival.uuid,
    ours: roadsOf(player).map((road) => [...road]),
    // They keep their strongest for the end.
    theirs: spreadOut(
      rival.members.map(({ uuid }) => uuid),
      MOST,
    ).map((road) => road.toReversed()),
    /** Those of real players, as they went into it. */
    teams: Object.fromEntries(playersIn(player).map((one) => [one.account, teamAt(one, one.account)])),
  };
});
relic.ends((player) => {
  if (!guildOf(player).uuid) return;
  kept(player);
  if (ownWay(player)) deed(player, Deed.GUILD_WAR);
}, Phase.EXPLORATION);

export const rivalOf = (player: Player): OtherGuild =>
  guildsAtWar(player).find(({ uuid }) => uuid === kept(player).rival) ?? guildsAtWar(player)[1];

export const teamAt = (player: Player, uuid: string) => armiesAt(player, uuid, Combat.TERRITORY_WAR)[0];

function fightFor(way: number, ours: readonly Team[], theirs: readonly Team[]): Road {
  const duels: Duel[] = [];
  const seed = seedOf([...ours, ...theirs].map(({ role }) => role?.uuid).join()).at;
  let [our, their, ends] = [0, 0, 0];
  let [left, right] = [ours[0], theirs[0]];
  while (left && right) {
    const {
      order,
      isWon,
      left: after,
    } = fight({
      attackers: left,
      defenders: right,
      seed: seed + duels.length,
      type: Combat.TERRITORY_WAR,
      mapId: fields[way - 1],
    });
    // No two roads keep the same time.
    ends += 0.7 + 0.15 * ((duels.length * 3 + way * 2) % 5);
    const isGreat = duels.at(-1)?.isWon === isWon;
    duels.push({ order, isWon, our: our + 1, their: their + 1, isGreat, ends });
    [left, right] = isWon ? [after.attackers, theirs[++their]] : [ours[++our], after.defenders];
  }
  return { ours, theirs, duels };
}

/** Fought once for each war. */
const fought = new WeakMap<object, readonly Road[]>();
export function warOf(player: Player): readonly Road[] {
  const war = kept(player);
  const known = fought.get(war.ours);
  if (known) return known;
  const teamsAt = (uuids: readonly string[]) => uuids.map((uuid) => war.teams[uuid] ?? teamAt(player, uuid));
  const roads = WAYS.map((way, i) => fightFor(way, teamsAt(war.ours[i]), teamsAt(war.theirs[i])));
  fought.set(war.ours, roads);
  return roads;
}

/** How far the war is, with the seconds that are left of it, and how long a duel takes. */
export function stageOf(player: Player) {
  const { phase, left, lasts } = relic(player);
  if (phase === Phase.EXPLORATION) return { stage: Stage.PREPARATION, left, gone: 0, pace: DUEL };
  const matching = Math.min(MATCHING, Math.round(lasts / 6));
  const longest = Math.max(...warOf(player).map(({ duels }) => duels.at(-1)?.ends ?? 0));
  const pace = Math.min(DUEL, (lasts - matching) / (longest + 1));
  const passed = phase === Phase.CONTEST ? lasts - left : lasts + longest * pace;
  const gone = passed - matching;
  if (gone < 0) return { stage: Stage.MATCHING, left: -gone, gone: 0, pace };
  const rest = Math.ceil(longest * pace - gone);
  return rest > 0 ? { stage: Stage.FIGHTING, left: rest, gone, pace } : { stage: Stage.OVER, left: 0, gone, pace };
}

const outcomeOf = (ours: number, theirs: number) => {
  if (ours && theirs) return -1;
  return ours ? 1 : theirs ? 0 : -1;
};

/** How it stands on a road by now: what was fought, who fights, and how many are left. */
export function roadNow(player: Player, way: number) {
  const { gone, pace } = stageOf(player);
  const { ours, theirs, duels } = warOf(player)[way - 1];
  const done = duels.filter(({ ends }) => ends * pace <= gone);
  const won = done.filter(({ isWon }) => isWon).length;
  const duel = duels[done.length];
  const left = { ours: ours.length - (done.length - won), theirs: theirs.length - won };
  return {
    ...{ ours, theirs, done, duel, left },
    result: outcomeOf(left.ours, left.theirs),
    /** Seconds until the duel is over. */
    rest: duel ? Math.max(1, Math.ceil(duel.ends * pace - gone)) : 0,
  };
}

/** 1 for each road that is won in the end, 0 for each that is lost. */
export const outcomes = (player: Player) =>
  warOf(player).map(({ ours, theirs, duels }) => {
    const won = duels.filter(({ isWon }) => isWon).length;
    return outcomeOf(ours.length - (duels.length - won), theirs.length - won);
  });
