// Limited hero summons.
import { int16, int32, list, received, record, sent, text } from './schema';

export const CG_ABS_ACT_SUMMON_ELITE_CHOOSE = sent(1715, { activityId: int32, entryId: int32 });
export const CG_ABS_ACT_SUMMON_ELITE_DETAIL_QUERY = sent(42, { activityId: int32 });

export const SummonEliteRuleInfo = record({ str: text });
export const GC_ABS_ACT_SUMMON_ELITE_DETAIL_QUERY = received(603, 'ActivityHandler', {
  heros: list('HeroBriefInfo'),
  summonEliteRules: list('SummonEliteRuleInfo'),
  value: int32,
  value2: int32,
  values: list(int32),
});
export const CG_ABS_ACT_SUMMON_ELITE_DRAW = sent(12, { value: int32, value2: int32 });
export const GC_ABS_ACT_SUMMON_ELITE_QUERY = received(604, 'ActivityHandler', {
  value: int32,
  value2: int16,
  value3: int32,
  value4: int16,
  heros: list('HeroBriefInfo'),
  items: list('ItemInfo'),
  values: list(int16),
  value5: int32,
  values2: list(int32),
});
export const CG_ABS_ACT_SUMMON_ELITE_XINYI = sent(1716, { activityId: int32 });
export const GC_ABS_ACT_SUMMON_ELITE_XINYI = received(1787, 'ActivityHandler', {
  value: int32,
  heros: list('HeroBriefInfo'),
  value2: int32,
  values: list(int32),
});
export const GC_ABS_ACT_SUMMON_WIN_SCORE_QUERY = received(605, 'ActivityHandler', {
  value: int32,
  value2: int32,
  value3: int32,
  value4: int32,
  absActTargets: list('AbsActTargetInfo'),
});

export const SummonElitePopoutInfo = record({ leftTime: int32, body: text, panelID: int32 });
export const GC_SUMMON_ELITE_POPOUT = received(1563, 'ActivityHandler', {
  summonElitePopouts: list('SummonElitePopoutInfo'),
});
