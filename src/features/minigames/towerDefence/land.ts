/*
 * Dresses the panel for one land: its picture, clouds and birds that move without end, and what
 * falls there, if anything.
 */
import type { Node } from '../../../engine/Node';
import type { Owner } from '../../../engine/owner';
import { tween } from '../../../engine/tweens';
import { set } from '../../../uikit/panel';
import { fallingPetals } from '../fallingPetals';
import { FOLDER, mapFile } from './files';
import type { Land } from './rules/maps';
import type { TowerDefencePanel } from './TowerDefencePanel';

/** What comes down from the sky. */
const falls: Partial<Record<Land, string>> = { blossom: 'petal', autumn: 'leaf', snow: 'flake', ash: 'ember' };
const FOREVER = { times: Number.POSITIVE_INFINITY };

/** A land with its weather, for as long as the owner wants it. */
export function showLand(owner: Owner, ui: TowerDefencePanel['ui'], map: number, land: Land) {
  ui.imgMap.skin = mapFile(map);
  ui.clouds.forEach((cloud, i) => {
    const ms = 42_000 + 9000 * i;
    set<Node>(cloud, { x: -520, y: 120 + 330 * i });
    // The first cloud gets a delay of -12,600 for its 42,000 ms, the second -30,600 for 51,000:
    // 30% and 60% of their ways.
    tween<Node>(owner, cloud, { x: 760 }, ms, { ...FOREVER, delay: -ms * (0.3 + 0.3 * i) });
  });
  ui.birds.forEach((bird, i) => {
    set<Node>(bird, { x: 780, y: 700 + 60 * i, scaleY: 1 });
    tween<Node>(owner, bird, { x: -120, y: 260 + 70 * i }, 16_000, { ...FOREVER, delay: 900 * i - 5000 });
    tween<Node>(owner, bird, { scaleY: 0.45 }, 260 + 30 * i, { ...FOREVER, back: true, ease: 'sineInOut' });
  });
  const falling = falls[land];
  for (const mote of ui.motes) {
    // Set both ways, since the same motes may have been shown or hidden for another land. Without
    // an entry in `falls` they stay hidden and `fallingPetals` isn't called.
    mote.visible = !!falling;
    if (falling) mote.skin = `${FOLDER}/${falling}.png`;
  }
  if (falling) fallingPetals(owner, ui.motes);
}
