import { expect, test } from 'vitest';
import { DAY } from '../../src/base/durations';
import { Combat } from '../../src/data/Combat';
import type { ItemInfo } from '../../src/net/records';
import { type Server, startServer } from '../../test/server';
import { placeOf } from '../battlefield/maps';
import { groundOf, nextOn } from '../battlefield/war';
import { ORDER } from '../fief/orders';
import { turn } from '../frame/switches';
import { join } from '../guild/membership';
import { heroBag } from '../heroes';
import { crowdOf } from '../people/crowd';
import { LAIR_ID } from '../worldwar/cities';
import { role } from '.';

type Items = readonly ItemInfo[];
interface Fight {
  /** What is told of it before: what it surely brings, and what it may bring besides. */
  told(server: Server): { sure: Items; lucky?: Items };
  /** A victory, and what it has brought. */
  wins(server: Server): Items;
}
const won = (server: Server, type: number, target = '') => {
  const { result } = server.fight(type, target).GC_COMBAT_FINISH!;
  expect(result.ret).toBe(1);
  return result.items;
};
const foretold = ({ rewards, probableRewards }: { rewards: Items; probableRewards: Items }) => ({
  sure: rewards,
  lucky: probableRewards,
});

const silver: Fight = {
  told(server) {
    const [first] = server.ask('CG_COPY_CHALLENGE_QUERY', 1).GC_COPY_CHALLENGE_QUERY!.challenges;
    return { sure: first.reward, lucky: first.randomReward };
  },
  wins(server) {
    server.pass(DAY);
    return won(server, Combat.DAILY_DUNGEON, '101');
  },
};

/** On the waters before the fief, where everybody is back for the next fight. */
function expedition(server: Server) {
  turn('fief.bandits', '');
  role(server.player).items[ORDER] = 99;
}
const bandits = (server: Server) => server.ask('CG_GARDEN_COPY').GC_GARDEN_COPY!.cities.find(({ type }) => type === 1)!;
const [somebody] = crowdOf(0).slice(-1);

/** The next enemy on the battlefield, and where he stands. */
function enemyOf({ player }: Server) {
  const ground = groundOf(player);
  const id = nextOn(player, ground);
  return { id, target: `${ground.id}|${id}`, ...placeOf(ground, id) };
}

const fights: Record<string, Fight> = {
  'the silver dungeon': silver,
  bandits: {
    told(server) {
      expedition(server);
      return foretold(server.ask('CG_GARDEN_COPY_INFO', 2, bandits(server).index).GC_GARDEN_COPY_INFO!);
    },
    wins: (server) => won(server, Combat.FIEF_ENEMY, String(bandits(server).index)),
  },
  'the king of the bandits': {
    told(server) {
      expedition(server);
      return foretold(server.ask('CG_GARDEN_COPY_INFO', 4, 0).GC_GARDEN_COPY_INFO!);
    },
    wins(server) {
      // He takes a few fights.
      for (let fights = 0; fights < 5; fights++) {
        const { result } = server.fight(Combat.FIEF_BOSS, '1').GC_COMBAT_FINISH!;
        if (result.ret === 1) return result.items;
      }
      throw new Error('The king never falls');
    },
  },
  'a war ship': {
    told(server) {
      expedition(server);
      server.ask('CG_GARDEN_TREASURE_GIVEUP_COPY', 1);
      return foretold(server.ask('CG_GARDEN_TREASURE_TARGET_COPY', somebody, 1).GC_GARDEN_TREASURE_TARGET_COPY!);
    },
    wins: (server) => won(server, Combat.FIEF_RIVAL, `${somebody}|1`),
  },
  'the battlefield': {
    told(server) {
      const { id, col, row } = enemyOf(server);
      const told = server.ask('CG_GARDEN_BATTLE_MONSTER_DEATIL', id, col, row).GC_GARDEN_BATTLE_MONSTER_DEATIL!;
      return { sure: [...told.firstRewards, ...told.rewards] };
    },
    wins: (server) => won(server, Combat.BATTLEFIELD_MONSTER, enemyOf(server).target),
  },
  'the week’s dungeon': {
    told(server) {
      server.ask('CG_WEEKACT_POSUI_DIFF_CHOOSE', 1);
      return { sure: server.ask('CG_WEEKACT_POSUI_QUERY', 0).GC_WEEKACT_POSUI_QUERY!.rewards };
    },
    wins: (server) => won(server, Combat.XIULUO_DUNGEON),
  },
  'the drill': {
    told: (server) => ({ sure: server.ask('CG_DRILL_INFO', 1).GC_DRILL_INFO!.rewards }),
    wins: (server) => won(server, Combat.DRILL, '1'),
  },
  'the sky tower': {
    told: (server) => ({ sure: server.ask('CG_HUANGJINGTOWER_FIGHT_QUERY', 1).GC_HUANGJINGTOWER_FIGHT_QUERY!.rewards }),
    wins: (server) => won(server, Combat.ILLUSION_TOWER, '1'),
  },
  'the trial tower': {
    told(server) {
      const { firstRewards, rewards } = server.ask('CG_SHILIAN_TOWER_DETAIL_QUERY', 1).GC_SHILIAN_TOWER_DETAIL_QUERY!;
      return { sure: [...firstRewards, ...rewards] };
    },
    wins: (server) => won(server, Combat.TRIAL_TOWER, '1'),
  },
  'a city of the great war': {
    told: (server) => ({
      sure: server.ask('CG_WORLDWAR_BUILD_QUERY', LAIR_ID).GC_WORLDWAR_BUILD_COMMON!.build.singleReward,
    }),
    wins: (server) => won(server, Combat.WORLD_WAR, String(LAIR_ID)),
  },
  'the boss of the guild': {
    told(server) {
      join(server.player, 'guild2');
      turn('guildDungeon.weak', '');
      const { reward, dailyReward } = server.ask('CG_UNION_COPY_QUERY').GC_UNION_COPY_QUERY!;
      return { sure: [...reward, ...dailyReward] };
    },
    wins: (server) => won(server, Combat.GUILD_DUNGEON),
  },
};

/** Whatever comes by luck has come by then, and has failed to come. */
const TRIES = 40;

test.each(Object.entries(fights))('a victory brings what was told before: %s', (_, { told, wins }) => {
  const server = startServer();
  for (const hero of heroBag(server.player).owned) Object.assign(hero, { lv: 400, star: 14 });
  const { lucky = [] } = told(server);
  const came = new Map(lucky.map(({ id }) => [id, 0]));
  for (let tries = lucky.length ? TRIES : 1; tries; tries--) {
    const { sure } = told(server);
    const left = new Map<number, number>();
    for (const { id, cnt } of wins(server)) left.set(id, (left.get(id) ?? 0) + cnt);
    for (const { id, cnt } of sure) left.set(id, (left.get(id) ?? 0) - cnt);
    for (const [id, cnt] of left) {
      if (!cnt) continue;
      expect({ id, cnt }).toEqual({ id, cnt: lucky.find((one) => one.id === id)?.cnt });
      came.set(id, came.get(id)! + 1);
    }
  }
  for (const [id, times] of came) expect([id, times > 2 && times < TRIES / 2]).toEqual([id, true]);
});
