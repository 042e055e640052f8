import { expect, test } from 'vitest';
import { step } from '../../../../test/time';
import { sounds } from '../../../engine/sound';
import { TowerDefenceSound } from './TowerDefenceSound';

const played = () => sounds.played.splice(0).map(({ url }) => /(\w+)\.mp3/.exec(url)![1]);

test('a sound plays as often as it shall, and a kind that is off goes on where it was', async () => {
  const sound = new TowerDefenceSound();
  sound.play('bgm2', 4);
  sound.play('win');
  expect(played()).toEqual(['bg2', 'win']);
  await step(34_900);
  expect(played()).toEqual(['bg2']);
  expect(sound.Setting('YY')).toBe(false);
  await step(100_000);
  sound.play('err');
  expect(played()).toEqual(['err']);
  // The one that was cut short begins again.
  expect(sound.Setting('YY')).toBe(true);
  await step(200_000);
  expect(played()).toEqual(['bg2', 'bg2', 'bg2']);
  sound.play('bgm1', 9);
  sound.stop('bgm1');
  await step(100_000);
  expect(played()).toEqual(['bg1']);
});
