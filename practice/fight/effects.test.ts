// Whatever a skill says is felt in the next fight.

import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { fight } from '.';
import type { EffectName } from './effects';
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
