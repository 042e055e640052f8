// The league of this server: one against one, for points.
import { DAY, HOUR } from '../../src/base/durations';
import { BillboardType } from '../../src/data/billboard';
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { fight } from '../fight';
import { Field } from '../fight/fields';
import { battles } from '../fight/kinds';
import { teamOf } from '../fight/lineups';
import {
  answer,
  countOf,
  day,
  type Goods,
  give,
  gives,
  type Player,
  playersHere,
  seasons,
  seconds,
  switches,
  take,
} from '../kit';
import { prizes } from '../mail/prizes';
import { crowdOf } from '../people/crowd';
import { armyAt } from '../people/neighbours';
import { boards } from '../rankings';
import { type Place, told } from '../rankings/places';
import { listOf } from '../role';
import { roleAt } from './people';
import { arena } from './settings';
import { standings } from './standings';

const { ITEM_JJC_TICKET_ID: TICKET, ITEM_ZUANSHI, ITEM_GOLD } = ItemConst;
const COIN = 106;
/** The league pays at nine. */
const EVENING = 21 * HOUR;
const DAILY = 1;
const SHOWN = 50;
const TARGETS = 6;

/** By their last ranks. */
const lastRanks = [1, 2, 3, 10, 50, 200, 1000, 9999, 19_999];
const prizesFor = (worth: number) =>
  prizes(lastRanks, (share) => ({
    [ITEM_ZUANSHI]: 20 * worth * share,
    [COIN]: 60 * worth * share,
    [ITEM_GOLD]: 10_000 * worth * share,
  }));
const ofDay = prizesFor(1);
const ofSeason = prizesFor(6);

function endSeason(player: Player) {
  // Its last evening comes first, also for whoever was not there.
  evening(player);
  const text = '赛季已经结束，您的最终排名是第{1}，这是您的奖励。';
  ofSeason.send(player, league.rankOf(player), '群英联赛赛季奖励', text);
}
const leagueSeason = seasons('arena.league', {
  about: 'the season of the league',
  phases: [{ lasts: 7 * DAY, ends: endSeason, begins: sendLeague }],
});

/** Whoever was away for several evenings of a season has stood there on each of them. */
function endDay(player: Player) {
  const missed = Math.floor((leagueSeason.clock(player) - evening.clock(player)) / DAY);
  for (let i = 0; i <= missed; i++) {
    ofDay.send(player, league.rankOf(player), '群英联赛每日奖励', '您今日排名第{1}，这是您的奖励。');
  }
}
const evening = seasons('arena.evening', {
  about: 'the day for which the league pays',
  from: EVENING,
  phases: [{ lasts: DAY, ends: endDay }],
});

export const league = standings('league', {
  season: leagueSeason,
  others: crowdOf(0),
  back: [Panel.ARENA, Panel.LEAGUE, Panel.LEAGUE_RECORDS],
  raid: (player, uuid) => [
    fight({
      attackers: armyAt(player, uuid)!,
      defenders: teamOf(player, Combat.DEFENCE),
      seed: player.seed(),
      type: Combat.LEAGUE,
    }),
  ],
});

/** Some fights a day cost nothing. */
const free = day.state('leagueFree', () => ({ used: 0 }));
const freeLeft = (player: Player) => Math.max(0, arena.free - free(player).used);

switches('arena', {
  attack: { about: 'Somebody of the league attacks everybody', run: () => playersHere().forEach(league.attack) },
});

const lineOf = (player: Player, { uuid, rank, value }: Place) => ({
  rank,
  jifen: value,
  roleBase: roleAt(player, uuid),
});

function sendLeague(player: Player) {
  const { ranks, ownRank } = told(league.board(player), SHOWN, (place) => lineOf(player, place));
  const { rank, jifen, roleBase } = ownRank;
  player.send.GC_JJC_QUERY({ leftTime: leagueSeason(player).left, ranks, jifen, rank, zhandouli: roleBase.zhandouli });
}
boards({ [BillboardType.ROLE_JJC]: { of: league.board } });

answer({
  CG_JJC_QUERY: sendLeague,
  CG_JJC_TARGET_FIND(player) {
    player.send.GC_JJC_TARGET_FIND({
      targets: league.offer(player, 24, 8, TARGETS).map((place) => lineOf(player, place)),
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
    player.send.GC_JJC_DAY_REWARD_QUERY({
      type,
      bestRank: league.bestRankOf(player),
      rewards: (type === DAILY ? ofDay : ofSeason).tiers,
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
    field: Field.AUTUMN_TOWN,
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
      const { own, other, change, otherChange } = league.fought(player, named(target), [fought]);
      if (fought.isWon) {
        give(player, boxes[0]);
        player.send.GC_JJC_AFTER_FIGHT({ items: boxes.flatMap(listOf) });
      }
      return {
        param: [own, other, change, otherChange].join('|'),
        panelIDs: [Panel.ARENA, Panel.LEAGUE],
      };
    },
  },
});

gives(Panel.ARENA, () => boxes);
