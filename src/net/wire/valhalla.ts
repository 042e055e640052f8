// The hall of heroes: resonance, statues, rune patterns and curios.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_VALHALLA_GONGFENG_ACTIVE = sent(1770);
export const CG_VALHALLA_GONGFENG_DO = sent(1771);
export const GC_VALHALLA_GONGFENG_DO = received(1835, { unused: int8 });

export const ValhallaGongmingGridInfo = record({
  index: int16,
  gridHero: list('HeroBriefInfo'),
  gridHeroOldLv: int16,
  cd: int32, // seconds until it can be used again
  gongMingQuality: int8,
});
export const GC_VALHALLA_GONGFENG_QUERY = received(1836, {
  unused: int16,
  unused2: int16,
  unused3: int16,
  grids: list('ValhallaGongmingGridInfo'),
  unused4: int16,
  items: list('ItemInfo'),
  unused5: int8,
  unused6: int8,
  unused7: int16,
  unused8: int8,
});

export const GC_VALHALLA_GONGFENG_UP = received(1837, {
  unused: int16,
  unused2: int16,
  unused3: int16,
  unused4: int8,
});

export const CG_VALHALLA_GONGMING_CLEAN_CD = sent(711, { slot: int16 });
export const GC_VALHALLA_GONGMING_CLEAN_CD = received(1264, {
  slot: int16,
  grid: 'ValhallaGongmingGridInfo',
});

export const CG_VALHALLA_GONGMING_PUTOFF_HERO = sent(1248, {
  heroId: int32,
  heroIndex: int32,
  slot: int32,
  restore: int32,
});
export const GC_VALHALLA_GONGMING_PUTOFF_HERO = received(1256, {
  heroId: int32,
  heroIndex: int16,
  slot: int16,
  grid: 'ValhallaGongmingGridInfo',
});

export const CG_VALHALLA_GONGMING_PUTON_HERO = sent(1252, { heroId: int32, heroIndex: int32, slot: int32 });
export const GC_VALHALLA_GONGMING_PUTON_HERO = received(1257, {
  heroId: int32,
  heroIndex: int16,
  slot: int16,
  grid: 'ValhallaGongmingGridInfo',
});

export const CG_VALHALLA_GONGMING_QUERY = sent(1249);
/** The six top heroes set the level. */
export const GC_VALHALLA_GONGMING_QUERY = received(1253, {
  topHeros: list('HeroBriefInfo'),
  openCnt: int16,
  maxCnt: int16,
  lv: int16,
  grids: list('ValhallaGongmingGridInfo'),
  cleanPrice: int16,
});

export const CG_VALHALLA_GONGMING_UNLOCK_DO = sent(1250);
export const GC_VALHALLA_GONGMING_UNLOCK_DO = received(1254, { openCnt: int16, maxCnt: int16 });

export const CG_VALHALLA_GONGMING_UNLOCK_QUERY = sent(1251);
export const GC_VALHALLA_GONGMING_UNLOCK_QUERY = received(1255, {
  unused: int16,
  cost: 'ItemInfo',
  price: int32, // diamonds, when the item runs short
});

export const CG_VALHALLA_HERO_QIWU_SELECT = sent(1527, { itemId: int32, heroIndex: int32 });

export const ValhallaLingwenInfo = record({ campID: int8, lv: int16, star: int8 });
export const CG_VALHALLA_LINGWEN_BASE_QUERY = sent(1239);
export const GC_VALHALLA_LINGWEN_BASE_QUERY = received(1243, {
  lingwens: list('ValhallaLingwenInfo'),
  unused: int8,
  isOpen: int8,
});

export const CG_VALHALLA_LINGWEN_DETAIL_QUERY = sent(1240, { camp: int32 });
export const GC_VALHALLA_LINGWEN_DETAIL_QUERY = received(1244, {
  lingwen: 'ValhallaLingwenInfo',
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
  costs: list('ItemInfo'),
  isMax: int8,
  needStar: int8,
  needCnt: int8,
});

export const GC_VALHALLA_LINGWEN_MASTER_ACTIVE = received(1245, {
  oldLv: int8,
  newLv: int8,
  oldAttrs: list('AttrInfo'),
  newAttrs: list('AttrInfo'),
});

export const CG_VALHALLA_LINGWEN_MASTER_QUERY = sent(1241);
export const GC_VALHALLA_LINGWEN_MASTER_QUERY = received(1246, {
  lv: int8,
  isMax: int8,
  needLv: int16,
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
});

export const CG_VALHALLA_LINGWEN_TUPO = sent(1772, { camp: int8, heroIds: list(int32), heroIndexes: list(int32) });
export const GC_VALHALLA_LINGWEN_TUPO = received(1838, { unused: int8 });
export const CG_VALHALLA_LINGWEN_UP = sent(1242, { camp: int8 });
export const GC_VALHALLA_LINGWEN_UP = received(1247, { unused: int8 });

export const ValhallaQiwuInfo = record({
  id: int32,
  name: text,
  icon: int32,
  rare: int8,
  isGet: int8,
  nowStar: int8,
  maxStar: int8, // half of them by awakening
  texiao: int32, // effect id
  forHero: list('HeroBriefInfo'), // nobody for a curio of all heroes
  isRed: int8,
  order: int32,
  cnt: int32,
});
export const QiwuSkillInfo = record({ skillDesc: text, isActive: int8, needStar: int8 });
export const QiwuUpNeedInfo = record({ needItself: int32, needItems: list('ItemInfo') });
export const ValhallaQiwuDetailInfo = record({
  qiwuSimple: 'ValhallaQiwuInfo',
  attr1Now: list('AttrInfo'),
  attr1Next: list('AttrInfo'),
  attr1Preview: list('AttrInfo'),
  attr2Now: list('AttrInfo'),
  attr2Next: list('AttrInfo'),
  attr2Preview: list('AttrInfo'),
  skills: list('QiwuSkillInfo'),
  upNeed: list('QiwuUpNeedInfo'), // empty at the highest star
  state: int8, // of the hero it belongs to: 0 not owned, 1 below 10 stars, 2 in effect
  nowHero: list('HeroBriefInfo'),
});
export const CG_VALHALLA_QIWU_DETAIL = sent(1528, { itemId: int32 });
export const GC_VALHALLA_QIWU_DETAIL = received(1533, {
  unused: int8,
  detail: 'ValhallaQiwuDetailInfo',
});

export const GC_VALHALLA_QIWU_FIRST_GET = received(1534, { qiwu: 'ValhallaQiwuInfo' });

export const CG_VALHALLA_QIWU_MAXSTAR_QUERY = sent(1529, { itemId: int32, isMax: int8 });
export const GC_VALHALLA_QIWU_MAXSTAR_QUERY = received(1535, {
  unused: int8,
  detail: 'ValhallaQiwuDetailInfo',
});

export const CG_VALHALLA_QIWU_QUERY = sent(1530, { type: int32 });
export const GC_VALHALLA_QIWU_QUERY = received(1536, {
  type: int8, // 1 common, 2 of one hero
  qiwus: list('ValhallaQiwuInfo'),
  dots: int8,
});

export const CG_VALHALLA_QIWU_TIPS_QUERY = sent(1531);
export const GC_VALHALLA_QIWU_TIPS_QUERY = received(1537, { tips: text });
export const CG_VALHALLA_QIWU_UP = sent(1532, { itemId: int32 });
export const GC_VALHALLA_QIWU_UP = received(1538, { isRed: int8 });

export const GC_VALHALLA_RED_FLAG = received(1263, { dots: int16 });

export const GC_VALHALLA_SHENGXIANG_ITEM_GET = received(1262, {
  heros: list('HeroBriefInfo'),
  counts: list(int32),
  item: 'ItemInfo',
});

export const ValhallaShengxiangCampInfo = record({
  camp: int8,
  campActState: int8, // one bit a camp
  upCost: 'ItemInfo',
  needStar: int8,
  needCnt: int8,
  isRed: int8,
});
export const CG_VALHALLA_SHENGXIANG_QUERY = sent(1234);
export const GC_VALHALLA_SHENGXIANG_QUERY = received(1236, {
  lv: int32,
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
  costs: list('ItemInfo'),
  value: int32,
  unused: int8,
  camps: list('ValhallaShengxiangCampInfo'),
});

export const CG_VALHALLA_SHENGXIANG_TUPO_DO = sent(1773, {
  camp: int8,
  heroIds: list(int32),
  heroIndexes: list(int32),
});

export const CG_VALHALLA_SHENGXIANG_UP = sent(1235);
export const GC_VALHALLA_SHENGXIANG_UP = received(1237);
