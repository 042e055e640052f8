import { seen } from '../engine/text/written';

/** A record class, which reads any number of its records. */
interface RecordType<T> {
  list(reader: Reader, count: number): T[];
}

/** What reads each simple type of the schema. */
export const readers = {
  int8: 'readByte',
  int16: 'readShort',
  int32: 'readInt',
  uint32: 'readUint',
  float64: 'readDouble',
  text: 'readString',
  written: 'readWritten',
} as const;
export type NumberType = Exclude<keyof typeof readers, 'text' | 'written'>;

/**
 * Reads a message where it lies, big-endian. Reading past its end throws, so what a damaged message says about itself
 * never costs more than the bytes it brings.
 */
export class Reader {
  private bytes: Uint8Array = new Uint8Array();
  private view = new DataView(this.bytes.buffer);
  private at = 0;

  /** `format` gets every text that players have not written themselves. */
  constructor(private readonly format: (text: string) => string = (text) => text) {}

  open(message: ArrayBuffer | Uint8Array) {
    this.bytes = message instanceof Uint8Array ? message : new Uint8Array(message);
    this.view = new DataView(this.bytes.buffer, this.bytes.byteOffset, this.bytes.length);
    this.at = 0;
    return this;
  }

  /** Bytes that nobody has read yet. */
  get left() {
    return this.bytes.length - this.at;
  }

  readByte() {
    return this.view.getInt8(this.at++);
  }
  readShort() {
    const value = this.view.getInt16(this.at);
    this.at += 2;
    return value;
  }
  readInt() {
    const value = this.view.getInt32(this.at);
    this.at += 4;
    return value;
  }
  readUint() {
    const value = this.view.getUint32(this.at);
    this.at += 4;
    return value;
  }
  readDouble() {
    const value = this.view.getFloat64(this.at);
    this.at += 8;
    return value;
  }

  readString() {
    return this.format(this.readWritten());
  }

  /** A 0 byte ends the text early; the next field still begins after all its bytes. */
  readWritten() {
    const length = this.readCount();
    const from = this.at;
    this.at += length;
    return length ? decode(this.bytes, from, this.at) : '';
  }

  readArray(type: NumberType) {
    const count = this.readCount();
    if (!count) return [];
    const read = readers[type];
    const list: number[] = new Array(count);
    for (let i = 0; i < count; i++) list[i] = this[read]();
    return list;
  }

  readArrayObj<T>(type: RecordType<T>) {
    const count = this.readCount();
    return count ? type.list(this, count) : [];
  }

  /** Of bytes or elements, which take a byte at least. */
  private readCount() {
    const count = this.readShort();
    if (count <= 0) return 0;
    if (count > this.left) throw new RangeError(`${count} announced, the message ends before`);
    return count;
  }
}

/** The text being decoded, in 16-bit units. None has more bytes. */
const units = new Uint16Array(0x8000);
/** It has signs that are neither plain letters nor Chinese. Only there can something be that nobody sees. */
let isUnusual = false;

/** UTF-8 as the servers write it: a character lasts as long as continuation bytes follow, and a 0 byte ends the text. */
function decode(bytes: Uint8Array, from: number, to: number) {
  let count = 0;
  let code = 0;
  isUnusual = false;
  for (let at = from; at < to; at++) {
    const byte = bytes[at];
    if ((byte & 0xc0) === 0x80) {
      code = (code << 6) | (byte & 0x3f);
      continue;
    }
    if (code) count = put(code, count);
    code = 0;
    if (!byte) break;
    if (byte > 0xf7) throw new RangeError(`Byte ${byte} in a text`);
    code = byte < 0x80 ? byte : byte < 0xe0 ? byte & 0x1f : byte < 0xf0 ? byte & 0x0f : byte & 0x07;
  }
  const text = textOf(code ? put(code, count) : count);
  return isUnusual ? seen(text) : text;
}

function put(code: number, count: number) {
  if ((code > 0x7f && code < 0x3000) || code === 0xfeff) isUnusual = true;
  const high = code >>> 16;
  if (high && high <= 0x10) {
    units[count] = 0xd7c0 + (code >> 10);
    units[count + 1] = 0xdc00 + (code & 0x3ff);
    return count + 2;
  }
  units[count] = high ? 0xfffd : code;
  return count + 1;
}

const AT_ONCE = 64;
/** One list for each number of characters: they join quickest from a list of just their size. */
const rows = Array.from({ length: AT_ONCE + 1 }, (_, length) => new Array<number>(length).fill(0));

function textOf(count: number) {
  let text = '';
  for (let from = 0; from < count; from += AT_ONCE) {
    const row = rows[Math.min(AT_ONCE, count - from)];
    for (let i = 0; i < row.length; i++) row[i] = units[from + i];
    text += String.fromCharCode.apply(null, row);
  }
  return text;
}
