export interface Level {
  readonly id: number;
  /** A wave is a kind of enemies, by its number, and how many of them. */
  readonly dogface: readonly (readonly [kind: number, count: number])[];
  /** With so many enemies in it the city has fallen. */
  readonly hp: number;
  /** How often heroes of each quality come, beside each other. */
  readonly probability: readonly number[];
  /** The number of its land. */
  readonly map: number;
  /** How much its enemies bear, beside others of their kind. */
  readonly vigour: number;
}

const HP = 5;

/** Land, vigour, the waves as kind*count, and how often each quality comes. */
const rows: readonly (readonly [map: number, vigour: number, waves: string, odds: string])[] = [
  [1, 0.95, '1*4 1*5 1*5', '1 0 0 0 0'],
  [2, 1, '1*4 1*10 1*10', '1 0 0 0 0'],
  [3, 0.8, '1*5 2*5 2*7', '0.9 0.1 0 0 0'],
  [4, 0.7, '1*5 2*15 2*20', '0.9 0.1 0 0 0'],
  [5, 1.53, '1*5 2*15 3*20', '0.8 0.2 0 0 0'],
  [6, 0.75, '1*5 2*15 4*20', '0.8 0.2 0 0 0'],
  [7, 1.4, '1*5 2*15 4*15', '0.8 0.15 0.05 0 0'],
  [8, 1.95, '1*5 2*15 5*25', '0.8 0.15 0.05 0 0'],
  [9, 0.85, '1*5 2*15 6*15', '0.6 0.2 0.15 0.05 0'],
  [10, 1.4, '1*5 2*15 6*25', '0.6 0.2 0.15 0.05 0'],
  [11, 0.8, '1*5 2*15 7*15 7*20', '0.6 0.4 0.15 0.05 0'],
  [12, 1.1, '1*5 3*15 7*10 8*20', '0.6 0.4 0.15 0.05 0'],
  [11, 0.64, '1*5 4*15 7*10 8*30', '0.6 0.4 0.15 0.05 0'],
  [11, 0.66, '1*5 4*15 7*20 9*30', '0.2 0.7 0.15 0.05 0'],
  [11, 0.59, '1*5 4*15 8*10 9*30', '0.2 0.7 0.3 0.1 0'],
  [13, 1.06, '1*5 4*30 8*10 10*10', '0.05 0.7 0.4 0.2 0'],
  [14, 0.68, '1*5 4*30 8*20 10*20', '0.05 0.8 0.6 0.2 0'],
  [14, 0.68, '1*5 4*30 9*20 10*20', '0.05 0.8 0.6 0.2 0'],
  [14, 0.7, '1*5 4*30 9*20 11*20', '0.05 0.8 0.6 0.2 0.2'],
  [14, 0.68, '1*5 4*30 10*20 11*20', '0.05 0.8 0.6 0.2 0.2'],
];

export const TowerDefenceLevelTable: readonly Level[] = rows.map(([map, vigour, waves, odds], i) => ({
  id: i + 1,
  dogface: waves.split(' ').map((wave) => {
    const [kind, count] = wave.split('*').map(Number);
    return [kind, count] as const;
  }),
  hp: HP,
  probability: odds.split(' ').map(Number),
  map,
  vigour,
}));
