// As much of a TrueType file as it takes to look at its characters and to give it others.

import { type Contour, readGlyph, writeGlyph } from './glyph';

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

/** Lines that are a little less exact take much less room when they are packed, and nobody sees the difference. */
const GRID = 8;
const onGrid = (contours: readonly Contour[]) =>
  contours.map((contour) =>
    contour.map(({ x, y, isOn }) => ({ x: GRID * Math.round(x / GRID), y: GRID * Math.round(y / GRID), isOn })),
  );

/** The same font on a coarser grid. */
export function lighter(file: Buffer): Buffer {
  const tables = tablesOf(file);
  const [head, loca, glyf] = ['head', 'loca', 'glyf'].map((name) => Buffer.from(tables.get(name)!));
  const isLong = head.readUInt16BE(50) === 1;
  const placeOf = (glyph: number) => (isLong ? loca.readUInt32BE(4 * glyph) : 2 * loca.readUInt16BE(2 * glyph));
  const count = loca.length / (isLong ? 4 : 2) - 1;
  const glyphs = Array.from({ length: count }, (_, i) => {
    const data = glyf.subarray(placeOf(i), placeOf(i + 1));
    const contours = data.length ? readGlyph(data) : undefined;
    return contours ? writeGlyph(onGrid(contours)) : data;
  });
  const places = Buffer.alloc(4 * (count + 1));
  let end = 0;
  glyphs.forEach((glyph, i) => {
    end += glyph.length;
    places.writeUInt32BE(end, 4 * (i + 1));
  });
  head.writeUInt16BE(1, 50);
  return fileOf(tables.set('head', head).set('loca', places).set('glyf', Buffer.concat(glyphs)));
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
    const contours = readGlyph(data);
    if (!contours) throw new Error(`${char} is put together from others`);
    return contours;
  }

  /** A new character, or another look for one that is there. It is as wide as all Chinese ones. */
  draw(char: string, contours: readonly Contour[], advance: number) {
    const data = writeGlyph(contours);
    const maxp = Buffer.from(this.table('maxp'));
    const hhea = Buffer.from(this.table('hhea'));
    const loca = this.table('loca');
    const glyph = maxp.readUInt16BE(4);
    const width = Buffer.alloc(4);
    width.writeUInt16BE(advance);
    // Where its first line begins.
    width.writeInt16BE(data.readInt16BE(2), 2);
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
