// What carries somebody on when levels come slowly: he measures himself with others, and buys with their coins what heroes
// still grow by.
import type { Owned } from '../practice/heroes/heroes';
import type { Need } from '../practice/heroes/stars';
import { SOUL_STONE, STAR_DUST, TACTICS_SCROLL, TALENT_BOOK } from '../practice/items/growth';
import { WEAPON_HAMMER } from '../practice/items/money';
import { countOf } from '../practice/kit';
import { beastSouls } from '../practice/shop/wares';
import { ids as tactics } from '../practice/tactics/tactics';
import { weaponItems } from '../practice/weapons/weapons';
import { Combat } from '../src/data/Combat';
import { ItemConst } from '../src/data/ItemConst';
import { Shop } from '../src/data/Shop';
import type { Buyer } from './month';
import type { Server } from './server';

const { ITEM_PATH_106, ITEM_PATH_107, ITEM_PATH_108, ITEM_LONGMAI, ITEM_PEIYU, ITEM_ZUANSHI } = ItemConst;
/** With which coins what is bought. */
const counters: readonly (readonly [shop: number, coin: number, wares: readonly number[]])[] = [
  [Shop.ARENA, ITEM_PATH_106, [TACTICS_SCROLL, TALENT_BOOK]],
  [Shop.DRILL, ITEM_PATH_107, [SOUL_STONE, STAR_DUST, WEAPON_HAMMER]],
  [Shop.WISHING, ITEM_PATH_108, [ITEM_PEIYU]],
  [Shop.DISCOUNT, ITEM_ZUANSHI, beastSouls],
  [Shop.DRAGON_LAIR, ITEM_LONGMAI, weaponItems.map(([{ id }]) => id)],
];
export const coins = counters.map(([, coin]) => coin);

const upTo = (count: number) => Array.from({ length: count }, (_, i) => i + 1);
const GATES = 15;
const WEAPONS = 10;

export function laterGrowth(
  { player, ask, fight }: Server,
  { buy }: Buyer,
  fighters: () => readonly Owned[],
  spare: (needs: readonly Need[]) => [ids: number[], indexes: number[]],
) {
  const wins = (type: number, target: string) => fight(type, target).GC_COMBAT_FINISH?.result.ret === 1;

  function contend() {
    for (;;) {
      const { targets = [], freeCnt = 0 } = ask('CG_JJC_TARGET_FIND').GC_JJC_TARGET_FIND ?? {};
      const [weakest] = targets.toSorted((a, b) => a.roleBase.zhandouli - b.roleBase.zhandouli);
      if (!freeCnt || !weakest) break;
      wins(Combat.LEAGUE, weakest.roleBase.uuid);
    }
    ask('CG_DRILL_SAODANG');
    upTo(GATES).every((gate) => {
      const { stage } = ask('CG_DRILL_SEC').GC_DRILL_ID!;
      return stage !== gate || wins(Combat.DRILL, String(gate));
    });
    if (buy('CG_BUY_ZHUANPAN_CNT', 1, 10)) ask('CG_ZHUANPAN_GET_REWARD', 1, 10);
  }

  function shopAround() {
    for (const [shop, , wares] of counters) {
      for (;;) {
        const { goods } = ask('CG_SHOP_QUERY', shop).GC_SHOP_QUERY!;
        const wanted = goods
          .filter(({ itemData, nowBuy, maxCanBuy }) => wares.includes(itemData.id) && nowBuy < maxCanBuy)
          .sort((a, b) => countOf(player, a.itemData.id) - countOf(player, b.itemData.id));
        if (!wanted.some(({ itemData, itemIndex }) => buy('CG_SHOP_BUY', shop, itemData.id, itemIndex, 1))) break;
      }
    }
  }

  function teach({ id, index }: Owned) {
    for (const slot of upTo(4)) {
      ask('CG_TIANFU_LOCK_DO', index, slot);
      buy('CG_TIANFU_ON_DO', index, slot, 1);
      while (buy('CG_TIANFU_UP_DO', index, slot, 1));
      const { material } = ask('CG_ZHANFA_GRID_QUERY', index, slot).GC_ZHANFA_LOCK_QUERY ?? {};
      if (material) ask('CG_ZHANFA_LOCK_DO', index, slot, ...spare([material as Need]));
      buy('CG_ZHANFA_JIHUO_DO', index, slot, tactics[10 + slot]);
      while (buy('CG_ZHANFA_UP_DO', index, slot));
      while (buy('CG_HERO_EQUIP_ZHUHUN_UP', id, index, slot, 0, 0));
    }
    ask('CG_WUHUN_UNLOCK', index);
    for (const star of upTo(5)) while (buy('CG_WUHUN_JUEXING_UP', index, star, [], []));
    while (buy('CG_WUHUN_LV_UP', index));
  }

  return {
    contend,
    grow() {
      shopAround();
      for (const weapon of upTo(WEAPONS)) {
        ask('CG_SHENBING_ACTIVE', weapon);
        while (
          buy('CG_SHENBING_LV_UP', weapon) ||
          buy('CG_SHENBING_JUEXING_UP', weapon) ||
          buy('CG_SHENBING_STAR_UP', weapon)
        );
      }
      for (const hero of fighters()) teach(hero);
    },
  };
}
