// Mini-games: archery and fishing.
import { int8, int32, list, received, record, sent, text } from './schema';

/**
 * Treat a `rank` of 0 before sorting or comparing, or a player without a place would come out
 * ahead of the first.
 */
export const HappyFishRankInfo = record({
  rank: int8, // 0 for not ranked
  jiFen: int32,
  roleBase: 'RoleBaseInfo',
});
/**
 * A place in the span from `minRank` to `maxRank` goes with a score in `needPoint`, so the rank is
 * not the one figure to show.
 */
export const HappyFishRankRewardInfo = record({
  id: int8,
  minRank: int32,
  maxRank: int32,
  needPoint: int32,
  items: list('ItemInfo'),
});
export const CG_HAPPYFISH_BOARD_QUERY = sent(1739);
export const GC_HAPPYFISH_BOARD_QUERY = received(1805, {
  ranks: list('HappyFishRankInfo'),
  ownRank: 'HappyFishRankInfo',
  rewards: list('HappyFishRankRewardInfo'),
});

export const HappyFishGrabTargetInfo = record({ roleBase: 'RoleBaseInfo', jiFen: int32, fish: list('ItemInfo') });
/**
 * Opening and refreshing share this request, and the reply repeats `op`, so the handler can tell
 * which of the two it answers.
 */
export const CG_HAPPYFISH_FIGHT_QUERY = sent(1740, { op: int8 }); // 1 open the list, 2 refresh it
export const GC_HAPPYFISH_FIGHT_QUERY = received(1806, {
  op: int8,
  targets: list('HappyFishGrabTargetInfo'),
});

/**
 * `time` is an age at the moment of arrival, not a timestamp: 90 is a minute and a half ago. Note
 * when the message came if the record stays on screen.
 */
export const HappyFishRecordInfo = record({
  desc: text,
  time: int32, // seconds ago
});
export const CG_HAPPYFISH_FIGHT_RECORD_QUERY = sent(1741);
export const GC_HAPPYFISH_FIGHT_RECORD_QUERY = received(1807, {
  records: list('HappyFishRecordInfo'),
});

export const GC_HAPPYFISH_FINISH_TIPS = received(1808, {
  items: list('ItemInfo'),
  rank: int8,
  point: int32,
});

export const CG_HAPPYFISH_LEAVE = sent(1742);
export const GC_HAPPYFISH_OPEN_TIPS = received(1809, { items: list('ItemInfo') });

export const CG_HAPPYFISH_QUERY = sent(1743);
/**
 * The ranks and records use the same entries as GC_HAPPYFISH_BOARD_QUERY and
 * GC_HAPPYFISH_FIGHT_RECORD_QUERY, so the code that shows them can be shared.
 */
export const GC_HAPPYFISH_QUERY = received(1810, {
  ranks: list('HappyFishRankInfo'),
  records: list('HappyFishRecordInfo'),
  leftCnt: int8,
  leftTime: int32,
  rodTime: int8, // seconds until the rod comes in
  fishTime: int8, // seconds
  items: list('ItemInfo'),
  isFishing: int8,
  hasPower: int8,
});

export const GC_HAPPYFISH_UP_QUERY = received(1811, { item: 'ItemInfo' });
export const CG_MINI_ARROW_BOX_GET = sent(1605);
export const CG_MINI_ARROW_CJ = sent(1602);

export const CG_MINI_ARROW_QUERY = sent(1603);
/**
 * `useTime` has a finer unit than the seconds used for fishing: 125 is 12.5 seconds, so divide by
 * 10 before showing it.
 */
export const GC_MINI_ARROW_QUERY = received(1604, {
  score: int32,
  use: int8,
  have: int8,
  useTime: int32, // tenths of a second
  isFeng: int8,
  isMove: int8,
  fengLv: int8,
  boxGet: list(int32),
  boxNeed: list(int32),
});
