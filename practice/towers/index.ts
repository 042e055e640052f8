// Towers to climb: the great one, those of the camps, and the hall that leads to all of them.
import { Combat } from '../../src/data/Combat';
import { Panel } from '../../src/data/Panel';
import { System } from '../../src/data/System';
import type { CampTowerEntryInfo } from '../../src/net/records';
import type { Team } from '../fight';
import { type BattleKind, battles, beginBattle } from '../fight/kinds';
import { filled } from '../items/template';
import { answer, day, type Given, give, helps, itemInfo, type Player } from '../kit';
import { dotAt } from '../notices';
import { listOf } from '../role';
import {
  campTowers,
  floorOf,
  floorsAbove,
  gainsOf,
  goalsOf,
  hasReward,
  rise,
  sky,
  stateOf,
  type Tower,
  takeReward,
} from './climb';
import { buyKeys, KEY, keysOf, offer, spendKey } from './keys';
import { winnersOf } from './others';
import { hasTrialReward } from './trial';

const CAMPS_FROM = 300;
const OPENS = 1;
/** Victories of a day in each tower of a camp. */
const DAILY = 10;

const won = day.state('campTowers', () => ({ by: {} as Record<number, number> }));
const leftIn = (player: Player, { id }: Tower) => DAILY - (won(player).by[id] ?? 0);
const areCampsOpen = (player: Player) => floorOf(player, sky) > CAMPS_FROM;

const campTower = (id: number) => campTowers[id - 1];
const headsOf = ({ heros }: Team) =>
  heros.map(({ id, lv, star }) => ({ id, icon: id, lv, star, camp: Math.floor(id! / 100_000) }));
const storeysOf = (player: Player, tower: Tower) =>
  floorsAbove(player, tower).map((lv) => ({ lv, bodyID: String(tower.guards(lv).heros[0].id) }));

function entryOf(player: Player, tower: Tower): Given<CampTowerEntryInfo> {
  const isOpen = tower === sky || areCampsOpen(player);
  return {
    copyID: tower.id,
    camp: tower.camp,
    name: tower.name,
    desc: '尚未开放',
    isRed: Number(isOpen && hasReward(player, tower)),
    nowLv: floorOf(player, tower),
    isOpen: Number(isOpen),
    panelID: tower.panel,
  };
}

const sendRewardFlag = (player: Player) =>
  player.send.GC_HUANGJINGTOWER_REWARD_GET({ hasReward: Number(hasReward(player, sky)) });

answer({
  CG_CAMPTOWER_LIST(player) {
    const trial = { panelID: Panel.TRIAL_TOWER, isOpen: OPENS, isRed: Number(hasTrialReward(player)) };
    player.send.GC_CAMPTOWER_LIST({
      towers: [...[...campTowers, sky].map((tower) => entryOf(player, tower)), trial],
      isOpen: OPENS,
    });
  },

  CG_HUANGJINGTOWER_QUERY(player) {
    const { count: tili, next: leftTime } = keysOf(player);
    const floors = storeysOf(player, sky);
    player.send.GC_HUANGJINGTOWER_QUERY({ tili, leftTime, floors, hasReward: Number(hasReward(player, sky)) });
  },
  CG_HUANGJINGTOWER_BUY_TILI_QUERY: (player) =>
    player.send.GC_HUANGJINGTOWER_BUY_TILI_QUERY({ ...offer, item: itemInfo(KEY, 1) }),
  CG_HUANGJINGTOWER_BUY_TILI_DO: buyKeys,
  CG_HUANGJINGTOWER_FIGHT_QUERY(player, lv) {
    const guards = sky.guards(lv);
    player.send.GC_HUANGJINGTOWER_FIGHT_QUERY({
      lv,
      zhandouli: guards.role?.zhandouli,
      monsters: headsOf(guards),
      rewards: listOf(gainsOf(lv)),
    });
  },
  CG_HUANGJINGTOWER_QUERY_FIGHT_DATA: (player, lv) =>
    player.send.GC_HUANGJINGTOWER_QUERY_FIGHT_DATA({ lv, videos: winnersOf(player, lv) }),
  CG_HUANGJINGTOWER_SAODANG: (player, lv) => beginBattle(player, sky.combat, String(lv), true),
  CG_HUANGJINGTOWER_REWARD_QUERY: (player) =>
    player.send.GC_HUANGJINGTOWER_REWARD_QUERY({
      nowLv: floorOf(player, sky) - 1,
      rewards: goalsOf(player, sky).map((goal) => ({
        id: goal.id,
        needLv: goal.of,
        status: stateOf(player, sky, goal),
        reward: listOf(goal.goods),
      })),
    }),
  CG_HUANGJINGTOWER_REWARD_GET(player, id) {
    takeReward(player, sky, id);
    sendRewardFlag(player);
  },

  CG_CAMPTOWER_QUERY(player, id) {
    const tower = campTower(id);
    if (!tower || !areCampsOpen(player)) {
      player.refuse('阵营塔在通关通天塔300层后开放');
      return;
    }
    player.send.GC_CAMPTOWER_QUERY({
      tower: {
        copyID: id,
        list: storeysOf(player, tower),
        leftCnt: leftIn(player, tower),
        hasReward: Number(hasReward(player, tower)),
      },
    });
  },
  CG_CAMPTOWER_FIGHT_QUERY(player, copyID, lv) {
    const tower = campTower(copyID);
    if (!tower) return;
    const guards = tower.guards(lv);
    player.send.GC_CAMPTOWER_FIGHT_QUERY({
      fight: {
        copyID,
        lv,
        zhandouli: guards.role?.zhandouli,
        monsterList: headsOf(guards),
        rewardList: listOf(gainsOf(lv)),
        combatType: tower.combat,
      },
    });
  },
  CG_CAMPTOWER_SAODANG(player, id, lv) {
    const tower = campTower(id);
    if (tower) beginBattle(player, tower.combat, String(lv), true);
  },
  CG_CAMPTOWER_TONGGUAN_QUERY(player, copyId) {
    const tower = campTower(copyId);
    if (!tower) return;
    player.send.GC_CAMPTOWER_TONGGUAN_QUERY({
      copyId,
      nowLv: floorOf(player, tower) - 1,
      rewards: goalsOf(player, tower).map((goal) => ({
        lv: goal.of,
        state: stateOf(player, tower, goal),
        items: listOf(goal.goods),
      })),
    });
  },
  CG_CAMPTOWER_TONGGUAN_GET(player, id, lv) {
    const tower = campTower(id);
    const goal = tower && goalsOf(player, tower).find(({ of }) => of === lv);
    if (goal) takeReward(player, tower, goal.id);
  },
});

interface Price {
  /** What it takes to fight, or a word why not. */
  has(player: Player): boolean;
  pay(player: Player): void;
}

/** Only the next floor can be fought, and only a victory costs something. */
const fightsIn = (tower: Tower, { has, pay }: Price): BattleKind => ({
  opponent(player, target) {
    const floor = Number(target);
    if (floor === floorOf(player, tower) && floor <= tower.top) return tower.guards(floor);
    player.refuse('该层已经通关');
    return undefined;
  },
  begins: has,
  fought(player, { isWon }, target) {
    const panelIDs = [tower.panel];
    if (!isWon) return { panelIDs };
    const gains = gainsOf(Number(target));
    pay(player);
    rise(player, tower);
    give(player, gains);
    return { panelIDs, items: listOf(gains) };
  },
});

const floorName = (floor: string) => ({ combatName: filled('第{1}层', Number(floor)) });

battles({
  [Combat.ILLUSION_TOWER]: {
    ...fightsIn(sky, {
      has(player) {
        const canOpen = keysOf(player).count > 0;
        if (!canOpen) player.refuse('塔钥用完了，点钥匙旁的加号购买，或等它恢复');
        return canOpen;
      },
      pay: spendKey,
    }),
    about: (_, floor) => floorName(floor),
  },
});

for (const tower of campTowers) {
  battles({
    [tower.combat]: {
      ...fightsIn(tower, {
        has(player) {
          const isLeft = leftIn(player, tower) > 0;
          if (!isLeft) player.refuse('今日挑战次数已用完');
          return isLeft;
        },
        pay(player) {
          const { by } = won(player);
          by[tower.id] = (by[tower.id] ?? 0) + 1;
        },
      }),
      camp: tower.camp,
      about: (_, floor) => ({ ...floorName(floor), combatDesc: tower.rule }),
    },
  });
}

dotAt(System.TOWERS, (player) => hasReward(player, sky));

helps({
  15: [
    '通天塔',
    '每层都有守将，打败他就能登上更高一层。',
    '每胜一层消耗一把塔钥，落败不消耗。塔钥每半小时恢复一把，也可以用元宝购买。',
    '打不过时，先给武将升级、升星、换上更好的装备。',
    '到达一定高度，可以领取爬塔奖励。',
  ],
  106: [
    '阵营塔',
    '通关通天塔300层后，六座阵营塔一同开放。',
    '每座塔只许一个阵营的武将出战。',
    '每座塔每日可以取胜十次，落败不计。',
  ],
});
