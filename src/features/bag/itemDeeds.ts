import type { GridData } from '../../gamekit/cells/GridData';
import type { ItemInfo, QiLingInfo, SkillInfo } from '../../net/records';
import { set, Toast } from '../../uikit/panel';
import { NOT_OPEN_YET } from '../../uikit/panels/SystemOpen';

/** A hero, by its place in the hero store. */
export interface HeroPlace {
  id: number;
  index: number;
}

/** What other features do with the item that a dialog shows. */
interface Deeds {
  sell(item: GridData): void;
  /** The player chooses from what the box offers. */
  choose(box: GridData, offers: readonly ItemInfo[]): void;
  /** The same before the box is used. */
  showChoice(box: GridData, offers: readonly ItemInfo[]): void;
  /** Puts something else in its place on the hero. */
  replace(item: GridData, hero: HeroPlace): void;
  raise(treasure: GridData, hero: HeroPlace): void;
  strengthen(item: GridData, hero: HeroPlace): void;
  openSpirits(item: GridData, hero: HeroPlace): void;
  inlay(pendant: GridData): void;
}

/** What they know of it. */
interface Facts {
  /** The hero's level that opens a place for a weapon spirit. */
  spiritLevel(place: number): number;
  spirits(ids: readonly number[], done: (spirits: ReadonlyMap<number, QiLingInfo>) => void): void;
  /** A skill of the hero who is looked at. */
  heroSkill(id: number): SkillInfo | undefined;
  /** The end of a battle, while it is on the stage. There is nowhere to go before it closes. */
  battleEnd(): { onClose(): void } | undefined;
}

const deeds: Partial<Deeds> = {};
export const itemFacts: Partial<Facts> = {};

/** Features enter what they do and know: `forItems({ sell: (item) => BagSalePanel.instance.show(item, 0) })` */
export const forItems = (own: Partial<Deeds>, facts: Partial<Facts> = {}) => {
  set(deeds, own);
  set(itemFacts, facts);
};

/** False, with a word to the player, when nobody does that yet. */
export function attempt<K extends keyof Deeds>(name: K, ...args: Parameters<Deeds[K]>): boolean {
  const deed = deeds[name] as ((...all: Parameters<Deeds[K]>) => void) | undefined;
  if (deed) deed(...args);
  else Toast.show(NOT_OPEN_YET);
  return !!deed;
}
