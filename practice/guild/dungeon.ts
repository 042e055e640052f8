// The boss in the guild's dungeon, whom the members fight in turn until he falls.
import { heroes } from '../../art/people';
import { HOUR, WEEK } from '../../src/base/durations';
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { Field } from '../fight/fields';
import { battles } from '../fight/kinds';
import { bossBy, measureOf } from '../fight/measured';
import { day, type Goods, give, gives, meanwhile, type Player, playersHere, seasons, switches, take } from '../kit';
import { prizes } from '../mail/prizes';
import { ranked } from '../rankings/places';
import { listOf } from '../role';
import { guildDot } from './dots';
import {
  answerMembers,
  guildOf,
  guildTime,
  isMember,
  MOST_MEMBERS,
  madeUpMates,
  ofGuild,
  ofMember,
  playerIn,
  playersIn,
} from './guild';
import { grow, personOf, record } from './membership';

const { ITEM_GOLD, ITEM_UNION_COIN, ITEM_ZUANSHI, ITEM_ZHAOJINLIN } = ItemConst;
const LIFE = 8_000_000;
const LEVEL = 5;
/** A fight costs him a seventh or so. */
const LIVES = 60;
const ATTEMPTS = 2;
/** In ingots, for one more attempt after another. */
const PRICES = [20, 40, 80, 160];
const BOSS = heroes.find(({ name }) => name === '董卓') ?? heroes[0];

const forKill: Goods = { [ITEM_ZUANSHI]: 200, [ITEM_ZHAOJINLIN]: 2, [ITEM_UNION_COIN]: 300 };
const forFight: Goods = { [ITEM_GOLD]: 20_000, [ITEM_UNION_COIN]: 40 };
const forPlaces = prizes([1, 2, 3, 10, 15, 20, MOST_MEMBERS], (share) => ({
  [ITEM_UNION_COIN]: 100 * share,
  [ITEM_ZUANSHI]: 10 * share,
}));

const hunt = seasons('guildDungeon', {
  about: 'the week of the boss in the dungeon of the guild',
  rivals: playersIn,
  phases: [
    {
      lasts: WEEK,
      ends(player) {
        const text = '本周公会副本已经结束，您的伤害排名第{1}，这是您的奖励。';
        forPlaces.send(player, board(player).own.rank, '公会副本排名奖励', text);
      },
    },
  ],
});
/** All that the player has done this week, in this guild. */
const done = ofMember(hunt.state)('guildDungeon', () => ({ damage: 0 }));
/** What the members have left of him, from 1 down to 0. */
const boss = ofGuild('guildDungeon', () => ({ life: 0.62 }));

/** What another member takes from him. */
const HIT = 0.025;
const others = meanwhile('guildDungeon', {
  every: 4 * HOUR,
  season: guildTime,
  happens(player) {
    const member = player.oneOf(madeUpMates(player));
    if (member) wound(player, boss(player).life - HIT, member.uuid);
  },
});
function lair(player: Player) {
  others(player);
  return boss(player);
}

/** True when he falls, and there is another one. */
function wound(player: Player, life: number, uuid: string) {
  boss(player).life = life > 0 ? life : 1;
  if (life > 0) return false;
  record(player, '{1}给了首领最后一击', uuid);
  return true;
}
const today = day.state('guildDungeonToday', () => ({ fights: 0, bought: 0 }));

const left = (player: Player) => ATTEMPTS + today(player).bought - today(player).fights;

function board(player: Player) {
  const others = guildOf(player).members.map(({ uuid }, i) => {
    const other = playerIn(player, uuid);
    if (!other) return { uuid, value: ((i * 5) % 9) * 96_400 };
    return { uuid, value: hunt.isSame(player, other) ? done(other).damage : 0 };
  });
  return ranked(
    player,
    others.filter(({ uuid }) => uuid !== player.account),
    done(player).damage,
  );
}

/** As strong as the player finds him. */
const guardOf = (player: Player) => bossBy(measureOf(player), BOSS.name, BOSS.body, LIVES);

function sendDungeon(player: Player) {
  const { life } = lair(player);
  const { fights, bought } = today(player);
  player.send.GC_UNION_COPY_QUERY({
    lv: LEVEL,
    combatLv: LEVEL,
    bossName: BOSS.name,
    bossBody: String(BOSS.body),
    bossHead: BOSS.body,
    curHp: Math.round(LIFE * life),
    maxHp: LIFE,
    comEff: guardOf(player).role?.zhandouli,
    reward: listOf(forKill),
    dailyReward: listOf(forFight),
    rankReward: forPlaces.tiers.map(({ items }) => ({ reward: items })),
    rankList: board(player).places.map(({ uuid, rank, value }) => ({
      roleBase: personOf(player, uuid),
      damage: value,
      reward: forPlaces.itemsFor(rank),
    })),
    curFightCnt: fights,
    maxFightCnt: ATTEMPTS + bought,
  });
}

guildDot('ectypeDot', (player) => left(player) > 0);

switches('guildDungeon', {
  boss: {
    about: 'There is a new boss in the dungeon of the guild, and the player may fight him again',
    run() {
      for (const player of playersHere()) {
        lair(player).life = 1;
        done(player).damage = 0;
        Object.assign(today(player), { fights: 0, bought: 0 });
      }
    },
  },
  weak: {
    about: 'The boss in the dungeon of the guild is nearly dead',
    run() {
      for (const player of playersHere()) lair(player).life = 0.001;
    },
  },
});

answerMembers({
  CG_UNION_COPY_QUERY: sendDungeon,
  CG_UNION_COPY_BUY_QUERY(player) {
    player.send.GC_UNION_COPY_BUY_QUERY({
      itemId: ITEM_ZUANSHI,
      prices: PRICES,
      boughtCnt: today(player).bought,
      maxCnt: PRICES.length,
    });
  },
  CG_UNION_COPY_BUY_CNT(player, count) {
    const mine = today(player);
    const prices = PRICES.slice(mine.bought, mine.bought + count);
    if (count < 1 || prices.length < count) player.refuse('今日购买次数已用完');
    else if (take(player, { [ITEM_ZUANSHI]: prices.reduce((sum, price) => sum + price, 0) })) {
      mine.bought += count;
      player.send.GC_UNION_COPY_BUY_CNT({ curFightCnt: mine.fights, maxFightCnt: ATTEMPTS + mine.bought });
    }
  },
});

battles({
  [Combat.GUILD_DUNGEON]: {
    field: Field.BURNT_LAND,
    about: () => ({ combatName: '公会副本' }),
    opponent(player) {
      const { role, heros } = guardOf(player);
      const hp = Math.max(1, Math.round(LIFE * lair(player).life));
      return { role, heros: heros.map((boss) => ({ ...boss, index: 2, hp, hpMax: LIFE })) };
    },
    begins(player) {
      if (!isMember(player)) return false;
      const isReady = left(player) > 0;
      if (isReady) today(player).fights++;
      else player.refuse('次数不足');
      return isReady;
    },
    fought(player, fight) {
      const mine = lair(player);
      const [boss] = fight.left.defenders.heros;
      const life = boss.hp / boss.hpMax;
      const hurt = Math.round(LIFE * Math.max(0, mine.life - life));
      done(player).damage += hurt;
      const isKilled = wound(player, life, player.account);
      const gains = [forFight, ...(isKilled ? [forKill] : [])];
      for (const goods of gains) give(player, goods);
      grow(player, 200);
      const items = gains.flatMap(listOf);
      player.send.GC_UNION_ECTYPE_REWARD({ result: Number(isKilled), hurt, items });
      return { items, panelIDs: [Panel.GUILD, Panel.GUILD_DUNGEON] };
    },
  },
});

gives(Panel.GUILD_DUNGEON, () => [forKill, forFight]);
