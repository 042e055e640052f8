/** The plot as it is without a building, from its upper left corner. */
export const PLOT = { width: 80, height: 150 };
/** Above a building floats what it has yielded. */
const BUBBLE = 68;

interface Standing {
  /** Its middle in the plot. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** Where it can be touched, if that is not all of it. */
  touch?: { x: number; y: number; width: number; height: number };
}

/** Where buildings stand, by the numbers of their pictures. */
export const buildPosMap: Readonly<Record<number, Standing>> = {
  1101: { x: 19, y: 19, width: 277, height: 340 },
  2201: { x: 36, y: 97, width: 119, height: 113 },
  3201: { x: 36, y: 97, width: 121, height: 114 },
  4201: { x: 39, y: 78, width: 122, height: 124 },
  5301: { x: 38, y: 99, width: 129, height: 113 },
  6301: { x: 36, y: 70, width: 157, height: 189, touch: { x: 15, y: 40, width: 140, height: 149 } },
  7301: { x: 40, y: 76, width: 166, height: 174 },
  8301: { x: 40, y: 81, width: 132, height: 147 },
  9301: { x: 39, y: 97, width: 162, height: 148 },
};

/** How far a building has grown: the last digit of its body, from 1 to 3. All three share a picture. */
export const gradeOf = (body: number) => body % 10;

/** 0 for a body that has no picture. */
export function buildImgMap(body: number) {
  const picture = body - gradeOf(body) + 1;
  return gradeOf(body) >= 1 && gradeOf(body) <= 3 && picture in buildPosMap ? picture : 0;
}
export const buildingPicture = (body: number) => {
  const picture = buildImgMap(body);
  return picture ? `fief/building/${picture}.png` : '';
};

/** A plot grows with what stands on it, to all sides: nothing on it moves on the map. */
export function frameOf(body: number) {
  const standing = buildPosMap[buildImgMap(body)];
  if (!standing) return { x: 0, y: 0, ...PLOT };
  const half = Math.max(standing.width, PLOT.width) / 2;
  const x = Math.min(0, standing.x - half);
  const y = Math.min(0, standing.y - standing.height / 2 - BUBBLE);
  const foot = Math.max(PLOT.height, standing.y + standing.height / 2);
  return { x, y, width: standing.x + half - x, height: foot - y };
}
