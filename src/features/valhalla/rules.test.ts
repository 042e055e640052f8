import { expect, test } from 'vitest';
import { HeroBriefInfo, QiwuSkillInfo, set } from '../../uikit/panel';
import { bonusRows, lightOf, needOf, starsOf } from './curios/curioRules';
import { slotsOf, type Told } from './resonance/slots';

// 10440 shines, 10194 blazes.
test.each([
  [4, { count: 4, isAwake: false }, 0],
  [5, { count: 5, isAwake: false }, 10440],
  [6, { count: 1, isAwake: true }, 10440],
  [10, { count: 5, isAwake: true }, 10194],
])('%i of ten stars', (nowStar, stars, light) => {
  const curio = { nowStar, maxStar: 10, isGet: 1 };
  expect(starsOf(curio)).toEqual({ places: 5, ...stars });
  expect([lightOf(curio), lightOf({ ...curio, isGet: 0 })]).toEqual([light, 0]);
});

test('what awakening brings stands behind what there is, as far as there are rows', () => {
  const bonus = (key: number, value: number) => ({ key, value });
  const rows = bonusRows(
    [bonus(101, 40), bonus(103, 9)],
    [bonus(103, 12), bonus(101, 50)],
    [1, 2, 3].map((key) => bonus(key, 7)),
  );
  expect(rows.map(({ key, more, isToCome }) => [key, more, isToCome])).toEqual([
    [101, 10, false],
    [103, 3, false],
    [1, 0, true],
    [2, 0, true],
  ]);
  // Without a next star nothing grows.
  expect(bonusRows([bonus(101, 40)], [], [])[0].more).toBe(0);
});

test('skills tell which star they need, counted as players see it', () => {
  const skill = (needStar: number, isActive = 0) => needOf(set(new QiwuSkillInfo(), { needStar, isActive }), 10);
  expect([skill(3), skill(7), skill(3, 1)]).toEqual([
    { words: '({1}星激活)', star: 3 },
    { words: '(觉醒{1}星激活)', star: 2 },
    undefined,
  ]);
});

test('slots are held, cool down, are free again, and are unlocked one after another', () => {
  const told = (index: number, more: Partial<Told>): [number, Told] => [
    index,
    { index, gridHeroOldLv: 1, gongMingQuality: 0, until: 0, ...more },
  ];
  const known = new Map([told(1, { hero: new HeroBriefInfo() }), told(2, { until: 5000 }), told(3, { until: 900 })]);
  const kinds = (opened: number) => slotsOf(known, opened, 7, 1000).map(({ kind }) => kind);
  expect(kinds(4)).toEqual(['hero', 'cooling', 'free', 'free', 'next', 'locked', 'locked']);
  expect(slotsOf(new Map(), 3, 30, 0).filter(({ kind }) => kind === 'locked')).toHaveLength(26);
});
