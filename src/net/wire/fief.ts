// The fief: buildings, treasure and expeditions.
import { int8, int32, list, received, record, sent, text, written } from './schema';

export const CG_GARDEN_BUILD = sent(195, { itemId: int32, buildType: int32, place: int32 });
/**
 * This answer has no fields: its arrival is the whole message, and the new state of the place has
 * to come from another one, such as `GC_GARDEN_QUERY`.
 */
export const GC_GARDEN_BUILD = received(743);

export const FiefBuildInfo = record({
  id: int32,
  type: int8,
  name: text,
  body: int32,
  have: int8,
  max: int32,
  change: int8,
  desc: text,
  need: list('ItemInfo'),
});
/**
 * The whole choice for one `buildType` is asked for at once; each entry of the answer lists what
 * it needs in `need`.
 */
export const CG_GARDEN_BUILD_INFO = sent(196, { buildType: int32 });
export const GC_GARDEN_BUILD_INFO = received(744, { buildType: int8, builds: list('FiefBuildInfo') });

export const FiefBuildAttrInfo = record({ name: text, num: int32, time: int32 });
export const CG_GARDEN_BUILD_UP_INFO = sent(197, { buildType: int32, index: int32 });
/**
 * `buildType` comes back but `index` does not, so two buildings of the same type cannot be told
 * apart by the request's own key. Keep the index that was asked for.
 */
export const GC_GARDEN_BUILD_UP_INFO = received(745, {
  unused: int8,
  buildType: int8,
  unused2: int8,
  needCityLv: int8,
  outputId: int32,
  output: int32,
  maxOutput: int32,
  body: int32,
  unused3: int8,
  attrs: list('FiefBuildAttrInfo'),
  nextAttrs: list('FiefBuildAttrInfo'),
  materials: list('ItemInfo'),
});

/**
 * The purchase sends neither amount nor price. What it costs and what it gives is known only from
 * the answer to `CG_GARDEN_BUY_VIOLET_QUERY`.
 */
export const CG_GARDEN_BUY_VIOLET = sent(198);
export const CG_GARDEN_BUY_VIOLET_QUERY = sent(199);
export const GC_GARDEN_BUY_VIOLET_QUERY = received(746, { price: int32, item: 'ItemInfo' });

/**
 * Serves both the monsters of a single city and the bandit king in `GC_GARDEN_COPY`, so a change
 * here touches both.
 */
export const FiefMonsterHpInfo = record({ hp: int32, maxHp: int32 });
export const FiefExpeditionCityInfo = record({
  index: int8,
  time: int32,
  type: int8,
  state: int8,
  monsterHp: 'FiefMonsterHpInfo',
});
export const CG_GARDEN_COPY = sent(200);
export const GC_GARDEN_COPY = received(747, {
  kingTime: int32, // seconds until the bandit king returns
  hasKing: int32,
  cities: list('FiefExpeditionCityInfo'),
  kingHp: 'FiefMonsterHpInfo',
});

export const CG_GARDEN_COPY_INFO = sent(201, { kind: int32, index: int32 });
/**
 * `kind` and `index` are both returned, so this answer can be matched to its request. Certain and
 * merely possible rewards stay in separate lists and should not be added up.
 */
export const GC_GARDEN_COPY_INFO = received(748, {
  heros: list('HeroBriefInfo'),
  kind: int8,
  rewards: list('ItemInfo'),
  probableRewards: list('ItemInfo'),
  leftTime: int32,
  index: int32,
  leftHelpCnt: int8,
  maxHelpCnt: int8,
  loseCnt: int8,
});

export const CG_GARDEN_DEL_BULID = sent(203, { buildType: int32, index: int32 });

/**
 * Both sides are strings, so these lines are for display; numbers to reckon with are in
 * `FiefBuildAttrInfo`.
 */
export const FiefAttrTextInfo = record({ key: text, val: text });
export const CG_GARDEN_GET_ALL_BUILD_ATTR = sent(204);
export const GC_GARDEN_GET_ALL_BUILD_ATTR = received(750, { lines: list('FiefAttrTextInfo') });
/**
 * Without fields this covers no particular building, whereas `CG_GARDEN_GET_OUTPUT` names one by
 * `buildType` and `index`.
 */
export const CG_GARDEN_GET_ALL_OUT = sent(205);
export const CG_GARDEN_GET_ONEKEY = sent(795);
export const CG_GARDEN_GET_OUTPUT = sent(206, { buildType: int32, index: int32 });
export const CG_GARDEN_GET_TREASURE = sent(207, { index: int32 });

export const CG_GARDEN_LV_UP = sent(208, { buildType: int32, index: int32 });
export const GC_GARDEN_LV_UP = received(751);
export const CG_GARDEN_LV_UP_CHECK = sent(1347);
/**
 * The only field is unused, so just the arrival of this answer tells the caller something.
 */
export const GC_GARDEN_LV_UP_CHECK = received(1348, { unused: list(int32) });

/**
 * `haveMax` is a flag in spite of its int32 type; do not read it as an amount. A place is
 * addressed in requests by its type and `index`, not by `id`.
 */
export const FiefPlaceInfo = record({
  id: int32,
  type: int32,
  name: text,
  bulidType: int32,
  index: int32,
  body: int32,
  change: int8,
  resource: int32,
  haveMax: int32, // the store is full
  needLv: int32,
  maxTime: int32,
  curTime: int32,
});
export const CG_GARDEN_QUERY = sent(209);
/**
 * The city is a single `FiefPlaceInfo` and the other places are lists of the same record, so one
 * reader can handle all three.
 */
export const GC_GARDEN_QUERY = received(752, {
  cityLv: int32,
  city: 'FiefPlaceInfo',
  functionPlaces: list('FiefPlaceInfo'),
  resourcePlaces: list('FiefPlaceInfo'),
  orderCnt: int32,
  expeditionRed: int8,
});

/**
 * `index` alone is ambiguous because own and captured ships come in separate lists. `side` 2 with
 * `index` 1 means the captured ship of that index, not the own one.
 */
export const CG_GARDEN_TREASURE_GET_RESOURCE = sent(211, {
  side: int8, // 1 own ship, 2 captured ship
  index: int8,
});

export const CG_GARDEN_TREASURE_GIVEUP_COPY = sent(212, { index: int8 });

/**
 * `attackTime` and `surTime` are both in seconds but run in opposite senses: the first is what
 * remains, the second what has been gathered. A `needLv` of 30 marks a slot still locked, so test
 * it against 0 before offering the slot.
 */
export const FiefExpeditionSlotInfo = record({
  index: int8,
  state: int8, // 1 while it is held
  attackTime: int32, // seconds left, then the result waits
  needLv: int32, // 0 once open
  enemyUuid: text,
  enemyIndex: int8,
  surTime: int32, // seconds of treasure gathered
});
export const CG_GARDEN_TREASURE_QUERY = sent(213);
export const GC_GARDEN_TREASURE_QUERY = received(753, {
  ownShips: list('FiefExpeditionSlotInfo'),
  capturedShips: list('FiefExpeditionSlotInfo'),
});

export const CG_GARDEN_TREASURE_TARGET_COPY = sent(214, { uuid: text, index: int32 });
/**
 * Holder and owner are separate roles, each with its own banner and union name, because a ship can
 * be captured. `isOwnHold` and `isOwnShip` are therefore independent questions: a player's own
 * ship may be in another's hands. The requested `uuid` is not a field of its own here.
 */
export const GC_GARDEN_TREASURE_TARGET_COPY = received(754, {
  index: int8,
  isHeld: int8,
  holder: 'RoleBaseInfo',
  owner: 'RoleBaseInfo',
  holderBannerId: int32,
  holderUnionName: written,
  ownerBannerId: int32,
  ownerUnionName: written,
  attackTime: int32, // seconds until an attack is possible
  isOwnHold: int32,
  heros: list('HeroBriefInfo'),
  rewards: list('ItemInfo'),
  probableRewards: list('ItemInfo'),
  isOwnShip: int32,
  leftTime: int32,
});

export const CG_GARDEN_TREASURE_TARGET_FIND = sent(215);

/**
 * Each ship brings its own `roleBase`, beside the single `role` of the answer that lists the
 * ships; do not take one for the other.
 */
export const FiefExpeditionTargetInfo = record({
  index: int8,
  state: int8,
  roleBase: 'RoleBaseInfo',
  attackTime: int32, // seconds left
  unionBannerID: int32,
  unionName: written,
});
export const CG_GARDEN_TREASURE_TARGET_ONE = sent(216, { uuid: text });
export const GC_GARDEN_TREASURE_TARGET_ONE = received(755, {
  ships: list('FiefExpeditionTargetInfo'),
  role: 'RoleBaseInfo',
});

export const CG_GARDEN_TREASURE_TARGET_QUERY = sent(217);
/**
 * `leftTime` applies to the search as a whole and not to a player in `roles`, so one countdown is
 * enough.
 */
export const GC_GARDEN_TREASURE_TARGET_QUERY = received(756, {
  roles: list('RoleBaseInfo'),
  leftTime: int32, // seconds until the next search
});
