export type Sky = 'dawn' | 'day' | 'dusk' | 'night';

/** What the city looks like at one time of the day. */
export interface Daylight {
  sky: Sky;
  /** The sky that comes next, and how much of it can be seen already. */
  nextSky: Sky;
  share: number;
  /** Light on the city, on what is far away, and how bright its lamps are. */
  land: number;
  far: number;
  lamps: number;
}

type Hour = readonly [hour: number, sky: Sky, land: number, far: number, lamps: number];

/** Between two of them the light changes evenly. */
const hours: readonly Hour[] = [
  [0, 'night', 0x7484c4, 0x4a5a9c, 1],
  [4.5, 'night', 0x7484c4, 0x4a5a9c, 1],
  [5.8, 'dawn', 0xffdcd0, 0xf4c4cc, 0.35],
  [7, 'dawn', 0xfff0e0, 0xffe4dc, 0],
  [8.5, 'day', 0xffffff, 0xffffff, 0],
  [16.5, 'day', 0xffffff, 0xffffff, 0],
  [17.8, 'dusk', 0xffd6b0, 0xf2a890, 0.45],
  [18.8, 'dusk', 0xe8b0a8, 0xc8849c, 0.85],
  [20, 'night', 0x7c8ccc, 0x5060a4, 1],
  [24, 'night', 0x7484c4, 0x4a5a9c, 1],
];

export function mixColour(from: number, to: number, share: number) {
  let mixed = 0;
  for (const shift of [16, 8, 0]) {
    const a = (from >> shift) & 255;
    const b = (to >> shift) & 255;
    mixed |= Math.round(a + (b - a) * share) << shift;
  }
  return mixed;
}

/** `hour` counts from midnight and may have a fraction. */
export function daylightAt(hour: number): Daylight {
  const next = Math.max(
    1,
    hours.findIndex(([begin]) => begin > hour % 24),
  );
  const [from, sky, land, far, lamps] = hours[next - 1];
  const [to, nextSky, landThen, farThen, lampsThen] = hours[next];
  const share = ((hour % 24) - from) / (to - from);
  return {
    sky,
    nextSky,
    share: sky === nextSky ? 0 : share,
    land: mixColour(land, landThen, share),
    far: mixColour(far, farThen, share),
    lamps: lamps + (lampsThen - lamps) * share,
  };
}
