import { expect, test } from 'vitest';
import { placeOf } from '../../../practice/battlefield/maps';
import { campaign, groundOf, tokens } from '../../../practice/battlefield/war';
import { playerOf } from '../../../practice/frame/server';
import { turn } from '../../../practice/frame/switches';
import { startGame } from '../../../test/game';
import { until } from '../../../test/time';
import { stage } from '../../engine/stage';
import { Panel, PanelManager } from '../../uikit/panel';
import { BattlefieldMainPanel } from './map/BattlefieldMainPanel';
import type { BattlefieldMap } from './map/BattlefieldMap';

type Game = Awaited<ReturnType<typeof startGame>>;
const me = () => playerOf('test');
const map = () => BattlefieldMainPanel.instance.ui.ground.children[0] as BattlefieldMap;

async function enter(url = '') {
  const game = await startGame({ url });
  await game.open(BattlefieldMainPanel, () => PanelManager.open(Panel.BATTLEFIELD));
  await until('the map', () => map().isBuilt);
  await game.step(1500);
  return game;
}

/** Taps a cell, and waits until the hero stands still. */
async function tap(game: Game, { col, row }: { col: number; row: number }) {
  const { x, y } = map().centerOf(col, row);
  map().camera.watch({ x, y });
  const at = [x - map().camera.sightX, y - map().camera.sightY] as const;
  stage.pointer.press(...at);
  stage.pointer.release(...at);
  await game.step(100);
  await until('the hero', () => !map().hero?.isWalking);
  await game.step(300);
}
const visit = (game: Game, id: number) => tap(game, placeOf(groundOf(me()), id));
const walls = () => [...map().roleList.keys()].filter((id) => id < 0).length;

test('the first map is fought through, wall by wall, and leads to the second', async () => {
  const game = await enter();
  expect(game.faults()).toEqual([]);
  const { enemies } = groundOf(me());
  expect(walls()).toBe(enemies.length - 1);
  for (let id = 1; id <= enemies.length; id++) {
    await visit(game, id);
    expect(game.text('BattlefieldMonsterPanel.txtTitle')).toBe(enemies[id - 1].name);
    expect(game.faults()).toEqual([]);
    await game.press('btnBattle');
    expect(await game.fight('LineupPanel.btnFight')).toContain('获得奖励');
    await game.step(1500);
    expect([walls(), groundOf(me()).id]).toEqual([Math.max(0, enemies.length - 1 - id), 10_001]);
  }
  expect([game.text('txtProgress'), tokens(me()).count]).toEqual(['进度：100%', 30 - enemies.length]);
});
