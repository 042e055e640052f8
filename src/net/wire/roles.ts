// The player: names, heads, bodies, titles and attributes.
import { int8, int16, int32, list, received, record, sent, text, written } from './schema';

/**
 * `endTime` is a duration and not a clock time, so it has to be counted from arrival: 3600
 * received at noon runs out at one o'clock.
 */
export const ChenghaoInfo = record({
  id: int16,
  red: int8,
  name: text,
  icon: int32,
  attrs: list('AttrInfo'),
  desc: text,
  order: int16,
  isActive: int8,
  endTime: int32, // seconds left to wear it
});
export const CG_CHENGHAO_QUERY = sent(102);
export const GC_CHENGHAO_QUERY = received(657, { titles: list('ChenghaoInfo'), currentId: int16 });

/**
 * Has no fields and names no title; the `red` flags of the single titles come with the query.
 */
export const GC_CHENGHAO_RED = received(658);

export const CG_CHENGHAO_USE = sent(103, { titleId: int32 });
/**
 * The id returns as an int16, the width of `ChenghaoInfo.id`, although it was sent as an int32.
 */
export const GC_CHENGHAO_USE = received(659, { titleId: int16 });

export const GC_ROLE_ATTR = received(951, { attrs: list('AttrInfo') });

export const CG_ROLE_BODY_SET = sent(1620, { bodyId: int32 });
export const GC_ROLE_BODY_SET = received(1621, { bodyId: int32 });

/**
 * `written` marks the name as the player's own words, which arrive as they were typed; a `text`
 * comes in the player's language.
 */
export const CG_ROLE_CHANGE_NAME = sent(398, { name: written });
/**
 * The accepted name isn't repeated, so the client has to keep the one it sent until `result`
 * arrives.
 */
export const GC_ROLE_CHANGE_NAME = received(952, {
  result: int8, // 0 refused
  message: text,
});

export const CG_ROLE_CHANGE_NAME_QUERY = sent(399);
/**
 * As an int16 the price can't exceed 32767.
 */
export const GC_ROLE_CHANGE_NAME_QUERY = received(953, { price: int16 });

export const CG_ROLE_COMBATHERO_QUERY = sent(400);
/**
 * Heroes are named by index alone; their details have to be looked up elsewhere.
 */
export const GC_ROLE_COMBATHERO_QUERY = received(954, {
  flag: int8,
  zhandouli: int32,
  heroIndexes: list(int32),
});

export const CG_ROLE_FRAME_SET = sent(401, { frameId: int32 });
export const GC_ROLE_FRAME_SET = received(955, { frameId: int32 });

/**
 * `body` is a text here, while `CG_ROLE_BODY_SET` sends a body as an int32 id.
 */
export const RoleHeadInfo = record({
  headID: int32,
  body: text,
  isNew: int8,
  isActive: int8,
  desc: text,
  endTime: int32, // seconds left to wear it
  camp: int8,
});
export const CG_ROLE_HEAD_QUERY = sent(404, { kind: int32 }); // 1, 4 or 6
/**
 * `kind` tells which of the three collections `heads` and `currentId` belong to. Without it,
 * answers to two quick requests could be mixed up.
 */
export const GC_ROLE_HEAD_QUERY = received(957, {
  kind: int8,
  heads: list('RoleHeadInfo'),
  dots: list(int8),
  currentId: int32,
});

export const CG_ROLE_HEAD_SET = sent(405, { headId: int32 });
export const GC_ROLE_HEAD_SET = received(958, { headId: int32 });

export const CG_ROLE_RANDOM_NAME = sent(406);
/**
 * The name comes in two parts, and the client has to join them before it can send them as one
 * `name`.
 */
export const GC_ROLE_RANDOM_NAME = received(960, { firstPart: text, secondPart: text });

export const GC_ROLE_SECOND_QUERY = received(1301, { question: text });
/**
 * Has no fields, so it confirms the question without passing on what was entered.
 */
export const CG_ROLE_SECOND_SURE = sent(1302);

/**
 * `wanFa` decides how the values are read: under 1 a 7200 is two hours of idling, while under 3
 * the number is a floor.
 */
export const WanfaTuijianInfo = record({
  wanFa: int8, // 1 idle seconds, 2 sweeps of a number, 3 tower floor
  value1: int32,
  value2: int32,
});
export const CG_WANFA_TUIJIAN_QUERY = sent(1270, { systemId: int32 });
/** 0 means no such condition. */
export const GC_WANFA_TUIJIAN_QUERY = received(1271, {
  entries: list('WanfaTuijianInfo'),
  openLv: int16,
  openSvrDay: int8,
});
