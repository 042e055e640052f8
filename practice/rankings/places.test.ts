import { expect, test } from 'vitest';
import { ArenaKind } from '../../src/data/ArenaKind';
import { BillboardType } from '../../src/data/billboard';
import { Panel } from '../../src/data/Panel';
import { type Server, startServer } from '../../test/server';
import { league } from '../arena/league';
import { contest } from '../arena/teams/contest';
import { comrades } from '../arena/teams/own';
import { trial } from '../arena/trial';
import { campaign as battlefield } from '../battlefield/war';
import { campaign } from '../campaign';
import { record } from '../dungeons/prison/run';
import { evening } from '../fishing/event';
import { scores } from '../grain/scores';
import { join } from '../guild/membership';
import { entryOf, league as guildLeague, signUp } from '../guildBattle/league';
import { ladder } from '../kingwar/ladder';
import type { Player } from '../kit';
import { board as relic } from '../relic/boards';
import { role } from '../role';
import { towers } from '../towers/climb';
import { earn } from '../worldwar/week';

/** Where the player stands; perhaps also who stands where, and what the line says that is the player's. */
interface Told {
  rank: number;
  ranks?: readonly object[];
  line?: object;
}
type Tell = (server: Server) => Told;

const board =
  (type: BillboardType): Tell =>
  (server) => {
    server.ask('CG_BILLBOARD_QUERY', type);
    const pages = server.all('GC_BILLBOARD_QUERY');
    const [{ ownRank: line }] = pages;
    return { rank: line.group[0].rank, ranks: pages.flatMap(({ ranks }) => ranks), line };
  };
const door =
  (panel: Panel): Tell =>
  (server) =>
    server.ask('CG_JJC_ACT_LIST').GC_JJC_ACT_LIST!.doors.find(({ panelID }) => panelID === panel)!;
const own = ({ ranks, ownRank }: { ranks: readonly object[]; ownRank: { rank: number } }): Told => ({
  rank: ownRank.rank,
  ranks,
  line: ownRank,
});
const points = ({ rank, jifen }: { rank: number; jifen: number }) => expect.objectContaining({ rank, jifen });

/** How the player comes to something, what is little, some and much of it, and all that tells of his place. */
const all: Record<
  string,
  { least?: number; most: number; give(player: Player, value: number): void; tells: readonly Tell[] }
> = {
  power: {
    least: 40_000,
    most: 500_000,
    give: (player, value) => Object.assign(role(player), { zhandouli: value }),
    tells: [
      board(BillboardType.ROLE_ZHANLI),
      ({ ask, player }) => {
        const { ranks } = ask('CG_ABS_ACT_DETAIL_QUERY', 10_000 + Panel.OPENING_RANKING).GC_ABS_ACT_CHONGBANG_QUERY!;
        return ranks.find(({ roleBase }) => roleBase.uuid === player.account)!;
      },
    ],
  },
  campaign: {
    most: 100,
    give: (player, value) => Object.assign(campaign(player), { stage: value }),
    tells: [board(BillboardType.ROLE_BATTLE)],
  },
  tower: {
    least: 2,
    most: 100,
    give: (_, value) => Object.assign(towers, { floor: value }),
    tells: [board(BillboardType.ROLE_PATA)],
  },
  prison: {
    most: 100,
    give: (player, value) => Object.assign(record(player), { stage: value }),
    tells: [board(BillboardType.ROLE_DILAO)],
  },
  league: {
    least: 901,
    most: 3000,
    give: (player, value) => Object.assign(league.stateOf(player), { isRanked: true, jifen: value }),
    tells: [
      (server) => {
        const told = server.ask('CG_JJC_QUERY').GC_JJC_QUERY!;
        return { ...told, line: points(told) };
      },
      (server) => ({ rank: server.ask('CG_THE_STARS_THRONE_QUERY', 1, 'throne1').GC_THE_STARS_THRONE_QUERY!.ownRank }),
      door(Panel.LEAGUE),
      board(BillboardType.ROLE_JJC),
    ],
  },
  trial: {
    least: 901,
    most: 3000,
    give: (player, value) => Object.assign(trial.stateOf(player), { isRanked: true, jifen: value }),
    tells: [
      (server) => own(server.ask('CG_JJC_CROSS_QUERY', ArenaKind.SINGLE, 0).GC_JJC_CROSS_QUERY!),
      (server) => server.ask('CG_JJC_CROSS_REWARD_QUERY', ArenaKind.SINGLE, 0).GC_JJC_CROSS_DAY_REWARD_QUERY!,
      board(BillboardType.ROLE_CHAMPION),
    ],
  },
  teams: {
    least: 901,
    most: 3000,
    give(player, value) {
      const members = [player.account, 'neighbour1', 'neighbour2'];
      comrades(player).own = { id: 7, name: ['同袍', 'Pals'], needed: 1, members, leader: player.account };
      Object.assign(contest.stateOf(player), { isRanked: true, jifen: value });
    },
    tells: [
      (server) => {
        const told = server.ask('CG_JJC_CROSS_QUERY', ArenaKind.TEAM, 0).GC_JJC_CROSS_QUERY_TEAM!;
        return { rank: told.rank, ranks: told.teams, line: points(told) };
      },
      (server) => server.ask('CG_JJC_CROSS_REWARD_QUERY', ArenaKind.TEAM, 0).GC_JJC_CROSS_DAY_REWARD_QUERY!,
      (server) => server.ask('CG_JJC_CROSS_TARGET_DETAIL_TEAM_INFO', 7).GC_JJC_CROSS_TARGET_DETAIL_TEAM_INFO!.team,
      door(Panel.TEAM_ARENA),
      board(BillboardType.ROLE_JJC_ZUDUI),
    ],
  },
  ladder: {
    most: 3000,
    give: (player, value) => Object.assign(ladder.stateOf(player), { isRanked: true, jifen: value }),
    tells: [
      (server) => server.ask('CG_KINGBATTLE_QUERY').GC_KINGBATTLE_QUERY!.info,
      (server) => server.ask('CG_KINGBATTLE_REWARD_QUERY', 3).GC_KINGBATTLE_REWARD_RANK!,
      board(BillboardType.DIANFENG_NORMAL),
    ],
  },
  guilds: {
    least: 701,
    most: 3000,
    give(player, value) {
      join(player, 'guild2');
      entryOf(player);
      signUp(player);
      guildLeague.stateOf(player).jifen = value;
    },
    tells: [
      (server) => server.ask('CG_UNION_WAR_QUERY').GC_UNION_WAR_QUERY!,
      (server) => own(server.ask('CG_UNION_WAR_RANK_QUERY').GC_UNION_WAR_RANK_QUERY!),
      (server) => ({ rank: Number(server.ask('CG_UNION_WAR_REWARD_QUERY').GC_UNION_WAR_REWARD_QUERY!.bestRank) }),
    ],
  },
  grain: {
    most: 1000,
    give: (player, value) => Object.assign(scores(player), { transport: value }),
    tells: [
      (server) => own(server.ask('CG_CAOYUN_BOARD', 1).GC_CAOYUN_BOARD!),
      (server) => server.ask('CG_CAOYUN_REWARD', 1).GC_CAOYUN_REWARD!,
    ],
  },
  battlefield: {
    most: 3000,
    give: (player, value) => Object.assign(battlefield(player), { points: value }),
    tells: [(server) => own(server.ask('CG_GARDEN_BATTLE_BOARD_LIST').GC_GARDEN_BATTLE_BOARD_LIST!)],
  },
  greatWar: {
    most: 3000,
    give: earn,
    tells: [(server) => own(server.ask('CG_WORLDWAR_BOARD_LIST').GC_WORLDWAR_BOARD_LIST!)],
  },
  lake: {
    most: 100_000,
    give: (player, value) => Object.assign(evening(player), { points: value, basket: { 1: 1 } }),
    tells: [(server) => own(server.ask('CG_HAPPYFISH_BOARD_QUERY').GC_HAPPYFISH_BOARD_QUERY!)],
  },
  relic: {
    most: 200,
    give(player, value) {
      join(player, 'guild2');
      relic(player).cells = value;
    },
    tells: [board(BillboardType.ROLE_ALL_UNION_GRIDNUM)],
  },
};

test.each(Object.entries(all))(
  'all that tells of the player’s place tells the same: %s',
  (_, { least = 1, most, give, tells }) => {
    const server = startServer();
    const seen = [least, Math.round((least + most) / 3), most].map((value) => {
      give(server.player, value);
      const told = tells.map((tell) => tell(server));
      const [{ rank }] = told;
      expect(told.map((one) => one.rank)).toEqual(tells.map(() => rank));
      for (const { ranks, line } of told) if (ranks && rank <= ranks.length) expect(ranks[rank - 1]).toEqual(line);
      return rank;
    });
    // From the last place to the first.
    expect(seen.toSorted((a, b) => b - a)).toEqual(seen);
    expect(seen[0]).toBeGreaterThan(1);
    expect(seen[2]).toBe(1);
  },
);
