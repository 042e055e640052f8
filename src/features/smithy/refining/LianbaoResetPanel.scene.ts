import { button, costLine, dialog, middle, note, scene, text } from '../../../gamekit/kit';
import { returned } from '../returned';

export const LianbaoResetPanelScene = scene(
  'smithy/LianbaoResetPanel',
  dialog(
    '炼宝重置',
    640,
    520,
    ...returned(246),
    text({
      text: '炼宝重置为1级，重置后100%返还所有宝石和消耗材料',
      ...{ x: 50, bottom: 170, width: 540, height: 64 },
      ...middle,
      wrap: true,
    }),
    note({
      text: '本次重置消耗：',
      ...{ x: 130, bottom: 124, width: 190, height: 40 },
      align: 'right',
      valign: 'middle',
      fontSize: 22,
    }),
    costLine({ name: 'txtPirice', x: 330, bottom: 124 }),
    button({ name: 'btnReset', label: '重置', x: 220, bottom: 36 }),
  ),
);
