import { expect, test } from 'vitest';
import { connection } from '../../practice/frame/server';
import { startGame } from '../../test/game';
import { HeroBag } from '../gamekit/bags/HeroBag';
import { numberFix } from '../uikit/numbers';
import { GalleryGoods } from './GalleryGoods';
import { SampleHeroDialog } from './SampleHeroDialog';
import { SampleRanking } from './SampleRanking';
import { SampleServerDialog } from './SampleServerDialog';

test('a ranking shows all its pages, and the player’s own place', async () => {
  const game = await startGame({ player: { name: '阿斗' } });
  const { ranks } = (await game.open(SampleRanking)).ui;
  expect(ranks.list.items.length).toBe(100);
  expect(game.text('own')).toMatch(`36\n阿斗\n${numberFix(game.player.zhandouli)}`);
  await game.press('list[0].head');
  expect(game.text('txtFamily')).toContain('公会');
});

test('tabs that ask show the answer to the last one, and after a refusal the one that is still in sight', async () => {
  const game = await startGame();
  const dialog = await game.open(SampleServerDialog, (panel) => panel.show(2));
  const seen = () => [dialog.ui.camps.selected, (dialog.ui.heroes.items[0] as { camp: number }).camp];
  dialog.show(3);
  dialog.show(1);
  await game.step(100);
  expect(seen()).toEqual([0, 1]);
  connection.refuse = '不行';
  await game.press('camps.item3');
  expect(seen()).toEqual([0, 1]);
});

test('a shop sells no more than is left, and nothing that is sold out', async () => {
  const game = await startGame();
  await game.open(GalleryGoods);
  await game.press('goods[1].press');
  expect(game.text('numberStep1')).toContain('1/3');
  await game.press('btnSure');
  expect(game.text()).toContain('× 1');
  expect(game.text('goods[3]')).toContain('已售罄');
  expect(game.text('goods[3]')).not.toContain('60');
});

test('no hero is improved while the player waits for another one', async () => {
  const game = await startGame();
  const [first, second] = HeroBag.getActiveHeros().slice(3);
  await game.open(SampleHeroDialog, (dialog) => dialog.show(first));
  connection.silent = true;
  await game.press('btnRight', 'btnUp');
  expect(game.sent.some(([name]) => name === 'CG_HERO_UPGRADE_DO')).toBe(false);
  connection.silent = false;
  await game.open(SampleHeroDialog, (dialog) => dialog.show(second));
  const quality = () => HeroBag.getGridDataByIndex(second.index)?.quality;
  const before = quality()!;
  await game.press('btnUp');
  expect(quality()).toBe(before + 1);

  // Whoever has left is not called back.
  connection.late = 300;
  await game.press('btnUp', 'btnClose');
  await game.step(1000);
  expect([quality(), SampleHeroDialog.instance.inStage()]).toEqual([before + 2, false]);
});
