import {
  box,
  button,
  dialog,
  group,
  image,
  insetDown,
  mark,
  middle,
  moneyItem2,
  note,
  piece,
  press,
  rows,
  scene,
  several,
  smallButton,
  story,
  text,
} from '../../../gamekit/kit';

const WIDTH = 588;
const HEIGHT = 234;
const STEP = 190;
const ICON = 96;

const talent = (i: number) =>
  box(
    { x: 14 + i * STEP, y: 14, width: 180, height: 168 },
    group(
      'frame',
      { x: 42, width: ICON, height: ICON },
      press(),
      image({ name: 'icon', width: ICON, height: ICON }),
      piece('common/cell_on.png', { name: 'ring', x: -6, y: -6, width: ICON + 12, height: ICON + 12 }),
      mark({ name: 'txtLv', x: 30, y: 68, width: 60, height: 28, align: 'right', fontSize: 20 }),
    ),
    text({ name: 'txtName', y: 106, width: 180, height: 34, ...middle }),
    smallButton({ name: 'btnDo', tone: 'jade', x: 24, y: 106 }),
  );

export const HeroTalentPanelScene = scene(
  'heroSystem/HeroTalentPanel',
  dialog(
    '天赋',
    660,
    1020,
    moneyItem2({ name: 'material', x: 36, y: 66, width: 190 }),
    note({ text: '每个天赋槽可激活其中一种天赋', x: 240, y: 66, width: 380, height: 60, valign: 'middle', wrap: true }),
    insetDown(26, 134, 26, 124),
    rows(
      'slots',
      { x: 36, width: WIDTH, top: 144, bottom: 134, rowHeight: HEIGHT },
      several('talents', 3, talent),
      story({
        name: 'txtDesc',
        x: 22,
        y: 178,
        width: WIDTH - 44,
        height: 48,
        overflow: 'shrink',
        fontSize: 20,
        leading: 2,
        align: 'center',
      }),
      group(
        'cover',
        { x: 114, y: 152, width: 360, height: 62, solid: true },
        press(),
        piece('common/plate.png', { width: 360, height: 54, y: 4 }),
        piece('common/lock.png', { name: 'lock', x: 22, y: 10, width: 42, height: 42 }),
        mark({ name: 'txtLock', x: 66, y: 4, width: 240, height: 54, ...middle, fontSize: 24 }),
      ),
    ),
    button({ name: 'btnReset', label: '重置', tone: 'blue', x: 230, bottom: 34 }),
  ),
);
