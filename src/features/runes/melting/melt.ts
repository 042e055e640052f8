import { ItemConst } from '../../../data/ItemConst';
import { RuneBag } from '../../../gamekit/bags/RuneBag';
import type { DataFuwen } from '../../../gamekit/cells/GridData';

export const LEAST = 2;
export const MOST = 5;
const HIGHEST = 6;

type Rune = Pick<DataFuwen, 'index' | 'rare'>;

/** What one key melts: the least rare ones of which there are enough. */
export function alike(count: number): DataFuwen[] | undefined {
  for (let rare = 1; rare <= HIGHEST; rare++) {
    const runes = RuneBag.getDatasByRare(rare);
    if (runes.length >= count) return runes.slice(0, count);
  }
  return undefined;
}

/** What can be melted, the least rare first. Without a rarity it is everything. */
export const meltable = (rare = 0) =>
  RuneBag.getDatasByType()
    .filter((rune) => rune.id < ItemConst.ITEM_DRAGON_RUNE && (rare ? rune.rare === rare : rune.rare <= HIGHEST))
    .sort((a, b) => a.rare - b.rare || a.index - b.index);

/** The choice after a tap on a rune, or why it can't be had. */
export function choose<R extends Rune>(chosen: readonly R[], rune: R): readonly R[] | string {
  if (chosen.includes(rune)) return chosen.filter((one) => one !== rune);
  if (chosen.length >= MOST) return '选择数量已达上限';
  return chosen.length && chosen[0].rare !== rune.rare ? '请选择同阶兵符' : [...chosen, rune];
}
