// War souls of heroes: stars that awaken one after the other, and a level for all of them.
import { Help } from '../../src/data/Help';
import type { WuhunJuexingInfo } from '../../src/net/records';
import { growth } from '../heroes/growths';
import { change, heroAt, maxStarOf, type Owned, personOf, total } from '../heroes/heroes';
import { conditionOf, givenFor, hasOthers, spend } from '../heroes/stars';
import { answer, countOf, type Given, type Goods, helps, type Player, take } from '../kit';
import { listOf } from '../role';
import {
  bonusOf,
  capOf,
  dustFor,
  effectAt,
  FIRST_STARS,
  HIGHEST,
  iconOf,
  LEVELS,
  lookOf,
  nameOf,
  needsOf,
  priceOfLevel,
  refinedAt,
  STARS,
  skillOf,
  starName,
} from './warSouls';

const warSoul = growth('warSoul', {
  begin: () => ({ isOpen: false, stars: [0, 0, 0, 0, 0], lv: 0 }),
  effects({ stars }, { id }) {
    const full = stars.filter((level) => level === LEVELS).length;
    return full ? effectAt(lookOf(id), full) : {};
  },
  skills: ({ stars }) => 800 * stars.filter((level) => level === LEVELS).length,
  attributes: ({ stars, lv }) => [
    ...stars.flatMap((level, i) => Array.from({ length: level }, (_, at) => bonusOf(i + 1, at + 1))),
    ...refinedAt(lv),
  ],
  spent: ({ stars, lv }) =>
    total([
      ...stars.flatMap((level, i) => Array.from({ length: level }, (_, at) => dustFor(i + 1, at))),
      ...Array.from({ length: lv }, (_, at) => priceOfLevel(at)),
    ]),
});

const Status = { TOO_FEW_STARS: 0, CURRENT: 1, FULL: 2, WAITING: 3 };
const Level = { CAN_RISE: 1, WAITS: 2, AT_END: 3 };
const Dot = { AWAKEN: 2, REFINE: 4 };

helps({
  [Help.WAR_SOULS]: [
    '武魂',
    '武魂由五颗命星组成，依次觉醒。',
    '每颗命星可以觉醒五次，圆满后技能获得增强。',
    '炼魂可以提升整个武魂的属性，圆满的命星越多，等级上限越高。',
  ],
});

const has = (player: Player, price: Goods) =>
  Object.entries(price).every(([item, count]) => countOf(player, Number(item)) >= count);

/** Only the great ones have a soul that can awaken. */
const ownerAt = (player: Player, heroIndex: number) => {
  const hero = heroAt(player, heroIndex);
  return hero && hero.star >= FIRST_STARS && maxStarOf(hero.id) > FIRST_STARS ? hero : undefined;
};

/** The star whose turn it is, from 1 on; none when all are full. */
const currentOf = (hero: Owned) => warSoul(hero).stars.findIndex((level) => level < LEVELS) + 1;

function starInfo(hero: Owned, id: number): Given<WuhunJuexingInfo> {
  const look = lookOf(hero.id);
  const lv = warSoul(hero).stars[id - 1];
  const current = currentOf(hero);
  const star = FIRST_STARS + id - 1;
  const isReady = hero.star >= star;
  const status =
    lv === LEVELS ? Status.FULL : id !== current ? Status.WAITING : isReady ? Status.CURRENT : Status.TOO_FEW_STARS;
  const isFull = lv === LEVELS;
  return {
    id,
    name: starName(look, id),
    icon: iconOf(look, id),
    lv,
    status,
    star,
    list: Array.from({ length: LEVELS }, (_, i) => ({
      ...bonusOf(id, i + 1),
      needLv: i + 1,
      skill: i + 1 === LEVELS ? [skillOf(look, id)] : [],
    })),
    upNeed: isFull
      ? { heros: [], items: [] }
      : { heros: needsOf(hero.id, personOf(hero.id)!.camp, lv).map(conditionOf), items: listOf(dustFor(id, lv)) },
  };
}

const fullStars = (hero: Owned) => warSoul(hero).stars.filter((level) => level === LEVELS).length;

function dotsOf(player: Player, hero: Owned) {
  const { isOpen, stars, lv } = warSoul(hero);
  const current = currentOf(hero);
  const isReady = current > 0 && hero.star >= FIRST_STARS + current - 1;
  const level = stars[current - 1];
  const canAwaken =
    !isOpen ||
    (isReady &&
      has(player, dustFor(current, level)) &&
      hasOthers(player, hero, needsOf(hero.id, personOf(hero.id)!.camp, level)));
  const canRefine = isOpen && lv < capOf(fullStars(hero)) && has(player, priceOfLevel(lv));
  return (canAwaken ? Dot.AWAKEN : 0) | (canRefine ? Dot.REFINE : 0);
}

function tellLevel(player: Player, hero: Owned) {
  const { lv } = warSoul(hero);
  const maxLv = capOf(fullStars(hero));
  player.send.GC_WUHUN_LV_QUERY({
    lv,
    maxLv,
    costs: listOf(priceOfLevel(lv)).reverse(),
    attrs: refinedAt(lv),
    nextAttrs: refinedAt(lv + 1),
    status: lv >= HIGHEST ? Level.AT_END : lv >= maxLv ? Level.WAITS : Level.CAN_RISE,
  });
}

function tell(player: Player, hero: Owned) {
  const look = lookOf(hero.id);
  player.send.GC_WUHUN_JUEXING_QUERY({
    heroIndex: hero.index,
    name: nameOf(look),
    icon: look,
    stages: Array.from({ length: STARS }, (_, i) => starInfo(hero, i + 1)),
    isUnlocked: Number(warSoul(hero).isOpen),
    dots: dotsOf(player, hero),
  });
}

answer({
  CG_WUHUN_JUEXING_QUERY(player, heroIndex) {
    const hero = ownerAt(player, heroIndex);
    if (hero) tell(player, hero);
  },
  CG_WUHUN_UNLOCK(player, heroIndex) {
    const hero = ownerAt(player, heroIndex);
    if (!hero || warSoul(hero).isOpen) return;
    change(player, hero, () => {
      warSoul(hero).isOpen = true;
    });
    player.send.GC_WUHUN_UNLOCK({ heroIndex, dots: dotsOf(player, hero) });
  },
  CG_WUHUN_JUEXING_UP(player, heroIndex, id, _ids, indexes) {
    const hero = ownerAt(player, heroIndex);
    if (!hero || !warSoul(hero).isOpen || currentOf(hero) !== id) return;
    const { stars } = warSoul(hero);
    const level = stars[id - 1];
    if (hero.star < FIRST_STARS + id - 1) {
      player.refuse('武将星级不足');
      return;
    }
    const given = givenFor(player, hero, needsOf(hero.id, personOf(hero.id)!.camp, level), indexes);
    if (!given || !take(player, dustFor(id, level))) return;
    spend(player, given);
    change(player, hero, () => {
      stars[id - 1]++;
    });
    player.send.GC_WUHUN_JUEXING_UP({ heroIndex, stage: starInfo(hero, id), dots: dotsOf(player, hero) });
  },
  CG_WUHUN_LV_QUERY(player, heroIndex) {
    const hero = ownerAt(player, heroIndex);
    if (hero) tellLevel(player, hero);
  },
  CG_WUHUN_LV_UP(player, heroIndex) {
    const hero = ownerAt(player, heroIndex);
    if (!hero) return;
    const mine = warSoul(hero);
    if (!mine.isOpen || mine.lv >= capOf(fullStars(hero)) || !take(player, priceOfLevel(mine.lv))) return;
    change(player, hero, () => {
      mine.lv++;
    });
    player.send.GC_WUHUN_LV_UP({ heroIndex, dots: dotsOf(player, hero) });
    tellLevel(player, hero);
  },
});
