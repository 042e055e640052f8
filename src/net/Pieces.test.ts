import { expect, test } from 'vitest';
import { disconnected } from '../base/moments';
import { Pieces } from './Pieces';

test('a list is whole with its last piece, until then the former one holds, and a lost line leaves no half of one', () => {
  const mails = new Pieces<string>();
  const take = (isEnd: number, ...piece: string[]) => [mails.take(piece, isEnd), mails.all.join('')];
  expect([take(0, 'a', 'b'), take(1, 'c')]).toEqual([
    [false, ''],
    [true, 'abc'],
  ]);
  expect(take(0, 'd')).toEqual([false, 'abc']);
  disconnected.come();
  expect(take(1, 'e')).toEqual([true, 'e']);
  expect(take(1)).toEqual([true, '']);
});
