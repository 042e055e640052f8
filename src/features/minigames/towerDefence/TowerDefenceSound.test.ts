/*
 * Checks TowerDefenceSound through the list of sounds the engine notes as played. One instance
 * goes through the whole story, so each step builds on the switches and the music left by those
 * before.
 */
import { expect, test } from 'vitest';
import { step } from '../../../../test/time';
import { SoundManager } from '../../../base/SoundManager';
import { sounds } from '../../../engine/sound';
import { TowerDefenceSound } from './TowerDefenceSound';

/**
 * Empties the list as it reads it, so each expectation sees only what came since the last.
 */
const played = () =>
  sounds.played.splice(0).map(({ url, loop }) => `${/(\w+)\.mp3/.exec(url)![1]}${loop ? ' on' : ''}`);

test('its music goes on until there is another one, and what is switched off comes back where it was', async () => {
  SoundManager.stopSound(false);
  const sound = new TowerDefenceSound();
  sound.play('bgm2');
  sound.play('win');
  expect(played()).toEqual(['bg2 on', 'win']);
  sound.Setting('YX');
  expect(sound.Setting('YY')).toBe(false);
  await step(100);
  sound.play('err');
  sound.play('bgm1');
  expect(played()).toEqual([]);
  expect(sound.Setting('YY')).toBe(true);
  expect(played()).toEqual(['bg1 on']);
  sound.stop('bgm1');
  sound.Setting('YY');
  sound.Setting('YY');
  expect(played()).toEqual([]);
});
