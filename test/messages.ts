// Messages from servers as nobody should send them.
import type { Reply, ReplyName } from '../practice/frame/wire';
import { writeReply } from '../practice/frame/wire';
import { received } from '../src/net/generated/received';
import { schema } from '../src/net/generated/schema';
import { Reader } from '../src/net/Reader';
import type { Fields, FieldType, Schema } from '../src/net/wire/schema';

type Values = Record<string, () => unknown>;

/** Makes fields as the schema wants them: `values` has something for each simple type, `length` for each list. */
export function fieldsOf(all: Fields, values: Values, length: () => number): Record<string, unknown> {
  const make = (type: FieldType): unknown => {
    if (typeof type !== 'string') return Array.from({ length: length() }, () => make(type.list));
    return type in values ? values[type]() : fieldsOf(schema[type].fields, values, length);
  };
  return Object.fromEntries(Object.entries(all).map(([name, type]) => [name, make(type)]));
}

const modules = import.meta.glob('../src/net/wire/*.ts', { eager: true }) as Record<string, Record<string, Schema>>;
/** The names of all server messages, family by family. */
export const families = Object.entries(modules).flatMap(([file, all]) => {
  const messages = Object.keys(all).filter((name) => all[name].kind === 'received') as ReplyName[];
  return messages.length ? [{ family: file.slice(file.lastIndexOf('/') + 1), messages }] : [];
});

const texts = [
  ...['', '0', '201001', '1,2,3', '300，600', 'a,b,c', '-1,-1,-1', '2147483647,1e9', 'a|b|c|d', '9;9;9'],
  ...['{}', '[]', 'null', '{"a"', '{"desc":"{1}","1":"x"}', '{1}||{1}||x', '<b><i>x', '\n\n\n', '曹操', '😀\0x'],
  '赵'.repeat(300),
  `${'{1}'.repeat(300)}||${'x'.repeat(300)}`,
];
/** So many lists of a message have something in them. */
const FULL_LISTS = 40;

const names = new Map(Object.entries(received).map(([name, [id]]) => [id, name as ReplyName]));
/** What the client reads of a message. */
export function readReply(message: Uint8Array): [name: ReplyName, fields: object] {
  const reader = new Reader().open(message);
  reader.readShort();
  const id = reader.readShort();
  const name = names.get(id)!;
  return [name, received[name][1](reader)];
}

/** Chances are drawn from `below`: the same ones make the same messages. */
export function trouble(below: (end: number) => number) {
  const pick = <T>(all: readonly T[]) => all[below(all.length)];
  const whole = (bits: number) => () =>
    pick([0, 1, -1, 2, 3, 7, below(100), below(700), 2 ** (bits - 1) - 1, -(2 ** (bits - 1))]);
  const text = () => pick(texts);
  const values: Values = {
    int8: whole(8),
    int16: whole(16),
    int32: whole(32),
    uint32: () => pick([0, 1, 2 ** 32 - 1]),
    float64: () =>
      pick([0, 1, -1, 0.1, 2 ** 53, 1e308, Number.NaN, Number.POSITIVE_INFINITY, Number.NEGATIVE_INFINITY]),
    text,
    written: text,
  };
  const write = (name: ReplyName, fields: object) => writeReply(name, fields as Reply<typeof name>);
  const few = () => below(3);
  const small: Values = { int8: few, int16: few, int32: few, uint32: few, float64: few, text, written: text };

  /** The same with one value in so many replaced. */
  function spoil(type: FieldType, value: unknown, oneIn: number): unknown {
    if (typeof type !== 'string') {
      const all = (value as unknown[]).map((one) => spoil(type.list, one, oneIn));
      return below(oneIn) ? all : pick([[], all.slice(1), [...all, ...all]]);
    }
    if (type in values) return below(oneIn) ? value : values[type]();
    return spoilAll(schema[type].fields, value as Record<string, unknown>, oneIn);
  }
  const spoilAll = (fields: Fields, all: Record<string, unknown>, oneIn: number) =>
    Object.fromEntries(Object.entries(fields).map(([name, type]) => [name, spoil(type, all[name], oneIn)]));

  return {
    /** Whole, with numbers so small that messages often speak of the same thing. */
    sound: (name: ReplyName) =>
      write(
        name,
        fieldsOf(schema[name].fields, small, () => pick([0, 1, 2])),
      ),
    /** Random and extreme values; in some of them bytes are damaged or missing. */
    wild(name: ReplyName) {
      let lists = FULL_LISTS;
      const message = write(
        name,
        fieldsOf(schema[name].fields, values, () => (lists-- > 0 ? pick([0, 1, 1, 2, 5]) : 0)),
      );
      if (!below(4)) for (let i = 0; i < 5; i++) message[4 + below(message.length)] = below(256);
      return below(6) ? message : message.slice(0, below(message.length));
    },
    /** A message of the practice server in which hardly anything is wrong. */
    spoiled(message: Uint8Array<ArrayBuffer>) {
      const [name, fields] = readReply(message);
      return write(name, spoilAll(schema[name].fields, fields as Record<string, unknown>, pick([1000, 100, 10])));
    },
  };
}
