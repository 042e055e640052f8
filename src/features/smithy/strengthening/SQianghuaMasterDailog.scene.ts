import { growth, scene, triumph } from '../../../gamekit/kit';

export const SQianghuaMasterDailogScene = scene(
  'smithy/SQianghuaMasterDailog',
  triumph('强化大师', 290, growth('growth', 540, { x: 60, y: 84, isDark: true })),
);
