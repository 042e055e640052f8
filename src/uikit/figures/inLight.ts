// Effects are drawn in gold. These matrices give them the colour of a rarity and leave their white cores white.

type Row = readonly [red: number, green: number, blue: number];

const matrix = (...rows: readonly Row[]) => [...rows.map((row) => [...row, 0, 0]), [0, 0, 0, 1, 0]].flat().join();

const silver: Row = [0.3, 0.5, 0.2];
const colours: Readonly<Record<number, string>> = {
  0: matrix(silver, silver, silver),
  1: matrix(silver, silver, silver),
  2: matrix([0, 0, 1], [1, 0, 0], [0, 0.2, 0.8]),
  3: matrix([0, 0, 1], [0, 1, 0], [1, 0, 0]),
  4: matrix([0.5, 0.2, 0.3], [0, 0, 1], [1, 0, 0]),
  6: matrix([1, 0, 0], [0, 0.1, 0.9], [0, 0, 1]),
  7: matrix([0.9, 0.1, 0], [0.2, 0.3, 0.5], [1, 0, 0]),
};

/** An effect in the light of a rarity: `playMagicOnce(card, 61, 76, inLight(10193, 4))` */
export const inLight = (effect: number | string, rarity: number) =>
  rarity in colours ? `${effect}|${colours[rarity]}` : String(effect);
