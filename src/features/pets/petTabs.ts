/** The tabs of the beasts' page. */
export const PetTab = { INFO: 0, LVUP: 1, STAR: 2, TUNSHI: 3 } as const;
export type PetTab = (typeof PetTab)[keyof typeof PetTab];

/** How the server says that levels and stars stand. */
export const Growth = { ASLEEP: 0, RISES: 1, BREAKS: 2, LAST: 3 } as const;

/** What there is to know of the beast that is chosen, as far as it has been told. */
interface Known {
  level?: { costs: readonly unknown[] };
  stars?: { state: number };
  meal?: { canSwallow: number };
}

type PetPart =
  | 'attr'
  | 'btnActive'
  | 'btnSoul'
  | 'btnRule'
  | 'btnAll'
  | 'lv'
  | 'upLv'
  | 'boxLvMax'
  | 'star'
  | 'starAttr'
  | 'upStar'
  | 'boxStarMax'
  | 'passives'
  | 'boxNoActive'
  | 'petNoActive'
  | 'boxTunshi';

/** What costs nothing can't be done any more. */
export const isLastLevel = (level: Known['level']) => !!level && !level.costs.length;

/** What can be seen on a tab, for one that is awake or still asleep. */
export function partsOf(tab: PetTab, isAwake: boolean, { level, stars, meal }: Known): ReadonlySet<PetPart> {
  const parts: (PetPart | false | undefined)[] = [!isAwake && 'petNoActive'];
  switch (tab) {
    case PetTab.INFO:
      parts.push('btnRule', 'btnAll', 'btnSoul', isAwake ? 'attr' : 'btnActive');
      break;
    case PetTab.LVUP:
      parts.push('btnRule', 'btnAll');
      if (isAwake) parts.push('lv', level && (isLastLevel(level) ? 'boxLvMax' : 'upLv'));
      else parts.push('boxNoActive');
      break;
    case PetTab.STAR:
      parts.push('passives');
      if (isAwake)
        parts.push('star', stars && 'starAttr', stars && (stars.state === Growth.RISES ? 'upStar' : 'boxStarMax'));
      else parts.push('boxNoActive');
      break;
    case PetTab.TUNSHI:
      parts.push('btnRule', 'btnAll', meal && 'boxTunshi');
  }
  return new Set(parts.filter((part) => !!part));
}
