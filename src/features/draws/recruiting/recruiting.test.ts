import { expect, test } from 'vitest';
import { waits } from '../../../../practice/draws/pools';
import { connection } from '../../../../practice/frame/server';
import { startGame } from '../../../../test/game';
import { CityState } from '../../../boot/cityEntry';
import { ItemConst } from '../../../data/ItemConst';
import { System } from '../../../data/System';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { Pool } from '../../../gamekit/draws/drawSources';
import { merged } from '../../../gamekit/draws/TakenApart';
import { ItemInfo, set } from '../../../uikit/panel';
import { enterBuilding } from '../../../uikit/panels/buildings';
import { NiceHeroPanel } from '../NiceHeroPanel';
import { RewardSuccessPanel } from '../RewardSuccessPanel';
import { DrawcardPanel } from './DrawcardPanel';
import { pointsFor } from './pools';

const { ITEM_ZHAOJINLIN: TOKEN, ITEM_FRIEND } = ItemConst;
const cards = () => RewardSuccessPanel.instance;

test('who may draw for points, and what a tap does otherwise', () => {
  const taps = [
    [2999, 60, 0],
    [999, 60, 0],
    [3000, 59, 2],
    [1000, 59, 3],
  ] as const;
  expect(taps.map(([points, lv, vipLv]) => pointsFor(points, lv, vipLv))).toEqual([
    'draw',
    'explain',
    'locked',
    'draw',
  ]);
});

test('what weak heroes leave is added up by kind', () => {
  const items = [
    [105, 10],
    [111, 1],
    [105, 20],
  ].map(([id, cnt]) => set(new ItemInfo(), { id, cnt }));
  expect(merged(items).map(({ id, cnt }) => [id, cnt])).toEqual([
    [105, 30],
    [111, 1],
  ]);
  expect(items[0].cnt).toBe(10);
});

test.each([200, 1500])(
  'whoever loses his line %i ms after a draw sees in the city whom he has drawn, once',
  async (ms) => {
    const game = await startGame({ player: { items: { [TOKEN]: 35 } } });
    await game.open(DrawcardPanel, () => enterBuilding(System.RECRUITING));
    await game.pressAtOnce('ten.press');
    await game.step(ms);
    connection.cut();
    await game.step(15_000);
    expect([CityState.isInCity, DrawcardPanel.instance.inStage()]).toEqual([true, false]);
    const isThere = () => cards().inStage() || NiceHeroPanel.instance.inStage();
    expect(isThere()).toBe(true);
    while (isThere()) {
      NiceHeroPanel.instance.close();
      cards().close();
      await game.step(1000);
    }
    await game.step(5000);
    expect(isThere()).toBe(false);
  },
);

test('ten heroes are drawn and drawn again, impatient fingers pay once, and in the end all that weak ones left is told', async () => {
  const game = await startGame({ player: { items: { [TOKEN]: 35 } } });
  const before = HeroBag.getActiveHeros().length;
  await game.open(DrawcardPanel, () => enterBuilding(System.RECRUITING));
  expect(game.text()).toContain('首次十连必得五星武将');
  await game.pressAtOnce('ten.press', 'ten.press', 'one.press');
  await game.step(5000);
  expect(game.player.items[TOKEN]).toBe(25);

  for (const left of [15, 5]) {
    // Great heroes present themselves first.
    while (NiceHeroPanel.instance.inStage() || !cards().ui.btnAgain.visible) {
      if (NiceHeroPanel.instance.inStage()) NiceHeroPanel.instance.close();
      else cards().close();
      await game.step(600);
    }
    expect(game.text('btnAgain')).toBe('招将十次');
    await game.press('btnAgain');
    await game.step(1000);
    expect(game.player.items[TOKEN]).toBe(left);
  }
  expect(RewardCommonPanel.instance.inStage()).toBe(false);
  // Once to turn the cards over, once to leave.
  cards().close();
  cards().close();
  await game.step(500);
  expect(game.text()).toContain('1-3星武将自动分解');
  const left = RewardCommonPanel.instance.ui.panel.items as readonly ItemInfo[];
  const joined = HeroBag.getActiveHeros().length - before;
  expect(left.map(({ cnt }) => cnt)).toEqual([(30 - joined) * 10]);
  RewardCommonPanel.instance.close();
  expect(game.text()).toContain('必得4星及以上武将');
  expect(game.faults()).toEqual([]);
});

test('free draws cost nothing and come back in time; the other pools have their own price', async () => {
  const game = await startGame({ player: { gold: 10_000, items: { [ITEM_FRIEND]: 30 } } });
  const draw = async () => {
    await game.press('one.press');
    await game.step(500);
    for (let i = 0; i < 3; i++) cards().close();
    await game.step(1000);
  };
  waits.seconds = 9;
  await game.open(DrawcardPanel);
  await game.press('tabs.item0');
  expect(game.text('one')).toContain('免费招将');
  await draw();
  expect(game.player.gold).toBe(10_000);
  expect(game.text('txtFree1')).toMatch(/^00:00:0\d后免费$/);
  await draw();
  expect(game.player.gold).toBe(0);
  await game.step(9000);
  expect(game.text('one')).toContain('免费招将');
  expect(game.text('txtFree1')).toBe('');

  await game.press('tabs.item2');
  expect(game.text('tokens')).toBe('30');
  await draw();
  expect(game.text('tokens')).toBe('20');

  // It always opens with the great ones.
  await game.press('btnBack');
  await game.open(DrawcardPanel);
  expect(DrawcardPanel.instance.ui.tabs.selected).toBe(Pool.ADVANCED - 1);
});

test('heroes who were paid for come although the player has left, and after a refusal everything can be tried again', async () => {
  const game = await startGame({ player: { items: { [TOKEN]: 10 } }, url: '?connection.late=800' });
  await game.open(DrawcardPanel);
  await game.step(1000);
  await game.press('ten.press');
  DrawcardPanel.instance.close();
  await game.step(1500);
  expect(cards().inStage()).toBe(true);
  await game.step(6000);
  for (let i = 0; i < 3; i++) cards().close();
  RewardCommonPanel.instance.close();
  await game.open(DrawcardPanel);
  await game.step(1000);
  await game.press('ten.press');
  await game.step(1500);
  expect(game.text()).toContain('道具不足');
  await game.press('one.press');
  await game.step(1500);
  expect(cards().inStage()).toBe(true);
});
