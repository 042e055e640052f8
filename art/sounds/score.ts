// Melodies as the musicians write them down: 1 2 3 5 6 are the five tones, with ' an octave higher, with , one lower.
// Each word is an eighth; "-" goes on with the tone, "0" rests, and tones in one word share its time. Bars end with "|".

export interface Note {
  /** In eighths. */
  at: number;
  length: number;
  /** On the scale of five tones: 5 is an octave above 0. */
  step: number;
}

const BAR = 8;
const tones = '12356';

/** How far up the scale a tone stands: "1" is 0, "6," is -1. */
export const stepOf = (tone: string) => tones.indexOf(tone[0]) + 5 * (tone.split("'").length - tone.split(',').length);

export function read(score: string): Note[] {
  const notes: Note[] = [];
  const bars = score.split('|').map((bar) => bar.trim().split(/\s+/));
  bars.forEach((bar, number) => {
    if (bar.length !== BAR) throw new Error(`A bar of ${bar.length} eighths: ${bar.join(' ')}`);
    bar.forEach((word, eighth) => {
      const at = number * BAR + eighth;
      const last = notes.at(-1);
      if (word === '-') {
        if (last) last.length = at + 1 - last.at;
        return;
      }
      const sung = word.match(/\d[',]*/g) ?? [];
      sung.forEach((tone, i) => {
        if (tone !== '0') notes.push({ at: at + i / sung.length, length: 1 / sung.length, step: stepOf(tone) });
      });
    });
  });
  return notes;
}
