import { GridPreset, GridType } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  dialog,
  grid,
  heading,
  image,
  lineGrids,
  mark,
  middle,
  piece,
  progress,
  scene,
  several,
  smallButton,
  stamp,
  text,
} from '../../../gamekit/kit';

const WIDTH = 298;
const HEIGHT = 212;

/** One task of the chapter; two of them stand side by side. */
const task = (place: number) =>
  box(
    at(38 + (place % 2) * (WIDTH + 8), 536 + Math.floor(place / 2) * (HEIGHT + 8), WIDTH, HEIGHT),
    piece('common/row.png', { width: WIDTH, height: HEIGHT }),
    text({ name: 'txtTitle', ...at(16, 8, WIDTH - 32, 58), ...middle, fontSize: 21, wrap: true }),
    grid({ name: 'reward', x: 18, y: 84, scale: 0.94, type: GridType.GRID_TYPE1 }),
    text({ name: 'txtCnt', ...at(132, 82, 152, 32), ...middle, fontSize: 22 }),
    smallButton({ name: 'btnGo', x: 142, y: 124 }),
    stamp({ name: 'imgGet', label: '已领取', x: 208, y: 154 }),
  );

export const TaskMoshouPanelScene = scene(
  'task/TaskMoshouPanel',
  dialog(
    '汉室悬赏',
    680,
    1010,
    image({ skin: 'taskMoshou/bg.jpg', ...at(38, 62, 604, 220) }),
    mark({ text: '任务进度：', ...at(62, 196, 150, 34), valign: 'middle' }),
    progress({ name: 'bar', tone: 'gold', ...at(62, 236, 380, 28) }),
    mark({ name: 'txtProgress', ...at(62, 234, 380, 30), ...middle, fontSize: 20 }),
    heading({ label: '章节奖励', x: 100, y: 296 }),
    piece('common/row_on.png', at(38, 342, 604, 134)),
    lineGrids({ name: 'rewards', x: 60, y: 358, scale: 0.9, room: 404, type: GridPreset.ITEM1 }),
    button({ name: 'btnGet', label: '领取', ...at(478, 370, 150, 76) }),
    heading({ label: '章节任务', x: 100, y: 488 }),
    several('tasks', 4, task),
  ),
);
