// The battlefield: maps on which a hero goes from enemy to enemy, for tokens that come back with time.
import { Help } from '../../src/data/Help';
import { Panel } from '../../src/data/Panel';
import { cityIcons } from '../events/icons';
import { answer, helps, type Player } from '../kit';
import { sells } from '../purchases';
import './assists';
import './fights';
import { groundAt, grounds } from './maps';
import './ranks';
import { account, hasReward, hasTreasure, listIn, takeAll, treasury, VIP_EXP } from './rewards';
import { tellDots, tellField, tellTokens } from './tell';
import { buyTokens, campaign, isOn, opensIn, PRICE, PURCHASES, progressOn, today, war } from './war';

helps({
  [Help.BATTLEFIELD]: [
    '烽火战场',
    '点击地面移动，走到敌人身边即可挑战。击败守军，他身后的路障就会倒塌。',
    '战斗取胜或速战一次消耗一枚战场令。战场令随时间恢复，也可用元宝购买。',
    '击败过的统帅每日可以速战数次，每张地图的主帅不限次数。',
    '攻克当前地图后，可以前往已经开启的下一张地图。',
    '可以雇佣好友派遣的武将助战。活动结束时，按积分排名发放奖励。',
  ],
});

cityIcons({
  [Panel.BATTLEFIELD]: {
    name: '烽火战场',
    order: 8,
    hasTime: true,
    now(player) {
      const { phase, left } = war(player);
      return phase === 'fights' ? { isRed: hasReward(player) || hasTreasure(player), left } : undefined;
    },
  },
});

function tellRewards(player: Player) {
  player.send.GC_GARDEN_BATTLE_REWARD_QUERY({ usedCnt: campaign(player).used, rewards: listIn(player, 'free') });
}
function tellTreasury(player: Player) {
  player.send.GC_GARDEN_BATTLE_CHARGE_QUERY({
    ...{ usedCnt: campaign(player).used, isBuy: Number(account(player).isBought), vipExp: VIP_EXP },
    buyItem: treasury,
    rewards: listIn(player, 'treasury'),
  });
}

sells((player) =>
  account(player).isBought || war(player).phase !== 'fights'
    ? []
    : [
        {
          item: treasury,
          bought() {
            account(player).isBought = true;
            tellTreasury(player);
            tellDots(player);
          },
        },
      ],
);

answer({
  CG_GARDEN_BATTLE_QUERY(player) {
    if (!isOn(player)) return;
    tellDots(player);
    tellField(player);
  },
  CG_GARDEN_BATTLE_MAP_CHANGE(player, mapId) {
    const ground = groundAt(mapId);
    if (!ground || !isOn(player)) return;
    const before = grounds.slice(0, grounds.indexOf(ground));
    if (opensIn(player, ground)) player.refuse('该地图尚未开启');
    else if (before.some((one) => progressOn(player, one) < 100)) player.refuse('请先攻克当前地图');
    else {
      campaign(player).mapId = mapId;
      tellField(player, true);
    }
  },

  CG_GARDEN_BATTLE_ZCL_QUERY: tellTokens,
  CG_GARDEN_BATTLE_BUY_ZCL_QUERY(player) {
    player.send.GC_GARDEN_BATTLE_BUY_ZCL_QUERY({
      price: PRICE,
      boughtCnt: today(player).bought,
      maxCnt: PURCHASES,
    });
  },
  CG_GARDEN_BATTLE_BUY_ZCL_DO(player, count) {
    buyTokens(player, count);
    tellTokens(player);
  },

  CG_GARDEN_BATTLE_REWARD_QUERY: tellRewards,
  CG_GARDEN_BATTLE_CHARGE_QUERY: tellTreasury,
  CG_GARDEN_BATTLE_REWARD_GET(player) {
    takeAll(player, 'free');
    tellRewards(player);
    tellDots(player);
  },
  CG_GARDEN_BATTLE_CHARGE_GET(player) {
    takeAll(player, 'treasury');
    tellTreasury(player);
    tellDots(player);
  },

  CG_GARDEN_BATTLE_RECORD: (player) => player.send.GC_GARDEN_BATTLE_RECORD({ records: campaign(player).records }),
});
