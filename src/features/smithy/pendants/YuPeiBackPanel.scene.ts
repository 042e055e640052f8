import { button, dialog, middle, scene, text } from '../../../gamekit/kit';
import { returned } from '../returned';

export const YuPeiBackPanelScene = scene(
  'smithy/peishi/YuPeiBackPanel',
  dialog(
    '熔炼返还',
    640,
    520,
    ...returned(190),
    text({ text: '佩玉强化材料100%返还', x: 40, bottom: 140, width: 560, height: 36, ...middle }),
    button({ name: 'btnCancel', label: '取消', tone: 'blue', x: 90, bottom: 44 }),
    button({ name: 'btnConfirm', label: '确定', x: 350, bottom: 44 }),
  ),
);
