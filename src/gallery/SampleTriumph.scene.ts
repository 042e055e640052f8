import { growth, scene, skillGrid, triumph } from '../gamekit/kit';

export const SampleTriumphScene = scene(
  'gallery/SampleTriumph',
  triumph(
    '升星成功',
    380,
    growth('growth', 500, { x: 80, y: 76, isDark: true }),
    skillGrid({ name: 'skill', x: 286, y: 236 }),
  ),
);
