import { expect, test } from 'vitest';
import { turn } from '../../../../practice/frame';
import { playerOf } from '../../../../practice/frame/server';
import { startGame } from '../../../../test/game';
import { HostKind } from '../../../boot/platform/codes';
import { Panel, PanelManager } from '../../../uikit/panel';
import { WxSharePanel } from './WxSharePanel';

test('x', async () => {
  const game = await startGame();
  playerOf('test').host = HostKind.WX_MINI_GAME;
  await game.open(WxSharePanel, () => PanelManager.open(Panel.SHARING));
  console.log(game.text());
});
