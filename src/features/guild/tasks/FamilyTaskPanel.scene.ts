import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  claim,
  dialog,
  grid,
  image,
  inset,
  mark,
  middle,
  note,
  piece,
  progress,
  rows,
  scene,
  text,
} from '../../../gamekit/kit';

const ROW = { width: 588, height: 132 };

export const FamilyTaskPanelScene = scene(
  'family/familyTask/FamilyTaskPanel',
  dialog(
    '公会任务',
    680,
    1060,
    image({ skin: 'family/tasks.jpg', ...at(36, 60, 608, 210) }),
    piece('common/inset_dark.png', { ...at(176, 78, 450, 174), alpha: 0.72 }),
    image({ name: 'imgFlag', ...at(50, 88, 112, 132) }),
    mark({ name: 'txtSummary', ...at(196, 84, 270, 40), valign: 'middle', fontSize: 26 }),
    progress({ name: 'bar', tone: 'gold', x: 196, y: 134, width: 261, height: 30 }),
    mark({ name: 'txtDone', ...at(196, 134, 261, 28), ...middle, fontSize: 20 }),
    note({ text: '任务每日0点重置', ...at(196, 180, 261, 34), valign: 'middle', color: '#f3d9a0' }),
    grid({ name: 'reward', scale: 0.9, x: 500, y: 82, type: GridPreset.ITEM1 }),
    claim('claim', { x: 484, y: 190 }),
    inset(36, 284, 608, 738),
    rows(
      'list',
      { x: 46, y: 294, width: ROW.width, height: 718, rowHeight: ROW.height },
      grid({ name: 'cell', scale: 0.9, x: 18, y: 16, type: GridPreset.ITEM1 }),
      text({ name: 'txtTask', ...at(138, 20, 290, 42), valign: 'middle', fontSize: 25 }),
      progress({ name: 'bar', x: 138, y: 76, width: 221, height: 28 }),
      mark({ name: 'txtDone', ...at(138, 76, 221, 26), ...middle, fontSize: 19 }),
      claim('claim', { x: 440, y: 36 }),
    ),
  ),
);
