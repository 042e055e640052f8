// What stages give when they are cleared, and what is promised for later ones.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { addHero, beginner, briefOf } from '../heroes';
import { answer, type Goods, gives, type Player, reward } from '../kit';
import { listOf } from '../role';
import { campaign } from './stages';

const REWARDED = [1, 3, 6, 10, 15, 20, 30, 40];
const gainsOf = (stage: number) => ({ [ItemConst.ITEM_ZUANSHI]: 20 + stage, [ItemConst.ITEM_JINJIEGUO]: stage });
const READY = 1;
const AHEAD = 2;

const isReady = ({ stage, taken }: ReturnType<typeof campaign>, index: number) =>
  REWARDED.includes(index) && !taken.includes(index) && index < stage;
export const hasRewards = (player: Player) => REWARDED.some((index) => isReady(campaign(player), index));

function sendRewards(player: Player) {
  const mine = campaign(player);
  const rewards = REWARDED.filter((index) => !mine.taken.includes(index)).map((index) => ({
    index,
    levelName: String(index),
    reward: listOf(gainsOf(index)),
    status: isReady(mine, index) ? READY : AHEAD,
  }));
  player.send.GC_BATTLE_TONGGUAN_REWARD_QUERY({ rewards, battleId: mine.stage });
}

/** For so many stages: things, or somebody who joins the player. */
const promises: readonly ({ needs: number } & ({ goods: Goods } | { hero: number }))[] = [
  { needs: 3, goods: { [ItemConst.ITEM_ZHAOJINLIN]: 5 } },
  { needs: 6, hero: 202_001 },
  { needs: 10, goods: { [ItemConst.ITEM_ZUANSHI]: 300 } },
  { needs: 15, hero: 401_001 },
  { needs: 25, goods: { [ItemConst.ITEM_ZHAOJINLIN]: 20 } },
  { needs: 40, goods: { [ItemConst.ITEM_ZUANSHI]: 1000 } },
];

const isDue = ({ stage, gifts }: ReturnType<typeof campaign>) =>
  stage > (promises[gifts]?.needs ?? Number.POSITIVE_INFINITY);
export const hasPromise = (player: Player) => isDue(campaign(player));

export function promised(player: Player) {
  const { stage, gifts } = campaign(player);
  return promises.slice(gifts).map((promise) => ({
    state: Number(stage > promise.needs),
    needBattleID: promise.needs,
    extraItem: 'goods' in promise ? listOf(promise.goods) : [],
    extraHero: 'hero' in promise ? [briefOf(player, beginner(promise.hero))] : [],
  }));
}

function join(player: Player, heroId: number) {
  const hero = briefOf(player, addHero(player, heroId));
  player.send.GC_ITEM_GET_LIST_NICE({
    results: [{ heroSimple: [hero], isNew: 1, body: String(heroId), weightLv: hero.weightLv }],
  });
}

answer({
  CG_BATTLE_TONGGUAN_REWARD_QUERY: sendRewards,
  CG_BATTLE_TONGGUAN_REWARD_GET(player, index) {
    const mine = campaign(player);
    if (!isReady(mine, index)) {
      player.refuse('还不能领取');
      return;
    }
    mine.taken.push(index);
    reward(player, gainsOf(index));
    sendRewards(player);
  },
  CG_BATTLE_EXTRA_REWARD(player) {
    const mine = campaign(player);
    const promise = promises[mine.gifts];
    if (!isDue(mine)) {
      player.refuse('还不能领取');
      return;
    }
    mine.gifts++;
    if ('goods' in promise) reward(player, promise.goods);
    else join(player, promise.hero);
    player.send.GC_BATTLE_EXTRA_REWARD({ rewards: promised(player) });
  },
});

gives(Panel.STAGE_REWARDS, () => [gainsOf(1)]);
