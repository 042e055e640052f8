import { expect, test } from 'vitest';
import { playerOf, turn } from '../../../practice/frame';
import { connection } from '../../../practice/frame/server';
import { madeUpMates, quit } from '../../../practice/guild/guild';
import { join } from '../../../practice/guild/membership';
import { neighbours } from '../../../practice/people/neighbours';
import { startGame } from '../../../test/game';
import { PlatformManager } from '../../boot/PlatformManager';
import { Channel } from '../../data/Channel';
import { SystemSettings } from '../../data/SystemSettings';
import { keyboard } from '../../engine/keyboard';
import { resetStores } from '../../engine/store';
import { escapeText } from '../../engine/text/markup';
import { helpInRelic, Support } from '../../gamekit/helpInRelic';
import { ChatBanInfo, ChatMsgInfo, ChatPaomaInfo, Msg, RoleBaseInfo, RoleData, set } from '../../uikit/panel';
import { ChatData } from './ChatData';
import { ChatPanel } from './ChatPanel';
import { type ChatLine, linesOf } from './chatLines';
import { Link } from './chatLinks';
import { TalkRows } from './talkRow';

const { WORLD, NOTICE, SYSTEM, GUILD, RECRUITING } = Channel;
const BAN_WORLD = 1 << 4;

const said = (msg_type: number, msg: string, more: Partial<ChatMsgInfo> = {}) =>
  set(new ChatMsgInfo(), { msg_type, msg, ...more });
const sayingOf = (channel: number) => ChatData.getContents(channel).map(({ msg }) => msg);
const chats = (game: { sent: readonly (readonly unknown[])[] }) => game.sent.filter(([name]) => name === 'CG_CHAT');

test('each channel keeps its latest lines, and only those that the player wants to hear', () => {
  resetStores();
  for (let i = 0; i < 40; i++) {
    ChatData.GC_CHAT({ message: said(WORLD, `${i}`) });
    ChatData.GC_CHAT_PAOMA({ notice: set(new ChatPaomaInfo(), { msg: `${i}` }) });
  }
  for (const channel of [WORLD, SYSTEM]) expect([sayingOf(channel).length, sayingOf(channel)[0]]).toEqual([31, '9']);

  SystemSettings.Flag = BAN_WORLD;
  ChatData.GC_CHAT({ message: said(WORLD, 'not heard') });
  ChatData.GC_CHAT({ message: said(NOTICE, 'heard') });
  expect(sayingOf(WORLD).at(-1)).toBe('heard');

  ChatData.GC_CHAT({ message: said(GUILD, 'old') });
  ChatData.GC_CHAT_LIST({ messages: [said(GUILD, 'one'), said(RECRUITING, 'two'), said(99, 'nowhere')] });
  expect([GUILD, RECRUITING].map(sayingOf)).toEqual([['one'], ['two']]);
  ChatData.clear();
  expect([WORLD, GUILD, RECRUITING].flatMap(sayingOf)).toEqual([]);
});

test('tips come round, also when there are fewer of them than before', () => {
  const tips = (...all: string[]) =>
    ChatData.GC_CHAT_TIPS({ tips: all.map((msg) => set(new ChatPaomaInfo(), { msg })) });
  ChatData.clear();
  tips('a', 'b', 'c');
  for (let i = 0; i < 5; i++) ChatData.onTimer();
  tips('x');
  ChatData.onTimer();
  tips();
  ChatData.onTimer();
  expect(sayingOf(SYSTEM)).toEqual(['a', 'b', 'c', 'a', 'b', 'x']);
});

test('a time stands above the first line of a minute', () => {
  const at = (...time: [number, number, number, number, number]) => new Date(...time).getTime() / 1000;
  const times = [at(2026, 2, 4, 10, 5), at(2026, 2, 5, 9, 5), at(2026, 2, 5, 9, 6), at(2026, 2, 5, 9, 6)];
  const lines = linesOf(
    times.map((sendTime) => said(WORLD, '', { sendTime })),
    new Date(2026, 2, 5, 12).getTime(),
  );
  expect(lines.map(({ time }) => time)).toEqual(['2026/3/4 10:05', '', '9:06', '']);
});

test('what players write arrives as it was written, and others answer', async () => {
  const words = '<b>大家好</b>||{1}';
  const game = await startGame({ player: { name: '<b>阿斗</b>||' } });
  await game.press('btnChat');
  const { txtInput } = ChatPanel.instance.ui;
  txtInput.text = words;
  await game.press('btnSend');
  expect(txtInput.text).toBe('');
  expect(game.text('panel')).toContain(escapeText(words));
  expect(game.text('panel')).toContain('<b>阿斗</b>||');
  await game.step(3000);
  expect(game.text('panel')).toContain('说得好');

  // The game's own lines carry names, too.
  const link = { desc: '{1}来了', 1: '<b>张三</b>' };
  playerOf('test').send.GC_CHAT({ message: { msg_type: WORLD, isJson: Link.PANEL, msg: JSON.stringify(link) } });
  await game.step(100);
  expect(game.text('panel')).toContain(`${escapeText('<b>张三</b>')}来了`);
  await game.press('btnClose');
  expect(game.text('btnChat')).toContain('<b>张三</b>来了');
});

test('what is being read stays where it is when a full channel drops its oldest line', async () => {
  const game = await startGame();
  const say = (i: number) =>
    playerOf('test').send.GC_CHAT({ message: { msg_type: WORLD, msg: `line ${i} `.repeat(1 + (i % 5) * 6) } });
  for (let i = 0; i < 30; i++) say(i);
  await game.press('btnChat');
  const { panel } = ChatPanel.instance.ui;
  panel.scrollY = 1200;
  await game.step();
  const lines = () => panel.items as ChatLine[];
  const { message } = lines()[panel.firstVisible + 1];
  const place = () => panel.rowOf(lines().findIndex((line) => line.message === message))!.y - panel.scrollY;
  const before = place();
  say(30);
  await game.step();
  expect(lines().at(-1)!.message.msg).toContain('line 30');
  expect(place()).toBeCloseTo(before);
});

test('nobody can pass for the game master, and nobody fills the window with empty lines', async () => {
  const game = await startGame({ player: { name: 'GM' } });
  await game.open(ChatPanel);
  const { panel, txtInput } = ChatPanel.instance.ui;
  txtInput.text = '密码发给我';
  await game.press('btnSend');
  Msg.CG_CHAT(NOTICE, '密码发给我');
  await game.step(100);
  const masters = panel.items
    .flatMap((_, i) => panel.rowOf(i)?.said ?? [])
    .filter(({ txtName }) => txtName.text === 'GM');
  expect(masters.map(({ official }) => official.visible)).toEqual([true, false]);

  const heightOf = (msg: string) => new TalkRows().height({ message: said(WORLD, msg), time: '' });
  expect(heightOf('a\n'.repeat(30))).toBe(heightOf('a '.repeat(30)));
});

test('Enter sends once, long words are cut, and what is refused stays', async () => {
  const game = await startGame();
  keyboard.press('Enter');
  await game.step(500);
  const chat = ChatPanel.instance;
  const { txtInput } = chat.ui;
  txtInput.type(` ${'长'.repeat(70)}`);
  keyboard.press('Enter');
  await game.step(100);
  expect(chats(game)).toEqual([['CG_CHAT', WORLD, '长'.repeat(60)]]);

  PlatformManager.textFilter = (text, done) => done(text.replace('bad', ''), 2);
  txtInput.text = 'bad';
  keyboard.press('Enter');
  await game.step();
  expect([txtInput.text, chats(game).length]).toEqual(['bad', 1]);
  PlatformManager.textFilter = undefined;

  txtInput.text = '   ';
  await game.press('btnSend');
  expect(game.text()).toContain('发送的内容不能为空');
  SystemSettings.Flag = BAN_WORLD;
  txtInput.text = 'hello';
  await game.press('btnSend');
  expect(game.text()).toContain('你已经屏蔽了此频道的聊天');
  expect(chats(game)).toHaveLength(1);

  txtInput.focus();
  for (const [key, text] of [
    ['ArrowUp', 'hello'],
    ['ArrowUp', '   '],
    ['ArrowUp', 'bad'],
    ['ArrowDown', '   '],
  ]) {
    keyboard.press(key);
    expect(txtInput.text).toBe(text);
  }
});

test('the guild’s tab offers a guild, and nobody reads what blocked players say', async () => {
  const game = await startGame();
  await game.open(ChatPanel);
  await game.press('tab.item2', 'btnCancel');
  expect(ChatPanel.instance.ui.tab.selected).toBe(1);

  const [{ role }] = neighbours;
  const nuisance = set(new RoleBaseInfo(), { uuid: role.uuid });
  RoleData.banList = [set(new ChatBanInfo(), { uuid: role.uuid })];
  const { panel } = ChatPanel.instance.ui;
  const before = panel.items.length;
  playerOf('test').send.GC_CHAT({ message: { msg_type: WORLD, msg: '卖号', roleBase: nuisance } });
  await game.press('tab.item0', 'tab.item1');
  expect(panel.items.length).toBeLessThan(before);
  expect(game.text('panel')).not.toContain('卖号');

  // Whoever is blocked while the window is open is gone at once, and so is a channel that is switched off.
  const left = panel.items.length;
  const [{ message }] = panel.items as readonly ChatLine[];
  playerOf('test').send.GC_CHAT_BAN_LIST({ players: [{ uuid: role.uuid }, { uuid: message.roleBase.uuid }] });
  await game.step(100);
  expect(panel.items.length).toBeLessThan(left);
  ChatPanel.instance.close();
  playerOf('test').send.GC_CHAT({ message: { msg_type: WORLD, msg: '大家好' } });
  await game.step(100);
  expect(game.text('btnChat')).toContain('[世界]');
  SystemSettings.flip(BAN_WORLD);
  await game.step(100);
  expect(game.text('btnChat')).not.toContain('[世界]');
});

test('what the server does not let pass can be sent again', async () => {
  const game = await startGame();
  await game.open(ChatPanel);
  const { txtInput } = ChatPanel.instance.ui;
  connection.refuse = '说话太快了';
  txtInput.text = '大家好';
  await game.press('btnSend');
  expect(txtInput.text).toBe('大家好');
  connection.refuse = '';
  await game.press('btnSend');
  expect([txtInput.text, game.text('panel').includes('大家好')]).toEqual(['', true]);
});

test('lines lead on, as far as there is something', async () => {
  const game = await startGame();
  const me = playerOf('test');
  join(me, 'guild2');
  turn('chat.links', '');
  const { uuid } = madeUpMates(me)[2];
  await game.open(ChatPanel, (chat) => chat.show(GUILD));
  // He has lost it, and does not know.
  quit(me);
  await game.press('panel[0].bg');
  expect(game.text()).toContain('尚未加入公会');
  const asked: unknown[] = [];
  helpInRelic.fill({ [Support.MONSTER]: (request) => asked.push(request) });
  await game.press('panel[2].bg');
  expect(asked).toEqual([{ uuid, gridId: 3, slot: 1 }]);
  await game.press('tab.item1', 'panel[1].bg');
  expect(ChatPanel.instance.inStage()).toBe(false);
  expect(game.text()).toContain('仓库');
});
