// The fief: buildings, treasure and expeditions.
import { int8, int32, list, received, record, sent, text } from './schema';

export const CG_GARDEN_BUILD = sent(195, { idBuildingItem: int32, buildingType: int32, plotIndex: int32 });
export const GC_GARDEN_BUILD = received(743, 'FiefHandler');
export const CG_GARDEN_BUILD_INFO = sent(196, { buildingType: int32 });

export const FiefBuildInfo = record({
  id: int32,
  type: int8,
  name: text,
  body: int32,
  have: int8,
  max: int32,
  change: int8,
  desc: text,
  need: list('ItemInfo'),
});
export const GC_GARDEN_BUILD_INFO = received(744, 'FiefHandler', { value: int8, fiefBuilds: list('FiefBuildInfo') });
export const CG_GARDEN_BUILD_UP_INFO = sent(197, { buildingType: int32, buildingIndex: int32 });

export const FiefBuildAttrInfo = record({ name: text, num: int32, time: int32 });
export const GC_GARDEN_BUILD_UP_INFO = received(745, 'FiefHandler', {
  value: int8,
  value2: int8,
  value3: int8,
  value4: int8,
  value5: int32,
  value6: int32,
  value7: int32,
  value8: int32,
  value9: int8,
  fiefBuildAttrs: list('FiefBuildAttrInfo'),
  fiefBuildAttrs2: list('FiefBuildAttrInfo'),
  items: list('ItemInfo'),
});

export const CG_GARDEN_BUY_VIOLET = sent(198);
export const CG_GARDEN_BUY_VIOLET_QUERY = sent(199);
export const GC_GARDEN_BUY_VIOLET_QUERY = received(746, 'FiefHandler', { value: int32, item: 'ItemInfo' });

export const CG_GARDEN_COPY = sent(200);

export const FiefMonsterHpInfo = record({ hp: int32, maxHp: int32 });
export const FiefExpeditionCityInfo = record({
  index: int8,
  time: int32,
  type: int8,
  state: int8,
  monsterHp: 'FiefMonsterHpInfo',
});
export const GC_GARDEN_COPY = received(747, 'FiefHandler', {
  value: int32,
  value2: int32,
  fiefExpeditionCitys: list('FiefExpeditionCityInfo'),
  fiefMonsterHp: 'FiefMonsterHpInfo',
});
export const CG_GARDEN_COPY_INFO = sent(201, { value: int32, buildingIndex0: int32 });
export const GC_GARDEN_COPY_INFO = received(748, 'FiefHandler', {
  heros: list('HeroBriefInfo'),
  value: int8,
  items: list('ItemInfo'),
  items2: list('ItemInfo'),
  value2: int32,
  value3: int32,
  value4: int8,
  value5: int8,
  value6: int8,
});

export const CG_GARDEN_DEL_BULID = sent(203, { buildingType: int32, buildingIndex: int32 });

export const CG_GARDEN_GET_ALL_BUILD_ATTR = sent(204);

export const FiefAttrTextInfo = record({ key: text, val: text });
export const GC_GARDEN_GET_ALL_BUILD_ATTR = received(750, 'FiefHandler', { fiefAttrTexts: list('FiefAttrTextInfo') });
export const CG_GARDEN_GET_ALL_OUT = sent(205);
export const CG_GARDEN_GET_ONEKEY = sent(795);
export const CG_GARDEN_GET_OUTPUT = sent(206, { buildingType: int32, buildingIndex: int32 });
export const CG_GARDEN_GET_TREASURE = sent(207, { buildingIndex: int32 });

export const CG_GARDEN_LV_UP = sent(208, { buildingType: int32, buildingIndex: int32 });
export const GC_GARDEN_LV_UP = received(751, 'FiefHandler');
export const CG_GARDEN_LV_UP_CHECK = sent(1347);
export const GC_GARDEN_LV_UP_CHECK = received(1348, 'FiefHandler', { values: list(int32) });

export const CG_GARDEN_QUERY = sent(209);

export const FiefPlaceInfo = record({
  id: int32,
  type: int32,
  name: text,
  bulidType: int32,
  index: int32,
  body: int32,
  change: int8,
  resource: int32,
  haveMax: int32,
  needLv: int32,
  maxTime: int32,
  curTime: int32,
});
export const GC_GARDEN_QUERY = received(752, 'FiefHandler', {
  value: int32,
  fiefPlace: 'FiefPlaceInfo',
  fiefPlaces: list('FiefPlaceInfo'),
  fiefPlaces2: list('FiefPlaceInfo'),
  value2: int32,
  value3: int8,
});

export const CG_GARDEN_TREASURE_GET_RESOURCE = sent(211, { value: int8, value2: int8 });
export const CG_GARDEN_TREASURE_GIVEUP_COPY = sent(212, { value: int8 });
export const CG_GARDEN_TREASURE_QUERY = sent(213);

export const FiefExpeditionSlotInfo = record({
  index: int8,
  state: int8,
  attackTime: int32,
  needLv: int32,
  enemyUuid: text,
  enemyIndex: int8,
  surTime: int32,
});
export const GC_GARDEN_TREASURE_QUERY = received(753, 'FiefHandler', {
  fiefExpeditionSlots: list('FiefExpeditionSlotInfo'),
  fiefExpeditionSlots2: list('FiefExpeditionSlotInfo'),
});
export const CG_GARDEN_TREASURE_TARGET_COPY = sent(214, { roleUuid: text, index: int32 });
export const GC_GARDEN_TREASURE_TARGET_COPY = received(754, 'FiefHandler', {
  value: int8,
  value2: int8,
  role: 'RoleBaseInfo',
  role2: 'RoleBaseInfo',
  value3: int32,
  text: text,
  value4: int32,
  text2: text,
  value5: int32,
  value6: int32,
  heros: list('HeroBriefInfo'),
  items: list('ItemInfo'),
  items2: list('ItemInfo'),
  value7: int32,
  value8: int32,
});
export const CG_GARDEN_TREASURE_TARGET_FIND = sent(215);
export const CG_GARDEN_TREASURE_TARGET_ONE = sent(216, { roleUuid: text });

export const FiefExpeditionTargetInfo = record({
  index: int8,
  state: int8,
  roleBase: 'RoleBaseInfo',
  attackTime: int32,
  unionBannerID: int32,
  unionName: text,
});
export const GC_GARDEN_TREASURE_TARGET_ONE = received(755, 'FiefHandler', {
  fiefExpeditionTargets: list('FiefExpeditionTargetInfo'),
  role: 'RoleBaseInfo',
});
export const CG_GARDEN_TREASURE_TARGET_QUERY = sent(217);
export const GC_GARDEN_TREASURE_TARGET_QUERY = received(756, 'FiefHandler', {
  roles: list('RoleBaseInfo'),
  value: int32,
});
