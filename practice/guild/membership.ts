// How players come into a guild and out of it, and what its members hear of that.
import { quoted } from '../../src/net/quoted';
import type { RoleBaseInfo, UnionInfo, UnionMemberInfo } from '../../src/net/records';
import { filled } from '../items/template';
import { day, type Given, type Player, seconds } from '../kit';
import { crowdIn, NO_GUILD } from '../people/crowd';
import { neighboursOf, personAt } from '../people/neighbours';
import { baseOf } from '../role';
import { dotsOf } from './dots';
import {
  awayFor,
  expMaxOf,
  type Guild,
  guildOf,
  type Member,
  mostMembers,
  type OtherGuild,
  otherGuilds,
  ownPost,
  Post,
} from './guild';

const MOST_LINES = 30;
/** So many come along with a founder, and so many want to. */
const FRIENDS = { members: 19, applicants: 3 };
/** Nobody who practises waits for a guild to grow. */
const FOUNDED_LEVEL = 20;

export const personOf = (player: Player, uuid: string): Given<RoleBaseInfo> & { name: string } =>
  personAt(player, uuid)?.role ?? { name: '', ...baseOf(player) };

export const infoOf = (guild: Omit<OtherGuild, 'server'> & { notice?: string }) =>
  ({
    unionIdentity: guild.identity,
    unionUuid: guild.uuid,
    name: guild.name,
    lv: guild.lv,
    curCnt: guild.members.length,
    maxCnt: mostMembers(guild),
    bannerID: guild.flag,
    notice: guild.notice ?? '',
    exp: guild.exp,
    maxExp: expMaxOf(guild),
  }) satisfies Given<UnionInfo>;

const membersOf = (player: Player): Given<UnionMemberInfo>[] =>
  guildOf(player).members.map((member) => ({
    roleBase: personOf(player, member.uuid),
    post: member.post,
    lastLogoutTime: awayFor(member),
  }));

/** Once a day, in whatever guild. */
export const signing = day.state('guildSignIn', () => ({ hasSigned: false }));
export const untilSignIn = (player: Player) => (signing(player).hasSigned ? day(player).left : 0);

/** What the hall shows: the player's guild, or those that look for members. */
export function sendGuild(player: Player) {
  const guild = guildOf(player);
  if (guild.uuid) {
    player.send.GC_UNION_QUERY({
      post: ownPost(player),
      members: membersOf(player),
      union: infoOf(guild),
      signIn: untilSignIn(player),
      hasApply: Number(guild.applicants.length > 0),
      ...dotsOf(player),
    });
  } else player.send.GC_UNION_RECOMMEND({ type: 1, unions: otherGuilds(player).map(infoOf) });
}

export const tellMembers = (player: Player) =>
  player.send.GC_UNION_AGREE_JOIN_UPDATE_MEMBER({ members: membersOf(player) });

/** `record(player, '{1}加入了公会', name)`: the newest line stands first. */
export function record(player: Player, line: string, name: string) {
  const { log } = guildOf(player);
  log.unshift(filled(line, quoted(name)));
  log.splice(MOST_LINES);
}

function enter(player: Player, guild: Partial<Guild>) {
  const { account } = player;
  const { name } = baseOf(player);
  Object.assign(guildOf(player), { applicants: [], log: [], notice: '', ...guild });
  record(player, guild.uuid === account ? '{1}创建了公会' : '{1}加入了公会', name ?? '');
  player.send.GC_UNION_MSG({ unionIdentity: guild.identity, unionName: guild.name });
}

/** Some come along with whoever founds a guild. */
export function found(player: Player, name: string, flag: number, notice: string) {
  const friends = crowdIn(NO_GUILD)
    .slice(0, FRIENDS.members)
    .map((uuid, i): Member => ({ uuid, post: Post.MEMBER, left: i % 2 ? seconds() - i * i * 1000 : 0 }));
  const applicants = neighboursOf(player)
    .slice(0, FRIENDS.applicants)
    .map(({ role }) => role.uuid);
  enter(player, {
    uuid: player.account,
    identity: '60888',
    name,
    flag,
    notice,
    lv: FOUNDED_LEVEL,
    exp: 0,
    members: [{ uuid: player.account, post: Post.LEADER, left: 0 }, ...friends],
    applicants,
  });
}

export function join(player: Player, uuid: string) {
  const guild = otherGuilds(player).find((one) => one.uuid === uuid);
  if (!guild) return;
  enter(player, { ...guild, members: [...guild.members, { uuid: player.account, post: Post.MEMBER, left: 0 }] });
  player.send.GC_BROADCAST({ content: filled('你已加入{1}', quoted(guild.name)) });
}

export function leave(player: Player) {
  Object.assign(guildOf(player), { uuid: '', identity: '', name: '', members: [], applicants: [] });
  player.send.GC_UNION_LEAVE();
}

/** There is one leader: whoever was it before becomes a member. */
export function appoint(player: Player, uuid: string, post: number) {
  const { members } = guildOf(player);
  for (const member of members) {
    if (member.uuid === uuid) member.post = post;
    else if (post === Post.LEADER && member.post === Post.LEADER) member.post = Post.MEMBER;
  }
  tellMembers(player);
}

/** Puts the player into a guild with that post, whatever has been. */
export function become(player: Player, post: number) {
  const guild = guildOf(player);
  if (!guild.uuid) join(player, otherGuilds(player)[0].uuid);
  const isLeaderless = ownPost(player) === Post.LEADER && post !== Post.LEADER;
  appoint(player, player.account, post);
  const [heir] = guildOf(player).members.filter(({ uuid }) => uuid !== player.account);
  if (isLeaderless && heir) appoint(player, heir.uuid, Post.LEADER);
}

/** What members do for it lets the guild grow. */
export function grow(player: Player, exp: number) {
  const guild = guildOf(player);
  if (!expMaxOf(guild)) return;
  guild.exp += exp;
  for (let most = expMaxOf(guild); most && guild.exp >= most; most = expMaxOf(guild)) {
    guild.exp -= most;
    guild.lv++;
  }
}
