import type { NumberType } from './Reader';

/** What counts and sizes can say. */
const MOST = 0x7fff;

/** What writes each simple type of the schema. */
export const writers = {
  int8: 'writeByte',
  int16: 'writeShort',
  int32: 'writeInt',
  uint32: 'writeUint',
  float64: 'writeDouble',
  text: 'writeString',
  written: 'writeString',
} as const;

/**
 * Writes fields into one buffer that is used again and again, big-endian. Numbers keep their low bytes. What no longer
 * fits is only counted, so that `size` tells how much room the whole would need.
 */
export class Writer {
  size = 0;
  protected readonly bytes: Uint8Array<ArrayBuffer>;
  protected readonly view: DataView;

  constructor(private readonly room: number) {
    this.bytes = new Uint8Array(room);
    this.view = new DataView(this.bytes.buffer);
  }

  get fits() {
    return this.size <= this.room;
  }

  writeByte(value: number) {
    this.size += 1;
    if (this.fits) this.view.setInt8(this.size - 1, value);
    return this;
  }
  writeShort(value: number) {
    this.size += 2;
    if (this.fits) this.view.setInt16(this.size - 2, value);
    return this;
  }
  writeInt(value: number) {
    this.size += 4;
    if (this.fits) this.view.setInt32(this.size - 4, value);
    return this;
  }
  writeUint(value: number) {
    return this.writeInt(value);
  }
  writeDouble(value: number) {
    this.size += 8;
    if (this.fits) this.view.setFloat64(this.size - 8, value);
    return this;
  }

  writeString(text: string) {
    const start = this.size;
    this.size += 2;
    for (let i = 0; i < text.length; i++) {
      const code = text.codePointAt(i)!;
      if (code > 0xffff) i++;
      this.encode(code >= 0xd800 && code < 0xe000 ? 0xfffd : code);
    }
    return this.count(start, this.size - start - 2);
  }

  writeArray(type: NumberType, list: readonly number[]) {
    const write = writers[type];
    this.writeCount(list.length);
    for (const value of list) this[write](value);
    return this;
  }

  /** Before the elements of a list. */
  writeCount(count: number) {
    this.size += 2;
    return this.count(this.size - 2, count);
  }

  private count(position: number, count: number) {
    if (count > MOST) this.size = Number.POSITIVE_INFINITY;
    if (this.fits) this.view.setInt16(position, count);
    return this;
  }

  private encode(code: number) {
    const { bytes } = this;
    if (code < 0x80) {
      bytes[this.size++] = code;
      return;
    }
    if (code < 0x800) {
      bytes[this.size++] = 0xc0 | (code >> 6);
    } else {
      if (code < 0x10000) {
        bytes[this.size++] = 0xe0 | (code >> 12);
      } else {
        bytes[this.size++] = 0xf0 | (code >> 18);
        bytes[this.size++] = 0x80 | ((code >> 12) & 0x3f);
      }
      bytes[this.size++] = 0x80 | ((code >> 6) & 0x3f);
    }
    bytes[this.size++] = 0x80 | (code & 0x3f);
  }
}
