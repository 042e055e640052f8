import { expect, test } from 'vitest';
import { Panel } from '../../src/data/Panel';
import { playerOf, start } from '../frame/server';
import { offersFor, product, sells } from '../purchases';
import { events } from './frame';

test('two events for one panel id, and two offers with one number, say so', () => {
  const event = { name: '招财', show() {} };
  events({ [Panel.WEALTH_ROLL]: event });
  expect(() => events({ [Panel.WEALTH_ROLL]: event })).toThrow('Two features fill the event of panel id 181');

  start({ address: '', saved: new Map(), now: () => 0, after() {}, failed() {} });
  for (const name of ['月卡', '礼包']) sells(() => [{ item: product(5, 30, name), bought() {} }]);
  expect(() => offersFor(playerOf('test'))).toThrow('Two offers have the number 5: 月卡 and 礼包');
});
