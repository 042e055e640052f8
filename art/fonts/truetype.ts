// As much of a TrueType file as it takes to look at its characters and to give it others.

/** A point between two others that bend around it is not on the line itself. */
export interface Point {
  x: number;
  y: number;
  isOn: boolean;
}
export type Contour = readonly Point[];

/** Bits of a point: on the line; a step of one byte, in x and in y; and what these two say without or with such a step. */
const ON = 1;
const SHORT = { x: 2, y: 4 };
const SAME = { x: 16, y: 32 };
const REPEAT = 8;

type Tables = Map<string, Buffer>;

function tablesOf(file: Buffer): Tables {
  const tables: Tables = new Map();
  for (let i = 0; i < file.readUInt16BE(4); i++) {
    const at = 12 + 16 * i;
    const from = file.readUInt32BE(at + 8);
    tables.set(file.toString('latin1', at, at + 4), file.subarray(from, from + file.readUInt32BE(at + 12)));
  }
  return tables;
}

function fileOf(tables: Tables): Buffer {
  const head = Buffer.alloc(12 + 16 * tables.size);
  head.writeUInt32BE(0x10000);
  head.writeUInt16BE(tables.size, 4);
  const parts: Buffer[] = [head];
  let end = head.length;
  [...tables].forEach(([name, data], i) => {
    const whole = Buffer.concat([data, Buffer.alloc((4 - (data.length % 4)) % 4)]);
    let sum = 0;
    for (let at = 0; at < whole.length; at += 4) sum = (sum + whole.readUInt32BE(at)) >>> 0;
    head.write(name, 12 + 16 * i, 'latin1');
    [sum, end, data.length].forEach((value, n) => void head.writeUInt32BE(value, 16 + 16 * i + 4 * n));
    parts.push(whole);
    end += whole.length;
  });
  return Buffer.concat(parts);
}

/** The same font under another name. Devices take none whose name they know already. */
export function renamed(file: Buffer, family: string): Buffer {
  const inUnicode = (text: string) => Buffer.from(text, 'utf16le').swap16();
  /** The family, the full name, and one without blanks. */
  const names = [
    [1, inUnicode(family)],
    [4, inUnicode(family)],
    [6, inUnicode(family.replace(/\W/g, ''))],
  ] as const;
  const head = Buffer.alloc(6 + 12 * names.length);
  const write = (values: readonly number[], at: number) =>
    values.forEach((value, i) => void head.writeUInt16BE(value, at + 2 * i));
  write([0, names.length, head.length], 0);
  let end = 0;
  names.forEach(([id, name], i) => {
    // As Windows wants it, in English: everybody reads that.
    write([3, 1, 0x409, id, name.length, end], 6 + 12 * i);
    end += name.length;
  });
  return fileOf(tablesOf(file).set('name', Buffer.concat([head, ...names.map(([, name]) => name)])));
}

export class TrueType {
  private readonly tables: Tables;
  /** The number of the glyph for each character. */
  private readonly glyphs = new Map<number, number>();

  constructor(file: Buffer) {
    this.tables = tablesOf(file);
    this.readCharacters();
  }

  private table(name: string) {
    const table = this.tables.get(name);
    if (!table) throw new Error(`The font has no table "${name}"`);
    return table;
  }

  has = (char: string) => this.glyphs.has(char.codePointAt(0)!);

  /** From where a character begins to the next one, in the same measure as its lines. */
  advanceOf(char: string): number {
    const last = this.table('hhea').readUInt16BE(34) - 1;
    return this.table('hmtx').readUInt16BE(4 * Math.min(this.glyphs.get(char.codePointAt(0)!) ?? last, last));
  }

  /** The lines around a character, in thousandths of its height. */
  outline(char: string): Contour[] {
    const glyph = this.glyphs.get(char.codePointAt(0)!);
    if (glyph === undefined) throw new Error(`The font has no ${char}`);
    const loca = this.table('loca');
    const data = this.table('glyf').subarray(loca.readUInt32BE(4 * glyph), loca.readUInt32BE(4 * glyph + 4));
    const contours = data.length ? data.readInt16BE(0) : 0;
    if (contours < 0) throw new Error(`${char} is put together from others`);
    const ends = Array.from({ length: contours }, (_, i) => data.readUInt16BE(10 + 2 * i));
    const count = (ends.at(-1) ?? -1) + 1;
    let at = 10 + 2 * contours;
    at += 2 + data.readUInt16BE(at);
    const flags: number[] = [];
    while (flags.length < count) {
      const flag = data[at++];
      const times = flag & REPEAT ? 1 + data[at++] : 1;
      for (let i = 0; i < times; i++) flags.push(flag);
    }
    const along = (axis: 'x' | 'y') => {
      let place = 0;
      return flags.map((flag) => {
        if (flag & SHORT[axis]) place += flag & SAME[axis] ? data[at++] : -data[at++];
        else if (!(flag & SAME[axis])) {
          place += data.readInt16BE(at);
          at += 2;
        }
        return place;
      });
    };
    const xs = along('x');
    const ys = along('y');
    const points = flags.map((flag, i) => ({ x: xs[i], y: ys[i], isOn: (flag & ON) > 0 }));
    return ends.map((end, i) => points.slice(i ? ends[i - 1] + 1 : 0, end + 1));
  }

  /** A new character, or another look for one that is there. It is as wide as all Chinese ones. */
  draw(char: string, contours: readonly Contour[], advance: number) {
    const points = contours.flat().map(({ x, y, isOn }) => ({ x: Math.round(x), y: Math.round(y), isOn }));
    const data = Buffer.alloc(Math.ceil((12 + 2 * contours.length + 5 * points.length) / 4) * 4);
    let at = 0;
    const short = (value: number) => {
      at = data.writeInt16BE(value, at);
    };
    const xs = points.map(({ x }) => x);
    const ys = points.map(({ y }) => y);
    for (const value of [contours.length, Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)])
      short(value);
    let end = -1;
    for (const contour of contours) {
      end += contour.length;
      short(end);
    }
    short(0);
    for (const { isOn } of points) data[at++] = isOn ? ON : 0;
    for (const places of [xs, ys]) for (const [i, place] of places.entries()) short(place - (places[i - 1] ?? 0));

    const maxp = Buffer.from(this.table('maxp'));
    const hhea = Buffer.from(this.table('hhea'));
    const loca = this.table('loca');
    const glyph = maxp.readUInt16BE(4);
    const width = Buffer.alloc(4);
    width.writeUInt16BE(advance);
    width.writeInt16BE(Math.min(...xs), 2);
    const ends = Buffer.alloc(4);
    ends.writeUInt32BE(loca.readUInt32BE(4 * glyph) + data.length);
    maxp.writeUInt16BE(glyph + 1, 4);
    hhea.writeUInt16BE(glyph + 1, 34);
    this.tables.set('maxp', maxp).set('hhea', hhea);
    for (const [name, more] of Object.entries({ glyf: data, loca: ends, hmtx: width })) {
      this.tables.set(name, Buffer.concat([this.table(name), more]));
    }
    this.glyphs.set(char.codePointAt(0)!, glyph);
  }

  /** The same list may stand there in several ways. */
  private readCharacters() {
    const cmap = this.table('cmap');
    const lists = Array.from({ length: cmap.readUInt16BE(2) }, (_, i) => cmap.readUInt32BE(8 + 8 * i));
    const withKind = (kind: number) => lists.find((at) => cmap.readUInt16BE(at) === kind);
    const [plain, short] = [withKind(12), withKind(4)];
    if (plain) this.readPlain(cmap, plain);
    else if (short) this.readShort(cmap, short);
    else throw new Error('The font lists its characters in another way');
  }

  /** Rows of characters whose numbers follow each other, like those of their glyphs. */
  private readPlain(cmap: Buffer, from: number) {
    for (let row = 0; row < cmap.readUInt32BE(from + 12); row++) {
      const [first, last, glyph] = [16, 20, 24].map((place) => cmap.readUInt32BE(from + place + 12 * row));
      for (let code = first; code <= last; code++) this.glyphs.set(code, glyph + code - first);
    }
  }

  /** The numbers of their glyphs may stand in a list of their own. */
  private readShort(cmap: Buffer, from: number) {
    const size = cmap.readUInt16BE(from + 6);
    const rows = size / 2;
    const field = (number: number, row: number) => from + 14 + number * size + (number ? 2 : 0) + 2 * row;
    for (let row = 0; row < rows; row++) {
      const [last, first, shift, list] = [0, 1, 2, 3].map((number) => cmap.readUInt16BE(field(number, row)));
      for (let code = first; code <= last && code < 0xffff; code++) {
        const listed = list && cmap.readUInt16BE(field(3, row) + list + 2 * (code - first));
        const glyph = list ? listed && (listed + shift) & 0xffff : (code + shift) & 0xffff;
        if (glyph) this.glyphs.set(code, glyph);
      }
    }
  }

  private writeCharacters() {
    const all = [...this.glyphs].sort(([one], [other]) => one - other);
    const cmap = Buffer.alloc(28 + 12 * all.length);
    // One list for all of Unicode: each character with its glyph.
    const head = [1, (3 << 16) | 10, 12, 12 << 16, 16 + 12 * all.length, 0, all.length];
    const places = [0, 4, 8, 12, 16, 20, 24];
    places.forEach((place, i) => {
      cmap.writeUInt32BE(head[i], place);
    });
    all.forEach(([code, glyph], i) => {
      [code, code, glyph].forEach((value, n) => {
        cmap.writeUInt32BE(value, 28 + 12 * i + 4 * n);
      });
    });
    return cmap;
  }

  /** The font with all that was drawn. */
  file(): Buffer {
    // Browsers want to be told that glyphs have no names. There are not enough of them any more.
    const post = Buffer.from(this.table('post').subarray(0, 32));
    post.writeUInt32BE(0x30000);
    return fileOf(new Map(this.tables).set('post', post).set('cmap', this.writeCharacters()));
  }
}
