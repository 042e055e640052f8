import { eventGround, insetDown, rewardRows, scene } from '../../../gamekit/kit';

export const QYLoginPanelScene = scene(
  'fuli/QYLoginPanel',
  eventGround(
    { ground: 'res/image/com/fuli/dlyl_bg.jpg', title: 'res/image/cn/fuli/h_image_dlyl.png' },
    insetDown(30, 300, 30, 24),
    rewardRows('days', { left: 42, width: 636, top: 312, bottom: 36 }),
  ),
);
