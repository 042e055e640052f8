// Bytes as text, for apps that send nothing else.

const SIGNS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
const values = new Uint8Array(128);
for (let i = 0; i < SIGNS.length; i++) values[SIGNS.charCodeAt(i)] = i;

export function base64Of(data: ArrayBuffer): string {
  const bytes = new Uint8Array(data);
  let text = '';
  for (let at = 0; at < bytes.length; at += 3) {
    const [first, second = 0, third = 0] = bytes.subarray(at, at + 3);
    const bits = (first << 16) | (second << 8) | third;
    text += SIGNS[bits >> 18] + SIGNS[(bits >> 12) & 63] + SIGNS[(bits >> 6) & 63] + SIGNS[bits & 63];
  }
  const missing = (3 - (bytes.length % 3)) % 3;
  return text.slice(0, text.length - missing) + '=='.slice(0, missing);
}

export function bytesIn(text: string): ArrayBuffer {
  const signs = text.replace(/=+$/, '');
  const bytes = new Uint8Array(Math.floor((signs.length * 3) / 4));
  let bits = 0;
  for (let i = 0, at = 0; i < signs.length; i++) {
    bits = (bits << 6) | values[signs.charCodeAt(i)];
    // Each but the first of four completes a byte.
    if (i % 4) bytes[at++] = bits >> (6 - 2 * (i % 4));
  }
  return bytes.buffer;
}
