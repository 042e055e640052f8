/*
 * Plays the game through its page: a level is stored, the page is entered by its address, and
 * lines are drawn with pointer events. The first test takes winning lines for each level from
 * linesHome; the second uses straight lines on level 2, where the heroes collide, and tries
 * strokes that must leave nothing behind.
 */
import { expect, test } from 'vitest';
import { cityReached, enterBy, pageSeen } from '../../../../test/smallGame';
import { until } from '../../../../test/time';
import { stage } from '../../../engine/stage';
import { storage } from '../../../engine/storage';
import { ConnectGame } from './ConnectGame';
import { linesHome } from './detours';
import type { Point } from './paths';

const page = () => ConnectGame.instance;

async function begin(level: number) {
  const game = await enterBy('?smallGame=8&lang=en', () => storage.set('Level', String(level - 1)));
  await pageSeen(page());
  return game;
}

/** A finger goes along a line, some pixels at a time. */
function follow(line: readonly Point[]) {
  // Layout points count from the origin of Level, while the pointer works in stage coordinates, so
  // this offset is added to each.
  const zero = page().ui.Level.toStage(0, 0);
  let [last] = line;
  stage.pointer.press(zero.x + last.x, zero.y + last.y);
  for (const next of line.slice(1)) {
    for (let i = 1; i <= 40; i++) {
      // The fortieth share is 1, so the finger reaches the point itself before it turns or lets
      // go.
      const share = i / 40;
      stage.pointer.move(zero.x + last.x + (next.x - last.x) * share, zero.y + last.y + (next.y - last.y) * share);
    }
    last = next;
  }
  stage.pointer.release(zero.x + last.x, zero.y + last.y);
}

const straight = () => page().layout.roles.map((role, i) => [role, page().layout.homes[i]]);

test('all five levels are won by drawing, and the last one leads into the city', async () => {
  const game = await begin(1);
  await game.press('startBtn');
  expect(game.text()).toContain('Draw a line from each hero');
  expect(game.faults()).toEqual([]);
  await game.press('closeTip');
  for (let level = 1; level <= 5; level++) {
    expect([game.text('currLevel'), page().ui.btnSkip.visible]).toEqual([`Stage ${level}`, level > 3]);
    linesHome(page().layout)!.forEach(follow);
    // The fifth win is followed by the city, so there is no result page to wait for.
    if (level === 5) break;
    await until(`level ${level} to be won`, () => page().ui.result_win.visible && page().ui.result.visible);
    expect([storage.get('Level'), game.faults()]).toEqual([String(level), []]);
    await game.press('btn_next');
    await game.step(600);
  }
  await cityReached();
  expect([storage.get('Level'), page().inStage()]).toEqual(['5', false]);
});

test('a line that ends elsewhere goes, and heroes who meet lose the level', async () => {
  const game = await begin(2);
  const [first, second, third] = straight();
  // Drawn before the start button is pressed, so it must not count: the three lines are still
  // empty below.
  follow(first);
  await game.press('startBtn', 'closeTip');
  const drawn = () => page().ui.lines.map(({ core }) => core.length > 0);
  expect(drawn()).toEqual([false, false, false]);
  // This one ends at another hero's home, the next one in the open field.
  follow([first[0], second[1]]);
  follow([first[0], { x: 360, y: 700 }]);
  expect(drawn()).toEqual([false, false, false]);
  follow(first);
  // A stroke that fails must not wipe out the finished line of the same hero.
  follow([first[0], { x: 360, y: 700 }]);
  expect(drawn()).toEqual([true, false, false]);
  follow(second);
  follow(third);
  await until('the level to be lost', () => page().ui.result_fail.visible && page().ui.result.visible);
  // A lost level is not counted, so the store still says 1.
  expect([storage.get('Level'), game.faults()]).toEqual(['1', []]);
  await game.press('btn_continue');
  expect([drawn(), game.text('currLevel')]).toEqual([[false, false, false], 'Stage 2']);
});
