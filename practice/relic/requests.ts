// Members of a guild ask each other for help in the relic: in a list, and in the chat.
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import type { HeroBriefInfo } from '../../src/net/records';
import { Channel, say } from '../chat/say';
import type { Member } from '../fight';
import { battles } from '../fight/kinds';
import { placesOf } from '../fight/lineups';
import { seedOf } from '../frame/random';
import { answerMembers, guildOf, madeUpMates } from '../guild/guild';
import { personOf as memberOf } from '../guild/membership';
import { heroAt, personOf } from '../heroes';
import { day, type Given, type Goods, give, type Player, seconds } from '../kit';
import { personAt } from '../people/neighbours';
import { listOf } from '../role';
import { board } from './boards';
import { type Condition, conditionsOf, meets } from './conditions';
import { guardsFor, guardsNamed, run, seenAs } from './run';

const { ITEM_UNION_COIN, ITEM_HUFU_COIN } = ItemConst;
export const Request = { GUARDS: 1, HEROES: 2 } as const;

const HELPS = 3;
const ASKING = 5;
const GUARDS = 5;
/** Compared to the player's own line-up. */
const SHARE = 0.6;
const forHelp: Goods = { [ITEM_UNION_COIN]: 60, [ITEM_HUFU_COIN]: 20 };

const today = day.state('relicHelp', () => ({
  fights: 0,
  /** Who was helped. */
  helped: [] as string[],
}));

/** Names that are alike have little else in common. */
const fateOf = (uuid: string) => Math.imul(seedOf(uuid).at, 0x9e3779b1) >>> 1;
/** Whoever asks for something asks for it in one place. */
const placeOf = (uuid: string) => 8 + (fateOf(uuid) % 3);
/** Anybody of a camp or of a job will do. */
const wishOf = (uuid: string): Condition => conditionsOf(fateOf(uuid))[1 + (fateOf(uuid) % 2)];

function guardsOf(player: Player, uuid: string): Member[] {
  const own = placesOf(player, Combat.RELIC_MONSTER)[0].flatMap((index) => heroAt(player, index) ?? []);
  return guardsFor(own, fateOf(uuid), GUARDS, SHARE);
}

interface Asked {
  kind: number;
  gridId: number;
  hero?: Partial<Condition> & { lv?: number };
}

/** What a request is about, as clients read it. */
const aboutHero = ({ id, lv, star, camp, type, index }: Partial<Condition> & Pick<Given<HeroBriefInfo>, 'lv'>) => ({
  id: id ?? 0,
  icon: id ?? 0,
  father: id ?? 0,
  camp: camp || (personOf(id ?? 0)?.camp ?? 0),
  lv: lv ?? 0,
  star: star ?? 0,
  type: type ?? 0,
  index: index ?? 0,
});

/** The first members of a guild want something every day. */
const asking = (player: Player) =>
  madeUpMates(player)
    .slice(0, ASKING)
    .map((member, i) => ({ ...member, type: i % 2 ? Request.HEROES : Request.GUARDS, layer: 1 + (i % 3) }))
    .filter(({ uuid }) => !today(player).helped.includes(uuid));

/** Whom it is about. */
const heroOf = (player: Player, { uuid, type }: { uuid: string; type: number }) =>
  type === Request.GUARDS ? guardsOf(player, uuid)[0] : wishOf(uuid);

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

const CARD = 7;

/** A line in the chat of the guild, for others to help. */
function wordsOf(uuid: string, { kind, gridId, hero = {} }: Asked) {
  const isFight = kind === Request.GUARDS;
  const support = {
    gridType: 1,
    grid: aboutHero(hero),
    title: isFight ? '挑战雕像求助' : '英雄收集求助',
    name: personOf(hero.id ?? 0)?.name ?? '',
    status: 0,
  };
  const desc = isFight ? '遗迹守卫太强了，谁来帮帮我？' : '雕像想见的武将，谁能借我一位？';
  return JSON.stringify({ desc, supportType: kind, gridId, uuid, support });
}
export const postRequest = (player: Player, asked: Asked) =>
  say(player, Channel.GUILD, wordsOf(player.account, asked), { isJson: CARD });

/** A member has got stuck as well. */
export function hearRequest(player: Player) {
  const [one] = asking(player);
  if (!one) return;
  const msg = wordsOf(one.uuid, { kind: one.type, gridId: placeOf(one.uuid), hero: heroOf(player, one) });
  const roleBase = memberOf(player, one.uuid);
  player.send.GC_CHAT({ message: { msg_type: Channel.GUILD, msg, isJson: CARD, roleBase, sendTime: seconds() } });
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
  CG_UNION_TERR_RELIC_HELP_QUERY(player, uuid) {
    if (!canHelp(player, uuid)) return;
    player.send.GC_UNION_TERR_RELIC_HELP_QUERY({
      heros: guardsOf(player, uuid).map(seenAs),
      rewards: listOf(forHelp),
      leftCnt: HELPS - today(player).fights,
    });
  },
  CG_UNION_TERR_RELIC_HELP_SJ_QUERY(player, uuid) {
    if (!canHelp(player, uuid)) return;
    player.send.GC_UNION_TERR_RELIC_HELP_SJ_QUERY({
      condition: wishOf(uuid),
      rewards: listOf(forHelp),
      submitted: run(player).shown.flatMap((bagIndex) => {
        const hero = heroAt(player, bagIndex);
        return hero ? [{ bagIndex, id: hero.id }] : [];
      }),
    });
  },
  CG_UNION_TERR_RELIC_HELP_SJ_SUBMIT(player, uuid, _gridId, _slot, bagIndex) {
    if (!canHelp(player, uuid)) return;
    const { shown } = run(player);
    if (shown.includes(bagIndex) || !meets(heroAt(player, bagIndex), wishOf(uuid))) {
      player.refuse('该武将不符合条件');
      return;
    }
    shown.push(bagIndex);
    helped(player, uuid);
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
      const [uuid] = target.split('|');
      return canHelp(player, uuid) ? guardsNamed('守关雕像', guardsOf(player, uuid)) : undefined;
    },
    begins(player) {
      const mine = today(player);
      const isLeft = mine.fights < HELPS;
      if (isLeft) mine.fights++;
      else player.refuse('您今日的助战次数已经用完');
      return isLeft;
    },
    fought(player, { isWon }, target) {
      const [uuid, , source] = target.split('|');
      const panelIDs = source === FROM_CHAT ? [Panel.GUILD_CHAT] : [Panel.GUILD, Panel.GUILD_RELIC_HELP];
      if (!isWon) return { panelIDs };
      helped(player, uuid);
      return { panelIDs, items: listOf(forHelp) };
    },
  },
});
