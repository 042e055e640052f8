import { expect, test } from 'vitest';
import { set } from '../set';
import { stage } from '../stage';
import { Input } from './Input';
import { Label } from './Label';

const input = (props: Partial<Input>): Input => stage.add(set(new Input(), { width: 200, height: 40, ...props }));
const shown = (field: Input) => field.findOf(Label)!.text;

test('a touch goes into it, and a touch elsewhere out of it', () => {
  const told: string[] = [];
  const name = input({});
  const other = input({ y: 100 });
  for (const event of ['focus', 'blur'] as const) name.on(event, told, () => told.push(event));
  const tap = (y: number) => {
    stage.pointer.press(20, y);
    stage.pointer.release(20, y);
  };
  tap(20);
  expect(name.focused).toBe(true);
  tap(120);
  expect([name.focused, other.focused]).toEqual([false, true]);
  tap(500);
  expect(other.focused).toBe(false);
  name.focus();
  name.remove();
  expect(told).toEqual(['focus', 'blur', 'focus', 'blur']);
});

test('it takes what it may, and tells each change once', () => {
  const told: string[] = [];
  const count = input({ digitsOnly: true, maxLength: 3, prompt: '数量' });
  count.on('change', told, () => told.push(count.text));
  expect(shown(count)).toBe('数量');
  count.type('1a');
  count.type('2b');
  count.type('x');
  count.type('345');
  expect(told).toEqual(['1', '12', '123']);
  expect(shown(count)).toBe('123');
  count.text = '';
  expect(shown(count)).toBe('数量');
  const id = input({ digitsOnly: true });
  id.type('2147483648');
  expect(id.text).toBe('214748364');
  const phone = input({ digitsOnly: true, maxLength: 11 });
  phone.type('138 0013 8000');
  expect(phone.text).toBe('13800138000');
  const line = input({ maxLength: 4 });
  line.type('a\nb👨‍👩‍👧cd');
  expect(line.text).toBe('a b👨‍👩‍👧');
  // With what nobody sees, one name would pass for another.
  line.text = '\ufeff关\u200b羽\u202e';
  expect(line.text).toBe('关羽');
  count.disabled = true;
  count.type('1');
  expect(count.text).toBe('');
});

test('nobody reads a password', () => {
  const field = input({ password: true });
  field.type('abc');
  expect([field.text, shown(field)]).toEqual(['abc', '•••']);
});
