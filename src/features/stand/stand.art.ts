// The pavilion where heroes are made: a hall with a dais in a beam of light.
import {
  at,
  circle,
  dais,
  dice,
  down,
  drawPlace,
  glow,
  type Pictures,
  picture,
  range,
  stoneLion,
} from '../../../art/draw';

const WIDTH = 720;
const HEIGHT = 1000;
/** Where heroes put their feet. */
const FLOOR = 872;
const SIZE = 1.28;
const TOP = 56;

function hall(): string {
  const next = dice(17);
  const motes = range(34).map(() =>
    circle(150 + next() * 420, 120 + next() * 700, 1.6 + next() * 2.6, '#fff6c8', `opacity="${0.3 + next() * 0.5}"`),
  );
  return [
    drawPlace('hall', { width: WIDTH, height: HEIGHT, light: 'dusk', horizon: 0.66, seed: 5, tone: 'red' }),
    circle(360, 560, 430, glow('#fff3c4aa', '#ffd98a44', '#ffd98a00')),
    at(92, FLOOR - 62, stoneLion, 0.95),
    at(628, FLOOR - 62, stoneLion, '-0.95 0.95'),
    at(360, FLOOR + TOP * SIZE, dais('gold'), SIZE),
    `<path d="M290 0 H430 L560 ${FLOOR} H160z" fill="${down('#fffbe6aa', '#fff3c433', '#fff3c400')}"/>`,
    motes.join(''),
    `<rect width="${WIDTH}" height="330" fill="${down('#1f0d08e6', '#1f0d0877', '#1f0d0800')}"/>`,
  ].join('');
}

export const pictures: Pictures = {
  'dianjiangtai/hall.jpg': picture(WIDTH, HEIGHT, hall),
};
