// The towers of the camps: each for its own heroes, and so many victories a day.
import { Help } from '../../src/data/Help';
import { battles, beginBattle } from '../fight/kinds';
import { answer, day, helps, type Player } from '../kit';
import { listOf } from '../role';
import { campTowers, floorOf, gainsOf, hasReward, rewardsOf, sky, type Tower, takeReward } from './climb';
import { fightsIn, guardsAt, headsOf, storeysOf } from './floors';

/**
 * Answers what clients ask about the six camp towers and registers a kind of battle for each. The
 * handlers only look up a tower and pass on what `climb` and `floors` work out. Floors, losses and
 * rewards are kept there; the one state here is the victories of the day. `has` reads that count
 * for a fight and `pay` raises it after a win.
 */
const CAMPS_FROM = 300;
const DAILY = 10;

/**
 * Counted by tower id, a missing one as 0, so towers do not share their ten: after 3 victories in
 * tower 2 it has 7 left, the others still 10.
 */
const won = day.state('campTowers', () => ({ by: {} as Record<number, number> }));
const leftIn = (player: Player, { id }: Tower) => DAILY - (won(player).by[id] ?? 0);
/**
 * `floorOf` is the next floor to be won, so 301 means that 300 is behind the player; at 300 the
 * camps are still closed.
 */
export const areCampsOpen = (player: Player) => floorOf(player, sky) > CAMPS_FROM;

/**
 * Ids start at 1, the array at 0. Ids 0 or 7 give undefined, which each handler has to check.
 */
const campTower = (id: number) => campTowers[id - 1];

answer({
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
    const guards = guardsAt(player, tower, lv);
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
      rewards: rewardsOf(tower)
        .listOf(player)
        .map((goal) => ({
          lv: goal.of,
          state: goal.state,
          items: listOf(goal.goods),
        })),
    });
  },
  CG_CAMPTOWER_TONGGUAN_GET(player, id, lv) {
    const tower = campTower(id);
    // Clients name a reward by its height, `takeReward` wants the id of the goal. A height without
    // a goal finds nothing and is passed over.
    const goal =
      tower &&
      rewardsOf(tower)
        .listOf(player)
        .find(({ of }) => of === lv);
    if (goal) takeReward(player, tower, goal.id);
  },
});

for (const tower of campTowers) {
  const fights = fightsIn(tower, {
    has(player) {
      const isLeft = leftIn(player, tower) > 0;
      if (!isLeft) player.refuse('今日挑战次数已用完');
      return isLeft;
    },
    // `fought` calls this only for a victory, so a defeat leaves the count alone.
    pay(player) {
      const { by } = won(player);
      by[tower.id] = (by[tower.id] ?? 0) + 1;
    },
  });
  battles({ [tower.combat]: { ...fights, camp: tower.camp } });
}

helps({
  [Help.CAMP_TOWERS]: [
    '阵营塔',
    '通关通天塔300层后，六座阵营塔一同开放。',
    '每座塔只许一个阵营的武将出战。',
    '每座塔每日可以取胜十次，落败不计。',
  ],
});
