// The guild of a player: who is in it, and what it has come to. Its other members are neighbours and some of the crowd.
import { DAY, HOUR } from '../../src/base/durations';
import { type Answers, answer } from '../frame/answer';
import type { Player } from '../frame/Player';
import { seconds } from '../frame/server';
import { state } from '../frame/state';
import { crowdIn } from '../people/crowd';
import { guildNames, OWN_SERVER, serverOfGuild, uuidOfGuild } from '../people/guilds';
import { neighboursOf, writtenTo } from '../people/neighbours';

export const Post = { LEADER: 1, OFFICER: 2, MEMBER: 3 } as const;

export interface Member {
  /** A neighbour's, or the player's own. */
  uuid: string;
  post: number;
  /** When this one has left for the first time, in seconds; 0 is here. */
  left: number;
  /** Who never comes back. All others do each day. */
  isLost?: boolean;
}
/** Seconds since somebody was seen; 0 is here. */
export function awayFor({ left, isLost }: Member) {
  const away = left && seconds() - left;
  return isLost ? away : away % DAY;
}

const FLAGS = 5;

/** `uuid` is empty for players without a guild. */
export const guildOf = state('guild', () => ({
  uuid: '',
  identity: '',
  name: '',
  notice: '',
  flag: 1,
  lv: 0,
  exp: 0,
  members: [] as Member[],
  /** Who wants to be let in. */
  applicants: [] as string[],
  log: [] as string[],
}));
export type Guild = ReturnType<typeof guildOf>;

/** Whoever has no guild, or none any more, is told so. */
export function isMember(player: Player) {
  if (!guildOf(player).uuid) player.refuse('尚未加入公会');
  return !!guildOf(player).uuid;
}
/** The same as `answer`, for members only. */
export const answerMembers = (answers: Answers) => answer(answers, isMember);

/** Somebody is here, others have been. */
const absence = (place: number) => (place % 3 ? place * place * 900 : 0);
/** One leader is hardly ever seen. */
const LOST_LEADER = 'guild1';
const LOST_FOR = 120 * HOUR;

/** Sixteen guilds of twenty. Whoever has gone to the player's own is missing there. */
const allGuilds = (player: Player) =>
  guildNames.map((name, i) => {
    const uuid = uuidOfGuild(i);
    const neighbours = neighboursOf(player).flatMap(({ role }) => (role.unionUuid === uuid ? role.uuid : []));
    const gone = guildOf(player).members.map((member) => member.uuid);
    const left = [...neighbours, ...crowdIn(i)].filter((one) => !gone.includes(one));
    const members = left.map((one, place): Member => {
      const isLost = uuid === LOST_LEADER && !place;
      const away = isLost ? LOST_FOR : absence(place);
      return { uuid: one, post: Math.min(place + 1, Post.MEMBER), left: away && seconds() - away, isLost };
    });
    return {
      uuid,
      identity: String(60_001 + i * 37),
      name: writtenTo(player, name),
      server: serverOfGuild(i),
      flag: 1 + (i % FLAGS),
      lv: 21 - ((i * 5) % 13),
      exp: 1000 + 700 * i,
      members,
    };
  });
export type OtherGuild = ReturnType<typeof allGuilds>[number];

/** Those of the player's own server. */
export const otherGuilds = (player: Player) => allGuilds(player).filter(({ server }) => server === OWN_SERVER);

/** The sixteen that meet in wars, from several servers: the player's own first, if he has one. */
export function guildsAtWar(player: Player): OtherGuild[] {
  const { uuid, identity, name, flag, lv, exp, members } = guildOf(player);
  if (!uuid) return allGuilds(player);
  const others = allGuilds(player).filter((one) => one.uuid !== uuid);
  return [
    { uuid, identity, name, server: OWN_SERVER, flag, lv, exp, members },
    ...others.slice(0, guildNames.length - 1),
  ];
}

/** The guild of anybody, the player among them. */
export const guildAt = (player: Player, uuid: string): OtherGuild | undefined =>
  guildsAtWar(player).find(({ members }) => members.some((member) => member.uuid === uuid));

export const MOST_MEMBERS = 30;
export const mostMembers = ({ lv }: Pick<Guild, 'lv'>) => Math.min(MOST_MEMBERS, 20 + Math.floor(lv / 2));

export const HIGHEST = 30;
/** 0 at the highest level. */
export const expMaxOf = ({ lv }: Pick<Guild, 'lv'>) => (lv < HIGHEST ? lv * 1000 : 0);

export const ownPost = (player: Player) =>
  guildOf(player).members.find(({ uuid }) => uuid === player.account)?.post ?? Post.MEMBER;

/** Whoever does not have this post, or a higher one, is told that he may not do that. */
export function mayLead(player: Player, post: number = Post.OFFICER) {
  const isAllowed = !!guildOf(player).uuid && ownPost(player) <= post;
  if (!isAllowed) player.refuse('你没有这个权限');
  return isAllowed;
}
