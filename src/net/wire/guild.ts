// The guild: members, tasks, skills, technology and the workshop.
import { float64, int8, int16, int32, list, received, record, sent, text, written } from './schema';

/**
 * Carries the player's dealings with a guild, from founding, joining and managing it to its boss,
 * workshop, skills and technology. GC_UNION_QUERY gives the full picture of members, guild record
 * and red dots, and smaller replies then replace parts of it. Guild names, notices, declarations,
 * searches and mails are `written`, while ids and the game's own strings are `text`, so keep that
 * split for new fields. Several actions have no reply of their own name, so code that waits for an
 * answer must know which message brings it.
 */
export const CG_CLOSE_PAGE = sent(105);
/**
 * The six dots are the same ones, in the same order, that end GC_UNION_QUERY, so both messages can
 * feed one piece of state; a dot added to one should be considered for the other.
 */
export const GC_CLOSE_PAGE = received(662, {
  millDot: int8,
  unionWarDot: int8,
  ectypeDot: int8,
  taskDot: int8,
  unionTerrDot: int8,
  redBagDot: int8,
});

export const CG_TILI_TIME = sent(454);
export const GC_TILI_TIME = received(1005, { unused: int32 });

export const CG_UNION_AGREE_JOIN = sent(458, { uuid: text, unionUuid: text, isAgree: int32 });
/**
 * Brings members, not applications, so a list of applicants taken from GC_UNION_APPLY_MSG is not
 * updated by it.
 */
export const GC_UNION_AGREE_JOIN_UPDATE_MEMBER = received(1010, { members: list('UnionMemberInfo') });

export const CG_UNION_APPLY_JOIN = sent(459, { unionUuid: text });
export const GC_UNION_APPLY_JOIN = received(852);
export const UnionApplyInfo = record({ roleBase: 'RoleBaseInfo', flag: int8 });
export const CG_UNION_APPLY_MSG = sent(460);
export const GC_UNION_APPLY_MSG = received(1011, { applies: list('UnionApplyInfo') });

/**
 * Check `maxExp` before dividing by it: 300 of 1200 is a quarter of the bar, but at the highest
 * level the divisor is 0. The record is shared by the guild query, the sign-in reply, the change
 * reply and the recommendations.
 */
export const UnionInfo = record({
  unionIdentity: text,
  unionUuid: text,
  name: written,
  lv: int8,
  curCnt: int8,
  maxCnt: int8,
  bannerID: int32,
  notice: written,
  exp: int32,
  maxExp: int32, // 0 at the highest level
});
/**
 * Notice text and banner travel together, so changing one of them means sending the current value
 * of the other as well.
 */
export const CG_UNION_CHANGE_MSG = sent(461, { declaration: written, bannerId: int32 });
export const GC_UNION_CHANGE_MSG = received(1012, { union: 'UnionInfo' });

export const CG_UNION_CHANGE_NAME = sent(462, { name: written });

export const CG_UNION_COPY_BUY_CNT = sent(1204, { count: int32 });
/**
 * Repeats the two fight counts of GC_UNION_COPY_QUERY, so a purchase can be shown without asking
 * for the boss again.
 */
export const GC_UNION_COPY_BUY_CNT = received(1206, { curFightCnt: int32, maxFightCnt: int32 });

export const CG_UNION_COPY_BUY_QUERY = sent(1205);
/**
 * `prices` is indexed by purchases already made: with `boughtCnt` 2 the next one costs
 * `prices[2]`, and buying two at once costs `prices[2]` plus `prices[3]`. Once `boughtCnt` reaches
 * `maxCnt` there is no next price to look up.
 */
export const GC_UNION_COPY_BUY_QUERY = received(1207, {
  itemId: int32,
  prices: list(int32), // one for each purchase of the day
  boughtCnt: int16,
  maxCnt: int16,
});

export const UnionCopyRewardInfo = record({ reward: list('ItemInfo') });
export const UnionCopyDamageInfo = record({ roleBase: 'RoleBaseInfo', damage: float64, reward: list('ItemInfo') });
export const CG_UNION_COPY_QUERY = sent(1202);
/**
 * Health and damage are float64 because they may pass 2147483647, the top of int32. Whole numbers
 * stay exact in it up to 2 to the power of 53.
 */
export const GC_UNION_COPY_QUERY = received(1203, {
  lv: int32,
  combatLv: int32,
  isHuanJin: int8,
  bossName: text,
  bossBody: text,
  bossHead: int32,
  isDie: int8,
  curHp: float64,
  maxHp: float64,
  comEff: float64,
  reward: list('ItemInfo'),
  dailyReward: list('ItemInfo'),
  rankReward: list('UnionCopyRewardInfo'),
  rankList: list('UnionCopyDamageInfo'),
  curFightCnt: int32,
  maxFightCnt: int32,
});

export const CG_UNION_CREATE = sent(464, { name: written, bannerId: int32, declaration: written });
export const CG_UNION_DAILY_TASK_GET_REWARD = sent(465, { taskId: int32 });

export const UnionDailyTaskInfo = record({
  reward: list('ItemInfo'),
  needCnt: int32,
  nowCnt: int32,
  state: int8,
  id: int8,
  desc: text,
  panelID: int32,
  needLv: int8,
});
export const CG_UNION_DAILY_TASK_QUERY = sent(466);
/**
 * `summary` uses the same record as the tasks but stands outside the list, so loops over `tasks`
 * do not meet it.
 */
export const GC_UNION_DAILY_TASK_QUERY = received(1014, {
  tasks: list('UnionDailyTaskInfo'),
  summary: 'UnionDailyTaskInfo',
  unused: int32,
});

export const CG_UNION_DISMISS = sent(467);

export const GC_UNION_ECTYPE_REWARD = received(1017, {
  result: int8, // 1 the boss is dead
  hurt: float64,
  items: list('ItemInfo'),
});

/**
 * Has no reply of its own name: the guilds found arrive in GC_UNION_RECOMMEND with `type` 2.
 */
export const CG_UNION_FIND = sent(470, { search: written });

export const UnionLogInfo = record({ logMsg: text });
export const CG_UNION_GET_LOG = sent(471);
export const GC_UNION_GET_LOG = received(1018, { logs: list('UnionLogInfo') });

export const CG_UNION_IMPEACH = sent(1494);

export const CG_UNION_LEAVE = sent(472);
export const GC_UNION_LEAVE = received(1019);

export const CG_UNION_LING_DI_BOSS_QUERY = sent(473);
export const GC_UNION_LING_DI_BOSS_QUERY = received(1020, {
  heros: list('HeroBriefInfo'),
  rewards: list('ItemInfo'),
});

export const CG_UNION_LING_DI_QUERY = sent(475);
export const GC_UNION_LING_DI_QUERY = received(1021, {
  progress: int16,
  target: int16,
  unlockLv: int8,
  body: text,
});

export const CG_UNION_MAIL = sent(476, { content: written });
export const GC_UNION_MAIL = received(1022, { result: int8 });

/**
 * One message covers three actions on the member in `uuid`. Op 2 works both ways and does not say
 * which is meant, so the result depends on the member's post at that moment.
 */
export const CG_UNION_MEMBER_MAN = sent(477, {
  op: int32, // 1 expel, 2 make or unmake an officer, 3 hand over the lead
  uuid: text,
});

export const CG_UNION_MILL_DONATE = sent(479, { count: int32 }); // 1 or 10
export const GC_UNION_MILL_DONATE = received(1024, { result: int8 }); // 1 done

/**
 * `taskLeftTime` mixes a countdown with a marker: test for 70000 first, or a task that has not
 * started looks like a running one. The marker is also why the field cannot be int16, which ends
 * at 32767. `needTime` is in hours, so do not compare the two directly.
 */
export const UnionMillTaskInfo = record({
  taskId: int8,
  taskStar: int8,
  taskReward: list('ItemInfo'),
  taskUp: int8,
  taskUpNeed: int32,
  taskLeftTime: int32, // 70000 not started, 0 done
  needTime: int32, // hours
});
export const UnionMillDonorInfo = record({ roleBase: 'RoleBaseInfo', donations: float64, post: int32 });
/**
 * A `needDonate` of 0 means nothing more to reach, so do not divide by it. `taskOdds` is an
 * increase and not a chance: 20 turns an output of 100 into 120.
 */
export const UnionMillLevelInfo = record({
  lv: int8,
  taskCnt: int8,
  donations: float64,
  needDonate: float64, // 0 at the highest level
  taskOdds: int8, // more output, percent
});
export const CG_UNION_MILL_QUERY = sent(480);
/**
 * `levels` has one entry at the highest level and two below it, so check the length before reading
 * `levels[1]`.
 */
export const GC_UNION_MILL_QUERY = received(1025, {
  tasks: list('UnionMillTaskInfo'),
  leftTime: int32, // seconds until the next tasks
  donors: list('UnionMillDonorInfo'),
  levels: list('UnionMillLevelInfo'), // this level, then the next if there is one
});

export const CG_UNION_MILL_SUBMIT = sent(481, { taskId: int32 });
export const GC_UNION_MILL_SUBMIT = received(1026, { items: list('ItemInfo') });
export const CG_UNION_MILL_TASK_GET = sent(482);
export const GC_UNION_MILL_TASK_GET = received(1027, { tasks: list('UnionMillTaskInfo') });
export const CG_UNION_MILL_TASK_UP = sent(483, { taskId: int32 });
/**
 * Returns the one changed task, to be put in place of the entry with the same `taskId`;
 * GC_UNION_MILL_TASK_GET brings a list instead.
 */
export const GC_UNION_MILL_TASK_UP = received(1028, { task: 'UnionMillTaskInfo' });

export const GC_UNION_MSG = received(1029, {
  unionIdentity: text,
  unused: text,
  unionName: written,
  unused2: int8,
});

/**
 * Takes no uuid, so it cannot single out an applicant; CG_UNION_AGREE_JOIN with its `isAgree` does
 * that.
 */
export const CG_UNION_ONE_KEY_DISAGREE = sent(485);

export const CG_UNION_QUERY = sent(486);
export const GC_UNION_QUERY = received(1031, {
  post: int8,
  members: list('UnionMemberInfo'),
  union: 'UnionInfo',
  signIn: int32,
  hasApply: int8,
  millDot: int8,
  unionWarDot: int8,
  ectypeDot: int8,
  taskDot: int8,
  unionTerrDot: int8,
  redBagDot: int8,
});

/** For players without a guild; type 2 answers a search. */
export const GC_UNION_RECOMMEND = received(1032, { type: int8, unions: list('UnionInfo') });

export const CG_UNION_RECRUIT = sent(487, { content: written });

export const CG_UNION_SIGN_IN = sent(488);
/**
 * Sends the whole guild record again with the new `signIn`, so both can overwrite what
 * GC_UNION_QUERY gave.
 */
export const GC_UNION_SIGN_IN = received(1033, {
  union: 'UnionInfo',
  signIn: int32,
  reward: 'ItemInfo',
});

export const UnionSkillInfo = record({
  job: int8,
  icon: int32,
  maxLv: int16,
  lv: int16,
  exp: int8,
  maxExp: int8,
  items: list('ItemInfo'),
  attrs: list('AttrInfo'),
  nextAttr: list('AttrInfo'),
});
export const CG_UNION_SKILL_DO = sent(1766, { job: int8 });
/**
 * Holds one skill, which replaces the entry with the same `job` in the list from
 * GC_UNION_SKILL_QUERY. The reset reply has the same shape.
 */
export const GC_UNION_SKILL_DO = received(1831, { skill: 'UnionSkillInfo' });

export const CG_UNION_SKILL_QUERY = sent(1767);
export const GC_UNION_SKILL_QUERY = received(1832, { skills: list('UnionSkillInfo') });
export const CG_UNION_SKILL_RESET = sent(1768, { job: int8 });
export const GC_UNION_SKILL_RESET = received(1833, { skill: 'UnionSkillInfo' });
/**
 * Asks what a reset costs and gives back, so that both can be shown before CG_UNION_SKILL_RESET is
 * sent.
 */
export const CG_UNION_SKILL_RESET_QUERY = sent(1769, { job: int8 });
export const GC_UNION_SKILL_RESET_QUERY = received(1834, { price: int32, returned: list('ItemInfo') });

export const CG_UNION_TASK_START = sent(489, { taskId: int8 });
export const GC_UNION_TASK_START = received(1034, { task: 'UnionMillTaskInfo' });

export const CG_UNION_TECHNOLOGY_LV_UP = sent(490, { job: int8, tier: int8 });
export const GC_UNION_TECHNOLOGY_LV_UP = received(1035, { job: int8, tier: int8 });

export const UnionTechnologyAttrInfo = record({
  techType: int32, // attribute key
  incre: int32,
  name: text,
});
/**
 * `canLvUp` is not a yes or no: 2 marks the highest level, and a plain truth test would take it
 * for permission. `lvUpNeed` is read by position, gold at index 0 and guild coins at index 1, so
 * its order matters.
 */
export const UnionTechnologyInfo = record({
  lv: int8,
  maxLV: int8,
  canLvUp: int8, // 2 at the highest level
  tier: int8,
  techMsgNext: list('UnionTechnologyAttrInfo'),
  name: text,
  lvUpNeed: list('ItemInfo'), // gold, then guild coins
  techMsg: list('UnionTechnologyAttrInfo'),
});
export const CG_UNION_TECHNOLOGY_QUERY = sent(491, { job: int8 });
/**
 * Does not repeat the `job` of the request, and the technologies hold just a `tier`, so the asker
 * has to remember which job it asked about.
 */
export const GC_UNION_TECHNOLOGY_QUERY = received(1036, {
  technologies: list('UnionTechnologyInfo'),
  resetCost: 'ItemInfo',
});

export const CG_UNION_TECHNOLOGY_RESET = sent(492, { job: int8 });
export const GC_UNION_TECHNOLOGY_RESET = received(1037, { unused: int8 });
