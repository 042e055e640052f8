// Heroes in slots share the level of the six best.
import { ItemConst } from '../../src/data/ItemConst';
import type { ValhallaGongmingGridInfo } from '../../src/net/records';
import { takeOff } from '../heroes/gear';
import { briefOf, change, gradeAt, heroAt, heroBag, type Owned, total } from '../heroes/heroes';
import { levelAt, PLACES, priceOfStrength } from '../heroes/strengthening';
import { RESONANCE_STONE } from '../items/hall';
import {
  answer,
  countOf,
  type Given,
  type Goods,
  itemInfo,
  now,
  type Player,
  reward,
  state,
  switches,
  take,
} from '../kit';
import { News, newsOf } from './news';

const BEST = 6;
const SLOTS = 30;
const CLEAN_PRICE = 50;
/** Levels that a hero's stars allow, for each of them. */
const LEVELS_A_STAR = 20;

interface Slot {
  /** The hero's place in the bag. */
  hero?: number;
  /** When it can be used again, in milliseconds. */
  until?: number;
}
const resonance = state('resonance', () => ({ opened: 3, slots: {} as Record<number, Slot>, told: 0 }));

const times = switches('resonance', {
  cooldown: { about: 'Seconds until a slot that a hero has left can be used again', value: 3600 },
});

const slotOf = (player: Player, { index }: Owned) =>
  Object.entries(resonance(player).slots).find(([, { hero }]) => hero === index)?.[0];
const isBound = (player: Player, hero: Owned) => slotOf(player, hero) !== undefined;

/** Those who set the level. Nobody is one of them by a level that is only shared with him. */
const bestOf = (player: Player) =>
  heroBag(player)
    .owned.filter((hero) => !isBound(player, hero))
    .sort((a, b) => b.lv - a.lv || b.star - a.star)
    .slice(0, BEST);
const levelOf = (player: Player) => bestOf(player).at(-1)?.lv ?? 1;

/** The level and the grade that a bound hero fights with: the lowest of the best, as far as his stars allow. */
export function sharedWith(player: Player, hero: Owned) {
  if (!isBound(player, hero)) return undefined;
  const lv = Math.max(hero.lv, Math.min(levelOf(player), LEVELS_A_STAR * hero.star));
  return { lv, quality: gradeAt({ lv, star: hero.star }, hero.quality) };
}

/** When the best ones grow, so do all others. */
export function followBest(player: Player) {
  const mine = resonance(player);
  const bound = Object.values(mine.slots).flatMap(({ hero = 0 }) => heroAt(player, hero) ?? []);
  if (!bound.length || mine.told === levelOf(player)) return;
  mine.told = levelOf(player);
  for (const hero of bound) player.send.GC_HERO_BAG_ADD({ hero: briefOf(player, hero) });
}

/** Whoever was given for something has left his slot. */
function gridOf(player: Player, index: number): Given<ValhallaGongmingGridInfo> {
  const { hero: place = 0, until = 0 } = resonance(player).slots[index] ?? {};
  const hero = heroAt(player, place);
  if (!hero) return { index, cd: Math.max(0, Math.ceil((until - now()) / 1000)) };
  return { index, gridHero: [briefOf(player, hero)], gridHeroOldLv: hero.lv, gongMingQuality: hero.quality };
}
const isFree = (player: Player, index: number) => {
  const { gridHero = [], cd = 0 } = gridOf(player, index);
  return index > 0 && index <= resonance(player).opened && !gridHero.length && cd <= 0;
};

function tellResonance(player: Player) {
  const { opened, slots } = resonance(player);
  player.send.GC_VALHALLA_GONGMING_QUERY({
    topHeros: bestOf(player).map((hero) => briefOf(player, hero)),
    openCnt: opened,
    maxCnt: SLOTS,
    lv: levelOf(player),
    grids: Object.keys(slots).map((index) => gridOf(player, Number(index))),
    cleanPrice: CLEAN_PRICE,
  });
}

const stonesFor = (opened: number) => 30 * (opened - 2);
const ingotsFor = (opened: number) => 100 * (opened - 2);
const canOpen = (player: Player) => {
  const { opened } = resonance(player);
  return opened < SLOTS && countOf(player, RESONANCE_STONE) >= stonesFor(opened);
};
newsOf(News.RESONANCE, canOpen);

/** On the places of a hero's body. */
const spentOnStrength = (hero: Owned): Goods =>
  total(PLACES.flatMap((place) => Array.from({ length: levelAt(hero, place) }, (_, lv) => priceOfStrength(lv))));

/** All but the crystal, which is the hero's own. */
const GEAR = [...PLACES, ItemConst.EQUIP_SUBTYPE_SHENQI];

answer({
  CG_VALHALLA_GONGMING_QUERY: tellResonance,
  CG_VALHALLA_GONGMING_UNLOCK_QUERY(player) {
    const { opened } = resonance(player);
    if (opened >= SLOTS) return player.refuse('槽位已全部解锁');
    const cost = itemInfo(RESONANCE_STONE, stonesFor(opened));
    player.send.GC_VALHALLA_GONGMING_UNLOCK_QUERY({ cost, price: ingotsFor(opened) });
  },
  CG_VALHALLA_GONGMING_UNLOCK_DO(player) {
    const mine = resonance(player);
    if (mine.opened >= SLOTS) return player.refuse('槽位已全部解锁');
    const price = canOpen(player)
      ? { [RESONANCE_STONE]: stonesFor(mine.opened) }
      : { [ItemConst.ITEM_ZUANSHI]: ingotsFor(mine.opened) };
    if (!take(player, price)) return;
    mine.opened++;
    player.send.GC_VALHALLA_GONGMING_UNLOCK_DO({ openCnt: mine.opened, maxCnt: SLOTS });
    tellResonance(player);
  },
  CG_VALHALLA_GONGMING_PUTON_HERO(player, heroId, heroIndex, slot) {
    const hero = heroAt(player, heroIndex);
    if (hero?.id !== heroId) return player.refuse('该武将已不在');
    if (!isFree(player, slot)) return player.refuse('该槽位无法放置武将');
    if (isBound(player, hero) || bestOf(player).includes(hero)) return player.refuse('该武将无法共鸣');
    change(player, hero, () => {
      resonance(player).slots[slot] = { hero: heroIndex };
    });
    player.send.GC_VALHALLA_GONGMING_PUTON_HERO({ heroId, heroIndex, slot, grid: gridOf(player, slot) });
    tellResonance(player);
  },
  /** He has his own level again, and takes off what he wears. What it was strengthened with comes back if the player wants that. */
  CG_VALHALLA_GONGMING_PUTOFF_HERO(player, heroId, heroIndex, slot, restore) {
    const hero = heroAt(player, heroIndex);
    if (!hero || resonance(player).slots[slot]?.hero !== heroIndex) return player.refuse('该武将已不在槽位中');
    takeOff(player, hero, GEAR);
    const returned = restore ? spentOnStrength(hero) : {};
    change(player, hero, () => {
      resonance(player).slots[slot] = { until: now() + 1000 * times.cooldown };
      if (restore) hero.strengthened = {};
    });
    player.send.GC_VALHALLA_GONGMING_PUTOFF_HERO({ heroId, heroIndex, slot, grid: gridOf(player, slot) });
    if (Object.keys(returned).length) reward(player, returned);
    tellResonance(player);
  },
  CG_VALHALLA_GONGMING_CLEAN_CD(player, slot) {
    const mine = resonance(player).slots[slot];
    if (!mine?.until) return;
    if (mine.until > now() && !take(player, { [ItemConst.ITEM_ZUANSHI]: CLEAN_PRICE })) return;
    mine.until = 0;
    player.send.GC_VALHALLA_GONGMING_CLEAN_CD({ slot, grid: gridOf(player, slot) });
    tellResonance(player);
  },
});
