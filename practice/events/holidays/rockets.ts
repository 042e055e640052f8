// Fireworks to let off, and who lets off most of them.
import { Help } from '../../../src/data/Help';
import { ItemConst } from '../../../src/data/ItemConst';
import { roleAt } from '../../arena/people';
import { ROCKET } from '../../items/money';
import { prizes } from '../../mail/prizes';
import { crowdOf, serverOf } from '../../people/crowd';
import { roundOf } from '../calendar';
import { events, showAgain, showNews, withEventOn } from '../frame';
import { answer, Deed, deed, goals, helps, itemInfo, Panel, playersHere, steps, switches, take } from '../kit';
import { drawFor, infoOf, prize, winLog } from '../luck';
import { on, race } from '../races/race';

const PAGE = Panel.FLOWERS;
/**
 * Points, boxes, the log and the ranking all hang on this one term.
 */
const round = roundOf(PAGE);
/**
 * Used for the boxes and for the ranking, so that both show the same score. The help text names
 * the number as well.
 */
const POINTS = 10;
const OPTIONS = [1, 10];
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING } = ItemConst;

/**
 * The chances add up to 100, so each is a percentage: 888 ITEM_ZUANSHI come once in a hundred
 * draws.
 */
const pool = [
  prize(ITEM_ZUANSHI, 888, 1),
  prize(ITEM_SHENJIANGLING, 3, 4),
  prize(ITEM_ZHAOJINLIN, 2, 10),
  prize(ITEM_ZUANSHI, 66, 15),
  prize(ITEM_JINJIEGUO, 120, 20),
  prize(ITEM_YINGHUN, 2500, 25),
  prize(ITEM_GOLD, 40_000, 25),
];
const log = winLog('rockets', round, '燃放礼花获得', pool);

const sky = round.state('rockets', () => ({ points: 0 }));
/**
 * In rockets, the boxes need 10, 30, 60 and 100. The last one brings 600 ITEM_ZUANSHI and 8
 * ITEM_ZHAOJINLIN.
 */
const boxes = goals(PAGE, round, (player) =>
  steps([100, 300, 600, 1000], sky(player).points, (place) => ({
    [ITEM_ZUANSHI]: 150 * place,
    [ITEM_ZHAOJINLIN]: 2 * place,
  })),
);

/**
 * The six `needs` belong to the six steps of `prizes` in the same order, so a step added to one
 * has to be added to the other. The first asks for 3000 points, which is 300 rockets.
 */
const ranking = race('rockets', {
  runs: on(Panel.FLOWER_RANKING),
  paysAt: 3,
  round,
  others: crowdOf(1),
  best: 12_000,
  least: 60,
  rises: true,
  // The score comes from the recorded deeds and not from `sky`: 120 rockets let off are 1200
  // points.
  own: (_, since) => POINTS * since(Deed.FIREWORKS),
  rewards: prizes([1, 2, 3, 10, 20, 50], (share) => ({
    [ITEM_ZUANSHI]: 400 * share,
    [ITEM_SHENJIANGLING]: 2 * share,
    [ITEM_ZHAOJINLIN]: 3 * share,
  })),
  needs: [3000, 2000, 1500, 800, 400, 100],
  title: '礼花排行奖励',
  text: '礼花排行已经结束，您的最终排名是第{1}，这是您的奖励。',
});

export const rockets = switches('rockets', {
  end: {
    about: 'The ranking of fireworks ends now, and its places are paid by mail',
    // Goes through the players here one by one, and ends the ranking for each before the page is
    // announced as changed.
    run() {
      for (const player of playersHere()) {
        ranking.end(player);
        showNews(player, Panel.FLOWER_RANKING);
      }
    },
  },
});

events({
  [PAGE]: {
    name: '燃放礼花',
    round,
    show(player, { leftTime }) {
      player.send.GC_ABS_ACT_ITEM_GIVE_QUERY({
        leftTime,
        item: itemInfo(ROCKET, 1),
        rewards: boxes.listOf(player).map(({ id, items, state, of, done }) => ({
          id,
          item: items,
          status: state,
          needScore: of,
          nowScore: done,
        })),
        prizes: pool.map(infoOf),
        records: log.records(player),
      });
    },
    claim: (player, id) => void boxes.take(player, id),
    isRed: boxes.isReady,
  },
  [Panel.FLOWER_RANKING]: {
    name: '礼花排行',
    round,
    // The board is fetched once, so that the player's own value and the list come from the same
    // standing. Rows without a `uuid` have nobody to show and are left out.
    show(player, { panelId, leftTime }) {
      const board = ranking.board(player);
      player.send.GC_ABS_ACT_BILLBOARD_ITEM_GIVE({
        panelId,
        leftTime,
        point: ranking.ownIn(player, board).value,
        pointText: '燃放值：{1}',
        needText: '上榜需燃放值≥{1}',
        ranks: board.flatMap(({ rank, uuid, value }) =>
          uuid ? [{ rank, roleBase: roleAt(player, uuid), svrName: serverOf(uuid), point: value }] : [],
        ),
        rewards: ranking.tiers.map(({ minRank, maxRank, items, need }) => ({
          rank1: minRank,
          rank2: maxRank,
          reward: items,
          needPoint: need,
        })),
      });
    },
  },
});

const withRockets = withEventOn(PAGE);
answer({
  CG_ABS_ACT_ITEM_GIVE_DO(player, activityId, count) {
    withRockets(player, activityId, (event) => {
      // The count is checked before anything is taken, so only one or ten rockets can be spent at
      // a time.
      if (!OPTIONS.includes(count) || !take(player, { [ROCKET]: count })) return;
      // Feeds the boxes only.
      sky(player).points += POINTS * count;
      // Feeds the ranking, which reads this deed. Without it the boxes would fill while the
      // player's rank stood still.
      deed(player, Deed.FIREWORKS, count);
      // Each rocket is a draw of its own, so ten bring ten prizes, and all of them go into the log
      // that the page shows.
      log.add(player, drawFor(player, pool, count));
      showAgain(player, event);
    });
  },
});

helps({
  [Help.FLOWERS]: [
    '燃放礼花',
    '每燃放一枚冲天礼花，必得一份奖励，并得到10点燃放值。',
    '燃放值达到要求，可以打开宝箱。',
    '燃放值越高，在礼花排行中的名次越好。活动结束时，奖励通过邮件发放。',
  ],
});
