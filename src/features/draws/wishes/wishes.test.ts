import { expect, test } from 'vitest';
import { luck } from '../../../../practice/draws/wishes';
import { connection } from '../../../../practice/frame/server';
import { startGame } from '../../../../test/game';
import { System } from '../../../data/System';
import { lightOn, targetOf } from '../../../gamekit/draws/wheel';
import { ItemInfo, Msg, set, ZhuanpanSlotInfo } from '../../../uikit/panel';
import { enterBuilding } from '../../../uikit/panels/buildings';
import { RewardSuccessPanel } from '../RewardSuccessPanel';
import { mayWishHigher, prizesOf, Wheel } from './prizes';
import { XuyuanPanel } from './XuyuanPanel';

const cards = () => RewardSuccessPanel.instance;

test('the carp swims to the last prize, and all of them are shown in their order', () => {
  const slots = [3, 9, 7].map((id) => set(new ZhuanpanSlotInfo(), { id, item: set(new ItemInfo(), { id: id * 100 }) }));
  expect([targetOf(slots, [3, 3, 7]), targetOf(slots, [4]), targetOf(slots, [])]).toEqual([2, 0, 0]);
  expect(prizesOf(slots, [3, 3, 5, 7]).map(({ id }) => id)).toEqual([300, 300, 700]);
  expect([3, 4].map(lightOn)).toEqual([
    { angle: 180, action: 'animation1' },
    { angle: 180, action: 'animation2' },
  ]);
  expect([mayWishHigher(49, 3), mayWishHigher(49, 2), mayWishHigher(50, 0)]).toEqual([true, false, true]);
});

test('ten wishes are made once, can be skipped after a while, and made again', async () => {
  const game = await startGame({ player: { items: { 120: 31 } } });
  luck.slot = 3;
  await game.open(XuyuanPanel, () => enterBuilding(System.WISHING_POOL));
  expect(game.faults()).toEqual([]);
  await game.pressAtOnce('btnTen.press', 'btnTen.press', 'btnOne.press', 'btnRefresh');
  await game.press('btnType1');
  await game.step(1500);
  expect(game.player.items[120]).toBe(21);
  expect(cards().inStage()).toBe(false);
  await game.step(500);
  await game.pressAtOnce('skip', 'skip');
  expect(XuyuanPanel.instance.ui.pointer.rotation).toBe(90);
  await game.step(400);
  expect(cards().inStage()).toBe(true);
  await game.step(5000);
  expect(game.text('btnAgain')).toBe('许愿十次');

  await game.press('btnAgain');
  expect([cards().inStage(), game.player.items[120]]).toEqual([false, 11]);
  await game.step(5300);
  expect(cards().inStage()).toBe(true);
});

test('whoever leaves while the carp swims sees at once what was won', async () => {
  const game = await startGame({ player: { items: { 120: 1 } } });
  await game.open(XuyuanPanel, (panel) => panel.show(Wheel.ORDINARY));
  await game.press('btnOne.press');
  await game.step(1000);
  await game.press('btnBack');
  await game.step(300);
  expect([XuyuanPanel.instance.inStage(), cards().inStage()]).toEqual([false, true]);
});

test('what was won is shown to whoever has never seen the pool, and wished for again where it came from', async () => {
  const game = await startGame({ player: { items: { 120: 5, 121: 5 } } });
  for (const type of [Wheel.ADVANCED, Wheel.ORDINARY]) Msg.CG_ZHUANPAN_QUERY(type);
  Msg.CG_ZHUANPAN_GET_REWARD(Wheel.ADVANCED, 1);
  await game.step(5000);
  await game.press('btnAgain');
  await game.step(1000);
  expect([game.player.items[120], game.player.items[121]]).toEqual([5, 3]);
});

test('a wish that is refused or never answered locks nothing', async () => {
  const game = await startGame({ player: { diamonds: 100, items: { 120: 0 } } });
  await game.open(XuyuanPanel, (panel) => panel.show(Wheel.ORDINARY));
  await game.press('btnOne.press');
  expect(game.text()).toContain('道具不足');
  await game.press('btnRefresh');
  expect(game.player.diamonds).toBe(80);
  await game.press('btnType1');
  expect(XuyuanPanel.instance.ui.btnType2.visible).toBe(true);
  await game.press('btnType2', 'tokens.btnAdd', 'btnSure');
  expect(game.text()).toContain('兑换成功');
  expect(game.text('tokens')).toBe('1');

  connection.silent = true;
  await game.press('btnOne.press');
  await game.step(10_100);
  connection.silent = false;
  await game.press('btnOne.press');
  expect(game.player.items[120]).toBe(0);
});
