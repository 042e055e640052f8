import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  cells,
  dialog,
  eventGround,
  grid,
  image,
  inset,
  lineGrids,
  mark,
  middle,
  piece,
  rows,
  scene,
  signButton,
  story,
  text,
} from '../../../gamekit/kit';

const ALTAR = 330;
const WIDTH = 680;

export const CaishenMainPanelScene = scene(
  'caishen/CaishenMainPanel',
  eventGround(
    { ground: 'caishen/tjcs_bg_tjcs.jpg', title: 'cn/caishen/prayer.png' },
    piece('common/bubble.png', at(24, 128, 420, 146)),
    story({ name: 'txtPromise', ...at(48, 144, 372, 96), ...middle, fontSize: 24 }),
    image({ skin: 'caishen/altar.png', ...at(30, ALTAR, 660, 540) }),
    // What is offered floats above the plate.
    grid({ name: 'grid', x: 294, y: ALTAR + 74, scale: 1.2, type: GridPreset.ITEM1, visible: false }),
    signButton('plus', { name: 'imgAdd', x: 320, y: ALTAR + 106, width: 80, height: 80 }),
    box({ name: 'boxEff', x: 360, y: ALTAR + 140 }),
    mark({ name: 'txtTime', ...at(110, ALTAR + 370, 500, 44), ...middle, fontSize: 30, color: '#ffe07a' }),
    button({ name: 'btnRewardPre', tone: 'gold', label: '奖励', x: 260, y: ALTAR + 428 }),
    piece('common/toast.png', at(20, ALTAR + 534, 680, 50)),
    mark({ name: 'txtLuck', ...at(60, ALTAR + 538, 600, 40), ...middle, fontSize: 20 }),
  ),
);

export const CaishenSelectPanelScene = scene(
  'caishen/CaishenSelectPanel',
  dialog(
    '祈福道具',
    WIDTH,
    470,
    inset(36, 74, WIDTH - 72, 216),
    cells(
      'list',
      { ...at(44, 94, WIDTH - 88, 186), cellWidth: 110, cellHeight: 150, spacingX: 7, spacingY: 12, paddingLeft: 6 },
      grid({ name: 'cell', type: GridPreset.ITEM2 }),
      text({ name: 'txtNeed', ...at(0, 114, 110, 30), ...middle, fontSize: 20 }),
    ),
    text({ name: 'txtCnt', ...at(60, 304, WIDTH - 120, 36), ...middle, color: '#67646b' }),
    button({ name: 'btnChoose', label: '选择', x: (WIDTH - 200) / 2, y: 346 }),
  ),
);

export const CaishenRewardPanelScene = scene(
  'caishen/CaishenRewardPanel',
  dialog(
    '奖励预览',
    WIDTH,
    900,
    inset(36, 74, WIDTH - 72, 780),
    rows(
      'days',
      { ...at(46, 84, WIDTH - 92, 760), rowHeight: 172 },
      text({ name: 'txtDay', ...at(18, 8, 500, 36), valign: 'middle', fontSize: 24 }),
      lineGrids({ name: 'items', x: 18, y: 54, scale: 0.92, room: WIDTH - 128, type: GridPreset.ITEM1 }),
    ),
  ),
);
