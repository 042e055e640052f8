// Whatever a skill says is felt in the next fight.

import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { AttrId } from '../../src/data/attributes';
import { fight } from '.';
import { type EffectName, passingOf, type State } from './effects';
import { type Fighter, fightersOf, liftOf } from './fighters';
import { rivals } from './rivals';

const named = new Map<EffectName, number>();
for (const file of readdirSync('practice', { recursive: true, encoding: 'utf8' })) {
  if (!file.endsWith('.ts') || file.endsWith('.test.ts')) continue;
  for (const [, name, percent] of readFileSync(`practice/${file}`, 'utf8').matchAll(
    /(?:knack|talent)\([^,]+, '([\w ]+)', (\d+)/g,
  ))
    named.set(name as EffectName, Math.max(named.get(name as EffectName) ?? 0, Number(percent)));
}

const FIGHTS = 24;
const strength = { lv: 60, star: 6, quality: 4 };
/** How much more life their side has left in many fights, and the other one less. */
function lead(effects: Partial<Record<EffectName, number>>) {
  let sum = 0;
  for (let seed = 0; seed < FIGHTS; seed++) {
    const attackers = { ...rivals('甲', seed, strength), effects };
    const { left } = fight({ attackers, defenders: rivals('乙', seed + 500, strength), seed, type: 1 });
    const lifeIn = ({ heros }: typeof left.attackers) => heros.reduce((all, { hp, hpMax }) => all + hp / hpMax, 0);
    sum += lifeIn(left.attackers) - lifeIn(left.defenders);
  }
  return sum / FIGHTS;
}

test('every skill does what it says, and that helps', () => {
  const without = lead({});
  const useless = [...named].flatMap(([name, percent]) => {
    const gain = lead({ [name]: 4 * percent }) - without;
    return gain > 0.02 ? [] : [name];
  });
  expect(named.size).toBeGreaterThan(30);
  expect(useless).toEqual([]);
});

type Moment = [own?: Partial<Fighter>, other?: Partial<Fighter>, isGreat?: boolean];
const [someone] = fightersOf({ heros: [{ id: 101001, index: 1, lv: 20 }] }, 0, () => 0.5);
const withLife = (share: number) => ({ hp: share * someone.hpMax });
const withSpeed = (value: number) => ({ attributes: new Map([[AttrId.SPEED as number, value]]) });

test.each<[State, when: Moment, otherwise: Moment]>([
  ['first', [{ round: 1 }], [{ round: 2 }]],
  ['early', [{ round: 2 }], [{ round: 3 }]],
  ['late', [{ round: 3 }], [{ round: 2 }]],
  ['hurt', [withLife(0.49)], [withLife(0.51)]],
  ['weak', [withLife(0.29)], [withLife(0.31)]],
  ['great', [{}, {}, true], []],
  ['toFront', [{}, { pos: 8 }], [{}, { pos: 9 }]],
  ['toBack', [{}, { pos: 12 }], [{}, { pos: 7 }]],
  ['toHurt', [{}, withLife(0.49)], [withLife(0.49)]],
  ['toSlower', [withSpeed(101), withSpeed(100)], [withSpeed(100), withSpeed(100)]],
  ['defeats', [{ defeats: 1 }], []],
])('what is said of "%s" is so then, and only then', (state, when, otherwise) => {
  const passing = passingOf({ [`${state} damage`]: 12 });
  const lift = ([own, other, isGreat]: Moment) =>
    liftOf({ ...someone, passing, ...own }, AttrId.ZENGSHNAG_RATE, { ...someone, pos: 7, ...other }, isGreat);
  expect([lift(when), lift(otherwise)]).toEqual([1200, 0]);
});
