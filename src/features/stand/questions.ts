import type { DataHero } from '../../gamekit/cells/GridData';
import { font } from '../../uikit/markup';
import { Lang } from '../../uikit/panel';
import { Fighters } from './fighters';

const WARNING = '#dc1715';
const SIZE = 26;

const warn = (question: string, what: string) => Lang.fill(question, [font(Lang.getLang(what), WARNING, SIZE)]);

/** What the player has to know before a hero who fights somewhere is spent. */
export function fightsSomewhere(hero: DataHero): string[] {
  const battle = Fighters.battleOf(hero);
  return battle ? [warn('该武将已在{1}中上阵，是否选中？', battle)] : [];
}

export const isPrecious = ({ star, weightLv }: DataHero) => star >= 6 || weightLv === 2 || weightLv === 3;
/** What the player has to know before a great hero is spent. */
export const isMissed = (hero: DataHero) =>
  isPrecious(hero) ? [warn('当前选中的是{1}武将，较为珍贵，确定选中？', '6星或ss/sss')] : [];
