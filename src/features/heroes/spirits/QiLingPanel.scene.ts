import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  backdrop,
  box,
  button,
  emptyState,
  entryButton,
  grid,
  group,
  heading,
  image,
  list,
  MENU_ROOM,
  mark,
  middle,
  note,
  piece,
  plate,
  rays,
  redDot,
  scene,
  several,
  signButton,
  storyTitle,
  text,
  titleBar,
} from '../../../gamekit/kit';

const HEAD = 70;
const PAPER = 330;

const slot = (i: number) =>
  box(
    at(114 + i * 176, 306, 140, 156),
    piece('common/glow.png', { name: 'light', x: -20, y: -30, width: 180, height: 180, visible: false }),
    grid({ name: 'cell', type: GridPreset.ITEM2, x: 15 }),
    plate({ name: 'bonus', y: 116, width: 140 }),
    redDot({ name: 'dot', x: 108, y: -8 }),
  );

export const QiLingPanelScene = scene(
  'heroSystem/qiling/QiLingPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    backdrop('#1a0d24'),
    image({ skin: 'heroSystem/spirits.jpg', centerX: 0, width: 720, height: 1100 }),
    box(
      { name: 'hall', left: 0, right: 0, top: HEAD, bottom: MENU_ROOM + PAPER, through: true },
      box(
        { name: 'boxPiece', width: 720, height: 480, centerX: 0, centerY: 0, through: true },
        rays(420, { name: 'rays', x: 360, y: 120 }),
        box({ name: 'floating', y: 30, width: 720, height: 180 }, grid({ name: 'equip', x: 272, scale: 1.6 })),
        mark({ name: 'txtName', ...at(160, 222, 400, 56), ...middle, fontSize: 34, color: '#ffe9b8' }),
        group(
          'boxHero',
          { x: 12, y: 20, width: 130, height: 160, through: true },
          grid({ name: 'hero', type: GridPreset.HERO2 }),
          note({
            name: 'txtHero',
            ...at(-6, 116, 122, 56),
            align: 'center',
            fontSize: 20,
            color: '#f0dfc0',
            wrap: true,
          }),
        ),
        signButton('left', { name: 'btnLeft', x: 168, y: 78 }),
        signButton('right', { name: 'btnRight', x: 492, y: 78 }),
        entryButton('btnBook', 'soul', '图鉴', { x: 622, y: 20 }),
        several('slots', 3, slot),
      ),
      emptyState('empty', '红色装备才能镶嵌器灵', { centerX: 0, centerY: 0 }),
    ),
    titleBar(HEAD),
    storyTitle({ text: '器灵镶嵌', ...at(160, 6, 400, 54), ...middle, fontSize: 40 }),
    signButton('help', { name: 'btnHelp', right: 14, y: 3 }),
    box(
      { left: 0, right: 0, bottom: MENU_ROOM - 16, height: PAPER + 16, solid: true },
      piece('common/page.png', { left: 0, right: 0, top: 0, bottom: 0 }),
      heading({ label: '器灵属性', x: 120, y: 26 }),
      list(
        { name: 'attrs', ...at(150, 76, 420, 132), cellWidth: 420, cellHeight: 44, pullsWhenFits: false },
        image({ name: 'icon', y: 4, width: 36, height: 36 }),
        note({ name: 'txtKey', ...at(50, 0, 200, 44), valign: 'middle', fontSize: 22 }),
        text({ name: 'txtValue', ...at(260, 0, 160, 44), valign: 'middle', align: 'right' }),
      ),
      note({ name: 'txtNone', text: '还没有镶嵌器灵', ...at(120, 110, 480, 44), ...middle, fontSize: 22 }),
      signButton('back', { name: 'btnBack', x: 24, y: 230 }),
      button({ name: 'btnChange', label: '更换', tone: 'gold', x: 150, y: 224, width: 210 }),
      button({ name: 'btnFeed', label: '铸灵', x: 380, y: 224, width: 210 }),
    ),
  ),
);
