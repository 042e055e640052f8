import { GridPreset } from '../../../data/GridPreset';
import { dialog, emptyState, grid, inset, rows, scene, smallButton } from '../../../gamekit/kit';
import { runeLines, runeSkills } from '../runeParts';

export const FuWenListPanelScene = scene(
  'fuwen/FuWenListPanel',
  dialog(
    '选择兵符',
    640,
    900,
    inset(32, 62, 576, 798),
    rows(
      'list',
      { x: 42, y: 72, width: 556, height: 778, rowHeight: 196 },
      grid({ name: 'ItemSkill', type: GridPreset.ITEM1, x: 16, y: 12 }),
      runeLines('attributes', 260, { x: 142, y: 20 }),
      smallButton({ name: 'btnWear', label: '穿戴', x: 410, y: 38 }),
      runeSkills('skills', 528, 3, { x: 16, y: 128 }),
    ),
    emptyState('empty', '你还没有兵符，可参\n与限时活动获得', { x: 120, y: 330 }),
  ),
);
