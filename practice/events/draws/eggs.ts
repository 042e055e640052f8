// Golden eggs, which hammers open. One of them is free now and then.
import { HOUR } from '../../../src/base/durations';
import { Help } from '../../../src/data/Help';
import { ItemConst } from '../../../src/data/ItemConst';
import { Panel } from '../../../src/data/Panel';
import { catalogue } from '../../items/catalogue';
import { LUCKY_HAMMER } from '../../items/money';
import { filled } from '../../items/template';
import { answer, give, helps, itemInfo, type Player, playersHere, regrowing, rounds, switches, take } from '../../kit';
import { events, showAgain, showNews, withEventOn } from '../frame';
import { goals, steps } from '../goals';
import { drawn, goodsOf, infoOf, prize, winLog } from '../luck';

/**
 * Keeps a board of eggs for each player, where a slot holds the index of the prize that was in it.
 * A request picks the whole eggs, smash takes the payment, draws and gives the prizes, and the
 * page is then shown again. Free smashes grow back with time, and the count of smashed eggs feeds
 * the goal boxes.
 */
const PAGE = Panel.HAPPY_EGG;
const round = rounds(7);
const EGGS = 8;
const FREE = 2;
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING } = ItemConst;

/** Their chances are of a hundred. */
const prizes = [
  prize(ITEM_ZUANSHI, 1888, 1),
  prize(ITEM_SHENJIANGLING, 5, 3),
  prize(ITEM_ZHAOJINLIN, 3, 9),
  prize(ITEM_ZUANSHI, 188, 12),
  prize(ITEM_JINJIEGUO, 200, 15),
  prize(164, 5, 15),
  prize(ITEM_YINGHUN, 4000, 20),
  prize(ITEM_GOLD, 60_000, 25),
];
const log = winLog('eggs', round, '砸出了', prizes);

/**
 * Makes a new array for each board, since smash writes into it. The mark is -1 because 0 is
 * already the index of the first prize.
 */
const closed = () => Array.from({ length: EGGS }, () => -1);
export const board = round.state('eggs', () => ({
  /** What was in each of them; -1 for those that are whole. */
  eggs: closed(),
  smashed: 0,
}));

const free = regrowing('freeEggs', { most: FREE, each: () => 4 * HOUR });
export const eggs = switches('eggs', {
  free: {
    about: 'Everybody may smash one egg for nothing, now',
    run() {
      for (const player of playersHere()) {
        free.add(player, 1);
        showNews(player, PAGE);
      }
    },
  },
  pots: { about: 'The eggs are pots', value: false },
});

/**
 * The goals follow the smashed count, which a refresh of the eggs leaves alone, so progress
 * carries over from one board to the next.
 */
const boxes = goals(PAGE, round, (player) =>
  steps([5, 15, 30, 60, 100], board(player).smashed, (place) => ({
    [ITEM_ZUANSHI]: 100 * place,
    [ITEM_SHENJIANGLING]: place,
  })),
);

/** All at once cost what their button says: free hammers are for single eggs. */
function smash(player: Player, places: readonly number[], isAll: boolean) {
  const mine = board(player);
  // One free smash and one egg give 1, so no hammer is taken. All eight at once give 0 and cost
  // eight hammers.
  const gratis = isAll ? 0 : Math.min(free(player).count, places.length);
  if (places.length > gratis && !take(player, { [LUCKY_HAMMER]: places.length - gratis })) return false;
  // Free smashes are spent only after the hammers have been taken, so a payment that fails uses up
  // none of them.
  for (let i = 0; i < gratis; i++) free.spend(player);
  const won = places.map((place) => {
    // The index is stored, not the prize itself. The page looks it up in the same list, so the
    // order of the prizes gives the stored numbers their meaning.
    mine.eggs[place] = drawn(player, prizes);
    return prizes[mine.eggs[place]];
  });
  mine.smashed += places.length;
  log.add(player, won);
  give(player, goodsOf(won));
  return true;
}

events({
  [PAGE]: {
    name: '砸金蛋',
    round,
    show(player, { activityId: id }) {
      const mine = board(player);
      const { count, next } = free(player);
      player.send.GC_ABS_ACT_EGG_QUERY({
        artId: eggs.pots ? 21_000 : 0,
        info: {
          id,
          eggInfo: mine.eggs.map((won, i) => ({
            id: i + 1,
            flag: Number(won >= 0),
            item: won < 0 ? [] : [infoOf(prizes[won])],
          })),
          freeCnt: count,
          freeCntMax: FREE,
          leftTime: next,
          smashCnt: mine.smashed,
          boxInfo: boxes.listOf(player).map(({ id, items, state, of }) => ({
            id,
            item: items,
            flag: state,
            maxCnt: of,
          })),
          record: log.records(player),
          smashCost: itemInfo(LUCKY_HAMMER, 1),
          tips: Help.HAPPY_EGG,
        },
      });
    },
    claim: (player, id) => void boxes.take(player, id),
    isRed: (player) => free(player).count > 0 || boxes.isReady(player),
  },
});

const withEggs = withEventOn(PAGE);
answer({
  CG_ABS_ACT_SMASH_EGG(player, activityId, eggId, isAll) {
    withEggs(player, activityId, (event) => {
      const { eggs } = board(player);
      // The ids in requests start at 1, so egg 3 is place 2. With isAll every egg still whole is
      // picked: a board with three broken ones yields five places.
      const whole = eggs.flatMap((won, place) => (won < 0 && (isAll || place === eggId - 1) ? [place] : []));
      if (!whole.length) player.refuse('金蛋已经砸开了');
      else if (smash(player, whole, !!isAll)) {
        player.send.GC_ABS_ACT_SMASH_EGG({});
        showAgain(player, event);
      }
    });
  },
  CG_ABS_ACT_REFRESH_EGG(player, activityId) {
    withEggs(player, activityId, (event) => {
      board(player).eggs = closed();
      showAgain(player, event);
    });
  },
  CG_ABS_ACT_SUPER_FUND_REWARD_QUERY(player) {
    player.send.GC_ABS_ACT_SUPER_FUND_REWARD_QUERY({
      rewards: prizes.map((one, i) => ({ index: i + 1, item: infoOf(one) })),
    });
  },
});

// The chances add up to 100, so each can be printed as a percentage. The names are looked up while
// the module loads, so each prize needs a catalogue entry with a name.
helps({
  [Help.HAPPY_EGG]: [
    '砸金蛋',
    '每砸开一枚金蛋，消耗一把幸运锤，必得一份奖励。',
    '每隔4小时可以免费砸一次，最多攒2次，只能逐个砸。',
    '砸开的次数越多，达标宝箱里的奖励越好。',
    ...prizes.map(({ item, count, chance }) => filled('{1}×{2} ({3}%)', catalogue.get(item)!.name!, count, chance)),
  ],
});
