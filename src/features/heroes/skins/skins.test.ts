import { expect, test } from 'vitest';
import { costumes } from '../../../../art/costumes';
import { playerOf } from '../../../../practice/frame';
import { startGame } from '../../../../test/game';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { HeroWatch } from '../../../gamekit/bags/HeroWatch';
import { HeroMainPanel } from '../window/HeroMainPanel';
import { HeroSkinPanel } from './HeroSkinPanel';
import { SkinPanel } from './SkinPanel';

const hasCostume = ({ name }: { name: string }) => costumes.some(({ hero }) => hero === name);

test('an outfit is worn in the hero window, in lists and in fights, until it is taken off', async () => {
  const game = await startGame();
  const hero = HeroBag.getActiveHeros().find(hasCostume)!;
  const costume = costumes.find((one) => one.hero === hero.name)!;
  await game.open(HeroMainPanel, (panel) => panel.show(hero));
  await game.press('btnSkin', 'btnPut');
  expect([HeroWatch.now?.skin[0]?.body, HeroWatch.hero?.body]).toEqual([costume.body, String(costume.body)]);
  // The panel asks what has become of the outfit.
  await game.step(200);
  const { btnPut, btnOff } = HeroSkinPanel.instance.ui;
  expect([btnPut.visible, btnOff.visible]).toEqual([false, true]);
  expect(game.faults()).toEqual([]);
  await game.press('btnOff');
  expect([HeroWatch.now?.skin.length, HeroWatch.hero?.body]).toEqual([0, String(hero.id)]);
});

test('whoever has no outfit is told so, and the server is not asked', async () => {
  const game = await startGame();
  await game.open(HeroMainPanel, (panel) => panel.show(HeroBag.getActiveHeros().find((hero) => !hasCostume(hero))!));
  await game.press('btnSkin');
  expect(game.text()).toContain('本武将暂无时装');
  expect(game.sent.some(([name]) => name === 'CG_SKIN_HERO')).toBe(false);
});

test('each tab shows its own list, by camps as well, whatever comes late', async () => {
  const game = await startGame();
  await game.open(SkinPanel, (panel) => panel.open());
  const { ui } = SkinPanel.instance;
  const own = ui.skinList.items.length;
  await game.press('tab.item2');
  expect([own < costumes.length, ui.skinList.items.length]).toEqual([true, costumes.length]);
  SkinPanel.instance.GC_SKIN_BAG({ unused: 0, skins: [] });
  await game.press('camps.item2');
  const wei = ui.skinList.items.length;
  await game.press('camps.item2');
  expect([wei > 0 && wei < costumes.length, ui.skinList.items.length]).toEqual([true, costumes.length]);
  await game.press('tab.item1');
  expect(game.text()).toContain('还没有这样的时装');
  expect(HeroSkinPanel.instance.inStage()).toBe(false);
});

test('the book has all outfits, also of those that nobody has and that stand nowhere', async () => {
  const game = await startGame();
  await game.open(SkinPanel, (panel) => panel.open());
  await game.press('tab.item2');
  const { skinList } = SkinPanel.instance.ui;
  playerOf('test').send.GC_SKIN_BOOK({ skins: [{ data: { id: 1 } }, { data: { id: 2 } }] });
  await game.step(100);
  expect(skinList.items.length).toBe(costumes.length + 2);
});
