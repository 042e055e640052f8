/*
 * Lays out the offer of helpers: an explanation, four places side by side and a button to confirm.
 * Each place has a hero's grid, his power and a button to look at him.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  dialog,
  grid,
  heading,
  inset,
  mark,
  middle,
  piece,
  scene,
  several,
  smallButton,
  story,
} from '../../../gamekit/kit';

/**
 * The step from one place to the next, 8 more than a place's width of 130. The places start at 48,
 * 186, 324 and 462, and the last ends at 592, within the frame that ends at 602.
 */
const PLACE = 138;

export const CaveHelpHeroDialogScene = scene(
  'cave/CaveHelpHeroDialog',
  dialog(
    '助阵武将',
    640,
    640,
    story({ name: 'txtAbout', ...at(50, 80, 540, 130), valign: 'middle', fontSize: 20 }),
    heading({ label: '武将列表', x: 80, y: 220, width: 480 }),
    inset(38, 272, 564, 230),
    several('places', 4, (i) =>
      box(
        at(48 + i * PLACE, 286, 130, 206),
        grid({ name: 'grid', x: 10, type: GridPreset.HERO2 }),
        piece('common/icon_power.png', at(4, 116, 28, 28)),
        mark({ name: 'txtPower', ...at(32, 114, 94, 32), ...middle, fontSize: 20, color: '#ffe07a' }),
        smallButton({ name: 'btnLook', label: '查看', tone: 'blue', y: 148, width: 130 }),
      ),
    ),
    button({ name: 'btnOK', label: '确定', x: 220, y: 528 }),
  ),
);
