import { at, box, campSign, group, image, scene } from '../../../gamekit/kit';
import { CARD } from './card';

export const StockMemorialItemScene = scene(
  'streetmarket/StockMemorialItem',
  group(
    'card',
    { x: CARD.width / 2, ...CARD, anchorX: 0.5 },
    image({ name: 'ground', ...CARD }),
    group(
      'face',
      { ...CARD },
      image({ name: 'hero', ...at(10, 24, 110, 140) }),
      image({ name: 'grade', ...at(64, 148, 60, 34) }),
      campSign('camp', { x: 4, y: 4, scale: 0.7 }),
    ),
  ),
  box({ name: 'light' }),
);
