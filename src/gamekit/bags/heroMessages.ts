import { Moment } from '../../base/moments';
import { condition } from '../../base/registers';
import { ReceiveOrder } from '../../net/receive';
import { type HeroDynamicInfo, receive } from '../../uikit/panel';
import { HeroBag } from './HeroBag';
import { HeroGear } from './HeroGear';
import { HeroWatch } from './HeroWatch';

export const HeroOrder = {
  /** Effects compare the new record with the old one, which the hero bag still has. */
  COMPARISON: 10,
  BAG: 20,
} as const;

/** The hero in the hero window has changed. Those without an order find the new record in the hero bag. */
export const heroChanged = new Moment<[dynamic: HeroDynamicInfo, index: number], typeof HeroOrder>();

heroChanged.add((dynamic, index) => HeroBag.GC_HERO_BAG_DYNAMIC(index, dynamic), HeroOrder.BAG);

/**
 * Heroes are made with the same message that awakens them. Who has asked for that says so, until all have heard the answer:
 * `makesHeroes.when((heroIndex) => question.open?.index === heroIndex)`
 */
export const makesHeroes = condition<[heroIndex: number]>();

receive(
  {
    GC_HERO_BAG_LIST: ({ heros: heroes, isFirst }) => HeroBag.GC_HERO_BAG_LIST(heroes, isFirst),
    GC_HERO_BAG_ADD: ({ hero }) => HeroBag.GC_HERO_BAG_ADD(hero),
    GC_HERO_BAG_DELETE: ({ heroIndex: index }) => HeroBag.GC_HERO_BAG_DELETE(index),
    GC_HERO_BAG_LOCK: ({ heroIndex: index, isLock }) => HeroBag.GC_HERO_BAG_LOCK(index, isLock),
    GC_HERO_BAG_DOTS: ({ dots }) => HeroBag.GC_HERO_BAG_DOTS(dots),
    GC_HERO_BOOK_QUERY: ({ camp, heros: heroes }) => HeroBag.GC_HERO_BOOK_QUERY(camp, heroes),
    GC_HERO_BOOK_GET_REWARD: ({ heroId }) => HeroBag.GC_HERO_BOOK_GET_REWARD(heroId),
    GC_HERO_BAG_STATIC: ({ fixed, dynamic }) => HeroBag.GC_HERO_BAG_STATIC(fixed, dynamic),
    GC_HERO_BAG_DYNAMIC({ heroIndex: index, dynamic }) {
      if (index === HeroWatch.herIndex) heroChanged.come(dynamic, index);
      else HeroBag.GC_HERO_BAG_DYNAMIC(index, dynamic);
    },
    GC_HERO_JUEXING_DO({ heroId, heroIndex: index, newDynamic: dynamic }) {
      if (!makesHeroes(index)) HeroBag.GC_HERO_JUEXING_DO(heroId, index, dynamic);
    },
    GC_COMBAT_POS_QUERY: ({ lineup }) => HeroBag.GC_COMBAT_POS_QUERY(lineup),
  },
  ReceiveOrder.STORES,
);
receive(HeroGear, ReceiveOrder.STORES);
