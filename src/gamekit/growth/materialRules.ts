import type { HeroMaterialInfo } from '../../net/records';
import { HeroBag } from '../bags/HeroBag';
import type { DataHero } from '../cells/GridData';

/** What has to be given: so many heroes of a star, of one id or, without one, of a kind. */
export type Condition = Pick<HeroMaterialInfo, 'id' | 'name' | 'icon' | 'camp' | 'star' | 'cnt'>;

export interface MaterialRule {
  /** Heroes who are bound by resonance can be given, too. */
  takesBound: boolean;
  /** Who fits a condition without an id. Nobody does, unless it says so. */
  isOfKind?: (hero: DataHero, condition: Condition) => boolean;
  /** Beginners are put into slots that ask for one hero by its id. */
  choosesBeginners?: boolean;
  /**
   * The first slot is for the hero who remains. With a trained one and a beginner to choose from, the beginner is not taken
   * for that.
   */
  beginsWithMain?: boolean;
  /** The best trained come first, also where no id is asked for. */
  beginsWithTrained?: boolean;
  /** Somebody who was chosen can be replaced, but not taken out. */
  keepsChoice?: boolean;
}

const isOfCamp = ({ camp }: DataHero, wanted: Condition) => !wanted.camp || camp === wanted.camp;
const isAsked = (field: number, asked: number) => !asked || field === asked;

/** By what the heroes are given for. */
export const Materials = {
  STARS: {
    takesBound: true,
    isOfKind: (hero, condition) => isOfCamp(hero, condition) || !hero.camp,
    choosesBeginners: true,
  },
  SYNTHESIS: {
    takesBound: false,
    isOfKind: (hero, condition) => isOfCamp(hero, condition) && isAsked(hero.icon, condition.icon),
    choosesBeginners: true,
    beginsWithMain: true,
    keepsChoice: true,
  },
  SOUL_CASTING: { takesBound: true, choosesBeginners: true },
  WAR_SOUL: { takesBound: false },
  TACTICS: { takesBound: false, isOfKind: isOfCamp },
  HALL: { takesBound: false, isOfKind: isOfCamp },
  REFINING: { takesBound: false, isOfKind: isOfCamp, beginsWithTrained: true },
} as const satisfies Record<string, MaterialRule>;

/** Whether a hero is what is asked for. */
const isWanted = (rule: MaterialRule, hero: DataHero, condition: Condition) =>
  hero.star === condition.star && (condition.id ? hero.id === condition.id : !!rule.isOfKind?.(hero, condition));

/** How many of the heroes that are asked for the player has. Nobody counts twice. */
export function countMaterials(rule: MaterialRule, conditions: readonly Condition[], heroes: readonly DataHero[]) {
  const counted = new Set<DataHero>();
  for (const condition of conditions) {
    const found = heroes.filter((hero) => !counted.has(hero) && isWanted(rule, hero, condition));
    for (const hero of found.slice(0, condition.cnt)) counted.add(hero);
  }
  return counted.size;
}

/** Everybody who could be given, the best trained first where the id is asked for. Never the hero who is improved. */
export function findMaterials(rule: MaterialRule, condition: Condition, improved?: DataHero): DataHero[] {
  const found = HeroBag.getActiveHerosInHeroBag(rule.takesBound).filter(
    (hero) => hero.index !== improved?.index && isWanted(rule, hero, condition),
  );
  return condition.id || rule.beginsWithTrained ? found.sort((a, b) => b.lv - a.lv) : found;
}

const isBeginner = ({ lv, isLock }: DataHero) => lv === 1 && !isLock;

/** Whom the player need not choose: one list for each condition. Nobody is in two of them. */
export function chooseMaterials(rule: MaterialRule, conditions: readonly Condition[], improved?: DataHero) {
  const taken = new Set<DataHero>();
  return conditions.map((condition, slot) => {
    if (!rule.choosesBeginners || !condition.id) return [];
    const all = findMaterials(rule, condition, improved);
    const isPair = all.length === 2 && all[0].lv > 1 && all[1].lv === 1;
    if (rule.beginsWithMain && !slot && conditions.length > 1 && isPair) return [];
    const chosen = all.filter((hero) => isBeginner(hero) && !taken.has(hero)).slice(0, condition.cnt);
    for (const hero of chosen) taken.add(hero);
    return chosen;
  });
}
