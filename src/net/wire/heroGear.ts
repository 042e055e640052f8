// What heroes wear: equipment, soul casting, crystals and relics.
import { int8, int16, int32, list, received, record, sent } from './schema';

export const CG_HERO_EQUIP_PUTOFF = sent(233, { heroId: int32, heroIndex: int32, equipmentPosition: int32 });
export const GC_HERO_EQUIP_PUTOFF = received(778, 'HeroHandler', {
  value: int32,
  value2: int16,
  value3: int8,
  value4: int16,
});
export const CG_HERO_EQUIP_PUTOFF_QUICK = sent(234, { heroId: int32, heroIndex: int32 });
export const CG_HERO_EQUIP_PUTON = sent(235, { heroId: int32, heroIndex: int32, itemIdEquipment: int32 });

export const QiLingSlotInfo = record({ pos: int8, qiling: list('QiLingInfo'), status: int32 });
export const EquipQiLingInfo = record({ subType: int8, list: list('QiLingSlotInfo') });
export const GC_HERO_EQUIP_PUTON = received(779, 'HeroHandler', {
  value: int32,
  value2: int16,
  item: 'ItemInfo',
  value3: int16,
  equipQiLings: list('EquipQiLingInfo'),
});
/** item ids, 0 for none */
export const CG_HERO_EQUIP_PUTON_QUICK = sent(236, {
  heroId: int32,
  heroIndex: int32,
  equip1: int32,
  equip2: int32,
  equip3: int32,
  equip4: int32,
  equip6: int32,
});
export const CG_HERO_EQUIP_QUERY = sent(237, { heroId: int32, heroIndex: int32 });
export const GC_HERO_EQUIP_QUERY = received(780, 'HeroHandler', {
  value: int32,
  value2: int16,
  items: list('ItemInfo'),
  heroFuwenSlots: list('HeroFuwenSlotInfo'),
  values: list(int8),
  values2: list(int16),
  equipQiLings: list('EquipQiLingInfo'),
});
export const CG_HERO_EQUIP_ZHUHUN_PREVIEW = sent(1366, { heroId: int32, heroIndex: int32, equipPos: int32 });

export const EquipSoulPreviewInfo = record({ lv: int16, upValue: int32, skill: 'SkillInfo' });
export const GC_HERO_EQUIP_ZHUHUN_PREVIEW = received(1371, 'HeroHandler', {
  equipSoulPreviews: list('EquipSoulPreviewInfo'),
});
export const CG_HERO_EQUIP_ZHUHUN_QUERY = sent(1367, { heroId: int32, heroIndex: int32, equipPos: int32 });

export const EquipSoulInfo = record({
  pos: int8,
  lv: int16,
  canDo: int8,
  state: int8,
  cost: list('ItemInfo'),
  needHero: list('HeroBriefInfo'),
  nowSkill: list('SkillInfo'),
  upValue: int32,
  nextValue: int32,
  nextUpLV: int16,
  canReset: int8,
  nextBaseValues: list('AttrInfo'),
  baseValues: list('AttrInfo'),
});
export const EquipSoulSlotInfo = record({ pos: int8, lv: int16, isRed: int8 });
export const GC_HERO_EQUIP_ZHUHUN_QUERY = received(1372, 'HeroHandler', {
  equipSoul: 'EquipSoulInfo',
  equipSoulSlots: list('EquipSoulSlotInfo'),
});
export const CG_HERO_EQUIP_ZHUHUN_RESET = sent(1368, { heroId: int32, heroIndex: int32, equipPos: int32 });
export const CG_HERO_EQUIP_ZHUHUN_RESET_QUERY = sent(1369, { heroId: int32, heroIndex: int32, equipPos: int32 });
export const GC_HERO_EQUIP_ZHUHUN_RESET_QUERY = received(1373, 'HeroHandler', {
  items: list('ItemInfo'),
  item: 'ItemInfo',
});
export const CG_HERO_EQUIP_ZHUHUN_UP = sent(1370, {
  value: int32,
  value2: int32,
  value3: int8,
  value4: int32,
  value5: int32,
});
export const GC_HERO_EQUIP_ZHUHUN_UP = received(1374, 'HeroHandler', {
  value: int32,
  value2: int32,
  skills: list('SkillInfo'),
});

export const CG_SHENQI_UPLV_DO = sent(413, { value: int32, value2: int16, values: list(int32), values2: list(int32) });
export const GC_SHENQI_UPLV_DO = received(968, 'HeroHandler', { value: int32, value2: int16, items: list('ItemInfo') });
export const CG_SHENQI_UPLV_QUERY = sent(414, { heroId: int32, heroIndex: int32 });
export const GC_SHENQI_UPLV_QUERY = received(969, 'HeroHandler', {
  value: int32,
  value2: int16,
  value3: int32,
  item: 'ItemInfo',
});

/** kind is always 0 */
export const CG_SHUIJING_BEST_QUERY = sent(1476, { heroId: int32, heroIndex: int32, kind: int32 });
export const GC_SHUIJING_BEST_QUERY = received(1477, 'HeroHandler', { item: 'ItemInfo' });

export const CG_SHUIJING_JIHUO = sent(418, { heroId: int32, heroIndex: int32 });

export const CG_SHUIJING_RESET_DO = sent(1483, { heroId: int32, heroIndex: int32 });
export const CG_SHUIJING_RESET_QUERY = sent(1484, { heroId: int32, heroIndex: int32 });
export const GC_SHUIJING_RESET_QUERY = received(1485, 'HeroHandler', {
  items: list('ItemInfo'),
  value: int16,
  value2: int8,
  value3: int8,
});

export const CG_SHUIJING_TRANS_DO = sent(419, { heroId: int32, heroIndex: int32 });
export const GC_SHUIJING_TRANS_DO = received(973, 'HeroHandler', { value: int32, value2: int16, item: 'ItemInfo' });
export const CG_SHUIJING_TRANS_QUERY = sent(420, { heroId: int32, heroIndex: int32 });
export const GC_SHUIJING_TRANS_QUERY = received(974, 'HeroHandler', {
  value: int32,
  value2: int16,
  value3: int32,
  value4: int32,
});
export const CG_SHUIJING_TRANS_SAVE = sent(421, { heroId: int32, heroIndex: int32 });
export const GC_SHUIJING_TRANS_SAVE = received(975, 'HeroHandler');

export const CG_SHUIJING_UPLV_DO = sent(422, { value: int32, heroId: int32, heroIndex: int32 });
export const GC_SHUIJING_UPLV_DO = received(976, 'HeroHandler', { value: int32, value2: int16, item: 'ItemInfo' });
export const CG_SHUIJING_UPLV_QUERY = sent(423, { value: int32, heroId: int32, heroIndex: int32 });
export const GC_SHUIJING_UPLV_QUERY = received(977, 'HeroHandler', {
  value: int32,
  value2: int16,
  value3: int32,
  value4: int32,
  items: list('ItemInfo'),
  value5: int32,
});
