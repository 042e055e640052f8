import { banner, type Pictures } from '../../../art/draw';

const size = { width: 620, height: 150 };

export const pictures: Pictures = {
  'dailyTask/Banner_richang.png': banner('market', { ...size, hero: '小乔', light: 'day' }),
  'dailyTask/Banner_zhouchang.png': banner('camp', { ...size, hero: '黄忠', light: 'dusk' }),
  'dailyTask/Banner_chengjiu.png': banner('hall', { ...size, hero: '关羽', light: 'night' }),
};
