// What others do while the player looks on: they found teams, join, invite, accept, lead, and leave.
import { quoted } from '../../../src/net/quoted';
import { filled } from '../../items/template';
import { type Player, playersHere, seasons, switches } from '../../kit';
import { crowdOf } from '../../people/crowd';
import { writtenTo } from '../../people/neighbours';
import { attackOthers, sendRanking, teamSeason } from './contest';
import { change, found, handIn, isRanked, isWhole, join, leave, nameOf, welcome, without } from './membership';
import { attempts, comrades, freeOnes, leads, tellApplicants, tellInvitations } from './own';
import { teamBy, WHOLE } from './world';

const MOST_TEAMS = 14;
const MOST_APPLICANTS = 3;
const SECONDS = 8;

seasons('arena.others', {
  about: 'the time until others do something in the team arena',
  phases: [{ lasts: SECONDS, ends: (player) => (comrades(player).isKnown ? stir(player) : undefined) }],
});

function stir(player: Player) {
  const { own } = comrades(player);
  stirAmongThemselves(player);
  if (!own) decideAboutPlayer(player);
  else if (!isWhole(own)) fillTeam(player);
  else if (own.leader !== player.account) leadTeam(player);
}

/** A team is founded, somebody joins one, and a whole one goes its way. */
function stirAmongThemselves(player: Player) {
  const mine = comrades(player);
  const { forming, applied, invitations } = mine;
  const newcomer = player.oneOf(freeOnes(player));
  const team = player.oneOf(forming.filter(({ id }) => !applied.includes(id) && !invitations.includes(id)));
  if (newcomer && forming.length < MOST_TEAMS) mine.forming = [...forming, teamBy(mine.founded++, [newcomer])];
  else if (team && isWhole(team)) mine.forming = without(forming, team);
  else if (team && newcomer)
    mine.forming = forming.map((one) => (one === team ? { ...one, members: [...one.members, newcomer] } : one));
}

/** A team takes the player who would like to join it, or asks him by itself. */
function decideAboutPlayer(player: Player) {
  const { applied, forming, invitations } = comrades(player);
  const wanted = forming.find(({ id }) => applied.includes(id));
  if (wanted) join(player, wanted);
  else if (!invitations.length) invite(player);
}

function invite(player: Player) {
  const mine = comrades(player);
  const team = player.oneOf(mine.forming.filter((one) => !isWhole(one) && !mine.invitations.includes(one.id)));
  if (team) mine.invitations = [...mine.invitations, team.id];
  tellInvitations(player);
}

function apply(player: Player) {
  const mine = comrades(player);
  const applicant = player.oneOf(freeOnes(player));
  if (applicant) mine.applicants = [...mine.applicants, applicant];
  tellApplicants(player);
}

/** Whoever was invited comes, or thinks otherwise. Then others want to join; another leader takes them at once. */
function fillTeam(player: Player) {
  const mine = comrades(player);
  const [invited, ...others] = mine.invited;
  if (invited) {
    mine.invited = others;
    if (player.random() < 0.75) welcome(player, invited);
    else player.send.GC_BROADCAST({ content: filled('{1}婉拒了您的邀请', nameOf(player, invited)) });
  } else if (!leads(player)) {
    const newcomer = player.oneOf(freeOnes(player));
    if (newcomer) welcome(player, newcomer);
  } else if (mine.applicants.length < MOST_APPLICANTS) apply(player);
}

/** A leader hands the team in and attacks as often as he can. Then it is the player's turn. */
function leadTeam(player: Player) {
  if (teamSeason(player).phase === 'rest') return;
  if (!isRanked(player)) handIn(player);
  else if (attempts(player).count) {
    attackOthers(player);
    sendRanking(player);
  } else handOver(player);
}

function handOver(player: Player) {
  const { own } = comrades(player);
  if (!own || leads(player)) return;
  change(player, { leader: player.account });
  player.send.GC_BROADCAST({ content: filled('{1}把队伍交给了您', nameOf(player, own.leader)) });
}

const everybody = (run: (player: Player) => void) => () => playersHere().forEach(run);

switches('arena.teams', {
  lead: {
    about: 'Everybody leads a whole team, with the strongest who are free',
    run: everybody((player) => {
      const { own } = comrades(player);
      const free = freeOnes(player);
      const friends = crowdOf(1).filter((uuid) => free.includes(uuid));
      if (!own) found(player, writtenTo(player, ['三人行', 'The Three']), 1, friends.slice(0, WHOLE - 1));
      else change(player, { leader: player.account, members: [...own.members, ...friends].slice(0, WHOLE) });
    }),
  },
  follow: {
    about: 'Everybody is in a team that somebody else leads',
    run: everybody((player) => {
      const { own, forming } = comrades(player);
      const team = forming.find((one) => !isWhole(one));
      if (!own && team) join(player, team);
      const [comrade] = without(own?.members ?? [], player.account);
      if (comrade) change(player, { leader: comrade });
    }),
  },
  knock: {
    about: 'Somebody wants to join everybody’s team, or wants him to join another one',
    run: everybody((player) => (comrades(player).own ? apply(player) : invite(player))),
  },
  part: {
    about: 'A comrade leaves everybody’s team, as long as it is not handed in',
    run: everybody((player) => {
      const { own } = comrades(player);
      const comrade = own?.members.findLast((uuid) => uuid !== player.account);
      if (!own || !comrade || isRanked(player)) return;
      const leader = own.leader === comrade ? player.account : own.leader;
      change(player, { members: without(own.members, comrade), leader });
      player.send.GC_BROADCAST({ content: filled('{1}离开了队伍', nameOf(player, comrade)) });
    }),
  },
  expel: {
    about: 'Everybody is sent away from his team',
    run: everybody((player) => {
      const { own } = comrades(player);
      if (own) leave(player, filled('您已被请出{1}', quoted(writtenTo(player, own.name))));
    }),
  },
});
