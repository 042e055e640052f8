import { banner, type Pictures } from '../../../../art/draw';

export const pictures: Pictures = {
  'timecharge/banner.jpg': banner('treasure', { hero: '蔡文姬', light: 'night', width: 628, height: 190 }),
};
