import { emptyState, scene } from '../gamekit/kit';

export const SampleTreasurePageScene = scene(
  'gallery/SampleTreasurePage',
  emptyState('empty', '还没有宝物', { centerX: 0, centerY: 0, visible: true }),
);
