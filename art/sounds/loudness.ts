// How loud sounds are for ears, as broadcasters reckon it: deep tones count for less, high ones for more.

/** A filter of the second order, from its gain in dB, its frequency and its quality. */
type Filter = (samples: Float32Array, rate: number) => Float32Array;

const filter =
  (coefficients: (warp: number) => readonly [number, number, number, number, number], frequency: number): Filter =>
  (samples, rate) => {
    const [b0, b1, b2, a1, a2] = coefficients(Math.tan((Math.PI * frequency) / rate));
    let x1 = 0;
    let x2 = 0;
    let y1 = 0;
    let y2 = 0;
    return samples.map((x) => {
      const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
      [x2, x1, y2, y1] = [x1, x, y1, y];
      return y;
    });
  };

/** The head lifts what is high by 4 dB. */
const head = filter((k) => {
  const q = 0.7071752;
  const high = 10 ** (3.99984 / 20);
  const band = high ** 0.4996667;
  const a0 = 1 + k / q + k * k;
  return [
    (high + (band * k) / q + k * k) / a0,
    (2 * (k * k - high)) / a0,
    (high - (band * k) / q + k * k) / a0,
    (2 * (k * k - 1)) / a0,
    (1 - k / q + k * k) / a0,
  ];
}, 1681.9745);

/** Ears hardly hear what is deep. */
const ear = filter((k) => {
  const q = 0.500327;
  const a0 = 1 + k / q + k * k;
  return [1, -2, 1, (2 * (k * k - 1)) / a0, (1 - k / q + k * k) / a0];
}, 38.13547);

/** Seconds in which ears gather what they hear. */
const MOMENT = 0.4;

/** The loudest moment, in LUFS. */
export function loudness(samples: Float32Array, rate: number): number {
  const heard = ear(head(samples, rate), rate);
  const moment = Math.round(MOMENT * rate);
  let power = 0;
  let most = 0;
  for (let i = 0; i < heard.length; i++) {
    power += heard[i] ** 2;
    if (i >= moment) power -= heard[i - moment] ** 2;
    most = Math.max(most, power);
  }
  return -0.691 + 10 * Math.log10(most / moment);
}
