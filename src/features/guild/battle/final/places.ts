export const WIDTH = 700;
export const HEIGHT = 1020;
/** Few matches need less room. */
export const heightOf = (stage: number) => ({ 3: 570, 4: CHAMPION.height + 116 })[stage] ?? HEIGHT;
export const CHAMPION = { width: 632, height: 720 } as const;
export const BRACKET = { width: 300, height: 430 } as const;

const LEFT = 40;
const RIGHT = WIDTH - LEFT - BRACKET.width;
const TOP = 80;

/** Where the matches of the second and the third stage stand. The first one has a list, and the last match is alone. */
export const placesOf = (stage: number): readonly { x: number; y: number }[] => {
  if (stage === 2) {
    return [0, 1, 2, 3].map((i) => ({
      x: i % 2 ? RIGHT : LEFT,
      y: TOP + Math.floor(i / 2) * (BRACKET.height + 16),
    }));
  }
  return stage === 3 ? [LEFT, RIGHT].map((x) => ({ x, y: TOP })) : [];
};
