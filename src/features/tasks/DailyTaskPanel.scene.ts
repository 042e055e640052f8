import {
  at,
  dialog,
  emptyState,
  image,
  mark,
  piece,
  pointBoxes,
  progress,
  rewardRows,
  scene,
  tabRow,
} from '../../gamekit/kit';
import { LIST } from './sizes';

export const DailyTaskPanelScene = scene(
  'dailyTask/DailyTaskPanel',
  dialog(
    '每日任务',
    680,
    1080,
    tabRow('btnSelect', { x: 30, y: 64 }, '日常', '周常', '成就'),
    image({ name: 'banner', ...at(30, 132, 620, 150) }),
    mark({ name: 'txtInvite', fontSize: 36, ...at(56, 152, 380, 60), valign: 'middle' }),
    pointBoxes('activity', { x: 30, y: 296, label: '活跃值', count: 4 }),
    mark({ name: 'txtTime', ...at(58, 226, 380, 34), valign: 'middle', fontSize: 20 }),
    piece('common/inset.png', { name: 'ground', ...at(30, LIST.top, 620, LIST.bottom - LIST.top) }),
    rewardRows(
      'list',
      { ...at(40, LIST.top + 8, 600, LIST.bottom - LIST.top - 16) },
      progress({ name: 'progress', tone: 'gold', ...at(450, 46, 132, 14) }),
    ),
    emptyState('empty', '暂无任务', { centerX: 0, y: 600 }),
  ),
);
