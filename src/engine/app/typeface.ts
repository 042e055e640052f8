// Phones take a typeface as one plain file. Ours come in parts, and are put together there.

/** What the parts of a typeface have in common, by the names of its tables. */
export const SHARED = ['OS/2', 'head', 'hhea', 'maxp', 'post'] as const;

/**
 * A part, as the workshop writes it: how long the shared tables are, and how many characters follow; those tables; then of
 * all characters their numbers, their widths and the sizes of their lines, and the lines themselves.
 */
interface Part {
  shared: readonly Uint8Array[];
  letters: readonly Letter[];
}
interface Letter {
  code: number;
  width: number;
  lines: Uint8Array;
}

function partOf(file: ArrayBuffer): Part {
  const view = new DataView(file);
  let at = 2 * SHARED.length + 2;
  const take = (size: number) => {
    at += size;
    return new Uint8Array(file, at - size, size);
  };
  const shared = SHARED.map((_, i) => take(view.getUint16(2 * i)));
  const count = view.getUint16(2 * SHARED.length);
  const [codes, widths, sizes] = [at, at + 4 * count, at + 6 * count];
  at += 8 * count;
  const letters = Array.from({ length: count }, (_, i) => ({
    code: view.getUint32(codes + 4 * i),
    width: view.getUint16(widths + 2 * i),
    lines: take(view.getUint16(sizes + 2 * i)),
  }));
  return { shared, letters };
}

function made(size: number, write: (view: DataView, bytes: Uint8Array) => void): Uint8Array {
  const bytes = new Uint8Array(size);
  write(new DataView(bytes.buffer), bytes);
  return bytes;
}

/** For characters that are not there. */
const MISSING: Letter = { code: 0, width: 1000, lines: new Uint8Array() };
const LONG_PLACES = 1;

/** A whole typeface of these parts, under a name that no other has. */
export function typefaceOf(files: readonly ArrayBuffer[], name: string): ArrayBuffer {
  const parts = files.map(partOf);
  const letters = [MISSING, ...parts.flatMap((part) => part.letters).sort((a, b) => a.code - b.code)];
  const count = letters.length;
  const size = letters.reduce((sum, { lines }) => sum + lines.length, 0);
  const [system, head, across, most, post] = parts[0].shared.map((table) => table.slice());
  new DataView(head.buffer).setInt16(50, LONG_PLACES);
  new DataView(across.buffer).setUint16(34, count);
  const limits = new DataView(most.buffer);
  for (const { shared } of parts) {
    const [, , , own] = shared;
    const view = new DataView(own.buffer, own.byteOffset);
    for (let at = 6; at < own.length; at += 2) limits.setUint16(at, Math.max(limits.getUint16(at), view.getUint16(at)));
  }
  limits.setUint16(4, count);
  // Glyphs have no names.
  new DataView(post.buffer).setUint32(0, 0x30000);

  const places = made(4 * count + 4, () => {});
  const widths = made(4 * count, () => {});
  const lines = made(size, (_, bytes) => {
    const [ends, measures] = [new DataView(places.buffer), new DataView(widths.buffer)];
    let end = 0;
    letters.forEach((letter, i) => {
      bytes.set(letter.lines, end);
      const own = new DataView(letter.lines.buffer, letter.lines.byteOffset);
      measures.setUint16(4 * i, letter.width);
      // Where its lines begin on the left.
      if (letter.lines.length) measures.setInt16(4 * i + 2, own.getInt16(2));
      end += letter.lines.length;
      ends.setUint32(4 * i + 4, end);
    });
  });
  return fileOf({
    'OS/2': system,
    cmap: charactersOf(letters),
    glyf: lines,
    head,
    hhea: across,
    hmtx: widths,
    loca: places,
    maxp: most,
    name: namesOf(name),
    post,
  });
}

/** Each character with its glyph, in one list for all of Unicode. */
const charactersOf = (letters: readonly Letter[]) =>
  made(28 + 12 * (letters.length - 1), (view, { length }) => {
    [1, (3 << 16) | 10, 12, 12 << 16, length - 12, 0, letters.length - 1].forEach((value, i) => {
      view.setUint32(4 * i, value);
    });
    letters.slice(1).forEach(({ code }, i) => {
      [code, code, i + 1].forEach((value, n) => {
        view.setUint32(28 + 12 * i + 4 * n, value);
      });
    });
  });

/** The family, the full name, and one without blanks, as Windows wants it in English: everybody reads that. */
function namesOf(name: string) {
  const kinds = [1, 4, 6];
  const head = 6 + 12 * kinds.length;
  return made(head + 2 * name.length, (view) => {
    [0, kinds.length, head].forEach((value, i) => {
      view.setUint16(2 * i, value);
    });
    kinds.forEach((kind, i) => {
      [3, 1, 0x409, kind, 2 * name.length, 0].forEach((value, n) => {
        view.setUint16(6 + 12 * i + 2 * n, value);
      });
    });
    Array.from(name).forEach((char, i) => {
      view.setUint16(head + 2 * i, char.charCodeAt(0));
    });
  });
}

/** In the order of their names. */
function fileOf(tables: Readonly<Record<string, Uint8Array>>): ArrayBuffer {
  const names = Object.keys(tables);
  const whole = (size: number) => Math.ceil(size / 4) * 4;
  const head = 12 + 16 * names.length;
  const size = names.reduce((sum, name) => sum + whole(tables[name].length), head);
  const file = made(size, (view, bytes) => {
    view.setUint32(0, 0x10000);
    const power = Math.floor(Math.log2(names.length));
    [names.length, 16 * 2 ** power, power, 16 * (names.length - 2 ** power)].forEach((value, i) => {
      view.setUint16(4 + 2 * i, value);
    });
    let at = head;
    names.forEach((name, i) => {
      const table = tables[name];
      bytes.set(table, at);
      let sum = 0;
      for (let place = at; place < at + table.length; place += 4) sum = (sum + view.getUint32(place)) >>> 0;
      Array.from(name).forEach((char, n) => {
        view.setUint8(12 + 16 * i + n, char.charCodeAt(0));
      });
      [sum, at, table.length].forEach((value, n) => {
        view.setUint32(16 + 16 * i + 4 * n, value);
      });
      at += whole(table.length);
    });
  });
  return file.buffer as ArrayBuffer;
}
