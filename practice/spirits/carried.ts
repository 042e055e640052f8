// The spirits in the red equipment of heroes. They belong to the place: another red piece there has them as well.
import type { EquipQiLingInfo, QiLingSlotInfo } from '../../src/net/records';
import type { Given } from '../frame/wire';
import { growth } from '../heroes/growths';
import { type Owned, piecesOn, total } from '../heroes/heroes';
import type { Template } from '../items/template';
import { type Player, role } from '../kit';
import { attributesAt, grownTo, spentOnSpirit, spiritInfo } from './spirits';

const Slot = { OPEN: 1, LOCKED: 2 } as const;
const RED = 6;
const PLACES = [1, 2, 3, 4];
/** Levels of the player that open the first place for a spirit in each piece, the second and the third. */
export const OPEN_AT = [1, 30, 60];

type Carried = Partial<Record<number, number[]>>;

/** By the places on the body, a spirit for each of the three places in the piece; 0 for none. */
export const spiritsOn: (hero: Owned) => Carried = growth<Carried>('spirits', {
  begin: () => ({}),
  attributes: (carried, hero) =>
    PLACES.flatMap((place) => (canCarry(hero, place) ? (carried[place] ?? []).filter(Boolean) : [])).flatMap((id) =>
      attributesAt(id),
    ),
  // As they came into the world, with all that they have eaten.
  spent: (carried) => total(all(carried).flatMap((id) => [{ [grownTo(id, 0)]: 1 }, spentOnSpirit(id)])),
});
const all = (carried: Carried) =>
  Object.values(carried)
    .flatMap((ids) => ids ?? [])
    .filter(Boolean);

export const isOpen = (player: Player, slot: number) => role(player).lv >= OPEN_AT[slot - 1];
export const canCarry = (hero: Owned, place: number) =>
  PLACES.includes(place) && piecesOn(hero).some(({ subType, rare }) => subType === place && rare >= RED);
export const carriedIn = (hero: Owned, place: number) => spiritsOn(hero)[place] ?? OPEN_AT.map(() => 0);

/** The places for spirits in a piece, if it has any. */
export function slotsIn(player: Player, hero: Owned, place: number): Given<EquipQiLingInfo>[] {
  if (!canCarry(hero, place)) return [];
  const slots = carriedIn(hero, place).map(
    (id, i): Given<QiLingSlotInfo> => ({
      pos: i + 1,
      status: isOpen(player, i + 1) ? Slot.OPEN : Slot.LOCKED,
      qiling: id ? [spiritInfo(id)] : [],
    }),
  );
  return [{ subType: place, list: slots }];
}

/** The piece itself names its spirits, too. */
export function carrying(player: Player, hero: Owned, piece: Template): Template {
  const [equip] = piece.equip ?? [];
  if (!equip || !piece.subType || !canCarry(hero, piece.subType)) return piece;
  const qilings = carriedIn(hero, piece.subType).map((id, i) => (isOpen(player, i + 1) ? id : -1));
  return { ...piece, equip: [{ ...equip, qilings, zhizun: [{ lv: 1 }] }] };
}
