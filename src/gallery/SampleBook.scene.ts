import { box } from '../engine/parts';
import { scene } from '../engine/scene';
import { tabRow } from '../uikit/kit/buttons';
import { inset, page } from '../uikit/kit/frames';

export const SampleBookScene = scene(
  'gallery/SampleBook',
  page(
    '图鉴',
    {},
    tabRow('tabs', { x: 50, y: 120 }, '武将', '宝物'),
    inset(40, 182, 640, 900),
    box({ name: 'place', x: 40, y: 182, width: 640, height: 900 }),
  ),
);
