/*
 * Presses controls in a running game and reads the played interface sounds, so that a tap which
 * has its own sound does not click as well.
 */
import { expect, test } from 'vitest';
import { startGame } from '../../test/game';
import { sounds } from '../engine/sound';

/**
 * Empties the list, so each call tells only what has sounded since the one before.
 */
const heard = () => sounds.played.splice(0).flatMap(({ url }) => /sound\/(ui\/.*)\./.exec(url)?.[1] ?? []);

test('whatever is pressed is heard, and only once', async () => {
  const game = await startGame();
  await game.press('btnMail');
  heard();
  await game.press('listPanel[0]');
  expect(heard()).toEqual(['ui/click']);
  await game.press('btnClose');
  expect(heard()).toEqual(['ui/back']);
});
