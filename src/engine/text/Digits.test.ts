import { expect, test } from 'vitest';
import { pictureAt } from '../pictures';
import { set } from '../set';
import { stage } from '../stage';
import { Digits } from './Digits';

test('a painted number is as wide as its signs, and stands where it is aligned', () => {
  pictureAt('res/image/com/digits.png').fill({ width: 110, height: 20 });
  const digits = stage.add(set(new Digits(), { skin: 'digits.png', sheet: '0123456789 ', spacing: 2 }));
  digits.value = '1 0x';
  expect([digits.width, digits.height]).toEqual([34, 20]);
  const placed = () => digits.view.children.map((sign) => sign.x);
  expect(placed()).toEqual([0, 12, 24]);
  set(digits, { width: 100, align: 'right' });
  digits.value = 7;
  expect(placed()).toEqual([90]);
});
