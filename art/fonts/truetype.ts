// As much of a TrueType file as it takes to look at its characters and to give it others.

import { type Contour, readGlyph, readPieces, writeGlyph } from './glyph';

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

export class TrueType {
  private readonly tables: Tables;
  /** The number of the glyph for each character. */
  private readonly glyphs = new Map<number, number>();

  constructor(file: Buffer) {
    this.tables = tablesOf(file);
    this.readCharacters();
  }

  table(name: string) {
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
    return this.linesOf(glyph);
  }

  private linesOf(glyph: number): Contour[] {
    const loca = this.table('loca');
    const data = this.table('glyf').subarray(loca.readUInt32BE(4 * glyph), loca.readUInt32BE(4 * glyph + 4));
    return (
      readGlyph(data) ??
      readPieces(data).flatMap(({ glyph: piece, place: [a, b, c, d, right, up] }) =>
        this.linesOf(piece).map((contour) =>
          contour.map(({ x, y, isOn }) => ({ x: a * x + c * y + right, y: b * x + d * y + up, isOn })),
        ),
      )
    );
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
