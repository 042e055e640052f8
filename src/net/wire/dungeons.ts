// Daily and weekly dungeons.
import { float64, int8, int16, int32, list, received, record, sent, text, written } from './schema';

/**
 * The request sends `type` as int32 but the answer brings it back as int8, so only kinds up to 127
 * can be matched between the two.
 */
export const CG_COPY_BUY_CHALLENGE_CNT = sent(119, { type: int32, count: int32 });
export const GC_COPY_BUY_CHALLENGE_CNT = received(671, { type: int8, leftCnt: int16, maxCnt: int16 });

export const CG_COPY_BUY_CHALLENGE_QUERY = sent(120, { type: int32 });
/**
 * `price` is int32, while both counts are int16 and stop at 32767. The fields have names and types
 * but no numbers of their own, so keep their order, and keep `unused` between `type` and `price`.
 */
export const GC_COPY_BUY_CHALLENGE_QUERY = received(672, {
  type: int8,
  unused: int32,
  price: int32,
  boughtCnt: int16,
  maxCnt: int16,
});

/**
 * `zhandouliNeed` is float64, so it can pass the int32 limit of 2147483647 and stay exact for
 * whole numbers up to 2^53. `GC_COPY_CHALLENGE_QUERY` refers to this record by its name as a
 * string, so a rename has to reach both places.
 */
export const CopyChallengeInfo = record({
  id: int32,
  level: int8,
  lvNeed: int16,
  zhandouliNeed: float64,
  reward: list('ItemInfo'),
  saodang: int8,
  randomReward: list('ItemInfo'),
});
export const CG_COPY_CHALLENGE_QUERY = sent(121, { type: int8 });
/**
 * `leftTime`, `leftCnt` and `maxCnt` stand once beside the list: they belong to the whole `type`,
 * not to a single challenge.
 */
export const GC_COPY_CHALLENGE_QUERY = received(673, {
  type: int8,
  leftTime: int32,
  leftCnt: int16,
  maxCnt: int16,
  challenges: list('CopyChallengeInfo'),
  dots: list(int8),
});

export const GC_COPY_CHALLENGE_RED = received(145, { type: int8, isRed: int8 });
export const CG_COPY_CHALLENGE_SAODANG = sent(378, { copyId: int32 });
/**
 * The request names a `copyId`, but the answer gives back only `type` and the count left. Code
 * that needs the dungeon afterwards has to remember which one it sent.
 */
export const GC_COPY_CHALLENGE_SAODANG = received(379, { type: int8, unused: int32, leftCnt: int16 });

/**
 * Read `startLefTime` together with `state`: 3600 in state 1 means the door closes in an hour, in
 * state 2 that it opens in an hour. `openDay` is int8, so server days past 127 do not fit.
 */
export const CopyDoorInfo = record({
  id: int8,
  panelID: int16,
  roleSystemID: int32,
  titleID: int8,
  bg: int8,
  desc: text,
  lv: int16,
  openDay: int8, // server day, 0 for no such condition
  showReward: list('ItemInfo'),
  isRed: int8,
  startLefTime: int32, // seconds to the end, or to the opening in state 2
  state: int8, // 0 closed, 1 open, 2 opens later
});
export const CG_COPY_LIST_QUERY = sent(374);
export const GC_COPY_LIST_QUERY = received(377, { doors: list('CopyDoorInfo') });

export const CG_THE_STARS_CHALLENGE = sent(449);
export const GC_THE_STARS_CHALLENGE = received(1001, {
  role: 'RoleBaseInfo',
  target: 'RoleBaseInfo',
  result: int8, // 1 victory
});

/**
 * `vestId` is the value that the record and throne queries below ask for. `name` is declared
 * `written` and the two ids `text`; keep each field's own kind.
 */
export const TheStarsThroneInfo = record({ bodyID: text, name: written, id: int8, vestId: text, chenghaoIcon: int32 });
export const CG_THE_STARS_QUERY = sent(450);
export const GC_THE_STARS_QUERY = received(1002, { thrones: list('TheStarsThroneInfo') });

/**
 * `result` is told from the attacker's side, so a player who appears as `defData` has lost when it
 * is 1.
 */
export const TheStarsRecordInfo = record({
  atkData: 'RoleBaseInfo',
  defData: 'RoleBaseInfo',
  time: int32, // timestamp
  videoUuid: text,
  result: int8, // 1 the attacker won
});
export const CG_THE_STARS_RECORD_QUERY = sent(452, { vestId: text });
export const GC_THE_STARS_RECORD_QUERY = received(1003, { records: list('TheStarsRecordInfo') });

export const CG_THE_STARS_THRONE_QUERY = sent(453, { throneId: int32, vestId: text });
/**
 * Neither `throneId` nor `vestId` comes back, so the asker must keep track of which throne this
 * answer describes.
 */
export const GC_THE_STARS_THRONE_QUERY = received(1004, {
  body: text,
  seatLv: int32,
  chenghao: int32,
  holder: 'RoleBaseInfo',
  attrs: list('AttrInfo'),
  ownRank: int32,
  needRank: int32,
  maxLv: int32,
});

export const GC_WEEKACT_POSUISWEEP = received(1084, { items: list('ItemInfo') });

export const WeekactPosuiDiffInfo = record({
  diff: int8,
  isActive: int8,
  icon: int32,
  name: text,
  reward: list('ItemInfo'),
});
export const CG_WEEKACT_POSUI_DIFF_CHOOSE = sent(601, { difficulty: int8 });
/**
 * The answer to a choice is the list of difficulties, each with its own `isActive`, and not a bare
 * confirmation, so a view can be redrawn from it alone.
 */
export const GC_WEEKACT_POSUI_DIFF_CHOOSE = received(602, {
  difficulties: list('WeekactPosuiDiffInfo'),
});

export const CG_WEEKACT_POSUI_QUERY = sent(544, { stronghold: int32 }); // 0 for the current state
/**
 * The `stronghold` that was asked for is not repeated here. `hp` and `hpMax` are float64 because
 * int32 would end at about 2.1 billion.
 */
export const GC_WEEKACT_POSUI_QUERY = received(1085, {
  difficulty: int8,
  lv: int8,
  nowLv: int8,
  freeCnt: int32,
  leftTime: int32,
  hp: float64,
  hpMax: float64,
  monsters: list('HeroHeadInfo'),
  rewards: list('ItemInfo'),
  costItem: 'ItemInfo',
});

/**
 * `lv` is int32 here but int8 in `GC_WEEKACT_POSUI_QUERY`.
 */
export const WeekactPosuiRewardInfo = record({ lv: int32, reward: list('ItemInfo') });
export const CG_WEEKACT_POSUI_REWARD_QUERY = sent(545, { tab: int32 });
export const GC_WEEKACT_POSUI_REWARD_QUERY = received(1086, {
  rewards: list('WeekactPosuiRewardInfo'),
});
