/** The colours of texts. On paper they stand without a stroke, on pictures with one. */
export const ink = '#4a2f22';
export const inkSoft = '#8a6a52';
export const cream = '#fff6dc';
export const strokeDark = '#3b2118';
export const gain = '#24774b';
export const lack = '#c8402f';
export const gold = '#a35610';
/** Names of things on paper, by rarity. */
export const rarityInk = [
  '#6f675c',
  '#6f675c',
  '#24774b',
  '#2f6fb0',
  '#8146b4',
  '#a35610',
  '#c8402f',
  '#b0489a',
] as const;
