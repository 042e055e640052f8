import { GridPreset } from '../../data/GridPreset';
import { cellLayers } from '../../gamekit/cells/layers';
import {
  at,
  bonuses,
  box,
  button,
  cells,
  costs,
  countsUp,
  entryButton,
  footBar,
  freesPicture,
  grid,
  group,
  heading,
  image,
  mark,
  middle,
  piece,
  plate,
  rays,
  redDot,
  scene,
  several,
  signButton,
  smallButton,
  starRow,
  story,
  storyTitle,
  text,
  titleBar,
} from '../../gamekit/kit';
import { skillLines } from './skillLines';

const HEAD = 70;
const STRIP = 130;
const PAPER = 500;
const CELL = 110;
const PEARL = 30;

export const ShenbingPanelScene = scene('weapons/ShenbingPanel', {
  ...box(
    { name: 'box', left: 0, right: 0, top: 0, bottom: 0, solid: true },

    // The weapon in its own realm.
    image({ name: 'imgShenbing', width: 720, height: 1100 }, freesPicture()),
    box(
      { name: 'hall', left: 0, right: 0, top: HEAD, bottom: PAPER + STRIP, through: true },
      rays(760, { name: 'rays', centerX: 0, centerY: 40, alpha: 0.5 }),
      box({ name: 'imgEff', x: 360, centerY: 40, width: 0, height: 0 }),
      box({ name: 'imgCenter', x: 360, centerY: 40, width: 0, height: 0 }),
      box({ name: 'gains', x: 360, centerY: 40, width: 0, height: 0 }),
      storyTitle({ name: 'txtName', ...at(130, 8, 460, 60), ...middle, fontSize: 48 }),
      box({ name: 'boxStars', x: 360, y: 68, scale: 1.2 }, starRow({ name: 'stars' })),
      group(
        'imgZl',
        { centerX: 0, bottom: 6, width: 260, height: 48 },
        piece('common/plate.png', { width: 260, height: 48 }),
        piece('common/icon_power.png', { x: 36, y: 3, width: 42, height: 42 }),
        mark({ name: 'txtZdl', ...at(86, 0, 150, 46), valign: 'middle', fontSize: 32, color: '#ffe07a' }, countsUp()),
      ),

      // Who carries it.
      group(
        'boxHero',
        { x: 12, y: 62, width: 150, height: 330, through: true },
        grid({ name: 'hero', x: 11, type: GridPreset.HERO2 }),
        story({ name: 'txtHero', ...at(-4, 118, 140, 56), align: 'center', fontSize: 20, leading: 2 }),
        smallButton({ name: 'btnPutOn', label: '装 备', y: 188 }),
        smallButton({ name: 'btnChange', label: '更换', tone: 'gold', y: 188 }),
        smallButton({ name: 'btnPutOff', label: '卸下', tone: 'blue', y: 260 }),
      ),
      entryButton('btnAll', 'attack', '总属性', { x: 622, y: 10 }),
      entryButton('btnStar', 'stars', '升星', { x: 622, y: 114 }),
      entryButton('btnHun', 'soul', '兵魂', { x: 622, y: 218 }),
    ),
    titleBar(HEAD),
    storyTitle({ text: '神兵', ...at(160, 6, 400, 54), ...middle, fontSize: 40 }),
    signButton('help', { name: 'btnRule', x: 14, y: 3 }),
    signButton('close', { name: 'btnClose', x: 646, y: 3 }),

    // All of them.
    box(
      { left: 0, right: 0, bottom: PAPER, height: STRIP, solid: true },
      piece('common/inset_dark.png', { left: 4, right: 4, top: 0, height: STRIP, alpha: 0.86 }),
      cells(
        'heroList',
        { direction: 'horizontal', ...at(72, 10, 576, CELL), cellWidth: CELL, cellHeight: CELL, spacingX: 6 },
        ...cellLayers(GridPreset.ITEM2),
      ),
      signButton('left', { name: 'btnLeft', x: 6, y: 27 }),
      signButton('right', { name: 'btnRight', x: 654, y: 27 }),
    ),

    box(
      { name: 'paper', left: 0, right: 0, bottom: 0, height: PAPER, solid: true },
      footBar(10),
      piece('common/page.png', { left: 0, right: 0, top: 0, bottom: 0 }),
      group(
        'boxLv',
        { x: 56, y: 28, width: 608, height: 60, through: true },
        plate({ name: 'txtLv', tone: 'jade', y: 11, width: 104, labelSize: 22 }),
        several('pearls', 10, (i) => image({ x: 118 + i * (PEARL + 3), y: 15, width: PEARL, height: PEARL })),
        smallButton({ name: 'btnMain', label: '培养', tone: 'jade', x: 476 }),
        redDot({ name: 'redMain', x: 590, y: -4 }),
      ),
      bonuses('listAttr', { x: 56, y: 94, height: 132 }),
      heading({ name: 'txtTitle', x: 120, y: 230 }),
      skillLines('panel', { x: 60, y: 276, height: 192 }),
      group(
        'boxLvUp',
        { y: 276, width: 720, height: 200, through: true },
        costs('costs', { x: 236 }),
        button({ name: 'btnLvUp', label: '神兵精炼', x: 240, y: 108, width: 240 }),
        redDot({ name: 'btnLvUpRed', x: 458, y: 102 }),
      ),
      heading({ name: 'lvMax', label: '恭喜您，毕业了', x: 120, y: 340, labelSize: 30 }),
      group(
        'boxActive',
        { y: 276, width: 720, height: 200, through: true },
        grid({ name: 'needCailiao', x: 130, y: 30 }),
        text({ name: 'txtNeed', ...at(80, 146, 210, 36), ...middle, fontSize: 24 }),
        button({ name: 'btnActive', label: '神兵激活', x: 330, y: 50, width: 240 }),
        redDot({ name: 'redActive', x: 548, y: 44 }),
      ),
    ),
  ),
  kind: 'dialog',
});
