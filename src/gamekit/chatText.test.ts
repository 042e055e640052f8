import { expect, test } from 'vitest';
import { Channel } from '../data/Channel';
import { set } from '../engine/set';
import { ChatMsgInfo, ChatPaomaInfo } from '../net/records';
import { getRealContent } from './chatText';

test.each<[isJson: number, msg: unknown, text: string]>([
  [0, '{"desc":"x"}', '{"desc":"x"}'],
  [2, { desc: '去看看' }, '去看看'],
  [1, { desc: '{1}得到了{2}', 1: '阿斗', 2: 3, 4: '?' }, '阿斗得到了3'],
  [7, { desc: '{1}求助', 1: '第{1}关|j|9' }, '第9关求助'],
  [3, null, 'null'],
  [1, '{"desc":', '{"desc":'],
])('a message of kind %d says %j', (isJson, msg, text) => {
  const message = set(new ChatMsgInfo(), {
    isJson,
    msg: typeof msg === 'string' ? msg : JSON.stringify(msg),
  });
  expect(getRealContent(message)).toBe(text);
});

test('what players say is no pattern, what the server says is one', () => {
  const msg = '{1}次||2';
  const said = (msg_type: number) => getRealContent(set(new ChatMsgInfo(), { msg_type, msg }));
  expect([Channel.WORLD, Channel.GUILD, Channel.SYSTEM].map(said)).toEqual([msg, msg, '2次']);
  expect(getRealContent(set(new ChatPaomaInfo(), { msg_type: 1, msg }))).toBe('2次');
});
