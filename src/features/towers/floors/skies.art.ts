/*
 * Paints a still sky for each tower and the two moving figures that `enterTower` puts before it.
 * `above` turns a row of `skies` into a picture by laying air, sun, mountains, haze and a sea of
 * clouds over one another. `passing` gives the clouds their endless way across the page.
 */
import {
  at,
  circle,
  cloud,
  clouds,
  dice,
  down,
  type Figures,
  fade,
  figure,
  go,
  loop,
  mist,
  mountains,
  type Pictures,
  picture,
  range,
  sun,
  tint,
} from '../../../../art/draw';

/**
 * Colours of one sky, written as six hex digits: `above` appends `00` to `haze` for its
 * transparent end. A row's place in `skies` is the number of its tower.
 */
interface Sky {
  /** From the top down. */
  air: readonly string[];
  sun: string;
  far: string;
  near: string;
  haze: string;
  stars?: boolean;
}

/** Above the clouds, for the sky tower and for those of the camps: each stands in a light of its own. */
const skies: readonly Sky[] = [
  { air: ['#3f8fd0', '#8fcbe6', '#f8e8c0'], sun: '#fff6d0', far: '#9dbfc8', near: '#7fa8b4', haze: '#f4ecd0' },
  { air: ['#5f86b8', '#b4cfe4', '#f0f4f6'], sun: '#ffffff', far: '#b4c6d8', near: '#93abc4', haze: '#f2f6fa' },
  { air: ['#4f9a8a', '#b8dcae', '#f6edc0'], sun: '#fffbd0', far: '#8fb89a', near: '#6f9f7c', haze: '#eef4d0' },
  { air: ['#6a5a9c', '#e08a9a', '#ffd0a0'], sun: '#fff0c8', far: '#a884a8', near: '#86668e', haze: '#ffd8b4' },
  { air: ['#6a7a8c', '#c8b08a', '#f0cf94'], sun: '#fff0c0', far: '#a89884', near: '#8c7860', haze: '#f0dcb0' },
  {
    air: ['#1c1238', '#4a2870', '#a05a9c'],
    sun: '#d8ffb0',
    far: '#543a7c',
    near: '#3c2a60',
    haze: '#8a5a9c',
    stars: true,
  },
  { air: ['#e8b05a', '#ffdf9a', '#fffbe8'], sun: '#ffffff', far: '#e0c090', near: '#cfa878', haze: '#fffaf0' },
];

function above({ air, sun: light, far, near, haze, stars }: Sky, width: number, height: number, seed: number) {
  // Stars and sea draw from the same dice, so the order of the calls shapes the picture. With
  // stars, 90 * 4 numbers are used up before the first cloud.
  const next = dice(seed);
  // At a height of 1575 the horizon lies at 1260; mountains, mist and sea are all placed from it.
  const horizon = height * 0.8;
  const dust = range(stars ? 90 : 0).map(() =>
    circle(
      next() * width,
      next() * horizon * 0.8,
      0.8 + next() * 2.2,
      '#fff',
      `opacity="${(0.3 + next() * 0.6).toFixed(2)}"`,
    ),
  );
  // Rows come nearer as they go down: they are 62 apart, and the scale grows from 1.7 to 3.2. The
  // first cloud starts left of the edge, so no gap opens there.
  const sea = range(4).map((row) =>
    range(5)
      .map((i) =>
        at(
          (i / 5) * (width + 160) - 130 + next() * 60,
          horizon + row * 62 + next() * 24,
          cloud(tint(haze, row % 2 ? 0.35 : 0.7), tint(haze, -0.12), 1.8),
          1.7 + row * 0.5,
        ),
      )
      .join(''),
  );
  return [
    `<rect width="${width}" height="${height}" fill="${down(...air, haze)}"/>`,
    ...dust,
    sun(width * 0.76, height * 0.2, 52, light),
    clouds(width, height * 0.1, height * 0.4, 7, seed, tint(light, 0.2), 0.5),
    mountains(width, horizon + 20, height * 0.24, far, haze, seed + 1),
    mist(width, horizon - 120, 170, haze),
    mountains(width, horizon + 70, height * 0.13, near, haze, seed + 2),
    mist(width, horizon - 30, 130, haze),
    `<rect y="${horizon + 40}" width="${width}" height="${height}" fill="${down(`${haze}00`, haze)}"/>`,
    ...sea.map((row) => fade(0.94, row)),
  ].join('');
}

export const pictures: Pictures = Object.fromEntries(
  skies.map((sky, i) => [
    `huanjing/sky${i}.jpg`,
    picture(720, 1575, (...size) => above(sky, size[0], size[1], 11 + i)),
  ]),
);

/**
 * The shift grows with the size, so the cloud's own point (60, 25) stays at the origin in puffs of
 * any size.
 */
const puff = (size: number) => at(-60 * size, -25 * size, cloud('#ffffff', '#dfe8ee', 2), size);

/** One after another they cross the page. */
const passing = (part: string, spots: readonly (readonly [y: number, begins: number, alpha: number])[]) =>
  spots.map(([y, begins, a]) => {
    // 0 is the left end of the way and 1 the right one, 1120 further on.
    const x = (share: number) => -560 + 1120 * share;
    // The moment at which the right end is reached. With `begins` 0.1 a cloud starts at -448,
    // arrives at 560 at 0.9, goes back to -560 and is at -448 again at 1. Start and end agree, so
    // the loop shows no seam, and the speed is the same before and after the return.
    const end = 1 - begins;
    return go(part, [
      [0, { x: x(begins), y, a }, 'line'],
      [end - 0.001, { x: x(1), y, a }, 'line'],
      [end, { x: x(0), y, a }, 'jump'],
      [1, { x: x(begins), y, a }, 'line'],
    ]);
  });

/**
 * The names are those in `enterTower`. The five puffs of the mist begin 0.2 apart, which keeps 224
 * between neighbours.
 */
export const figures: Figures = {
  'tower/clouds': () =>
    figure(
      { small: puff(0.9), large: puff(1.9) },
      {
        animation: loop(
          64_000,
          ...passing('small', [
            [-470, 0.1, 0.8],
            [-180, 0.55, 0.7],
            [60, 0.8, 0.6],
          ]),
          ...passing('large', [
            [-330, 0.35, 0.6],
            [190, 0.05, 0.55],
          ]),
        ),
      },
    ),
  // Before the foot of the tower
  'tower/mist': () =>
    figure(
      { large: puff(2.6) },
      {
        animation: loop(
          52_000,
          ...passing('large', [
            [-96, 0, 0.9],
            [-70, 0.2, 0.95],
            [-104, 0.4, 0.9],
            [-76, 0.6, 0.95],
            [-98, 0.8, 0.9],
          ]),
        ),
      },
    ),
};
