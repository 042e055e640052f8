// Races of strength, of payments and of draws.
import { iconOf } from '../../../art/items';
import { festivalOf } from '../../../src/data/eventGroups';
import { roleAt } from '../../arena/people';
import { filled } from '../../items/template';
import { prizes } from '../../mail/prizes';
import { crowdOf, everybodyHere, serverOf } from '../../people/crowd';
import { wasOn } from '../frame';
import { cityIcons } from '../icons';
import { answer, Deed, events, ItemConst, Panel, type Player, role, rounds, switches, withEventOn } from '../kit';
import { on, type Runner, race } from './race';

const round = rounds(7);
const HERO_BOX = iconOf('box', 6);
const { ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING, ITEM_GOLD } = ItemConst;
const SHOWN = 100;

const races = switches('races', {
  long: { about: 'The race of the strongest has a hundred thousand places', value: false },
});

const strength = race('strength', {
  runs: on(Panel.OPENING_RANKING),
  round,
  others: everybodyHere,
  reached: (player, uuid) => roleAt(player, uuid).zhandouli ?? 0,
  own: (player) => role(player).zhandouli,
  rewards: prizes([1, 2, 3, 10, 20, 50, 100], (share) => ({
    [ITEM_ZUANSHI]: 200 * share,
    [ITEM_SHENJIANGLING]: share,
    [ITEM_YINGHUN]: 4000 * share,
  })),
  needs: [250_000, 200_000, 150_000, 100_000, 60_000, 40_000, 20_000],
  title: '群雄争锋奖励',
  text: '群雄争锋已经结束，您的最终排名是第{1}，这是您的奖励。',
});

const points = race('points', {
  runs: on(Panel.POINTS_RANKING),
  round,
  others: crowdOf(0),
  best: 3200,
  least: 20,
  own: (_, since) => 10 * since(Deed.DRAW),
  rewards: prizes([1, 2, 3, 10, 50], (share) => ({
    [ITEM_SHENJIANGLING]: 2 * share,
    [ITEM_ZHAOJINLIN]: 3 * share,
    [ITEM_GOLD]: 50_000 * share,
  })),
  needs: [4000, 2000, 1500, 500, 100],
  title: '积分排行奖励',
  text: '积分排行已经结束，您的最终排名是第{1}，这是您的奖励。',
});

const festival = race('festival', {
  runs: on(Panel.FESTIVAL_RANKING, Panel.FESTIVAL_RANKING_3773, Panel.FESTIVAL_RANKING_3783),
  round,
  others: crowdOf(0),
  best: 9800,
  least: 6,
  own: (_, since) => since(Deed.PAYMENT),
  rewards: prizes([1, 2, 3, 10, 20, 50, 100], (share) => ({
    [ITEM_ZUANSHI]: 300 * share,
    [ITEM_SHENJIANGLING]: 2 * share,
    [ITEM_ZHAOJINLIN]: 2 * share,
  })),
  needs: [12_000, 5000, 3000, 1000, 300, 98, 18],
  title: '节日排行奖励',
  text: '节日排行已经结束，您的最终排名是第{1}，这是您的奖励。',
});

/** Each festival sells a pack that is enough for the last places, and one of them is always on. */
const smallOffers = [Panel.FESTIVAL_SHOP, Panel.FESTIVAL_SHOP_3774, Panel.FESTIVAL_SHOP_3784] as const;

/** Amounts of money travel in tenths. */
const TENTHS = 10;
const recharge = race('recharge', {
  runs: on(Panel.RECHARGE_RANKING),
  round: rounds(1),
  others: crowdOf(0),
  best: 5200,
  least: 6,
  own: (_, since) => since(Deed.PAYMENT),
  rewards: prizes([1, 2, 3, 10, 20, 50, 100], (share) => ({
    // The first three choose a hero.
    ...(share > 4 ? { [HERO_BOX]: share - 4 } : {}),
    [ITEM_ZUANSHI]: 150 * share,
    [ITEM_ZHAOJINLIN]: 2 * share,
    [ITEM_YINGHUN]: 2000 * share,
  })),
  needs: [3000, 2000, 1000, 300, 98, 30, 18],
  title: '每日充值榜奖励',
  text: '昨日您在充值榜上排名第{1}，这是您的奖励。',
});

const roles = (player: Player, { uuid }: Runner) => (uuid ? [roleAt(player, uuid)] : []);
const rechargeLine = (player: Player, one: Runner) => ({
  rank: one.rank,
  roleBase: roles(player, one),
  value: TENTHS * one.value,
  needValue: TENTHS * one.need,
});

/** Who recruits most while a festival lasts. */
const recruits = race('recruits', {
  runs: on(Panel.FESTIVAL_RANKING_3776),
  round,
  others: crowdOf(0),
  best: 900,
  least: 10,
  own: (_, since) => since(Deed.DRAW),
  rewards: prizes([1, 2, 3, 10, 20, 50, 100], (share) => ({
    [ITEM_ZHAOJINLIN]: 3 * share,
    [ITEM_YINGHUN]: 4000 * share,
  })),
  needs: [800, 600, 400, 200, 100, 50, 20],
  title: '招募排行奖励',
  text: '招募排行已经结束，您的最终排名是第{1}，这是您的奖励。',
});

const festivalRace = (name: string, runners: typeof festival, valueText: string, need: string, panelId: Panel) => ({
  name,
  picture: Panel.FESTIVAL_RANKING,
  round,
  show(player: Player, { leftTime }: { leftTime: number }) {
    const board = runners.board(player);
    const line = (one: Runner) => ({
      rank: one.rank,
      roleBase: roles(player, one),
      needValue: one.need,
      value: one.value,
      desc: filled(need, one.need),
    });
    player.send.GC_OPENACT_CHONGBANG_QUERY({
      ranks: board.map(line),
      ownRank: line(runners.ownIn(player, board)),
      rewards: runners.tiers.map(({ need: least, ...tier }, i) => ({ ...tier, id: i + 1, desc: filled(need, least) })),
      leftTime,
      panelId,
      groupId: festivalOf(panelId),
      valueText,
    });
  },
});
const chargeRace = (offers: Panel) =>
  festivalRace('冲榜有礼', festival, '累计充值（元）', '累计充值{1}元可上榜', offers);

cityIcons({ [Panel.RECHARGE_RANKING]: { name: '充值榜', order: 15, lv: 20 } });
events({
  [Panel.OPENING_RANKING]: {
    name: '群雄争锋',
    round,
    show(player, { leftTime }) {
      const board = strength.board(player);
      player.send.GC_ABS_ACT_CHONGBANG_QUERY({
        leftTime,
        desc1: '战力',
        desc2: '上榜需战力≥%d',
        point: strength.ownIn(player, board).value,
        ranks: board.flatMap(({ uuid, rank, value }) =>
          uuid ? [{ rank, roleBase: roleAt(player, uuid), svrName: serverOf(uuid), point: value }] : [],
        ),
        rewards: strength.tiers.map(({ minRank, maxRank, items, need }, i) => ({
          needPoint: need,
          rank1: minRank,
          rank2: races.long && i === strength.tiers.length - 1 ? 100_000 : maxRank,
          reward: items,
        })),
      });
    },
  },
  [Panel.POINTS_RANKING]: {
    name: '积分排行',
    round,
    show(player, { leftTime }) {
      const board = points.board(player);
      const need = { desc: '积分达到{1}可上榜', descArg: '' };
      const line = (one: Runner) => ({
        rank: one.rank,
        roleBase: roles(player, one),
        point: one.value,
        needPoint: one.need,
        ...need,
      });
      player.send.GC_ABS_ACT_SINGLE_BILLBOARD_QUERY({
        leftTime,
        pointText: '积分：{1}',
        ranks: board.map(line),
        ownRank: [line(points.ownIn(player, board))],
        rewards: points.tiers.map(({ minRank, maxRank, items, need: needPoint }) => ({
          needPoint,
          rank1: minRank,
          rank2: maxRank,
          reward: items,
          ...need,
        })),
      });
    },
  },
  [Panel.FESTIVAL_RANKING]: chargeRace(Panel.FESTIVAL_SHOP),
  [Panel.FESTIVAL_RANKING_3773]: chargeRace(Panel.FESTIVAL_SHOP_3774),
  [Panel.FESTIVAL_RANKING_3776]: festivalRace(
    '招募排行',
    recruits,
    '招募次数',
    '招募{1}次可上榜',
    Panel.FESTIVAL_SHOP_3774,
  ),
  [Panel.FESTIVAL_RANKING_3783]: chargeRace(Panel.FESTIVAL_SHOP_3784),
  [Panel.RECHARGE_RANKING]: {
    name: '充值榜',
    show(player) {
      const board = recharge.board(player);
      const panelId = smallOffers.find((page) => wasOn(player, page)) ?? Panel.FESTIVAL_SHOP;
      player.send.GC_DAILY_TOPUP_BOARD_QUERY({
        panelId,
        groupId: festivalOf(panelId),
        ranks: board.slice(0, 3).map((one) => rechargeLine(player, one)),
        rewards: recharge.tiers.map(({ need, ...tier }, i) => ({ ...tier, id: i + 1, needValue: TENTHS * need })),
        rank: recharge.ownIn(player, board).rank,
      });
    },
  },
});

const withRecharge = withEventOn(Panel.RECHARGE_RANKING);
answer({
  CG_DAILY_TOPUP_BOARD_RANK_QUERY(player, activityId) {
    withRecharge(player, activityId, () => {
      const board = recharge.board(player);
      player.send.GC_DAILY_TOPUP_BOARD_RANK_QUERY({
        ranks: board.slice(0, SHOWN).map((one) => rechargeLine(player, one)),
        ownRank: rechargeLine(player, recharge.ownIn(player, board)),
        needText: '{1}充值{2}元可上榜',
        needArg: '本日',
      });
    });
  },
});
