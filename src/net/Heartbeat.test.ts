import { afterEach, expect, test } from 'vitest';
import type { SocketEvents } from '../engine/socket';
import { resetStores } from '../engine/store';
import { Heartbeat } from './Heartbeat';
import { Msg } from './Msg';

afterEach(resetStores);

test('what the second server has not answered when it goes holds up nothing afterwards', () => {
  const lines: SocketEvents[] = [];
  /** What the first one is asked, and answers. */
  let beats = 0;
  Msg.transport = (url, events) => {
    lines.push(events);
    return { readyState: 1, send: () => url === 'ws://first/' && beats++, close() {} };
  };
  const answer = () => {
    for (; beats; beats--) Heartbeat.GC_HEART_BEAT();
  };
  Msg.connect('ws://first/', 'me');
  Msg.connectM('ws://second/');
  for (const line of lines) line.open();
  const heard: string[] = [];
  Heartbeat.send(() => heard.push('left'));
  answer();
  expect(heard).toEqual([]);
  lines[1].close();
  answer();
  expect(heard).toEqual(['left']);
  Heartbeat.send(() => heard.push('bought'));
  answer();
  expect(heard).toEqual(['left', 'bought']);
});
