/*
 * Plays the jigsaw through its real pages with presses and drags. One test puts together all four
 * pictures of each set up to the city, the other spends the clock and the coins. Progress is
 * checked in storage, which `begin` can fill beforehand.
 */
import { expect, test } from 'vitest';
import { cityReached, enterBy, pageSeen } from '../../../../test/smallGame';
import { until } from '../../../../test/time';
import { stage } from '../../../engine/stage';
import { storage } from '../../../engine/storage';
import { ChoLvScene } from './ChoLvScene';
import { GameScene } from './GameScene';

const puzzle = () => GameScene.instance;

/**
 * Enters the game by its address and waits for the choice of levels. What is in `kept` is stored
 * on the way in, before that page reads it.
 */
async function begin(id = 7, kept: Record<string, string> = {}) {
  const game = await enterBy(`?smallGame=${id}&lang=en`, () => {
    for (const [key, value] of Object.entries(kept)) storage.set(key, value);
  });
  await pageSeen(ChoLvScene.instance);
  return game;
}

/** A finger takes a piece and lets it go where it belongs, or so far beside. */
function put(i: number, beside = 0) {
  const { node, target } = puzzle().pieces[i];
  const { x, y, width, height } = node.hitArea!;
  // Takes the piece by the middle of its cell, since the node's own position may lie elsewhere.
  const from = node.toStage(x + width / 2, y + height / 2);
  const [startX, startY] = [from.x, from.y];
  // The finger goes as far as the node has to go; `beside` adds an error to the right.
  const to = [startX + target.x - node.x + beside, startY + target.y - node.y] as const;
  stage.pointer.press(startX, startY);
  stage.pointer.move((startX + to[0]) / 2, startY);
  stage.pointer.move(...to);
  stage.pointer.release(...to);
}
const putAll = () => {
  for (const i of puzzle().pieces.keys()) put(i);
};
const isWon = () => puzzle().ui.winPop.visible;

// The two numbers open the two picture sets.
test.each([7, 11])('all pictures of set %d are put together, and lead into the city', async (id) => {
  const game = await begin(id);
  expect([storage.get('isFrist'), storage.get('coinNum'), storage.get('lvsNum')]).toEqual(['true', '0', '1']);
  expect(game.faults()).toEqual([]);
  // Level 2 is still locked, so the press on lv[1] changes nothing and the first level starts.
  await game.press('item1', 'lv[1]', 'startBtn');
  for (let level = 1; level <= 3; level++) {
    await until('the picture', () => puzzle().inStage() && !isWon());
    expect([game.text('titleText'), game.faults()]).toEqual([`Stage ${level}`, []]);
    putAll();
    // Coins are paid with the last drop, before any time passes: 50, 100, then 150.
    expect([isWon(), storage.get('coinNum')]).toEqual([true, String(level * 50)]);
    await game.step(500);
    expect(game.faults()).toEqual([]);
    await game.press(level < 3 ? 'nextBtn' : 'win_homeBtn');
  }
  // The choice is as the player has left it, with one more level.
  await game.press('startBtn');
  await until('the picture', () => puzzle().inStage());
  expect(game.text('titleText')).toBe('Stage 4');
  await game.step(500);
  putAll();
  await game.step(500);
  await game.press('nextBtn');
  await cityReached();
  // The fourth victory pays as well but opens no further level.
  expect([storage.get('coinNum'), storage.get('lvsNum')]).toEqual(['200', '4']);
});

test('time runs out, and can be bought while some is missing', async () => {
  const game = await begin(7, { isFrist: 'true', coinNum: '650', lvsNum: '2' });
  await game.press('item1', 'lv[0]', 'startBtn');
  await until('the picture', () => puzzle().inStage());
  const purse = () => [storage.get('coinNum'), game.text('timeText')];
  await game.press('addTimeBtn');
  // Time is full, so the coins stay at 650.
  expect([...purse(), game.text().includes('No time is missing yet')]).toEqual(['650', '30', true]);
  await game.step(5000);
  await game.press('addTimeBtn');
  // Five seconds were missing and ten are sold, yet the clock stops at 30.
  expect(purse()).toEqual(['350', '30']);
  // Let go 11 beside its place, this piece isn't taken as fitting, and the picture must not count
  // as done.
  put(0, 11);
  put(1);
  put(2);
  expect(isWon()).toBe(false);
  // One second more than the 30 on the clock, so the round is surely lost.
  await game.step(31_000);
  expect([puzzle().ui.failPop.visible, game.faults()]).toEqual([true, []]);
  await game.press('againBtn');
  expect([puzzle().ui.failPop.visible, ...purse()]).toEqual([false, '350', '30']);
  await game.step(2000);
  // The first press fills the clock from 28 to 30; the second finds it full, so 300 is paid once
  // and 50 remains.
  await game.pressAtOnce('addTimeBtn', 'addTimeBtn');
  await game.step(2000);
  await game.press('addTimeBtn');
  expect([storage.get('coinNum'), game.text().includes('Not enough coins')]).toEqual(['50', true]);
  putAll();
  // Level 1 was not the newest one, so its victory leaves the progress at 2.
  expect([isWon(), storage.get('lvsNum')]).toEqual([true, '2']);
  // What is won is won once.
  for (let i = 0; i < 3; i++) put(i);
  // Longer than a whole round: the stopped clock can't bring defeat any more, and the reward stays
  // at one payment, 50 + 50 = 100.
  await game.step(40_000);
  expect([storage.get('coinNum'), puzzle().ui.failPop.visible]).toEqual(['100', false]);
});
