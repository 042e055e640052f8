/** A record class: its constructor reads the fields, in order. */
export type RecordType<T> = new (reader: Reader) => T;

/** What reads each simple type of the schema. */
export const readers = {
  int8: 'readByte',
  int16: 'readShort',
  int32: 'readInt',
  uint32: 'readUint',
  float64: 'readDouble',
  text: 'readString',
} as const;
export type NumberType = Exclude<keyof typeof readers, 'text'>;

/**
 * Reads a message where it lies, big-endian. Reading past its end throws, so what a damaged message says about itself
 * never costs more than the bytes it brings.
 */
export class Reader {
  private bytes: Uint8Array = new Uint8Array();
  private view = new DataView(this.bytes.buffer);
  private at = 0;

  /** `format` gets every text. */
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

  /** A 0 byte ends the text early; the next field still begins after all its bytes. */
  readString() {
    const from = this.at + 2;
    this.at = from + this.readCount();
    return this.format(decode(this.bytes, from, this.at));
  }

  readArray(type: NumberType) {
    const read = readers[type];
    const list: number[] = [];
    for (let left = this.readCount(); left > 0; left--) list.push(this[read]());
    return list;
  }

  readArrayObj<T>(type: RecordType<T>) {
    const list: T[] = [];
    for (let left = this.readCount(); left > 0; left--) list.push(new type(this));
    return list;
  }

  /** Of bytes or elements, which take a byte at least. */
  private readCount() {
    const count = this.readShort();
    if (count > this.left) throw new RangeError(`${count} announced, the message ends before`);
    return Math.max(count, 0);
  }
}

/** UTF-8 as the servers write it: a character lasts as long as continuation bytes follow. */
function decode(bytes: Uint8Array, from: number, to: number) {
  let text = '';
  let code = 0;
  for (let at = from; at < to; at++) {
    const byte = bytes[at];
    if ((byte & 0xc0) === 0x80) {
      code = (code << 6) | (byte & 0x3f);
      continue;
    }
    if (code) text += character(code);
    if (!byte) return text;
    if (byte > 0xf7) throw new RangeError(`Byte ${byte} in a text`);
    code = byte < 0x80 ? byte : byte < 0xe0 ? byte & 0x1f : byte < 0xf0 ? byte & 0x0f : byte & 0x07;
  }
  return code ? text + character(code) : text;
}

const character = (code: number) =>
  code >>> 0 < 0x10000 ? String.fromCharCode(code) : code >>> 0 < 0x110000 ? String.fromCodePoint(code) : '\ufffd';
