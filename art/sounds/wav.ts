/** Samples of one channel as they are, 16 bits each. */
export function wav(samples: Float32Array, rate: number): Uint8Array {
  const view = new DataView(new ArrayBuffer(44 + samples.length * 2));
  const text = (at: number, word: string) => {
    for (let i = 0; i < 4; i++) view.setUint8(at + i, word.charCodeAt(i));
  };
  text(0, 'RIFF');
  // Counts what follows this field: the whole file less its first 8 bytes.
  view.setUint32(4, 36 + samples.length * 2, true);
  text(8, 'WAVE');
  text(12, 'fmt ');
  view.setUint32(16, 16, true);
  // 1 stands for plain samples, not compressed.
  view.setUint16(20, 1, true);
  view.setUint16(22, 1, true);
  view.setUint32(24, rate, true);
  view.setUint32(28, rate * 2, true);
  view.setUint16(32, 2, true);
  view.setUint16(34, 16, true);
  text(36, 'data');
  view.setUint32(40, samples.length * 2, true);
  samples.forEach((value, i) => {
    // Samples must lie within -1 and 1: setInt16 wraps instead of clipping, so 1.1 would become
    // 36044 and be stored as -29492.
    view.setInt16(44 + i * 2, Math.round(value * 32767), true);
  });
  return new Uint8Array(view.buffer);
}
