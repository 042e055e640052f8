import { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import { set } from '../../../engine/set';
import { tween } from '../../../engine/tweens';
import { HIGH } from './TileMapView';

/** Mountains, woods and the sea: names of towns stay to be read. */
const places = [
  [700, 330],
  [1480, 260],
  [2520, 330],
  [200, 1090],
  [1330, 990],
  [2760, 1300],
  [1900, 1640],
  [180, 1800],
  [1160, 1990],
  [2010, 2090],
  [320, 2850],
  [2560, 2700],
] as const;
/** What passes faster must begin further away to be above a place when that is in the middle of the screen. */
const above = (place: number, middle: number) => place + (HIGH - 1) * (place - middle);

const WIND = 160;
const SLOW = 40_000;

export function addClouds(air: Node) {
  for (const [i, [x, y]] of places.entries()) {
    const cloud = air.add(
      set(new Image(), {
        skin: 'worldwar/cloud.png',
        x: above(x, 360) - WIND / 2,
        y: above(y, 640),
        anchorX: 0.5,
        anchorY: 0.5,
        scale: 0.6 + (i % 4) * 0.16,
        alpha: 0.6,
      }),
    );
    tween(cloud, cloud, { x: cloud.x + WIND }, SLOW + i * 2000, { times: Number.POSITIVE_INFINITY, back: true });
  }
}
