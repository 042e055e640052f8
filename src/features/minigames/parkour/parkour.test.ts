/*
 * Plays two runner pages through the real game: each test enters by a URL, waits until the page is
 * seen, then presses, touches or waits and reads the page's windows and its current run. Chance
 * comes from clock.random, which the first two tests replace so that a fight goes the same way
 * each time. The last test leaves chance alone, as it counts steps only.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { dice } from '../../../../art/svg';
import { touchAt } from '../../../../test/screen';
import { enterBy, pageSeen } from '../../../../test/smallGame';
import { until } from '../../../../test/time';
import { clock } from '../../../engine/clock';
import { CHOICE, laneAhead } from './lookAhead';
import { Parkour2Main, ParkourMain, type ParkourPage } from './ParkourMain';

afterEach(() => {
  vi.restoreAllMocks();
});

/**
 * True stands for a chapter that is still locked, in the order of the buttons.
 */
const locks = ({ ui }: ParkourPage) => ui.StartButton.map(({ StartButtonLock }) => StartButtonLock.visible);

// The page is handed over as a function, so that instance is read only after enterBy has run.
test.each<[string, string, () => ParkourPage]>([
  ['among the maples', '?smallGame=10&lang=en', () => ParkourMain.instance],
  ['over the river', '?smallGame=13&lang=en', () => Parkour2Main.instance],
])('%s a finger wins the first chapter, which opens the second', async (_, url, pageOf) => {
  const game = await enterBy(url);
  const page = pageOf();
  await pageSeen(page);
  expect([game.faults(), locks(page)]).toEqual([[], [false, true, true, true]]);
  await game.press('StartButton[1]');
  expect(page.ui.FightWindow.visible).toBe(false);
  await game.press('StartButton[0]');
  vi.spyOn(clock, 'random').mockImplementation(dice(4));
  while (page.fight.run.isWon === undefined) {
    touchAt(laneAhead(page.fight.run) ? 600 : 100, 900);
    // As long as CHOICE steps of the run, in milliseconds, so the lane is chosen anew once in that
    // time.
    await game.step((CHOICE * 1000) / 60);
  }
  expect(page.fight.run.isWon).toBe(true);
  await until('the result', () => page.ui.FightPopWindow.visible);
  await game.step(300);
  expect([game.faults(), game.text('FightPopWindow')]).toEqual([[], expect.stringContaining('in 5 s')]);
  await game.press('FightPopBackButton');
  expect(locks(page)).toEqual([false, false, true, true]);
  await game.press('StartButton[1]');
  expect(page.fight.run.chapter).toBe(1);
});

test('left alone it plays the first chapter again and again', async () => {
  const game = await enterBy('?smallGame=10');
  const page = ParkourMain.instance;
  await pageSeen(page);
  // A monster in each lane of each row.
  vi.spyOn(clock, 'random').mockReturnValue(0.21);
  // Nothing is touched here: fight, result and chapters must follow one another by themselves, and
  // a lost fight leads back to chapter 0.
  for (let i = 0; i < 3; i++) {
    await until('the fight', () => page.ui.FightWindow.visible, 4000);
    await until('the result', () => page.ui.FightPopWindow.visible, 10_000);
    expect([page.fight.run.chapter, page.fight.run.isWon]).toEqual([0, false]);
    await until('the chapters', () => page.ui.StartWindow.visible, 6000);
  }
  await until('the fight', () => page.ui.FightWindow.visible, 4000);
  await game.step(4000);
  await until('the result', () => page.ui.FightPopWindow.visible, 10_000);
  await game.press('FightRetryButton');
  // The run is read from the page again after the press: a decided run never steps on, so a retry
  // needs one with isWon undefined.
  expect([page.fight.run.isWon, page.fight.run.monsters, page.ui.FightPopWindow.visible]).toEqual([
    undefined,
    [],
    false,
  ]);
});

test.each([30, 60, 120])('with %i frames a second everything is as fast', async (frames) => {
  const game = await enterBy('?smallGame=10');
  const page = ParkourMain.instance;
  await pageSeen(page);
  await game.press('StartButton[0]');
  const before = page.fight.run.step;
  for (let i = 0; i < frames; i++) await game.step(1000 / frames);
  // A second is 60 steps at each rate; the slack of two allows for steps at either end.
  expect(Math.abs(page.fight.run.step - before - 60)).toBeLessThanOrEqual(2);
});
