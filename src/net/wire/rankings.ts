// Rankings.
import { int8, int16, int32, list, received, record, sent, text, written } from './schema';

/**
 * Lists its hero fields itself instead of carrying a `HeroBriefInfo`; `star`, `camp` and `job` are
 * int32 here and int8 there, so the two layouts can't be swapped.
 */
export const BillboardHeroInfo = record({
  rank: int32,
  roleBase: 'RoleBaseInfo',
  srvIndex: int32,
  srvName: text,
  id: int32,
  index: int32,
  head: int32,
  camp: int32,
  job: int32,
  star: int32,
  lv: int32,
  uuid: text,
  quality: int32,
  zhandouli: int32,
});
export const CG_BILLBOARD_HERO_QUERY = sent(80, { camp: int32 });
/**
 * `ownRank` is inline and arrives even if the player has no hero in the ranking.
 */
export const GC_BILLBOARD_HERO_QUERY = received(635, {
  ranks: list('BillboardHeroInfo'),
  ownRank: 'BillboardHeroInfo',
});

export const BillboardEntryInfo = record({
  rank: int32, // 0 for not ranked
  roleBase: 'RoleBaseInfo',
  arg: int32, // what the ranking counts, in some a timestamp
  name: written,
  svrName: text,
});
/**
 * A wrapper is needed because a list can only hold a type word or a record name, not another list.
 * The player's own place is a group as well, and may be empty.
 */
export const BillboardGroupInfo = record({ group: list('BillboardEntryInfo') });
/**
 * `type` goes out as an int32 and returns as an int16, so it has to fit the smaller one.
 */
export const CG_BILLBOARD_QUERY = sent(81, { type: int32 });
/** Comes in several pieces; `isEnd` marks the last. */
export const GC_BILLBOARD_QUERY = received(636, {
  type: int16,
  ranks: list('BillboardGroupInfo'),
  ownRank: 'BillboardGroupInfo',
  isEnd: int8,
});
