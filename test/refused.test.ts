// What the server refuses is not asked for over and over, and the player has a way to ask again.
import { beforeAll, expect, test } from 'vitest';
import { connection } from '../practice/frame/server';
import { startGame } from './game';
import { step } from './time';
import { lookAt, shotViews, type View } from './views';

let views: Map<string, View>;
beforeAll(async () => {
  views = new Map((await shotViews(() => {})).map((view) => [view.name, view]));
});

test.each<[view: string, refused: string[], again: string, request: string]>([
  ['smithyCraft', ['btnTab.item2'], 'btnTab.item2', 'CG_LIANBAO_MAIN_QUERY'],
  ['smithyCraft', ['btnType.item1'], 'btnType.item1', 'CG_FUWEN_SMELT_VAL_QUERY'],
  ['rune', ['tab.item1'], 'tab.item1', 'CG_FUWEN_LV_UP_QUERY'],
  ['pendants', ['tabs.item1'], 'tabs.item1', 'CG_YUPEI_UP_QUERY'],
  ['pets', ['list[1]', 'tab.item1'], 'tab.item1', 'CG_PET_LV_UP_QUERY'],
  ['effects', ['tab.item0'], 'tab.item0', 'CG_STRATEGY_QUERY'],
  ['friends', ['tab.item1'], 'tab.item1', 'CG_FRIEND_RECOMMEND_LIST'],
])('%s: what %s has asked for in vain', async (view, refused, again, request) => {
  const game = await startGame();
  await lookAt(views.get(view)!);
  await step(500);
  const requests = () => game.sent.filter(([name]) => name === request).length;
  const before = requests();
  connection.refuse = '不行';
  await game.press(...refused);
  await step(2000);
  const inVain = requests();
  expect(inVain - before).toBeGreaterThan(0);
  expect(inVain - before).toBeLessThan(4);
  connection.refuse = '';
  await game.press(again);
  expect(requests()).toBe(inVain + 1);
  // It is there now: a further tap asks for nothing.
  await game.press(again);
  expect(requests()).toBe(inVain + 1);
});
