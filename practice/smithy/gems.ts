// Gems: four of a kind become a better one, and any can be split.

import { Help } from '../../src/data/Help';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { catalogue } from '../items/catalogue';
import { gemAbove } from '../items/gear';
import { GEM_DUST } from '../items/money';
import { after, answer, countOf, type Goods, give, gives, helps, itemInfo, type Player, reward, take } from '../kit';
import { listOf } from '../role';

const { ITEM_GOLD, MAINTYPE_GEM } = ItemConst;
const NEEDED = 4;
const MELTING = 1200;

const gemOf = (id: number) => {
  const item = catalogue.get(id);
  return item?.mainType === MAINTYPE_GEM ? item : undefined;
};
/**
 * Undefined for whatever is no gem, which helps productsOf to turn such items away.
 */
const shapeOf = (id: number) => gemOf(id)?.gem?.[0]?.gemType;
/**
 * Rare 3 leaves 10 * 9 = 90 dust; what is no gem leaves 0.
 */
const leavings = (gem: number): Goods => ({ [GEM_DUST]: 10 * (gemOf(gem)?.rare ?? 0) ** 2 });

/** What these become: one of several gems, unless all are the same. */
function productsOf(gems: readonly number[]) {
  const [first] = gems;
  const { rare } = gemOf(first) ?? { rare: 0 };
  const areAlike =
    gems.length === NEEDED &&
    gems.every((gem) => shapeOf(gem) && shapeOf(gem) === shapeOf(first) && gemOf(gem)?.rare === rare);
  // Also the way out for an empty list or a wrong number of gems.
  if (!areAlike) return [];
  // For gems of the highest rarity nothing is found here, so they cannot be combined.
  const above = [...catalogue.values()].filter(
    ({ id, rare: one }) => one === rare + 1 && shapeOf(id) === shapeOf(first),
  );
  // Four times the same gem leads to one product, the one gemAbove names; mixed gems of one shape
  // may become any of that shape one rarity higher.
  return gems.every((gem) => gem === first) ? above.filter(({ id }) => id === gemAbove(first)) : above;
}

function priceOf(gems: readonly number[]): Goods {
  const { rare } = gemOf(gems[0]) ?? { rare: 0 };
  return { [ITEM_GOLD]: 5000 * rare, [GEM_DUST]: 20 * rare };
}

/** The gems with their price, or a word to the player. */
function checked(player: Player, gems: readonly number[]) {
  const products = productsOf(gems);
  const goods = priceOf(gems);
  // Adds the gems to the same list as the price, so that one take covers both. Gems a, a, b, c add
  // 2 of a and one each of b and c.
  for (const gem of gems) goods[gem] = (goods[gem] ?? 0) + 1;
  // Looks at the gems only. Gold and dust are left to take, so the query also answers a player who
  // cannot pay yet.
  const hasGems = gems.every((gem) => countOf(player, gem) >= goods[gem]!);
  if (!products.length || !hasGems) {
    player.refuse(products.length ? '宝石数量不足' : '这些宝石不能合成');
    return undefined;
  }
  return { products, goods };
}

answer({
  CG_LIANBAO_GEM_HECHENG_QUERY_BASE: (player) =>
    player.send.GC_LIANBAO_GEM_HECHENG_QUERY_BASE({
      costs: [GEM_DUST, ITEM_GOLD].map((item) => itemInfo(item, countOf(player, item))),
    }),
  CG_LIANBAO_GEM_HECHENG_QUERY_ITEM(player, gems) {
    const { products } = checked(player, gems) ?? {};
    if (!products) return;
    const price = priceOf(gems);
    // Mixed gems count as known too if only one gem lies above them.
    const isKnown = products.length === 1;
    player.send.GC_LIANBAO_GEM_HECHENG_QUERY_ITEM({
      materials: gems.map((gem) => itemInfo(gem, 1)),
      costs: [GEM_DUST, ITEM_GOLD].map((item) => itemInfo(item, price[item]!)),
      products: isKnown ? [itemInfo(products[0].id, 1)] : [],
      randomIcons: isKnown ? [] : products.map(({ icon = 0 }) => icon),
    });
  },
  CG_LIANBAO_GEM_HECHENG_DO(player, gems) {
    const { products, goods } = checked(player, gems) ?? {};
    if (!products || !goods || !take(player, goods)) return;
    // An empty list does not get through checked, so there is one to pick.
    const { id } = player.oneOf(products)!;
    give(player, { [id]: 1 });
    player.send.GC_LIANBAO_GEM_HECHENG_DO({ unused: [...gems], item: itemInfo(id, 1) });
    // The player sees them melt first.
    after(MELTING, () => player.send.GC_ITEM_GET_LIST({ items: [itemInfo(id, 1)] }));
  },

  CG_LIANBAO_GEM_FENJIE_QUERY: (player, gem) =>
    player.send.GC_LIANBAO_GEM_FENJIE_QUERY({ unused: gem, items: listOf(leavings(gem)) }),
  CG_LIANBAO_GEM_FENJIE_DO(player, gem, count) {
    if (!gemOf(gem) || count < 1 || !take(player, { [gem]: count })) return;
    player.send.GC_LIANBAO_GEM_FENJIE_DO({ unused: gem, unused2: count });
    // Five gems of rare 2 give 40 * 5 = 200 dust.
    reward(player, { [GEM_DUST]: leavings(gem)[GEM_DUST]! * count });
  },
});

gives(Panel.SMITHY, () => {
  // Each gem is tried as four of a kind; mixed fours are not tried.
  const gems = [...catalogue.values()].filter(({ mainType }) => mainType === MAINTYPE_GEM);
  return [GEM_DUST, ...gems.flatMap(({ id }) => productsOf(Array(NEEDED).fill(id))).map(({ id }) => id)];
});

helps({
  [Help.GEMS]: [
    '宝石合成',
    '四颗形状与等级相同的宝石，可以合成一颗高一级的宝石。',
    '放入的宝石完全相同时，必得同一种宝石，否则随机得到一种。',
    '合成消耗宝石粉，用不上的宝石可以分解成宝石粉。',
  ],
});
