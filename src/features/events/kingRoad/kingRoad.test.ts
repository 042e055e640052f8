import { expect, test } from 'vitest';
import { connection, playerOf } from '../../../../practice/frame/server';
import { heroBag } from '../../../../practice/heroes';
import { Deed, deed } from '../../../../practice/kit';
import { Panel, startGame } from '../../../../test/game';
import { Combat } from '../../../data/Combat';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { ActivityIcons } from '../../city/main/ActivityIcons';
import { HeroBookPanel } from '../../heroes/book/HeroBookPanel';
import { KingWorldPanel } from './KingWorldPanel';

const CAO_CAO = 305001;

test('the road leads over its tasks to a hero, who comes once', async () => {
  const game = await startGame({ player: { lv: 30 } });
  const open = () => game.open(KingWorldPanel, Panel.KING_ROAD);
  const called = () => heroBag(playerOf('test')).owned.filter(({ id }) => id === CAO_CAO).length;
  const before = called();
  const take = async (path: string) => {
    await game.press(path);
    RewardCommonPanel.instance.close();
  };
  await open();
  expect(game.faults()).toEqual([]);
  await game.press('btnLook');
  expect([HeroBookPanel.instance.inStage(), game.text('txtName')]).toEqual([true, '曹操']);
  HeroBookPanel.instance.close();
  await take('tasks[2].claim.take');
  await game.press('btnGet');
  expect([game.text(), game.text('txtCount')]).toEqual([expect.stringContaining('进度不足'), '(1/3)']);

  const hasNews = () => ActivityIcons.getDataByPanel(Panel.KING_ROAD)?.red;
  expect(hasNews()).toBe(0);
  deed(playerOf('test'), Deed.DRAW, 20);
  await game.step(100);
  expect(hasNews()).toBe(1);
  deed(playerOf('test'), Deed.FIGHT, 10, Combat.CAMPAIGN);
  KingWorldPanel.instance.present();
  await game.step(200);
  await take('tasks[0].claim.take');
  await take('tasks[1].claim.take');
  expect(KingWorldPanel.instance.ui.dot.visible).toBe(true);
  connection.late = 300;
  await game.pressAtOnce('btnGet', 'btnGet');
  await game.step(1000);
  connection.late = 0;
  RewardCommonPanel.instance.close();
  expect([KingWorldPanel.instance.inStage(), called() - before]).toEqual([false, 1]);

  expect(ActivityIcons.getDataByPanel(Panel.KING_ROAD)).toBeUndefined();
  PanelManager.open(Panel.KING_ROAD);
  await game.step(200);
  expect([game.text(), KingWorldPanel.instance.inStage()]).toEqual([expect.stringContaining('活动已结束'), false]);
});
