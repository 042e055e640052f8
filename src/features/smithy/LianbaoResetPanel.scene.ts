import { at, button, costLine, dialog, middle, note, scene, text } from '../../gamekit/kit';
import { returned } from './returned';

export const LianbaoResetPanelScene = scene(
  'smithy/LianbaoResetPanel',
  dialog(
    '炼宝重置',
    640,
    640,
    ...returned(66, 2),
    text({
      text: '炼宝重置为1级，重置后100%返还所有宝石和消耗材料',
      ...at(50, 398, 540, 66),
      ...middle,
      wrap: true,
    }),
    note({ text: '本次重置消耗：', ...at(130, 472, 190, 40), align: 'right', valign: 'middle', fontSize: 22 }),
    costLine({ name: 'txtPirice', x: 330, y: 472 }),
    button({ name: 'btnReset', label: '重置', x: 220, y: 530 }),
  ),
);
