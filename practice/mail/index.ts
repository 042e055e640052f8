// The mailbox: letters of the game with what they bring, its answers to feedback, and other players who write back.
import { HOUR } from '../../src/base/durations';
import { ItemConst } from '../../src/data/ItemConst';
import { System } from '../../src/data/System';
import type { MailInfo } from '../../src/net/records';
import { total } from '../heroes/heroes';
import {
  after,
  answer,
  type Given,
  type Goods,
  inPieces,
  isNewcomer,
  itemInfo,
  type Player,
  playersHere,
  reward,
  role,
  seconds,
  state,
  switches,
} from '../kit';
import { dotAt } from '../notices';
import { type Neighbour, neighboursOf, personAt, writtenTo } from '../people/neighbours';
import { playerAt } from '../people/players';

const SYSTEM = 1;
const USER = 2;
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_EXP } = ItemConst;

/** The list tells letters of the game by their `senderName`, which is what they are about. */
interface Mail extends Omit<Given<MailInfo>, 'read' | 'get'> {
  uuid: string;
  type: number;
  read?: number;
  get?: number;
  title: string;
  content: string;
  goods: Goods;
}

const mail = switches('mail', {
  locked: { about: 'Nobody may write mails', value: false },
  letter: { about: 'The game sends everybody a letter with a gift', run: () => playersHere().forEach(sendDailyGift) },
  friend: { about: 'Another player writes to everybody', run: () => playersHere().forEach(hearFromFirst) },
});

const box = state('mail', (player) => ({ next: 100, mails: firstMails(player) }));

function firstMails(player: Player): Mail[] {
  const at = seconds();
  const letter = (
    uuid: string,
    hours: number,
    title: string,
    content: string,
    goods: Goods = {},
    more: Given<MailInfo> = {},
  ) => ({
    uuid,
    type: SYSTEM,
    senderName: title,
    sendTime: at - hours * HOUR,
    title,
    content,
    goods,
    ...more,
  });
  const welcome = (hours: number, goods: Goods) =>
    letter(
      'welcome',
      hours,
      '欢迎来到三国',
      '主公，天下英雄正等着您。<br/>这是我们的一点心意，<span color="#c8402f">请尽快领取</span>！',
      goods,
    );
  if (isNewcomer(player)) return [welcome(0, { [ITEM_ZUANSHI]: 200, [ITEM_GOLD]: 10_000 })];
  return [
    welcome(2, { [ITEM_ZUANSHI]: 200, [ITEM_GOLD]: 50_000, [ITEM_EXP]: 30_000 }),
    letter('repair', 26, '维护补偿', '服务器维护已经结束，感谢您的耐心等待。', {
      [ITEM_ZUANSHI]: 100,
      [ITEM_GOLD]: 20_000,
      201: 2,
      202: 2,
      203: 2,
      204: 2,
      205: 2,
    }),
    letter('news', 50, '活动预告', '群雄争霸将于今晚八点开始，请提前布置阵容。'),
    letter(
      'reply',
      74,
      '反馈回复',
      '感谢您的建议，我们会在下个版本中改进。',
      {},
      {
        read: 1,
        fbTime: at - 80 * HOUR,
        fbContent: writtenTo(player, [
          '希望背包能再大一些，东西放不下了！',
          'Could the bag be a little larger, please? It is full!',
        ]),
        fbHead: 201001,
        fbLv: 32,
      },
    ),
    ...[1, 4].map((who, i) => letterFrom(player, neighboursOf(player)[who], `friend${i}`, at - (5 + 30 * i) * HOUR)),
  ];
}

function letterFrom(
  player: Player,
  { role: { name: senderName, identity, head }, words }: Neighbour,
  uuid: string,
  sendTime: number,
  content = words,
): Mail {
  const title = writtenTo(player, ['来信', 'Hello']);
  return { uuid, type: USER, senderName, identity, head, sendTime, title, content, goods: {} };
}

const holds = ({ goods, get }: Mail) => !get && Object.keys(goods).length > 0;
const isNew = (one: Mail) => !one.read || holds(one);
dotAt(System.MAIL, (player) => box(player).mails.some(isNew));

/** Then each new letter takes the place of the oldest one that was read and holds nothing any more. */
const MOST = 100;

function arrive(player: Player, make: (uuid: string) => Mail) {
  const mine = box(player);
  mine.mails.unshift(make(`mail${mine.next++}`));
  const old = mine.mails.findLastIndex((one) => !isNew(one));
  if (mine.mails.length > MOST && old > 0) mine.mails.splice(old, 1);
}

/** A letter of the game that brings something: `sendGift(player, '每日馈赠', '...', { [ItemConst.ITEM_ZUANSHI]: 50 })` */
export const sendGift = (player: Player, title: string, content: string, goods: Goods) =>
  arrive(player, (uuid) => ({
    uuid,
    type: SYSTEM,
    senderName: title,
    sendTime: seconds(),
    title,
    content,
    goods,
  }));

/**
 * What was reached and not taken comes by letter when its time is over. More of it finds its way into the same letter as long
 * as that is full:
 *
 *     war.ends((player) => sendUnclaimed(player, '全民战役', prizesWaiting(player)));
 */
export function sendUnclaimed(player: Player, name: string, unclaimed: readonly Goods[]) {
  const goods = total(unclaimed);
  if (!Object.keys(goods).length) return;
  const content = '这些奖励您已经达成，却还没有领取，现在为您送来。';
  const mine = box(player);
  const before = mine.mails.find((one) => one.title === name && one.content === content && holds(one));
  if (before) {
    Object.assign(before, { goods: total([before.goods, goods]), sendTime: seconds(), read: 0 });
    mine.mails = [before, ...mine.mails.filter((one) => one !== before)];
  } else sendGift(player, name, content, goods);
}

/** What the makers say to what a player has told them. */
export function answerFeedback(player: Player, fbContent: string) {
  const { head: fbHead, lv: fbLv } = role(player);
  const content = '感谢您的建议，我们会在下个版本中改进。';
  arrive(player, (uuid) => ({
    uuid,
    type: SYSTEM,
    senderName: '反馈回复',
    sendTime: seconds(),
    title: '反馈回复',
    content,
    goods: {},
    fbTime: seconds(),
    fbContent,
    fbHead,
    fbLv,
  }));
}

const sendDailyGift = (player: Player) =>
  sendGift(player, '每日馈赠', '今日的礼物已经送到，祝您旗开得胜！', { [ITEM_ZUANSHI]: 50 });

const hearFrom = (player: Player, who: Neighbour, words?: string) =>
  arrive(player, (uuid) => letterFrom(player, who, uuid, seconds(), words));

/** From one who really plays to another. */
export const writeTo = (player: Player, other: Player, words: string) =>
  hearFrom(other, personAt(other, player.account)!, words);

const hearFromFirst = (player: Player) => hearFrom(player, neighboursOf(player)[0]);

function sendFolder(player: Player, folder: number) {
  const { mails } = box(player);
  const has = (type: number) => mails.some((one) => one.type === type && isNew(one));
  const dots = Number(has(USER)) + 2 * Number(has(SYSTEM));
  const seen = mails
    .filter(({ type }) => type === folder)
    .map((one): Given<MailInfo> => ({ ...one, flag: Number(Object.keys(one.goods).length > 0) }));
  inPieces(seen, (piece, _isFirst, isEnd) => player.send.GC_MAIL_QUERY({ isEnd, mails: piece, dots }));
}

const find = (player: Player, uuid: string) => box(player).mails.find((one) => one.uuid === uuid);

/** What a mail brings, once. */
function empty(one: Mail): Goods {
  const goods = holds(one) ? one.goods : {};
  one.get = one.read = 1;
  return goods;
}

const ANSWER_AFTER = 3000;

answer({
  CG_MAIL_QUERY: sendFolder,
  CG_MAIL_READ(player, uuid) {
    const one = find(player, uuid);
    if (!one) return player.refuse('邮件已不存在');
    one.read = 1;
    const { title, content, goods, senderName, fbTime, fbContent, fbHead, fbLv } = one;
    const items = Object.entries(goods).map(([id, count]) => itemInfo(Number(id), count));
    player.send.GC_MAIL_READ({ uuid, title, content, items, senderName, fbTime, fbContent, fbHead, fbLv });
  },
  CG_MAIL_GET(player, uuid) {
    const one = find(player, uuid);
    if (!one || !holds(one)) return player.refuse('没有附件可领取哦');
    reward(player, empty(one));
    player.send.GC_MAIL_GET({ uuid });
  },
  CG_MAIL_ALL_GET(player) {
    const all = total(box(player).mails.filter(holds).map(empty));
    if (!Object.keys(all).length) return player.refuse('没有附件可领取哦');
    reward(player, all);
  },
  CG_MAIL_DEL(player, uuid) {
    const mine = box(player);
    mine.mails = mine.mails.filter((one) => one.uuid !== uuid);
    player.send.GC_MAIL_DEL({ uuid });
  },
  CG_MAIL_ALL_DEL(player, folder) {
    const mine = box(player);
    mine.mails = mine.mails.filter((one) => one.type !== folder || isNew(one) || holds(one));
    player.send.GC_MAIL_ALL_DEL();
  },
  CG_ROLESYSTEM_IS_OPEN(player, systemId) {
    const isOpen = systemId !== System.WRITING_MAIL || !mail.locked;
    if (!isOpen) player.refuse('暂时不能写信');
    player.send.GC_ROLESYSTEM_IS_OPEN({ systemId, isOpen: Number(isOpen) });
  },
  CG_MAIL_SEND(player, identity, content) {
    const who = personAt(player, identity);
    if (!who) return player.refuse('没有这名玩家');
    player.send.GC_MAIL_SEND();
    const other = playerAt(player, identity);
    if (other) return writeTo(player, other, content);
    const words = writtenTo(player, ['来信收到！', 'Thanks for your letter!']);
    after(ANSWER_AFTER, () => hearFrom(player, who, `${words}\n> ${content}`));
  },
});
