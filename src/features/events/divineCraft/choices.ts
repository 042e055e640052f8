import type { ShengongBigRewardInfo, ShengongBigRewardItemInfo } from '../../../net/records';

export const IN_ROW = 5;

interface ChoiceRow {
  /** Only above the first row of a group. */
  title: string;
  items: readonly ShengongBigRewardItemInfo[];
}

/** Groups of prizes in rows of a list. */
export const choiceRows = (groups: readonly ShengongBigRewardInfo[]): ChoiceRow[] =>
  groups.flatMap(({ desc, items }) =>
    Array.from({ length: Math.ceil(items.length / IN_ROW) }, (_, row) => ({
      title: row ? '' : desc,
      items: items.slice(row * IN_ROW, (row + 1) * IN_ROW),
    })),
  );
