// Cave exploration.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_CAVE_BATTLE_QUICK = sent(961, { value: int32, value2: int8 });

export const CG_CAVE_BUFFER_LIST = sent(962, { value: int32 });

export const CaveBufferInfo = record({
  bufferID: int16,
  name: text,
  desc: text,
  icon: int32,
  color: int8,
  buffTypeIcon: int32,
  condition: int32,
  argName: text,
});
export const GC_CAVE_BUFFER_LIST = received(1296, 'CaveHandler', { caveBuffers: list('CaveBufferInfo') });
export const CG_CAVE_BUFFER_SELECT = sent(964, { value: int32, value2: int16 });
export const GC_CAVE_BUFFER_SELECT = received(1298, 'CaveHandler', { value: int32, caveBuffer: 'CaveBufferInfo' });
export const GC_CAVE_BUFFER_SELECT_LIST = received(1304, 'CaveHandler', {
  value: int32,
  caveBuffers: list('CaveBufferInfo'),
});

export const GC_CAVE_CAMERA_SET = received(1306, 'CaveHandler', {
  value: int32,
  value2: int8,
  value3: int16,
  value4: int16,
  value5: int16,
  value6: int16,
  value7: int32,
});
export const CG_CAVE_CAMERA_SET_OK = sent(965, { value: int32 });

export const CG_CAVE_COPY_BOX_SHOW = sent(966, { value: int8, value2: int8 });

export const CaveBoxItemInfo = record({ item: 'ItemInfo', isRare: int8, isGet: int8 });
export const GC_CAVE_COPY_BOX_SHOW = received(1308, 'CaveHandler', { caveBoxItems: list('CaveBoxItemInfo') });
export const CG_CAVE_COPY_DETAIL = sent(1007, { copyId: int32 });

export const CaveBoxCountInfo = record({ boxType: int8, nowCnt: int16, maxCnt: int16 });
export const GC_CAVE_COPY_DETAIL = received(1309, 'CaveHandler', {
  value: int8,
  text: text,
  value2: int8,
  value3: int8,
  text2: text,
  caveBoxCounts: list('CaveBoxCountInfo'),
});
export const CG_CAVE_COPY_ENTER = sent(1083, { copyId: int32 });
export const GC_CAVE_COPY_INFO = received(1310, 'CaveHandler', {
  value: int8,
  text: text,
  caveBoxCounts: list('CaveBoxCountInfo'),
});
export const CG_CAVE_COPY_LIST = sent(1108);

export const CaveCopyInfo = record({ copyID: int8, name: text, bg: int8, state: int8, copyRate: int8, desc: text });
export const GC_CAVE_COPY_LIST = received(1318, 'CaveHandler', { caveCopys: list('CaveCopyInfo'), value: int8 });
export const CG_CAVE_COPY_RESET = sent(1111);
export const GC_CAVE_COPY_RESET_TIP = received(1319, 'CaveHandler', { text: text });

export const CG_CAVE_DATAS = sent(1112, { mapId: int32 });

export const CaveObjInfo = record({
  id: int32,
  body: int32,
  bodyType: int8,
  action: text,
  col: int16,
  row: int16,
  way: int8,
  objType: int8,
  jiaoBiao: int32,
});
export const GC_CAVE_DATAS = received(1320, 'CaveHandler', {
  value: int32,
  value2: int32,
  value3: int16,
  value4: int16,
  value5: int16,
  value6: int16,
  value7: int8,
  caveObjs: list('CaveObjInfo'),
  value8: int8,
  value9: int8,
});

export const CG_CAVE_DATI = sent(1113, { questionId: int32, answerId: int32 });

export const CaveDatiAnswerInfo = record({ aid: int8, answer: text });
export const GC_CAVE_DATI_QUERY = received(1321, 'CaveHandler', {
  value: int32,
  text: text,
  value2: int32,
  caveDatiAnswers: list('CaveDatiAnswerInfo'),
});

export const GC_CAVE_EFFECT_PLAY = received(1322, 'CaveHandler', {
  value: int32,
  value2: int32,
  value3: int8,
  value4: int16,
  value5: int16,
  value6: int16,
  value7: int16,
});
export const CG_CAVE_EFFECT_PLAY_OK = sent(1164, { effectId: int32 });

export const GC_CAVE_ENTER = received(1323, 'CaveHandler', { value: int32 });
export const CG_CAVE_ENTER_OK = sent(1165, { mapId: int32 });

export const CG_CAVE_FIND_ITEM_GET = sent(1179, { value: int32 });
export const GC_CAVE_FIND_ITEM_QUERY = received(1324, 'CaveHandler', {
  value: int32,
  value2: int32,
  text: text,
  items: list('ItemInfo'),
  values: list(int32),
});

export const GC_CAVE_FINISH = received(1325, 'CaveHandler');

export const CG_CAVE_HELP_HERO_CHECK = sent(1265, { entryId: int32 });
export const GC_CAVE_HELP_HERO_CHECK = received(1326, 'CaveHandler', {
  heroDynamic: 'HeroDynamicInfo',
  heroStatic: 'HeroStaticInfo',
});
export const CG_CAVE_HELP_HERO_DO = sent(1266, { value: int32, value2: int16 });
export const GC_CAVE_HELP_HERO_QUERY = received(1327, 'CaveHandler', {
  value: int32,
  heros: list('HeroBriefInfo'),
  values: list(int32),
});

export const CG_CAVE_HERO_LIST = sent(1267, { mapId: int32 });
export const GC_CAVE_HERO_LIST = received(1329, 'CaveHandler', {
  heros: list('HeroBriefInfo'),
  value: int8,
  value2: int8,
  heros2: list('HeroBriefInfo'),
});

export const GC_CAVE_ITEM_GET_LIST = received(1330, 'CaveHandler', { items: list('ItemInfo') });
export const CG_CAVE_ITEM_LIST = sent(1281, { value: int32 });
export const GC_CAVE_ITEM_LIST = received(1332, 'CaveHandler', { items: list('ItemInfo') });

export const CG_CAVE_LEAVE = sent(1282, { mapId: int32 });
export const GC_CAVE_LEAVE = received(1333, 'CaveHandler', { value: int32, value2: int16 });

export const GC_CAVE_MONSTER_LIST = received(1350, 'CaveHandler', {
  value: int32,
  heros: list('HeroBriefInfo'),
  value2: int32,
  value3: int8,
  text: text,
  value4: int8,
  value5: int8,
  value6: int8,
});

export const GC_CAVE_OBJ_ADD = received(1351, 'CaveHandler', { caveObj: 'CaveObjInfo' });
export const GC_CAVE_OBJ_DEL = received(1352, 'CaveHandler', { value: int32 });
export const GC_CAVE_OBJ_MOVE = received(1353, 'CaveHandler', {
  value: int32,
  value2: int32,
  value3: int8,
  value4: int16,
  value5: int16,
  value6: int32,
});
export const CG_CAVE_OBJ_MOVE_OK = sent(1283, { moveId: int32 });
export const CG_CAVE_OBJ_TOUCH = sent(1284, { value: int32, value2: int16, value3: int16, value4: int8 });

export const CG_CAVE_REENTER = sent(1285, { value: int32 });

export const GC_CAVE_ROLE_LOCK = received(1354, 'CaveHandler', { value: int8 });

export const CG_CAVE_SURE_SET = sent(1286, { value: int32, value2: int8 });
export const GC_CAVE_SURE_TIP = received(1355, 'CaveHandler', { value: int32, text: text, value2: int8 });

export const CG_CAVE_TALK_FINISH = sent(1287, { value: int32 });

export const CaveTalkInfo = record({ name: text, bodyType: int8, body: int32, position: int8, content: text });
export const GC_CAVE_TALK_LIST = received(1356, 'CaveHandler', {
  value: int32,
  value2: int8,
  value3: int32,
  caveTalks: list('CaveTalkInfo'),
});

export const GC_CVAE_ACTICON_PLAY = received(1362, 'CaveHandler', {
  value: int32,
  value2: int32,
  text: text,
  value3: int8,
});
export const CG_CVAE_ACTICON_PLAY_OK = sent(1288, { value: int32 });
