import { at, dialog, emptyState, image, inset, scene, tabStrip } from '../../gamekit/kit';

export const ResourceLBPanelScene = scene(
  'resourceLB/ResourceLBPanel',
  dialog(
    '资源礼包',
    680,
    900,
    tabStrip('btnMainType', { x: 38, y: 62, width: 604, cellWidth: 140 }),
    image({ name: 'imgItem', ...at(38, 132, 604, 300) }),
    inset(38, 444, 604, 414),
    emptyState('empty', '暂无礼包出售', { centerX: 0, y: 560, visible: true }),
  ),
);
