// Texts as bytes, for apps that have no means of their own.

/** Few enough to be handed over as arguments. */
const PIECE = 4096;
const UNKNOWN = 0xfffd;

export function decodeText(source: ArrayBuffer | Uint8Array): string {
  const bytes = source instanceof Uint8Array ? source : new Uint8Array(source);
  const codes: number[] = [];
  let text = '';
  for (let at = 0; at < bytes.length; ) {
    const first = bytes[at++];
    // How many more bytes belong to the sign, and which bits of the first one do.
    const more = first < 0xc0 ? 0 : first < 0xe0 ? 1 : first < 0xf0 ? 2 : 3;
    let code = more ? first & (0x3f >> more) : first < 0x80 ? first : UNKNOWN;
    for (let left = more; left; left--) {
      if ((bytes[at] & 0xc0) !== 0x80) {
        code = UNKNOWN;
        break;
      }
      code = (code << 6) | (bytes[at++] & 0x3f);
    }
    if (code > 0xffff) codes.push(0xd7c0 + (code >> 10), 0xdc00 + (code & 0x3ff));
    else codes.push(code);
    if (codes.length >= PIECE) text += String.fromCharCode(...codes.splice(0));
  }
  return text + String.fromCharCode(...codes);
}

export function encodeText(text: string): Uint8Array {
  const bytes: number[] = [];
  for (const sign of text) {
    const code = sign.codePointAt(0)!;
    if (code < 0x80) bytes.push(code);
    else {
      const more = code < 0x800 ? 1 : code < 0x10000 ? 2 : 3;
      bytes.push(((0xff00 >> (more + 1)) & 0xff) | (code >> (6 * more)));
      for (let left = more - 1; left >= 0; left--) bytes.push(0x80 | ((code >> (6 * left)) & 0x3f));
    }
  }
  return new Uint8Array(bytes);
}
