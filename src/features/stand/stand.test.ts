import { expect, test } from 'vitest';
import { connection } from '../../../practice/frame/server';
import { Panel, startGame } from '../../../test/game';
import { Combat } from '../../data/Combat';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import type { DataHero } from '../../gamekit/cells/GridData';
import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { Msg } from '../../uikit/panel';
import { HeroStarSuccessDialog } from '../heroes/star/HeroStarSuccessDialog';
import { LineupPanel } from '../lineup/LineupPanel';
import { DianJiangTaiPanel, StandTab } from './DianJiangTaiPanel';
import { DianJiangTaiRetirePanel } from './DianJiangTaiRetirePanel';
import { DianJiangTaiUpPanel } from './DianJiangTaiUpPanel';
import { Fighters } from './fighters';
import { isPrecious } from './questions';
import { RetireRewardPanel } from './RetireRewardPanel';

const GUAN_YU = 201001;

test('who fights somewhere is known as soon as the stand opens, and no line-up opens for that', async () => {
  const game = await startGame();
  // The line-up panel has shown the same one before.
  await game.open(LineupPanel, (panel) => panel.show(1));
  LineupPanel.instance.close();
  await game.open(DianJiangTaiPanel, Panel.HERO_PROMOTION);
  await game.step(1000);
  expect([Fighters.teamList.length, Fighters.teamList1.length]).toEqual([6, 6]);
  expect(LineupPanel.instance.inStage()).toBe(false);
  expect(game.faults()).toEqual([]);
  // Later ones open as ever.
  DianJiangTaiPanel.instance.close();
  await game.open(LineupPanel, (panel) => panel.show(1));
});

test('whoever is locked, fights or is precious leaves only after a question for each of that', async () => {
  const game = await startGame();
  await game.open(DianJiangTaiPanel, (stand) => stand.show(StandTab.RETIRE));
  const { list } = DianJiangTaiRetirePanel.instance.ui;
  const heroes = list.items as readonly DataHero[];
  const leaving = () => heroes.filter((_, i) => list.rowOf(i)?.info.getChoose());
  await game.press('btnAuto');
  expect(leaving().length).toBeGreaterThan(0);
  for (const hero of leaving())
    expect([hero.isLock, isPrecious(hero), Fighters.battleOf(hero)]).toEqual([0, false, '']);

  await game.press('btnClear');
  const best = heroes.findIndex(({ isLock }) => isLock);
  list.scrollToItem(best);
  const touch = `list[${best}].bg`;
  await game.press(touch, 'Alert.btnCancel');
  expect(heroes[best].isLock).toBe(1);
  await game.press(touch, 'Alert.btnConfirm');
  expect(game.text('Alert')).toContain('征战');
  await game.press('Alert.btnConfirm');
  expect(game.text('Alert')).toContain('珍贵');
  expect(leaving()).toEqual([]);
  await game.press('Alert.btnConfirm');
  expect(leaving()).toEqual([heroes[best]]);
});

test('nobody leaves before it is known who fights', async () => {
  const game = await startGame();
  const team = HeroBag.getActiveHeros(false).filter(({ star, isLock }) => star <= 5 && !isLock);
  const [fighter, other] = team.filter((hero) => !isPrecious(hero));
  for (const type of [Combat.CAMPAIGN, Combat.DEFENCE]) {
    Msg.CG_COMBAT_POS_UPDATE(type, `${fighter.index}|0|0|0|0|0`, 0, '');
  }
  await game.step(100);
  connection.late = 500;
  await game.open(DianJiangTaiPanel, (stand) => stand.show(StandTab.RETIRE));
  const page = DianJiangTaiRetirePanel.instance;
  const { list } = page.ui;
  const leaving = () => list.items.filter((_, i) => list.rowOf(i)?.info.getChoose());
  page.select([fighter, other]);
  await game.press('btnRetire');
  await game.step(1000);
  expect(leaving()).toEqual([other]);
  expect(RetireRewardPanel.instance.ui.leaving.items).toEqual([other]);
  RetireRewardPanel.instance.close();
  DianJiangTaiPanel.instance.close();

  Fighters.teamList = Fighters.teamList1 = [];
  await game.open(DianJiangTaiPanel, (stand) => stand.show(StandTab.RETIRE));
  await game.press('btnAuto');
  await game.step(1000);
  expect(leaving()).toContain(other);
  expect(leaving()).not.toContain(fighter);
});

test('a hero who gets a star is not taken for one who was made, though the stand is open by then', async () => {
  const game = await startGame();
  for (let i = 0; i < 2; i++) await game.join(GUAN_YU, 5);
  const [hero, copy] = HeroBag.getActiveHerosByID(GUAN_YU);
  const free = HeroBag.getActiveHeros().filter(({ camp, star, isLock }) => camp === 2 && star === 5 && !isLock);
  const given = [copy, free.find(({ id }) => id !== GUAN_YU)!];
  connection.late = 500;
  Msg.CG_HERO_JUEXING_DO(
    hero.id,
    hero.index,
    given.map(({ id }) => id),
    given.map(({ index }) => index),
  );
  DianJiangTaiPanel.instance.show(StandTab.PROMOTION);
  await game.step(3000);
  expect([hero.star, HeroStarSuccessDialog.instance.inStage(), RewardCommonPanel.instance.inStage()]).toEqual([
    6,
    true,
    false,
  ]);
});

test('targets that come when the stand has closed open nothing', async () => {
  const game = await startGame();
  await game.open(DianJiangTaiPanel, (stand) => stand.show(StandTab.PROMOTION));
  connection.late = 500;
  await game.press('camps.item1');
  DianJiangTaiPanel.instance.close();
  await game.step(2000);
  expect(DianJiangTaiUpPanel.instance.inStage()).toBe(false);
});
