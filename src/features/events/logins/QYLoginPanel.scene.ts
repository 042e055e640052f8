import { eventTasks, scene } from '../../../gamekit/kit';

export const QYLoginPanelScene = scene(
  'fuli/QYLoginPanel',
  eventTasks({ ground: 'fuli/dlyl_bg.jpg', title: 'cn/fuli/h_image_dlyl.png' }),
);
