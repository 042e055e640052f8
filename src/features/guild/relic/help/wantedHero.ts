import type { Grid } from '../../../../gamekit/cells/Grid';
import { HeroBriefInfo, set, type UnionRelicHeroCondInfo } from '../../../../uikit/panel';
import { Wanted } from './conditions';

const FIVE = 5;
/** Any hero, and any great one. */
const somebody = (star: number) => `equipment/${star >= FIVE ? 801005 : 801004}.png`;
const jobBadge = (job: number) => (job ? `grid/icon_zhiye${job}.png` : '');

type Described = Pick<UnionRelicHeroCondInfo, 'type' | 'id' | 'icon' | 'camp' | 'star'> & { lv?: number };

/** Somebody who is wanted, as far as he is known: a hero, or anybody of a camp or a job. */
export function showWanted(cell: Grid, { type, id, icon, camp, star, lv = 0 }: Described) {
  const isJob = type === Wanted.JOB;
  const group = isJob ? { job: camp } : { camp };
  cell.setItemData(set(new HeroBriefInfo(), { id, icon, star, lv, ...group }));
  if (!id || icon <= 0) cell.setIcon(somebody(star));
  cell.setTopRightImage(isJob ? jobBadge(camp) : '');
}

const numberIn = (value: unknown) => Number(value) || 0;

/** What somebody asks for stands in a text, which may be anything. */
export function wantedIn(text: string) {
  let read: unknown;
  try {
    read = JSON.parse(text);
  } catch {
    read = undefined;
  }
  const { id, icon, camp, star, type, lv, index } = (read && typeof read === 'object' ? read : {}) as Record<
    string,
    unknown
  >;
  return {
    id: numberIn(id),
    icon: numberIn(icon),
    camp: numberIn(camp),
    star: numberIn(star),
    type: numberIn(type),
    lv: numberIn(lv),
    index: numberIn(index),
  };
}
