import type { Grid } from '../../../../gamekit/cells/Grid';
import type { UnionTerrTreasureNodeInfo } from '../../../../net/records';

/** The treasure lies at the ends of three roads, for which guilds fight. */
export const roads = [
  { treasure: '上路宝藏', chest: '上路宝箱' },
  { treasure: '中路宝藏', chest: '中路宝箱' },
  { treasure: '下路宝藏', chest: '下路宝箱' },
] as const;
/** So many things lie at the end of each. */
export const MOST_ITEMS = 3;

/** Fills the cells of each road with what lies there. */
export function showRoads(
  views: readonly { items: readonly Grid[] }[],
  nodes: readonly UnionTerrTreasureNodeInfo[],
  isGrey = false,
) {
  for (const [c, { items }] of views.entries()) {
    for (const [r, cell] of items.entries()) {
      const item = nodes[c]?.node[r];
      cell.visible = !!item;
      if (!item) continue;
      cell.setItemData(item);
      cell.setGray(isGrey);
    }
  }
}
