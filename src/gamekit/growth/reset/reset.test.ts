/*
 * Plays hero resets through the running game, from the tap to the new level. The tests cover a
 * double tap, a second question asked before the first is answered, and a confirmation that
 * arrives behind another page. connection.late holds answers back so that these overlaps happen.
 */
import { expect, test } from 'vitest';
import { connection } from '../../../../practice/frame/server';
import { startGame } from '../../../../test/game';
import { ItemConst } from '../../../data/ItemConst';
import { BagPanel } from '../../../features/bag/page/BagPanel';
import { HeroMainPanel } from '../../../features/heroes/window/HeroMainPanel';
import { HeroBag } from '../../bags/HeroBag';
import { RewardCommonPanel } from '../../dialogs/RewardCommonPanel';
import { HeroResetPanel } from './HeroResetPanel';

const { ITEM_YINGHUN } = ItemConst;

test('a hero begins anew once for two taps, and what was shown comes back', async () => {
  // With no items at the start, the souls held afterwards must equal the number offered.
  const game = await startGame({ player: { items: {} } });
  const [, hero] = HeroBag.getActiveHeros();
  const { star } = hero;
  await game.open(HeroMainPanel, (panel) => panel.show(hero));
  await game.press('btnReset');
  expect(game.text('txtToday')).toContain('3/3');
  const shown = HeroResetPanel.instance.ui.items.items as readonly { id: number; cnt: number }[];
  const souls = shown.find(({ id }) => id === ITEM_YINGHUN)!.cnt;
  const { diamonds } = game.player;
  await game.step(200);
  await game.pressAtOnce('HeroResetPanel.btnReset', 'HeroResetPanel.btnReset');
  expect([hero.lv, hero.star]).toEqual([1, star]);
  // One reset costs 100 diamonds here; if both taps counted, it would be 200.
  expect([game.player.items[ITEM_YINGHUN], diamonds - game.player.diamonds]).toEqual([souls, 100]);
  expect([HeroResetPanel.instance.inStage(), RewardCommonPanel.instance.inStage()]).toEqual([false, true]);
});

test('with two questions under way, the last one is shown and done', async () => {
  const game = await startGame();
  const [first, second] = HeroBag.getActiveHeros().slice(1);
  connection.late = 300;
  const panel = HeroResetPanel.instance;
  // Both wishes are of the hero kind, so told cannot separate their answers by kind and depends on
  // Question for that.
  panel.show(first);
  panel.show(second);
  await game.step(1000);
  expect(game.text('txtItemName')).toBe(second.name);
  await game.press('btnReset');
  await game.step(1000);
  expect([first.lv > 1, second.lv]).toEqual([true, 1]);
});

test('what was done behind another page is not offered again', async () => {
  const game = await startGame();
  const [, hero] = HeroBag.getActiveHeros();
  await game.open(HeroMainPanel, (panel) => panel.show(hero));
  await game.press('btnReset');
  await game.step(200);
  connection.late = 500;
  // The request leaves now, but its answer comes only after the bag has opened over the dialog.
  await game.pressAtOnce('HeroResetPanel.btnReset');
  await game.open(BagPanel);
  await game.step(1000);
  BagPanel.instance.close();
  await game.step(1000);
  // Closing the bag must bring back the hero's window without the dialog, whose offer is used up.
  expect([hero.lv, HeroMainPanel.instance.inStage(), HeroResetPanel.instance.inStage()]).toEqual([1, true, false]);
});
