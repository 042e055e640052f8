import { store } from '../../engine/store';
import type { ReceivedFields } from '../../net/generated/received';
import type { ItemInfo, QiLingInfo, QiLingSlotInfo } from '../../net/records';
import type { DataHero } from '../cells/GridData';
import { PerHero } from './PerHero';

/** What one hero wears. */
export interface Gear {
  /** By their places on the hero: `gear.equips.get(ItemConst.EQUIP_SUBTYPE_WEAPON)`. */
  equips: Map<number, ItemInfo>;
  /** Of the places 1 to 4, beginning with the first. */
  strengthenLvs: number[];
  /** By their slots, 1 and 2. */
  runes: Map<number, ItemInfo>;
  /** Of the slots 1 and 2: 0 until it is activated. */
  runeStates: number[];
  /** What the pieces of equipment carry, by their places. */
  spirits: Map<number, QiLingSlotInfo[]>;
}

type Told<K extends keyof ReceivedFields> = ReceivedFields[K];

/** What heroes wear, as far as the server has told of them: equipment, runes and weapon spirits. */
export const HeroGear = store(
  class {
    private readonly gear = new PerHero<Gear>();

    of(hero: DataHero | undefined) {
      return this.gear.of(hero);
    }

    GC_HERO_EQUIP_QUERY({
      heroIndex,
      equips,
      fuwens,
      fuwenStates,
      strengthenLvs,
      qilings,
    }: Told<'GC_HERO_EQUIP_QUERY'>) {
      this.gear.tell(heroIndex, {
        equips: new Map(equips.map((item) => [item.subType, item])),
        strengthenLvs,
        runes: new Map(fuwens.filter(({ pos }) => pos > 0).map(({ pos, fuwen }) => [pos, fuwen])),
        runeStates: fuwenStates,
        spirits: new Map(qilings.map(({ subType, list }) => [subType, list])),
      });
    }
    GC_HERO_EQUIP_PUTON({ heroIndex, equip, strengthenLv, qilings }: Told<'GC_HERO_EQUIP_PUTON'>) {
      const gear = this.gear.at(heroIndex);
      if (!gear) return;
      const { subType } = equip;
      gear.equips.set(subType, equip);
      if (subType - 1 in gear.strengthenLvs) gear.strengthenLvs[subType - 1] = strengthenLv;
      if (qilings.length) gear.spirits.set(subType, qilings[0].list);
      else gear.spirits.delete(subType);
    }
    GC_HERO_EQUIP_PUTOFF({ heroIndex, subType }: Told<'GC_HERO_EQUIP_PUTOFF'>) {
      const gear = this.gear.at(heroIndex);
      gear?.equips.delete(subType);
      gear?.spirits.delete(subType);
    }

    GC_FUWEN_PUTON({ heroIndex, slot, fuwen }: Told<'GC_FUWEN_PUTON'>) {
      this.gear.at(heroIndex)?.runes.set(slot, fuwen);
    }
    GC_FUWEN_PUTOFF({ heroIndex, slot }: Told<'GC_FUWEN_PUTOFF'>) {
      this.gear.at(heroIndex)?.runes.delete(slot);
    }
    /** The message about it names no hero. */
    unlockRunes(hero: DataHero, slot: number, state: number) {
      const gear = this.gear.of(hero);
      if (gear) gear.runeStates[slot - 1] = state;
    }
    /** Also for runes in the bag, which have no slot. */
    GC_FUWEN_LV_UP_QUERY({ heroIndex, slot, fuwenId, lv, attrs }: Told<'GC_FUWEN_LV_UP_QUERY'>) {
      const rune = this.gear.at(heroIndex)?.runes.get(slot);
      if (rune?.id === fuwenId && rune.fuwen.length) Object.assign(rune.fuwen[0], { lv, attrs });
    }

    GC_QILING_PUT({ heroIndex, subType, slot, qilings }: Told<'GC_QILING_PUT'>) {
      this.putSpirit(heroIndex, subType, slot, qilings);
    }
    GC_QILING_UP_DO({ heroIndex, subType, slot, qiling }: Told<'GC_QILING_UP_DO'>) {
      this.putSpirit(heroIndex, subType, slot, [qiling]);
    }

    private putSpirit(heroIndex: number, subType: number, slot: number, qiling: QiLingInfo[]) {
      const gear = this.gear.at(heroIndex);
      const place = gear?.spirits.get(subType)?.find(({ pos }) => pos === slot);
      if (place) place.qiling = qiling;
      // The piece names them as well.
      const carried = gear?.equips.get(subType)?.equip[0]?.qilings;
      if (carried && slot - 1 in carried) carried[slot - 1] = qiling[0]?.id ?? 0;
    }
  },
);
