import { banner, type Pictures } from '../../../art/draw';

export const pictures: Pictures = {
  // Where the first three are honoured.
  'billboard/terrace.jpg': banner('city', { width: 624, height: 290, light: 'dusk' }),
};
