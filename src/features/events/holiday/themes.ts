/** Of a text on a picture: its colour, and that of its outline. */
export interface Ink {
  color: string;
  strokeColor: string;
}
const ink = (color: string, strokeColor: string): Ink => ({ color, strokeColor });

const CREAM = '#fff6dc';
const DARK = '#3b2118';

/** How a holiday dresses its page. */
export interface Dress {
  made: Ink;
  time: Ink;
  costs: string;
  task: Ink;
  /** What a task has counted, once that is enough, and before. */
  done: Ink;
  open: Ink;
  /** The same of the presents on the way. */
  reached: Ink;
  below: Ink;
  /** Where the six of them stand, around the one who makes them. */
  places: readonly (readonly [x: number, y: number])[];
}

const arch = [
  [35, 50],
  [146, 80],
  [257, 90],
  [367, 90],
  [478, 80],
  [589, 50],
] as const;
const bow = [
  [37, -123],
  [72, 12],
  [225, 96.5],
  [451, 96],
  [588, 9],
  [607, -123],
] as const;

export const christmas: Dress = {
  made: ink('#fcf8c7', DARK),
  time: ink('#9dffc4', DARK),
  costs: CREAM,
  task: ink(CREAM, DARK),
  done: ink('#84ff68', '#175f23'),
  open: ink('#c9c9c9', '#3b3b3b'),
  reached: ink('#71e066', '#1f4f2c'),
  below: ink(CREAM, '#3b3b4f'),
  places: bow,
};

const MID_AUTUMN = 7;
const newYear: Readonly<Record<number, Dress>> = {
  [MID_AUTUMN]: {
    made: ink(CREAM, '#a36f3b'),
    time: ink(CREAM, '#305577'),
    costs: '#4a486e',
    task: ink('#915251', '#f2e5c7'),
    done: ink('#419163', '#fff8dc'),
    open: ink('#da6054', '#fff8dc'),
    reached: ink('#9dffc4', '#1f4f2c'),
    below: ink(CREAM, '#3a2f52'),
    places: bow,
  },
  8: {
    made: ink(CREAM, '#d15e54'),
    time: ink(CREAM, '#b74631'),
    costs: '#a45731',
    task: ink('#fffbc9', '#aa3920'),
    done: ink('#84ff68', '#175f23'),
    open: ink('#c9c9c9', '#545454'),
    reached: ink('#ffffff', '#ea434e'),
    below: ink('#ededed', '#4f4f4f'),
    places: arch,
  },
};

/** Of a holiday that nobody knows yet, the pictures are its own and the colours those of the mid-autumn festival. */
export const dressOf = (theme: number) => newYear[theme] ?? newYear[MID_AUTUMN];
