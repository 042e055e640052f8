// Who fights: line-ups become fighters with life, strength and skills.
import type { Hero } from '../../art/people';
import { AttrId } from '../../src/data/attributes';
import type { AttrInfo, HeroBriefInfo, RoleBaseInfo } from '../../src/net/records';
import type { Given } from '../frame/wire';
import { grownAs, personOf, strengthOf } from '../heroes';
import { PERCENT, settled } from '../heroes/settled';
import { type Buff, buffOf } from './buffs';
import { bonusOf } from './camps';
import { beastSkill, greatSkillOf, plainSkillOf, type Skill, type Weapon, weaponOf } from './skills';

/** A hero in its place. Lists of `HeroBriefInfo` will do: `index` is the place, 1 and 2 in front, 3 to 6 behind. */
export interface Member
  extends Pick<
    Given<HeroBriefInfo>,
    'id' | 'index' | 'body' | 'lv' | 'star' | 'quality' | 'hp' | 'hpMax' | 'zhandouli'
  > {
  /** A boss has so many times the life of others, and strikes harder. */
  boss?: number;
  /** The energy with which the fight begins, of `FULL`; without it there is some. */
  mp?: number;
  /** With all that he wears and has learned. Otherwise they follow from level, star and grade. */
  attrs?: readonly Given<AttrInfo>[];
  /** The hero's number in the bag of his owner. */
  bagIndex?: number;
}

export interface Team {
  /** Who has life, but nothing left of it, does not fight. */
  heros: readonly Member[];
  /** What makes all of them stronger: `[{ key: AttrId.ATK_RATE, value: 2000 }]` */
  bonus?: readonly AttrInfo[];
  /** All that they do hurts so many times as much. */
  force?: number;
  /** Whose line-up it is. */
  role?: Given<RoleBaseInfo>;
  /** The body of its beast: 90000 to 90009. */
  beast?: number;
}

export const FULL = 100;

/** What everybody who strikes has: fighters, and the beasts beside them. */
export interface Striker {
  /** 1 to 6 and 13 attack, 7 to 12 and 14 defend. */
  readonly pos: number;
  readonly camp: number;
  readonly force: number;
  /** By their ids. What works at this moment is read with `amountOf` and `shareOf`. */
  readonly attributes: ReadonlyMap<number, number>;
  /** At 100 comes the great skill. */
  mp: number;
  readonly done: { hurt: number; healed: number; suffered: number; turns: number };
}

export interface Fighter extends Striker {
  readonly member: Member;
  readonly hero: Hero;
  /** As the hero is dressed. */
  readonly body: string;
  readonly lv: number;
  readonly star: number;
  readonly isBoss: boolean;
  readonly hpMax: number;
  readonly plain: Skill;
  readonly great: Skill;
  readonly weapon?: Weapon;
  hp: number;
  buffs: Buff[];
}

export interface Beast extends Striker {
  readonly body: number;
  readonly skill: Skill;
}

export const sideOf = ({ pos }: { pos: number }) => (pos <= 6 || pos === 13 ? 1 : -1);

const BEAST_CRITICAL = 1000;

/** Warriors hold out, mages and rangers strike hard, assassins strike first, priests keep the others alive. `mp` at first. */
const jobs: Readonly<Record<number, { hp: number; atk: number; speed: number; mp: number; critical: number }>> = {
  1: { hp: 1.35, atk: 0.9, speed: 1, mp: 15, critical: 0 },
  2: { hp: 0.85, atk: 1.1, speed: 0.95, mp: 0, critical: 400 },
  3: { hp: 0.9, atk: 1.15, speed: 1.1, mp: 5, critical: 1400 },
  4: { hp: 0.9, atk: 1.1, speed: 1.25, mp: 25, critical: 1800 },
  5: { hp: 1, atk: 0.85, speed: 0.9, mp: 15, critical: 0 },
};

/** So that not everybody has gathered enough at the same time. */
const MORE_ENERGY = 80;
const WITH_WEAPON = 9;

const nothingDone = () => ({ hurt: 0, healed: 0, suffered: 0, turns: 0 });

/** Whoever has not fallen in an earlier fight. */
export const isFit = ({ hp = 0, hpMax = 0 }: Member) => !hpMax || hp > 0;

/** `first` is the place before the side's first: 0 or 6. Chance makes no two fighters equally fast. */
export function fightersOf(
  { heros, bonus: given = [], force = 1 }: Team,
  first: 0 | 6,
  random: () => number,
): Fighter[] {
  const known = heros.filter(isFit).flatMap((member) => {
    const hero = personOf(member.id ?? 0);
    return hero ? [{ member, hero }] : [];
  });
  const bonus = [...bonusOf(known.map(({ hero }) => hero.camp)), ...given];
  return known.map(({ member, hero }, i) => {
    const { index = i + 1, lv = 1, star = 1, quality = 0, hp = 0, hpMax: hpBefore = 0, boss = 0 } = member;
    const own = member.attrs ?? strengthOf(grownAs({ id: hero.body, lv, star, quality }));
    const job = jobs[hero.job];
    const attributes = new Map(settled(own as AttrInfo[], bonus).map(({ key, value }) => [key, value]));
    const times = (key: number, factor: number) => attributes.set(key, (attributes.get(key) ?? 0) * factor);
    times(AttrId.ATK, job.atk * (boss ? 1.5 : 1));
    times(AttrId.SPEED, job.speed * (0.9 + 0.2 * random()));
    attributes.set(AttrId.BAOJI, (attributes.get(AttrId.BAOJI) ?? 0) + job.critical);
    const hpMax = Math.round((attributes.get(AttrId.HP) ?? 0) * job.hp * (boss || 1));
    return {
      pos: first + index,
      member,
      hero,
      body: member.body || String(hero.body),
      camp: hero.camp,
      lv,
      star,
      isBoss: boss > 0,
      hpMax,
      hp: hpBefore ? Math.ceil((hpMax * hp) / hpBefore) : hpMax,
      mp: member.mp ?? job.mp + Math.round(MORE_ENERGY * random()),
      force,
      attributes,
      plain: plainSkillOf(hero),
      great: greatSkillOf(hero),
      buffs: [],
      done: nothingDone(),
      weapon: star >= WITH_WEAPON ? weaponOf(hero) : undefined,
    };
  });
}

/** What somebody has who is whole. */
export const lifeOf = (member: Member) =>
  fightersOf({ heros: [{ ...member, hp: 0, hpMax: 0 }] }, 0, () => 0)[0]?.hpMax ?? 0;

/** How much of something a fighter has at this moment. */
export const amountOf = ({ attributes }: Striker, key: number) => attributes.get(key) ?? 0;
/** Of percentages and chances: from 0 to 1. */
export const shareOf = (one: Striker, key: number) => amountOf(one, key) / PERCENT;

/** As strong as those beside whom it fights. */
export function beastOf({ beast: body, force = 1 }: Team, pos: 13 | 14, side: readonly Fighter[]): Beast[] {
  if (!body || !side.length) return [];
  const atk = side.reduce((sum, fighter) => sum + amountOf(fighter, AttrId.ATK), 0) / side.length;
  const attributes = new Map([
    [AttrId.ATK, atk],
    [AttrId.BAOJI, BEAST_CRITICAL],
  ]);
  return [{ pos, camp: 0, body, attributes, force, mp: 0, skill: beastSkill(body), done: nothingDone() }];
}

export const isFighter = (one: Striker): one is Fighter => 'buffs' in one;
export const isAlive = ({ hp }: Fighter) => hp > 0;

/** All that works on a fighter, multiplied. */
export const factorOf = ({ buffs }: Fighter, what: 'attack' | 'suffers') =>
  buffs.reduce((factor, { name }) => factor * (buffOf(name)[what] ?? 1), 1);
export const is = ({ buffs }: Fighter, what: 'holds' | 'silences') => buffs.some(({ name }) => buffOf(name)[what]);
