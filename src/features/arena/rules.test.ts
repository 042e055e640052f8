/*
 * Checks the rules behind the arena screens without opening a panel: countdown texts, the choice
 * of opponents, the order in which three teams fight, and the reward tier of a rank. Each test
 * feeds plain values to one helper and compares the result with a written-out one. `Thirds` and
 * `FightOrder` keep state between calls, so within their tests the sequence of calls is part of
 * what is checked.
 */
import { expect, test } from 'vitest';
import { DAY } from '../../base/durations';
import { orderText } from '../../gamekit/contests/showTeam';
import { tierOf } from '../../gamekit/widgets/showTiers';
import { HeroBriefInfo, JingJiDoorInfo, Panel, set } from '../../uikit/panel';
import { FightOrder } from './FightOrder';
import { countdownText } from './hall/doors';
import { Thirds } from './trial/thirds';

// `left` is in seconds, and the texts keep two units: 90,000 is 86,400 + 3,600, hence 1天1时. With
// nothing left the text is empty.
test.each([
  [Panel.LORD_TRIAL, 1, 3 * DAY + 7200, '赛季结束倒计时：3天2时'],
  [Panel.TEAM_ARENA, 2, 90_000, '新赛季开始倒计时：1天1时'],
  [Panel.GRAIN_TRANSPORT, 1, 65, '排行重置倒计时：1分5秒'],
  [Panel.GRAIN_TRANSPORT, 2, 5, '开始倒计时：5秒'],
  [Panel.KING_WAR, 1, 0, ''],
])('the countdown of panel %i in state %i', (panelID, state, left, text) => {
  expect(countdownText(set(new JingJiDoorInfo(), { panelID, state }), left)).toBe(text);
});

test('opponents come from each third of the others, and from the top again when all have been seen', () => {
  // Ten values make thirds of three, so the tenth, 10, never comes up; the fourth draw starts
  // over.
  const thirds = new Thirds([100, 90, 80, 70, 60, 50, 40, 30, 20, 10]);
  expect([1, 2, 3, 4].map(() => thirds.draw())).toEqual([
    [100, 70, 40],
    [90, 60, 30],
    [80, 50, 20],
    [100, 70, 40],
  ]);
  // Too few for three thirds: both come with every draw.
  const two = new Thirds([9, 8]);
  expect([two.draw(), two.draw()]).toEqual([
    [9, 8],
    [9, 8],
  ]);
});

test('teams travel in their order, by the places of their heroes in the bag', () => {
  const hero = (index: number) => set(new HeroBriefInfo(), { id: 201_001, index });
  const order = new FightOrder<readonly (HeroBriefInfo | undefined)[]>();
  const swap = (...places: number[]) => {
    for (const place of places) order.touch(place);
    return orderText(order.three);
  };
  order.three = [[hero(12), new HeroBriefInfo(), undefined, hero(7)], [], [hero(3)]];
  expect(swap(1)).toBe('12|0|0|7|0|0,0|0|0|0|0|0,3|0|0|0|0|0');
  // The array is evaluated from left to right, so the first `isChanged` is read before the second
  // touch of place 1. That touch leaves the order as it was, yet counts as a change.
  expect([order.isChanged, swap(1), order.isChanged]).toEqual([false, orderText(order.three), true]);
  // Touching places 0 and 2 exchanges their teams; the empty team between them stays as six zeros.
  expect(swap(0, 2)).toBe('3|0|0|0|0|0,0|0|0|0|0|0,12|0|0|7|0|0');
  // The server knows only two.
  order.three = [[hero(1)], [hero(2)]];
  // Place 2 holds no team, so after the exchange place 0 is written as nothing at all, unlike an
  // empty team.
  expect(swap(0, 2)).toBe(',2|0|0|0|0|0,1|0|0|0|0|0');
});

test('a rank has the rewards of its tier, no rank has none', () => {
  const tiers = [
    { minRank: 1, maxRank: 1, items: [] },
    { minRank: 2, maxRank: 10, items: [] },
  ];
  // Both bounds belong to a tier: 2 and 10 fall into the second. For 0 and 11 `tierOf` finds none,
  // which `indexOf` turns into -1.
  expect([0, 1, 2, 10, 11].map((rank) => tiers.indexOf(tierOf(tiers, rank)!))).toEqual([-1, 0, 1, 1, -1]);
});
