/*
 * Plays the plane game through its screens, from the map over a flight to the result and on. One
 * test steers by wayThrough and wins the first level with its lessons; the other never steers,
 * loses, and leaves for the city. Both begin with open, which enters the game and waits for the
 * map, and both read the stored progress to see what a flight has left behind.
 */
import { expect, test } from 'vitest';
import { campaign } from '../../../../practice/campaign/stages';
import { playerOf } from '../../../../practice/frame';
import { touchAt } from '../../../../test/screen';
import { cityReached, enterBy, pageSeen } from '../../../../test/smallGame';
import { until } from '../../../../test/time';
import { storage } from '../../../engine/storage';
import { Global } from '../../../uikit/panel';
import { ZZHasRewardPanel } from '../../campaign/income/ZZHasRewardPanel';
import { isPaused } from './flight';
import { PlaneWarMapPanel } from './PlaneWarMapPanel';
import { PlaneWarPanel } from './PlaneWarPanel';
import { PlaneWarResultPanel } from './PlaneWarResultPanel';
import { CHOICE, wayThrough } from './wayThrough';

/**
 * The kept values are stored within the callback given to enterBy, and the game is handed back
 * once the map is seen.
 */
async function open(kept: Record<string, string> = {}) {
  const game = await enterBy('?smallGame=2&lang=en', () => {
    for (const [key, value] of Object.entries(kept)) storage.set(key, value);
  });
  await pageSeen(PlaneWarMapPanel.instance);
  return game;
}

test('a beginner is led through the first level, and finds the next one open', async () => {
  const game = await open();
  expect(game.faults()).toEqual([]);
  await game.press('spots[1]');
  expect(game.text()).toContain('Clear the level before it first');
  await game.press('spots[0]');
  const flying = PlaneWarPanel.instance;
  await until('the flight', () => flying.inStage());
  let lessons = 0;
  while (!flying.flight.outcome) {
    if (isPaused(flying.flight)) {
      lessons++;
      expect(game.control('hand').children).toHaveLength(1);
    }
    // The way is planned anew at each turn, on copies of the flight, and just its first lane is
    // used. The wait is 36 * 1000 / 60 = 600 ms, which fits the 36 steps that wayThrough looks
    // ahead per choice.
    const [lane] = wayThrough(flying.flight)!;
    touchAt(lane ? 600 : 100, 900);
    await game.step((CHOICE * 1000) / 60);
  }
  expect(lessons).toBe(2);
  await until('the result', () => PlaneWarResultPanel.instance.inStage());
  expect([storage.get('planeWarId'), storage.get('planeWarGuide')]).toEqual(['1', '1']);
  await game.step(11_500);
  await pageSeen(PlaneWarMapPanel.instance);
  expect(game.text('spots[1]')).toBe('Moon Vale');
  expect(game.control('hand').children).toEqual([]);
});

test('a level is lost, begins again by itself, and leads on when five minutes have passed', async () => {
  const game = await open({ planeWarId: '5' });
  campaign(playerOf('test')).since = 0;
  expect(game.text('spots[1]')).toBe('Endless Sea');
  await game.press('spots[0]');
  const lost = () => until('the result', () => PlaneWarResultPanel.instance.inStage(), 30_000);
  await lost();
  expect(storage.get('planeWarId')).toBe('5');
  await game.step(11_500);
  // No button was pressed: the result has gone by itself and the flight is back.
  expect([PlaneWarResultPanel.instance.inStage(), PlaneWarPanel.instance.inStage()]).toEqual([false, true]);
  await lost();
  // Moves the start back by 300,000 ms, so five minutes have passed without waiting for them.
  Global.XYX_STARTTIME -= 300_000;
  await game.press('btnIn');
  await cityReached();
  // As if the player had been there before.
  expect(game.sent.map(([name]) => name)).not.toContain('CG_ENTER_CITY_OK');
  // The server tells all the same what has gathered meanwhile.
  await until('the full income', () => ZZHasRewardPanel.instance.inStage(), 40_000);
});
