import { Lang } from '../../base/Lang';
import { rarityInk } from '../../uikit/kit/colours';
import { numberFix } from '../../uikit/numbers';
import type { GridData } from './GridData';
import type { CardView } from './thingCard';

/** Fills the card. A thing that can't be counted has no line for that. */
export function showOnCard({ grid, txtItemName, txtType, txtValue }: CardView, data: GridData, held?: number) {
  grid.setData(data);
  txtItemName.text = data.name;
  txtItemName.color = rarityInk[data.getColor()] ?? rarityInk[0];
  txtType.text = data.desc1;
  txtValue.rawText = held === undefined ? '' : Lang.getLangArg('拥有：{1}', [numberFix(held)]);
}
