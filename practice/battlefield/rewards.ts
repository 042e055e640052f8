// What spent tokens bring, to everybody and once more to those who have opened the treasury.
import { ItemConst } from '../../src/data/ItemConst';
import { total } from '../heroes/heroes';
import { type Goods, type Player, reward } from '../kit';
import { sendUnclaimed } from '../mail';
import { product } from '../purchases';
import { listOf } from '../role';
import { campaign, war } from './war';

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_ZHAOJINLIN, ITEM_JINJIEGUO, ITEM_SHENJIANGLING } = ItemConst;

const PRICE = 68;
export const treasury = product(2021, PRICE, '战场宝库');
export const VIP_EXP = 10 * PRICE;

const steps = [5, 10, 20, 30, 45, 60, 80, 100, 130, 160, 200];
const freeAt = (place: number): Goods => {
  const size = place + 1;
  const more: Goods = size % 3 ? { [ITEM_YINGHUN]: 1000 * size } : { [ITEM_ZHAOJINLIN]: size / 3 };
  return { [ITEM_GOLD]: 20_000 * size, ...more };
};
const treasureAt = (place: number): Goods => {
  const size = place + 1;
  const more: Goods = size % 2 ? { [ITEM_JINJIEGUO]: 120 * size } : { [ITEM_SHENJIANGLING]: size / 2 };
  return { [ITEM_ZUANSHI]: 60 * size, ...more };
};

export const account = war.state('battlefieldRewards', () => ({
  isBought: false,
  /** Steps of which the reward was taken. */
  free: [] as number[],
  treasury: [] as number[],
}));
type Track = 'free' | 'treasury';
const goodsOf: Readonly<Record<Track, (place: number) => Goods>> = { free: freeAt, treasury: treasureAt };

/** Steps that can be taken now. */
const readyIn = (player: Player, track: Track) =>
  track === 'treasury' && !account(player).isBought
    ? []
    : steps.filter((step) => campaign(player).used >= step && !account(player)[track].includes(step));
const goodsIn = (player: Player, track: Track) =>
  readyIn(player, track).map((step) => goodsOf[track](steps.indexOf(step)));
war.ends((player) => {
  sendUnclaimed(player, '烽火战场', goodsIn(player, 'free'));
  sendUnclaimed(player, '战场宝库', goodsIn(player, 'treasury'));
});

export const hasReward = (player: Player) => readyIn(player, 'free').length > 0;
export const hasTreasure = (player: Player) => readyIn(player, 'treasury').length > 0;

export const listIn = (player: Player, track: Track) => {
  const ready = readyIn(player, track);
  return steps.map((step, place) => ({
    id: place + 1,
    needCnt: step,
    reward: listOf(goodsOf[track](place)),
    status: account(player)[track].includes(step) ? 2 : Number(ready.includes(step)),
  }));
};

/** All that is ready, at once. */
export function takeAll(player: Player, track: Track) {
  const ready = readyIn(player, track);
  if (!ready.length) {
    player.refuse('不能领取');
    return;
  }
  const goods = total(goodsIn(player, track));
  account(player)[track].push(...ready);
  reward(player, goods);
}
