import { eventTasks, scene } from '../../../gamekit/kit';

export const QYLoginPanelScene = scene(
  'fuli/QYLoginPanel',
  eventTasks({ ground: 'res/image/com/fuli/dlyl_bg.jpg', title: 'res/image/cn/fuli/h_image_dlyl.png' }),
);
