/*
 * Plays the shooting game through the real stage, with presses, drags and touches in place of a
 * player. One test shoots a whole series from the range to the ranking and on to the city, one
 * looks at the tremor, at a cancelled touch and at the next wind, and one opens the range from
 * within the city. The helper shoot() turns the wanted point on the target into a finger position
 * and waits for the result panel.
 */
import { expect, test, vi } from 'vitest';
import { turn } from '../../../../practice/frame';
import { startGame } from '../../../../test/game';
import { touchAt } from '../../../../test/screen';
import { cityReached, enterBy, pageSeen } from '../../../../test/smallGame';
import { until } from '../../../../test/time';
import { clock } from '../../../engine/clock';
import { stage } from '../../../engine/stage';
import { Global } from '../../../uikit/panel';
import './begin';
import { shejianPanel } from './shejianPanel';
import { shejianrestartPanel } from './shejianrestartPanel';
import { shejianresultPanel } from './shejianresultPanel';
import { driftOf, ZOOM } from './shooting';

type Game = Awaited<ReturnType<typeof enterBy>>;

/** Aims at the middle, and allows for the wind. */
async function shoot(game: Game) {
  const range = shejianPanel.instance;
  const [x, y] = [300, 900];
  stage.pointer.press(x, y);
  // Rightward holds here, since refreshView starts a moving target at its left end and it turns
  // only after three seconds.
  const drift = driftOf(range.server_data, true);
  const target = range.ui.bazi;
  // Only the way from the press counts. With the target at 277 and no wind the finger ends at
  // 262.5, which is 37.5 to the left, so the cross goes from 360 to 322.5, and that is 45.5 into
  // the target.
  stage.pointer.move(x + target.x + 45.5 - drift / ZOOM - 360, y + target.y + 43.3 - 560);
  // Wherever the finger comes up.
  stage.pointer.release(x + target.x + 45.5 - drift / ZOOM - 360, y + target.y + 43.3 - 560);
  await until('the result', () => shejianresultPanel.instance.inStage());
  await game.step(500);
}

test('ten arrows, a place among the best, and ten more', async () => {
  const game = await enterBy('?smallGame=3&lang=en');
  await pageSeen(shejianPanel.instance);
  expect(game.faults()).toEqual([]);
  for (let i = 0; i < 10; i++) {
    await shoot(game);
    if (!i) expect(game.faults()).toEqual([]);
    // Closing the result changes the wind and lays the next arrow on the string, without which the
    // next press would be ignored.
    touchAt(10, 600);
    await game.step(300);
  }
  await until('the end', () => shejianrestartPanel.instance.inStage());
  expect(Number.parseInt(game.text('scoreText'), 10)).toBeGreaterThan(80);
  expect(game.faults()).toEqual([]);
  await game.press('btnRank');
  expect(game.text('own')).toMatch(/You/);
  expect(game.faults()).toEqual([]);
  await game.press('btnClose');
  expect(game.text('countText')).toBe('10/10');
  Global.XYX_DELAYTIME = 0;
  await game.press('btnReturn');
  await cityReached();
});

test('the hand trembles, and a finger that was taken away shoots as well', async () => {
  const game = await enterBy('?smallGame=3');
  await pageSeen(shejianPanel.instance);
  const { arrow } = shejianPanel.instance.ui;
  vi.spyOn(clock, 'random').mockReturnValue(1);
  stage.pointer.press(300, 900);
  await game.step(131);
  // A chance of 1 gives (1 - 0.5) * 4 = 2 each way, and 131 ms leave room for just one tremor.
  expect([arrow.x, arrow.y]).toEqual([362, 562]);
  stage.pointer.cancel();
  await until('the result', () => shejianresultPanel.instance.inStage());
  // Whoever does not look at it meets the next wind as well.
  vi.spyOn(clock, 'random').mockReturnValue(0.9);
  touchAt(10, 600);
  await game.step(50);
  expect([shejianresultPanel.instance.inStage(), game.text('fengText')]).toEqual([false, '西风 3级']);
  vi.restoreAllMocks();
});

test('in the city the server opens it, and "back" only closes it', async () => {
  const game = await startGame();
  turn('minigames.archery', '');
  await until('the range', () => shejianPanel.instance.inStage());
  turn('minigames.archery', '');
  await game.step(500);
  expect(game.text()).not.toContain('跳过');
  await game.press('btnReturn');
  await game.step(500);
  expect([shejianPanel.instance.inStage(), game.sent.filter(([name]) => name === 'CG_ASK_LOGIN').length]).toEqual([
    false,
    1,
  ]);
});
