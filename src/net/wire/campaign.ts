// The campaign with idle income and sweeps.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * The same entries arrive in GC_BATTLE_EXTRA_REWARD and inside GC_BATTLE_QUERY, so a change here
 * affects both.
 */
export const BattleExtraRewardInfo = record({
  state: int8,
  extraItem: list('ItemInfo'),
  extraHero: list('HeroBriefInfo'),
  needBattleID: int32,
  descID: int32,
});
export const CG_BATTLE_EXTRA_REWARD = sent(409);
export const GC_BATTLE_EXTRA_REWARD = received(410, { rewards: list('BattleExtraRewardInfo') });

export const GC_BATTLE_GOBACK_MAIN = received(123, { panelIds: list(int16) });

/**
 * Attackers and monsters share this shape. body is a text here, whereas the body of ShenmoGridInfo
 * is an int32, so the two can't be passed to the same code without a conversion.
 */
export const HangFightUnitInfo = record({
  body: text,
  fireType: int16,
  attackEffect: text,
  flyEffect: text,
  flyCoords: text,
  hitEffect: text,
  height: int16,
  weight: int16,
  hitSound: list(int32),
  readyEffect: text,
});
export const CG_BATTLE_HANG_FIGHT = sent(69);
export const GC_BATTLE_HANG_FIGHT = received(626, {
  attackers: list('HangFightUnitInfo'),
  monsters: list('HangFightUnitInfo'),
});

export const CG_BATTLE_HANG_GET = sent(70);
/**
 * Check nextVipExtra for -1 before showing or adding it, or the highest level would seem to lose
 * one percent. Otherwise it is a percentage: 20 on a base of 100 adds 20.
 */
export const GC_BATTLE_HANG_GET = received(627, {
  unused: int8,
  items: list('ItemInfo'),
  expRate: int32,
  jinbiRate: int32,
  yinghunRate: int32,
  vipLv: int8,
  vipExtra: int32, // percent
  nextVipLv: int8,
  nextVipExtra: int32, // -1 when there is no next level
  xushangRate: int32,
});

/**
 * time and maxTime are sent together so that the gathered time can be shown against its limit:
 * 43200 of 86400 is half.
 */
export const GC_BATTLE_HANG_TIME_SPILL = received(628, {
  time: int32,
  maxTime: int32,
  items: list('ItemInfo'),
});

export const CG_BATTLE_MOPUP_FIGHT = sent(73);
/**
 * The level fields follow the same rule as in GC_BATTLE_HANG_GET: -1 in nextVipExtra marks the
 * highest level and is not a percentage.
 */
export const GC_BATTLE_MOPUP_FIGHT = received(630, {
  items: list('ItemInfo'),
  vipLv: int8,
  vipExtra: int32, // percent
  nextVipLv: int8,
  nextVipExtra: int32, // -1 when there is no next level
});

export const CG_BATTLE_MOPUP_QUERY = sent(74);
/**
 * price 0 is a valid price and means the sweep is free. Whether one is left at all is told by
 * leftCnt, so test that and not the price.
 */
export const GC_BATTLE_MOPUP_QUERY = received(631, {
  items: list('ItemInfo'),
  leftCnt: int8,
  price: int32, // diamonds, 0 for a free sweep
  hasPower: int8,
  doneCnt: int8,
});

export const CG_BATTLE_NODE_DETAIL_QUERY = sent(75, { battleId: int32 });
export const GC_BATTLE_NODE_DETAIL_QUERY = received(632, {
  unused: int32,
  expRate: int32,
  jinbiRate: int32,
  yinghunRate: int32,
  items: list('ItemInfo'),
  name: text,
});

export const CG_BATTLE_NODE_SET = sent(76, { battleId: int32 });
export const GC_BATTLE_NODE_SET = received(71);

/**
 * Only the id and position are sent for a point. Its standing has to come from comparing battleID
 * with battleId and maxBattleId of GC_BATTLE_QUERY.
 */
export const BattlePointInfo = record({ battleID: int32, posX: int16, posY: int16 });
export const CG_BATTLE_QUERY = sent(77);
/**
 * hangTime and hangLeftTime add up to the full capacity: 3600 gathered with 39600 still fitting
 * makes 43200 seconds, or 12 hours. The sweep dot compares two counts: sweepRedCnt 3 shows it at
 * sweepCnt 2 and hides it at 3. classicLockText doubles as the lock itself, so test it for
 * emptiness before opening the classic mode.
 */
export const GC_BATTLE_QUERY = received(633, {
  battleId: int32,
  maxBattleId: int32,
  needLv: int16, // for the boss fight
  chapter: text,
  mapId: int32,
  points: list('BattlePointInfo'),
  hangTime: int32, // idle seconds gathered
  hangLeftTime: int32, // idle seconds that still fit
  sweepCnt: int8,
  sweepMaxCnt: int8,
  sweepRedCnt: int8, // red dot while above `sweepCnt`
  passRewardRed: int8,
  extraRewards: list('BattleExtraRewardInfo'),
  xushang: int32,
  xushangMax: int32,
  unused: int8,
  unused2: int8,
  classicLockText: text, // empty when open
  classicIsNew: int8,
  classicRed: int8,
});

/**
 * Rates come as pairs of old and new, so the rise needs no remembered value: 120 and 150 give a
 * gain of 30.
 */
export const GC_BATTLE_REWARD_UP = received(380, {
  exp: 'ItemInfo',
  jinbi: 'ItemInfo',
  yinghun: 'ItemInfo',
  oldExpRate: int32,
  newExpRate: int32,
  oldJinbiRate: int32,
  newJinbiRate: int32,
  oldYinghunRate: int32,
  newYinghunRate: int32,
});

export const CG_BATTLE_TONGGUAN_REWARD_GET = sent(78, { index: int32 });

/**
 * index is what CG_BATTLE_TONGGUAN_REWARD_GET sends back to claim a reward, so use this field and
 * not the position in the list.
 */
export const TongguanRewardInfo = record({ reward: list('ItemInfo'), status: int8, levelName: text, index: int32 });
export const CG_BATTLE_TONGGUAN_REWARD_QUERY = sent(79);
export const GC_BATTLE_TONGGUAN_REWARD_QUERY = received(634, {
  rewards: list('TongguanRewardInfo'),
  battleId: int32,
});

/**
 * zhandouli is an int16 here and ends at 32767, while other messages give it an int32 or a
 * float64. Larger values do not fit this record.
 */
export const ShenmoGridInfo = record({ gidID: int8, zhandouli: int16, body: int32 });
export const ShenmoSideInfo = record({ side: int8, maxGrid: int8, nowGridList: list('ShenmoGridInfo') });
/**
 * mapId is an int8 here, as in ShenmoMapInfo, but an int32 in CG_SHENMOHUANJING_QUERY. An id from
 * the map list fits both.
 */
export const CG_SHENMOHUANJING_COPY_DO = sent(1544, { mapId: int8 });
export const GC_SHENMOHUANJING_COPY_DO = received(1548, {
  unused: int8,
  stage: int8,
  sides: list('ShenmoSideInfo'),
  unused2: int8,
});

export const CG_SHENMOHUANJING_COPY_FIGHT = sent(1545, { side: int32, gridId: int32 });
/**
 * A cell is named by side and gridId together, since the grids are listed per side in
 * ShenmoSideInfo.
 */
export const GC_SHENMOHUANJING_COPY_FIGHT = received(1549, { side: int8, gridId: int8 });
export const GC_SHENMOHUANJING_COPY_GRID_SHOW = received(1550, { side: int8, grid: 'ShenmoGridInfo' });

/** Empty when the game is lost. */
export const GC_SHENMOHUANJING_COPY_ISWIN = received(1551, { rewards: list('ItemInfo') });

export const ShenmoMapInfo = record({ mapID: int8, name: text });
export const CG_SHENMOHUANJING_MAIN = sent(1546);
export const GC_SHENMOHUANJING_MAIN = received(1552, { maps: list('ShenmoMapInfo') });

export const CG_SHENMOHUANJING_QUERY = sent(1547, { mapId: int32 });
/**
 * stage is read against stageCnt: 2 of 5 gives the place within the map named by mapId.
 */
export const GC_SHENMOHUANJING_QUERY = received(1553, {
  mapId: int8,
  unused: int32,
  stageCnt: int8,
  stage: int8,
});
