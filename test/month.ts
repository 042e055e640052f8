// A month of somebody who comes three times a day, takes whatever is there, and spends it on those who fight. Nobody watches,
// so that it takes seconds.
import { campaign } from '../practice/campaign';
import { heroAt, heroBag, type Owned, personOf, powerOf } from '../practice/heroes/heroes';
import { fits, type Need, needsOf } from '../practice/heroes/stars';
import { ORE, PLACES } from '../practice/heroes/strengthening';
import { catalogue } from '../practice/items/catalogue';
import { fragmentsFor } from '../practice/items/fragments';
import { countOf, Deed, deeds, type Player, role } from '../practice/kit';
import { openingOf } from '../practice/notices/openings';
import { levelFor } from '../practice/role/pace';
import { HOUR } from '../src/base/durations';
import { announcements } from '../src/data/announcements';
import { Combat } from '../src/data/Combat';
import { ItemConst } from '../src/data/ItemConst';
import { Shop } from '../src/data/Shop';
import { coins, laterGrowth } from './laterGrowth';
import { type Server, startServer } from './server';
import { surroundings } from './surroundings';

/** From one visit to the next. */
const VISITS = [3, 6, 15];
/** Whoever has lost so often in a row grows first. */
const PATIENCE = 3;
/** Of the campaign, in an hour. */
const FIGHTS = 60;
const BEASTS = 7;
/** So many heroes are kept for the stars of others. */
const SPARE = 40;
const FEW = 3;
/** What heroes grow by. */
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN } = ItemConst;
const PURSES = [ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ORE, ...coins];
const upTo = (count: number) => Array.from({ length: count }, (_, i) => i + 1);

export interface Day {
  lv: number;
  stage: number;
  power: number;
  won: number;
  lost: number;
  /** What is open or goes on now, and did not the day before. */
  news: readonly string[];
  /** The purse that is fullest for what there is to buy with it: how often it would pay the highest price so far. */
  fullest: { name: string; times: number };
}

const spent = (player: Player) => deeds(player, Deed.SPENDING);

/** Asks for what may cost something, and remembers the highest prices. */
function buyer({ player, ask }: Server) {
  const held = () => PURSES.map((item) => countOf(player, item));
  const prices = PURSES.map(() => 1);
  return {
    /** Says whether anything was paid. */
    buy(...request: Parameters<Server['ask']>) {
      const [before, paid] = [held(), spent(player)];
      (ask as (...request: readonly unknown[]) => unknown)(...request);
      for (const [i, count] of held().entries()) prices[i] = Math.max(prices[i], before[i] - count);
      return spent(player) > paid;
    },
    fullest() {
      const purses = held().map((count, i) => ({
        name: catalogue.get(PURSES[i])!.name!,
        times: Math.round(count / prices[i]),
      }));
      return purses.sort((a, b) => b.times - a.times)[0];
    },
  };
}

export type Buyer = ReturnType<typeof buyer>;

/** What stands around the city, and which places have opened with a word. */
function lookout({ told, ask }: Server) {
  const known = surroundings([]);
  const look = () => surroundings(told.splice(0), known);
  return {
    names() {
      const { icons, systems } = look();
      const open = [...systems.values()].flatMap(({ id, isOpen }) => {
        const { news } = openingOf(id) ?? {};
        return isOpen && news ? announcements[news] : [];
      });
      return [...[...icons.values()].map(({ name }) => name), ...new Set(open)];
    },
    /** Where something can be taken. */
    redTabs() {
      const groups = [...look().icons.values()].filter(({ red }) => red);
      return groups.flatMap(({ panelID }) =>
        ask('CG_YUNYING_GROUP_LIST', panelID).GC_YUNYING_GROUP_LIST!.tabs.filter(({ red }) => red),
      );
    },
  };
}

/** Takes all that waits. */
function take({ ask }: Server, { buy }: Buyer, { redTabs }: ReturnType<typeof lookout>) {
  ask('CG_BATTLE_HANG_GET');
  while (buy('CG_BATTLE_MOPUP_FIGHT'));
  ask('CG_MAIL_ALL_GET');
  for (const stage of upTo(40)) ask('CG_BATTLE_TONGGUAN_REWARD_GET', stage);
  ask('CG_BATTLE_EXTRA_REWARD');
  for (const kind of [1, 2]) {
    for (const task of upTo(7)) ask('CG_DAILYTASK_GET_REWARD', kind, task - 1);
    for (const box of upTo(4)) ask('CG_DAILYTASK_GET_HUOYUEBOX', kind, box - 1);
  }
  for (const aim of upTo(4)) ask('CG_CHENGJIU_GET', aim - 1);
  for (const task of upTo(4)) ask('CG_MAINTASK_SUB_GET', task - 1);
  ask('CG_MAINTASK_GET');
  for (const gift of upTo(8)) ask('CG_ONLINE_GET_REWARD', gift - 1);
  for (const floor of upTo(20)) ask('CG_HUANGJINGTOWER_REWARD_GET', floor);
  for (const { id } of redTabs()) {
    const isLeft = (gift: number) => ask('CG_ABS_ACT_GET', id, gift, 1, 1).GC_YUNYING_GROUP_UPDATE?.tab.red;
    upTo(12).every(isLeft);
  }
  ask('CG_HERO_BOOK_GET_ALL_REWARD');
  ask('CG_JINBI_EXCHANGE_DO', 1);
}

/** Spends it, on heroes first. */
function spender(server: Server, shop: Buyer) {
  const { buy } = shop;
  const { player, ask } = server;
  const bag = () => heroBag(player);
  const fighters = () => bag().lineup.flatMap((index) => heroAt(player, index) ?? []);
  const others = () => bag().owned.filter(({ index }) => !bag().lineup.includes(index));
  const idsOf = (heroes: readonly Owned[]) =>
    [heroes.map(({ id }) => id), heroes.map(({ index }) => index)] as [number[], number[]];

  /** Heroes who can be given for that. */
  function spare(needs: readonly Need[]) {
    const left = others();
    const given = needs.flatMap((need) => {
      const found = left.filter((one) => fits(need, one)).slice(0, need.cnt);
      for (const one of found) left.splice(left.indexOf(one), 1);
      return found;
    });
    return idsOf(given);
  }

  function draw() {
    do while (buy('CG_DRAWCARD_OP', 2, 10));
    while (retire());
    ask('CG_DRAWCARD_OP', 2, 1);
  }
  /** Whoever is of no use makes room for others, and leaves his soul. */
  function retire() {
    const wanted = fighters().map(({ id }) => id);
    const free = others().filter(({ id }) => !wanted.includes(id));
    const useless = free.filter(({ star }, i) => star < 4 || (star === 5 && i >= SPARE)).slice(0, 10);
    if (useless.length) ask('CG_FENJIE', 2, ...idsOf(useless));
    return useless.length > 0;
  }
  /** One more of those who fight, for souls. */
  function call() {
    const wanted = fighters().map(({ id }) => id);
    for (const { itemData, itemIndex } of forSouls().filter((one) => wanted.includes(one.itemData.id))) {
      while (buy('CG_SHOP_BUY', Shop.HERO_SOULS, itemData.id, itemIndex, 1));
    }
    for (const id of wanted) ask('CG_SUIPIAN_SUMMON', id, fragmentsFor(5));
  }
  const forSouls = () => ask('CG_SHOP_QUERY', Shop.HERO_SOULS).GC_SHOP_QUERY!.goods;
  /** The best by stars, and then those of whom there are most, or more to be had: they rise next. */
  function lineUp() {
    const sold = forSouls().map(({ itemData }) => itemData.id);
    const copies = ({ id }: Owned) => bag().owned.filter((one) => one.id === id).length + (sold.includes(id) ? FEW : 0);
    const names = new Set<number>();
    const best = bag()
      .owned.toSorted((a, b) => b.star - a.star || copies(b) - copies(a) || powerOf(b) - powerOf(a))
      .filter(({ id }) => !names.has(id) && names.add(id))
      .slice(0, 6)
      .sort((a, b) => personOf(a.id)!.job - personOf(b.id)!.job);
    ask('CG_COMBAT_POS_UPDATE', Combat.CAMPAIGN, best.map(({ index }) => index).join('|'), 1, '');
  }

  function raise(hero: Owned) {
    const { star } = hero;
    ask('CG_HERO_JUEXING_DO', hero.id, hero.index, ...spare(needsOf(hero)));
    return hero.star > star;
  }
  const worth = (item = 0) => Number(catalogue.get(item)?.equip?.[0]?.zhanli ?? 0);
  function arm({ id, index, worn }: Owned) {
    const held = Object.entries(role(player).items).flatMap(([item, count]) => (count > 0 ? [Number(item)] : []));
    for (const place of PLACES) {
      const fitting = held.filter((item) => worth(item) && catalogue.get(item)?.subType === place);
      const [best] = fitting.sort((a, b) => worth(b) - worth(a));
      if (worth(best) > worth(worn?.[place])) ask('CG_HERO_EQUIP_PUTON', id, index, best);
    }
  }
  /** Levels, grades and strength, for whoever is behind first. */
  function train() {
    const gains = fighters()
      .sort((a, b) => a.lv - b.lv)
      .flatMap(({ id, index }) => [
        buy('CG_HERO_LEVEL_UP', id, index),
        buy('CG_HERO_UPGRADE_DO', id, index),
        ...PLACES.map((place) => buy('CG_EQUIP_STRENGTHEN_DO', id, index, 0, place, 0)),
      ]);
    return gains.some(Boolean);
  }
  /** What comes later: beasts, weapons, crystals, runes and the souls of war. */
  function growFurther() {
    for (const beast of upTo(BEASTS)) {
      ask('CG_PET_ACTIVE', beast);
      while (buy('CG_PET_LV_UP', beast) || buy('CG_PET_JUEXING_UP', beast) || buy('CG_PET_STAR_UP', beast));
    }
    for (const [i, { id, index }] of fighters().entries()) {
      ask('CG_SHENBING_HERO_PUTON', id, index, i + 1);
      ask('CG_SHUIJING_JIHUO', id, index);
      while (buy('CG_SHUIJING_UPLV_DO', 0, id, index));
      for (const slot of [1, 2]) ask('CG_FUWEN_UNLOCK_GRID', slot, id, index);
      ask('CG_FUWEN_PUTON_QUICK', id, index);
      for (const slot of [1, 2]) while (buy('CG_FUWEN_LV_UP', 0, 0, slot, id, index));
    }
    later.grow();
  }

  const later = laterGrowth(server, shop, fighters, spare);

  return {
    contend: later.contend,
    power: () => fighters().reduce((sum, hero) => sum + powerOf(hero), 0),
    grow() {
      draw();
      ask('CG_HERO_JUEXING_ONEKEY');
      lineUp();
      call();
      for (const hero of fighters()) {
        while (raise(hero));
        arm(hero);
      }
      while (train());
    },
    growFurther,
  };
}

/** Fights until he can't win any more. */
function fighter(server: Server, grow: () => void) {
  const { player, ask } = server;
  const wins = (type: number, target = '') => server.fight(type, target).GC_COMBAT_FINISH?.result.ret === 1;
  return {
    /** Says how often he has won and lost. */
    campaign() {
      const mine = campaign(player);
      const results = { won: 0, lost: 0 };
      let inVain = 0;
      while (inVain < PATIENCE && results.won + results.lost < FIGHTS && role(player).lv >= levelFor(mine.stage)) {
        if (mine.isAtGate) ask('CG_BATTLE_NODE_SET', mine.stage);
        if (wins(Combat.CAMPAIGN)) {
          results.won++;
          inVain = 0;
        } else {
          results.lost++;
          inVain++;
          grow();
        }
      }
      return results;
    },
    elsewhere() {
      const level = Math.min(8, Math.floor(role(player).lv / 10));
      for (const dungeon of upTo(4)) {
        for (const at of upTo(level).reverse()) while (wins(Combat.DAILY_DUNGEON, String(100 * dungeon + at)));
      }
      const floor = () => ask('CG_HUANGJINGTOWER_QUERY').GC_HUANGJINGTOWER_QUERY!.floors[0]?.lv;
      while (wins(Combat.ILLUSION_TOWER, String(floor())));
    },
  };
}

export function playMonth(days = 30, tell: (day: number, player: Player) => void = () => {}): Day[] {
  const server = startServer({ isNewcomer: true });
  const shop = buyer(server);
  const around = lookout(server);
  const heroes = spender(server, shop);
  const fights = fighter(server, heroes.grow);
  let known: readonly string[] = [];
  return upTo(days).map((day) => {
    let [won, lost] = [0, 0];
    for (const hours of VISITS) {
      take(server, shop, around);
      heroes.grow();
      const results = fights.campaign();
      [won, lost] = [won + results.won, lost + results.lost];
      fights.elsewhere();
      heroes.contend();
      heroes.grow();
      heroes.growFurther();
      server.pass(hours * HOUR);
    }
    tell(day, server.player);
    const before = known;
    known = around.names();
    return {
      ...{ lv: role(server.player).lv, stage: campaign(server.player).stage, power: heroes.power(), won, lost },
      news: known.filter((name) => !before.includes(name)),
      fullest: shop.fullest(),
    };
  });
}
