// Runes.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const FuwenWornInfo = record({ fuwen: 'ItemInfo', pos: int8, heroID: int32, heroIndex: int32 });
export const GC_FUWEN_ALL_LIST = received(1314, 'FuwenHandler', { fuwenWorns: list('FuwenWornInfo'), value: int8 });

export const CG_FUWEN_ATTR_QUERY = sent(181);
export const GC_FUWEN_ATTR_QUERY = received(727, 'FuwenHandler', { attrs: list('AttrInfo'), attrs2: list('AttrInfo') });

export const GC_FUWEN_BAG_CHANGE = received(728, 'FuwenHandler', {
  value: int32,
  value2: int16,
  items: list('ItemInfo'),
});
export const GC_FUWEN_BAG_LIST = received(729, 'FuwenHandler', { items: list('ItemInfo') });

export const CG_FUWEN_EXCHANGE = sent(182);
export const GC_FUWEN_EXCHANGE = received(730, 'FuwenHandler', { item: 'ItemInfo' });
export const CG_FUWEN_EXCHANGE_QUERY = sent(183);
export const GC_FUWEN_EXCHANGE_QUERY = received(731, 'FuwenHandler', { item: 'ItemInfo' });

export const CG_FUWEN_FENJIE = sent(184, { runeId: int32, runeIndex: int32 });
export const GC_FUWEN_FENJIE = received(732, 'FuwenHandler');

export const CG_FUWEN_HECHENG = sent(185, { values: list(int32) });
export const GC_FUWEN_HECHENG_FAIL = received(733, 'FuwenHandler', { value: int16, value2: int16 });
export const CG_FUWEN_HECHENG_QUERY = sent(186, { runeId: int32, count: int32 });
export const GC_FUWEN_HECHENG_QUERY = received(734, 'FuwenHandler', {
  value: int8,
  value2: int32,
  item: 'ItemInfo',
  value3: int16,
  value4: int16,
  text: text,
  text2: text,
  attrs: list('AttrInfo'),
  attrs2: list('AttrInfo'),
});
export const GC_FUWEN_HECHENG_SUCCESS = received(735, 'FuwenHandler', { item: 'ItemInfo' });

export const CG_FUWEN_JINGLIAN_DO = sent(1711, {
  value: int32,
  value2: int16,
  value3: int8,
  value4: int32,
  value5: int16,
  value6: int16,
});
export const GC_FUWEN_JINGLIAN_DO = received(1713, 'FuwenHandler', { value: int8 });
export const CG_FUWEN_JINGLIAN_QUERY = sent(1712, {
  fuwenId: int32,
  fuwenIndex: int32,
  position: int32,
  heroId: int32,
  heroIndex: int32,
});
export const GC_FUWEN_JINGLIAN_QUERY = received(1714, 'FuwenHandler', {
  value: int32,
  value2: int16,
  value3: int8,
  value4: int32,
  value5: int16,
  items: list('ItemInfo'),
  item: 'ItemInfo',
  value6: int8,
});

export const CG_FUWEN_LV_UP = sent(584, {
  runeId: int32,
  runeIndex: int32,
  runeSlot: int32,
  heroId: int32,
  heroIndex: int32,
});
export const CG_FUWEN_LV_UP_QUERY = sent(585, {
  runeId: int32,
  runeIndex: int32,
  runeSlot0: int32,
  heroId0: int32,
  heroIndex0: int32,
});
export const GC_FUWEN_LV_UP_QUERY = received(592, 'FuwenHandler', {
  value: int32,
  value2: int16,
  value3: int8,
  value4: int32,
  value5: int16,
  value6: int8,
  value7: int16,
  attrs: list('AttrInfo'),
  attrs2: list('AttrInfo'),
  items: list('ItemInfo'),
});

export const CG_FUWEN_PUTOFF = sent(187, { heroId: int32, heroIndex: int32, runeSlot: int32 });
export const GC_FUWEN_PUTOFF = received(736, 'FuwenHandler', { value: int32, value2: int16, value3: int8 });

export const CG_FUWEN_PUTON = sent(188, { heroId: int32, heroIndex: int32, runeSlot: int32, runeIndex: int32 });
export const GC_FUWEN_PUTON = received(737, 'FuwenHandler', {
  value: int32,
  value2: int16,
  value3: int8,
  item: 'ItemInfo',
});
export const CG_FUWEN_PUTON_QUICK = sent(588, { heroId: int32, heroIndex: int32 });

export const CG_FUWEN_RARE_SKILL_QUERY = sent(189, { rarity: int32 });
export const GC_FUWEN_RARE_SKILL_QUERY = received(738, 'FuwenHandler', {
  fuwenSkills: list('FuwenSkillInfo'),
  value: int8,
});

export const CG_FUWEN_REFINE_DO = sent(1307);
export const GC_FUWEN_REFINE_DO = received(1315, 'FuwenHandler', { item: 'ItemInfo' });
export const CG_FUWEN_REFINE_LIST_QUERY = sent(1311);
export const CG_FUWEN_REFINE_PREVIEW_QUERY = sent(1312);
export const GC_FUWEN_REFINE_PREVIEW_QUERY = received(1316, 'FuwenHandler', { item: 'ItemInfo' });
export const CG_FUWEN_REFINE_QUERY = sent(1313, {
  value: int32,
  value2: int16,
  value3: int8,
  value4: int32,
  value5: int16,
});

export const FuwenRefineDescInfo = record({ desc: text });
export const GC_FUWEN_REFINE_QUERY = received(1317, 'FuwenHandler', {
  item: 'ItemInfo',
  items: list('ItemInfo'),
  fuwenRefineDescs: list('FuwenRefineDescInfo'),
});

export const CG_FUWEN_REFRESH_DO = sent(190, {
  runeId: int32,
  runeIndex: int32,
  heroId: int32,
  heroIndex: int32,
  runeSlot: int32,
});
export const GC_FUWEN_REFRESH_DO = received(739, 'FuwenHandler', { item: 'ItemInfo' });
export const CG_FUWEN_REFRESH_QUERY = sent(191, {
  runeId: int32,
  runeIndex: int32,
  runeSlot0: int32,
  heroId0: int32,
  heroIndex0: int32,
});
export const GC_FUWEN_REFRESH_QUERY = received(740, 'FuwenHandler', {
  fuwen: 'FuwenInfo',
  fuwen2: 'FuwenInfo',
  value: int32,
  value2: int32,
  value3: int8,
  value4: int8,
});
export const CG_FUWEN_REFRESH_SAVE = sent(192, {
  runeId: int32,
  runeIndex: int32,
  runeSlot: int32,
  heroId: int32,
  heroIndex: int32,
});

export const CG_FUWEN_SELECT_ATTR_QUERY = sent(1337, { itemId: int32, slot: int32 });
export const GC_FUWEN_SELECT_ATTR_QUERY = received(1342, 'ItemHandler', {
  value: int32,
  value2: int8,
  attrs: list('AttrInfo'),
});
export const CG_FUWEN_SELECT_ATTR_SELECT = sent(1338, { itemId: int32, slot: int32, attrKey: int32 });
export const CG_FUWEN_SELECT_QUERY = sent(1339, { itemId: int32 });
export const GC_FUWEN_SELECT_QUERY = received(1343, 'ItemHandler', {
  item: 'ItemInfo',
  attrs: list('AttrInfo'),
  fuwenSkills: list('FuwenSkillInfo'),
  value: int32,
  value2: int32,
});
export const CG_FUWEN_SELECT_SKILL_QUERY = sent(1340, { itemId: int32, slot: int32 });
export const GC_FUWEN_SELECT_SKILL_QUERY = received(1344, 'ItemHandler', {
  value: int32,
  value2: int8,
  fuwenSkills: list('FuwenSkillInfo'),
});
export const CG_FUWEN_SELECT_SKILL_SELECT = sent(1341, { itemId: int32, slot: int32, skillId: int32 });
export const CG_FUWEN_SELECT_SURE = sent(1345, { itemId: int32 });
export const GC_FUWEN_SELECT_SURE = received(1346, 'ItemHandler', { value: int32 });

export const CG_FUWEN_SMELT_VAL_QUERY = sent(193);
export const GC_FUWEN_SMELT_VAL_QUERY = received(741, 'FuwenHandler', { value: int16 });

export const CG_FUWEN_TUPO = sent(587, {
  runeId: int32,
  runeIndex: int32,
  runeSlot: int32,
  heroId: int32,
  heroIndex: int32,
});

export const CG_FUWEN_UNLOCK_GRID = sent(194, { runeSlot: int32, heroId: int32, heroIndex: int32 });
export const GC_FUWEN_UNLOCK_GRID = received(742, 'FuwenHandler', { value: int8, value2: int8 });
