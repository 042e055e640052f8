/** The map's number in the names of its files, and its width and height in pixels. */
export const LAND = { id: 10001, size: 3000 } as const;

interface Town {
  x: number;
  y: number;
  /** Where roads lead from here. */
  roads: readonly number[];
}

/** All that stands on the land, by the numbers of the buildings. It is drawn around them. */
export const towns: Readonly<Record<number, Town>> = {
  // South of the long river
  1: { x: 1180, y: 2500, roads: [2, 3, 4, 5] },
  2: { x: 1560, y: 2310, roads: [6, 7, 9] },
  3: { x: 800, y: 2340, roads: [5, 8, 10] },
  4: { x: 1490, y: 2770, roads: [6] },
  5: { x: 740, y: 2730, roads: [8] },
  6: { x: 1930, y: 2600, roads: [7] },
  7: { x: 2290, y: 2350, roads: [13] },
  8: { x: 370, y: 2490, roads: [11] },
  // Between the rivers
  9: { x: 1400, y: 1790, roads: [10, 12, 14, 15] },
  10: { x: 900, y: 1750, roads: [11, 15, 16] },
  11: { x: 430, y: 1930, roads: [19] },
  12: { x: 1900, y: 1860, roads: [13, 17] },
  13: { x: 2370, y: 1850, roads: [] },
  14: { x: 1650, y: 1400, roads: [15, 17, 23] },
  15: { x: 1130, y: 1350, roads: [16, 21] },
  16: { x: 640, y: 1440, roads: [19, 22] },
  17: { x: 2150, y: 1440, roads: [20] },
  19: { x: 270, y: 1560, roads: [] },
  20: { x: 2440, y: 1170, roads: [23] },
  // North of the yellow river
  21: { x: 980, y: 770, roads: [22, 25, 27] },
  22: { x: 480, y: 830, roads: [] },
  23: { x: 2010, y: 860, roads: [24, 26, 27] },
  24: { x: 2400, y: 600, roads: [26] },
  25: { x: 1060, y: 380, roads: [] },
  26: { x: 1960, y: 420, roads: [] },
  27: { x: 1500, y: 650, roads: [] },
};

export const townIds = Object.keys(towns).map(Number);

/** Those to which a road leads, from either side. */
export const neighboursOf = (id: number) =>
  townIds.filter((other) => towns[id]?.roads.includes(other) || towns[other].roads.includes(id));
