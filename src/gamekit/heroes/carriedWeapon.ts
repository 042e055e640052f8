import { System } from '../../data/System';
import { store } from '../../engine/store';
import { entry, Msg, Panel, type ReceivedFields, type ShenbingInfo } from '../../uikit/panel';
import { isPanelClosed } from '../../uikit/panels/registry';
import { SystemOpen } from '../../uikit/panels/SystemOpen';
import { Question } from '../../uikit/Question';
import { PerHero } from '../bags/PerHero';
import type { DataHero } from '../cells/GridData';

interface Carried {
  weapon?: ShenbingInfo;
  isRed: boolean;
}
const told = new PerHero<Carried>();

const Asked = store(
  class {
    /** The answer does not say whose weapon it is. */
    readonly weapon = new Question(({ id, index }: DataHero) => Msg.CG_SHENBING_HERO_QUERY(id, index));
  },
);

export const hasWeapons = () => SystemOpen.isOpen(System.DIVINE_WEAPONS, false);
export const isWeaponPlaceShown = () => hasWeapons() && !isPanelClosed(Panel.HERO_DIVINE_WEAPON);

/** The divine weapon that a hero carries. */
export const carriedBy = (hero: DataHero): Carried => told.of(hero) ?? { isRed: false };

export function askForWeapon(hero: DataHero) {
  if (hasWeapons()) Asked.weapon.ask(hero);
}

export function hearOfWeapon({ isRed, shenbings: [weapon] }: ReceivedFields['GC_SHENBING_HERO_QUERY']) {
  const hero = Asked.weapon.answered();
  if (hero) told.tell(hero.index, { weapon, isRed: isRed === 1 });
}

/** Shows the weapon that the hero carries, or those that he could. */
export const openWeapons = entry<[hero: DataHero, weapon?: ShenbingInfo]>();
