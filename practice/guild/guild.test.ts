import { expect, test } from 'vitest';
import { DAY, HOUR, WEEK } from '../../src/base/durations';
import { Combat } from '../../src/data/Combat';
import { type Heard, startServer, startTwo } from '../../test/server';
import { beginBattle } from '../fight/kinds';
import { playerOf } from '../frame';
import type { Player } from '../kit';
import { role } from '../role';
import { guild } from '.';
import { guildAt, guildOf, guildsAtWar } from './guild';
import { found, join, leave } from './membership';

test('orders that are done are paid before new ones come, and those under way go on', () => {
  const { player, ask, pass } = startServer();
  join(player, 'guild2');
  const fetch = () => {
    const { GC_UNION_MILL_TASK_GET: batch, GC_UNION_MILL_SUBMIT: paid } = ask('CG_UNION_MILL_TASK_GET');
    return { left: batch!.tasks.map((task) => [task.taskId, task.taskLeftTime]), paid: paid?.items.length ?? 0 };
  };
  const fresh = [1, 2, 3, 4].map((id) => [id, 70_000]);
  expect(fetch()).toEqual({ left: fresh, paid: 0 });
  ask('CG_UNION_TASK_START', 1);
  pass(11 * HOUR);
  ask('CG_UNION_TASK_START', 2);
  pass(HOUR);
  expect(fetch()).toEqual({ left: [[2, 3 * HOUR], ...[1, 3, 4, 5].map((id) => [id, 70_000])], paid: 2 });
});

test('nobody signs in twice on a day by leaving his guild, and everybody can again on the next', () => {
  const { player, ask, pass } = startServer();
  join(player, 'guild2');
  expect(ask('CG_UNION_SIGN_IN').GC_UNION_SIGN_IN).toBeDefined();
  leave(player);
  join(player, 'guild2');
  expect(ask('CG_UNION_SIGN_IN').GC_UNION_SIGN_IN).toBeUndefined();
  pass(14 * HOUR);
  expect(ask('CG_UNION_SIGN_IN').GC_UNION_SIGN_IN).toBeDefined();
});

test('weeks later the members still come by, send envelopes and fight the boss', () => {
  const { player, ask, all, pass } = startServer();
  join(player, 'guild2');
  ask('CG_UNION_REDBAG_QUERY');
  ask('CG_UNION_COPY_QUERY');
  pass(20 * DAY);
  const { members } = ask('CG_UNION_QUERY').GC_UNION_QUERY!;
  expect(Math.max(...members.map(({ lastLogoutTime }) => lastLogoutTime))).toBeLessThan(DAY);
  const { curHp } = ask('CG_UNION_COPY_QUERY').GC_UNION_COPY_QUERY!;
  pass(DAY);
  expect(ask('CG_UNION_COPY_QUERY').GC_UNION_COPY_QUERY!.curHp).toBeLessThan(curHp);
  ask('CG_UNION_REDBAG_QUERY');
  expect(all('GC_UNION_REDBAG_QUERY').flatMap(({ redbags }) => redbags).length).toBeGreaterThan(4);
});

test('who plays in a guild with others meets them wherever its members are shown, and its leader decides', () => {
  const { ask, friendAsks, friend, player, heard, fight } = startTwo();
  found(player, '长风会', 1, '');
  const { unionUuid } = friendAsks('CG_UNION_FIND', '长风会').GC_UNION_RECOMMEND!.unions[0];
  expect(friendAsks('CG_UNION_APPLY_JOIN', unionUuid).GC_BROADCAST).toBeDefined();
  expect(ask('CG_UNION_APPLY_MSG').GC_UNION_APPLY_MSG!.applies.map(({ roleBase }) => roleBase.name)).toContain('阿斗');
  ask('CG_UNION_AGREE_JOIN', 'you', unionUuid, 1);

  const postIn = (members: readonly { roleBase: { uuid: string }; post: number }[], uuid: string) =>
    members.find(({ roleBase }) => roleBase.uuid === uuid)?.post;
  const hall = () => friendAsks('CG_UNION_QUERY').GC_UNION_QUERY!;
  expect([postIn(hall().members, 'me'), hall().post]).toEqual([1, 3]);
  ask('CG_UNION_MEMBER_MAN', 2, 'you');
  expect([postIn(heard('GC_UNION_AGREE_JOIN_UPDATE_MEMBER').at(-1)!.members, 'you'), hall().post]).toEqual([2, 2]);

  Object.assign(role(friend), { gold: 1e6 });
  friendAsks('CG_UNION_MILL_DONATE', 10);
  const { donors, levels } = ask('CG_UNION_MILL_QUERY').GC_UNION_MILL_QUERY!;
  expect(donors.find(({ roleBase }) => roleBase.uuid === 'you')).toMatchObject({ donations: 1e6 });
  expect(friendAsks('CG_UNION_MILL_QUERY').GC_UNION_MILL_QUERY!.levels).toEqual(levels);

  fight(Combat.GUILD_DUNGEON);
  const boss = ask('CG_UNION_COPY_QUERY').GC_UNION_COPY_QUERY!;
  const seen = friendAsks('CG_UNION_COPY_QUERY').GC_UNION_COPY_QUERY!;
  const mine = ({ rankList }: typeof boss) => rankList.find(({ roleBase }) => roleBase.uuid === 'me')!.damage;
  expect([seen.curHp, mine(seen)]).toEqual([boss.curHp, mine(boss)]);

  friendAsks('CG_UNION_REDBAG_SEND_DO', 1);
  const { id } = heard('GC_UNION_REDBAG_NEW').at(-1)!.redbag;
  const { redbag, getters } = ask('CG_UNION_REDBAG_CHECK', id).GC_UNION_REDBAG_CHECK!;
  expect([redbag.roleBase.name, getters.at(-1)!.roleBase.uuid]).toEqual(['阿斗', 'me']);

  ask('CG_UNION_MEMBER_MAN', 1, 'you');
  expect(heard('GC_UNION_LEAVE')).toHaveLength(1);
  expect(postIn(ask('CG_UNION_QUERY').GC_UNION_QUERY!.members, 'you')).toBeUndefined();
});

test('whoever founds a guild as well finds other friends, and both sign up for all who play with them', () => {
  const { player, friend, ask, friendAsks } = startTwo();
  found(player, '长风会', 1, '');
  found(friend, '龙吟阁', 2, '');
  const namesIn = ({ GC_UNION_QUERY: hall }: Heard) => hall!.members.map(({ roleBase }) => roleBase.name);
  const all = [...namesIn(ask('CG_UNION_QUERY')), ...namesIn(friendAsks('CG_UNION_QUERY'))];
  expect([all.length, new Set(all).size]).toEqual([40, 40]);
  expect(guildAt(player, friend.account)?.name).toBe('龙吟阁');
  // Nobody has left another guild for them.
  expect(guildsAtWar(player).map(({ members }) => members.length)).toEqual(Array(16).fill(20));

  friendAsks('CG_UNION_DISMISS');
  join(friend, guildOf(player).uuid);
  const isIn = () => friendAsks('CG_UNION_WAR_QUERY').GC_UNION_WAR_QUERY!.isApplied;
  expect(isIn()).toBe(0);
  ask('CG_UNION_WAR_APPLIED');
  expect(isIn()).toBe(1);
});

test('a guild that each member kept for himself is found again', () => {
  const keptBy = (uuid: string) => {
    const members = [uuid, 'neighbour0', 'neighbour1'].map((one, i) => ({ uuid: one, post: i ? 3 : 1, left: 0 }));
    const guild = { uuid, identity: '60888', name: '长风会', notice: '', flag: 2, lv: 23, exp: 5, members };
    return { guild: { ...guild, applicants: [], log: [] }, workshop: { lv: 6, donations: 9 }, role: {} };
  };
  const saved = new Map(['me', 'you'].map((uuid) => [uuid, keptBy(uuid)]));
  const { player, ask } = startServer({ saved });
  const all = [player, playerOf('you')].flatMap((one) => guildOf(one).members.map(({ uuid }) => uuid));
  expect([all.length, new Set(all).size]).toEqual([6, 6]);
  expect(ask('CG_UNION_QUERY').GC_UNION_QUERY).toMatchObject({ post: 1, union: { name: '长风会', lv: 23 } });
  expect(ask('CG_UNION_MILL_QUERY').GC_UNION_MILL_QUERY!.levels[0]).toMatchObject({ lv: 6, donations: 9 });
});

test('nobody asks to be let into a guild that is full', () => {
  const { player, ask } = startServer();
  found(player, '长风会', 1, '');
  const applicants = () => ask('CG_UNION_APPLY_MSG').GC_UNION_APPLY_MSG!.applies;
  for (let next = applicants()[0]; next; [next] = applicants()) {
    ask('CG_UNION_AGREE_JOIN', next.roleBase.uuid, '', 1);
    guild.apply();
  }
  const { union, hasApply } = ask('CG_UNION_QUERY').GC_UNION_QUERY!;
  expect([union.curCnt, hasApply]).toEqual([union.maxCnt, 0]);
});

/** Two players in a guild of their own. */
function startMates() {
  const two = startTwo();
  found(two.player, '长风会', 1, '');
  join(two.friend, guildOf(two.player).uuid);
  const letters = (player: Player) =>
    (player.saved.mail as { mails: { title: string; content: string }[] }).mails.map(({ title, content }) => [
      title,
      content,
    ]);
  return { ...two, letters };
}

test('the week of the boss ends for all who fight him at once, also for those who are away', () => {
  const { player, friend, fight, letters, pass } = startMates();
  const { members } = guildOf(player);
  members.splice(0, members.length, ...members.filter(({ uuid }) => ['me', 'you'].includes(uuid)));
  fight(Combat.GUILD_DUNGEON);
  beginBattle(friend, Combat.GUILD_DUNGEON, '', true);
  beginBattle(friend, Combat.GUILD_DUNGEON, '', true);
  friend.line = undefined;
  pass(WEEK);
  const ranks = [player, friend].map((one) =>
    letters(one)
      .find(([title]) => title === '公会副本排名奖励')?.[1]
      .at(-1),
  );
  expect(ranks.toSorted()).toEqual(['1', '2']);
});

test('a member who comes back after days finds the war for the treasure as the others prepare it', () => {
  const { friend, ask, friendAsks, heard, pass } = startMates();
  friendAsks('CG_UNION_TERR_WAR_QUERY');
  const { line } = friend;
  friend.line = undefined;
  pass(2 * DAY);
  friend.line = line;
  friendAsks('CG_UNION_TERR_WAR_QUERY');
  ask('CG_UNION_TERR_CHANGE_WAY', 2);
  expect(heard('GC_UNION_TERR_WAR_QUERY').at(-1)!.ourUnion.teamCnt).toEqual([5, 6, 5]);
  friendAsks('CG_UNION_TERR_CHANGE_WAY', 3);
  pass(11.5 * HOUR);
  const { ourUnion, enemyUnion } = ask('CG_UNION_TERR_WAR_QUERY').GC_UNION_TERR_WAR_QUERY!;
  expect(ourUnion.teamAllCnt).toEqual([5, 6, 6]);
  expect(friendAsks('CG_UNION_TERR_WAR_QUERY').GC_UNION_TERR_WAR_QUERY!.enemyUnion.name).toBe(enemyUnion.name);
});

test('a guild has one place in the war of the guilds, whoever fights for it and whoever leaves', () => {
  const { ask, friendAsks } = startMates();
  const standing = ({ GC_UNION_WAR_QUERY: told }: Heard) => [told!.score, told!.rank, told!.isApplied];
  ask('CG_UNION_WAR_APPLIED');
  ask('CG_UNION_WAR_RIVAL');
  ask('CG_UNION_WAR_BATTLE');
  const now = standing(ask('CG_UNION_WAR_QUERY'));
  expect(now[0]).not.toBe(1000);
  expect(standing(friendAsks('CG_UNION_WAR_QUERY'))).toEqual(now);
  const [{ vestId, result }] = friendAsks('CG_UNION_WAR_REPLAY_QUERY').GC_UNION_WAR_REPLAY_QUERY!.records;
  const seen = friendAsks('CG_UNION_WAR_REPLAY_DETAIL_QUERY', vestId, '', 1).GC_UNION_WAR_REPLAY_DETAIL_QUERY!;
  expect([seen.ourUnion.name, seen.result]).toEqual(['长风会', result]);
  ask('CG_UNION_MEMBER_MAN', 3, 'you');
  ask('CG_UNION_LEAVE');
  expect(standing(friendAsks('CG_UNION_WAR_QUERY'))).toEqual(now);
});

test('what somebody has done for one guild does not count in another', () => {
  const { player, friend, ask, friendAsks, fight } = startMates();
  Object.assign(role(player), { gold: 1e7 });
  const seen = () => [
    friendAsks('CG_UNION_MILL_QUERY').GC_UNION_MILL_QUERY!.donors.filter(({ roleBase }) => roleBase.uuid === 'me')
      .length,
    friendAsks('CG_UNION_COPY_QUERY').GC_UNION_COPY_QUERY!.rankList.filter(({ roleBase }) => roleBase.uuid === 'me')
      .length,
  ];
  ask('CG_UNION_MILL_DONATE', 1);
  fight(Combat.GUILD_DUNGEON);
  expect(seen()).toEqual([1, 1]);
  for (const one of [player, friend]) join(one, 'guild2');
  expect(seen()).toEqual([0, 0]);
});

test('members read the name of their guild in their own languages, and on the cards of all who are in it', () => {
  const { player, friend, ask, friendAsks } = startTwo();
  friend.language = 'en';
  for (const one of [player, friend]) join(one, 'guild2');
  const nameFor = (hall: Heard) => hall.GC_UNION_QUERY!.union.name;
  expect([nameFor(ask('CG_UNION_QUERY')), nameFor(friendAsks('CG_UNION_QUERY'))]).toEqual([
    '桃园结义',
    'Peach Garden Oath',
  ]);
  const cardOf = (uuid: string) => friendAsks('CG_CHAT_PLAYER_INFO', uuid).GC_CHAT_PLAYER_INFO!.player.unionName;
  expect(cardOf('me')).toBe('Peach Garden Oath');
  found(player, '长风会', 1, '');
  expect(guildOf(player).members.map(({ uuid }) => cardOf(uuid))).toEqual(Array(20).fill('长风会'));
});

test('officers who decide at the same moment hear what has become of it, and whoever was away reads it', () => {
  const { player, friend, ask, friendAsks, heard, letters } = startMates();
  ask('CG_UNION_MEMBER_MAN', 2, 'you');
  const [first] = ask('CG_UNION_APPLY_MSG').GC_UNION_APPLY_MSG!.applies;
  ask('CG_UNION_AGREE_JOIN', first.roleBase.uuid, '', 1);
  const left = heard('GC_UNION_APPLY_MSG').at(-1)!.applies;
  expect(left.map(({ roleBase }) => roleBase.uuid)).not.toContain(first.roleBase.uuid);
  const why = friendAsks('CG_UNION_AGREE_JOIN', first.roleBase.uuid, '', 1).GC_BROADCAST;
  expect(why).toMatchObject({ content: '该申请已处理' });
  friendAsks('CG_UNION_MEMBER_MAN', 1, first.roleBase.uuid);
  expect(ask('CG_UNION_MEMBER_MAN', 1, first.roleBase.uuid).GC_BROADCAST).toMatchObject({ content: '对方已不在公会' });
  friend.line = undefined;
  ask('CG_UNION_DISMISS');
  expect([letters(friend)[0], guildOf(player).uuid]).toEqual([['公会消息', '公会已解散'], '']);
});

test('the locks of the relic are broken for all members, whoever has won', () => {
  const { fight, friendAsks } = startMates();
  const broken = () => friendAsks('CG_UNION_LING_DI_QUERY').GC_UNION_LING_DI_QUERY!.progress;
  for (let i = 0; i < 9 && broken() < 3; i++) fight(Combat.RELIC_GUARDIAN);
  expect(broken()).toBe(3);
});
