// Instruments that write into a track. Everything is mono and soft at its edges.
import { dice, range } from '../svg';

export const RATE = 22050;

/** Semitones above a low D to a frequency. */
export const pitch = (semitones: number) => 146.83 * 2 ** (semitones / 12);
/** The five tones, over as many octaves as one likes: step 5 is an octave above step 0. */
export const tone = (step: number, scale: readonly number[] = major) =>
  pitch(scale[((step % 5) + 5) % 5] + 12 * Math.floor(step / 5));
export const major = [0, 2, 4, 7, 9];
export const minor = [0, 3, 5, 7, 10];

/** Above this nothing sings: there is little room left below half the rate. */
const HIGHEST = 8500;

export interface Tone {
  /** Its frequency after so many seconds. */
  pitch: (seconds: number) => number;
  /** How loud each harmonic is, from the lowest on. */
  harmonics: readonly number[];
  /** In how many seconds each of them has almost gone. Without these they last. */
  fades?: readonly number[];
  /** How loud the whole is, by the seconds and by the share that has passed. */
  swell: (seconds: number, share: number) => number;
  /** How much air is in it. */
  air?: number;
}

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

  /** Harmonics above one pitch, which may move. */
  sing(at: number, seconds: number, { pitch, harmonics, fades = [], swell, air = 0 }: Tone) {
    const { samples } = this;
    const start = Math.round(at * RATE);
    const length = Math.min(Math.round(seconds * RATE), samples.length - start);
    const loud = harmonics.filter((_, i) => (i + 1) * pitch(0) < HIGHEST);
    const keep = loud.map((_, i) => (fades[i] ? 0.001 ** (1 / (fades[i] * RATE)) : 1));
    const next = dice(`${pitch(0)} ${at}`);
    let phase = 0;
    let wind = 0;
    for (let i = 0; i < length; i++) {
      const t = i / RATE;
      phase += (pitch(t) * 2 * Math.PI) / RATE;
      // Each harmonic follows from the two below it.
      const twice = 2 * Math.cos(phase);
      let below = 0;
      let here = Math.sin(phase);
      let wave = 0;
      for (let n = 0; n < loud.length; n++) {
        wave += here * loud[n];
        loud[n] *= keep[n];
        const above = twice * here - below;
        below = here;
        here = above;
      }
      if (air) {
        wind += (next() * 2 - 1 - wind) * 0.35;
        wave += wind * air;
      }
      samples[start + i] += wave * swell(t, i / length);
      while (loud.length && loud[loud.length - 1] < 1e-5) loud.pop();
    }
  }

  /** A string of the zither. */
  pluck(at: number, frequency: number, gain = 0.3, seconds = 1.6) {
    this.string(at, frequency, { gain, seconds });
  }

  /**
   * Any string that is plucked: close to its end it sounds bright. A bend begins below the pitch and reaches it, as a
   * hand does that presses the string behind the bridge.
   */
  string(at: number, frequency: number, { gain = 0.3, seconds = 1.6, place = 0.14, bright = 0.9, bend = 0 } = {}) {
    const harmonics = range(16).map(
      (i) => (gain * Math.abs(Math.sin((i + 1) * Math.PI * place))) / (i + 1) ** (2 - bright),
    );
    const whole = Math.hypot(...harmonics) / gain;
    this.sing(at, seconds, {
      pitch: (t) => frequency * (1 - bend * Math.exp(-t * 14) + 0.0025 * Math.sin(t * 34) * Math.min(1, t)),
      harmonics: harmonics.map((one) => one / whole),
      fades: range(16).map((i) => seconds / (0.8 + 0.2 * i + 0.012 * i * i)),
      swell: (t, share) => Math.min(1, t * 600) * Math.min(1, (1 - share) * 12),
    });
    this.noise(at, 0.016, gain * 0.24, 3200, 1600);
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

  /** A voice, or what sounds like one: a held tone that leans into its pitch and trembles a little. */
  breath(
    at: number,
    frequency: number,
    seconds: number,
    gain = 0.16,
    { from = frequency, reed = 0.12, air = 0.03 } = {},
  ) {
    this.sing(at, seconds, {
      pitch: (t) =>
        (from + (frequency - from) * Math.min(1, t / 0.07)) *
        (1 + Math.sin(2 * Math.PI * 5.1 * t) * 0.0045 * Math.min(1, t / 0.4)),
      harmonics: [1, 0.24 + reed, reed, reed * 0.5],
      swell: (t, share) => gain * Math.min(1, t / 0.06) * Math.min(1, (1 - share) / 0.22) * (1 - share * 0.25),
      air: air * 6,
    });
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

  /** Thin metal: the highest that there is, dying away. */
  hiss(at: number, seconds: number, gain: number) {
    const { samples } = this;
    const next = dice(`hiss ${at}`);
    const start = Math.round(at * RATE);
    const end = Math.min(samples.length, start + seconds * RATE);
    let before = 0;
    for (let i = start; i < end; i++) {
      const now = next() * 2 - 1;
      samples[i] += (now - before) * gain * 0.001 ** ((i - start) / RATE / seconds);
      before = now;
    }
  }

  /** The room around it. */
  room(wet = 0.2): this {
    const { samples } = this;
    const echoes = new Float32Array(samples.length);
    for (const [delay, keep] of [
      [0.0297, 0.78],
      [0.0371, 0.76],
      [0.0411, 0.74],
      [0.0437, 0.72],
    ]) {
      const line = new Float32Array(Math.round(delay * RATE));
      let soft = 0;
      for (let i = 0; i < samples.length; i++) {
        const echo = line[i % line.length];
        soft += (echo - soft) * 0.6;
        line[i % line.length] = samples[i] + soft * keep;
        echoes[i] += echo * 0.5;
      }
    }
    // Walls are uneven: each echo comes back as many.
    for (const delay of [0.005, 0.0017]) {
      const line = new Float32Array(Math.round(delay * RATE));
      for (let i = 0; i < echoes.length; i++) {
        const into = echoes[i] + line[i % line.length] * 0.6;
        echoes[i] = line[i % line.length] - into * 0.6;
        line[i % line.length] = into;
      }
    }
    for (let i = 0; i < samples.length; i++) samples[i] += echoes[i] * wet;
    // A short sound that is cut off would click.
    const last = Math.min(samples.length, 0.02 * RATE);
    for (let i = 1; i <= last; i++) samples[samples.length - i] *= (i - 1) / last;
    return this;
  }

  /** As loud as it can be up to `peak`. */
  upTo(peak: number): Float32Array {
    const loudest = this.samples.reduce((most, value) => Math.max(most, Math.abs(value)), 0.0001);
    return this.samples.map((value) => (value * peak) / loudest);
  }
}
