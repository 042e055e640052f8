/** The colours of texts. On paper they stand without a stroke, on pictures with one. */
export const ink = '#4a2f22';
export const inkSoft = '#8a6a52';
export const cream = '#fff6dc';
export const strokeDark = '#3b2118';
export const gain = '#2f8a5b';
export const lack = '#c8402f';
export const gold = '#b8661b';
/** Names of things on paper, by rarity. */
export const rarityInk = [
  '#6f675c',
  '#6f675c',
  '#2f8a5b',
  '#2f6fb0',
  '#8146b4',
  '#b8661b',
  '#c8402f',
  '#b0489a',
] as const;
