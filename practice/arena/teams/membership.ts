// How players come into a team and out of it.
import type { Wording } from '../../../src/engine/text/written';
import { quoted } from '../../../src/net/quoted';
import { filled } from '../../items/template';
import type { Player } from '../../kit';
import { writtenTo } from '../../people/neighbours';
import { roleAt } from '../people';
import { contest, sendRanking, teamSeason } from './contest';
import { comrades, tellTeam } from './own';
import { type Team, teamBy, WHOLE } from './world';

export const nameOf = (player: Player, uuid: string) => quoted(roleAt(player, uuid).name ?? '');
export const isWhole = ({ members }: Team) => members.length >= WHOLE;
export const without = <T>(all: readonly T[], gone: T) => all.filter((one) => one !== gone);

function enter(player: Player, own: Team) {
  Object.assign(comrades(player), { own, applied: [], invitations: [], applicants: [], invited: [] });
  tellTeam(player);
}

export function found(player: Player, name: string, needed: number, friends: readonly string[] = []) {
  const mine = comrades(player);
  const { id } = teamBy(mine.founded++, []);
  const { account } = player;
  enter(player, { id, name: [name, name], needed, members: [account, ...friends], leader: account });
}

/** One of the teams that look for members. */
export function join(player: Player, team: Team) {
  const mine = comrades(player);
  mine.forming = mine.forming.filter(({ id }) => id !== team.id);
  enter(player, { ...team, members: [...team.members, player.account] });
  player.send.GC_BROADCAST({ content: filled('您已加入{1}', quoted(writtenTo(player, team.name))) });
}

/** The player has no team any more, and reads why. Those who are left look for somebody else. */
export function leave(player: Player, reason: Wording, isOver = false) {
  const mine = comrades(player);
  const { own } = mine;
  if (!own) return;
  const members = without(own.members, player.account);
  const leader = own.leader === player.account ? members[0] : own.leader;
  if (members.length && !isOver) mine.forming = [{ ...own, members, leader }, ...mine.forming];
  Object.assign(mine, { own: undefined, applicants: [], invited: [] });
  contest.leave(player);
  tellTeam(player);
  player.send.GC_JJC_CROSS_TEAM_EXIT({ message: reason });
}

/** Something about the player's team is different from now on. */
export function change(player: Player, changes: Partial<Team>) {
  const mine = comrades(player);
  if (!mine.own) return;
  mine.own = { ...mine.own, ...changes };
  // Nobody can join any more.
  if (isWhole(mine.own)) Object.assign(mine, { applicants: [], invited: [] });
  tellTeam(player);
}

export function welcome(player: Player, uuid: string) {
  const { own } = comrades(player);
  if (!own) return;
  change(player, { members: [...own.members, uuid] });
  player.send.GC_BROADCAST({ content: filled('{1}加入了队伍', nameOf(player, uuid)) });
}

export const isRanked = (player: Player) => contest.stateOf(player).isRanked;

/** Handed in, the team fights, and stays as it is. */
export function handIn(player: Player) {
  if (teamSeason(player).phase === 'rest') {
    player.refuse('活动未开始');
    return;
  }
  contest.enter(player);
  sendRanking(player);
}
