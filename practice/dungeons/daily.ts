// Four dungeons that can be fought some times a day, each on several levels.

import { heroes } from '../../art/people';
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { Field } from '../fight/fields';
import { battles } from '../fight/kinds';
import { rivals } from '../fight/rivals';
import { starOf } from '../items/fragments';
import { filled } from '../items/template';
import {
  answer,
  Deed,
  day,
  deed,
  drop,
  foretold,
  give,
  gives,
  kindsIn,
  type Loot,
  type Player,
  reward,
  state,
  take,
  weekdayOf,
} from '../kit';
import { listOf } from '../role';
import { expIn } from '../role/pace';
import { ordinary } from '../runes/bag';

/**
 * These three hold for each dungeon by itself: 2 fights a day are free, and 5 more can be bought
 * at 50 ITEM_ZUANSHI apiece. That makes 7 fights at most, the last five for 250 together.
 */
const FREE = 2;
const MOST_BOUGHT = 5;
const PRICE = 50;
/** Of the player, for each level of a dungeon. */
const LEVELS = [10, 20, 30, 40, 50, 60, 70, 80];

const { ITEM_GOLD, ITEM_JINJIEGUO, ITEM_YINGHUN, ITEM_FUWENLV, ITEM_ZUANSHI, ITEM_ZHAOJINLIN } = ItemConst;

/**
 * The place of an entry in the list below, counted from 1, is the type that the messages and the
 * level ids use.
 */
interface Dungeon {
  panel: Panel;
  name: string;
  field: Field;
  /** Some of it is another thing on each day of the week. */
  loot(level: number, weekday: number): Loot;
}

const DAYS = 7;
const HEROES = 2;
/** The weak ones first: the higher a level, the better those whose fragments lie there. Within a week it is everybody. */
const masters = heroes.toSorted((one, other) => starOf(one) - starOf(other));
/**
 * Each level owns 14 heroes in a row, two for each weekday counted from 1. Level 1 on day 1 starts
 * at 0, on day 7 at 12, and level 2 on day 1 at 14. Behind the end of the list the slice is
 * shorter or empty, so a level may have no fragments to offer.
 */
const mastersAt = (level: number, weekday: number) => {
  const from = HEROES * (DAYS * (level - 1) + weekday - 1);
  return masters.slice(from, from + HEROES);
};
const FRAGMENTS = 10;

/** Each sign has its day, and the last level the best of them. */
const runeAt = (level: number, weekday: number) => {
  // Level 1 asks for rarity 2, levels 2 and 3 for 3, and so on up to 6 at level 8. There must be a
  // sign of each of these rarities, or the next line has nothing to take an id from.
  const signs = ordinary.filter(({ rare }) => rare === 2 + Math.floor(level / 2));
  // The remainder wraps round when there are fewer signs than days: with five of them, day 6 gives
  // index 1 again, as day 1 did.
  return signs[weekday % signs.length].id;
};

/**
 * The order is part of the ids that players have in their list of won levels. A new dungeon
 * belongs at the end; in the middle it would turn old victories into victories elsewhere.
 */
const dungeons: readonly Dungeon[] = [
  {
    panel: Panel.SILVER_DUNGEON,
    name: '银库守卫',
    field: Field.TOWN,
    loot: (level) => ({
      sure: { [ITEM_GOLD]: 20_000 * level },
      lucky: { [ITEM_ZUANSHI]: 20 },
    }),
  },
  {
    panel: Panel.ADVANCEMENT_DUNGEON,
    name: '果园守卫',
    field: Field.GREEN_WOOD,
    loot: (level) => ({ sure: { [ITEM_JINJIEGUO]: 20 * level }, lucky: { [ITEM_ZHAOJINLIN]: 1 } }),
  },
  {
    panel: Panel.HERO_DUNGEON,
    name: '演武教头',
    field: Field.CAMP,
    // The fragments are keyed by the body of their hero and spread into the same record as the
    // other lucky things.
    loot: (level, weekday) => ({
      sure: { [ITEM_YINGHUN]: 1500 * level },
      lucky: {
        [ITEM_ZHAOJINLIN]: 1,
        ...Object.fromEntries(mastersAt(level, weekday).map(({ body }) => [body, FRAGMENTS])),
      },
    }),
  },
  {
    panel: Panel.RUNE_DUNGEON,
    name: '铸符匠人',
    field: Field.HILLS,
    loot: (level, weekday) => ({
      sure: { [ITEM_FUWENLV]: 8 * level, [ITEM_GOLD]: 5000 * level },
      lucky: { [ItemConst.ITEM_FUWENSHENGJIE]: 1, [runeAt(level, weekday)]: 1 },
    }),
  },
];
const TYPES = dungeons.map((_, i) => i + 1);

/** A level is known by the number of its dungeon and its own. */
const idOf = (type: number, level: number) => type * 100 + level;
/**
 * Level 3 of the second dungeon is 203: 203 / 100 rounds down to 2, and the remainder is 3. There
 * is room for 99 levels before two dungeons would share an id.
 */
const typeOf = (id: number) => Math.floor(id / 100);
const levelOf = (id: number) => id % 100;
/**
 * Both halves must exist. 209 fails because there are eight levels, and 3 fails because type 0
 * looks at index -1.
 */
const isLevel = (id: number) => !!dungeons[typeOf(id) - 1] && !!LEVELS[levelOf(id) - 1];

/**
 * Needs an id that passed isLevel, since an unknown dungeon has no name to read. Id 203 gives
 * level 30 and 3 + 1 = 4 stars, id 208 level 80 and 7 stars.
 */
function guardsOf(id: number) {
  const lv = LEVELS[levelOf(id) - 1];
  return rivals(dungeons[typeOf(id) - 1].name, id, { lv, star: 3 + Math.floor(lv / 20) });
}

/** Once won, a level need not be fought again. */
const copies = state('copies', () => ({ won: [] as number[] }));
/**
 * Both are keyed by type and start empty, so every reader takes a missing entry for 0.
 */
const today = day.state('copiesToday', () => ({
  used: {} as Record<number, number>,
  bought: {} as Record<number, number>,
}));

/**
 * Bought fights raise the limit and leave the used ones alone: with 3 bought and 4 used, 5 - 4 = 1
 * is left.
 */
const mostOf = (player: Player, type: number) => FREE + (today(player).bought[type] ?? 0);
const leftOf = (player: Player, type: number) => mostOf(player, type) - (today(player).used[type] ?? 0);
/** How often each of them can still be fought today. */
export const dailyLeft = (player: Player) => TYPES.map((type) => leftOf(player, type));

/** One time less; false, with a word to the player, when there is none left. */
function spend(player: Player, id: number) {
  const type = typeOf(id);
  // This has to come before the count, because leftOf would grant an unknown type its two free
  // fights.
  if (!isLevel(id)) return false;
  if (leftOf(player, type) <= 0) {
    player.refuse('今日挑战次数已用完');
    return false;
  }
  // Nothing is written until both checks have passed, so a refusal costs nothing.
  const { used } = today(player);
  used[type] = (used[type] ?? 0) + 1;
  return true;
}

/** All of them bring experience besides. */
const MINUTES = 30;
function lootOf(player: Player, id: number): Loot {
  // The sure part is taken out to be joined with the experience, while the lucky part passes
  // through untouched. The experience goes by the level asked of the player, 30 for id 203, and
  // not by the 3.
  const { sure, ...loot } = dungeons[typeOf(id) - 1].loot(levelOf(id), weekdayOf(player));
  return { ...loot, sure: { ...sure, ...expIn(LEVELS[levelOf(id) - 1], MINUTES) } };
}
/** What the doors show. */
export const dailyRewards = dungeons.flatMap(({ loot }) => kindsIn(loot(1, 1).sure).slice(0, 1));

answer({
  CG_COPY_CHALLENGE_QUERY(player, type) {
    // The type comes from the message, so an unknown one ends here without an answer.
    const dungeon = dungeons[type - 1];
    if (!dungeon) return;
    const { won } = copies(player);
    player.send.GC_COPY_CHALLENGE_QUERY({
      type,
      leftTime: day(player).left,
      leftCnt: leftOf(player, type),
      maxCnt: mostOf(player, type),
      challenges: LEVELS.map((lvNeed, i) => {
        // Nothing is drawn here, this is a forecast; the real draw is made by drop after a victory
        // or a sweep. Within this callback the name reward means the forecast and hides the
        // imported function.
        const { rewards: reward, probableRewards: randomReward } = foretold(lootOf(player, idOf(type, i + 1)));
        return {
          id: idOf(type, i + 1),
          level: i + 1,
          lvNeed,
          zhandouliNeed: guardsOf(idOf(type, i + 1)).role?.zhandouli,
          reward,
          randomReward,
          saodang: Number(won.includes(idOf(type, i + 1))),
        };
      }),
      dots: dailyLeft(player).map((left) => Number(left > 0)),
    });
  },
  CG_COPY_CHALLENGE_SAODANG(player, id) {
    // The order matters: a level that was never won stops at the first test, before spend can take
    // a fight away.
    if (!copies(player).won.includes(id) || !spend(player, id)) return;
    const type = typeOf(id);
    reward(player, drop(player, lootOf(player, id)));
    deed(player, Deed.FIGHT, 1, Combat.DAILY_DUNGEON);
    player.send.GC_COPY_CHALLENGE_SAODANG({ type, leftCnt: leftOf(player, type) });
    player.send.GC_COPY_CHALLENGE_RED({ type, isRed: Number(leftOf(player, type) > 0) });
  },
  CG_COPY_BUY_CHALLENGE_QUERY: (player, type) =>
    player.send.GC_COPY_BUY_CHALLENGE_QUERY({
      type,
      price: PRICE,
      boughtCnt: today(player).bought[type] ?? 0,
      maxCnt: MOST_BOUGHT,
    }),
  CG_COPY_BUY_CHALLENGE_CNT(player, type, count) {
    const { bought } = today(player);
    const before = bought[type] ?? 0;
    // Zero and negative counts end here, so the price below cannot turn negative.
    if (!dungeons[type - 1] || count < 1) return;
    if (before + count > MOST_BOUGHT) player.refuse('今日购买次数已用完');
    else if (take(player, { [ITEM_ZUANSHI]: PRICE * count })) {
      // Written only once take has been paid. With 3 bought before, 2 more cost 100 and reach the
      // limit of 5, while 3 more are refused without a price.
      bought[type] = before + count;
      player.send.GC_COPY_BUY_CHALLENGE_CNT({ type, leftCnt: leftOf(player, type), maxCnt: mostOf(player, type) });
      // At least one fight was just added to a remainder that spend keeps from going below 0, so
      // the dot is lit without counting again.
      player.send.GC_COPY_CHALLENGE_RED({ type, isRed: 1 });
    }
  },
});

battles({
  [Combat.DAILY_DUNGEON]: {
    about: (_, id) => ({ combatName: filled('{1}级', levelOf(Number(id))) }),
    field: (_, id) => dungeons[typeOf(Number(id)) - 1].field,
    // The target may be any number, so it is tested before guardsOf looks into the lists.
    opponent: (_, id) => (isLevel(Number(id)) ? guardsOf(Number(id)) : undefined),
    fought(player, { isWon }, target) {
      const id = Number(target);
      const { panel } = dungeons[typeOf(id) - 1];
      // A defeat leaves before spend, so only victories use up a fight.
      if (!isWon) return { panelIDs: [panel] };
      spend(player, id);
      const { won } = copies(player);
      // Ids are kept once, however often the level is won again.
      if (!won.includes(id)) won.push(id);
      // Drawn a single time and kept, so that what is given and what is listed in the result are
      // the same things.
      const gains = drop(player, lootOf(player, id));
      give(player, gains);
      return { panelIDs: [panel], items: listOf(gains), param: String(leftOf(player, typeOf(id))) };
    },
    begins(player, target) {
      // Only a look at the count, nothing is taken yet; fought does that after a victory.
      const isPossible = leftOf(player, typeOf(Number(target))) > 0;
      if (!isPossible) player.refuse('今日挑战次数已用完');
      return isPossible;
    },
  },
});

for (const { panel, loot } of dungeons) {
  // The first level is enough here, because the sure things are of the same kinds on each level
  // and only their amounts grow.
  gives(panel, () => [loot(1, 1).sure]);
  // The lucky things change with level and weekday, so all 8 * 7 = 56 combinations are named.
  // Otherwise most heroes' fragments and many signs would be missing.
  gives(panel, () =>
    LEVELS.flatMap((_, i) => Array.from({ length: DAYS }, (_, day) => loot(i + 1, day + 1).lucky ?? {})),
  );
}
