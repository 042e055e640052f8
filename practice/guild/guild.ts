// The guild of a player: who is in it, and what it has come to. Its other members are the neighbours.
import type { Player } from '../frame/Player';
import { seconds } from '../frame/server';
import { state } from '../frame/state';
import { neighboursOf } from '../people/neighbours';

export const Post = { LEADER: 1, OFFICER: 2, MEMBER: 3 } as const;

export interface Member {
  /** A neighbour's, or the player's own. */
  uuid: string;
  post: number;
  /** When this one was last seen, in seconds; 0 is here. */
  left: number;
}

const HOUR = 3600;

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
  /** When the player can sign in again, in seconds. */
  nextSignIn: 0,
  log: [] as string[],
}));
export type Guild = ReturnType<typeof guildOf>;

/** What becomes of them: the second one's leader has been away for days. */
const others = [
  { lv: 21, exp: 12_400, leaderLeft: 0 },
  { lv: 24, exp: 3100, leaderLeft: 120 * HOUR },
  { lv: 12, exp: 800, leaderLeft: 2 * HOUR },
  { lv: 3, exp: 150, leaderLeft: 20 * HOUR },
];

/** Somebody is here, others have been. */
const absence = (place: number) => (place % 3 ? place * place * 1700 : 0);

/** The guilds that the neighbours have. */
export const otherGuilds = (player: Player) =>
  others.map(({ lv, exp, leaderLeft }, i) => {
    const uuid = `guild${i}`;
    const people = neighboursOf(player).filter(({ role }) => role.unionUuid === uuid);
    const members = people.map(({ role }, place): Member => {
      const left = place ? absence(place) : leaderLeft;
      return { uuid: role.uuid, post: Math.min(place + 1, Post.MEMBER), left: left && seconds() - left };
    });
    return { uuid, identity: String(60_001 + i * 37), name: people[0].unionName, flag: i + 1, lv, exp, members };
  });

const MOST_MEMBERS = 30;
export const mostMembers = ({ lv }: Pick<Guild, 'lv'>) => Math.min(MOST_MEMBERS, 10 + lv);

export const HIGHEST = 30;
/** 0 at the highest level. */
export const expMaxOf = ({ lv }: Pick<Guild, 'lv'>) => (lv < HIGHEST ? lv * 1000 : 0);

export const ownPost = (player: Player) =>
  guildOf(player).members.find(({ uuid }) => uuid === player.account)?.post ?? Post.MEMBER;
