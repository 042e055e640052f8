// Limited hero summons.
import { int16, int32, list, received, record, sent, text } from './schema';

/**
 * The hero is chosen per activity, so both ids are needed.
 */
export const CG_ABS_ACT_SUMMON_ELITE_CHOOSE = sent(1715, { activityId: int32, heroId: int32 });

export const SummonEliteRuleInfo = record({ str: text });
export const CG_ABS_ACT_SUMMON_ELITE_DETAIL_QUERY = sent(42, { activityId: int32 });
export const GC_ABS_ACT_SUMMON_ELITE_DETAIL_QUERY = received(603, {
  heros: list('HeroBriefInfo'),
  rules: list('SummonEliteRuleInfo'),
  unused: int32,
  unused2: int32,
  unused3: list(int32),
});

/**
 * `kind` is a code and not a number of draws: ten draws are sent as 2. It matches the order of
 * `costs` in the query answer, where kind 1 pays the first entry and kind 2 the second.
 */
export const CG_ABS_ACT_SUMMON_ELITE_DRAW = sent(12, {
  activityId: int32,
  kind: int32, // 1 one draw, 2 ten draws
});

/**
 * No `activityId` comes with this answer, unlike `GC_ABS_ACT_SUMMON_WIN_SCORE_QUERY`, which names
 * its own.
 */
export const GC_ABS_ACT_SUMMON_ELITE_QUERY = received(604, {
  leftTime: int32,
  unused: int16,
  freeTime: int32, // seconds until the free draw
  leftCnt: int16, // draws until the hero is sure
  heros: list('HeroBriefInfo'),
  costs: list('ItemInfo'), // for one draw, for ten
  zuanshi: list(int16),
  unused2: int32,
  unused3: list(int32),
});

export const CG_ABS_ACT_SUMMON_ELITE_XINYI = sent(1716, { activityId: int32 });
/**
 * `newHeroIds` holds bare ids, to be looked up among full hero entries such as those in `heros`.
 */
export const GC_ABS_ACT_SUMMON_ELITE_XINYI = received(1787, {
  unused: int32,
  heros: list('HeroBriefInfo'),
  unused2: int32,
  newHeroIds: list(int32),
});

export const GC_ABS_ACT_SUMMON_WIN_SCORE_QUERY = received(605, {
  leftTime: int32,
  activityId: int32,
  panelId: int32,
  ad: int32,
  targets: list('AbsActTargetInfo'),
});

export const SummonElitePopoutInfo = record({ leftTime: int32, body: text, panelID: int32 });
export const GC_SUMMON_ELITE_POPOUT = received(1563, { popouts: list('SummonElitePopoutInfo') });
