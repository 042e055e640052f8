import { HeroWatch } from '../../gamekit/bags/HeroWatch';
import type { DataHero } from '../../gamekit/cells/GridData';
import { askForWeapon } from '../../gamekit/heroes/carriedWeapon';
import { Msg } from '../../uikit/panel';
import { HeroMainPanel } from '../heroes/window/HeroMainPanel';

export const giveWeapon = ({ id, index }: DataHero, weapon: number) => Msg.CG_SHENBING_HERO_PUTON(id, index, weapon);

/** The hero window shows what has become of its hero's weapon. */
export function lookAgain() {
  const { hero } = HeroWatch;
  if (hero && HeroMainPanel.instance.inStage()) askForWeapon(hero);
}
