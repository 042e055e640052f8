import type { Waypoint } from '../../../uikit/figures/Walk';

// People of the city, in pixels of the painted ground. From the front ("F") they look to the left, from behind ("B") to
// the right; -1 turns them round.

export interface Standing {
  name: string;
  body: string;
  x: number;
  y: number;
  action: string;
  facing?: -1;
}

export interface Walker {
  name: string;
  body: string;
  ways: readonly [Waypoint, Waypoint];
}

const standing = (name: string, body: number, x: number, y: number, action: string, facing?: -1): Standing => ({
  name,
  body: `mian_people${body}`,
  x,
  y,
  action,
  facing,
});

export const fixedRoleList: readonly Standing[] = [
  standing('role1', 1, 858, 1239, 'idle_F', -1),
  standing('role3', 1, 348, 1268, 'idle_B'),
  standing('role2', 3, 1331, 1406, 'idle_F'),
  standing('role5', 3, 900, 1523, 'idle_B'),
  standing('role4', 2, 607, 1665, 'idle_F', -1),
  standing('role6', 2, 1172, 1930, 'idle_B'),
  standing('role7', 4, 216, 1453, 'idle_F'),
  standing('role8', 4, 728, 1962, 'idle_B'),
];

const front = { idle: 'idle_F', walk: 'walk_F' };
const back = { idle: 'idle_B', walk: 'walk_B' };
const way = (
  x: number,
  y: number,
  side: typeof front,
  facing: Waypoint['facing'],
  walkTime: number,
  ...pause: [number, number?]
): Waypoint => ({ x, y, ...side, facing, walkTime, pause });

const walker = (name: string, body: number, ...ways: Walker['ways']): Walker => ({
  name,
  body: `mian_people${body}`,
  ways,
});

export const moveRoleList: readonly Walker[] = [
  walker('move_role1', 4, way(50, 1588, back, -1, 15000, 1000, 3000), way(432, 1766, front, -1, 15000, 1000, 3000)),
  walker('move_role3', 2, way(1237, 1673, back, -1, 10000, 1000), way(1568, 1841, front, -1, 10000, 1000)),
  walker('move_role7', 3, way(856, 2116, front, -1, 12000, 1000, 3000), way(476, 1940, back, -1, 12000, 1000, 3000)),
  walker('move_role5', 1, way(712, 1451, back, -1, 12000, 1000), way(965, 1575, front, -1, 12000, 1000)),
  walker('move_role2', 4, way(1534, 1744, back, 1, 24000, 1000, 3000), way(1013, 2034, front, 1, 24000, 1000, 3000)),
  walker('move_role4', 2, way(1534, 1405, back, 1, 20000, 1000, 3000), way(1073, 1575, front, 1, 20000, 1000, 3000)),
  walker('move_role6', 1, way(480, 1948, front, 1, 25000, 2000, 5000), way(1118, 1698, back, 1, 25000, 2000, 5000)),
  walker('move_role8', 3, way(636, 1768, front, 1, 9000, 1000, 2000), way(965, 1625, back, 1, 9000, 1000, 2000)),
];
