/*
 * Makes sounds by their names and measures what is in them, with no stored recordings to compare
 * with. `samples` checks the header of the file, then turns its 16-bit numbers into values from -1
 * to 1 and its length into seconds. The tests work on those values: peaks and silence for short
 * sounds, loudness between kinds, the first moment of a blow, and the joint where a tune starts
 * again.
 */
import { expect, test } from 'vitest';
import { soundResource } from '.';
import { blowSounds } from './blows';
import { loudness } from './loudness';

async function samples(name: string) {
  const bytes = await soundResource(`res/sound/${name}.wav`)!.bytes();
  // The bytes may be a window into a larger buffer, so the view needs their offset and length too.
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  expect(String.fromCharCode(...bytes.subarray(0, 4), ...bytes.subarray(8, 12))).toBe('RIFFWAVE');
  expect(view.getUint32(4, true)).toBe(bytes.length - 8);
  expect(view.getUint32(40, true)).toBe(bytes.length - 44);
  const rate = view.getUint32(24, true);
  const wave = Array.from({ length: (bytes.length - 44) / 2 }, (_, i) => view.getInt16(44 + i * 2, true) / 32768);
  return { wave, seconds: wave.length / rate };
}
const loudest = (wave: number[]) => wave.reduce((most, value) => Math.max(most, Math.abs(value)), 0);

test.each(['ui/click', 'ui/page', 'ui/get', 'ui/heroUp', 'skill/1031', 'cv/203007/1', 'kr_cv/203007/1'])(
  '%s is short, can be heard, and ends in silence',
  async (name) => {
    const { wave, seconds } = await samples(name);
    expect(seconds).toBeLessThan(3);
    expect(loudest(wave)).toBeGreaterThan(0.15);
    expect(loudest(wave)).toBeLessThan(0.9);
    // The last 20 samples are about a millisecond: a value left high there would end in a click.
    expect(loudest(wave.slice(-20))).toBeLessThan(0.01);
  },
);

test('nobody hears a sound that nobody has made', () => {
  for (const name of ['ui/unheard', 'miniGame/unheard', 'bgm/unheard']) {
    expect(soundResource(`res/sound/${name}.mp3`), name).toBeUndefined();
  }
});

test('no voice, blow or fanfare drowns the others', async () => {
  const kinds = { ui: 0.4, skill: 0.7, cv: 0.8 };
  for (const name of [
    'ui/drawCard1',
    'ui/heroUp',
    'ui/breakout',
    'skill/310',
    'skill/240',
    'cv/205002/1',
    'cv/90002/1',
  ]) {
    const { wave } = await samples(name);
    // The folder picks the volume, so "skill/310" is measured at 0.7 of its samples.
    const volume = kinds[name.split('/')[0] as keyof typeof kinds];
    const heard = loudness(
      Float32Array.from(wave, (value) => value * volume),
      22050,
    );
    expect(heard, name).toBeLessThan(-21.8);
    expect(heard, name).toBeGreaterThan(-24);
  }
});

test('a list that slides ticks, 10 dB below a click, and is done at once', async () => {
  const click = loudest((await samples('ui/click')).wave);
  for (const tick of ['slide1', 'slide2', 'slide3']) {
    const { wave } = await samples(`ui/${tick}`);
    // With 0 digits this allows just under half a decibel either way; -10 dB is about 0.32 of the
    // click's peak.
    expect(20 * Math.log10(loudest(wave) / click)).toBeCloseTo(-10, 0);
    expect(loudest(wave.slice(0.03 * 22050))).toBeLessThan(loudest(wave) / 10);
  }
});

test('blows are heard in the moment in which they land, and no two are the same', async () => {
  const heard = new Set<string>();
  for (const blow of (['sword', 'dagger', 'spear', 'glaive', 'hammer', 'arrow', 'thunder'] as const).flatMap(
    blowSounds,
  )) {
    const { wave } = await samples(`skill/${blow}`);
    // 400 samples are about 18 ms, and half the peak must be reached within them.
    expect(loudest(wave.slice(0, 400)), `skill/${blow}`).toBeGreaterThan(loudest(wave) * 0.5);
    heard.add(wave.slice(0, 400).join());
  }
  // Equal beginnings fall together in the set, so only different ones count towards the 21.
  expect(heard.size).toBe(21);
});

test.each([
  ['bgm/main', 60],
  ['bgm/battle', 90],
  ['bgm/login', 40],
  ['miniGame/bg1', 45.818],
  ['miniGame/bg2', 35],
] as const)('%s lasts, and goes round without a click', async (name, least) => {
  const { wave, seconds } = await samples(name);
  expect(seconds).toBeGreaterThanOrEqual(least);
  expect(seconds).toBeLessThan(least + 5);
  let steepest = 0;
  for (let i = 1; i < wave.length; i++) steepest = Math.max(steepest, Math.abs(wave[i] - wave[i - 1]));
  // Going round puts the first sample right after the last. That jump has to stay below the
  // steepest step within the tune, or it would stand out.
  expect(Math.abs(wave[0] - wave.at(-1)!)).toBeLessThanOrEqual(steepest * 0.8);
});
