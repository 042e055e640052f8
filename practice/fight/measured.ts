// Foes who fit the player: so many times as strong as his heroes were when they were measured.
import { AttrId } from '../../src/data/attributes';
import type { AttrInfo } from '../../src/net/records';
import type { Player } from '../frame/Player';
import { heroAt, heroBag, personOf, strengthOf } from '../heroes';
import { gradeAt, type Owned } from '../heroes/heroes';
import { together } from '../heroes/settled';
import type { Team } from '.';

export interface Measure {
  hp: number;
  atk: number;
  def: number;
  speed: number;
  /** Whatever else works in their fights. */
  more?: readonly AttrInfo[];
  lv: number;
  star: number;
  /** How many they are. */
  count: number;
}

const STRONGEST = 6;
const main: readonly number[] = [AttrId.HP, AttrId.ATK, AttrId.DEF, AttrId.SPEED];

/** What each of them has, if they had all the same. */
export const meanOf = (heroes: readonly Owned[]) =>
  together(...heroes.map(strengthOf)).map(({ key, value }) => ({ key, value: Math.round(value / heroes.length) }));

/** The mean of those in the player's main line-up. */
export function measureOf(player: Player): Measure {
  const best = heroBag(player)
    .lineup.flatMap((index) => heroAt(player, index) ?? [])
    .slice(0, STRONGEST);
  const mean = (value: (hero: (typeof best)[number]) => number) =>
    Math.round(best.reduce((sum, hero) => sum + value(hero), 0) / Math.max(1, best.length));
  const attributes = meanOf(best);
  const attribute = (id: number) => attributes.find(({ key }) => key === id)?.value ?? 0;
  return {
    hp: attribute(AttrId.HP),
    atk: attribute(AttrId.ATK),
    def: attribute(AttrId.DEF),
    speed: attribute(AttrId.SPEED),
    more: attributes.filter(({ key }) => !main.includes(key)),
    lv: mean(({ lv }) => lv),
    star: mean(({ star }) => star),
    count: best.length,
  };
}

/** What somebody has who is so many times as strong. */
const attributesBy = ({ hp, atk, def, speed, more = [] }: Measure, strength: number) => [
  { key: AttrId.HP, value: Math.round(hp * strength) },
  { key: AttrId.ATK, value: Math.round(atk * strength) },
  { key: AttrId.DEF, value: Math.round(def * strength) },
  { key: AttrId.SPEED, value: speed },
  ...more,
];

const LIFE_PER_POWER = 6;
const powerBy = ({ hp }: Measure, strength: number) => Math.round((hp * strength) / LIFE_PER_POWER);

/** Somebody who is so many times as strong, as lists show him and as he fights. */
export function heroBy(measure: Measure, strength: number, id: number, index: number) {
  const { name, camp, job } = personOf(id)!;
  return {
    ...{ id, fatherID: id, icon: id, body: String(id), name, camp, job, index, cnt: 1 },
    ...{ lv: measure.lv, star: measure.star, quality: gradeAt(measure) },
    zhandouli: powerBy(measure, strength),
    attrs: attributesBy(measure, strength),
  };
}

/** `body` is who they look like, if not themselves. */
export function foesBy(
  measure: Measure,
  strength: number,
  name: string,
  foes: readonly { id: number; body?: number }[],
): Team {
  const { lv, count } = measure;
  // Beginners have few heroes, and meet few.
  const many = Math.ceil((foes.length * count) / STRONGEST);
  const heros = foes
    .slice(0, many)
    .map(({ id, body = id }, i) => ({ ...heroBy(measure, strength, id, i + 1), body: String(body), icon: body }));
  const zhandouli = heros.length * powerBy(measure, strength);
  const [{ id: head }] = foes;
  return { heros, role: { uuid: '', name, lv, maxLv: lv, head, body: String(head), zhandouli } };
}

/** One alone, with so many times the life of one of them: a boss for several fights. */
export function bossBy(measure: Measure, name: string, id: number, life: number): Team {
  const { role, heros } = foesBy(measure, 1, name, [{ id }]);
  return { role, heros: heros.map((hero) => ({ ...hero, boss: life })) };
}
