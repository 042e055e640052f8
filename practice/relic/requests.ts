// Members of a guild help each other in the relic.
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { battles } from '../fight/kinds';
import { answerMembers, guildOf, playersIn } from '../guild/guild';
import { personOf as memberOf } from '../guild/membership';
import { heroAt } from '../heroes';
import { type Goods, give, type Player, seconds } from '../kit';
import { personAt } from '../people/neighbours';
import { listOf } from '../role';
import { aboutHero, asking, guardsOf, heroOf, placeOf, today, wishOf } from './asking';
import { board } from './boards';
import { meets } from './conditions';
import { guardsNamed, run, seenAs } from './run';
import { lend, statueGuards, weaken, wishAt } from './statues';

const { ITEM_UNION_COIN, ITEM_HUFU_COIN } = ItemConst;
const HELPS = 3;
const forHelp: Goods = { [ITEM_UNION_COIN]: 60, [ITEM_HUFU_COIN]: 20 };

function sendRequests(player: Player) {
  player.send.GC_UNION_TERR_RELIC_HELP_LIST({
    helps: asking(player).map(({ left, layer, ...one }) => ({
      type: one.type,
      uuid: one.uuid,
      roleBase: memberOf(player, one.uuid),
      layer,
      gridId: placeOf(one.uuid),
      grid: JSON.stringify(aboutHero(heroOf(player, one))),
      time: left && seconds() - left,
    })),
  });
}

/** A member who really plays: his own statue waits. */
const mateAt = (player: Player, uuid: string) => playersIn(player).find(({ account }) => account === uuid);

/** Who stands there, and whom a statue wants to see. Nothing where nobody needs help any more. */
function guardsFacing(player: Player, uuid: string, gridId: number) {
  const mate = mateAt(player, uuid);
  const guards = mate ? statueGuards(mate, gridId) : guardsOf(player, uuid);
  if (!guards) player.refuse('该求助已失效');
  return guards;
}
function wishOfStatue(player: Player, uuid: string, slot: number) {
  const mate = mateAt(player, uuid);
  const wish = mate ? wishAt(mate, slot) : wishOf(uuid);
  if (!wish) player.refuse('该求助已失效');
  return wish;
}

/** Others can be helped once a day, and nobody helps himself. */
function canHelp(player: Player, uuid: string) {
  if (uuid === player.account) player.refuse('不能为自己助战');
  else if (!personAt(player, uuid)) player.refuse('该求助已失效');
  else if (today(player).helped.includes(uuid)) player.refuse('您今天已经帮助过他了');
  else return true;
  return false;
}

function helped(player: Player, uuid: string) {
  today(player).helped.push(uuid);
  board(player).helps++;
  give(player, forHelp);
}

answerMembers({
  CG_UNION_TERR_RELIC_HELP_LIST: sendRequests,
  CG_UNION_TERR_RELIC_HELP_QUERY(player, uuid, gridId) {
    const guards = canHelp(player, uuid) && guardsFacing(player, uuid, gridId);
    if (!guards) return;
    player.send.GC_UNION_TERR_RELIC_HELP_QUERY({
      heros: guards.map(seenAs),
      rewards: listOf(forHelp),
      leftCnt: HELPS - today(player).fights,
    });
  },
  CG_UNION_TERR_RELIC_HELP_SJ_QUERY(player, uuid, _gridId, slot) {
    const condition = canHelp(player, uuid) && wishOfStatue(player, uuid, slot);
    if (!condition) return;
    player.send.GC_UNION_TERR_RELIC_HELP_SJ_QUERY({
      condition,
      rewards: listOf(forHelp),
      submitted: run(player).shown.flatMap((bagIndex) => {
        const hero = heroAt(player, bagIndex);
        return hero ? [{ bagIndex, id: hero.id }] : [];
      }),
    });
  },
  CG_UNION_TERR_RELIC_HELP_SJ_SUBMIT(player, uuid, _gridId, slot, bagIndex) {
    const wish = canHelp(player, uuid) && wishOfStatue(player, uuid, slot);
    if (!wish) return;
    const { shown } = run(player);
    const hero = heroAt(player, bagIndex);
    if (!hero || shown.includes(bagIndex) || !meets(hero, wish)) {
      player.refuse('该武将不符合条件');
      return;
    }
    shown.push(bagIndex);
    helped(player, uuid);
    const mate = mateAt(player, uuid);
    if (mate) lend(mate, slot, hero.id);
    player.send.GC_UNION_TERR_RELIC_REWARD_TIPS({ kind: 2, items: listOf(forHelp) });
  },
  /** Who can fight beside the player. */
  CG_UNION_TERR_RELIC_HELP_UNION_QUERY(player, gridId) {
    player.send.GC_UNION_TERR_RELIC_HELP_UNION_QUERY({
      gridId,
      helpers: guildOf(player)
        .members.filter(({ uuid }) => uuid !== player.account)
        .map(({ uuid, post }) => ({
          unionMember: { roleBase: memberOf(player, uuid), post },
          status: Number(run(player).called.includes(uuid)),
        })),
    });
  },
});

/** Found in the chat, or in the list. */
const FROM_CHAT = '1';

battles({
  [Combat.RELIC_MONSTER]: {
    about: () => ({ combatName: '助战守关雕像' }),
    opponent(player, target) {
      const [uuid, gridId] = target.split('|');
      const guards = canHelp(player, uuid) && guardsFacing(player, uuid, Number(gridId));
      return guards ? guardsNamed('守关雕像', guards) : undefined;
    },
    begins(player) {
      const mine = today(player);
      const isLeft = mine.fights < HELPS;
      if (isLeft) mine.fights++;
      else player.refuse('您今日的助战次数已经用完');
      return isLeft;
    },
    fought(player, { isWon }, target) {
      const [uuid, gridId, source] = target.split('|');
      const panelIDs = source === FROM_CHAT ? [Panel.GUILD_CHAT] : [Panel.GUILD, Panel.GUILD_RELIC_HELP];
      if (!isWon) return { panelIDs };
      helped(player, uuid);
      const mate = mateAt(player, uuid);
      if (mate) weaken(mate, Number(gridId));
      return { panelIDs, items: listOf(forHelp) };
    },
  },
});
