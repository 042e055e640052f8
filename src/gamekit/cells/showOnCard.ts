import { Lang } from '../../base/Lang';
import { rarityInk } from '../../uikit/kit/colours';
import { getJobStr } from '../../uikit/names';
import { numberFix } from '../../uikit/numbers';
import { DataHero, type GridData } from './GridData';
import type { CardView } from './thingCard';

/** Fills the card. A thing that can't be counted has no line for that; heroes have their job and level. */
export function showOnCard({ grid, txtItemName, txtType, txtValue }: CardView, data: GridData, held?: number) {
  grid.setData(data);
  txtItemName.text = data.name;
  txtItemName.color = rarityInk[data.getColor()] ?? rarityInk[0];
  if (data instanceof DataHero) {
    txtType.text = getJobStr(data.job);
    txtValue.rawText = Lang.getLangArg('{1}级', [data.lv]);
  } else {
    txtType.text = data.desc1;
    txtValue.rawText = held === undefined ? '' : Lang.getLangArg('拥有：{1}', [numberFix(held)]);
  }
}
