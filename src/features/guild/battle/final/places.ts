export const WIDTH = 700;
export const HEIGHT = 1020;
/** Two matches need less room than all others. */
export const heightOf = (stage: number) => (stage === 3 ? 570 : HEIGHT);
export const BRACKET = { width: 300, height: 430 } as const;

const LEFT = 40;
const RIGHT = WIDTH - LEFT - BRACKET.width;
const MIDDLE = (WIDTH - BRACKET.width) / 2;
const TOP = 80;

/** Where the matches of a stage stand: four, two, or the last one alone with its crown. The first stage has a list. */
export const placesOf = (stage: number): readonly { x: number; y: number; scale: number }[] => {
  if (stage === 2) {
    return [0, 1, 2, 3].map((i) => ({
      x: i % 2 ? RIGHT : LEFT,
      y: TOP + Math.floor(i / 2) * (BRACKET.height + 16),
      scale: 1,
    }));
  }
  if (stage === 3) return [LEFT, RIGHT].map((x) => ({ x, y: TOP, scale: 1 }));
  return stage === 4 ? [{ x: MIDDLE - 60, y: TOP + 170, scale: 1.4 }] : [];
};
