// What stands on the banks of the river, wherever it is drawn.
import { at, dice, down, line, mountains, range, sun } from '../../../art/draw';

/** Planks on posts that reach into the water. */
export const pier = (long: number) =>
  `${range(4)
    .map(
      (i) =>
        `<path d="M${-i * (long / 3.4) - 8} ${-i * (long / 8)} v34" ${line(12)}/><path d="M${-i * (long / 3.4) - 8} ${-i * (long / 8)} v34" ${line(6, '#8a5a34')}/>`,
    )
    .join(
      '',
    )}<path d="M0 -12 L${-long} ${-long * 0.42} L${-long + 16} ${-long * 0.42 - 22} L26 -34z" fill="${down('#d8a870', '#a87444')}" ${line(4)}/>${range(
    6,
  )
    .map((i) => `<path d="M${-i * (long / 6) - 6} ${-12 - i * (long / 14.4)} l22 -20" ${line(2.4, '#7d5230')}/>`)
    .join('')}`;

/**
 * Each of the 13 strands takes four numbers from the one generator, in the order dark x, dark y,
 * light x, light y. An extra draw, or another order, changes every strand after it for the same
 * seed.
 */
export const willow = (size: number, seed: number) => {
  const next = dice(seed);
  const hanging = range(13).map((i) => {
    // The strands spread evenly about the middle one: i = 0 gives x = -66, i = 6 gives 0 and i =
    // 12 gives 66.
    const x = (i - 6) * 11;
    // The crown is an arch, as y grows downwards: the middle strand starts at -118, the outermost
    // ones 36 lower at -82.
    const top = -118 + Math.abs(i - 6) * 6;
    // The thin light stroke lies on the broad dark one, which shows as its edge. Both share start
    // and bend but draw their own ends, so the tips part a little.
    return `<path d="M${x * 0.7} ${top} Q${x * 1.5} ${top + 26} ${x * 1.3 + next() * 8} ${-28 - next() * 26}" fill="none" ${line(9, '#5f9a3e')}/><path d="M${x * 0.7} ${top} Q${x * 1.5} ${top + 26} ${x * 1.3 + next() * 8} ${-32 - next() * 22}" fill="none" ${line(4.6, '#a4d466')}/>`;
  });
  return at(
    0,
    0,
    `<path d="M0 2 Q-8 -50 4 -104" fill="none" ${line(17)}/><path d="M0 2 Q-8 -50 4 -104" fill="none" ${line(9, '#8a6238')}/>${hanging.join('')}`,
    size,
  );
};

/** The river from its bank, behind whatever stands there. */
export const shore = (width: number, height: number, seed: number) =>
  [
    `<rect width="${width}" height="${height}" fill="${down('#8ad0e8', '#d8f0e4', '#fff0c4')}"/>`,
    sun(width * 0.78, height * 0.24, 20, '#fff2b8'),
    mountains(width, height * 0.56, height * 0.4, '#8ab8c4', '#f4f0d0', seed),
    mountains(width, height * 0.6, height * 0.24, '#6aa898', '#e8f0c8', seed + 4),
    `<rect y="${height * 0.56}" width="${width}" height="${height}" fill="${down('#a8e4d0', '#4fb4ac', '#2f8f98')}"/>`,
    range(14)
      .map(
        (i) =>
          `<path d="M${(i * 97) % width} ${height * 0.62 + ((i * 31) % (height * 0.36))} q14 -5 28 0 t28 0" fill="none" ${line(3, '#e8fff4')} opacity=".5"/>`,
      )
      .join(''),
  ].join('');
