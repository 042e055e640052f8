import { Attr, type Attribute } from '../../../data/Attr';
import type { Gear } from '../../../gamekit/bags/HeroGear';
import type { DataQiling } from '../../../gamekit/cells/GridData';
import type { ItemInfo, QiLingSlotInfo } from '../../../net/records';

export const LOCKED = 2;
const PLACES = 4;
/** Only red equipment and better carries spirits. */
const LEAST_RARE = 6;

/** The pieces that can carry spirits, by their places on the hero. */
export const carriersIn = (gear: Gear | undefined): ItemInfo[] =>
  [...(gear?.equips.values() ?? [])]
    .filter(({ subType, rare }) => subType <= PLACES && rare >= LEAST_RARE)
    .sort((a, b) => a.subType - b.subType);

export const fitting = (spirits: readonly DataQiling[], subType: number) =>
  spirits.filter(({ subTypeList }) => subTypeList.includes(subType));

/** No two spirits of a kind get along in one piece. */
export function hasNewFor(slots: readonly QiLingSlotInfo[], spirits: readonly DataQiling[], subType: number) {
  const carried = new Set(slots.flatMap(({ qiling }) => qiling.map(({ qilingType }) => qilingType)));
  return fitting(spirits, subType).some(({ qilingType }) => !carried.has(qilingType));
}

/** What an attribute of a spirit adds. */
export const describe = (attr: Attribute | undefined) =>
  attr ? `${Attr.getKeyName(attr.key)} ${Attr.getGain(attr)}` : '';
