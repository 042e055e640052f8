// Comments on heroes and their best players.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const HeroStrategyHeadInfo = record({ icon: int32, weightLv: int8, name: text });
/**
 * The entries of `power` have no keys, so their order is their meaning.
 */
export const HeroStrategyPowerInfo = record({ power: list(int8), totalPoint: int16, dingwei: text });
export const HeroStrategyHeroInfo = record({ id: int32, icon: int32, lv: int32, camp: int8, star: int8 });
export const HeroStrategyPlayerInfo = record({
  heroInfo: 'HeroStrategyHeroInfo',
  player: 'RoleBaseInfo',
  heroIndex: int32,
  svrName: text,
  zhandouli: int32,
});
/**
 * There is a `heroId` but no `heroIndex`: the question concerns a kind of hero, not one copy in
 * the player's store.
 */
export const CG_HERO_STRATEGY_QUERY = sent(245, { heroId: int32 });
/**
 * Three placeholders sit between `players` and `hero`. Keep them declared, since the fields after
 * them follow in this order.
 */
export const GC_HERO_STRATEGY_QUERY = received(788, {
  head: 'HeroStrategyHeadInfo',
  power: 'HeroStrategyPowerInfo',
  players: list('HeroStrategyPlayerInfo'),
  unused: text,
  unused2: int32,
  unused3: int32,
  hero: 'HeroBriefInfo',
  dynamic: 'HeroDynamicInfo',
  fixed: 'HeroStaticInfo',
});
