import { betterGear } from '../../../gamekit/bags/betterGear';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { carriedBy, hasWeapons } from '../../../gamekit/heroes/carriedWeapon';
import { canHaveCrystal } from './crystalPlace';

/** Whether the hero could wear something better, or something more. */
export const hasGearNews = (hero: DataHero) =>
  betterGear(hero).size > 0 || canHaveCrystal(hero) || (hasWeapons() && carriedBy(hero).isRed);
