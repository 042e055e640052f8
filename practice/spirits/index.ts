// Weapon spirits in the player's keeping: put into equipment, taken out, and fed.
import { Help } from '../../src/data/Help';
import { ItemConst } from '../../src/data/ItemConst';
import { change, heroAt, type Owned } from '../heroes/heroes';
import { SPIRIT_DEW, spiritFood } from '../items/growth';
import {
  answer,
  countOf,
  type Goods,
  greet,
  helps,
  inPieces,
  isNewcomer,
  itemInfo,
  type Player,
  state,
  take,
} from '../kit';
import { give, keepApart, listOf, role } from '../role';
import { canCarry, carriedIn, isOpen, OPEN_AT, spiritsOn } from './carried';
import {
  fits,
  foodValue,
  grownTo,
  isSameKind,
  isSpirit,
  levelOf,
  levelsAbove,
  newborn,
  rarityOf,
  spiritInfo,
} from './spirits';

helps({
  [Help.WEAPON_SPIRITS]: [
    '器灵镶嵌',
    '红色及以上品质的武器、衣甲、鞋履、饰品可以镶嵌器灵。',
    '同一件装备不能镶嵌同种器灵。',
    '器灵属于部位，更换红色装备不会失去。',
    '用灵露、灵焰和多余的器灵可以铸灵升级。',
  ],
});

/** How many of each, by id. */
const kept = state('spirits', (player) => ({
  owned: isNewcomer(player)
    ? ({} as Goods)
    : (Object.fromEntries(newborn.map((id) => [id, 2 * (7 - rarityOf(id)) - 1])) as Goods),
}));

function keep(player: Player, id: number, more: number) {
  const { owned } = kept(player);
  owned[id] = (owned[id] ?? 0) + more;
  player.send.GC_QILING_BAG_CHANGE({ qiling: spiritInfo(id, owned[id]) });
  if (!owned[id]) delete owned[id];
}
keepApart(ItemConst.MAINTYPE_QILING, keep);

greet((player) => {
  // Those that once lay among the items, where nobody found them.
  const { items } = role(player);
  for (const id of newborn) {
    if (items[id]) keep(player, id, items[id]);
    delete items[id];
  }
  player.send.GC_QILING_LOGIN({
    openLvs: OPEN_AT.map((lv, i) => ({ pos: i + 1, lv })),
    expItems: Object.entries(spiritFood).map(([id, addExp]) => ({ item: itemInfo(Number(id), 1), addExp })),
  });
  const spirits = Object.entries(kept(player).owned).map(([id, count]) => spiritInfo(Number(id), count));
  inPieces(spirits, (qilings, isFirst) => player.send.GC_QILING_BAG_LIST({ qilings, isFirst }));
});

/** A place that spirits can be put into, and whose it is. */
function placeAt(player: Player, heroIndex: number, place: number, slot: number) {
  const hero = heroAt(player, heroIndex);
  if (hero && canCarry(hero, place) && isOpen(player, slot)) return { hero, inside: carriedIn(hero, place)[slot - 1] };
  player.refuse('该位置还不能镶嵌器灵');
  return undefined;
}

const put = (player: Player, hero: Owned, place: number, slot: number, id: number) =>
  change(player, hero, () => {
    spiritsOn(hero)[place] = carriedIn(hero, place).with(slot - 1, id);
  });

answer({
  CG_QILING_INFO(player, ids) {
    player.send.GC_QILING_INFO({ qilings: ids.filter(isSpirit).map((id) => spiritInfo(id)) });
  },
  CG_QILING_BOOK(player) {
    player.send.GC_QILING_BOOK({ qilings: newborn.map((id) => spiritInfo(id)), isFirst: 1 });
  },
  CG_QILING_PUT(player, heroId, heroIndex, subType, slot, id) {
    const at = placeAt(player, heroIndex, subType, slot);
    if (!at) return;
    const others = carriedIn(at.hero, subType).filter((other, i) => other && i !== slot - 1);
    if (id && (!kept(player).owned[id] || !fits(id, subType))) return player.refuse('器灵不足');
    if (id && others.some((other) => isSameKind(other, id))) return player.refuse('同一件装备不能镶嵌同种器灵');
    put(player, at.hero, subType, slot, id);
    if (id) keep(player, id, -1);
    if (at.inside) keep(player, at.inside, 1);
    player.send.GC_QILING_PUT({ heroId, heroIndex, subType, slot, qilings: id ? [spiritInfo(id)] : [] });
  },
  CG_QILING_UP_QUERY(player, heroId, heroIndex, subType, slot) {
    const at = placeAt(player, heroIndex, subType, slot);
    if (at?.inside) {
      player.send.GC_QILING_UP_QUERY({ heroId, heroIndex, subType, slot, levels: levelsAbove(at.inside) });
    }
  },
  CG_QILING_UP_DO(player, heroId, heroIndex, subType, slot, ids, counts) {
    const at = placeAt(player, heroIndex, subType, slot);
    if (!at?.inside) return;
    const food = ids.map((id, i) => ({ id, count: counts[i], isSpirit: isSpirit(id) }));
    const held = ({ id, isSpirit }: (typeof food)[number]) =>
      isSpirit ? (kept(player).owned[id] ?? 0) : spiritFood[id] ? countOf(player, id) : 0;
    if (!food.length || food.some((one) => one.count < 1 || one.count > held(one))) return player.refuse('材料不足');
    const exp = food.reduce((sum, { id, count }) => sum + count * (spiritFood[id] ?? foodValue(id)), 0);
    const risen = rise(at.inside, exp);
    const goods: Goods = Object.fromEntries(food.filter((one) => !one.isSpirit).map(({ id, count }) => [id, count]));
    if (!take(player, { ...goods, [ItemConst.ITEM_GOLD]: risen.gold })) return;
    for (const { id, count } of food.filter((one) => one.isSpirit)) keep(player, id, -count);
    const over = Math.floor(risen.over / spiritFood[SPIRIT_DEW]);
    const back: Goods = over ? { [SPIRIT_DEW]: over } : {};
    give(player, back);
    put(player, at.hero, subType, slot, risen.id);
    const qiling = spiritInfo(risen.id);
    player.send.GC_QILING_UP_DO({ heroId, heroIndex, subType, slot, returned: listOf(back), qiling });
  },
});

/** As far as the experience reaches. What is left over comes back. */
function rise(id: number, exp: number) {
  let [over, gold, level] = [exp, 0, levelOf(id)];
  for (const next of levelsAbove(id)) {
    if (over < next.exp!) break;
    over -= next.exp!;
    gold += next.jinbi!;
    level = next.lv!;
  }
  return { id: grownTo(id, level), gold, over };
}
