import { expect, test } from 'vitest';
import { playerOf } from '../../../../practice/frame';
import { turn } from '../../../../practice/frame/switches';
import { startGame } from '../../../../test/game';
import { Panel, PanelManager } from '../../../uikit/panel';
import { RoleLvupPanel } from './RoleLvupPanel';

const panel = () => RoleLvupPanel.instance;

test('a new level is celebrated with its reward and what comes next, one after another', async () => {
  const game = await startGame({ player: { lv: 19 } });
  PanelManager.open(Panel.LEVEL_UP);
  await game.step(100);
  expect(panel().inStage()).toBe(false);

  await game.open(RoleLvupPanel, () => turn('role.level', ''));
  await game.step(1500);
  expect(game.text('txtNowLv')).toBe('20');
  expect(game.text('boxOpen')).toContain('21级开放');
  expect(game.faults()).toEqual([]);

  // Another one waits until this one has been seen.
  playerOf('test').send.GC_LEVEL_UP({ levelUp: { oldLv: 20, newLv: 21 } });
  await game.press('btnGuide');
  await game.step(1500);
  expect(game.text('txtNowLv')).toBe('21');
  expect(panel().ui.boxOpen.visible).toBe(false);
  await game.press('btnGuide');
  expect(panel().inStage()).toBe(false);
});
