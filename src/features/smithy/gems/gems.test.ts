import { expect, test } from 'vitest';
import { iconOf } from '../../../../art/items';
import { connection } from '../../../../practice/frame/server';
import { Panel, startGame } from '../../../../test/game';
import { Attr } from '../../../data/Attr';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { ItemGemInfo, set } from '../../../uikit/panel';
import { SmithyPanel } from '../SmithyPanel';
import { bonusOf, type Chosen, fourAlike, isOdd, leftFor } from './gems';

const gem = (id: number, rare: number, gemType: number, cnt = 1) => ({
  id,
  rare,
  cnt,
  source: { gem: [set(new ItemGemInfo(), { gemType })] },
});
const [TRIANGLE, SQUARE, CIRCLE] = [1, 2, 3];

test.each<[string, ReturnType<typeof gem>[], Chosen | undefined]>([
  ['three are not enough', [gem(1, 3, TRIANGLE, 3), gem(2, 3, SQUARE, 9)], [2, 2, 2, 2]],
  ['of one shape and rarity', [gem(1, 3, TRIANGLE, 2), gem(2, 3, CIRCLE, 2), gem(3, 4, TRIANGLE, 2)], undefined],
  ['whatever they give', [gem(1, 3, TRIANGLE, 2), gem(2, 3, TRIANGLE, 2)], [1, 1, 2, 2]],
  ['the same if there are enough', [gem(1, 3, TRIANGLE, 2), gem(2, 3, TRIANGLE, 5)], [2, 2, 2, 2]],
  ['the least rare first', [gem(1, 5, TRIANGLE, 4), gem(2, 4, CIRCLE, 4)], [2, 2, 2, 2]],
  ['neither the plainest nor the rarest', [gem(1, 2, TRIANGLE, 8), gem(2, 6, TRIANGLE, 8)], undefined],
])('one key takes four gems: %s', (_, gems, expected) => {
  expect(fourAlike(gems)).toEqual(expected);
});

test.each([
  [Attr.ATK, 120, '攻击+120'],
  [Attr.BAOJI, 150, '暴击+1.5%'],
  [Attr.STATUS_MIANYI_RATE3, 10000, '冰冻免疫'],
])('what a gem with attribute %i gives', (key, value, expected) => {
  const gem = set(new ItemGemInfo(), { attrs: [{ key, value }] });
  expect(bonusOf({ gem: [gem] })).toBe(expected);
});

test.each<[string, number, Chosen, [id: number, left: number][]]>([
  [
    'nothing lies there yet',
    0,
    [0, 0, 0, 0],
    [
      [1, 1],
      [2, 3],
    ],
  ],
  ['others have taken some', 1, [1, 0, 2, 2], [[2, 1]]],
  ['what lies there can be had again', 2, [1, 0, 2, 2], [[2, 3]]],
])('a place can have what the others leave: %s', (_, place, chosen, expected) => {
  const gems = [gem(1, 3, TRIANGLE, 1), gem(2, 3, SQUARE, 3)];
  expect(leftFor(place, chosen, gems).map(({ gem: { id }, left }) => [id, left])).toEqual(expected);
});

test('a gem is grey that does not go with the last one before it', () => {
  const [red, green, blue] = [gem(1, 3, TRIANGLE), gem(2, 3, TRIANGLE), gem(3, 4, TRIANGLE)];
  expect(isOdd(red, [])).toBe(false);
  expect(isOdd(red, [undefined, green])).toBe(false);
  expect(isOdd(red, [green, blue])).toBe(true);
  expect(isOdd(red, [green, red, blue])).toBe(false);
});

const SMALL = iconOf('gem', 6);
const BETTER = iconOf('gem', 12);

async function craft(items: Record<number, number>) {
  const game = await startGame({ player: { gold: 1_000_000, items: { [iconOf('box', 32)]: 5000, ...items } } });
  await game.open(SmithyPanel, Panel.SMITHY);
  await game.press('btnType.item2');
  await game.step(500);
  return game;
}

test('four gems become the one that was shown, and cost what was shown', async () => {
  const game = await craft({ [SMALL]: 9 });
  await game.press('btnHechen');
  expect(game.text()).toContain('请放置4颗同类型宝石');
  await game.press('bench.btnAdd');
  expect([game.text('costs[0].count'), game.text('bench.btnAdd')]).toEqual(['5000/60', '一键卸下']);
  expect(game.faults()).toEqual([]);
  await game.press('btnHechen');
  expect(game.player.items).toMatchObject({ [SMALL]: 5, [BETTER]: 1, [iconOf('box', 32)]: 4940 });
  await game.step(1500);
  expect(RewardCommonPanel.instance.inStage()).toBe(true);
});

test('gems are chosen one by one, and nothing is combined before their price is known', async () => {
  const game = await craft({ [SMALL]: 4 });
  for (const place of [1, 2, 3, 4]) {
    await game.press(`gems[${place - 1}]`, 'list[0]');
    if (place === 4) connection.late = 4000;
    await game.press('btnConfirm');
    await game.step(300);
  }
  await game.press('btnHechen');
  // The answer comes after the player has thought better of it.
  await game.press('bench.btnAdd');
  await game.step(6000);
  expect([game.text('bench.btnAdd'), game.text('costs[0].count')]).toEqual(['一键添加', '5000']);
  expect(game.player.items[SMALL]).toBe(4);
});
