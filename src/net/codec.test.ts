import { afterEach, beforeEach, expect, test } from 'vitest';
import { writeReply } from '../../practice/frame/wire';
import { Global } from '../base/Global';
import { Lang } from '../base/Lang';
import { resetStores } from '../engine/store';
import { connectionTold } from './connection';
import type { Received } from './generated/received';
import { Msg } from './Msg';
import { MsgHandler } from './MsgHandler';
import { quoted } from './quoted';
import { Reader } from './Reader';
import { receive } from './receive';
import { AttrInfo, ItemInfo, RoleBaseInfo } from './records';
import { textPieces, textSize } from './texts';

const bytes = (hex: string) => Uint8Array.from(hex.split(' '), (byte) => Number.parseInt(byte, 16));
const hex = (message: Uint8Array) => Array.from(message, (byte) => byte.toString(16).padStart(2, '0')).join(' ');

const sent: string[] = [];
beforeEach(() => {
  sent.length = 0;
  Msg.transport = () => ({ readyState: 1, send: (message) => sent.push(hex(message)), close() {} });
  Msg.connect('ws://here/', 'me');
  Msg.onOpen();
});
afterEach(resetStores);

test('a sender writes the length of its fields, its id and the fields', () => {
  Msg.CG_EXPLAIN_DETAIL(7);
  Msg.CG_HEART_BEAT();
  Msg.CG_QILING_INFO([1, -2, 3]);
  expect(sent).toEqual(['00 02 00 9b 00 07', '00 00 00 db', '00 0e 02 f5 00 03 00 00 00 01 ff ff ff fe 00 00 00 03']);
});

test('numbers lose their fraction and keep their low bytes', () => {
  for (const value of [300, 200, -1.9, Number.NaN]) Msg.CG_PAIFANG_GET(value);
  expect(sent.map((message) => message.slice(-2))).toEqual(['2c', 'c8', 'ff', '00']);
});

test('what does not fit is refused aloud, and the next message is whole', () => {
  const told: unknown[] = [];
  connectionTold.on('tooLong', told, (...what) => told.push(what));
  expect(Msg.CG_CLIENT_ERROR('x'.repeat(506))).toBe(true);
  expect(Msg.CG_CLIENT_ERROR('赵'.repeat(169))).toBe(false);
  expect(Msg.CG_EXPLAIN_DETAIL(7)).toBe(true);
  expect(told).toEqual([[68, 509]]);
  expect(sent.map((message) => message.length)).toEqual([512 * 3 - 1, 6 * 3 - 1]);
});

test('long reports travel in pieces that fit, with whole characters', () => {
  expect(textPieces('', 400)).toEqual([]);
  expect(textPieces('x'.repeat(401), 400).map((piece) => piece.length)).toEqual([400, 1]);
  const report = '龙😀'.repeat(300);
  const pieces = textPieces(report, 400);
  expect(pieces.join('')).toBe(report);
  for (const piece of pieces) {
    expect(piece).not.toMatch(/\p{Surrogate}/u);
    expect(textSize(piece)).toBeLessThanOrEqual(508);
  }
});

test.each([
  ['a character of three bytes', '00 03 e4 b8 ad', '中'],
  ['a character of four', '00 04 f0 9f 98 80', '😀'],
  ['a 0 byte ends the text, not the field', '00 05 61 62 00 63 64', 'ab'],
  ['a negative count is empty', 'ff ff', ''],
  ['continuation bytes without a beginning', '00 02 81 61', '\u0001a'],
  ['what turns the direction of a line', '00 05 61 e2 80 ae 62', 'ab'],
  ['what has no width', '00 05 61 ef bb bf 62', 'ab'],
  ['what joins letters stays', '00 05 61 e2 80 8d 62', 'a\u200db'],
])('%s', (_, message, text) => {
  const reader = new Reader().open(bytes(`${message} 07`));
  expect(reader.readString()).toBe(text);
  expect(reader.readByte()).toBe(7);
});

test('damaged texts and lists fail before they cost anything', () => {
  expect(() => new Reader().open(bytes('00 01 f8')).readString()).toThrow();
  expect(() => new Reader().open(bytes('00 03 61 62')).readString()).toThrow();
  expect(() => new Reader().open(bytes('7f ff 00 01')).readArray('int8')).toThrow();
  expect(new Reader().open(bytes('80 00')).readArrayObj(AttrInfo)).toEqual([]);
});

test('records have the size that servers count on, and empty ones share nothing', () => {
  const sizeOf = (type: new (reader?: Reader) => object) => {
    const reader = new Reader().open(new Uint8Array(100));
    new type(reader);
    return 100 - reader.left;
  };
  expect([AttrInfo, ItemInfo, RoleBaseInfo].map(sizeOf)).toEqual([10, 64, 44]);

  const item = new ItemInfo();
  item.getway.push(1);
  expect(new ItemInfo()).toMatchObject({ id: 0, name: '', getway: [], equip: [] });
  expect(new RoleBaseInfo().yellow.lv).toBe(0);
});

test('server texts are patterns whose places are filled with translated arguments', () => {
  Global.GLOBAL_LANG = 'en';
  Lang.init({ lang: { '限时神将召唤{1}次': '{1} timed summons of {2}', 甲: 'A' }, svr: {} });
  const cases = {
    甲: 'A',
    '限时神将召唤{1}次||10||甲': '10 timed summons of A',
    '{1}{3}||甲': 'A',
    'A{0}{01}||x': 'A{0}{01}',
    '{10}||1||2||3||4||5||6||7||8||9||{1}$&': '{1}$&',
    '曹操||操': '曹操',
  };
  for (const [text, shown] of Object.entries(cases)) expect(MsgHandler.stringFormat(text)).toBe(shown);
});

test('what players write arrives as they wrote it, and stays so in a text of the server', () => {
  Global.GLOBAL_LANG = 'en';
  Lang.init({ lang: { '{1}加入了{2}': '{1} has joined {2}', 蜀: 'Shu', 曹操: 'Cao Cao' }, svr: {} });
  const shown: [string, string][] = [];
  const listener = {
    GC_ZZ_HUMAN_INFO: ({ role, unionName }) => shown.push([role.name, unionName]),
  } satisfies Partial<Received>;
  receive(listener);
  for (const name of ['曹操', 'Tom||x', 'yes || no', '<b>Tom']) {
    MsgHandler.onMessage(writeReply('GC_ZZ_HUMAN_INFO', { role: { name }, unionName: name }).buffer);
    expect(shown.pop()).toEqual([name, name]);
  }
  const joined = (name: string) => MsgHandler.stringFormat(`{1}加入了{2}||${quoted(name)}||蜀`);
  expect(joined('曹操')).toBe('曹操 has joined Shu');
  expect(joined('Tom||x')).toBe('Tom｜｜x has joined Shu');
  expect(joined('<a>Tom')).toBe('＜a>Tom has joined Shu');
});
