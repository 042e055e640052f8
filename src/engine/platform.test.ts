import { afterEach, expect, test } from 'vitest';
import { systemNamed } from './device';
import { keyboard } from './keyboard';
import { storage } from './storage';
import { resetStores } from './store';
import { surroundings } from './surroundings';

afterEach(() => {
  surroundings.disk = undefined;
  resetStores();
});

test.each([
  [
    'forbidden',
    () => {
      throw new Error('denied');
    },
  ],
  [
    'full',
    () => ({
      getItem: () => 'old',
      setItem: () => {
        throw new Error('quota');
      },
      removeItem() {},
    }),
  ],
])('what is stored can be read again where storing is %s', (_, disk) => {
  surroundings.disk = disk;
  storage.set('volume', '0.5');
  expect(storage.get('volume')).toBe('0.5');
});

test('a key is down until it is released or the page loses the keyboard', () => {
  const heard: string[] = [];
  keyboard.on('down', heard, (key) => heard.push(`+${key}`));
  keyboard.on('up', heard, (key) => heard.push(`-${key}`));
  keyboard.press('Control');
  keyboard.press('i');
  expect(keyboard.isDown('Control')).toBe(true);
  keyboard.release('i');
  keyboard.releaseAll();
  expect(keyboard.isDown('Control')).toBe(false);
  expect(heard).toEqual(['+Control', '+i', '-i', '-Control']);
});

test('devices of Apple are known by every name that apps have for their systems', () => {
  expect(['iOS', 'iPhone OS', 'iPadOS', 'Android'].map(systemNamed)).toEqual(['ios', 'ios', 'ios', 'android']);
});
