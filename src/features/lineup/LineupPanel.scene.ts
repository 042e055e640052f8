import {
  allButton,
  at,
  BEYOND,
  box,
  button,
  campFilter,
  cells,
  checkBox,
  grid,
  image,
  largeButton,
  mark,
  middle,
  piece,
  plainButton,
  press,
  ribbon,
  scene,
  signButton,
  text,
} from '../../gamekit/kit';

export const BOTTOM = 476;

const power = <const P extends string, const Z extends string>(txt: P, icon: Z, x: number, align: 'left' | 'right') =>
  [
    plainButton(
      { name: icon, skin: 'common/btn_round.png', x: align === 'left' ? x : x + 172, y: 4, width: 88, height: 88 },
      press(),
    ),
    mark({ name: txt, ...at(align === 'left' ? x + 92 : x, 30, 168, 36), align, valign: 'middle', fontSize: 28 }),
  ] as const;

export const LineupPanelScene = scene(
  'zhengzhan/ZZTeamShapePanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ name: 'imgBg', centerX: 0, centerY: 0, skin: 'res/image/com/zhengzhan/zd_buzhen_bg.jpg' }),
    box({ name: 'field', width: 720, height: 810, bottom: BOTTOM, through: true }),
    box(
      { name: 'boxTop', width: 720, height: 96, through: true },
      piece('common/bar_top.png', { y: -BEYOND, width: 720, height: 92 + BEYOND }),
      ...power('numZDL', 'btnZF', 4, 'left'),
      ...power('numZDLTarget', 'btnZFTarget', 456, 'right'),
      ribbon({ name: 'txtName', x: 260, y: 96, width: 200 }),
    ),
    box(
      { name: 'boxBottom', left: 0, right: 0, bottom: 0, height: BOTTOM, solid: true },
      piece('common/page.png', { left: -20, right: -20, top: 0, bottom: -140 }),
      mark({
        name: 'txtHint',
        text: '拖动已上阵的武将可随意调整位置',
        ...at(30, -36, 660, 30),
        ...middle,
        fontSize: 20,
      }),
      allButton('btnAll', { x: 40, y: 20 }),
      campFilter('camps', { x: 110, y: 20 }, 1, 2, 3, 4, 5, 6, 7),
      cells(
        'scroll',
        {
          x: 34,
          y: 92,
          width: 652,
          height: 250,
          cellWidth: 118,
          cellHeight: 118,
          columns: 5,
          spacingX: 15,
          spacingY: 10,
        },
        grid({ name: 'grid', x: 4, y: 4 }),
      ),
      signButton('back', { name: 'btnClose', x: 34, bottom: 28 }),
      button({ name: 'btnOneKey', label: '一键上阵', tone: 'gold', x: 136, bottom: 26, width: 170 }),
      box(
        { name: 'boxQuick', x: 314, bottom: 40, width: 150, height: 48 },
        checkBox({ name: 'btnQuick' }),
        text({ text: '跳过战斗', ...at(54, 0, 92, 48), valign: 'middle', fontSize: 20 }),
      ),
      largeButton({ name: 'btnFight', label: '挑战', right: 26, bottom: 18, width: 220 }),
      largeButton({ name: 'btnSave', label: '保存', tone: 'gold', right: 26, bottom: 18, width: 220 }),
    ),
  ),
);
