/*
 * Checks the plans of the battlefield by walking them. For every number of beaten enemies it
 * rebuilds the grid with the walls that still stand, then looks for ways from the start to the
 * cells around each enemy.
 */
import { expect, test } from 'vitest';
import { mapBytes } from '../../../art/isoMap/file';
import { type Ground, grounds, placeOf, wallOf } from '../../../practice/battlefield/maps';
import { readMap } from '../../uikit/isoMap/readMap';

/** Numbers of the enemies beside whom the hero can come when so many are beaten. */
function withinReach(ground: Ground, beaten: number) {
  const { plan, enemies } = ground;
  const { grid } = readMap(
    mapBytes(
      plan,
      [],
      plan.cells().map(() => ({ ground: 1, thing: 0 })),
    ),
  );
  const places = enemies.map((_, i) => placeOf(ground, i + 1));
  // With 2 beaten, the walls of enemy 3 and later ones stand. Enemies themselves block their cells
  // even when beaten, as in `BattlefieldMap`.
  const walls = enemies.flatMap((_, i) => (i < beaten ? [] : (wallOf(ground, i + 1) ?? [])));
  for (const { col, row } of [...places, ...walls]) grid.setBlock(col, row, true);
  const start = plan.places.get('S')!;
  return places.flatMap(({ col, row }, i) => {
    const beside = [-1, 0, 1].flatMap((x) => [-1, 0, 1].map((y) => [col + x, row + y] as const));
    const isReached = beside.some(([x, y]) => {
      const way = !grid.isBlock(x, y) && grid.find(start.col, start.row, x, y);
      // A way that ends elsewhere only leads near.
      return way && (way.length ? way.at(-2) === x && way.at(-1) === y : x === start.col && y === start.row);
    });
    return isReached ? [i + 1] : [];
  });
}

test.each(grounds.map((ground) => [ground.name, ground] as const))(
  'at %s everybody can be reached in turn, and nobody before',
  (_, ground) => {
    for (let beaten = 0; beaten < ground.enemies.length; beaten++) {
      const reached = withinReach(ground, beaten);
      // With 2 beaten, 3 must be within reach and also be the highest number reached. If nobody
      // is, the maximum is -Infinity and the test fails.
      expect([reached.includes(beaten + 1), Math.max(...reached)], `${beaten} beaten`).toEqual([true, beaten + 1]);
    }
  },
);
