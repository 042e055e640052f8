import { box, scene, tabRow } from '../../../gamekit/kit';

export const SHeChenPanelScene = scene(
  'smithy/SHeChenPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    tabRow('btnType', { x: 50, y: 4, width: 620 }, '装备', '兵符', '宝石'),
    box({ name: 'boxPanel', left: 0, right: 0, top: 62, bottom: 0, through: true }),
  ),
);
