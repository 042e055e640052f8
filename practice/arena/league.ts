// The league of this server: one against one, for points.
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { fight } from '../fight';
import { battles } from '../fight/kinds';
import { teamOf } from '../fight/lineups';
import { filled } from '../items/template';
import {
  answer,
  countOf,
  type Goods,
  give,
  now,
  type Player,
  playersHere,
  seconds,
  state,
  switches,
  take,
} from '../kit';
import { sendGift } from '../mail';
import { armyAt } from '../people/neighbours';
import { listOf } from '../role';
import { roleAt } from './people';
import { arena } from './settings';
import { standings } from './standings';

const { ITEM_JJC_TICKET_ID: TICKET, ITEM_ZUANSHI, ITEM_GOLD } = ItemConst;
const COIN = 106;
const DAY = 86_400;
const SEASON = 7 * DAY;
const SHOWN = 50;
const TARGETS = 6;

export const league = standings('league', {
  world: 0,
  back: [Panel.ARENA, Panel.LEAGUE, Panel.LEAGUE_RECORDS],
  raid: (player, uuid) => [
    fight({
      attackers: armyAt(player, uuid)!,
      defenders: teamOf(player, Combat.DEFENCE),
      seed: Math.floor(player.random() * 2 ** 31),
      type: Combat.LEAGUE,
    }),
  ],
});

/** Some fights a day cost nothing. */
const free = state('leagueFree', () => ({ day: 0, used: 0 }));
function freeLeft(player: Player) {
  const mine = free(player);
  const day = Math.floor(now() / 1000 / DAY);
  if (mine.day !== day) Object.assign(mine, { day, used: 0 });
  return Math.max(0, arena.free - mine.used);
}

/** Everybody's season ends at the same moment. */
export const seasonLeft = () => SEASON - (seconds() % SEASON);

/** By their last ranks. */
const tiers = [1, 2, 3, 10, 50, 200, 1000, 9999, 19_999];
const DAILY = 1;
const OF_SEASON = 6;
const gainsOf = (tier: number, worth: number): Goods => {
  const share = worth * (tiers.length - tier);
  return { [ITEM_ZUANSHI]: 20 * share, [COIN]: 60 * share, [ITEM_GOLD]: 10_000 * share };
};
const rewardsOf = (worth: number) =>
  tiers.map((maxRank, i) => ({ minRank: (tiers[i - 1] ?? 0) + 1, maxRank, items: listOf(gainsOf(i, worth)) }));

/** What the day has brought comes by mail. */
function pay(player: Player) {
  const rank = league.rankOf(player);
  const goods = gainsOf(
    tiers.findIndex((last) => rank <= last),
    DAILY,
  );
  if (rank) sendGift(player, '群英联赛每日奖励', filled('您今日排名第{1}，这是您的奖励。', rank), goods);
}

switches('arena', {
  attack: { about: 'Somebody of the league attacks everybody', run: () => playersHere().forEach(league.attack) },
  evening: { about: 'The league pays what the day has brought', run: () => playersHere().forEach(pay) },
});

answer({
  CG_JJC_QUERY(player) {
    const lines = league.board(player).slice(0, SHOWN);
    player.send.GC_JJC_QUERY({
      leftTime: seasonLeft(),
      ranks: lines.map(({ uuid, ...line }) => ({ ...line, roleBase: roleAt(player, uuid) })),
      jifen: league.stateOf(player).jifen,
      rank: league.rankOf(player),
      zhandouli: roleAt(player, player.account).zhandouli,
    });
  },
  CG_JJC_TARGET_FIND(player) {
    const near = league.around(player, 24, 8);
    const part = near.length / TARGETS;
    const targets = Array.from({ length: TARGETS }, (_, i) => near[Math.floor((i + player.random()) * part)]);
    player.send.GC_JJC_TARGET_FIND({
      targets: targets.map(({ uuid, ...line }) => ({ ...line, roleBase: roleAt(player, uuid) })),
      freeCnt: freeLeft(player),
    });
  },
  CG_JJC_RECORD_QUERY(player) {
    player.send.GC_JJC_RECORD_QUERY({
      records: league.stateOf(player).records.map(({ id, uuid, isWon, change, time }) => ({
        identity: String(id),
        roleBase: roleAt(player, uuid),
        result: Number(isWon),
        jifenChange: change,
        time: seconds() - time,
      })),
      freeCnt: freeLeft(player),
    });
  },
  CG_JJC_REWARD_QUERY(player, type) {
    const { best } = league.stateOf(player);
    player.send.GC_JJC_DAY_REWARD_QUERY({
      type,
      bestRank: best,
      rewards: rewardsOf(type === DAILY ? DAILY : OF_SEASON),
    });
  },
});

/** The first one is the player's, whichever box is opened. */
const boxes: readonly Goods[] = [{ [COIN]: 60 }, { [ITEM_ZUANSHI]: 50 }, { [ITEM_GOLD]: 5000 }];

/** An opponent, or one on whom the player takes revenge: "crowd17" or "crowd17|1". */
const named = (target: string) => target.split('|')[0];

battles({
  [Combat.DEFENCE]: {
    about: () => ({ isAttack: 0, isQuick: -1, combatName: '防守阵容' }),
  },
  [Combat.LEAGUE]: {
    about: () => ({ combatName: '群英联赛' }),
    opponent: (player, target) => armyAt(player, named(target)),
    begins(player) {
      if (freeLeft(player) > 0) free(player).used++;
      else if (countOf(player, TICKET) < 1) {
        player.refuse('挑战书不足');
        return false;
      } else take(player, { [TICKET]: 1 });
      return true;
    },
    fought(player, fought, target) {
      const { own, other, change } = league.fought(player, named(target), [fought]);
      if (fought.isWon) {
        give(player, boxes[0]);
        player.send.GC_JJC_AFTER_FIGHT({ items: boxes.flatMap(listOf) });
      }
      return {
        param: [own, other, change, -change].join('|'),
        panelIDs: [Panel.ARENA, Panel.LEAGUE],
      };
    },
  },
});
