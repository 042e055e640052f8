import { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import { set } from '../../../engine/set';
import { tween } from '../../../engine/tweens';
import { LAND } from '../land/towns';

const COUNT = 16;
const WIND = 520;
const SLOW = 90_000;

/** Clouds that drift over the land, never two side by side. */
export function addClouds(air: Node) {
  for (let i = 0; i < COUNT; i++) {
    const x = ((i * 7) % COUNT) * (LAND.size / 11) - 100;
    const y = i * (LAND.size / 12);
    const cloud = air.add(
      set(new Image(), { skin: 'worldwar/cloud.png', x, y, scale: 0.9 + (i % 4) * 0.25, alpha: 0.72 }),
    );
    tween(cloud, cloud, { x: x + WIND }, SLOW + i * 3000, { times: Number.POSITIVE_INFINITY, back: true });
  }
}
