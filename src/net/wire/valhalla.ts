// The hall of heroes: resonance, statues, rune patterns and curios.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_VALHALLA_GONGFENG_ACTIVE = sent(1770);
export const CG_VALHALLA_GONGFENG_DO = sent(1771);
export const GC_VALHALLA_GONGFENG_DO = received(1835, 'ValhallaHandler', { value: int8 });

export const ValhallaGongmingGridInfo = record({
  index: int16,
  gridHero: list('HeroBriefInfo'),
  gridHeroOldLv: int16,
  cd: int32,
  gongMingQuality: int8,
});
export const GC_VALHALLA_GONGFENG_QUERY = received(1836, 'ValhallaHandler', {
  value: int16,
  value2: int16,
  value3: int16,
  valhallaGongmingGrids: list('ValhallaGongmingGridInfo'),
  value4: int16,
  items: list('ItemInfo'),
  value5: int8,
  value6: int8,
  value7: int16,
  value8: int8,
});
export const GC_VALHALLA_GONGFENG_UP = received(1837, 'ValhallaHandler', {
  value: int16,
  value2: int16,
  value3: int16,
  value4: int8,
});

export const CG_VALHALLA_GONGMING_CLEAN_CD = sent(711, { value: int16 });
export const GC_VALHALLA_GONGMING_CLEAN_CD = received(1264, 'ValhallaHandler', {
  value: int16,
  valhallaGongmingGrid: 'ValhallaGongmingGridInfo',
});
/** 1 while the option box is ticked */
export const CG_VALHALLA_GONGMING_PUTOFF_HERO = sent(1248, {
  heroId: int32,
  heroIndex: int32,
  slot: int32,
  option: int32,
});
export const GC_VALHALLA_GONGMING_PUTOFF_HERO = received(1256, 'ValhallaHandler', {
  value: int32,
  value2: int16,
  value3: int16,
  valhallaGongmingGrid: 'ValhallaGongmingGridInfo',
});
export const CG_VALHALLA_GONGMING_PUTON_HERO = sent(1252, { heroId: int32, heroIndex: int32, slot: int32 });
export const GC_VALHALLA_GONGMING_PUTON_HERO = received(1257, 'ValhallaHandler', {
  value: int32,
  value2: int16,
  value3: int16,
  valhallaGongmingGrid: 'ValhallaGongmingGridInfo',
});
export const CG_VALHALLA_GONGMING_QUERY = sent(1249);
export const GC_VALHALLA_GONGMING_QUERY = received(1253, 'ValhallaHandler', {
  heros: list('HeroBriefInfo'),
  value: int16,
  value2: int16,
  value3: int16,
  valhallaGongmingGrids: list('ValhallaGongmingGridInfo'),
  value4: int16,
});
export const CG_VALHALLA_GONGMING_UNLOCK_DO = sent(1250);
export const GC_VALHALLA_GONGMING_UNLOCK_DO = received(1254, 'ValhallaHandler', { value: int16, value2: int16 });
export const CG_VALHALLA_GONGMING_UNLOCK_QUERY = sent(1251);
export const GC_VALHALLA_GONGMING_UNLOCK_QUERY = received(1255, 'ValhallaHandler', {
  value: int16,
  item: 'ItemInfo',
  value2: int32,
});

export const CG_VALHALLA_HERO_QIWU_SELECT = sent(1527, { itemId: int32, heroIndex: int32 });

export const CG_VALHALLA_LINGWEN_BASE_QUERY = sent(1239);

export const ValhallaLingwenInfo = record({ campID: int8, lv: int16, star: int8 });
export const GC_VALHALLA_LINGWEN_BASE_QUERY = received(1243, 'ValhallaHandler', {
  valhallaLingwens: list('ValhallaLingwenInfo'),
  value: int8,
  value2: int8,
});
export const CG_VALHALLA_LINGWEN_DETAIL_QUERY = sent(1240, { camp: int32 });
export const GC_VALHALLA_LINGWEN_DETAIL_QUERY = received(1244, 'ValhallaHandler', {
  valhallaLingwen: 'ValhallaLingwenInfo',
  attrs: list('AttrInfo'),
  attrs2: list('AttrInfo'),
  items: list('ItemInfo'),
  value: int8,
  value2: int8,
  value3: int8,
});
export const GC_VALHALLA_LINGWEN_MASTER_ACTIVE = received(1245, 'ValhallaHandler', {
  value: int8,
  value2: int8,
  attrs: list('AttrInfo'),
  attrs2: list('AttrInfo'),
});
export const CG_VALHALLA_LINGWEN_MASTER_QUERY = sent(1241);
export const GC_VALHALLA_LINGWEN_MASTER_QUERY = received(1246, 'ValhallaHandler', {
  value: int8,
  value2: int8,
  value3: int16,
  attrs: list('AttrInfo'),
  attrs2: list('AttrInfo'),
});
export const CG_VALHALLA_LINGWEN_TUPO = sent(1772, { value: int8, values: list(int32), values2: list(int32) });
export const GC_VALHALLA_LINGWEN_TUPO = received(1838, 'ValhallaHandler', { value: int8 });
export const CG_VALHALLA_LINGWEN_UP = sent(1242, { value: int8 });
export const GC_VALHALLA_LINGWEN_UP = received(1247, 'ValhallaHandler', { value: int8 });

export const CG_VALHALLA_QIWU_DETAIL = sent(1528, { itemId: int32 });

export const ValhallaQiwuInfo = record({
  id: int32,
  name: text,
  icon: int32,
  rare: int8,
  isGet: int8,
  nowStar: int8,
  maxStar: int8,
  texiao: int32,
  forHero: list('HeroBriefInfo'),
  isRed: int8,
  order: int32,
  cnt: int32,
});
export const QiwuSkillInfo = record({ needStar: int8, skillDesc: text });
export const ValhallaQiwuDetailInfo = record({
  qiwuSimple: 'ValhallaQiwuInfo',
  attr1Now: list('AttrInfo'),
  attr1Next: list('AttrInfo'),
  attr1Preview: list('AttrInfo'),
  attr2Now: list('AttrInfo'),
  attr2Next: list('AttrInfo'),
  attr2Preview: list('AttrInfo'),
  skills: list('QiwuSkillInfo'),
  nowHero: list('HeroBriefInfo'),
  state: int8,
});
export const GC_VALHALLA_QIWU_DETAIL = received(1533, 'ValhallaHandler', {
  value: int8,
  valhallaQiwuDetail: 'ValhallaQiwuDetailInfo',
});
export const GC_VALHALLA_QIWU_FIRST_GET = received(1534, 'ValhallaHandler', { valhallaQiwu: 'ValhallaQiwuInfo' });
export const CG_VALHALLA_QIWU_MAXSTAR_QUERY = sent(1529, { value: int32, value2: int8 });
export const GC_VALHALLA_QIWU_MAXSTAR_QUERY = received(1535, 'ValhallaHandler', {
  value: int8,
  valhallaQiwuDetail: 'ValhallaQiwuDetailInfo',
});
export const CG_VALHALLA_QIWU_QUERY = sent(1530, { type: int32 });
export const GC_VALHALLA_QIWU_QUERY = received(1536, 'ValhallaHandler', {
  value: int8,
  valhallaQiwus: list('ValhallaQiwuInfo'),
  value2: int8,
});
export const CG_VALHALLA_QIWU_TIPS_QUERY = sent(1531);
export const GC_VALHALLA_QIWU_TIPS_QUERY = received(1537, 'ValhallaHandler', { text: text });
export const CG_VALHALLA_QIWU_UP = sent(1532, { itemId: int32 });
export const GC_VALHALLA_QIWU_UP = received(1538, 'ValhallaHandler', { value: int8 });

export const GC_VALHALLA_RED_FLAG = received(1263, 'ValhallaHandler', { value: int16 });

export const GC_VALHALLA_SHENGXIANG_ITEM_GET = received(1262, 'ValhallaHandler', {
  heros: list('HeroBriefInfo'),
  values: list(int32),
  item: 'ItemInfo',
});
export const CG_VALHALLA_SHENGXIANG_QUERY = sent(1234);

export const ValhallaShengxiangCampInfo = record({
  camp: int8,
  campActState: int8,
  upCost: 'ItemInfo',
  needStar: int8,
  needCnt: int8,
  isRed: int8,
});
export const GC_VALHALLA_SHENGXIANG_QUERY = received(1236, 'ValhallaHandler', {
  value: int32,
  attrs: list('AttrInfo'),
  attrs2: list('AttrInfo'),
  items: list('ItemInfo'),
  value2: int32,
  value3: int8,
  valhallaShengxiangCamps: list('ValhallaShengxiangCampInfo'),
});
export const CG_VALHALLA_SHENGXIANG_TUPO_DO = sent(1773, { value: int8, values: list(int32), values2: list(int32) });
export const CG_VALHALLA_SHENGXIANG_UP = sent(1235);
export const GC_VALHALLA_SHENGXIANG_UP = received(1237, 'ValhallaHandler');
