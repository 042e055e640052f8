// War souls, tactics and talents of heroes.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const GC_TIANFU_BTN = received(1693, 'HeroHandler', { value: int8 });

export const CG_TIANFU_LOCK_DO = sent(1683, { value: int32, value2: int8 });
export const GC_TIANFU_LOCK_DO = received(1694, 'HeroHandler', { value: int32, value2: int8 });
export const CG_TIANFU_LOCK_QUERY = sent(1684, { heroIndex: int32, tianfuId: int32 });

export const TianfuSubInfo = record({
  subID: int8,
  subTianfuID: int32,
  icon: int32,
  name: text,
  desc: text,
  lv: int16,
});
export const GC_TIANFU_LOCK_QUERY = received(1695, 'HeroHandler', {
  value: int32,
  value2: int8,
  tianfuSubs: list('TianfuSubInfo'),
  items: list('ItemInfo'),
});

export const CG_TIANFU_ON_DO = sent(1685, { value: int32, value2: int8, value3: int8 });
export const GC_TIANFU_ON_DO = received(1696, 'HeroHandler', {
  value: int32,
  value2: int8,
  value3: int8,
  value4: int8,
});
export const CG_TIANFU_ON_QUERY = sent(1686, { value: int32, value2: int8, value3: int8 });
export const GC_TIANFU_ON_QUERY = received(1697, 'HeroHandler', {
  value: int32,
  value2: int8,
  value3: int8,
  value4: int8,
  tianfuSubs: list('TianfuSubInfo'),
  items: list('ItemInfo'),
});

export const CG_TIANFU_PREVIEW = sent(1687, { value: int32, value2: int8, value3: int8 });
export const GC_TIANFU_PREVIEW = received(1698, 'HeroHandler', {
  value: int32,
  value2: int8,
  value3: int8,
  tianfuSubs: list('TianfuSubInfo'),
});

export const CG_TIANFU_QUERY = sent(1688, { value: int32 });

export const TianfuInfo = record({
  id: int8,
  star: int16,
  status: int8,
  choose: int8,
  subList: list('TianfuSubInfo'),
  isMaxLv: int8,
  dot: int8,
});
export const GC_TIANFU_QUERY = received(1699, 'HeroHandler', {
  value: int32,
  tianfus: list('TianfuInfo'),
  item: 'ItemInfo',
});

export const CG_TIANFU_RESET_DO = sent(1689, { value: int32 });
export const GC_TIANFU_RESET_DO = received(1700, 'HeroHandler', { value: int32 });
export const CG_TIANFU_RESET_QUERY = sent(1690, { value: int32 });
export const GC_TIANFU_RESET_QUERY = received(1701, 'HeroHandler', {
  value: int32,
  items: list('ItemInfo'),
  value2: int32,
});

export const CG_TIANFU_UP_DO = sent(1691, { value: int32, value2: int8, value3: int8 });
export const GC_TIANFU_UP_DO = received(1702, 'HeroHandler', {
  value: int32,
  value2: int8,
  value3: int8,
  tianfuSubs: list('TianfuSubInfo'),
  items: list('ItemInfo'),
});
export const CG_TIANFU_UP_QUERY = sent(1692, { value: int32, value2: int8, value3: int8 });
export const GC_TIANFU_UP_QUERY = received(1703, 'HeroHandler', {
  value: int32,
  value2: int8,
  value3: int8,
  tianfuSubs: list('TianfuSubInfo'),
  items: list('ItemInfo'),
});

export const CG_WUHUN_JUEXING_QUERY = sent(838, { heroIndex: int32 });

export const WuhunAttrInfo = record({ key: int32, value: int32, needLv: int16, skill: list('SkillInfo') });
export const HeroMaterialCostInfo = record({ heros: list('HeroMaterialInfo'), items: list('ItemInfo') });
export const WuhunJuexingInfo = record({
  id: int8,
  lv: int16,
  status: int8,
  star: int8,
  list: list('WuhunAttrInfo'),
  upNeed: 'HeroMaterialCostInfo',
});
export const GC_WUHUN_JUEXING_QUERY = received(843, 'HeroHandler', {
  value: int16,
  text: text,
  value2: int8,
  wuhunJuexings: list('WuhunJuexingInfo'),
  value3: int8,
  value4: int8,
});
export const CG_WUHUN_JUEXING_UP = sent(839, { value: int16, value2: int8, values: list(int32), values2: list(int16) });
export const GC_WUHUN_JUEXING_UP = received(844, 'HeroHandler', {
  value: int16,
  wuhunJuexing: 'WuhunJuexingInfo',
  value2: int8,
});

export const CG_WUHUN_LV_QUERY = sent(840, { heroIndex: int32 });
export const GC_WUHUN_LV_QUERY = received(845, 'HeroHandler', {
  value: int16,
  value2: int16,
  items: list('ItemInfo'),
  attrs: list('AttrInfo'),
  attrs2: list('AttrInfo'),
  value3: int8,
});
export const CG_WUHUN_LV_UP = sent(841, { value: int16 });
export const GC_WUHUN_LV_UP = received(846, 'HeroHandler', { value: int16, value2: int8 });

export const CG_WUHUN_UNLOCK = sent(842, { heroIndex: int32 });
export const GC_WUHUN_UNLOCK = received(847, 'HeroHandler', { value: int16, value2: int8 });

export const CG_ZHANFA_GRID_QUERY = sent(1779, { heroIndex: int32, pos: int32 });

export const CG_ZHANFA_JIHUO_DO = sent(1780, { heroIndex: int32, pos: int32, zhanfaId: int32 });
export const GC_ZHANFA_JIHUO_DO = received(1847, 'ZhanfaHandler', { value: int32, value2: int8, skill: 'SkillInfo' });

export const ZhanfaJihuoInfo = record({ id: int32, skill: 'SkillInfo', cost: 'ItemInfo', tuijian: int8 });
export const GC_ZHANFA_JIHUO_QUERY = received(1848, 'ZhanfaHandler', {
  value: int32,
  value2: int8,
  zhanfaJihuos: list('ZhanfaJihuoInfo'),
});

export const CG_ZHANFA_LOCK_DO = sent(1781, {
  heroIndex: int32,
  pos: int32,
  materialIds: list(int32),
  materialIndexes: list(int32),
});
export const GC_ZHANFA_LOCK_DO = received(1849, 'ZhanfaHandler', { value: int32, value2: int8 });
export const GC_ZHANFA_LOCK_QUERY = received(1850, 'ZhanfaHandler', {
  value: int32,
  value2: int8,
  attrs: list('AttrInfo'),
  heroMaterial: 'HeroMaterialInfo',
});

export const CG_ZHANFA_QUERY = sent(1782, { heroIndex: int32 });
export const GC_ZHANFA_QUERY = received(1851, 'ZhanfaHandler', {
  value: int32,
  value2: int8,
  zhanfas: list('ZhanfaInfo'),
});

export const CG_ZHANFA_RESET_DO = sent(1783, { heroIndex: int32, pos: int32 });
export const GC_ZHANFA_RESET_DO = received(1852, 'ZhanfaHandler', { value: int32, value2: int8 });
export const CG_ZHANFA_RESET_QUERY = sent(1784, { value: int32, value2: int8 });
export const GC_ZHANFA_RESET_QUERY = received(1853, 'ZhanfaHandler', {
  value: int32,
  value2: int8,
  items: list('ItemInfo'),
  items2: list('ItemInfo'),
});

export const CG_ZHANFA_SKILL_VIEW = sent(1785, { type: int32 });

export const ZhanfaSkillViewInfo = record({ rare: int8, special: int8, order: int16, skill: 'SkillInfo' });
export const GC_ZHANFA_SKILL_VIEW = received(1854, 'ZhanfaHandler', {
  value: int8,
  zhanfaSkillViews: list('ZhanfaSkillViewInfo'),
});

export const GC_ZHANFA_UPDATE = received(1855, 'ZhanfaHandler', { value: int32, zhanfa: 'ZhanfaInfo', value2: int8 });

export const CG_ZHANFA_UP_DO = sent(1786, { heroIndex: int32, pos: int32 });
export const GC_ZHANFA_UP_DO = received(1856, 'ZhanfaHandler', { value: int32, value2: int8 });
export const GC_ZHANFA_UP_QUERY = received(1857, 'ZhanfaHandler', {
  value: int32,
  value2: int8,
  skills: list('SkillInfo'),
  items: list('ItemInfo'),
});
