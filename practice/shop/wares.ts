// What each shop has, and what is paid there.

import { costumes } from '../../art/costumes';
import { iconOf } from '../../art/items';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { Shop } from '../../src/data/Shop';
import { CRYSTAL, FRUITS, ofBeasts } from '../items/beasts';
import { pursesOf } from '../items/boxes';
import { piecesOf } from '../items/fragments';
import { gear, otherPendants } from '../items/gear';
import { SOUL_STONE, SPIRIT_DEW, SPIRIT_FIRE, STAR_DUST, TACTICS_SCROLL, TALENT_BOOK } from '../items/growth';
import { CURIO_DEW, CURIO_SAND, curios, PATTERN_STONE, RESONANCE_STONE, SANDALWOOD } from '../items/hall';
import { PEAK_COIN, WEAPON_HAMMER } from '../items/money';
import { gives } from '../kit';
import { spiritItems } from '../spirits/spirits';
import { weaponItems } from '../weapons/weapons';

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHOULINGDAN } = ItemConst;
const { ITEM_JINGHUA, ITEM_JJC_TICKET_ID, ITEM_SHENJIANGLING, ITEM_REBORN, ITEM_HUFU_COIN, ITEM_PEIYU } = ItemConst;
const { ITEM_SHENGLINGJZ: PRAYER, ITEM_SHENGLINGTM: CHARM, ITEM_DRAGON_BALL, ITEM_DRAGON_BALL2 } = ItemConst;

export interface Ware {
  item: number;
  count: number;
  /**
   * Counted in the ware's own money if it has one, otherwise in that of the shop.
   */
  price: number;
  /** If not that of the shop. */
  money?: number;
  /** 0 for any number. */
  limit: number;
  /** Percent of the full price. */
  off?: number;
  vipLv?: number;
  /** How long it is there. */
  hours?: number;
}

export interface ShopPlan {
  money: number;
  /** How many it shows at once; the others come when it has new goods. */
  shows: number;
  /**
   * May name the same item more than once, as TREASURES does, so an item alone does not identify a
   * ware.
   */
  wares: readonly Ware[];
  /** Hours between new goods. */
  hours: number;
  /** How often a day new goods are free, and how often they are paid for. */
  free?: number;
  paid?: number;
  /** What new goods cost, if they can be had before their time. */
  refresh?: readonly [item: number, price: number];
}

type Short = readonly [item: number, count: number, price: number, limit: number, more?: Partial<Ware>];
/**
 * The named part is spread last, so it could also override a number given by position; when it is
 * left out, nothing is added. [ITEM_ZHAOJINLIN, 1, 160, 1, { ...ingots, off: 80 }] becomes count
 * 1, price 160, limit 1, with ITEM_ZUANSHI as money and 80 for off.
 */
const wares = (...all: Short[]): Ware[] =>
  all.map(([item, count, price, limit, more]) => ({ item, count, price, limit, ...more }));

/**
 * Spread into a ware so that it is paid with ITEM_ZUANSHI in a shop whose own money is another, as
 * in GROCERY.
 */
const ingots = { money: ITEM_ZUANSHI };

/** The shops where something that was earned elsewhere is changed. All have useful things, and some of their own. */
function exchange(money: number, worth: number, ...own: Short[]): ShopPlan {
  // Prices here grow with worth: ITEM_ZHAOJINLIN costs 100 where worth is 5 and 360 where it is
  // 18. The prices in own are taken as they stand. Of the curios the shop gets every fourth,
  // beginning at the remainder of the money's id divided by 4, so shops whose money leaves the
  // same remainder sell the same curios; one with rare 3 costs 75 times worth.
  const useful = wares(
    [ITEM_ZHAOJINLIN, 1, 20 * worth, 10],
    [ITEM_JINJIEGUO, 100, 8 * worth, 20],
    [ITEM_YINGHUN, 2000, 5 * worth, 50],
    [iconOf('box', 20), 1, 3 * worth, 0],
    [iconOf('gem', 8), 1, 30 * worth, 3],
    [ITEM_SHOULINGDAN, 50, 10 * worth, 5],
    [SANDALWOOD, 20, 6 * worth, 10],
    [PATTERN_STONE, 20, 6 * worth, 10],
    [RESONANCE_STONE, 10, 12 * worth, 5],
    [CURIO_SAND, 30, 6 * worth, 10],
    [CURIO_DEW, 5, 15 * worth, 5],
    ...curios.filter((_, i) => i % 4 === money % 4).map(({ id, rare }): Short => [id, 1, 25 * worth * rare, 2]),
  );
  // Compares items only, not counts or prices. The shop's own line wins over the useful one, but
  // lines within own are not compared with each other: beastSouls has to leave out CRYSTAL and
  // FRUITS because DISCOUNT lists those itself at other prices.
  const isOwn = ({ item }: Ware) => own.some(([one]) => one === item);
  const all = [...wares(...own), ...useful.filter((ware) => !isOwn(ware))];
  // With shows at the full length nothing is held back until the next goods; the test in
  // sources.test.ts relies on that for what the catalogue promises.
  return { money, shows: all.length, hours: 52, refresh: [ITEM_ZUANSHI, 50], wares: all };
}
/** Piece by piece, below all else. */
const andCostumes = (plan: ShopPlan): ShopPlan => {
  // The plan's shows has to be counted again afterwards: with the old number the costumes at the
  // end would go beyond what is shown. The helper each is a const declared further down, which
  // works because this runs only when plans is built.
  const all = [...plan.wares, ...wares(...each(costumes.map(piecesOf), 10, 600, 4))];
  return { ...plan, shows: all.length, wares: all };
};
/** The merchants in the guild's relic: the deeper, the rarer, and a little of it each day. */
const merchant = (floor: number, ...own: Short[]): ShopPlan => ({
  money: ITEM_HUFU_COIN,
  shows: 6,
  hours: 24,
  wares: wares(
    ...own,
    [iconOf('box', 20), floor, 12 * floor, 2, { off: 80 }],
    [ITEM_YINGHUN, 1000 * floor, 10 * floor, 5],
    [ITEM_JINJIEGUO, 30 * floor, 12 * floor, 5],
    [ItemConst.ITEM_DIAOXIANGZHILING, 1, 40, 1, { off: 85 }],
    [ITEM_ZHAOJINLIN, 1, 30, floor],
  ),
});
const each = (items: readonly number[], count: number, price: number, limit: number) =>
  items.map((item): Short => [item, count, price, limit]);
/**
 * Ten pieces to a line: fragments(200, 101001) gives [101001, 10, 200, 5]. The price comes first
 * because any number of heroes may follow.
 */
const fragments = (price: number, ...heroes: number[]) => each(heroes, 10, price, 5);

/** Pendants and spirits, as rare as that. */
const carried = [...spiritItems, ...gear, ...otherPendants].filter(
  ({ mainType }) => mainType === ItemConst.MAINTYPE_YUPEI || mainType === ItemConst.MAINTYPE_QILING,
);
/**
 * Both ends count. The price is multiplied by the rarity: carriedOf(1, 4, 4) asks 12 for rare 3,
 * and carriedOf(5, 6, 300) asks 1500 for rare 5. The two ranges do not meet, so WISHING and
 * DRAGON_LAIR get different items from here.
 */
const carriedOf = (least: number, most: number, price: number) =>
  carried.filter(({ rare }) => rare >= least && rare <= most).map(({ id, rare }): Short => [id, 1, price * rare, 5]);

/** What wakes beasts, and gives them stars and looks. */
export const beastSouls = ofBeasts.flatMap(({ id }) => (id === CRYSTAL || FRUITS.includes(id) ? [] : [id]));

/**
 * Built once when the module loads, so the helpers it calls must be set before; a shop number
 * without a plan gives undefined. GROCERY shows 9 of 22 wares and TACTICS 6 of 8, RUNES has
 * exactly 9 for its 9, and a merchant's 6 are five common lines and one of his own. TREASURES
 * shows 10, as many as one tier has lines: eight treasures and two kinds of experience item, tier
 * 2 first. Treasure 16 costs 20 + 320 + 0 = 340, treasure 47 costs 20 + 800 + 70 = 890.
 */
export const plans: Readonly<Partial<Record<number, ShopPlan>>> = {
  [Shop.GROCERY]: {
    money: ITEM_GOLD,
    shows: 9,
    hours: 2,
    free: 3,
    paid: 20,
    refresh: [ITEM_ZUANSHI, 20],
    wares: wares(
      [ITEM_ZHAOJINLIN, 1, 160, 1, { ...ingots, off: 80 }],
      [ITEM_YINGHUN, 1200, 24_000, 3],
      [ITEM_JINJIEGUO, 60, 36_000, 3],
      [201002, 5, 180, 1, ingots],
      [iconOf('weapon', 26), 1, 88_000, 1],
      [iconOf('box', 20), 1, 45, 5, { ...ingots, off: 75 }],
      [iconOf('gem', 4), 1, 52_000, 1],
      [ITEM_JJC_TICKET_ID, 1, 30, 10, ingots],
      [iconOf('potion', 1), 3, 900, 0],
      [iconOf('clothes', 27), 1, 92_000, 1],
      [102002, 5, 180, 1, ingots],
      [ITEM_SHOULINGDAN, 20, 40_000, 2],
      [iconOf('shoes', 25), 1, 76_000, 1],
      [iconOf('box', 3), 1, 120, 2, ingots],
      [iconOf('food', 0), 2, 1600, 0],
      [iconOf('ornament', 28), 1, 99_000, 1, { off: 90 }],
      ...[0, 1, 2, 3, 5].map((n): Short => [iconOf('gem', n), 1, 16_000, 2]),
      [iconOf('box', 0), 1, 6000, 5],
    ),
  },
  [Shop.TACTICS]: {
    money: ITEM_JINGHUA,
    shows: 6,
    hours: 4,
    free: 1,
    paid: 10,
    refresh: [ITEM_JINGHUA, 30],
    wares: wares(
      [iconOf('scroll', 1), 1, 120, 1],
      [iconOf('scroll', 3), 1, 300, 1, { off: 85 }],
      [iconOf('rune', 12), 1, 90, 1],
      [iconOf('rune', 20), 1, 160, 1],
      [ItemConst.ITEM_FUWENLV, 20, 40, 5],
      [ItemConst.ITEM_FUWENSHENGJIE, 2, 80, 3],
      [iconOf('rune', 28), 1, 260, 1],
      [iconOf('scroll', 2), 2, 30, 4],
    ),
  },
  [Shop.RUNES]: {
    money: ITEM_HUFU_COIN,
    shows: 9,
    hours: 24,
    wares: wares(
      ...[4, 12, 20, 28, 5, 13, 21, 29].map((n): Short => [iconOf('rune', n), 1, 40 + 12 * n, n > 20 ? 1 : 2]),
      [ItemConst.ITEM_FUWENLV, 100, 60, 5],
    ),
  },
  [Shop.TREASURES]: {
    money: ITEM_HUFU_COIN,
    shows: 10,
    hours: 24,
    wares: wares(
      ...[2, 3, 4, 5, 1, 0].flatMap((tier): Short[] => [
        ...Array.from(
          { length: 8 },
          (_, n): Short => [iconOf('treasure', 8 * tier + n), 1, 20 + 160 * tier + 10 * n, 1],
        ),
        [ItemConst.ITEM_SHENQI_EXP_ID1, 5, 90, 10],
        [ItemConst.ITEM_SHENQI_EXP_ID2, 20, 40, 0],
      ]),
    ),
  },
  [Shop.DISCOUNT]: exchange(
    ITEM_ZUANSHI,
    9,
    [ITEM_SHENJIANGLING, 10, 1280, 1, { off: 50, hours: 11 }],
    [iconOf('box', 6), 1, 2880, 1, { off: 60, vipLv: 4 }],
    [iconOf('box', 7), 1, 1680, 2, { off: 75, vipLv: 2, hours: 30 }],
    [iconOf('box', 10), 1, 980, 1],
    [iconOf('box', 1), 1, 168, 1],
    [iconOf('rune', 900), 1, 2400, 1],
    ...[2, 8, 24].flatMap((hours) => each(pursesOf(hours), 1, 30 * hours, 2)),
    [ITEM_REBORN, 1, 88, 3, { off: 88 }],
    [PRAYER, 1, 360, 5],
    [CHARM, 10, 60, 20],
    [ITEM_DRAGON_BALL, 1, 90, 10],
    [ITEM_DRAGON_BALL2, 1, 90, 10],
    ...each(beastSouls, 10, 120, 10),
    ...each(FRUITS, 5, 150, 10),
    [CRYSTAL, 1, 180, 2],
  ),
  [Shop.RELIC_11]: merchant(1, [ITEM_SHOULINGDAN, 20, 18, 2]),
  [Shop.RELIC_12]: merchant(2, [iconOf('gem', 6), 1, 60, 1]),
  [Shop.RELIC_13]: merchant(3, [iconOf('rune', 20), 1, 110, 1]),
  [Shop.HERO_SOULS]: exchange(
    ItemConst.ITEM_PATH_105,
    5,
    ...fragments(200, 101001, 201001, 301001, 401001),
    [PRAYER, 1, 200, 5],
    [CHARM, 10, 65, 20],
  ),
  [Shop.WISHING]: exchange(
    ItemConst.ITEM_PATH_108,
    1,
    ...fragments(24, 105001, 205002, 305002),
    ...carriedOf(1, 4, 4),
    [ITEM_PEIYU, 20, 5, 20],
    [SPIRIT_DEW, 20, 2, 20],
    [SPIRIT_FIRE, 5, 5, 10],
  ),
  [Shop.ARENA]: andCostumes(
    exchange(
      ItemConst.ITEM_PATH_106,
      12,
      ...fragments(400, 101003, 201004, 301003),
      [TACTICS_SCROLL, 20, 80, 20],
      [TALENT_BOOK, 20, 80, 20],
    ),
  ),
  [Shop.DRILL]: exchange(
    ItemConst.ITEM_PATH_107,
    8,
    ...fragments(300, 203001, 301002),
    [SOUL_STONE, 20, 50, 20],
    [STAR_DUST, 20, 50, 20],
    [WEAPON_HAMMER, 10, 30, 20],
  ),
  [Shop.GUILD]: exchange(ItemConst.ITEM_UNION_COIN, 10, ...fragments(360, 205001, 305001, 105003)),
  [Shop.KING_WAR]: exchange(PEAK_COIN, 12, [ITEM_SHENJIANGLING, 5, 1600, 1], ...fragments(500, 601001, 401002, 301001)),
  [Shop.FOG_WAR]: exchange(ItemConst.ITEM_FOG, 2, ...fragments(60, 202001, 302001)),
  [Shop.GRAIN]: exchange(ItemConst.ITEM_YUSHI, 6, [iconOf('food', 1), 20, 30, 0], ...fragments(200, 104001)),
  [Shop.TALLIES]: exchange(ITEM_HUFU_COIN, 4, [iconOf('rune', 20), 1, 90, 1], [iconOf('rune', 28), 1, 180, 1]),
  [Shop.DRAGON_LAIR]: exchange(
    ItemConst.ITEM_LONGMAI,
    18,
    ...fragments(540, 401002, 601001),
    ...each(
      weaponItems.map(([{ id }]) => id),
      5,
      200,
      5,
    ),
    ...carriedOf(5, 6, 300),
  ),
  [Shop.FISHING]: exchange(
    ItemConst.ITEM_FISH_SHOP,
    7,
    [iconOf('food', 5), 10, 20, 0],
    [iconOf('material', 5), 5, 25, 0],
  ),
};

/** The doors to those that have one of their own. */
const doors = {
  [Panel.SHOP]: Shop.GROCERY,
  [Panel.HERO_SOUL_SHOP]: Shop.HERO_SOULS,
  [Panel.WISHING_SHOP]: Shop.WISHING,
  [Panel.ARENA_SHOP]: Shop.ARENA,
  [Panel.DRILL_SHOP]: Shop.DRILL,
  [Panel.EXCHANGE_SHOP]: Shop.DISCOUNT,
  [Panel.DRAGON_LAIR_SHOP]: Shop.DRAGON_LAIR,
  [Panel.GUILD_RELIC_FLOOR]: Shop.RELIC_11,
};
// Object.entries turns the panel numbers into strings, hence Number. The function covers the whole
// plan, not just what is on show, so for GROCERY it names all 22 wares. Every shop in doors must
// have a plan, or reading its wares fails.
for (const [panel, shop] of Object.entries(doors))
  gives(Number(panel), () => plans[shop]!.wares.map(({ item }) => item));
// Two shops behind one panel cannot stand in doors, where each panel has a single shop.
for (const shop of [Shop.RUNES, Shop.TREASURES])
  gives(Panel.RUNE_SHOP, () => plans[shop]!.wares.map(({ item }) => item));
