// The talk of others: the world, the guild, and what the game tells everybody.
import { heroes } from '../../art/people';
import { Panel } from '../../src/data/Panel';
import { quoted } from '../../src/net/quoted';
import type { ChatMsgInfo, RoleBaseInfo } from '../../src/net/records';
import { guildAt, isMember, madeUpMates, playersIn } from '../guild/guild';
import { filled } from '../items/template';
import {
  after,
  answer,
  Deed,
  deed,
  type Given,
  greet,
  type Player,
  playersHere,
  role,
  seconds,
  state,
  switches,
} from '../kit';
import { type Neighbour, neighboursOf, personAt, writtenTo } from '../people/neighbours';
import { Channel, linesOfGuild, say } from './say';
import { talkBy } from './talk';

/** Where players may talk. */
const OPEN: readonly number[] = [Channel.WORLD, Channel.GUILD];
const Link = { HERO: 1, PANEL: 2, RECRUITING: 4, GUILD_WAR: 5, TERRITORY_WAR: 6, SUPPORT: 7 } as const;
const NEWS = 2;

const chat = switches('chat', {
  muted: { about: 'Whoever talks is told that he may not', value: false },
  say: { about: 'Somebody says something in the world chat', run: () => playersHere().forEach(hearNext) },
  news: { about: 'Everybody is told of the luck of another player', run: () => playersHere().forEach(tellNews) },
  links: {
    about: 'Every kind of line comes by',
    run() {
      for (const player of playersHere()) hearAll(player);
    },
  },
});

/** Members who only seem to play. */
const matesOf = (player: Player): Neighbour[] =>
  madeUpMates(player).flatMap(({ uuid }) => personAt(player, uuid) ?? []);

const bans = state('chat', () => ({ banned: [] as string[] }));

const lineOf = (
  msg_type: number,
  roleBase: Given<RoleBaseInfo>,
  msg: string,
  more: Given<ChatMsgInfo> = {},
): Given<ChatMsgInfo> => ({ msg_type, msg, roleBase, sendTime: seconds(), ...more });

/** A text of the game with what fills it, and with what it leads to. */
const linkOf = (
  channel: number,
  { role: roleBase }: Neighbour,
  isJson: number,
  content: { desc: string; [key: string]: unknown },
) => lineOf(channel, roleBase, JSON.stringify(content), { isJson });

const hear = (player: Player, message: Given<ChatMsgInfo>) => player.send.GC_CHAT({ message });

function hearNext(player: Player) {
  const { role: roleBase, words } = player.oneOf(neighboursOf(player))!;
  hear(player, lineOf(Channel.WORLD, roleBase, words, { vipLv: Math.floor(player.random() * 6) }));
}

function tellNews(player: Player) {
  const { name } = player.oneOf(neighboursOf(player))!.role;
  const msg = filled('{1}招募到了{2}！', quoted(name), player.oneOf(heroes)!.name);
  player.send.GC_CHAT_PAOMA({ notice: { msg_type: NEWS, msg } });
}

/** What members call each other to. */
function callsOf(player: Player) {
  const [first, second = first, third = first] = matesOf(player);
  if (!first) return [];
  const [hero] = third.defence;
  const support = { gridType: 1, grid: { ...hero, index: 1 }, title: '遗迹求援', name: hero.name, status: 0 };
  return [
    linkOf(Channel.GUILD, first, Link.GUILD_WAR, { desc: '公会战即将开始，快来布阵！' }),
    linkOf(Channel.GUILD, second, Link.TERRITORY_WAR, { desc: '领地战需要你！' }),
    linkOf(Channel.GUILD, third, Link.SUPPORT, {
      desc: '遗迹守卫太强了，谁来帮帮我？',
      supportType: 1,
      gridId: 3,
      uuid: third.role.uuid,
      support,
    }),
  ];
}

/** One line of each kind, said at the same moment. */
function hearAll(player: Player, sendTime = seconds()) {
  const [, second, third, fourth] = neighboursOf(player);
  const [hero] = third.defence;
  const guild = guildAt(player, fourth.role.uuid);
  const lines = [
    linkOf(Channel.WORLD, third, Link.HERO, {
      desc: '看看我的{1}！',
      1: hero.name,
      uuid: third.role.uuid,
      heroIndex: hero.index,
    }),
    linkOf(Channel.WORLD, second, Link.PANEL, { desc: '背包满了，该整理一下了', panelID: Panel.BAG }),
    linkOf(Channel.RECRUITING, fourth, Link.RECRUITING, {
      desc: '{1}招募成员，欢迎加入！',
      1: quoted(guild?.name ?? ''),
      unionUuid: guild?.uuid,
    }),
    ...callsOf(player),
    lineOf(Channel.GM, { uuid: 'gm', name: 'GM' }, '祝各位主公旗开得胜！'),
  ];
  for (const line of lines) hear(player, { ...line, sendTime });
}

const tips = [
  '每日的副本次数会在零点恢复。',
  '阵营相同的武将同时上阵，会有额外的加成。',
  '闲置的装备可以在铁匠铺合成。',
];
const ANSWER_AFTER = 2500;

/** Whoever comes back hears the same lines again: they were said before he came for the first time. */
const past = state('chatPast', () => ({ sendTime: seconds() }));

const LATELY = 3;
const listening = new WeakSet<Player>();
/** The world goes on talking, also while nobody listens. */
function listen(player: Player, count: number) {
  const { said, next } = talkBy(player, seconds(), count);
  for (const { role, words, sendTime } of said) hear(player, lineOf(Channel.WORLD, role, words, { sendTime }));
  if (listening.has(player)) return;
  listening.add(player);
  after(1000 * next, () => {
    listening.delete(player);
    if (player.line) listen(player, 1);
  });
}

greet((player) => {
  player.send.GC_CHAT_BAN_LIST({ players: bans(player).banned.map((uuid) => ({ uuid })) });
  player.send.GC_CHAT_TIPS({ tips: tips.map((msg) => ({ msg_type: 1, msg })) });
  player.send.GC_CHAT_PAOMA({ notice: { msg_type: 3, msg: '欢迎来到三国，主公！' } });
  const { sendTime } = past(player);
  hearAll(player, sendTime);
  const [first] = neighboursOf(player);
  hear(player, lineOf(Channel.WORLD, first.role, first.words, { sendTime }));
  listen(player, LATELY);
});

answer({
  CG_CHAT(player, channel, message) {
    if (chat.muted || !OPEN.includes(channel)) return player.refuse('你已被禁言');
    const isForGuild = channel === Channel.GUILD;
    if (isForGuild && !isMember(player)) return;
    deed(player, Deed.CHAT);
    say(player, channel, message, { vipLv: role(player).vipLv });
    const friend = player.oneOf(isForGuild ? matesOf(player) : neighboursOf(player));
    if (!friend) return;
    after(ANSWER_AFTER, () => {
      for (const one of isForGuild ? playersIn(player) : [player]) {
        const { role: speaker } = personAt(one, friend.role.uuid)!;
        hear(one, lineOf(channel, speaker, writtenTo(one, ['说得好！', 'Well said!'])));
      }
    });
  },
  CG_CHAT_UNION_RECORD_QUEST(player) {
    const before = matesOf(player)
      .filter(({ words }) => words)
      .slice(0, 3)
      .map(({ role: friend, words }) => lineOf(Channel.GUILD, friend, words, past(player)));
    player.send.GC_CHAT_LIST({ messages: [...before, ...linesOfGuild(player)] });
    // Somebody has something to say whenever the player looks in.
    after(ANSWER_AFTER, () => hearNext(player));
  },
  CG_CHAT_COMPLAIN_PLAYER: (player) => player.send.GC_BROADCAST({ content: '举报已收到，我们会尽快核实' }),
  CG_CHAT_BAN(player, uuid, isBanned) {
    const mine = bans(player);
    mine.banned = mine.banned.filter((one) => one !== uuid);
    if (isBanned) mine.banned.push(uuid);
    player.send.GC_CHAT_BAN_LIST({ players: mine.banned.map((one) => ({ uuid: one })) });
  },
});
