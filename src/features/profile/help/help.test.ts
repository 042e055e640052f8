import { expect, test } from 'vitest';
import { playerOf } from '../../../../practice/frame';
import { turn } from '../../../../practice/frame/switches';
import { startGame } from '../../../../test/game';
import { Msg } from '../../../net/Msg';
import { RoleInfoPanel } from '../RoleInfoPanel';
import { GameHelpPanel, HelpPage } from './GameHelpPanel';
import { QuickPathPanel } from './QuickPathPanel';

const LONGEST_FIGHT = 90_000;
const help = () => GameHelpPanel.instance;

test('articles are read one after another, and a late one does not replace the one that is read', async () => {
  const game = await startGame();
  await game.press('bar.head', 'btnHelp', 'spHelp.helpList[1]');
  const { spDetail, helpList } = help().ui.spHelp;
  expect([spDetail.visible, helpList.visible]).toEqual([true, false]);
  expect(spDetail.btnDetailTitle.txtTargetTitle.text).toBe('铁匠铺');
  const { text } = spDetail.txtContent;
  expect(text).toContain('1. ');
  playerOf('test').send.GC_EXPLAIN_DETAIL({ articleId: 31, content: 'late' });
  await game.step(100);
  expect(spDetail.txtContent.text).toBe(text);
  await game.press('spHelp.spDetail.btnDetailTitle');
  expect(helpList.visible).toBe(true);
  await game.press('tab.item1');
  expect(help().ui.spBuff.visible).toBe(true);
});

test('after a kept battle the player is back among the records, above the profile', async () => {
  const game = await startGame();
  turn('fight.kind', 'short');
  turn('fight.start', '');
  await game.step(LONGEST_FIGHT);
  Msg.CG_COMBAT_SAVE_VIDEO();
  await game.press('btnOK');
  await game.press('bar.head', 'btnHelp', 'tab.item2', 'spRecord.listRecord[0].btnPlay', 'btnConfirm');
  await game.step(LONGEST_FIGHT);
  await game.press('btnOK');
  await game.step(1000);
  expect([RoleInfoPanel.instance.inStage(), help().inStage()]).toEqual([true, true]);
  await game.press('spRecord.listRecord[0].btnDel', 'btnConfirm');
  expect(help().ui.spRecord.empty.visible).toBe(true);
  // The next time it begins with the guide.
  help().close();
  await game.press('btnHelp');
  expect(help().ui.tab.selected).toBe(HelpPage.GUIDE);
});

test('a resource leads to the places that yield it', async () => {
  const game = await startGame();
  await game.open(GameHelpPanel, (panel) => panel.show(HelpPage.RESOURCES));
  await game.press('spRes.listRes[1]');
  expect(QuickPathPanel.instance.ui.lisBtns.items).toHaveLength(3);
  await game.press('lisBtns[0].btn');
  expect(game.text()).toContain('打开面板每日任务 id:20');
});
