import type { DataFuwen } from '../cells/GridData';

/** By the level of a skill. */
const WORTH = [0, 1, 20, 30];

const rareSkills = ({ skills }: DataFuwen) => skills.filter(({ isRare }) => isRare).length;
const worthOf = ({ skills }: DataFuwen) => skills.reduce((sum, { lv }) => sum + (WORTH[lv] ?? WORTH[3]), 0);

/** The best runes first. */
export const compareRunes = (a: DataFuwen, b: DataFuwen) =>
  b.rare - a.rare || rareSkills(b) - rareSkills(a) || worthOf(b) - worthOf(a) || b.id - a.id || a.index - b.index;

/** The highest kind first. */
export const compareIds = (a: DataFuwen, b: DataFuwen) => b.id - a.id || a.index - b.index;
