// The great war: all players of a server take one land together.

import { Combat } from '../../src/data/Combat';
import { Help } from '../../src/data/Help';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { BuildType } from '../../src/features/worldwar/buildings/kinds';
import { BuildState } from '../../src/features/worldwar/map/states';
import { battles } from '../fight/kinds';
import { armyOf } from '../fight/lineups';
import { connection } from '../frame/server';
import { after, answer, day, give, gives, helps, itemInfo, now, type Player, reward, take } from '../kit';
import { crowdOf } from '../people/crowd';
import { listOf } from '../role';
import { bonusOf } from './buffs';
import { cities, cityIds, prizeOf, spoilsOf } from './cities';
import { guardsOf } from './guards';
import { showMarket, showTreasury } from './houses';
import { canFight, claimed, frontsOf, hasFallen, isClaimed, logOf, remember, stateAt } from './land';
import { fights, limitsOf, pace, tellCity, tellFights, tellLand, tellNews, won } from './tell';
import { earn } from './week';

/**
 * Answers the war's requests, sets up its battles and lets others win beside the player while he
 * is looking. A victory in battle and a sweep both end in `win`, which spends a fight, marks the
 * city as beaten, adds merit and passes the gain on to `won`. The goods are handed out before that
 * by whoever calls `win`. Claims go another way, through `claim`, and touch neither fights nor
 * merit.
 */
const { ITEM_ZUANSHI, ITEM_TILI } = ItemConst;
const MERIT = 10;

// Others fight, too

const TURN = 7000;
/** They are watched for so long after the player has last asked for anything. */
const PATIENCE = 300_000;
const looked = new WeakMap<Player, number>();
/**
 * Players with a running chain of turns; it keeps a second request from starting a second chain,
 * which would double the pace of the others.
 */
const watched = new WeakSet<Player>();

function look(player: Player) {
  looked.set(player, now());
  if (watched.has(player)) return;
  watched.add(player);
  after(TURN, () => goOn(player));
}

function goOn(player: Player) {
  if (!player.line || now() - (looked.get(player) ?? 0) > PATIENCE) {
    watched.delete(player);
    return;
  }
  // The next turn is booked before the checks below, so a silent connection or a land without
  // fronts skips one turn instead of ending the chain.
  after(TURN, () => goOn(player));
  // A line that has gone dead brings no news either.
  if (connection.silent) return;
  const front = player.oneOf(frontsOf(player));
  // For a random number from 0 up to 1 the gain is 2 to 6: 0.5 gives 2 + 2 = 4.
  if (front) won(player, front, 2 + Math.floor(5 * player.random()), player.oneOf(crowdOf(0)));
}

// What the player does

/** A fight that he can fight there, or he hears why not. */
function isReady(player: Player, id: number) {
  // `canFight` comes first, as it turns away ids without a city before `type` is read.
  const isPossible = canFight(player, id) && cities[id].type !== BuildType.QA;
  if (!isPossible) player.refuse('此处无法战斗');
  else if (!fights(player).count) player.refuse('体力不足');
  return isPossible && fights(player).count > 0;
}

/**
 * `remember` has to come before `won`, which reads the states anew: a first victory is then told
 * as BEATEN, unless the city falls by it. Merit grows with the ring: 10 * 3 = 30 in ring 3.
 */
function win(player: Player, id: number) {
  fights.spend(player);
  remember(player, id);
  earn(player, MERIT * cities[id].ring);
  won(player, id, pace.might);
  tellFights(player);
}

function claim(player: Player, ids: readonly number[]) {
  const ready = ids.filter((id) => cities[id] && hasFallen(player, id) && !isClaimed(player, id));
  if (!ready.length) {
    player.refuse('没有可领取的奖励');
    return;
  }
  const goods: Record<number, number> = {};
  for (const id of ready) {
    // Marked first, so that the news below already shows the prize as claimed. Equal items of
    // several cities are added up: 50 and 30 become one entry of 80.
    claimed(player, id);
    for (const [item, count] of Object.entries(prizeOf(cities[id])))
      goods[Number(item)] = (goods[Number(item)] ?? 0) + count;
  }
  reward(player, goods);
  for (const id of ready) tellNews(player, id);
  tellFights(player);
}

const PRICE = 50;
const MOST_BOUGHT = 10;
const today = day.state('worldWarBought', () => ({ bought: 0 }));

answer({
  CG_WORLDWAR_QUERY(player) {
    look(player);
    tellLand(player);
  },
  CG_WORLDWAR_BUILD_QUERY(player, id) {
    look(player);
    const type = cities[id]?.type;
    if (type === BuildType.BAOKU) showTreasury(player, id);
    else if (type === BuildType.SHOP) showMarket(player, id);
    else if (type) tellCity(player, id);
  },
  CG_WORLDWAR_BUILD_GET: (player, id) => claim(player, [id]),
  CG_WORLDWAR_BUILD_GET_QUICK: (player) => claim(player, cityIds),
  CG_WORLDWAR_BUILD_SAODANG(player, id) {
    if (!isReady(player, id)) return;
    if (stateAt(player, id) !== BuildState.BEATEN) {
      player.refuse('获胜一次后可扫荡');
      return;
    }
    reward(player, spoilsOf(cities[id]));
    win(player, id);
  },
  CG_WORLDWAR_REFRESH_CNT: tellFights,
  CG_WORLDWAR_BUYCNT_QUERY: (player) =>
    player.send.GC_WORLDWAR_BUYCNT_QUERY({
      item: itemInfo(ITEM_TILI, 1),
      price: PRICE,
      boughtCnt: today(player).bought,
      maxCnt: MOST_BOUGHT,
    }),
  CG_WORLDWAR_BUYCNT(player, count) {
    if (count < 1) return;
    // Too large an order is refused as a whole: with 8 bought, 3 more make 11 and fail, while 2
    // make 10 and cost 100.
    if (today(player).bought + count > MOST_BOUGHT) player.refuse('今日购买次数已用完');
    else if (take(player, { [ITEM_ZUANSHI]: PRICE * count })) {
      today(player).bought += count;
      fights.add(player, count);
      player.send.GC_WORLDWAR_BUYCNT();
      tellFights(player);
    }
  },
  CG_WORLDWAR_LOGS: (player) => player.send.GC_WORLDWAR_LOGS({ logs: logOf(player) }),
});

battles({
  [Combat.WORLD_WAR]: {
    about: (_, id) => ({ combatName: cities[Number(id)]?.name, combatDesc: limitsOf(Number(id)) }),
    field: (_, id) => cities[Number(id)].field,
    attackers: (player) =>
      armyOf(player, Combat.WORLD_WAR).map((team) => ({ ...team, bonus: [...(team.bonus ?? []), ...bonusOf(player)] })),
    opponent: (player, id) => (cities[Number(id)] ? guardsOf(player, Number(id)) : undefined),
    begins(player, target) {
      const id = Number(target);
      const { limit = 6 } = cities[id];
      // A city without a limit of its own admits 6 heroes; only the first team is counted.
      const isFew = armyOf(player, Combat.WORLD_WAR)[0].heros.length <= limit;
      if (!isFew) player.refuse(limitsOf(id));
      return isFew && isReady(player, id);
    },
    fought(player, { isWon }, target) {
      const id = Number(target);
      const panelIDs = [Panel.WORLD_WAR];
      // A defeat costs no fight, as only `win` spends one.
      if (!isWon) return { panelIDs };
      const goods = spoilsOf(cities[id]);
      give(player, goods);
      // Others may have taken the city during the battle: the fight is still spent and merit
      // earned, but `advance` adds nothing to a fallen city.
      win(player, id);
      return { panelIDs, items: listOf(goods) };
    },
  },
});

helps({
  [Help.WORLD_WAR]: [
    '全民战役',
    '全服玩家并肩作战，从边境的城池一路打到皇城。',
    '每次获胜都会削弱守军，守军耗尽，城池即被攻下，相邻的城池随之开放。',
    '攻下的城池人人可领奖，部分城池还会在本周内增强我军。',
    '获胜过的城池可以直接扫荡。每次取胜或扫荡消耗一点体力，体力会慢慢恢复。',
    '文心阁要靠学识攻下，宝库每周可抽三次，集市只收全战币和元宝。',
    '每周按战绩发放奖励，第一名将受万人膜拜。',
  ],
});

gives(Panel.WORLD_WAR, () => [ITEM_TILI]);
