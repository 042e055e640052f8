import { banner, type Pictures } from '../../../art/draw';

export const pictures: Pictures = {
  // The post station, where riders wait for letters.
  'mail/post.jpg': banner('camp', { width: 588, height: 150, hero: '马超', light: 'dawn' }),
};
