import { ItemConst } from '../../../data/ItemConst';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { canAfford } from '../../../gamekit/growth/showCosts';
import { attributeGrowth, type Growth } from '../../../gamekit/growth/showGrowth';
import type { EquipStrengthenInfo } from '../../../net/records';

const { EQUIP_SUBTYPE_WEAPON, EQUIP_SUBTYPE_CLOTH, EQUIP_SUBTYPE_SHOES, EQUIP_SUBTYPE_SHIPIN } = ItemConst;
/** The places on a hero that can be strengthened. */
export const PLACES = [EQUIP_SUBTYPE_WEAPON, EQUIP_SUBTYPE_CLOTH, EQUIP_SUBTYPE_SHOES, EQUIP_SUBTYPE_SHIPIN] as const;

/** What a place gives now, and what the next level makes of it. */
export const strengthGrowth = ({ attrsHero, attrsEquip }: EquipStrengthenInfo): Growth[] =>
  attributeGrowth(attrsHero, attrsEquip).map(({ now, next, ...line }) => ({
    ...line,
    now: `+${now}`,
    next: next === undefined ? undefined : `+${next}`,
  }));

/** No place can be stronger than the hero. */
export const mayRise = ({ lv }: DataHero, { strengthenLvHero, costItems }: EquipStrengthenInfo) =>
  strengthenLvHero < lv && canAfford(costItems);
