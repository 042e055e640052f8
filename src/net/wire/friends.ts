// Friends and the friend boss.
import { int8, int16, int32, list, received, record, sent, text, written } from './schema';

/**
 * The two heart fields look in opposite directions: `getStatus` is about a heart to collect,
 * `giveStatus` about one already given. Sending a heart concerns only the second.
 */
export const FriendInfo = record({
  roleBase: 'RoleBaseInfo',
  online: int8,
  logoutSecond: int32,
  getStatus: int8, // a heart from this friend waits
  giveStatus: int8, // got today's heart
  isHaveBoss: int8,
  request: int8,
});
export const CG_FRIEND_ADD = sent(163, { uuid: text });
/**
 * The full entry comes along, so the friend can be put into a list without asking for
 * `CG_FRIEND_LIST` again.
 */
export const GC_FRIEND_ADD = received(712, { friend: 'FriendInfo' });

export const GC_FRIEND_ADD_NOTIFY = received(713, { friend: 'FriendInfo' });
/**
 * Only the `uuid` is given here, unlike the two messages above, so the rest of the entry has to be
 * known already.
 */
export const GC_FRIEND_ADD_OK = received(714, { uuid: text });
export const CG_FRIEND_AGREE = sent(164, { uuid: text });
export const CG_FRIEND_AGREE_ALL = sent(411);

export const FriendBossBoardInfo = record({ roleBase: 'RoleBaseInfo', hurt: int32 });
export const CG_FRIEND_BOSS_BOARD = sent(84, { uuid: text });
export const GC_FRIEND_BOSS_BOARD = received(312, {
  unused: text,
  ranks: list('FriendBossBoardInfo'),
});

export const CG_FRIEND_BOSS_QUERY = sent(166);
/**
 * Two separate countdowns: `leftTime` belongs to the next point of `tili`, `searchTime` to the
 * next search. One running out says nothing about the other.
 */
export const GC_FRIEND_BOSS_QUERY = received(715, {
  tili: int16,
  leftTime: int32, // seconds until the next point
  searchTime: int32, // seconds until the next search
});

/**
 * One entry covers a band from `lvMin` to `lvMax`, so look a level up by range and not by
 * equality.
 */
export const FriendBossRewardInfo = record({ lvMin: int32, lvMax: int32, itemList: list('ItemInfo') });
export const CG_FRIEND_BOSS_REWARD_QUERY = sent(167);
export const GC_FRIEND_BOSS_REWARD_QUERY = received(716, {
  leftTime: int32,
  rewards: list('FriendBossRewardInfo'),
});

export const CG_FRIEND_BOSS_SEARCH = sent(168);

/**
 * The boss is found through a player's `uuid`, and the answer repeats it, so replies for different
 * friends can be kept apart.
 */
export const CG_FRIEND_BOSS_STATUS = sent(85, { uuid: text });
/** The monsters' hit points add up to the boss's. */
export const GC_FRIEND_BOSS_STATUS = received(321, {
  uuid: text,
  rewards: list('ItemInfo'),
  monsters: list('HeroBriefInfo'),
  maxLv: int32,
});

export const GC_FRIEND_BOSS_SWEEP_RES = received(717, {
  rewards: list('ItemInfo'),
  unused: int32,
  unused2: int32,
  unused3: int32,
});

export const CG_FRIEND_DEL = sent(170, { uuid: text });
export const GC_FRIEND_DEL_NOTIFY = received(718, { uuid: text });

/**
 * The search term is `written`, while the other strings this file sends are `text`. Do not swap
 * the two when adding a field.
 */
export const CG_FRIEND_FIND = sent(171, { search: written });
export const GC_FRIEND_FIND = received(719, { friends: list('FriendInfo') });

export const CG_FRIEND_GETHEART = sent(172, { uuid: text });
export const GC_FRIEND_GET_ALL_HEART = received(720, { unused: int32 });
/**
 * Collects without naming a friend; `CG_FRIEND_GETHEART` takes the heart of one `uuid`.
 */
export const CG_FRIEND_HEARTONETOUCH = sent(173);

export const CG_FRIEND_LIST = sent(174);
export const GC_FRIEND_LIST = received(721, { friends: list('FriendInfo') });

export const CG_FRIEND_RECOMMEND_LIST = sent(175);
/**
 * Recommendations, search results, requests and friends all use `FriendInfo`, so the message
 * number decides which list an entry belongs to.
 */
export const GC_FRIEND_RECOMMEND_LIST = received(722, { friends: list('FriendInfo') });
export const CG_FRIEND_RECOMMEND_REFRESH = sent(647);
export const CG_FRIEND_REFUSE = sent(176, { uuid: text });

/** The player's own uuid. */
export const CG_FRIEND_REFUSE_ALL = sent(177, { uuid: text });

export const CG_FRIEND_REQUEST_ALL = sent(646);
export const GC_FRIEND_REQUEST_DEL = received(723, { uuid: text });
export const CG_FRIEND_REQUEST_LIST = sent(178);
export const GC_FRIEND_REQUEST_LIST = received(724, { friends: list('FriendInfo') });

export const GC_FRIEND_SEARCHR_ITEM = received(725, { item: 'ItemInfo' });
export const CG_FRIEND_SENDHEART = sent(179, { uuid: text });
/**
 * Brings a whole entry, so replace the old one, found through its `roleBase`, instead of merging
 * single fields.
 */
export const GC_FRIEND_UPDATE = received(726, { friend: 'FriendInfo' });
