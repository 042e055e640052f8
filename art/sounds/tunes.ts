// The tunes. Their phrases ask and answer, and each thought is handed to another instrument when it comes back.
import type { Instrument } from './instruments';

/**
 * One line of melody within a part. Voices of a part start together and are kept in step by
 * counting bars, so one that waits is written out in bars of 0: in the second part of `main` the
 * flute rests for three bars and answers in the fourth.
 */
export interface Voice {
  /**
   * Imported as a type only, so the tunes load no instrument when they run, yet a misspelt name
   * fails the type check.
   */
  plays: Instrument;
  /**
   * In the notation of `read`, which throws unless each bar has eight words; line breaks count as
   * spaces. A "|" after the last bar would open an empty one and throw as well. Longer rests are
   * written "0 0", because a dash after a 0 would stretch the tone before the rest across it. In a
   * fourth bar "0 0 0 0 56 1' 2' -", the 5 starts at eighth 3 * 8 + 4 = 28 and the 6 at 28.5, each
   * half an eighth long, and 2' starts at 30 and lasts 2.
   */
  score: string;
  /** 1 is a melody that leads. */
  gain?: number;
}

/** Drums by their letters, in sixteenths: bars end with "|". */
export type Rhythm = string;

/**
 * A section of a tune. No field gives its length: `ground` has one tone a bar, so "1 6, 2 2" goes
 * with four bars, and the scores beside it have as many. The rhythms may be shorter; those here
 * have 1, 2, 4 or 8 bars, which go evenly into their part. With `higher` at 5 and a key of 17, the
 * tone written as 1 stands 22 semitones up, about 523 Hz by `pitch`.
 */
export interface Part {
  /** The lowest tone of each bar. */
  ground: string;
  /** What the strings below play in each bar, over that tone. */
  figure?: string;
  /** How many semitones the part stands above the others. */
  higher?: number;
  /**
   * Left out where only drums and ground are wanted, as in the opening of `battle`. Where there
   * are several, they either sound together with the lesser ones at a lower gain, or take turns by
   * resting in each other's bars, as flute and fiddle do in the sixth part of `battle`.
   */
  voices?: readonly Voice[];
  /** These go round, all at once. */
  rhythm?: readonly Rhythm[];
}

/**
 * Tempo, key and accompaniment hold for the whole tune; a part can only shift its pitch. A beat is
 * two eighths, so a bar has four: at 110 beats an eighth lasts about 0.27 seconds. A key of 17
 * puts the tone written as 1 at about 392 Hz.
 */
export interface Tune {
  /** Beats a minute. */
  beats: number;
  /** Semitones from the low D up to the tone that is written as 1. */
  key: number;
  /** Who accompanies. */
  strings: 'zither' | 'lute';
  /**
   * One after the other, and then round again. Their bars and the tempo make the length: `game`
   * has 8 + 8 + 4 + 1 = 21 bars, or 84 beats, and 84 * 60 / 110 = 45.818 seconds, the least that
   * the test accepts. Another bar or another tempo moves this, and the test allows less than 5
   * seconds more.
   */
  parts: readonly Part[];
}

/**
 * One number for each eighth of the bar, up and back down. These are not written tones: `read`
 * would take the 0 for a rest and the 4, which is no tone, for step -1. Taken as steps of the
 * five-tone scale, over a ground of 1 they give 1 3 5 6 1' 6 5 3.
 */
const stream = '0 2 3 4 5 4 3 2';
/**
 * The same kind of figure with a number on each of the four beats and a dash between them, so it
 * moves half as fast as `stream`.
 */
const drops = '0 - 3 - 4 - 2 -';

/** A morning in the city: the flute's song, a second thought of the fiddle, and a look from the walls. */
const main: Tune = {
  beats: 94,
  key: 17,
  strings: 'zither',
  parts: [
    {
      ground: '1 1 2 5, 1 6, 5, 1',
      figure: stream,
      voices: [
        {
          plays: 'flute',
          score: `3 - - 5 6 - 1' 6 | 5 - - - 3 - 5 - | 6 - - 1' 2' - 1' 6 | 5 - - - - - 0 0 |
                  3' - - 2' 1' - 6 1' | 5 - - 6 3 - - - | 2 - - 3 5 3 2 6, | 1 - - - - - 0 0`,
        },
      ],
    },
    {
      ground: '6, 1 2 5, 6, 1 2 6,',
      figure: drops,
      voices: [
        {
          plays: 'fiddle',
          score: `6, - - 1 2 - 3 - | 5 - 3 2 3 - - - | 6 - - 5 3 - 2 1 | 2 - - - - - 0 0 |
                  3 - - 5 6 - 1' - | 6 - 5 3 5 - - - | 3 - 2 1 2 - 1 - | 6, - - - - - 0 0`,
        },
        {
          plays: 'flute',
          gain: 0.6,
          score: `0 0 0 0 0 0 0 0 | 0 0 0 0 0 0 0 0 | 0 0 0 0 0 0 0 0 | 0 0 0 0 56 1' 2' - |
                  0 0 0 0 0 0 0 0 | 0 0 0 0 0 0 0 0 | 0 0 0 0 0 0 0 0 | 0 0 0 0 3'2' 1' 6 -`,
        },
      ],
    },
    {
      higher: 5,
      ground: '1 6, 2 2',
      figure: drops,
      voices: [
        { plays: 'zither', score: '3 - 5 - 6 - 5 3 | 2 - - 3 1 - - - | 6, - 1 - 2 - 3 5 | 2 - - - 2, 3, 5, 6,' },
        {
          plays: 'fiddle',
          gain: 0.5,
          score: '1 - - - - - - - | 6, - - - - - - - | 6, - - - - - - - | 2 - - - - - - -',
        },
      ],
    },
    {
      ground: '1 6, 5, 1',
      figure: stream,
      voices: [
        { plays: 'flute', score: `3' - - 2' 1' - 6 1' | 5 - 56 1'6 3 - - - | 2 - - 3 5 3 2 6, | 1 - - - - - 0 0` },
        {
          plays: 'fiddle',
          gain: 0.6,
          score: `3' - - - 1' - - - | 5 - - - 3 - - - | 2 - - - 5, - 6, - | 1 - - - - - 0 0`,
        },
      ],
    },
  ],
};

/**
 * Two bars that go round four times under eight. It is a list so that parts can spread it beside
 * slower lines; a rhythm added here would sound in all four parts that use it.
 */
const march = ['B..bm.r.B..bm.rr | B..bm.r.B.b.m.mm'];
/**
 * Also two bars, but taken as text by `pulse[0]`: three copies make six bars, and two written out
 * after them fill the eight of that part. Left to go round by itself, it would run on beneath that
 * ending. It must not end in "|", since the copies are joined with one.
 */
const pulse = ['b.......r..r.... | b.......r..r..r.'];

/** One thought, as a call to arms, over the river, and at last from all of them. */
const battle: Tune = {
  beats: 132,
  key: 15,
  strings: 'lute',
  parts: [
    { ground: '6, 6,', rhythm: ['B...b.b.B..bm.m. | B.bbm.mmBbBbMMMM', 'G............... | ............S...'] },
    {
      ground: '6, 6, 5, 3, 6, 2 3, 6,',
      figure: '0 0 3 0 2 0 3 2',
      rhythm: [...march, 'C............... | ................ | ................ | ................'],
      voices: [
        {
          plays: 'lute',
          score: `6 - - 5 6 - 3 - | 5 - 3 2 3 - - - | 2 - 2 3 5 - 3 2 | 1 - 2 - 3 - - - |
                  6 - - 5 6 - 1' - | 2' - 1' 6 5 - 3 - | 2 3 5 6 3 - 2 1 | 6, - - - 6, 6, 6, 0`,
        },
      ],
    },
    {
      ground: '6, 6, 5, 3, 6, 2 3, 6,',
      figure: '0 0 3 0 2 0 3 2',
      rhythm: [...march, 'C............... | ................ | ................ | ................'],
      voices: [
        {
          plays: 'flute',
          score: `6 - - 56 1' - 6 - | 5 - 35 32 3 - - - | 2 - 23 56 5 - 3 2 | 1 - 23 21 3 - - - |
                  6 - - 56 1' - 2' - | 3' - 2' 1' 6 - 5 - | 61' 56 35 23 5 - 3 5 | 6 - - - - - 0 0`,
        },
        {
          plays: 'lute',
          gain: 0.6,
          score: `0 0 0 0 0 0 0 0 | 0 0 0 0 0 0 6 5 | 0 0 0 0 0 0 0 0 | 0 0 0 0 0 0 3 5 |
                  0 0 0 0 0 0 0 0 | 0 0 0 0 0 0 0 0 | 0 0 0 0 0 0 0 0 | 0 0 6, 6, 1 2 3 5`,
        },
      ],
    },
    {
      ground: '1 6, 2 5, 1 2 5, 6,',
      figure: '0 - 3 2 - 3 4 -',
      rhythm: ['B.....b.m...b... | B.....b.m...m.r.', 'S...............'],
      voices: [
        {
          plays: 'fiddle',
          score: `3 - - - 2 - 1 - | 6, - - - - - 5, 6, | 1 - - - 2 - 3 - | 2 - - - - - 0 0 |
                  3 - - - 5 - 3 - | 2 - 1 - 6 - - - | 5 - 3 - 2 - 1 2 | 6, - - - - - 0 0`,
        },
      ],
    },
    { ground: '6, 6,', rhythm: ['M.mmr.r.M.mmr.r. | BbmmBbmmBBBBMMMM', '................ | C.......C.......'] },
    {
      ground: '2 2 2 6, 5, 5, 1 3,',
      figure: '0 0 3 0 2 0 3 2',
      rhythm: march,
      voices: [
        {
          plays: 'flute',
          score: `2' - 3' 2' 1' - 2' - | 0 0 0 0 0 0 0 0 | 2' - 3' 2' 1' - 2' - | 0 0 0 0 0 0 0 0 |
                  5' - 3' 2' 3' - 2' - | 0 0 0 0 0 0 0 0 | 1' 2' 3' 5' 3' - 2' - | 3' - - - - - - -`,
        },
        {
          plays: 'fiddle',
          score: `0 0 0 0 0 0 0 0 | 6 - 1' 6 5 - 6 - | 0 0 0 0 0 0 0 0 | 3 - 5 3 6 - - - |
                  0 0 0 0 0 0 0 0 | 2 - 3 5 6 - 5 - | 1 - 3 - 5 - 6 - | 3 - - - - - - -`,
        },
      ],
    },
    {
      ground: '6, 6, 2 3, 6, 5, 2 3,',
      figure: '0 - - 3 - - 4 -',
      rhythm: [`${pulse[0]} | ${pulse[0]} | ${pulse[0]} | b...b...b.b.bbbb | bbbbbbbbBBBBMMMM`],
      voices: [
        {
          plays: 'zither',
          score: `6 - - - 5 - 3 - | 2 - - - 3 - - - | 1 - 2 - 3 - 5 - | 3 - - - - - - - |
                  6 - - - 1' - 6 - | 5 - - - 3 - - - | 2 - 3 - 5 - 6 - | 3 5 6 1' 2' 3' 5' 6'`,
        },
      ],
    },
    {
      ground: '6, 6, 5, 3, 6, 2 3, 6,',
      figure: '0 0 3 0 2 0 3 2',
      rhythm: [
        ...march,
        'C.......c....... | ........c.......',
        'G............... | ................ | ................ | ................',
      ],
      voices: [
        {
          plays: 'fiddle',
          score: `6 - - 5 6 - 3 - | 5 - 3 2 3 - - - | 2 - 2 3 5 - 3 2 | 1 - 2 - 3 - - - |
                  6 - - 5 6 - 1' - | 2' - 1' 6 5 - 3 - | 2 3 5 6 3 - 2 1 | 6, - - - 6 - 0 0`,
        },
        {
          plays: 'flute',
          gain: 0.8,
          score: `6 - - - 1' - - - | 3' - 2' 1' 6 - - - | 5 - - - 2' - 1' 6 | 5 - 6 - 1' - - - |
                  3' - - 2' 3' - 5' - | 6' - 5' 3' 2' - 1' - | 2' 1' 6 5 3 - 5 - | 6 - - - 6 - 0 0`,
        },
        {
          plays: 'lute',
          gain: 0.7,
          score: `6 - - 5 6 - 3 - | 5 - 3 2 3 - - - | 2 - 2 3 5 - 3 2 | 1 - 2 - 3 - - - |
                  6 - - 5 6 - 1' - | 2' - 1' 6 5 - 3 - | 2 3 5 6 3 - 2 1 | 6, 0 0 0 6, 0 0 0`,
        },
      ],
    },
  ],
};

/** The same thought as in battle, long before it: mist, and a flute far away. */
const login: Tune = {
  beats: 66,
  key: 15,
  strings: 'zither',
  parts: [
    {
      ground: '6, 6, 2 3,',
      figure: drops,
      rhythm: ['g............... | ................ | b............... | ................'],
      voices: [{ plays: 'flute', score: '6 - - 5 6 - 3 - | 5 - 3 2 3 - - - | 2 - - 3 5 - 3 2 | 3 - - - - - 0 0' }],
    },
    {
      ground: '6, 1 5, 2',
      figure: stream,
      rhythm: ['b............... | ................'],
      voices: [{ plays: 'fiddle', score: `6 - - 1' 2' - 1' - | 6 - 5 3 5 - - - | 3 - - 2 1 - 2 3 | 2 - - - - - 0 0` }],
    },
    {
      ground: '6, 5, 2 6,',
      figure: stream,
      rhythm: ['b............... | ............b...'],
      voices: [
        { plays: 'flute', score: `3' - - 2' 1' - 6 - | 2' - 1' 6 5 - - - | 6 - - 5 3 - 2 3 | 6 - - - - - 0 0` },
        {
          plays: 'fiddle',
          gain: 0.6,
          score: '3 - - - 6, - - - | 2 - - - 5 - - - | 1 - - - 2 - - - | 6, - - - - - 0 0',
        },
      ],
    },
  ],
};

/** To play with: quick, light, on wood and strings. */
const game: Tune = {
  beats: 110,
  key: 17,
  strings: 'lute',
  parts: [
    {
      ground: '1 1 6, 5, 1 2 5, 1',
      figure: '0 3 2 3 0 3 4 3',
      rhythm: ['w...r.w.w...r.r. | w...r.w.w.w.r.w.'],
      voices: [
        {
          plays: 'lute',
          score: `5 - 3 5 6 5 3 - | 5 - 3 5 1' - - - | 6 - 5 6 1' 6 5 3 | 5 - 3 - 2 - - - |
                  5 - 3 5 6 5 3 - | 2 - 3 5 6 - - - | 1' 6 5 3 2 3 5 6 | 1' - 1 - 1 - 0 0`,
        },
      ],
    },
    {
      ground: '6, 6, 1 2 6, 1 5, 1',
      figure: '0 3 2 3 0 3 4 3',
      rhythm: ['w...r.w.w...r.r. | w...r.w.w.w.r.w.', 'm.......m....... | m.......m.....m.'],
      voices: [
        {
          plays: 'flute',
          score: `1' - 2' 1' 6 - 5 - | 6 - 1' 6 5 - 3 - | 5 - 6 5 3 - 2 - | 3 - 5 - 6 - - - |
                  1' - 2' 1' 6 - 5 - | 3' - 2' 1' 6 - 1' - | 5 6 5 3 2 - 3 5 | 1 - - - - - 0 0`,
        },
      ],
    },
    {
      ground: '6, 2 2 5,',
      figure: drops,
      rhythm: ['b.....w.....w...'],
      voices: [{ plays: 'fiddle', score: `6 - - 5 3 - 5 - | 2 - - 3 5 - - - | 6 - - 1' 2' - 1' 6 | 5 - - - - - 0 0` }],
    },
    { ground: '1', rhythm: ['M.mmr.w.M.mmrrww'] },
  ],
};

/** The same game when the enemies come. */
const gameFight: Tune = {
  beats: 109.714,
  key: 15,
  strings: 'lute',
  parts: [
    {
      ground: '6, 6, 2 3, 6, 5, 3, 6,',
      figure: '0 0 3 0 2 0 3 2',
      rhythm: ['B..mr.m.B..mr.rr'],
      voices: [
        {
          plays: 'lute',
          score: `6 6 5 6 3 - 5 - | 6 6 5 6 1' - - - | 2' 1' 6 5 6 - 5 - | 3 - 5 - 3 - - - |
                  6 6 5 6 3 - 5 - | 2 - 3 5 2 - - - | 3 5 6 5 3 2 1 2 | 6, - 6, - 6, - 0 0`,
        },
      ],
    },
    {
      ground: '1 5, 2 6, 1 5, 3, 6,',
      figure: '0 0 3 0 2 0 3 2',
      rhythm: ['B..mr.m.B..mr.rr', 'C............... | ................ | ................ | ............S...'],
      voices: [
        {
          plays: 'fiddle',
          score: `3' - - 2' 1' - 3' - | 2' - 1' 6 5 - - - | 6 - - 1' 2' - 1' 2' | 6 - - - - - 0 0 |
                  3' - - 2' 1' - 3' - | 5' - 3' 2' 5 - - - | 3 - 5 - 6 - 1' - | 6 - - - - - 0 0`,
        },
      ],
    },
  ],
};

/** By their paths under `res/sound/`. The game with the towers counts on how long its own are. */
export const tunes: Readonly<Record<string, Tune>> = {
  'bgm/main': main,
  'bgm/battle': battle,
  'bgm/login': login,
  'miniGame/bg1': game,
  'miniGame/bg2': gameFight,
};
