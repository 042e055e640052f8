// The bag: using, selling, combining and buying things.
import { heroes } from '../../art/people';
import { ItemConst } from '../../src/data/ItemConst';
import { drawHeroes } from '../draws';
import { SOUL, SOULS } from '../draws/recruits';
import { addHero, beginner, briefOf, hasRoomFor } from '../heroes';
import { meet } from '../heroes/met';
import { contentsOf, type Portion } from '../items/boxes';
import { catalogue } from '../items/catalogue';
import { starOf } from '../items/fragments';
import { useOf } from '../items/uses';
import { answer, countOf, type Goods, give, itemInfo, type Player, reward, take } from '../kit';
import { listOf } from '../role';
import { worthOf } from './purses';

const { ITEM_GOLD, ITEM_ZUANSHI } = ItemConst;

/** Takes so many of an item for what somebody does with it; with a word to the player when that is not possible. */
function spend(player: Player, item: number, count: number) {
  if (Number.isInteger(count) && count > 0) return take(player, { [item]: count });
  player.refuse('数量不对');
  return false;
}

const times = (portions: readonly Portion[], count: number): Goods => {
  const goods: Goods = {};
  for (const [id, each] of portions) goods[id] = (goods[id] ?? 0) + each * count;
  return goods;
};

/** What comes out of so many boxes. */
function opened(player: Player, item: number, count: number): Goods {
  const { all = [], chance = [], income } = contentsOf.get(item) ?? {};
  if (income) return { [income.item]: count * worthOf(player, income) };
  const lots = chance.flatMap(([id, each, chances]) => Array.from({ length: chances }, (): Portion => [id, each]));
  const drawn = lots.length ? Array.from({ length: count }, () => player.oneOf(lots)!) : [];
  return times([...all.map(([id, each]): Portion => [id, each * count]), ...drawn], 1);
}

/** Whom the fragments call: the one that they are of, or anybody with so many stars. */
const calledBy = (item: number) => {
  const star = catalogue.get(item)?.suipian?.[0]?.star;
  const own = heroes.filter(({ body }) => body === item);
  return own.length ? own : heroes.filter((hero) => starOf(hero) === star);
};

/** Ingots for one piece of what can be bought anywhere. */
const priceOf = (item: number) => 10 * (catalogue.get(item)?.rare ?? 1) ** 2;

answer({
  CG_ITEM_USE(player, item, count) {
    const contents = contentsOf.get(item);
    const use = useOf(item);
    if (use) use(player, count);
    else if (!contents) player.refuse('此物不能使用');
    else if (contents.choice)
      player.send.GC_BOX_QUERY({ items: contents.choice.map(([id, each]) => itemInfo(id, each)) });
    else if (contents.heroes && !hasRoomFor(player, contents.heroes)) return;
    else if (!spend(player, item, count)) return;
    else if (contents.heroes) drawHeroes(player, contents.heroes);
    else reward(player, opened(player, item, count));
  },
  CG_BOX_GET_ITEM(player, item, choice, count) {
    const chosen = contentsOf.get(item)?.choice?.[choice - 1];
    if (!chosen) player.refuse('此物不能使用');
    else if (spend(player, item, count)) reward(player, times([chosen], count));
  },

  CG_BAG_ITEM_SELL(player, item, count) {
    const { price = 0, sellType } = catalogue.get(item) ?? {};
    if (!price) player.refuse('此物不能出售');
    else if (spend(player, item, count)) {
      give(player, { [sellType === 1 ? ITEM_GOLD : ITEM_ZUANSHI]: price * count });
      player.send.GC_BAG_ITEM_SELL({ itemId: item, count });
    }
  },

  CG_SUIPIAN_SUMMON(player, item, count) {
    const { fullcnt = 0 } = catalogue.get(item)?.suipian?.[0] ?? {};
    const called = calledBy(item);
    if (!fullcnt || !called.length || count % fullcnt) player.refuse('碎片不足');
    else if (hasRoomFor(player, count / fullcnt) && spend(player, item, count)) {
      const heros = Array.from({ length: count / fullcnt }, () => player.oneOf(called)!);
      // Nobody keeps the weak ones: they leave their souls.
      const weak = heros.filter((hero) => starOf(hero) <= 3);
      const souls = { [SOUL]: weak.length * SOULS };
      for (const hero of heros) {
        if (weak.includes(hero)) meet(player, hero.body);
        else addHero(player, hero.body);
      }
      if (weak.length) give(player, souls);
      player.send.GC_SUIPIAN_SUMMON({
        kind: 1,
        heros: heros.map(({ body }) => briefOf(player, beginner(body))),
        fenjieItems: weak.length ? listOf(souls) : [],
      });
    }
  },
  CG_SUIPIAN_HERO_QUERY(player, item) {
    const [hero] = calledBy(item);
    if (hero) player.send.GC_SUIPIAN_HERO_QUERY({ hero: briefOf(player, beginner(hero.body)) });
  },
  /** What can come of something: heroes of fragments, things of boxes. */
  CG_SUIPIAN_HERO_SUMMON_QUERY(player, item) {
    const { choice, chance } = contentsOf.get(item) ?? {};
    const items = (choice ?? chance)?.map(([id, count]) => itemInfo(id, count));
    if (items) player.send.GC_SUIPIAN_ITEM_SUMMON_QUERY({ items });
    else {
      const heros = calledBy(item).map(({ body }) => briefOf(player, beginner(body)));
      player.send.GC_SUIPIAN_HERO_SUMMON_QUERY({ heros });
    }
  },
  CG_ITEM_RANDOM_CONTENT_HELP(player, item) {
    const { chance = [] } = contentsOf.get(item) ?? {};
    const lines = chance.map(([id, count, chances]) => `${catalogue.get(id)?.name};${count};${chances}|`);
    player.send.GC_HELP_MISC_QUERY({ helpId: 150, title: '宝箱内容', content: lines.join('') });
  },

  CG_ITEM_PATH: (player, item, flag) => player.send.GC_ITEM_PATH({ item: itemInfo(item, countOf(player, item)), flag }),
  CG_ITEM_QUERY: (player, item) => player.send.GC_ITEM_QUERY({ item: itemInfo(item, countOf(player, item)) }),

  CG_ITEM_COMMON_BUY_QUERY: (player, item) =>
    player.send.GC_ITEM_COMMON_BUY_QUERY({ item: itemInfo(item, 1), price: priceOf(item) }),
  CG_ITEM_COMMON_BUY(player, item, count) {
    if (!spend(player, ITEM_ZUANSHI, priceOf(item) * count)) return;
    give(player, { [item]: count });
    player.send.GC_ITEM_COMMON_BUY({ itemId: item });
  },
  CG_ITEM_BUY_QUERY(player, item) {
    const price = (pieces: number) => [itemInfo(ITEM_ZUANSHI, priceOf(item) * pieces)];
    player.send.GC_ITEM_BUY_QUERY({ items: [itemInfo(item, 1)], price1: price(1), price10: price(9) });
  },
  /** Ten cost as much as nine. */
  CG_ITEM_BUY(player, item, packSize, count) {
    const isTen = packSize === 10;
    if (!spend(player, ITEM_ZUANSHI, priceOf(item) * count * (isTen ? 9 : 1))) return;
    reward(player, { [item]: count * (isTen ? 10 : 1) });
    player.send.GC_ITEM_BUY({ itemId: item });
  },

  CG_EQUIP_BOOK_QUERY(player, type) {
    const items = [...catalogue.values()].filter(
      ({ mainType, subType, rare }) =>
        mainType === ItemConst.MAINTYPE_EQUIP && subType === ItemConst.EQUIP_SUBTYPE_SHENQI && rare === type,
    );
    player.send.GC_EQUIP_BOOK_QUERY({ type, items: items.map(({ id }) => itemInfo(id, 1)) });
  },
});
