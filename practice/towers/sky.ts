// The sky tower, which all heroes climb: a key for each floor.

import { Help } from '../../src/data/Help';
import { battles, beginBattle } from '../fight/kinds';
import { answer, helps, itemInfo } from '../kit';
import { listOf } from '../role';
import { floorOf, gainsOf, hasReward, rewardsOf, sky, takeReward } from './climb';
import { fightsIn, guardsAt, headsOf, storeysOf } from './floors';
import { buyKeys, KEY, keysOf, offer } from './keys';
import { winnersOf } from './others';

// Answers what clients ask about the sky tower and registers its battle. Guards, gains and
// progress come from the parts shared with the camps; its own is the price, a key where the camps
// count victories. Opening, buying and fighting all work on the same `keysOf`.
answer({
  CG_HUANGJINGTOWER_QUERY(player) {
    const { count: tili, next: leftTime } = keysOf(player);
    const floors = storeysOf(player, sky);
    player.send.GC_HUANGJINGTOWER_QUERY({ tili, leftTime, floors, hasReward: Number(hasReward(player, sky)) });
  },
  CG_HUANGJINGTOWER_BUY_TILI_QUERY: (player) =>
    player.send.GC_HUANGJINGTOWER_BUY_TILI_QUERY({ ...offer, item: itemInfo(KEY, 1) }),
  CG_HUANGJINGTOWER_BUY_TILI_DO: buyKeys,
  // `guardsAt` already reckons with the player's defeats on his own floor, so the power told here
  // is the one he will meet, not that of fresh guards.
  CG_HUANGJINGTOWER_FIGHT_QUERY(player, lv) {
    const guards = guardsAt(player, sky, lv);
    player.send.GC_HUANGJINGTOWER_FIGHT_QUERY({
      lv,
      zhandouli: guards.role?.zhandouli,
      monsters: headsOf(guards),
      rewards: listOf(gainsOf(lv)),
    });
  },
  CG_HUANGJINGTOWER_QUERY_FIGHT_DATA: (player, lv) =>
    player.send.GC_HUANGJINGTOWER_QUERY_FIGHT_DATA({ lv, videos: winnersOf(player, lv) }),
  // Battles take their target as text; `fightsIn` turns it back into a number.
  CG_HUANGJINGTOWER_SAODANG: (player, lv) => beginBattle(player, sky.combat, String(lv), true),
  CG_HUANGJINGTOWER_REWARD_QUERY: (player) =>
    player.send.GC_HUANGJINGTOWER_REWARD_QUERY({
      nowLv: floorOf(player, sky) - 1,
      rewards: rewardsOf(sky)
        .listOf(player)
        .map((goal) => ({
          id: goal.id,
          needLv: goal.of,
          status: goal.state,
          reward: listOf(goal.goods),
        })),
    }),
  CG_HUANGJINGTOWER_REWARD_GET(player, id) {
    // Has to come before the answer, whose `hasReward` tells whether anything is left after this
    // one.
    takeReward(player, sky, id);
    player.send.GC_HUANGJINGTOWER_REWARD_GET({ hasReward: Number(hasReward(player, sky)) });
  },
});

battles({
  [sky.combat]: fightsIn(sky, {
    // Only looks whether there is a key. It is spent by `pay`, which `fought` calls after a
    // victory, so a defeat costs none.
    has(player) {
      const canOpen = keysOf(player).count > 0;
      if (!canOpen) player.refuse('塔钥用完了，点钥匙旁的加号购买，或等它恢复');
      return canOpen;
    },
    pay: keysOf.spend,
  }),
});

helps({
  [Help.ILLUSION_TOWER]: [
    '通天塔',
    '每层都有守将，打败他就能登上更高一层。',
    '每胜一层消耗一把塔钥，落败不消耗。塔钥每半小时恢复一把，也可以用元宝购买。',
    '打不过时，先给武将升级、升星、换上更好的装备。',
    '到达一定高度，可以领取爬塔奖励。',
  ],
});
