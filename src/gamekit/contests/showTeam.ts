import type { HeroBriefInfo, HeroHeadInfo } from '../../net/records';
import type { Grid } from '../cells/Grid';
import type { DataHero } from '../cells/GridData';

/** Somebody in a place of a line-up. Records say with id 0 that nobody is there. */
export type Placed = DataHero | HeroBriefInfo | undefined;

/** Fills `teamCells` in the order of the places. */
export function showTeam(
  { cells }: { cells: readonly { hero: Grid }[] },
  team: readonly (Placed | HeroHeadInfo)[] = [],
) {
  cells.forEach(({ hero: cell }, i) => {
    const hero = team[i];
    cell.visible = !!hero?.id;
    if (!hero?.id) return;
    if ('source' in hero) cell.setData(hero);
    else cell.setItemData(hero);
  });
}

export const powerOf = (team: readonly Placed[]) => team.reduce((sum, hero) => sum + (hero?.zhandouli ?? 0), 0);

/** Three teams as they travel to the server: "12|0|0|7|0|0,...", by the heroes' places in the bag. */
export const orderText = (teams: readonly (readonly Placed[] | undefined)[]) =>
  teams.map((team) => team && [0, 1, 2, 3, 4, 5].map((i) => (team[i]?.id ? team[i].index : 0)).join('|')).join(',');
