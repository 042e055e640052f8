import { HeroGear } from '../../gamekit/bags/HeroGear';
import { RuneBag } from '../../gamekit/bags/RuneBag';
import { DataFuwen, type DataHero } from '../../gamekit/cells/GridData';
import type { FuwenInfo } from '../../net/records';

/** A rune, and where it is: in the bag, or in a hero's slot. Messages need all of it, for worn runes share one index. */
export interface RunePlace {
  readonly id: number;
  readonly index: number;
  /** 1 or 2; 0 in the bag. */
  readonly slot: number;
  readonly hero?: DataHero;
}
/** How messages say which rune they are about. */
interface Named {
  fuwenId: number;
  index: number;
  slot: number;
  heroId: number;
  heroIndex: number;
}

export function wornRune(hero: DataHero, slot: number) {
  const item = HeroGear.of(hero)?.runes.get(slot);
  return item && new DataFuwen(item);
}

export const inBag = ({ id, index }: DataFuwen): RunePlace => ({ id, index, slot: 0 });
export function onHero(hero: DataHero, slot: number): RunePlace | undefined {
  const rune = wornRune(hero, slot);
  return rune && { id: rune.id, index: rune.index, slot, hero };
}

/** Whatever rune is there. */
export const isSameSpot = (a: RunePlace, b?: RunePlace) =>
  a.hero === b?.hero && a.slot === b?.slot && a.index === b?.index;

/** What is there now. It may have become another one. */
export const runeAt = ({ hero, slot, index }: RunePlace) =>
  hero ? wornRune(hero, slot) : RuneBag.getGridDataByIndex(index);

/** The arguments of most requests: `Msg.CG_FUWEN_LV_UP(...named(place))` */
export const named = ({ id, index, slot, hero }: RunePlace) =>
  [id, index, slot, hero?.id ?? 0, hero?.index ?? 0] as const;

export function isNamed(place: RunePlace, { fuwenId, index, slot, heroId, heroIndex }: Named) {
  const answer = [fuwenId, index, slot, heroId, heroIndex];
  return named(place).every((value, i) => value === answer[i]);
}

/** The server has told something of a rune that its bag or its hero does not know. */
export function learnOf({ hero, slot, index }: RunePlace, news: Partial<FuwenInfo>) {
  const worn = hero && HeroGear.of(hero)?.runes.get(slot)?.fuwen[0];
  const rune = !hero && RuneBag.getGridDataByIndex(index);
  if (worn) Object.assign(worn, news);
  else if (rune) RuneBag.learn(rune, news);
}
