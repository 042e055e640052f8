import {
  at,
  dialog,
  emptyState,
  figure,
  group,
  image,
  mark,
  middle,
  piece,
  press,
  progress,
  redDot,
  rewardRows,
  scene,
  tabRow,
  text,
} from '../../gamekit/kit';
import { LIST } from './sizes';

/** The bar reaches from the first threshold's beginning to the last box, a segment for each of them. */
const BAR = { x: 96, width: 478 };
const CHEST = 84;

/** An activity box stands at the end of its segment. */
const activityBox = <const N extends string>(name: N, segment: number) =>
  group(
    name,
    { ...at(BAR.x + (BAR.width / 4) * segment - CHEST / 2, 0, CHEST, 112) },
    press(),
    figure({ name: 'light', x: CHEST / 2, y: 40, type: 1, action: 'animation', body: 10420, visible: false }),
    image({ name: 'chest', x: 6, width: 72, height: 68 }),
    text({ name: 'txtJinDu', ...at(0, 84, CHEST, 28), ...middle, fontSize: 20 }),
    redDot({ name: 'dot', x: 58, y: -6 }),
  );

export const DailyTaskPanelScene = scene(
  'dailyTask/DailyTaskPanel',
  dialog(
    '每日任务',
    680,
    1080,
    tabRow('btnSelect', { x: 30, y: 64 }, '日常', '周常', '成就'),
    image({ name: 'banner', ...at(30, 132, 620, 150) }),
    mark({ name: 'txtInvite', fontSize: 36, ...at(56, 152, 380, 60), valign: 'middle' }),
    group(
      'activity',
      at(30, 296, 620, 116),
      text({ name: 'txtHuoYue', ...at(0, 26, 88, 36), ...middle, fontSize: 30 }),
      text({ text: '活跃值', ...at(0, 62, 88, 28), ...middle, fontSize: 18 }),
      progress({ name: 'bar', tone: 'gold', x: BAR.x, y: 56, width: BAR.width }),
      activityBox('btnBox2', 1),
      activityBox('btnBox3', 2),
      activityBox('btnBox4', 3),
      activityBox('btnBox5', 4),
    ),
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
