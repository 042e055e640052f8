// Lesser pieces of equipment become better ones.
import { iconOf } from '../../art/items';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { catalogue } from '../items/catalogue';
import { answer, countOf, type Goods, give, gives, itemInfo, type Player, state, take } from '../kit';
import { listOf } from '../role';

const kinds = ['weapon', 'clothes', 'shoes', 'ornament'] as const;
/** From one piece to the same one of the next rarity. */
const STEP = 8;
const NEEDED = 3;
/**
 * The first eight of a kind have nothing below them to be made of, so products run from 8 to 47.
 */
const [FIRST, LAST] = [STEP, 6 * STEP];

/**
 * A type counts from 1 by its place in kinds; any other number gives an empty list.
 */
const productsOf = (type: number) => {
  const kind = kinds[type - 1];
  return kind ? Array.from({ length: LAST - FIRST }, (_, n) => iconOf(kind, FIRST + n)) : [];
};
/**
 * Rare 3 costs 500 * 9 = 4500; a product missing from the catalogue counts as rare 1.
 */
const priceOf = (product: number) => 500 * (catalogue.get(product)?.rare ?? 1) ** 2;
/**
 * Ids of one kind must be consecutive, or product - STEP would name something else.
 */
const goodsFor = (product: number, count: number): Goods => ({
  [product - STEP]: NEEDED * count,
  [ItemConst.ITEM_GOLD]: priceOf(product) * count,
});

/** What one key would make, as the player has seen it last. */
const offers = state('crafting', () => ({ made: {} as Goods }));
const goldFor = (made: Goods) =>
  Object.entries(made).reduce((sum, [product, count]) => sum + priceOf(Number(product)) * count, 0);

function tellRecipes(player: Player, type: number) {
  const recipes = productsOf(type).map((product) => ({
    itemData: [itemInfo(product, 1), itemInfo(product - STEP, 1)],
    cnt: NEEDED,
    price: priceOf(product),
  }));
  player.send.GC_EQUIP_HECHENG_QUERY({ type, recipes });
}

answer({
  CG_EQUIP_HECHENG_QUERY(player, type) {
    for (const one of type ? [type] : [1, 2, 3, 4]) tellRecipes(player, one);
  },
  CG_EQUIP_HECHENG_DO(player, product, count) {
    // The product comes with the request, so it must be among the recipes before anything is
    // taken.
    const isKnown = kinds.some((_, i) => productsOf(i + 1).includes(product));
    if (!isKnown || count < 1 || !take(player, goodsFor(product, count))) return;
    give(player, { [product]: count });
    player.send.GC_EQUIP_HECHENG_DO({ item: itemInfo(product, count) });
  },
  CG_EQUIP_HECHENG_QUICK_QUERY(player, type) {
    const made: Goods = {};
    for (const product of productsOf(type)) {
      // Only what the player has now counts, not what would be made on the way: 7 of one piece
      // give 2 of the next, and those 2 are not added for the piece after.
      const count = Math.floor(countOf(player, product - STEP) / NEEDED);
      if (count) made[product] = count;
    }
    offers(player).made = made;
    player.send.GC_EQUIP_HECHENG_QUICK_QUERY({ type, items: listOf(made), needJinbi: goldFor(made) });
  },
  CG_EQUIP_HECHENG_QUICK_DO(player) {
    const { made } = offers(player);
    const price: Goods = { [ItemConst.ITEM_GOLD]: goldFor(made) };
    for (const [product, count] of Object.entries(made)) price[Number(product) - STEP] = NEEDED * count;
    // The offer may be outdated by now, so take has the last word. Once paid, it is emptied before
    // made is handed out.
    if (!Object.keys(made).length || !take(player, price)) return;
    offers(player).made = {};
    give(player, made);
    player.send.GC_EQUIP_HECHENG_QUICK_DO({ items: listOf(made) });
  },
});

gives(Panel.SMITHY, () => kinds.flatMap((_, i) => productsOf(i + 1)));
