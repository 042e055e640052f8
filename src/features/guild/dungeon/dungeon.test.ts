import { expect, test } from 'vitest';
import { playerOf } from '../../../../practice/frame';
import { turn } from '../../../../practice/frame/switches';
import { guild } from '../../../../practice/guild';
import { startGame } from '../../../../test/game';
import { lifeText, priceOf } from './attempts';
import { CopyBuyUnionPanel } from './CopyBuyUnionPanel';
import { FamilyFubenPanel } from './FamilyFubenPanel';

test('each attempt of a day has its own price', () => {
  const prices = [10, 20, 40, 80];
  expect([0, 1, 2, 3].map((count) => priceOf(prices, 1, count))).toEqual([0, 20, 60, 140]);
  expect(priceOf(prices, 4, 1)).toBe(0);
  expect(lifeText(3000 / 8000)).toBe('37.50%');
});

async function inLair() {
  const game = await startGame({ player: { diamonds: 60, items: {} } });
  guild.member();
  await game.open(FamilyFubenPanel, (lair) => lair.show());
  return game;
}

test('a member wounds the boss, comes back to him, and at last kills him', async () => {
  const game = await inLair();
  expect(game.text('txtLife')).toBe('62.00%');
  expect(await game.fight('btnFight', 'btnQuick', 'btnFight')).toContain('伤害：');
  expect(game.player.items[109]).toBe(40);
  expect(game.text('txtCount')).toBe('1/2');
  expect(Number.parseFloat(game.text('txtLife'))).toBeLessThan(62);

  turn('guildDungeon.weak', '');
  await game.fight('btnFight', 'btnFight');
  expect(game.player.items[109]).toBe(380);
  // Another has taken his place.
  expect([game.text('txtLife'), game.text('txtCount')]).toEqual(['100.00%', '0/2']);

  playerOf('test').send.GC_UNION_COPY_QUERY({ isDie: 1 });
  await game.step(100);
  expect(game.text('txtDone')).toBe('本周幻境已通关');
  expect(FamilyFubenPanel.instance.ui.boxFight.visible).toBe(false);
});

test('purchases end with the day, and cost what they say', async () => {
  const game = await inLair();
  await game.press('btnAdd', 'btnAutoAdd');
  expect(game.text('price')).toBe('60/300');
  await game.press('btnBuy');
  expect(game.text()).toContain('货币不足');
  await game.press('btnAutoReduce', 'btnAdd', 'btnBuy');
  expect(CopyBuyUnionPanel.instance.inStage()).toBe(false);
  expect(game.text('txtCount')).toBe('4/4');
  expect(game.player.diamonds).toBe(0);

  await game.press('btnAdd');
  playerOf('test').send.GC_UNION_COPY_BUY_QUERY({ itemId: 102, prices: [20], boughtCnt: 1, maxCnt: 1 });
  await game.step(500);
  expect(CopyBuyUnionPanel.instance.ui.btnBuy.disabled).toBe(true);
  expect(game.faults()).toEqual([]);
});
