// The king war: how the player stands on its ladder, and the strength and the idle hours that belong to it.

import { HOUR } from '../../src/base/durations';
import { Help } from '../../src/data/Help';
import { Panel } from '../../src/data/Panel';
import { cityIcons } from '../events/icons';
import { PEAK_COIN } from '../items/money';
import { answer, helps, isNewcomer, type Player, reward, seconds, state } from '../kit';
import { beforeChange, ladder, ladderSeason, standingOf, whenTurned } from './ladder';
import { hasOrderReward } from './order';
import { teamsIn } from './ranks';
import { rewardDots } from './rewards';
import { buyStrength, offerOfStrength, strength } from './strength';

const MOST_HOURS = 24;
/** Whoever has played for long finds something when he comes for the first time. */
const BEFORE = 5 * HOUR;

const idle = state('kingwarIdle', (player) => ({
  since: seconds() - (isNewcomer(player) ? 0 : BEFORE),
  /** What lay in the chest then, and the hours that it took. */
  hours: 0,
  coins: 0,
}));

/** What idle hours bring, the more the higher the player stands. */
const perHour = (player: Player) => 10 + 2 * standingOf(player).icon;
function chestOf(player: Player) {
  const { since, hours, coins } = idle(player);
  const fresh = Math.min(MOST_HOURS - hours, (seconds() - since) / HOUR);
  return { hours: hours + fresh, coins: coins + fresh * perHour(player) };
}
/** Whatever was earned with a rank stays there when the player has another one. */
const keepEarned = (player: Player) => Object.assign(idle(player), chestOf(player), { since: seconds() });
beforeChange.push(keepEarned);
ladderSeason.ends(keepEarned);

function sendLadder(player: Player) {
  const { phase, left } = ladderSeason(player);
  const { icon, name, score, most, bouts, before, rank } = standingOf(player);
  const { price, left: leftPurchases } = offerOfStrength(player);
  const { hours, coins } = chestOf(player);
  player.send.GC_KINGBATTLE_QUERY({
    info: {
      state: Number(phase === 'fights'),
      leftTime: left,
      rank: ladder.rankOf(player),
      score,
      maxScore: most,
      lvIcon: icon,
      lvName: name,
      cacheScore: before,
      upgradeResults: bouts,
      teamCnt: teamsIn(rank),
      rewardRed: Number(rewardDots(player) > 0),
      warOrderRed: Number(hasOrderReward(player)),
      tiliCnt: strength(player).count,
      tiliCost: price,
      tiliLeftBuyCnt: leftPurchases,
      hangOutCnt: Math.floor(coins),
      hangOutCntMax: Math.floor(coins + (MOST_HOURS - hours) * perHour(player)),
      hangTime: Math.floor(hours * HOUR),
      hangOutPer: perHour(player),
    },
  });
}
whenTurned(sendLadder);

answer({
  CG_KINGBATTLE_QUERY: sendLadder,
  CG_KINGBATTLE_HANG_GET(player) {
    const count = Math.floor(chestOf(player).coins);
    if (count) {
      Object.assign(idle(player), { since: seconds(), hours: 0, coins: 0 });
      reward(player, { [PEAK_COIN]: count });
    } else player.refuse('暂无收益');
    sendLadder(player);
  },
  CG_KINGBATTLE_TILI_BUY(player) {
    if (!buyStrength(player)) return;
    sendLadder(player);
    player.send.GC_KINGBATTLE_TILI_BUY();
  },
});

cityIcons({
  [Panel.KING_WAR]: {
    name: '巅峰之战',
    order: 9,
    now: (player) => ({ isRed: rewardDots(player) > 0 || hasOrderReward(player) }),
  },
});

helps({
  [Help.KING_WAR]: [
    '巅峰之战',
    '点击开始匹配，与段位相近的主公交手。',
    '积分满一阶便升到下一阶；满三阶后进行晋级赛，三局两胜即可升段。',
    '青铜一队出战，白银两队，黄金起三队。胜场相同时，兵力折损较少的一方获胜。',
    '每场对决消耗一点体力，体力会慢慢恢复，也可以用元宝购买。',
    '离线时巅峰宝箱也会积攒巅峰币，最多积攒24小时。',
  ],
  [Help.KING_WAR_PEAK]: ['巅峰赛', '常规赛的前128名参加巅峰赛，一路淘汰，直至决出王者。', '其余主公可以助威、竞猜。'],
});
