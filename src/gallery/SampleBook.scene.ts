import { box, insetDown, page, scene, tabRow } from '../gamekit/kit';

export const SampleBookScene = scene(
  'gallery/SampleBook',
  page(
    '图鉴',
    {},
    tabRow('tabs', { x: 50, y: 120 }, '武将', '宝物'),
    insetDown(40, 182, 40, 130),
    box({ name: 'place', left: 40, right: 40, top: 182, bottom: 130 }),
  ),
);
