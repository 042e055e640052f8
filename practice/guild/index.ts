// Life in a guild: finding or founding one, its members, and what its officers do.
import { HOUR } from '../../src/base/durations';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { System } from '../../src/data/System';
import { quoted } from '../../src/net/quoted';
import { Channel, say } from '../chat/say';
import { knownPlayer } from '../frame/server';
import {
  after,
  answer,
  Deed,
  deed,
  give,
  gives,
  itemInfo,
  type Player,
  playersHere,
  seconds,
  switches,
  take,
} from '../kit';
import { writeTo } from '../mail';
import { dotAt } from '../notices';
import { guildNames } from '../people/guilds';
import { isName } from '../people/names';
import { dotsOf } from './dots';
import {
  awayFor,
  freePeople,
  type Guild,
  guildOf,
  guilds,
  guildsHere,
  isFull,
  isTaken,
  madeUpMates,
  mayLead,
  nameOf,
  ownPost,
  Post,
  playersIn,
} from './guild';
import {
  appoint,
  become,
  dismiss,
  found,
  grow,
  infoOf,
  join,
  leave,
  logOf,
  personOf,
  record,
  sendGuild,
  signing,
  tellGuild,
  tellMembers,
  untilSignIn,
} from './membership';

const PRICES = { founding: 500, name: 1000, impeachment: 500 };
const LONGEST_ABSENCE = 72 * HOUR;
const ANSWER_AFTER = 2000;
const SIGN_IN = { coins: 50, exp: 100 };
const Operation = { EXPEL: 1, OFFICE: 2, LEAD: 3 } as const;
const SEARCHED = 2;
const RECRUITING_LINK = 4;

const { ITEM_ZUANSHI, ITEM_UNION_COIN } = ItemConst;
const everybody = (run: (player: Player) => void) => () => playersHere().forEach(run);

export const guild = switches('guild', {
  member: { about: 'Everybody is a member of a guild', run: everybody((player) => become(player, Post.MEMBER)) },
  officer: { about: 'Everybody is an officer of a guild', run: everybody((player) => become(player, Post.OFFICER)) },
  leader: { about: 'Everybody leads a guild', run: everybody((player) => become(player, Post.LEADER)) },
  apply: { about: 'Somebody asks to be let into the guild', run: everybody(ask) },
  absent: { about: 'The leader of the guild has been away for four days', run: everybody(missLeader) },
  grown: { about: 'The guild reaches its next level', run: everybody((player) => raise(player)) },
});

function ask(player: Player) {
  const mine = guildOf(player);
  const next = freePeople(player).find((one) => !mine.applicants.includes(one));
  if (!mine.uuid || !next || isFull(mine)) return;
  mine.applicants.push(next);
  tellOfficers(player);
}

/** Who lets others in, if he really plays. */
function leaderOf(guild?: Guild) {
  const leader = guild?.members.find(({ post }) => post === Post.LEADER);
  return leader && knownPlayer(leader.uuid);
}

const officersOf = (player: Player) => playersIn(player).filter((one) => ownPost(one) < Post.MEMBER);
/** Somebody wants to be let in. */
function tellOfficers(player: Player) {
  for (const one of officersOf(player)) one.send.GC_UNION_APPLY_JOIN();
}
/** One of them has said who is. */
const tellDecided = (player: Player) => officersOf(player).forEach(sendApplicants);

function missLeader(player: Player) {
  const leader = guildOf(player).members.find(({ post }) => post === Post.LEADER);
  if (!leader || leader.uuid === player.account) return;
  Object.assign(leader, { left: seconds() - 96 * HOUR, isLost: true });
  tellMembers(player);
}

function raise(player: Player) {
  grow(player, infoOf(player, guildOf(player)).maxExp);
  tellGuild(player);
}

dotAt(System.GUILD, (player) => {
  const { uuid, applicants } = guildOf(player);
  if (!uuid) return false;
  const isAsked = applicants.length > 0 && ownPost(player) < Post.MEMBER;
  return isAsked || !untilSignIn(player) || Object.values(dotsOf(player)).includes(1);
});

/** Others do as the player does. */
function followSignIn(player: Player) {
  const friend = madeUpMates(player).find(({ left }) => !left);
  if (!friend) return;
  record(player, '{1}完成了签到', friend.uuid);
  grow(player, SIGN_IN.exp);
  tellGuild(player);
}

const isNameTaken = (player: Player, name: string) =>
  [...guildNames.flat(), ...guildsHere(player).map((one) => one.name)].includes(name);

function answerApplicant(player: Player, uuid: string, isAccepted: boolean) {
  const mine = guildOf(player);
  const isWaiting = mine.applicants.includes(uuid);
  mine.applicants = mine.applicants.filter((one) => one !== uuid);
  const other = knownPlayer(uuid);
  if (isAccepted && isFull(mine)) player.refuse('公会人数已满');
  else if (!isWaiting) player.refuse('该申请已处理');
  else if (isAccepted && isTaken(uuid)) player.refuse('对方已加入其他公会');
  else if (isAccepted && other) join(other, mine.uuid);
  else if (isAccepted) {
    mine.members.push({ uuid, post: Post.MEMBER, left: 0 });
    record(player, '{1}加入了公会', uuid);
    tellMembers(player);
  }
  // There is no room for the others, who look elsewhere.
  if (isFull(mine)) mine.applicants = [];
  tellDecided(player);
}

function sendApplicants(player: Player) {
  const applies = guildOf(player).applicants.map((uuid) => ({ roleBase: personOf(player, uuid) }));
  player.send.GC_UNION_APPLY_MSG({ applies });
}

answer({
  CG_UNION_QUERY: sendGuild,
  CG_CLOSE_PAGE: (player) => player.send.GC_CLOSE_PAGE(dotsOf(player)),

  // Without a guild

  CG_UNION_FIND(player, search) {
    const found = guildsHere(player).filter(({ name, identity }) => name.includes(search) || identity === search);
    player.send.GC_UNION_RECOMMEND({ type: SEARCHED, unions: found.map((one) => infoOf(player, one)) });
  },
  CG_UNION_CREATE(player, name, flag, notice) {
    if (guildOf(player).uuid) player.refuse('你已经有公会了');
    else if (!isName(name) || isNameTaken(player, name)) player.refuse('这个名字不能使用');
    else if (take(player, { [ITEM_ZUANSHI]: PRICES.founding })) found(player, name, flag, notice);
  },
  CG_UNION_APPLY_JOIN(player, uuid) {
    if (guildOf(player).uuid) {
      player.refuse('你已经有公会了');
      return;
    }
    const guild = guilds().all.find((one) => one.uuid === uuid);
    if (guild && isFull(guild)) {
      player.refuse('公会人数已满');
      return;
    }
    const leader = leaderOf(guild);
    if (guild && leader) {
      if (!guild.applicants.includes(player.account)) guild.applicants.push(player.account);
      tellOfficers(leader);
      player.send.GC_BROADCAST({ content: '申请已送达，请等待答复' });
      return;
    }
    after(ANSWER_AFTER, () => {
      if (!guildOf(player).uuid) join(player, uuid);
    });
  },

  // Members

  CG_UNION_SIGN_IN(player) {
    const mine = guildOf(player);
    if (!mine.uuid || untilSignIn(player)) {
      player.refuse('今日已签到');
      return;
    }
    signing(player).hasSigned = true;
    grow(player, SIGN_IN.exp);
    give(player, { [ITEM_UNION_COIN]: SIGN_IN.coins });
    record(player, '{1}完成了签到');
    deed(player, Deed.GUILD_SIGN_IN);
    player.send.GC_UNION_SIGN_IN({
      union: infoOf(player, mine),
      signIn: untilSignIn(player),
      reward: itemInfo(ITEM_UNION_COIN, SIGN_IN.coins),
    });
    after(ANSWER_AFTER, () => followSignIn(player));
  },
  CG_UNION_GET_LOG: (player) => player.send.GC_UNION_GET_LOG({ logs: logOf(player) }),
  CG_UNION_LEAVE(player) {
    if (ownPost(player) === Post.LEADER) player.refuse('会长不能退出公会');
    else {
      record(player, '{1}离开了公会');
      leave(player);
    }
  },
  CG_UNION_IMPEACH(player) {
    const leader = guildOf(player).members.find(({ post }) => post === Post.LEADER);
    const isAbsent = !!leader && awayFor(leader) > LONGEST_ABSENCE;
    if (!isAbsent) player.refuse('会长并未离开');
    else if (take(player, { [ITEM_ZUANSHI]: PRICES.impeachment })) {
      record(player, '{1}成为了新的会长');
      appoint(player, player.account, Post.LEADER);
    }
  },

  // Officers

  CG_UNION_APPLY_MSG: sendApplicants,
  CG_UNION_AGREE_JOIN(player, uuid, _guild, isAgreed) {
    if (mayLead(player)) answerApplicant(player, uuid, isAgreed === 1);
  },
  CG_UNION_ONE_KEY_DISAGREE(player) {
    if (!mayLead(player)) return;
    guildOf(player).applicants = [];
    tellDecided(player);
  },
  CG_UNION_RECRUIT(player, content) {
    if (!mayLead(player)) return;
    const mine = guildOf(player);
    const about = { 1: quoted(nameOf(player, mine)), 2: quoted(content), unionUuid: mine.uuid };
    const msg = JSON.stringify({ desc: '{1}：{2}', ...about });
    say(player, Channel.RECRUITING, msg, { isJson: RECRUITING_LINK });
    // Somebody has read it.
    after(ANSWER_AFTER, () => ask(player));
  },
  CG_UNION_MAIL(player, content) {
    if (!mayLead(player)) return;
    for (const one of playersIn(player)) if (one !== player) writeTo(player, one, content);
    player.send.GC_UNION_MAIL({ result: 1 });
  },
  CG_UNION_CHANGE_NAME(player, name) {
    if (!mayLead(player)) return;
    if (!isName(name) || isNameTaken(player, name)) player.refuse('这个名字不能使用');
    else if (take(player, { [ITEM_ZUANSHI]: PRICES.name })) {
      guildOf(player).name = name;
      tellGuild(player);
    }
  },
  CG_UNION_CHANGE_MSG(player, notice, flag) {
    if (!mayLead(player)) return;
    Object.assign(guildOf(player), { notice, flag });
    tellGuild(player);
  },
  CG_UNION_MEMBER_MAN(player, operation, uuid) {
    const mine = guildOf(player);
    const member = mine.members.find((one) => one.uuid === uuid);
    if (!mayLead(player, operation === Operation.EXPEL ? Post.OFFICER : Post.LEADER)) return;
    if (!member) {
      player.refuse('对方已不在公会');
      return;
    }
    if (ownPost(player) >= member.post) {
      player.refuse('你没有这个权限');
      return;
    }
    if (operation === Operation.EXPEL) {
      const other = knownPlayer(uuid);
      record(player, '{1}离开了公会', uuid);
      if (other) leave(other, '你已被移出公会');
      else {
        mine.members = mine.members.filter((one) => one !== member);
        tellMembers(player);
      }
    } else if (operation === Operation.LEAD) {
      record(player, '{1}成为了新的会长', uuid);
      appoint(player, uuid, Post.LEADER);
    } else appoint(player, uuid, member.post === Post.OFFICER ? Post.MEMBER : Post.OFFICER);
  },
  CG_UNION_DISMISS(player) {
    if (mayLead(player, Post.LEADER)) dismiss(player);
  },
});

gives(Panel.GUILD, () => [ITEM_UNION_COIN]);
