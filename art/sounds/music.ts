// Endless tunes on five tones: a zither that carries, a flute that sings, and drums where there is a fight.
import { dice } from '../svg';
import { major, minor, pitch, RATE, Track, tone } from './synth';

interface Mood {
  beats: number;
  bars: number;
  scale: readonly number[];
  /** Lowest notes of the bars, as steps of the scale. */
  ground: readonly number[];
  /** How often the flute rests. */
  calm: number;
  drums: boolean;
}

const moods = {
  city: { beats: 84, bars: 16, scale: major, ground: [0, 3, 4, 2], calm: 0.3, drums: false },
  login: { beats: 66, bars: 12, scale: minor, ground: [0, 4, 3, 0], calm: 0.42, drums: false },
  battle: { beats: 132, bars: 24, scale: minor, ground: [0, 0, 3, 4], calm: 0.25, drums: true },
} as const satisfies Record<string, Mood>;

type Note = readonly [beat: number, length: number, step: number];

/** A phrase of four bars that wanders by small steps and comes to rest. */
function phrase(next: () => number, home: number, calm: number): Note[] {
  const notes: Note[] = [];
  const rhythms = [
    [2, 1, 1],
    [1.5, 0.5, 2],
    [1, 1, 2],
    [3, 1],
  ];
  let step = home + 2;
  for (let bar = 0; bar < 4; bar++) {
    if (bar === 3) {
      notes.push([12, 3.5, next() < 0.6 ? home : home + 3]);
      break;
    }
    let beat = bar * 4;
    for (const length of rhythms[Math.floor(next() * rhythms.length)]) {
      if (next() > calm * 0.6) notes.push([beat, length, step]);
      beat += length;
      const leap = next() < 0.2 ? 2 : 1;
      step += next() < 0.5 + (home + 2 - step) * 0.16 ? leap : -leap;
    }
  }
  return notes;
}

export function music(name: string): Float32Array {
  const mood = moods[name as keyof typeof moods] ?? moods.city;
  const { beats, bars, scale, ground, calm, drums } = mood;
  const next = dice(`music ${name}`);
  const beat = 60 / beats;
  const track = new Track(bars * 4 * beat);
  const loop = track.samples.length / RATE;
  // What rings on at the end is heard at the beginning.
  const tail = new Track(loop + 3);
  const human = () => (next() - 0.5) * 0.014;

  for (let bar = 0; bar < bars; bar++) {
    const root = ground[bar % ground.length];
    const figure = drums ? [0, 5, 2, 5, 7, 5, 2, 5] : [0, 2, 5, 7, 9, 7, 5, 2];
    figure.forEach((step, i) => {
      if (!drums && i && next() < 0.16) return;
      const at = (bar * 4 + i / 2) * beat + Math.max(0, human());
      tail.pluck(at, tone(root + step, scale), (i % 4 ? 0.13 : 0.2) * (0.85 + next() * 0.3), drums ? 0.7 : 2.2);
    });
    tail.pluck(bar * 4 * beat, tone(root - 5, scale), 0.26, 2.6);
    if (!drums) continue;
    for (const [at, low, gain] of [
      [0, 58, 0.7],
      [1.5, 64, 0.36],
      [2, 58, 0.56],
      [3, 76, 0.34],
      [3.5, 76, 0.42],
    ]) {
      tail.drum((bar * 4 + at) * beat, low, gain, 0.42);
    }
    if (bar % 8 === 0) tail.gong(bar * 4 * beat, pitch(-5), 0.2, 2.8);
  }

  // Two thoughts: the first, again, the second, and home.
  const home = drums ? 5 : 10;
  const first = phrase(next, home, calm);
  const second = phrase(next, home + 1, calm);
  for (let part = 0; part * 4 < bars; part++) {
    const notes = part % 4 === 2 ? second : first;
    const sung = !drums && part % 4 === 1;
    for (const [at, length, step] of notes) {
      const start = (part * 16 + at) * beat + Math.max(0, human());
      const frequency = tone(step, scale);
      if (sung) tail.pluck(start, frequency, 0.24, 1.8);
      else
        tail.breath(start, frequency, length * beat * 0.96, drums ? 0.1 : 0.085, {
          from: frequency * 0.97,
          reed: drums ? 0.26 : 0.06,
          air: 0.05,
        });
    }
  }
  for (let i = 0; i < tail.samples.length; i++) track.samples[i % track.samples.length] += tail.samples[i];
  return track.room(drums ? 0.12 : 0.24, true).upTo(0.7);
}
