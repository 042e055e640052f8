// What the campaign brings by itself: income for every minute, and sweeps for those who can't wait.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import {
  answer,
  Deed,
  day,
  deed,
  give,
  itemInfo,
  type Player,
  playersHere,
  role,
  seconds,
  switches,
  take,
  welcome,
} from '../kit';
import { holds } from '../privileges/held';
import { listOf } from '../role';
import { ratesOf } from '../role/pace';
import { campaign, findsOf, hereOf, idleTime, incomeOf, LONGEST, placeOf } from './stages';

const SHORTEST = 5;
const SWEPT_TIME = 7200;
const SWEEPS = 5;
/** Those of the privilege, which cost nothing. */
const MORE_SWEEPS = 3;
/** Of the first ones; all others cost as much as the last. */
const PRICES = [0, 20, 50, 80, 100];

const moreFor = (player: Player) => (holds(player, Panel.SWEEP_PRIVILEGE) ? MORE_SWEEPS : 0);
/** So many each day. */
export const sweepsOf = (player: Player) => SWEEPS + moreFor(player);
export const freeSweepsOf = (player: Player) => PRICES.filter((price) => !price).length + moreFor(player);
const priceOf = (player: Player, done: number) => PRICES[Math.max(0, done - moreFor(player))] ?? PRICES.at(-1)!;

/** More income for VIPs, now and on the next level. */
function bonusOf(player: Player) {
  const { vipLv } = role(player);
  return { vipLv, vipExtra: 5 * vipLv, nextVipLv: vipLv + 1, nextVipExtra: vipLv < 12 ? 5 * (vipLv + 1) : -1 };
}

/** What so many seconds bring this player. */
export const ownIncome = (player: Player, time: number) => incomeOf(player, time, bonusOf(player).vipExtra);

const told = ({ exp, gold, souls, bounty }: ReturnType<typeof ratesOf>) => ({
  expRate: exp,
  jinbiRate: gold,
  yinghunRate: souls,
  xushangRate: bounty,
});

/** Sweeps of today. */
export const sweptBy = (player: Player) => day.deeds(player, Deed.SWEEP);

/** Nothing more gathers until the player takes what is there. */
function tellWhenFull(player: Player) {
  const time = idleTime(player);
  if (time < LONGEST) return;
  const items = findsOf(hereOf(player)).map((item) => itemInfo(item, 1));
  player.send.GC_BATTLE_HANG_TIME_SPILL({ time, maxTime: LONGEST, items });
}
welcome(tellWhenFull);

switches('campaign', {
  away: {
    about: 'Everybody was away for twelve hours: the campaign has gathered all that it can',
    run() {
      for (const player of playersHere()) {
        campaign(player).since = seconds() - LONGEST;
        tellWhenFull(player);
      }
    },
  },
});

answer({
  CG_BATTLE_HANG_GET(player) {
    const time = idleTime(player);
    if (time <= SHORTEST) {
      player.refuse('没有可领取的收益');
      return;
    }
    const bonus = bonusOf(player);
    const { since } = campaign(player);
    const goods = incomeOf(player, time, bonus.vipExtra, since);
    const sweepsBy = (moment: number) => Math.floor(moment / SWEPT_TIME);
    deed(player, Deed.IDLE_INCOME, sweepsBy(since + time) - sweepsBy(since));
    campaign(player).since = seconds();
    give(player, goods);
    player.send.GC_BATTLE_HANG_GET({ items: listOf(goods), ...told(ratesOf(hereOf(player))), ...bonus });
  },
  CG_BATTLE_MOPUP_QUERY(player) {
    const doneCnt = sweptBy(player);
    player.send.GC_BATTLE_MOPUP_QUERY({
      items: listOf(ownIncome(player, SWEPT_TIME)),
      leftCnt: sweepsOf(player) - doneCnt,
      price: priceOf(player, doneCnt),
      doneCnt,
      hasPower: Number(holds(player, Panel.SWEEP_PRIVILEGE)),
    });
  },
  CG_BATTLE_MOPUP_FIGHT(player) {
    const done = sweptBy(player);
    const price = priceOf(player, done);
    if (done >= sweepsOf(player)) player.refuse('今日扫荡次数已用完');
    else if (!price || take(player, { [ItemConst.ITEM_ZUANSHI]: price })) {
      const bonus = bonusOf(player);
      const goods = ownIncome(player, SWEPT_TIME);
      deed(player, Deed.SWEEP);
      give(player, goods);
      player.send.GC_BATTLE_MOPUP_FIGHT({ items: listOf(goods), ...bonus });
    }
  },
  CG_BATTLE_NODE_DETAIL_QUERY(player, stage) {
    const items = findsOf(stage).map((item) => itemInfo(item, 1));
    player.send.GC_BATTLE_NODE_DETAIL_QUERY({ ...told(ratesOf(stage)), items, name: placeOf(stage) });
  },
});
