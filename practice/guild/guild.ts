// The guild of a player: who is in it, and what it has come to. Its other members are neighbours and some of the crowd, and
// whoever else really plays here.
import { DAY, HOUR } from '../../src/base/durations';
import { type Answers, answer } from '../frame/answer';
import type { Player } from '../frame/Player';
import { common, knownPlayer, awayFor as playerAwayFor, seconds } from '../frame/server';
import { part, state, stateOfEach } from '../frame/state';
import { crowdIn, crowdOf, NO_GUILD } from '../people/crowd';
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
export function awayFor({ uuid, left, isLost }: Member) {
  const other = knownPlayer(uuid);
  if (other) return playerAwayFor(other);
  const away = left && seconds() - left;
  return isLost ? away : away % DAY;
}

const FLAGS = 5;

/** Something that a member has done. */
interface Line {
  line: string;
  uuid: string;
}

const begin = () => ({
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
  /** The newest line first. Older files keep them with the names filled in. */
  log: [] as (Line | string)[],
  /** What families keep for all members. */
  kept: {} as Record<string, unknown>,
});
export type Guild = ReturnType<typeof begin>;

/** Those in which somebody really plays, and how many players have founded. */
const shared = state('guilds', () => ({ all: [] as Guild[], founded: 0 }));
export const guilds = () => shared(common());
/** Older files keep the whole guild with each of its members. */
const membership = state('guild', (): { uuid: string } & Partial<Guild> => ({ uuid: '' }));

/** Nobody is in two guilds. */
export function quit(player: Player) {
  const mine = guildOf(player);
  mine.members = mine.members.filter(({ uuid }) => uuid !== player.account);
  player.saved.guild = { uuid: '' };
}

/** Whoever is the first to play in a guild brings it along. */
export function settle(player: Player, guild: Partial<Guild> & { uuid: string }, post: number = Post.MEMBER) {
  if (membership(player).uuid !== guild.uuid) quit(player);
  const { all } = guilds();
  let mine = all.find(({ uuid }) => uuid === guild.uuid);
  if (!mine) {
    mine = { ...begin(), ...guild };
    all.push(mine);
  }
  if (!mine.members.some(({ uuid }) => uuid === player.account)) {
    mine.members.push({ uuid: player.account, post, left: 0 });
  }
  player.saved.guild = { uuid: guild.uuid };
}

/** Some have gone with somebody else before: others take their places. */
function broughtAlong(player: Player, members: readonly Member[]) {
  const free = freePeople(player).filter((uuid) => !members.some((one) => one.uuid === uuid));
  return members.flatMap((one) => {
    const uuid = isTaken(one.uuid) ? free.shift() : one.uuid;
    return uuid ? { ...one, uuid } : [];
  });
}

/** `uuid` is empty for players without a guild. All who play in one share it. */
export function guildOf(player: Player): Guild {
  const { members, ...mine } = membership(player);
  if (members && mine.uuid) settle(player, { ...mine, members: broughtAlong(player, members) });
  const isOwn = ({ uuid }: Member) => uuid === player.account;
  return guilds().all.find((guild) => guild.uuid === mine.uuid && guild.members.some(isOwn)) ?? begin();
}

/**
 * What a family keeps of a guild, for all its members:
 *
 *     const workshop = ofGuild('workshop', () => ({ lv: 2 }));
 *     workshop(player).lv
 */
export const ofGuild: typeof state = (family, start) => (player) =>
  part(guildOf(player).kept, family, () => start(player));

/** What a member does for his guild, for good or for a season. In another one he begins anew. */
export const ofMember = (keep?: typeof state) => stateOfEach('guild', (player) => guildOf(player).uuid, keep);

/** For what goes on in a guild while nobody looks: `meanwhile('hunt', { season: guildTime, ... })` */
export const guildTime = { state: ofGuild, clock: seconds, since: seconds };

/** A member who really plays; nothing for all others. */
export const playerIn = (player: Player, uuid: string) => (uuid === player.account ? player : knownPlayer(uuid));

/** Members who only seem to play: what they do is made up. */
export const madeUpMates = (player: Player) => guildOf(player).members.filter(({ uuid }) => !playerIn(player, uuid));

/** All who really play in the player's guild, the player among them. */
export const playersIn = (player: Player) =>
  guildOf(player).members.flatMap(({ uuid }) => playerIn(player, uuid) ?? []);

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

export type OtherGuild = Pick<Guild, 'uuid' | 'identity' | 'name' | 'flag' | 'lv' | 'exp' | 'members'> & {
  server: string;
};

/** Those that were there before anybody played in them have a name in each language, as long as nobody changes it. */
export function nameOf(player: Player, { name }: Pick<Guild, 'name'>) {
  const both = guildNames.find((names) => names.some((one) => one === name));
  return both ? writtenTo(player, both) : name;
}

/** Members of the guilds in which somebody plays: they have left whatever other one they were in. */
const taken = () => new Set(guilds().all.flatMap(({ members }) => members.map(({ uuid }) => uuid)));
export const isTaken = (uuid: string) => taken().has(uuid);

/** Who would come to another guild: first those without one, and the weakest of the others. */
export function freePeople(player: Player) {
  const gone = taken();
  const neighbours = neighboursOf(player).map(({ role }) => role.uuid);
  const all = new Set([...crowdIn(NO_GUILD), ...neighbours, ...crowdOf(0).toReversed()]);
  return [...all].filter((uuid) => !gone.has(uuid));
}

/** Sixteen guilds of twenty. */
function namedGuilds(player: Player): OtherGuild[] {
  const gone = taken();
  return guildNames.map((name, i) => {
    const uuid = uuidOfGuild(i);
    const known = guilds().all.find((one) => one.uuid === uuid);
    if (known) return { ...known, name: nameOf(player, known), server: serverOfGuild(i) };
    const neighbours = neighboursOf(player).flatMap(({ role }) => (role.unionUuid === uuid ? role.uuid : []));
    const left = [...neighbours, ...crowdIn(i)].filter((one) => !gone.has(one));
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
}

/** Those that players have founded, too. */
function allGuilds(player: Player): OtherGuild[] {
  const named = namedGuilds(player);
  const founded = guilds().all.filter(({ uuid }) => !named.some((one) => one.uuid === uuid));
  return [...founded.map((one) => ({ ...one, server: OWN_SERVER })), ...named];
}

/** All of the player's own server. */
export const guildsHere = (player: Player) => allGuilds(player).filter(({ server }) => server === OWN_SERVER);

/** The sixteen that meet in wars, from several servers: the player's own first, if he has one. */
export function guildsAtWar(player: Player): OtherGuild[] {
  const mine = guildOf(player);
  const { uuid, identity, flag, lv, exp, members } = mine;
  if (!uuid) return namedGuilds(player);
  const others = namedGuilds(player).filter((one) => one.uuid !== uuid);
  return [
    { uuid, identity, name: nameOf(player, mine), server: OWN_SERVER, flag, lv, exp, members },
    ...others.slice(0, guildNames.length - 1),
  ];
}

/** The guild of anybody, the player among them. */
export const guildAt = (player: Player, uuid: string): OtherGuild | undefined =>
  allGuilds(player).find(({ members }) => members.some((member) => member.uuid === uuid));

export const MOST_MEMBERS = 30;
export const mostMembers = ({ lv }: Pick<Guild, 'lv'>) => Math.min(MOST_MEMBERS, 20 + Math.floor(lv / 2));
export const isFull = (guild: Pick<Guild, 'lv' | 'members'>) => guild.members.length >= mostMembers(guild);

export const HIGHEST = 30;
/** 0 at the highest level. */
export const expMaxOf = ({ lv }: Pick<Guild, 'lv'>) => (lv < HIGHEST ? lv * 1000 : 0);

export const ownPost = (player: Player) =>
  guildOf(player).members.find(({ uuid }) => uuid === player.account)?.post ?? Post.MEMBER;

/** The officers of the player's guild only seem to play: what they decide is made up. */
export const isLed = (player: Player) =>
  !!guildOf(player).uuid && playersIn(player).every((one) => ownPost(one) === Post.MEMBER);

/** Whoever does not have this post, or a higher one, is told that he may not do that. */
export function mayLead(player: Player, post: number = Post.OFFICER) {
  const isAllowed = !!guildOf(player).uuid && ownPost(player) <= post;
  if (!isAllowed) player.refuse('你没有这个权限');
  return isAllowed;
}
