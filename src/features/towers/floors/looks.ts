export { STOREY } from '../../../gamekit/towers/sizes';

/** How towers are built: the sky tower, and those of Wei, Shu, Wu, the warlords, the demons and the immortals. */
export const looks = [
  { roof: '#2f8a78', wall: '#f6e3bd', wood: '#c43c2a', light: '#ffd266' },
  { roof: '#3f63b4', wall: '#dfe6f0', wood: '#41557f', light: '#ffd98a' },
  { roof: '#3d8f4c', wall: '#efe6c4', wood: '#7a5a34', light: '#ffe07a' },
  { roof: '#c04468', wall: '#fbe9e4', wood: '#a33048', light: '#ffc98a' },
  { roof: '#66718c', wall: '#d8c6a4', wood: '#6b4a30', light: '#ffb85e' },
  { roof: '#6a3a9c', wall: '#6f5f8a', wood: '#43285f', light: '#a8ff8a' },
  { roof: '#e0a03a', wall: '#fffaf0', wood: '#d9793a', light: '#fff0a8' },
] as const;
export type Look = (typeof looks)[number];
