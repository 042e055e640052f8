// The fog war.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * `rank` is carried in the entry itself, so a reader need not derive it from the position in the
 * list.
 */
export const HerowarRankInfo = record({ rank: int16, hero: 'HeroBriefInfo', totalFight: int32, winRate: int32 });
export const CG_HEROWAR_BOARD = sent(1503);
export const GC_HEROWAR_BOARD = received(1516, { ranks: list('HerowarRankInfo'), unused: int8 });

/**
 * Boxes are counted from one: box 8 is at position 7 of a zero-based array.
 */
export const CG_HEROWAR_BOX_GET = sent(1504, { box: int8 }); // 1 to 8
export const GC_HEROWAR_BOX_GET = received(1517, { box: int8 });

/**
 * Fighters and bench arrive as separate lists, the same split that `CG_HEROWAR_CHANGE_BUZHEN`
 * sends back as ids. Pets are reported here but are not part of that request.
 */
export const GC_HEROWAR_BUZHEN = received(1518, {
  heros: list('HeroBriefInfo'),
  benchHeros: list('HeroBriefInfo'),
  pets: list('PetInfo'),
});

/**
 * The lists keep their length, and position carries meaning. With only hero 15 on the bench, send
 * [15, 0] and not [15].
 */
export const CG_HEROWAR_CHANGE_BUZHEN = sent(1505, {
  heroIds: list(int32), // six, in slot order
  benchIds: list(int32), // two, 0 for none
});

/** One of the two is 0. */
export const CG_HEROWAR_CHOOSE_HERO_DO = sent(1506, { heroId: int32, petId: int32 });

/**
 * Ask this first to learn the candidates: a hero taken from the answer goes out as `heroId` with
 * `petId` 0, a pet the other way round.
 */
export const CG_HEROWAR_CHOOSE_HERO_QUERY = sent(1507);
export const GC_HEROWAR_CHOOSE_HERO_QUERY = received(1519, {
  heros: list('HeroBriefInfo'),
  pets: list('PetInfo'),
});

export const CG_HEROWAR_COMBAT_REPEAT = sent(1508, { videoId: text });

export const CG_HEROWAR_HEROS_DYNAMIC_QUERY = sent(1509, { heroId: int32 });
export const GC_HEROWAR_HEROS_DYNAMIC_QUERY = received(1520, {
  hero: 'HeroBriefInfo',
  dynamic: 'HeroDynamicInfo',
  fixed: 'HeroStaticInfo',
});

/**
 * `beiMoBai` is a total over all players, while `isMoBai` tells whether this player is already
 * among them.
 */
export const HerowarTopHeroInfo = record({
  hero: 'HeroBriefInfo',
  totalWin: int32,
  beiMoBai: int32, // times worshipped
  isMoBai: int8, // by this player
});
export const CG_HEROWAR_HEROS_TOP3 = sent(1510);
export const GC_HEROWAR_HEROS_TOP3 = received(1521, { heros: list('HerowarTopHeroInfo') });

export const HerowarRoleInfo = record({ role: 'RoleBaseInfo', svrName: text });
export const CG_HEROWAR_MATCH_DO = sent(1511);
/**
 * `videoId` has the type that `CG_HEROWAR_COMBAT_REPEAT` takes, so keep it if the fight is to be
 * shown again.
 */
export const GC_HEROWAR_MATCH_DO = received(1522, { roles: list('HerowarRoleInfo'), videoId: text });

export const CG_HEROWAR_MATCH_ROLE = sent(1541);
/**
 * The two lineups are separate fields, so which side is the opponent's does not depend on the
 * order of `roles`.
 */
export const GC_HEROWAR_MATCH_ROLE = received(1542, {
  lineup: 'CombatPosDefendInfo',
  targetLineup: 'CombatPosDefendInfo',
  roles: list('HerowarRoleInfo'),
});

export const CG_HEROWAR_MOBAI = sent(1512, { place: int32 });
export const GC_HEROWAR_MOBAI = received(1523, { place: int32 });

/**
 * The replay is called `vestID` here but `videoId` in the match answer and in the repeat request.
 */
export const HerowarRecordInfo = record({
  ts: int32, // timestamp
  isWin: int8,
  target: 'HerowarRoleInfo',
  vestID: text, // replay
});
export const CG_HEROWAR_RECORD_QUERY = sent(1513, { kind: int32 }); // always 1
export const GC_HEROWAR_RECORD_QUERY = received(1524, { records: list('HerowarRecordInfo') });

export const GC_HEROWAR_REDS = received(1525, { dots: int8 });

/**
 * The entry has no box number, so its place in `boxes` is the only clue to which box it describes;
 * sorting or filtering the list loses that.
 */
export const HerowarWinRewardInfo = record({
  state: int8, // 1 can be opened
  items: list('ItemInfo'),
});
export const CG_HEROWAR_WINS_QUERY = sent(1514);
export const GC_HEROWAR_WINS_QUERY = received(1526, {
  boxes: list('HerowarWinRewardInfo'),
  winCnt: int8,
  loseCnt: int8,
  state: int8,
  role: 'HerowarRoleInfo',
  resetCost: list('ItemInfo'),
});

export const CG_HEROWAR_WINS_REVIVE_DO = sent(1515);
