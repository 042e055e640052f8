const TURNS = [7, 12, 17, 22, 5, 9, 14, 20, 4, 11, 16, 23, 6, 10, 15, 21];
const SINES = Int32Array.from({ length: 64 }, (_, i) => Math.floor(Math.abs(Math.sin(i + 1)) * 2 ** 32));

/** The MD5 sum of a text's UTF-8 bytes, in lower-case hex. For services that ask for it; it protects nothing. */
export function md5(text: string): string {
  const words = padded(new TextEncoder().encode(text));
  const sum = Int32Array.of(0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476);
  for (let block = 0; block < words.length; block += 16) mix(sum, words, block);
  const bytes = new DataView(new ArrayBuffer(16));
  sum.forEach((word, i) => {
    bytes.setInt32(i * 4, word, true);
  });
  return Array.from(new Uint8Array(bytes.buffer), (byte) => byte.toString(16).padStart(2, '0')).join('');
}

/** The bytes as little-endian words, closed by one bit and their number, in whole blocks of 16. */
function padded(bytes: Uint8Array): Int32Array {
  const words = new Int32Array(((bytes.length + 8) >> 6) * 16 + 16);
  for (let i = 0; i <= bytes.length; i++) words[i >> 2] |= (i < bytes.length ? bytes[i] : 0x80) << ((i % 4) * 8);
  words[words.length - 2] = bytes.length << 3;
  words[words.length - 1] = bytes.length >>> 29;
  return words;
}

function mix(sum: Int32Array, words: Int32Array, block: number) {
  let [a, b, c, d] = sum;
  for (let i = 0; i < 64; i++) {
    const round = i >> 4;
    let value: number;
    let word: number;
    if (round === 0) {
      value = (b & c) | (~b & d);
      word = i;
    } else if (round === 1) {
      value = (d & b) | (~d & c);
      word = i * 5 + 1;
    } else if (round === 2) {
      value = b ^ c ^ d;
      word = i * 3 + 5;
    } else {
      value = c ^ (b | ~d);
      word = i * 7;
    }
    value = (value + a + SINES[i] + words[block + (word % 16)]) | 0;
    const turn = TURNS[round * 4 + (i % 4)];
    a = d;
    d = c;
    c = b;
    b = (b + ((value << turn) | (value >>> (32 - turn)))) | 0;
  }
  sum[0] += a;
  sum[1] += b;
  sum[2] += c;
  sum[3] += d;
}
