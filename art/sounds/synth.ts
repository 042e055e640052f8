// Instruments that write into a track. Everything is mono and soft at its edges.
import { dice } from '../svg';

export const RATE = 22050;

/** Semitones above a low D to a frequency. */
export const pitch = (semitones: number) => 146.83 * 2 ** (semitones / 12);
/** The five tones, over as many octaves as one likes: step 5 is an octave above step 0. */
export const tone = (step: number, scale: readonly number[] = major) =>
  pitch(scale[((step % 5) + 5) % 5] + 12 * Math.floor(step / 5));
export const major = [0, 2, 4, 7, 9];
export const minor = [0, 3, 5, 7, 10];

export class Track {
  readonly samples: Float32Array;

  constructor(seconds: number) {
    this.samples = new Float32Array(Math.ceil(seconds * RATE));
  }

  /** A sum of dying partials: [share of the frequency, loudness, seconds until it has almost gone]. */
  partials(
    at: number,
    frequency: number,
    gain: number,
    parts: readonly (readonly [number, number, number])[],
    attack = 0.003,
  ) {
    const { samples } = this;
    const start = Math.round(at * RATE);
    for (const [ratio, loud, seconds] of parts) {
      const step = (2 * Math.PI * frequency * ratio) / RATE;
      if (step > Math.PI * 0.9) continue;
      const fade = 0.001 ** (1 / (seconds * RATE));
      const cos = Math.cos(step) * fade;
      const sin = Math.sin(step) * fade;
      let x = 0;
      let y = gain * loud;
      const end = Math.min(samples.length, start + seconds * RATE);
      const rise = attack * RATE;
      for (let i = start; i < end; i++) {
        const nextX = x * cos + y * sin;
        y = y * cos - x * sin;
        x = nextX;
        samples[i] += i - start < rise ? (x * (i - start)) / rise : x;
      }
    }
  }

  /** A string of the zither. */
  pluck(at: number, frequency: number, gain = 0.3, seconds = 1.6) {
    const parts = Array.from({ length: 9 }, (_, i) => {
      const n = i + 1;
      return [n * (1 + 0.0004 * n * n), 1 / n ** 1.35, seconds / (0.7 + 0.42 * n)] as const;
    });
    this.partials(at, frequency, gain, parts, 0.002);
    this.noise(at, 0.02, gain * 0.16, frequency * 5, frequency * 3);
  }

  bell(at: number, frequency: number, gain = 0.25, seconds = 1.4) {
    this.partials(at, frequency, gain, [
      [1, 1, seconds],
      [2.01, 0.42, seconds * 0.6],
      [2.76, 0.3, seconds * 0.42],
      [5.4, 0.14, seconds * 0.2],
    ]);
  }

  gong(at: number, frequency: number, gain = 0.3, seconds = 2.4) {
    const parts = [0.5, 1, 1.48, 2.09, 2.56, 3.39, 4.1, 5.3].map(
      (ratio, i) => [ratio, 0.8 / (1 + i * 0.5), seconds / (1 + i * 0.22)] as const,
    );
    this.partials(at, frequency, gain, parts, 0.02);
  }

  /** A flute or a bowed string: a held tone that leans into its pitch and trembles a little. */
  breath(
    at: number,
    frequency: number,
    seconds: number,
    gain = 0.16,
    { from = frequency, reed = 0.12, air = 0.03 } = {},
  ) {
    const { samples } = this;
    const next = dice(`${frequency} ${at}`);
    const start = Math.round(at * RATE);
    const length = Math.round(seconds * RATE);
    let phase = 0;
    let wind = 0;
    for (let i = 0; i < length && start + i < samples.length; i++) {
      const t = i / RATE;
      const share = i / length;
      const slide = Math.min(1, t / 0.07);
      const tremble = 1 + Math.sin(2 * Math.PI * 5.1 * t) * 0.0045 * Math.min(1, t / 0.4);
      phase += ((from + (frequency - from) * slide) * tremble * 2 * Math.PI) / RATE;
      wind += (next() * 2 - 1 - wind) * 0.35;
      const shape = Math.min(1, t / 0.06) * Math.min(1, (1 - share) / 0.22) * (1 - share * 0.25);
      const wave =
        Math.sin(phase) +
        Math.sin(phase * 2) * (0.24 + reed) +
        Math.sin(phase * 3) * reed +
        Math.sin(phase * 4) * reed * 0.5;
      samples[start + i] += (wave + wind * air * 6) * gain * shape;
    }
  }

  drum(at: number, frequency = 70, gain = 0.6, seconds = 0.5) {
    const { samples } = this;
    const start = Math.round(at * RATE);
    const length = Math.round(seconds * RATE);
    let phase = 0;
    for (let i = 0; i < length && start + i < samples.length; i++) {
      const t = i / RATE;
      phase += (2 * Math.PI * frequency * (1 + 1.6 * Math.exp(-t * 42))) / RATE;
      samples[start + i] += Math.sin(phase) * gain * Math.exp((-t * 6.2) / seconds) * Math.min(1, i / 40);
    }
    this.noise(at, 0.05, gain * 0.3, 900, 300);
  }

  /** Air that moves from one pitch to another: cloth, blades, wind. */
  noise(at: number, seconds: number, gain: number, from: number, to: number, swell = 0.15) {
    const { samples } = this;
    const next = dice(`noise ${from} ${to} ${seconds}`);
    const start = Math.round(at * RATE);
    const length = Math.round(seconds * RATE);
    let low = 0;
    let band = 0;
    for (let i = 0; i < length && start + i < samples.length; i++) {
      const share = i / length;
      const f = 2 * Math.sin((Math.PI * Math.min(from * (to / from) ** share, RATE / 6.5)) / RATE);
      low += f * band;
      band += f * (next() * 2 - 1 - low - 0.5 * band);
      samples[start + i] += band * gain * (share < swell ? share / swell : ((1 - share) / (1 - swell)) ** 1.6);
    }
  }

  /** The room around it. A loop's echo runs on into its beginning. */
  room(wet = 0.2, loop = false): this {
    const { samples } = this;
    const dry = samples.slice();
    for (const [delay, keep] of [
      [0.0297, 0.78],
      [0.0371, 0.76],
      [0.0411, 0.74],
      [0.0437, 0.72],
    ]) {
      const size = Math.round(delay * RATE);
      const line = new Float32Array(size);
      let soft = 0;
      // A second round lets the end of a loop be heard at its start.
      for (let round = loop ? 0 : 1; round < 2; round++) {
        for (let i = 0; i < dry.length; i++) {
          const echo = line[i % size];
          soft += (echo - soft) * 0.55;
          line[i % size] = dry[i] + soft * keep;
          if (round) samples[i] += echo * wet * 0.5;
        }
      }
    }
    // A short sound that is cut off would click.
    const last = Math.min(samples.length, 0.02 * RATE);
    if (!loop) for (let i = 1; i <= last; i++) samples[samples.length - i] *= (i - 1) / last;
    return this;
  }

  /** As loud as it can be up to `peak`. */
  upTo(peak: number): Float32Array {
    const loudest = this.samples.reduce((most, value) => Math.max(most, Math.abs(value)), 0.0001);
    return this.samples.map((value) => (value * peak) / loudest);
  }
}
