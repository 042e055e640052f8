// Login, city entry, heartbeat, level-ups and the second connection.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_AA_DISCONNECT = sent(1);

export const CG_ASK_DISCONNECT = sent(56);

/** account: server id, "-", account name; or the name alone */
export const CG_ASK_LOGIN = sent(57, {
  account: text,
  timestamp: text,
  authKey: text,
  language: text,
  region: text,
  userIp: text,
  platformJson: text,
});

export const GC_BREAK_POINT_MSG = received(1789, 'BreakPointHandler', { value: int8, text: text, value2: int32 });

export const CG_CLIENT_ERROR = sent(68, { onePiece: text });

export const CG_CLIENT_LOAD_ERROR = sent(154, { loaderError: text });

export const CG_CLOSE_PAGE = sent(105);
export const GC_CLOSE_PAGE = received(662, 'UnionHandler', {
  value: int8,
  value2: int8,
  value3: int8,
  value4: int8,
  value5: int8,
  value6: int8,
});

export const CG_CREATE_LOST_OSS = sent(122);

export const GC_DISCONNECT = received(685, 'SessionHandler', { value: int32, text: text });

export const GC_ENTER_CITY = received(699, 'SessionHandler');
export const CG_ENTER_CITY_OK = sent(869);

export const GC_FIRST_ENTER = received(865, 'SessionHandler');

export const CG_FMC_STATE = sent(361, { state: int32 });

export const CG_HEART_BEAT = sent(219);
export const GC_HEART_BEAT = received(758, 'SessionHandler', { value: int32 });
export const CG_HEART_BEAT_M = sent(220);

export const LevelUpInfo = record({
  oldLv: int32,
  newLv: int32,
  items: list('ItemInfo'),
  dialog: int16,
  dialogName: text,
  content: text,
  noticeLv: int16,
  towerLv: int32,
});
export const GC_LEVEL_UP = received(837, 'SessionHandler', { levelUp: 'LevelUpInfo' });

export const CG_MIDDLE_LOGIN = sent(342, { text: text });
export const GC_MIDDLE_LOGIN = received(903, 'MiddleHandler', { value: int32 });

export const CG_MIDDLE_LOGOUT = sent(343);
export const GC_MIDDLE_LOGOUT = received(904, 'MiddleHandler');

export const CG_MIDDLE_PLAYING_STATUS = sent(344, { statusReceivedWith: int32 });

export const GC_MIDDLE_TRY_ENTER = received(905, 'MiddleHandler', { text: text, value: int32, value2: int32 });

export const GC_NOTICE_DADIAN = received(940, 'SessionHandler', { value: int16, value2: int32, value3: int32 });

export const GC_ZZ_HUMAN_INFO = received(1096, 'SessionHandler', {
  role: 'RoleBaseInfo',
  text: text,
  value: int8,
  text2: text,
  text3: text,
  value2: int32,
  value3: int8,
  value4: int8,
  value5: int8,
  value6: int32,
  value7: int8,
  value8: int32,
  text4: text,
  value9: int8,
  value10: int8,
  value11: int32,
});
