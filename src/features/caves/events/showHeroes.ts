/*
 * Fills a scroll list with one grid for each hero, in the order given, so callers sort beforehand.
 * Grey, selection and corner are set for every hero, also when they are off, so that a grid used
 * again does not keep the marks of the hero before.
 */
import type { Node } from '../../../engine/Node';
import type { Grid } from '../../../gamekit/cells/Grid';
import type { DataHero } from '../../../gamekit/cells/GridData';
import type { ScrollViewRoll } from '../../../uikit/scroll/ScrollViewRoll';
import { isAlive } from './Party';

/** Life in percent; the fallen are grey. */
export function showHeroes(
  list: ScrollViewRoll<Node & { grid: Grid }>,
  heroes: readonly DataHero[],
  isMarked: (hero: DataHero) => boolean = () => false,
) {
  list.show(heroes, ({ grid }, hero) => {
    grid.isPercentExp = true;
    grid.setData(hero);
    grid.setGray(!isAlive(hero));
    grid.setSelect(isMarked(hero));
    grid.setLeftCorner(hero.helphero ? '助' : '');
  });
}
