import { GridType } from '../../../data/GridPreset';
import { ItemConst } from '../../../data/ItemConst';
import type { Props } from '../../../engine/scene';
import type { Label } from '../../../engine/text/Label';
import type { Grid } from '../../../gamekit/cells/Grid';
import { grid } from '../../../gamekit/cells/parts';
import type { ItemInfo } from '../../../net/records';
import { cells } from '../../../uikit/kit/lines';
import { text } from '../../../uikit/kit/texts';
import type { ScrollViewRoll } from '../../../uikit/scroll/ScrollViewRoll';

const { GRID_TYPE2, GRID_TYPE3, GRID_TYPE4, GRID_TYPE8, GRID_TYPE12 } = GridType;
const WIDTH = 130;

/** What a box offers: cells with names under them, four in a line of 560. */
export const offerCells = <const N extends string>(name: N, props: Props<ScrollViewRoll>) =>
  cells(
    name,
    {
      width: 560,
      columns: 4,
      cellWidth: WIDTH,
      cellHeight: 142,
      spacingX: 6,
      spacingY: 8,
      paddingLeft: 11,
      paddingTop: 14,
      paddingBottom: 10,
      ...props,
    },
    grid({ name: 'cell', x: 10, type: GRID_TYPE2 | GRID_TYPE3 | GRID_TYPE4 | GRID_TYPE8 | GRID_TYPE12 }),
    text({ name: 'txtName', y: 114, width: WIDTH, height: 28, align: 'center', valign: 'middle', fontSize: 18 }),
  );

/** Gems tell by their looks what they are. */
export function showOffer({ cell, txtName }: { cell: Grid; txtName: Label }, offer: ItemInfo) {
  cell.setItemData(offer);
  txtName.text = offer.mainType === ItemConst.MAINTYPE_GEM ? '' : offer.abbreviation || offer.name;
}
