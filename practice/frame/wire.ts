// The server's end of the wire, straight from the schema.
import type { ReceivedFields } from '../../src/net/generated/received';
import { schema } from '../../src/net/generated/schema';
import type { Senders } from '../../src/net/generated/senders';
import { Reader, readers } from '../../src/net/Reader';
import { Writer, writers } from '../../src/net/Writer';
import type { Fields, FieldType } from '../../src/net/wire/schema';

/** What clients ask for: the message's name and its fields. */
export type Request = { [K in keyof Senders]: [name: K, ...fields: Parameters<Senders[K]>] }[keyof Senders];
export type ReplyName = keyof ReceivedFields;
/** What is left out is 0, empty, or a record of such. */
export type Reply<K extends ReplyName> = Given<ReceivedFields[K]>;
export type Given<T> = T extends (infer E)[]
  ? readonly Given<E>[]
  : T extends string
    ? T
    : T extends object
      ? { readonly [K in keyof T]?: Given<T[K]> }
      : T;

const HEAD = 4;
const ROOM = 1 << 20;

const requests = new Map<number, string>();
for (const [name, one] of Object.entries(schema)) if (one.kind === 'sent') requests.set(one.id, name);

const reader = new Reader();

/** Throws when the message is damaged or no client sends it. */
export function readRequest(message: Uint8Array): Request {
  reader.open(message);
  reader.readShort();
  const id = reader.readShort();
  const name = requests.get(id);
  if (!name) throw new Error(`No client sends messages with the id ${id}`);
  return [name, ...Object.values(schema[name].fields).map(readField)] as Request;
}

const readField = (type: FieldType): unknown =>
  typeof type === 'string'
    ? reader[readers[type as keyof typeof readers]]()
    : Array.from({ length: reader.readShort() }, () => readField(type.list));

class ReplyWriter extends Writer {
  write(id: number, fields: Fields, given: object): Uint8Array<ArrayBuffer> {
    this.size = HEAD;
    this.writeFields(fields, given);
    if (!this.fits) throw new Error('Too long for a message');
    this.view.setInt16(0, this.size - HEAD);
    this.view.setInt16(2, id);
    return this.bytes.slice(0, this.size);
  }

  private writeFields(fields: Fields, given: object) {
    for (const [name, type] of Object.entries(fields)) this.writeField(type, (given as Record<string, unknown>)[name]);
  }

  private writeField(type: FieldType, value: unknown) {
    if (typeof type !== 'string') {
      const list = (value ?? []) as unknown[];
      this.writeCount(list.length);
      for (const one of list) this.writeField(type.list, one);
    } else if (type in writers) {
      const write = writers[type as keyof typeof writers];
      this[write]((value ?? (write === 'writeString' ? '' : 0)) as never);
    } else {
      this.writeFields(schema[type].fields, value ?? {});
    }
  }
}

const writer = new ReplyWriter(ROOM);

export function writeReply<K extends ReplyName>(name: K, fields: Reply<K>) {
  const one = schema[name];
  if (one.kind !== 'received') throw new Error(`No server sends ${name}`);
  return writer.write(one.id, one.fields, fields as object);
}
