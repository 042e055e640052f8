/*
 * Puts the villagers on the estate and gives each a walk between two points. `settle` adds the
 * figures to the node it is given and returns their walks in the order of the table, so that the
 * caller can hold on to them.
 */
import type { Node } from '../../../engine/Node';
import { set } from '../../../engine/set';
import { SkeletonSprite } from '../../../uikit/figures/SkeletonSprite';
import { Walk, type Waypoint } from '../../../uikit/figures/Walk';

const front = { idle: 'idle_F', walk: 'walk_F' };
const back = { idle: 'idle_B', walk: 'walk_B' };
const to = (x: number, y: number, side: typeof front, facing: 1 | -1, walkTime: number): Waypoint => ({
  x,
  y,
  ...side,
  facing,
  walkTime,
  pause: [1500, 6000],
});

/** They live on the estate, and go about their work on its paths. */
const villagers: readonly (readonly [body: number, Waypoint, Waypoint])[] = [
  [1, to(742, 706, back, 1, 18_000), to(738, 1020, front, 1, 18_000)],
  [3, to(560, 708, front, 1, 9000), to(360, 722, front, -1, 9000)],
  [4, to(880, 918, back, 1, 8000), to(752, 938, front, 1, 8000)],
  [2, to(470, 1176, front, 1, 12_000), to(690, 1166, back, 1, 12_000)],
  [3, to(1020, 1178, back, 1, 11_000), to(800, 1162, front, 1, 11_000)],
];

/**
 * Depth comes from the smaller y of the two ends: the first villager walks between 706 and 1020,
 * which makes 706 - 152 = 554.
 */
export const settle = (estate: Node) =>
  villagers.map(([body, ...ways]) => {
    // The first point of a row is also where the villager starts, in its idle pose.
    const [{ x, y, idle }] = ways;
    const villager = estate.add(set(new SkeletonSprite(SkeletonSprite.TYPE_CITY), { x, y, ghost: true }));
    // Among the buildings, by where their feet are.
    villager.zOrder = Math.min(...ways.map((way) => way.y)) - 152;
    villager.body = `mian_people${body}`;
    villager.play(idle);
    return new Walk(villager, ways);
  });
