// The trial tower: stars on every floor, rewards for them and, for whoever has bought the record, some more.
import { BillboardType } from '../../src/data/billboard';
import { Combat } from '../../src/data/Combat';
import { Help } from '../../src/data/Help';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { System } from '../../src/data/System';
import { goals, steps } from '../events/goals';
import { battles } from '../fight/kinds';
import { total } from '../heroes/heroes';
import { filled } from '../items/template';
import {
  answer,
  day,
  ever,
  follow,
  type Goods,
  give,
  gives,
  helps,
  type Player,
  reward,
  state,
  switches,
} from '../kit';
import { dotAt } from '../notices';
import { holds, privileges } from '../privileges/held';
import { product, sells } from '../purchases';
import { boards } from '../rankings';
import { listOf } from '../role';
import { goalsText, reachedIn, starsIn } from './goals';
import { boardOf, guardsBy, type Ladder } from './ladder';

/**
 * Runs the trial tower: its battles, sweeps, star rewards and the record that opens a second row
 * of rewards. Nearly everything is read from one array, `stars`: its length gives the next floor,
 * its bits the stars. A victory writes there, and rewards, dots and ranking follow from it. The
 * next floor is fought for free, while fighting or sweeping a won one draws on a shared daily
 * count.
 */
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_YINGHUN } = ItemConst;
export const COIN = 135;
const SHOWN = 10;
const DAILY = 5;
const BODIES = 3;

const trial = switches('trialTower', {
  teams: { about: 'Enemy teams that the details of a floor show; the first one fights', value: 1, choices: [1, 2, 3] },
});

/**
 * An entry of 0 is a won floor with one star, a missing one a floor not yet won. There must be no
 * gaps, since the length decides where the player stands; `opponent` sees to that by allowing no
 * floor beyond the next.
 */
const kept = state('trialTower', () => ({
  /** What was reached on each floor that was won, from the first one on. */
  stars: [] as number[],
}));
const again = day.state('trialTowerAgain', () => ({ used: 0 }));
const leftOf = (player: Player) => DAILY - again(player).used;

/** The next one to be won. */
export const trialFloor = (player: Player) => kept(player).stars.length + 1;
/**
 * The victory itself is not among the bits, `starsIn` adds it: entries 0, 3 and 1 make 1 + 3 + 2 =
 * 6 stars.
 */
const starsOf = (player: Player) => kept(player).stars.reduce((sum, stars) => sum + starsIn(stars), 0);

/**
 * `guardsBy` rounds the growth down: level 15 on floor 1, 17 on floor 2, 18 on floor 3.
 */
const tower: Ladder = {
  ...{ combat: Combat.TRIAL_TOWER, top: 120, camp: 0 },
  guards: guardsBy('试炼官', 5000, { lv: 14, growth: 1.5, perStar: 12, perGrade: 15 }),
};

/**
 * Comes on top of `gainsOf`: the first victory on floor 10 brings 90 + 20 = 110 coins, a later one
 * 20.
 */
const firstGains = (floor: number): Goods => ({ [COIN]: 40 + 5 * floor, [ITEM_ZUANSHI]: 20 });
const gainsOf = (floor: number): Goods => ({ [COIN]: 10 + floor, [ITEM_GOLD]: 2000 + 300 * floor });

// What stars bring

/** Each keeps its own account of what was taken. */
const STARS = Panel.TRIAL_TOWER;
/**
 * Negative to differ from `STARS`, so that taking a star reward does not mark that of the record
 * as taken. It also stands for the record among the privileges.
 */
const PASS = -Panel.TRIAL_TOWER as Panel;
/**
 * Both rows have the same marks and count the same stars: 30 stars reach the first four in each.
 * The last mark needs three stars on all 120 floors.
 */
const forStars = (account: Panel, goodsAt: (place: number) => Goods) =>
  goals(account, ever, (player) =>
    steps([3, 9, 15, 30, 45, 60, 90, 120, 180, 240, 300, 360], starsOf(player), goodsAt),
  );
const starRewards = forStars(STARS, (place) => ({ [COIN]: 60 * place, [ITEM_YINGHUN]: 500 * place }));
const passRewards = forStars(PASS, (place) => ({
  [ITEM_ZUANSHI]: 100 * place,
  [ITEM_ZHAOJINLIN]: place,
  [ITEM_JINJIEGUO]: 60 * place,
}));
const PASS_PRICE = 68;
const pass = product(2001, PASS_PRICE, '试炼秘录');

/**
 * The goals look only at stars and can be ready without the record, so it has to be asked for
 * separately.
 */
const hasPassReward = (player: Player) => holds(player, PASS) && passRewards.isReady(player);
export const hasTrialReward = (player: Player) => starRewards.isReady(player) || hasPassReward(player);

// The two parts add up without mixing: 2 for stars, 4 for the record, 6 for both.
follow(
  (player) => 2 * Number(starRewards.isReady(player)) + 4 * Number(hasPassReward(player)),
  (player, dots) => player.send.GC_SHILIAN_TOWER_DOT({ dots }),
);
dotAt(System.TRIAL_TOWER, hasTrialReward);

const told = (player: Player, rewards: typeof starRewards) =>
  rewards
    .listOf(player)
    .map(({ id, of, state, goods }) => ({ id, needStar: of, status: state, reward: listOf(goods) }));

function sendPass(player: Player) {
  player.send.GC_SHILIAN_TOWER_GIFT_QUERY({
    isBuy: Number(holds(player, PASS)),
    buyItem: pass,
    vipExp: 10 * PASS_PRICE,
    rewards: told(player, passRewards),
  });
}

// Whoever holds the record gets an empty list, so it is not offered twice.
sells((player) =>
  holds(player, PASS)
    ? []
    : [
        {
          item: pass,
          bought() {
            // Must come before `sendPass`, which asks `holds` whether the record is bought.
            privileges(player).bought.push(PASS);
            sendPass(player);
          },
        },
      ],
);

function sendTower(player: Player) {
  const from = trialFloor(player);
  // Shrinks towards the top: from floor 115 there are six left, 115 to 120, and after the last
  // victory none.
  const floors = Array.from({ length: Math.max(0, Math.min(SHOWN, tower.top + 1 - from)) }, (_, i) => from + i);
  player.send.GC_SHILIAN_TOWER_QUERY({
    sweepCnt: leftOf(player),
    sweepLv: from - 1,
    combatType: Combat.TRIAL_TOWER,
    floors: floors.map((lv) => ({
      lv,
      bodyIDs: tower
        .guards(lv)
        .heros.slice(0, BODIES)
        .map(({ id }) => ({ body: String(id) })),
      items: listOf(firstGains(lv)),
    })),
  });
}

/** Floors that were won can be fought or swept again, so many times a day. */
function spend(player: Player) {
  // Read before counting, so the fifth time still returns true. A true answer has already used one
  // up; callers must ask only when they mean it.
  const isLeft = leftOf(player) > 0;
  if (isLeft) again(player).used++;
  else player.refuse('今日再次挑战次数已用完');
  return isLeft;
}

answer({
  CG_SHILIAN_TOWER_QUERY: sendTower,
  CG_SHILIAN_TOWER_DETAIL_QUERY(player, lv) {
    // Further teams are the guards of the floors above: with three teams, floor 7 shows those of
    // 7, 8 and 9.
    const teams = Array.from({ length: trial.teams }, (_, team) => tower.guards(lv + team));
    // Undefined for a floor not yet won; then the first gains are listed and `goalsText` tells a
    // `starState` of null.
    const stars = kept(player).stars[lv - 1];
    player.send.GC_SHILIAN_TOWER_DETAIL_QUERY({
      lv,
      sweepCnt: leftOf(player),
      teams: teams.map(({ heros, role }) => ({
        zhandouli: role?.zhandouli,
        monsterList: heros.map(({ id, lv, star }) => ({ id, icon: id, lv, star, camp: Math.floor(id! / 100_000) })),
      })),
      firstRewards: stars === undefined ? listOf(firstGains(lv)) : [],
      rewards: listOf(gainsOf(lv)),
      stars: goalsText(lv, stars),
    });
  },
  CG_SHILIAN_TOWER_SAODANG(player, lv) {
    // `spend` stands last because it counts: a floor out of range ends the check before anything
    // is used up.
    if (lv < trialFloor(player) && lv > 0 && spend(player)) reward(player, gainsOf(lv));
  },
  CG_SHILIAN_STAR_SELECT(player, count) {
    // Filters and turns indexes into floors in one go: entries 0, 3, 0 asked for one star give
    // floors 1 and 3.
    const floors = kept(player).stars.flatMap((stars, i) => (starsIn(stars) === count ? [i + 1] : []));
    player.send.GC_SHILIAN_STAR_SELECT({ starCnt: count, floors });
  },

  CG_SHILIAN_TOWER_REWARD_QUERY: (player) =>
    player.send.GC_SHILIAN_TOWER_REWARD_QUERY({
      starCnt: starsOf(player),
      rewards: told(player, starRewards),
    }),
  CG_SHILIAN_TOWER_REWARD_GET(player, id) {
    starRewards.take(player, id);
  },
  CG_SHILIAN_TOWER_GIFT_QUERY: sendPass,
  /** All that is ready, at once. */
  CG_SHILIAN_TOWER_GIFT_GET(player) {
    // Without the record nothing is ready, however many stars there are.
    const ready = holds(player, PASS) ? passRewards.listOf(player).filter(({ state }) => state === 1) : [];
    if (!ready.length) {
      player.refuse('不能领取');
      return;
    }
    // Takes each goal with a function that does nothing, as the goods are added up and handed out
    // together below.
    for (const { id } of ready) passRewards.take(player, id, () => {});
    reward(player, total(ready.map(({ goods }) => goods)));
  },
});

/** "12" or, from the button below the tower, "12|1". */
const floorIn = (target: string) => Number(target.split('|')[0]);

battles({
  [Combat.TRIAL_TOWER]: {
    about(player, target) {
      const floor = floorIn(target);
      return { combatName: filled('第{1}层', floor), combatDesc: goalsText(floor, kept(player).stars[floor - 1]) };
    },
    opponent(player, target) {
      const floor = floorIn(target);
      // After floor 120 is won `trialFloor` says 121, hence the limit by `top`. A target that is
      // no number fails both comparisons and is refused.
      if (floor > 0 && floor <= Math.min(trialFloor(player), tower.top)) return tower.guards(floor);
      player.refuse('请先通关下面的楼层');
      return undefined;
    },
    // The next floor never gets to `spend`; a won one is paid for here, whether the fight is then
    // won or lost.
    begins: (player, target) => floorIn(target) === trialFloor(player) || spend(player),
    fought(player, fought, target) {
      const panelIDs = [Panel.TRIAL_TOWER];
      const floor = floorIn(target);
      if (!fought.isWon) return { panelIDs, param: goalsText(floor) };
      const { stars } = kept(player);
      // Has to be settled before `stars` is written: the new entry moves `trialFloor` up, and no
      // victory would look like the first.
      const isFirst = floor === trialFloor(player);
      const first = isFirst ? firstGains(floor) : {};
      const reached = reachedIn(fought, floor);
      // Joins old and new bits, so stars can be collected over several fights: 1 before and 2 now
      // make 3, and a poorer victory takes none away.
      stars[floor - 1] = (stars[floor - 1] ?? 0) | reached;
      give(player, first);
      give(player, gainsOf(floor));
      const items = [...listOf(first), ...listOf(gainsOf(floor))];
      // Tells the stars of this fight, not all that are kept. The last number is 2 on a first
      // victory, for coins and the other item in `firstGains`, and 0 later.
      return { panelIDs, items, param: goalsText(floor, reached, Object.keys(first).length) };
    },
  },
});

// `trialFloor` is the floor still to be won, so the ranking gets one less.
boards({ [BillboardType.ROLE_TYPE_SHILIAN_TOWER]: boardOf(tower, (player) => trialFloor(player) - 1) });

helps({
  [Help.TRIAL_TOWER]: [
    '试炼塔',
    '每层有三颗星：取胜得一颗，达成另外两个条件各得一颗。',
    '已通关的楼层可以再次挑战补齐星星，也可以速战，两者共用每日次数。',
    '累计的星星可以换取试炼奖励，层数越高，宝库中可兑换的物品越多。',
  ],
});

gives(Panel.TRIAL_TOWER, () => [firstGains(1), gainsOf(1)]);
