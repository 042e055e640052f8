// A run: five heroes, one on the field at a time, and all that they have found.
import { DAY } from '../../../src/base/durations';
import type { DilaoBuffItemInfo, DilaoHeroInfo } from '../../../src/net/records';
import type { Member } from '../../fight';
import { FULL } from '../../fight/fighters';
import { membersOf } from '../../fight/lineups';
import { type Condition, keptWounds } from '../../fight/wounds';
import { personOf } from '../../heroes';
import { type Given, type Goods, type Player, seasons, state, switches } from '../../kit';
import { foesAt, STAGES } from './foes';
import { boosts, infoOf, MOST_BOOSTS, potions } from './supplies';

const LASTS = DAY;
const FIRST_ENERGY = 50;
const FIRST_POTIONS = [5, 3, 1];

export const TEAM = 5;

const prison = switches('prison', { stage: { about: 'Where a run begins', value: 1 } });
const season = seasons('prison', { about: 'the run through the prison', phases: [{ lasts: LASTS }] });

export interface Box {
  /** The stage behind which it stood. */
  index: number;
  kind: 1 | 2 | 3;
  item: number;
  count: number;
  price: number;
  isForGold: boolean;
  /** Percent of the full price. */
  off: number;
}

export const run = season.state('prison', () => ({
  /** The player's heroes by their numbers in his bag. Clients know them by their places here, from 1 on. */
  team: [] as readonly number[],
  /** Who is on the field; 0 for nobody. */
  field: 0,
  stage: prison.stage,
  wounds: {} as Record<number, Condition>,
  /** Of those whom he fights now, if somebody has already. */
  foes: [] as readonly Condition[],
  held: Object.fromEntries(potions.map(({ id }, i) => [id, FIRST_POTIONS[i]])) as Goods,
  boxes: [] as readonly Box[],
}));
export type Run = ReturnType<typeof run>;

export const prisonLeft = (player: Player) => season(player).left;
/** Nobody has been chosen for it yet. */
export const isPrisonWaiting = (player: Player) => !run(player).team.length;

/** How far the player has ever come, and when; and up to which stage nobody was in danger. */
export const record = state('prisonRecord', () => ({ stage: 0, time: 0, easy: 0 }));

export const wounds = keptWounds((player) => run(player).wounds);

/** One of the five, as he is now; nobody when he has left the player. */
export function heroAt(player: Player, place: number) {
  const index = run(player).team[place - 1];
  const [hero] = index ? membersOf(player, [index]) : [];
  return hero && { ...hero, mp: FIRST_ENERGY, ...wounds.left(player, hero) };
}

/** Whoever has fallen makes room for the next who can stand. */
export function fieldNext(player: Player) {
  const mine = run(player);
  const canStand = (place: number) => (heroAt(player, place)?.hp ?? 0) > 0;
  if (mine.field && canStand(mine.field)) return;
  mine.field = mine.team.map((_, i) => i + 1).find(canStand) ?? 0;
}

export function foesOf(player: Player) {
  const { stage, foes } = run(player);
  if (stage > STAGES) return undefined;
  const team = foesAt(stage);
  return { ...team, heros: team.heros.map((hero, i) => ({ ...hero, ...foes[i] })) };
}

export const bonusOf = (player: Player) =>
  boosts.map(({ id, key, each }) => ({ key, value: 100 * each * (run(player).held[id] ?? 0) }));

// As clients hear of it

export const potionsOf = (player: Player) => potions.map(({ id }) => infoOf(id, run(player).held[id] ?? 0));
export const boostsOf = (player: Player): Given<DilaoBuffItemInfo>[] =>
  boosts.map(({ id }) => ({ item: infoOf(id, run(player).held[id] ?? 0), maxCnt: MOST_BOOSTS }));

export const team = (player: Player): Given<DilaoHeroInfo>[] =>
  run(player).team.flatMap((_, i) => {
    const hero = heroAt(player, i + 1);
    const { name, mp } = hero ?? {};
    return hero
      ? [{ heroSimple: { ...hero, index: i + 1 }, isFight: Number(run(player).field === i + 1), mp, maxMp: FULL, name }]
      : [];
  });

export const monsters = (player: Player): Given<DilaoHeroInfo>[] =>
  (foesOf(player)?.heros ?? []).map((hero: Member) => {
    const { id = 0, mp = FIRST_ENERGY } = hero;
    const { camp, job, name } = personOf(id)!;
    const looks = { icon: id, body: String(id), camp, job, name };
    return { heroSimple: { ...wounds.left(player, hero), ...hero, ...looks }, mp, maxMp: FULL, name };
  });
