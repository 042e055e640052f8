// Treasures take others in, and rise to the next kind.
import { ItemConst } from '../../src/data/ItemConst';
import { catalogue } from '../items/catalogue';
import { answer, countOf, type Goods, itemInfo, type Player, take } from '../kit';
import { give, listOf } from '../role';
import { change, heroAt } from './heroes';

const { EQUIP_SUBTYPE_SHENQI, ITEM_SHENQI_EXP_ID1, ITEM_SHENQI_EXP_ID2 } = ItemConst;
const pearls: Goods = { [ITEM_SHENQI_EXP_ID1]: 100, [ITEM_SHENQI_EXP_ID2]: 10 };
/** From one treasure to the same one of the next rarity. */
const STEP = 8;

const expOf = (item: number) => pearls[item] ?? catalogue.get(item)?.equip?.[0]?.exp ?? 0;
const expFor = (item: number) => 100 * (catalogue.get(item)?.rare ?? 1);

/** The treasure that a hero wears, what it becomes, and whose it is. */
function risingTreasure(player: Player, heroIndex: number) {
  const hero = heroAt(player, heroIndex);
  const item = hero?.worn?.[EQUIP_SUBTYPE_SHENQI];
  if (!hero || !item || catalogue.get(item)?.equip?.[0]?.args?.[0]) return undefined;
  return { hero, item, next: item + STEP };
}

answer({
  CG_SHENQI_UPLV_QUERY(player, heroId, heroIndex) {
    const { item, next } = risingTreasure(player, heroIndex) ?? {};
    if (!item || !next) return;
    player.send.GC_SHENQI_UPLV_QUERY({ heroId, heroIndex, needExp: expFor(item), nextItem: itemInfo(next, 1) });
  },
  CG_SHENQI_UPLV_DO(player, heroId, heroIndex, ids, counts) {
    const treasure = risingTreasure(player, heroIndex);
    if (!treasure) return;
    const { hero, item, next } = treasure;
    const spent: Goods = Object.fromEntries(ids.map((id, i) => [id, counts[i]]));
    const food = Object.entries(spent).map(([id, count]) => ({ id: Number(id), count }));
    const isFine = food.every(({ id, count }) => expOf(id) > 0 && count > 0 && countOf(player, id) >= count);
    const over = food.reduce((sum, { id, count }) => sum + expOf(id) * count, 0) - expFor(item);
    if (!isFine || over < 0) {
      player.refuse('材料不足');
      return;
    }
    take(player, spent);
    const back: Goods = over >= 10 ? { [ITEM_SHENQI_EXP_ID2]: Math.floor(over / 10) } : {};
    give(player, back);
    change(player, hero, () => {
      hero.worn = { ...hero.worn, [EQUIP_SUBTYPE_SHENQI]: next };
    });
    player.send.GC_HERO_EQUIP_PUTON({ heroId, heroIndex, equip: itemInfo(next, 1) });
    player.send.GC_SHENQI_UPLV_DO({ heroId, heroIndex, returned: listOf(back) });
  },
});
