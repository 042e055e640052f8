/*
 * Plays the fireworks page with a chosen amount of powder, checking the count made, the rewards
 * and what is left. One test makes enough for all six rewards, the other presses too fast and with
 * too little.
 */
import { expect, test } from 'vitest';
import { connection } from '../../../../practice/frame/server';
import { FIREWORK_POWDER } from '../../../../practice/items/money';
import { Panel, startGame } from '../../../../test/game';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { FireworksPanel } from './FireworksPanel';

async function begin(powder: number) {
  const game = await startGame({ player: { items: { [FIREWORK_POWDER]: powder } } });
  await game.open(FireworksPanel, Panel.FIREWORKS);
  // The step after each press gives the answer time to arrive before the next one.
  const make = async (button: string) => {
    await game.press(button);
    await game.step(1100);
  };
  return { game, make };
}

test('fireworks made one by one and by tens bring all six rewards', async () => {
  const { game, make } = await begin(130);
  await make('one.press');
  expect(game.text('txtMakeCnt')).toBe('已制作烟花：1');
  // One and six times ten make 61, which passes the 60 that the last reward needs.
  for (let i = 0; i < 6; i++) await make('ten.press');
  expect(game.text('txtMakeCnt')).toBe('已制作烟花：61');
  expect(game.text('rewards[5]')).toBe('60/60');
  for (let i = 0; i < 6; i++) {
    await game.press(`rewards[${i}]`);
    RewardCommonPanel.instance.close();
  }
  expect(FireworksPanel.instance.ui.rewards.every(({ taken }) => taken.visible)).toBe(true);
  // Each firework costs 2 powder: 130 - 61 * 2 = 8.
  expect(game.player.items[FIREWORK_POWDER]).toBe(8);
  expect(game.faults()).toEqual([]);
});

test('impatient taps make one, and ten are not made of powder for nine', async () => {
  const { game } = await begin(18);
  // The answer comes late, so all three presses fall before it and just the first may count.
  connection.late = 800;
  await game.press('one.press', 'one.press', 'ten.press');
  await game.step(2000);
  // One firework takes the 18 powder down to 16.
  expect([game.text('txtMakeCnt'), game.player.items[FIREWORK_POWDER]]).toEqual(['已制作烟花：1', 16]);
  // Nothing is pending now, so this press is refused for want of powder: ten would cost 20.
  await game.press('ten.press');
  await game.step(2000);
  expect([game.text('txtMakeCnt'), game.player.items[FIREWORK_POWDER]]).toEqual(['已制作烟花：1', 16]);
});
