const HEAD = 12;
const CHUNK = 8;
/** Of the chunk that says what else is in the file. */
const PROFILE_FLAG = 0x20;

/** A WebP without its colour profile, which only says what holds without one. Small pictures are hardly larger than that. */
export function withoutProfile(file: Uint8Array): Uint8Array {
  const bytes = Buffer.from(file);
  const parts = [bytes.subarray(0, HEAD)];
  for (let at = HEAD; at < bytes.length; ) {
    const name = bytes.toString('latin1', at, at + 4);
    const size = bytes.readUInt32LE(at + 4);
    const end = at + CHUNK + size + (size % 2);
    if (name === 'VP8X') bytes[at + CHUNK] &= ~PROFILE_FLAG;
    if (name !== 'ICCP') parts.push(bytes.subarray(at, end));
    at = end;
  }
  const lean = Buffer.concat(parts);
  lean.writeUInt32LE(lean.length - CHUNK, 4);
  return lean;
}
