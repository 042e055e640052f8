import { banner, type Pictures } from '../../../../art/draw';

export const pictures: Pictures = {
  'onlineReward/imageBg.jpg': banner('city', { width: 564, height: 190, hero: '貂蝉', light: 'dawn' }),
};
