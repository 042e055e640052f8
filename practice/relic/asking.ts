// What members of a guild ask each other for in the relic: in a list, and in the chat.
import { Combat } from '../../src/data/Combat';
import type { HeroBriefInfo } from '../../src/net/records';
import { Channel, say } from '../chat/say';
import type { Member } from '../fight';
import { placesOf } from '../fight/lineups';
import { seedOf } from '../frame/random';
import { madeUpMates } from '../guild/guild';
import { personOf as memberOf } from '../guild/membership';
import { heroAt, personOf } from '../heroes';
import { day, type Given, type Player, seconds } from '../kit';
import { type Condition, conditionsOf } from './conditions';
import { guardsFor } from './run';

export const Request = { GUARDS: 1, HEROES: 2 } as const;

const ASKING = 5;
const GUARDS = 5;
/** Compared to the player's own line-up. */
const SHARE = 0.6;

export const today = day.state('relicHelp', () => ({
  fights: 0,
  /** Who was helped. */
  helped: [] as string[],
}));

/** Names that are alike have little else in common. */
const fateOf = (uuid: string) => Math.imul(seedOf(uuid).at, 0x9e3779b1) >>> 1;
/** Whoever asks for something asks for it in one place. */
export const placeOf = (uuid: string) => 8 + (fateOf(uuid) % 3);
/** Anybody of a camp or of a job will do. */
export const wishOf = (uuid: string): Condition => conditionsOf(fateOf(uuid))[1 + (fateOf(uuid) % 2)];

export function guardsOf(player: Player, uuid: string): Member[] {
  const own = placesOf(player, Combat.RELIC_MONSTER)[0].flatMap((index) => heroAt(player, index) ?? []);
  return guardsFor(own, fateOf(uuid), GUARDS, SHARE);
}

interface Asked {
  kind: number;
  gridId: number;
  hero?: Partial<Condition> & { lv?: number };
}

/** What a request is about, as clients read it. */
export const aboutHero = ({
  id,
  lv,
  star,
  camp,
  type,
  index,
}: Partial<Condition> & Pick<Given<HeroBriefInfo>, 'lv'>) => ({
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
export const asking = (player: Player) =>
  madeUpMates(player)
    .slice(0, ASKING)
    .map((member, i) => ({ ...member, type: i % 2 ? Request.HEROES : Request.GUARDS, layer: 1 + (i % 3) }))
    .filter(({ uuid }) => !today(player).helped.includes(uuid));

/** Whom it is about. */
export const heroOf = (player: Player, { uuid, type }: { uuid: string; type: number }) =>
  type === Request.GUARDS ? guardsOf(player, uuid)[0] : wishOf(uuid);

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
