import { banner, type Pictures } from '../../../../art/draw';

export const pictures: Pictures = {
  // The court rewards whoever serves it.
  'taskMoshou/bg.jpg': banner('hall', { width: 604, height: 220, hero: '刘备', light: 'dusk' }),
};
