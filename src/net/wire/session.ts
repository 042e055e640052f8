// Login, city entry, heartbeat, level-ups and the second connection.
import { int8, int16, int32, list, received, record, sent, text, written } from './schema';

export const CG_AA_DISCONNECT = sent(1);
/**
 * A message apart from the one above: both are empty, so only the ids 1 and 56 distinguish them.
 */
export const CG_ASK_DISCONNECT = sent(56);

/**
 * Each field is a text, so even `timestamp` has to be turned into a string. Server 12 and account
 * "abc" give an `account` of "12-abc".
 */
export const CG_ASK_LOGIN = sent(57, {
  account: text, // server id, "-" and the account, or the account alone
  timestamp: text,
  authKey: text,
  language: text,
  region: text,
  userIp: text,
  platformJson: text,
});

/** For the reports of Korean hosts. */
export const GC_BREAK_POINT_MSG = received(1789, { type: int8, eventName: text, value: int32 });

export const CG_CLIENT_ERROR = sent(68, { report: text });
/**
 * Load errors have their own id, so they can be told from the reports above without reading the
 * text.
 */
export const CG_CLIENT_LOAD_ERROR = sent(154, { error: text });
export const CG_CREATE_LOST_OSS = sent(122);
/**
 * `code` is for the program to branch on; `reason` is a text and comes in the player's language,
 * so its wording can't be compared.
 */
export const GC_DISCONNECT = received(685, { code: int32, reason: text });
export const GC_ENTER_CITY = received(699);
export const CG_ENTER_CITY_OK = sent(869);
export const GC_FIRST_ENTER = received(865);
export const CG_FMC_STATE = sent(361, { state: int32 });

export const CG_HEART_BEAT = sent(219);
/**
 * The value isn't used; the arrival of the message is what counts.
 */
export const GC_HEART_BEAT = received(758, { unused: int32 });
export const CG_HEART_BEAT_M = sent(220);

/**
 * Both levels are sent because one message can span several: 10 to 13 is a rise of three. When
 * `dialog` is 0 there is no next system to announce, though the fields that describe it are still
 * on the wire.
 */
export const LevelUpInfo = record({
  oldLv: int32,
  newLv: int32,
  items: list('ItemInfo'),
  dialog: int16, // picture of the next system, 0 for none
  dialogName: text,
  content: text,
  noticeLv: int16, // level that opens it
  towerLv: int32,
});
export const GC_LEVEL_UP = received(837, { levelUp: 'LevelUpInfo' });

export const CG_MIDDLE_LOGIN = sent(342, { account: text });
/**
 * Reports a `playState` of the same width as the one that `CG_MIDDLE_PLAYING_STATUS` sends the
 * other way.
 */
export const GC_MIDDLE_LOGIN = received(903, { playState: int32 });

export const CG_MIDDLE_LOGOUT = sent(343);
export const GC_MIDDLE_LOGOUT = received(904);

export const CG_MIDDLE_PLAYING_STATUS = sent(344, { playState: int32 });
/**
 * Only `address` is used; it is a text of varying length that comes ahead of the two numbers.
 */
export const GC_MIDDLE_TRY_ENTER = received(905, { address: text, unused: int32, unused2: int32 });
export const GC_NOTICE_DADIAN = received(940, { unused: int16, unused2: int32, unused3: int32 });

/**
 * The timestamps are int32 and so must be in seconds, since present-day milliseconds wouldn't fit.
 * Multiply by 1000 before giving them to a JavaScript `Date`. `unionName` is `written`, but
 * `unionIdentity` is a plain `text`.
 */
export const GC_ZZ_HUMAN_INFO = received(1096, {
  role: 'RoleBaseInfo',
  identity: text,
  bannerId: int8,
  unionName: written,
  unionIdentity: text,
  unionFrame: int32,
  vipLv: int8,
  isDebug: int8,
  noCharge: int8,
  towerLv: int32,
  isNight: int8,
  createTime: int32, // timestamp
  projectName: text,
  priceType: int8,
  isNewRole: int8,
  serverOpenTime: int32, // timestamp
});
