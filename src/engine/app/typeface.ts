// Phones take a typeface as one plain file. Ours come in parts, and are put together there.

/** What the parts of a typeface have in common, by the names of its tables. */
export const SHARED = ['OS/2', 'head', 'hhea', 'maxp', 'post'] as const;

/** Lines are a little less exact than they were drawn, which nobody sees: they end on a grid as fine as this. */
export const GRID = 8;
/** So far below zero it begins. It has 256 places each way. */
export const GRID_START = -64;

/**
 * A part, as the workshop writes it: how long the shared tables are, and how many characters follow; those tables; then of
 * all characters their numbers, their widths, and how many lines they have; of all lines how many points; and of all points
 * whether they are on the line, the steps to the right, and those upwards. What is alike packs best side by side.
 */
export interface Part {
  shared: readonly Uint8Array[];
  letters: readonly Letter[];
}
interface Letter {
  code: number;
  width: number;
  lines: Uint8Array;
}

const sum = (numbers: Iterable<number>) => {
  let all = 0;
  for (const one of numbers) all += one;
  return all;
};

export function partOf(file: ArrayBuffer): Part {
  let at = 0;
  const take = (size: number) => {
    at += size;
    return new Uint8Array(file, at - size, size);
  };
  const words = (count: number) => {
    const bytes = take(2 * count);
    return Array.from({ length: count }, (_, i) => (bytes[2 * i] << 8) | bytes[2 * i + 1]);
  };
  const sizes = words(SHARED.length);
  const [count] = words(1);
  const shared = sizes.map(take);
  const codes = words(2 * count);
  const widths = words(count);
  const lineCounts = take(count);
  const lengths = words(sum(lineCounts));
  const points = sum(lengths);
  const isOn = take(points);
  const [xs, ys] = [placesOf(take(points)), placesOf(take(points))];
  const letters: Letter[] = [];
  let [line, from] = [0, 0];
  for (let i = 0; i < count; i++) {
    const ends: number[] = [];
    let to = from;
    for (let left = lineCounts[i]; left > 0; left--) {
      to += lengths[line++];
      ends.push(to - from - 1);
    }
    const lines = glyphOf(ends, isOn.subarray(from, to), xs.subarray(from, to), ys.subarray(from, to));
    letters.push({ code: codes[2 * i] * 0x10000 + codes[2 * i + 1], width: widths[i], lines });
    from = to;
  }
  return { shared, letters };
}

function placesOf(steps: Uint8Array) {
  const places = new Int16Array(steps.length);
  let place = 0;
  for (let i = 0; i < steps.length; i++) {
    place = (place + steps[i]) & 255;
    places[i] = GRID * (GRID_START + place);
  }
  return places;
}

/** Bits of a point: steps of one byte, and what they say without or with such a step. */
export const SHORT = { x: 2, y: 4 };
export const SAME = { x: 16, y: 32 };

/** The lines of a character as TrueType writes them down: where each ends, and all their points. Phones make thousands. */
export function glyphOf(
  ends: readonly number[],
  isOn: ArrayLike<number>,
  xs: ArrayLike<number>,
  ys: ArrayLike<number>,
): Uint8Array {
  // Blanks have none.
  if (!ends.length) return new Uint8Array();
  const flags = 12 + 2 * ends.length;
  const bytes = new Uint8Array(flags + 5 * isOn.length + 3);
  const view = new DataView(bytes.buffer);
  let at = flags + isOn.length;
  const write = (places: ArrayLike<number>, axis: 'x' | 'y') => {
    let [last, low, high] = [0, places[0], places[0]];
    for (let i = 0; i < places.length; i++) {
      const place = places[i];
      const step = place - last;
      last = place;
      if (place < low) low = place;
      if (place > high) high = place;
      if (step > -256 && step < 256) {
        // No step at all takes nothing.
        if (step) bytes[at++] = Math.abs(step);
        bytes[flags + i] |= (step ? SHORT[axis] : 0) | (step < 0 ? 0 : SAME[axis]);
      } else {
        view.setInt16(at, step);
        at += 2;
      }
    }
    return [low, high];
  };
  bytes.set(isOn, flags);
  const [left, right] = write(xs, 'x');
  const [bottom, top] = write(ys, 'y');
  [ends.length, left, bottom, right, top, ...ends].forEach((value, i) => {
    view.setInt16(2 * i, value);
  });
  return bytes.slice(0, Math.ceil(at / 4) * 4);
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
export function typefaceOf(parts: readonly Part[], name: string): ArrayBuffer {
  const letters = [MISSING, ...parts.flatMap((part) => part.letters).sort((a, b) => a.code - b.code)];
  const count = letters.length;
  const size = sum(letters.map(({ lines }) => lines.length));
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
