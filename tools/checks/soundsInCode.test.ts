/*
 * Holds the sounds found in the client's code against the files that can be drawn, so that a name
 * without its file fails here.
 */
import { expect, test } from 'vitest';
import { allFiles } from '../../art';
import { soundsInCode } from './soundsInCode';

test('all sounds that code names are drawn, also those that only moving things ask for', () => {
  const drawn = allFiles([]);
  const named = soundsInCode();
  // Without this, a reader that finds nothing would pass the test, as an empty map has no undrawn
  // sounds.
  expect([...named.keys()]).toEqual(
    expect.arrayContaining(['ui/slide3', 'ui/fail', 'miniGame/blow_spear', 'bgm/main']),
  );
  expect([...named].filter(([name]) => !drawn.has(`res/sound/${name}.mp3`))).toEqual([]);
});
