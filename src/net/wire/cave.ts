// Cave exploration.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/** `isQuick` is always 1. */
export const CG_CAVE_BATTLE_QUICK = sent(961, { monsterId: int32, isQuick: int8 });

/**
 * condition decides how buffTypeIcon is read: with 2 it stands for a job, with 3 for one hero.
 * Values outside 1 to 3, such as 0, mean the effect covers all, so the icon then narrows nothing.
 */
export const CaveBufferInfo = record({
  bufferID: int16,
  name: text,
  desc: text,
  icon: int32,
  color: int8,
  buffTypeIcon: int32, // the camp, job or head that `condition` speaks of
  condition: int32, // 1 a camp, 2 a job, 3 one hero, else all
  argName: text,
});
export const CG_CAVE_BUFFER_LIST = sent(962, { mapId: int32 });
export const GC_CAVE_BUFFER_LIST = received(1296, { buffers: list('CaveBufferInfo') });

/**
 * Answers GC_CAVE_BUFFER_SELECT_LIST: eventId is taken from that offer and bufferId from one of
 * its buffers. The reply repeats eventId with the full record of the choice.
 */
export const CG_CAVE_BUFFER_SELECT = sent(964, { eventId: int32, bufferId: int16 });
export const GC_CAVE_BUFFER_SELECT = received(1298, { eventId: int32, buffer: 'CaveBufferInfo' });

export const GC_CAVE_BUFFER_SELECT_LIST = received(1304, {
  eventId: int32,
  buffers: list('CaveBufferInfo'),
});

/**
 * cameraId goes back in CG_CAVE_CAMERA_SET_OK, so keep it until the movement is over. Targets are
 * in cells but speed is in pixels, so the distance must be converted first: 1200 pixels at 600
 * take two seconds.
 */
export const GC_CAVE_CAMERA_SET = received(1306, {
  cameraId: int32,
  type: int8,
  col: int16,
  row: int16,
  col2: int16,
  row2: int16,
  speed: int32, // pixels a second
});

export const CG_CAVE_CAMERA_SET_OK = sent(965, { cameraId: int32 });

export const CaveBoxItemInfo = record({ item: 'ItemInfo', isRare: int8, isGet: int8 });
export const CG_CAVE_COPY_BOX_SHOW = sent(966, {
  copyId: int8,
  boxType: int8, // 1 or 2
});
export const GC_CAVE_COPY_BOX_SHOW = received(1308, { items: list('CaveBoxItemInfo') });

/**
 * Each box type has its own count, so progress is read per entry: nowCnt 4 of maxCnt 10 leaves 6
 * boxes of that type.
 */
export const CaveBoxCountInfo = record({ boxType: int8, nowCnt: int16, maxCnt: int16 });
export const CG_CAVE_COPY_DETAIL = sent(1007, { copyId: int32 });
export const GC_CAVE_COPY_DETAIL = received(1309, {
  copyId: int8,
  name: text,
  bg: int8,
  copyRate: int8,
  desc: text,
  boxes: list('CaveBoxCountInfo'),
});

export const CG_CAVE_COPY_ENTER = sent(1083, { copyId: int32 });

export const GC_CAVE_COPY_INFO = received(1310, {
  copyId: int8,
  name: text,
  boxes: list('CaveBoxCountInfo'),
});

export const CaveCopyInfo = record({ copyID: int8, name: text, bg: int8, state: int8, copyRate: int8, desc: text });
export const CG_CAVE_COPY_LIST = sent(1108);
/**
 * nowCopyId 0 means no copy is under way, so it must not be looked up in copies.
 */
export const GC_CAVE_COPY_LIST = received(1318, {
  copies: list('CaveCopyInfo'),
  nowCopyId: int8, // 0 for none
});

export const CG_CAVE_COPY_RESET = sent(1111);
export const GC_CAVE_COPY_RESET_TIP = received(1319, { question: text });

/**
 * Position is in cells, not pixels. objType 0 makes the cell impassable, so a path has to be
 * checked again when GC_CAVE_OBJ_ADD or GC_CAVE_OBJ_DEL changes the objects.
 */
export const CaveObjInfo = record({
  id: int32,
  body: int32,
  bodyType: int8,
  action: text,
  col: int16,
  row: int16,
  way: int8, // 1 or -1
  objType: int8, // 0 blocks its cell
  jiaoBiao: int32,
});
/**
 * Since GC_CAVE_DATAS answers in pieces, start a new object list at isFirst, append each piece,
 * and treat the map as complete only at isEnd. Replacing the list on each piece would keep just
 * the last part.
 */
export const CG_CAVE_DATAS = sent(1112, { mapId: int32 });
/** Comes in several pieces. */
export const GC_CAVE_DATAS = received(1320, {
  mapId: int32,
  fileId: int32,
  cols: int16,
  rows: int16,
  startCol: int16,
  startRow: int16,
  startWay: int8,
  objs: list('CaveObjInfo'),
  isFirst: int8,
  isEnd: int8,
});

/**
 * answerId is the aid of the chosen CaveDatiAnswerInfo, not its place in the list. The question
 * message calls its own id eventId, while this request calls it questionId.
 */
export const CG_CAVE_DATI = sent(1113, { questionId: int32, answerId: int32 });

export const CaveDatiAnswerInfo = record({ aid: int8, answer: text });
export const GC_CAVE_DATI_QUERY = received(1321, {
  eventId: int32,
  question: text,
  body: int32,
  answers: list('CaveDatiAnswerInfo'),
});

export const GC_CAVE_EFFECT_PLAY = received(1322, {
  effectId: int32,
  body: int32,
  type: int8,
  unused: int16,
  unused2: int16,
  col: int16,
  row: int16,
});

/**
 * Returns the effectId of GC_CAVE_EFFECT_PLAY, so the effect that was played is named even when
 * several follow each other.
 */
export const CG_CAVE_EFFECT_PLAY_OK = sent(1164, { effectId: int32 });
/**
 * The server names the map first; CG_CAVE_ENTER_OK then returns the same mapId once the client has
 * entered.
 */
export const GC_CAVE_ENTER = received(1323, { mapId: int32 });
export const CG_CAVE_ENTER_OK = sent(1165, { mapId: int32 });
export const CG_CAVE_FIND_ITEM_GET = sent(1179, { eventId: int32 });

/**
 * counts is a separate list beside items, so the two are matched by position and must not be
 * sorted or filtered apart.
 */
export const GC_CAVE_FIND_ITEM_QUERY = received(1324, {
  eventId: int32,
  body: int32,
  content: text,
  items: list('ItemInfo'),
  counts: list(int32),
});

export const GC_CAVE_FINISH = received(1325);

/**
 * entryId comes from entryIds of GC_CAVE_HELP_HERO_QUERY. The reply splits the hero into a dynamic
 * and a fixed part, and a full view needs both.
 */
export const CG_CAVE_HELP_HERO_CHECK = sent(1265, { entryId: int32 });
export const GC_CAVE_HELP_HERO_CHECK = received(1326, {
  dynamic: 'HeroDynamicInfo',
  fixed: 'HeroStaticInfo',
});

/**
 * place starts at 1, so a position in an array needs one added: the first hero is sent as 1, not
 * 0.
 */
export const CG_CAVE_HELP_HERO_DO = sent(1266, {
  eventId: int32,
  place: int16, // 1 to 4
});

/**
 * Heroes and their entry ids come as two lists matched by position. Reordering only the heroes
 * would ask for the details of the wrong one.
 */
export const GC_CAVE_HELP_HERO_QUERY = received(1327, {
  eventId: int32,
  heros: list('HeroBriefInfo'),
  entryIds: list(int32),
});

/**
 * Both hero lists of the reply may be spread over pieces, so gather heros and helpHeros from
 * isFirst to isEnd before using either.
 */
export const CG_CAVE_HERO_LIST = sent(1267, { mapId: int32 });
/** Comes in several pieces. */
export const GC_CAVE_HERO_LIST = received(1329, {
  heros: list('HeroBriefInfo'),
  isFirst: int8,
  isEnd: int8,
  helpHeros: list('HeroBriefInfo'),
});

export const GC_CAVE_ITEM_GET_LIST = received(1330, { items: list('ItemInfo') });
export const CG_CAVE_ITEM_LIST = sent(1281, { mapId: int32 });
export const GC_CAVE_ITEM_LIST = received(1332, { items: list('ItemInfo') });

export const CG_CAVE_LEAVE = sent(1282, { mapId: int32 });
export const GC_CAVE_LEAVE = received(1333, { mapId: int32, panelId: int16 });

export const GC_CAVE_MONSTER_LIST = received(1350, {
  monsterId: int32,
  heros: list('HeroBriefInfo'),
  zhandouli: int32,
  type: int8,
  desc: text,
  isQuick: int8,
  lineupTip: int8,
  toLineup: int8,
});

export const GC_CAVE_OBJ_ADD = received(1351, { obj: 'CaveObjInfo' });
export const GC_CAVE_OBJ_DEL = received(1352, { objId: int32 });

/**
 * type chooses between walking and jumping to the same kind of target cell. When the movement is
 * done, its moveId, not objId, goes into CG_CAVE_OBJ_MOVE_OK.
 */
export const GC_CAVE_OBJ_MOVE = received(1353, {
  moveId: int32,
  objId: int32,
  type: int8, // 1 walk, 2 jump
  col: int16,
  row: int16,
  speed: int32,
});

export const CG_CAVE_OBJ_MOVE_OK = sent(1283, { moveId: int32 });

/**
 * Sends the object with a cell and a direction, so way must be 1 or -1 here; the 0 that
 * GC_CVAE_ACTICON_PLAY allows has no meaning in this request.
 */
export const CG_CAVE_OBJ_TOUCH = sent(1284, {
  objId: int32,
  col: int16,
  row: int16,
  way: int8, // 1 or -1
});

export const CG_CAVE_REENTER = sent(1285, { mapId: int32 });
export const GC_CAVE_ROLE_LOCK = received(1354, { isLock: int8 });

/** `isSure` is always 1. */
export const CG_CAVE_SURE_SET = sent(1286, { eventId: int32, isSure: int8 });

/**
 * The question waits for CG_CAVE_SURE_SET with the same eventId. As isSure has no value for a
 * refusal, declining can't be expressed through that message.
 */
export const GC_CAVE_SURE_TIP = received(1355, { eventId: int32, content: text, type: int8 });
export const CG_CAVE_TALK_FINISH = sent(1287, { talkId: int32 });

/**
 * Test position for 1 only: 0 and 2 both place the speaker on the right.
 */
export const CaveTalkInfo = record({
  name: text,
  bodyType: int8, // 1 a half-length picture
  body: int32,
  position: int8, // 1 left, else right
  content: text,
});
/**
 * toastTime is in milliseconds, unlike the durations in seconds elsewhere: 2500 is two and a half
 * seconds. It matters only when type is not 0; a dialogue ends by sending talkId in
 * CG_CAVE_TALK_FINISH.
 */
export const GC_CAVE_TALK_LIST = received(1356, {
  talkId: int32,
  type: int8, // 0 a dialogue, else a toast
  toastTime: int32, // milliseconds
  talks: list('CaveTalkInfo'),
});

/**
 * Assign way only when it is not 0, or the object would lose the direction it had. actionId is
 * returned in CG_CVAE_ACTICON_PLAY_OK after the action has played.
 */
export const GC_CVAE_ACTICON_PLAY = received(1362, {
  actionId: int32,
  objId: int32,
  action: text,
  way: int8, // 0 keeps it
});

export const CG_CVAE_ACTICON_PLAY_OK = sent(1288, { actionId: int32 });
