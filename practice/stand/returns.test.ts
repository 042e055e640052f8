/*
 * Puts a hero through the requests by which he grows, undoes that again, and compares what the
 * player holds before and after. begin opens a server with a rich player and one hero; held, which
 * it returns, takes a snapshot whenever it is called. train works on that same player by requests,
 * apart from the extra heroes it adds as material. The order matters: snapshot, training, return,
 * then comparison.
 */
import { expect, test } from 'vitest';
import { iconOf } from '../../art/items';
import { ItemConst } from '../../src/data/ItemConst';
import { startServer } from '../../test/server';
import { addHero, heroBag } from '../heroes';
import { catalogue } from '../items/catalogue';
import { SPIRIT_DEW } from '../items/growth';
import { LUCKY_HAMMER } from '../items/money';
import { role } from '../role';
import { runesIn } from '../runes/bag';

const GUAN_YU = 201001;
const { ITEM_GOLD, ITEM_REBORN, ITEM_JINJIEGUO } = ItemConst;
const SOUL = 105;
const times = (count: number, run: (i: number) => unknown) => Array.from({ length: count }, (_, i) => run(i + 1));

/** Somebody with plenty of everything, and all that he has. */
function begin(star: number) {
  const server = startServer();
  const mine = role(server.player);
  Object.assign(mine, { gold: 1e12, diamonds: 1e6, lv: 100 });
  for (const id of catalogue.keys()) mine.items[id] = 1e6;
  const { index: at, id } = addHero(server.player, GUAN_YU, star);
  // A function, so that it reads the state at the time of the call. The items are copied by the
  // spread and the spirits cloned, or later training would change the earlier snapshot too.
  const held = () => ({
    ...mine.items,
    [ITEM_GOLD]: mine.gold,
    runes: runesIn(server.player).length,
    spirits: structuredClone((server.player.saved.spirits as { owned: object }).owned),
  });
  return { ...server, id, at, held };
}

/** All ways in which a hero grows, each of them several steps. */
function train({ ask, player, id, at }: ReturnType<typeof begin>) {
  const another = () => addHero(player, id, 5).index;
  times(4, () => {
    times(99, () => ask('CG_HERO_LEVEL_UP', id, at));
    times(2, () => ask('CG_HERO_UPGRADE_DO', id, at));
  });
  for (const kind of ['weapon', 'clothes', 'shoes', 'ornament'] as const) {
    ask('CG_HERO_EQUIP_PUTON', id, at, iconOf(kind, 45));
  }
  ask('CG_SHUIJING_JIHUO', id, at);
  times(3, () => ask('CG_SHUIJING_UPLV_DO', 1, id, at));
  ask('CG_PEISHI_OPEN_DO', at, id);
  times(9, () => ask('CG_PEISHI_DO_UP', at, id));
  ask('CG_LIANBAO_OPEN_DO', at, id, [another(), another()].join('|'), '');
  times(9, () => ask('CG_LIANBAO_DO_UP', at, id));
  // Slot 2 of the tactics needs ten stars and a five-star copy of the hero, which begin(10) and
  // another() provide.
  ask('CG_ZHANFA_LOCK_DO', at, 2, [id], [another()]);
  ask('CG_ZHANFA_JIHUO_DO', at, 2, 9303);
  ask('CG_WUHUN_UNLOCK', at);
  ask('CG_WUHUN_LV_UP', at);
  times(4, (place) => {
    ask('CG_EQUIP_STRENGTHEN_DO', id, at, 0, place, 1);
    ask('CG_TIANFU_LOCK_DO', at, place);
    // Talent 1 is activated, then talent 2 replaces it, so both prices count: 10 + 15 = 25 books
    // in slot 1. Place 4 needs twelve stars and stays locked here.
    times(2, (talent) => ask('CG_TIANFU_ON_DO', at, place, talent));
    ask('CG_HERO_EQUIP_ZHUHUN_UP', id, at, place, 0, 0);
    ask('CG_LIANBAO_HOLE_WEAR_DO', at, id, place, iconOf('gem', 5 + place));
    ask('CG_PEISHI_HOLE_WEAR_DO', at, id, place, 0, place);
    ask('CG_YUPEI_UP_DO', id, at, place);
    times(16, (n) => ask('CG_QILING_PUT', id, at, place, 1, iconOf('spirit', n - 1)));
    ask('CG_QILING_UP_DO', id, at, place, 1, [SPIRIT_DEW], [100]);
  });
  times(2, (slot) => ask('CG_FUWEN_UNLOCK_GRID', slot, id, at));
  ask('CG_FUWEN_PUTON_QUICK', id, at);
}

test('all that a hero was given comes back when he begins anew and leaves', () => {
  const one = begin(10);
  const before = one.held();
  train(one);
  // Without this the last comparison would also pass if nothing had been spent at all.
  expect(one.held()).not.toEqual(before);
  one.ask('CG_HERO_REBORN', one.id, one.at);
  one.ask('CG_FENJIE', 2, [one.id], [one.at]);
  expect(heroBag(one.player).owned.some(({ index }) => index === one.at)).toBe(false);
  // What that costs and leaves, and what the god of wealth gives to those who train.
  const others = { [ITEM_REBORN]: 0, [ITEM_JINJIEGUO]: 0, [SOUL]: 0, [LUCKY_HAMMER]: 0 };
  // The four ids are set to 0 on both sides, as the later spread wins, so their amounts don't
  // count.
  expect({ ...one.held(), ...others }).toEqual({ ...before, ...others });
});
