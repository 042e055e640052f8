import { expect, test } from 'vitest';
import { connection } from '../../../../practice/frame/server';
import { startGame } from '../../../../test/game';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { HeroTab } from '../../../gamekit/heroes/heroWindow';
import { PanelStack } from '../../../uikit/PanelStack';
import { ItemInfo, set, ZhanfaJihuoInfo } from '../../../uikit/panel';
import { HeroMainPanel } from '../window/HeroMainPanel';
import { GraspSuccessPanel } from './GraspSuccessPanel';
import { HeroTacticsPanel } from './HeroTacticsPanel';
import { TacticsGraspPanel } from './TacticsGraspPanel';
import { TacticsUpPanel } from './TacticsUpPanel';
import { byUse } from './tactics';

const withStars = (star: number) => HeroBag.getActiveHeros().find((hero) => hero.star === star)!;

test('a slot is unlocked with another hero, takes a tactic, which grows and is forgotten', async () => {
  const game = await startGame();
  const hero = withStars(12);
  await game.open(HeroMainPanel, (panel) => panel.show(hero, [], HeroTab.ZHANFA));
  await game.press('boxPanel.slots[0]');
  // Nobody is chosen yet, and the server says no.
  await game.press('btnUnlock');
  expect(game.text()).toContain('材料不足');
  await game.press('TacticsUnlockPanel.material.cell', 'list[0]', 'btnSure', 'btnUnlock', 'btnGrasp');
  expect(TacticsGraspPanel.instance.inStage()).toBe(true);
  await game.press('TacticsGraspPanel.btnGrasp');
  expect(GraspSuccessPanel.instance.inStage()).toBe(true);
  await game.press('GraspSuccessPanel.skill', 'boxPanel.slots[0]', 'btnUp');
  expect(game.text('TacticsUpPanel.now.skill')).toBe('2');
  await game.press('TacticsUpPanel.btnMore');
  await game.step(200);
  await game.press('HeroResetPanel.btnReset');
  await game.step(500);
  expect(game.text('boxPanel.slots[0]')).toBe('可领悟');
});

test('a dialog that the player has closed does not come back with what has changed', async () => {
  const game = await startGame();
  const hero = withStars(12);
  await game.open(HeroMainPanel, (panel) => panel.show(hero, [], HeroTab.ZHANFA));
  await game.press('boxPanel.slots[0]', 'TacticsUnlockPanel.material.cell', 'list[0]', 'btnSure', 'btnUnlock');
  await game.press('btnGrasp', 'TacticsGraspPanel.btnGrasp', 'GraspSuccessPanel.skill', 'boxPanel.slots[0]');
  connection.late = 400;
  await game.press('btnUp', 'TacticsUpPanel.btnClose');
  await game.step(1000);
  expect(TacticsUpPanel.instance.inStage()).toBe(false);
});

test('the third slot is for heroes who are near it', async () => {
  const game = await startGame();
  for (const [star, seen] of [
    [9, [true, true, false]],
    [12, [true, true, true]],
  ] as const) {
    PanelStack.clear();
    await game.open(HeroMainPanel, (panel) => panel.show(withStars(star), [], HeroTab.ZHANFA));
    expect(HeroTacticsPanel.instance.ui.slots.map(({ visible }) => visible)).toEqual(seen);
  }
});

test('tactics that the player can pay for come first, the recommended ones before', async () => {
  await startGame();
  const [{ id }] = ItemBag.datas.values();
  const tactic = (number: number, cnt: number, tuijian = 0) =>
    set(new ZhanfaJihuoInfo(), { id: number, tuijian, cost: set(new ItemInfo(), { id, cnt }) });
  const dear = 4e9;
  const all = [tactic(1, dear, 1), tactic(2, dear), tactic(4, 1), tactic(3, 1), tactic(5, 1, 1)];
  expect(all.toSorted(byUse).map((one) => one.id)).toEqual([5, 3, 4, 1, 2]);
});
