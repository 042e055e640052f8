// What heroes wear: it leaves the bag, and comes back when it is taken off.
import { ItemConst } from '../../src/data/ItemConst';
import { catalogue, itemInfo } from '../items/catalogue';
import { answer, countOf, give, type Player } from '../kit';
import { runeInfo, WORN } from '../runes/rune';
import { wornRunes } from '../runes/worn';
import { carrying, slotsIn } from '../spirits/carried';
import { FIRST_CRYSTAL } from './crystals';
import { change, heroAt, type Owned, piecesOn } from './heroes';
import { levelInUse, PLACES } from './strengthening';

const { EQUIP_SUBTYPE_SHUIJIN, MAINTYPE_EQUIP } = ItemConst;
/** That opens the place for a crystal. */
const CRYSTAL_STARS = 6;

export const wornItems = (player: Player, hero: Owned) =>
  piecesOn(hero).map((piece) => ({ ...itemInfo(piece.id, 1), ...carrying(player, hero, piece) }));

export const strengthOn = (hero: Owned) => PLACES.map((place) => levelInUse(hero, place));

const RUNE_SLOTS = [1, 2];
export function runesOn(hero: Owned) {
  const { runes } = wornRunes(hero);
  return RUNE_SLOTS.flatMap((pos) => (runes[pos] ? [{ pos, fuwen: runeInfo(runes[pos], WORN) }] : []));
}

export function tellGear(player: Player, hero: Owned) {
  const { id: heroId, index: heroIndex } = hero;
  const { slots } = wornRunes(hero);
  player.send.GC_HERO_EQUIP_QUERY({
    heroId,
    heroIndex,
    equips: wornItems(player, hero),
    strengthenLvs: strengthOn(hero),
    fuwens: runesOn(hero),
    fuwenStates: RUNE_SLOTS.map((slot) => Number(slots.includes(slot))),
    qilings: PLACES.flatMap((place) => slotsIn(player, hero, place)),
  });
}

/** What the hero wears in a place now. */
export function tellOn(player: Player, hero: Owned, place: number) {
  const { id: heroId, index: heroIndex } = hero;
  const equip = wornItems(player, hero).find(({ subType }) => subType === place);
  const strengthenLv = levelInUse(hero, place);
  player.send.GC_HERO_EQUIP_PUTON({ heroId, heroIndex, equip, strengthenLv, qilings: slotsIn(player, hero, place) });
}

/** Puts things from the bag on a hero. What was in their places goes back. */
function putOn(player: Player, hero: Owned, items: readonly number[]) {
  const fit = items.filter((item) => catalogue.get(item)?.mainType === MAINTYPE_EQUIP && countOf(player, item) > 0);
  if (fit.length < items.length) player.refuse('道具不足');
  if (!fit.length) return;
  change(player, hero, () => {
    for (const item of fit) {
      const place = catalogue.get(item)!.subType!;
      const old = hero.worn?.[place];
      hero.worn = { ...hero.worn, [place]: item };
      give(player, { [item]: -1 });
      if (old) give(player, { [old]: 1 });
    }
  });
  for (const item of fit) tellOn(player, hero, catalogue.get(item)!.subType!);
}

export function takeOff(player: Player, hero: Owned, places: readonly number[]) {
  const taken = places.filter((place) => hero.worn?.[place]);
  if (!taken.length) return;
  change(player, hero, () => {
    for (const place of taken) {
      give(player, { [hero.worn![place]!]: 1 });
      delete hero.worn![place];
    }
  });
  const { id: heroId, index: heroIndex } = hero;
  for (const subType of taken) player.send.GC_HERO_EQUIP_PUTOFF({ heroId, heroIndex, subType });
}

answer({
  CG_HERO_EQUIP_QUERY(player, _id, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (hero) tellGear(player, hero);
  },
  CG_HERO_EQUIP_PUTON(player, _id, heroIndex, item) {
    const hero = heroAt(player, heroIndex);
    if (hero) putOn(player, hero, [item]);
  },
  CG_HERO_EQUIP_PUTON_QUICK(player, _id, heroIndex, ...items) {
    const hero = heroAt(player, heroIndex);
    if (hero) putOn(player, hero, items.filter(Boolean));
  },
  CG_HERO_EQUIP_PUTOFF(player, _id, heroIndex, place) {
    const hero = heroAt(player, heroIndex);
    if (hero) takeOff(player, hero, [place]);
  },
  /** Crystals stay. */
  CG_HERO_EQUIP_PUTOFF_QUICK(player, _id, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (hero) takeOff(player, hero, [1, 2, 3, 4, 6]);
  },
  /** The first crystal comes with the place for it. */
  CG_SHUIJING_JIHUO(player, _id, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (!hero || hero.worn?.[EQUIP_SUBTYPE_SHUIJIN]) return;
    if (hero.star < CRYSTAL_STARS) {
      player.refuse('武将星级不足');
      return;
    }
    change(player, hero, () => {
      hero.worn = { ...hero.worn, [EQUIP_SUBTYPE_SHUIJIN]: FIRST_CRYSTAL };
    });
    tellOn(player, hero, EQUIP_SUBTYPE_SHUIJIN);
  },
});
