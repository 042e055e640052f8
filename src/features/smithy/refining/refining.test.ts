import { expect, test } from 'vitest';
import { connection } from '../../../../practice/frame/server';
import { startGame } from '../../../../test/game';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { SmithyTab } from '../../../gamekit/growth/smithyTabs';
import { GemFenjiePanel } from '../gems/GemFenjiePanel';
import { gemsFor } from '../gems/gems';
import { SmithyPanel } from '../SmithyPanel';
import { BaoshiSelectPanel } from './BaoshiSelectPanel';
import { BaoshiZhiHun } from './BaoshiZhiHun';
import { LianbaoResetPanel } from './LianbaoResetPanel';

type Game = Awaited<ReturnType<typeof startGame>>;
const sent = (game: Game, name: string) => game.sent.filter(([message]) => message === name).map(([, ...rest]) => rest);
const heroes = () => HeroBag.getActiveHeros().filter(({ star, camp }) => star >= 8 && camp !== 7);

/** The first one has begun already, the others have not. */
async function refine() {
  const game = await startGame();
  await game.open(SmithyPanel, (smithy) => smithy.show(SmithyTab.LIANBAO));
  await game.step(500);
  return game;
}

test('a treasure is refined level by level, and gives all of it back', async () => {
  const game = await refine();
  expect(game.text('imgLianbaoLv')).toBe('炼宝等级4');
  const before = { ...game.player.items };
  await game.press('btnUpgrade', 'btnUpgrade');
  expect(game.text('imgLianbaoLv')).toBe('炼宝等级6');
  expect(game.faults()).toEqual([]);
  await game.press('btnReset');
  await game.step(300);
  expect(LianbaoResetPanel.instance.inStage()).toBe(true);
  await game.press('btnReset');
  await game.step(500);
  expect(game.text('imgLianbaoLv')).toBe('炼宝等级1');
  for (const [item, count] of Object.entries(before))
    expect(game.player.items[Number(item)]).toBeGreaterThanOrEqual(count);
});

test('a hero who has not begun needs two others, who are then gone', async () => {
  const game = await refine();
  const [, hero] = heroes();
  await game.press('heroList[1].bg');
  expect(game.control('btnUnlock').disabled).toBe(true);
  await game.press('gridUnlockCost.cell');
  await game.step(300);
  await game.press('list[0].bg', 'list[1].bg', 'btnSure');
  const count = HeroBag.datas.size;
  await game.press('btnUnlock');
  expect(HeroBag.datas.size).toBe(count - 2);
  expect(game.text('imgLianbaoLv')).toBe('炼宝等级1');
  expect(sent(game, 'CG_LIANBAO_OPEN_DO')).toEqual([[hero.index, hero.id, expect.any(String), expect.any(String)]]);
});

test('gems are set, taken out and split', async () => {
  const game = await refine();
  await game.press('holes[2].cell');
  expect(game.text()).toContain('炼宝6级开启');
  const [best] = gemsFor(1);
  const held = best.cnt;
  await game.press('holes[0].cell', 'listPanel[1].btnWear');
  await game.step(300);
  expect([BaoshiSelectPanel.instance.inStage(), ItemBag.getCountByID(best.id)]).toEqual([false, held - 1]);
  await game.press('holes[0].cell', 'listPanel[0].btnWear');
  expect(ItemBag.getCountByID(best.id)).toBe(held);
  expect(game.text('boxEquipNode')).not.toContain('攻击');

  await game.press('holes[0].cell', 'listPanel[0].item');
  await game.step(300);
  await game.press('ItemInfoPanel.buttons[1]');
  await game.step(300);
  expect(GemFenjiePanel.instance.inStage()).toBe(true);
  await game.press('numdrag.btnAdd');
  expect(game.text('GemFenjiePanel.items')).toBe('720');
  await game.press('GemFenjiePanel.btnReset');
  expect(ItemBag.getCountByID(best.id)).toBe(held - 2);
});

test('one line of a soul can be kept, and a saved soul is the present one at once', async () => {
  const game = await refine();
  await game.press('btnType.item1', 'btnRemake');
  await game.step(300);
  await game.press('locks[1]', 'locks[0]');
  expect(game.text()).toContain('不能全部锁定');
  await game.press('BaoshiZhiHun.btnRemake', 'locks[1]', 'BaoshiZhiHun.btnRemake');
  const [first, second] = sent(game, 'CG_LIANBAO_SOUL_REMAKE');
  expect([first[2], second[2]]).toEqual([2, 0]);
  const recast = game.text('after');
  // It waits for the player.
  BaoshiZhiHun.instance.close();
  await game.press('btnRemake');
  await game.step(300);
  expect(game.text('after')).toBe(recast);
  await game.press('btnSave');
  expect(game.text('before')).toBe(recast);
  connection.late = 5000;
  BaoshiZhiHun.instance.close();
  expect(game.text('soul').replace('+', '')).toBe(recast);
});

test('until the answer for another hero is there, nothing is done for either of them', async () => {
  const game = await refine();
  const deeds = () =>
    ['CG_LIANBAO_DO_UP', 'CG_LIANBAO_OPEN_DO', 'CG_LIANBAO_REMAKE_QUERY', 'CG_LIANBAO_HOLE_WEAR_QUERY'].flatMap(
      (name) => sent(game, name),
    );
  connection.late = 1000;
  await game.press('heroList[1].bg');
  await game.press('btnUpgrade', 'btnReset', 'holes[0].cell');
  await game.press('heroList[0].bg');
  await game.press('btnUpgrade');
  expect(deeds()).toEqual([]);
  await game.step(4000);
  expect(game.text('imgLianbaoLv')).toBe('炼宝等级4');
  await game.press('btnUpgrade');
  expect(deeds()).toEqual([[heroes()[0].index, heroes()[0].id]]);
});
