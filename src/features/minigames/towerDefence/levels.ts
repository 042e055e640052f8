export interface Level {
  readonly id: number;
  /** A wave is a kind of enemies, by its number, and how many of them. */
  readonly dogface: readonly (readonly [kind: number, count: number])[];
  /** With so many enemies in it the city has fallen. */
  readonly hp: number;
  /** How often heroes of each quality come, beside each other. */
  readonly probability: readonly number[];
  /** How much its enemies bear, beside others of their kind. */
  readonly vigour: number;
  /** The number of its map. */
  readonly map: number;
}

const row = (map: number, vigour: number, dogface: Level['dogface'], probability: readonly number[]) => ({ map, vigour, dogface, probability });

export const TowerDefenceLevelTable: readonly Level[] = [
  row(1, 0.95, [[1, 4], [1, 5], [1, 5]], [1, 0, 0, 0, 0]),
  row(2, 1.0, [[1, 4], [1, 10], [1, 10]], [1, 0, 0, 0, 0]),
  row(3, 0.8, [[1, 5], [2, 5], [2, 7]], [0.9, 0.1, 0, 0, 0]),
  row(4, 0.7, [[1, 5], [2, 15], [2, 20]], [0.9, 0.1, 0, 0, 0]),
  row(5, 1.6, [[1, 5], [2, 15], [3, 20]], [0.8, 0.2, 0, 0, 0]),
  row(6, 0.75, [[1, 5], [2, 15], [4, 20]], [0.8, 0.2, 0, 0, 0]),
  row(7, 1.4, [[1, 5], [2, 15], [4, 15]], [0.8, 0.15, 0.05, 0, 0]),
  row(8, 1.95, [[1, 5], [2, 15], [5, 25]], [0.8, 0.15, 0.05, 0, 0]),
  row(9, 0.85, [[1, 5], [2, 15], [6, 15]], [0.6, 0.2, 0.15, 0.05, 0]),
  row(10, 1.45, [[1, 5], [2, 15], [6, 25]], [0.6, 0.2, 0.15, 0.05, 0]),
  row(11, 0.8, [[1, 5], [2, 15], [7, 15], [7, 20]], [0.6, 0.4, 0.15, 0.05, 0]),
  row(12, 1.1, [[1, 5], [3, 15], [7, 10], [8, 20]], [0.6, 0.4, 0.15, 0.05, 0]),
  row(11, 0.66, [[1, 5], [4, 15], [7, 10], [8, 30]], [0.6, 0.4, 0.15, 0.05, 0]),
  row(11, 0.66, [[1, 5], [4, 15], [7, 20], [9, 30]], [0.2, 0.7, 0.15, 0.05, 0]),
  row(11, 0.62, [[1, 5], [4, 15], [8, 10], [9, 30]], [0.2, 0.7, 0.3, 0.1, 0]),
  row(13, 1.15, [[1, 5], [4, 30], [8, 10], [10, 10]], [0.05, 0.7, 0.4, 0.2, 0]),
  row(14, 0.68, [[1, 5], [4, 30], [8, 20], [10, 20]], [0.05, 0.8, 0.6, 0.2, 0]),
  row(14, 0.68, [[1, 5], [4, 30], [9, 20], [10, 20]], [0.05, 0.8, 0.6, 0.2, 0]),
  row(14, 0.7, [[1, 5], [4, 30], [9, 20], [11, 20]], [0.05, 0.8, 0.6, 0.2, 0.2]),
  row(14, 0.68, [[1, 5], [4, 30], [10, 20], [11, 20]], [0.05, 0.8, 0.6, 0.2, 0.2]),
].map((level, i) => ({ id: i + 1, hp: 5, ...level }));
