import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  bonuses,
  box,
  button,
  costLine,
  figure,
  grid,
  group,
  heading,
  image,
  materialSlot,
  middle,
  piece,
  plate,
  rays,
  scene,
  text,
} from '../../../gamekit/kit';

/** The sheet with what the statue gives. */
const SHEET = 370;
/** The room of the statue above it, and where its feet are. */
const SHRINE = 520;
const FEET = 392;

export const ValhallaShengxiangPanelScene = scene(
  'valhalla/ValhallaShengxiangPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    box(
      { bottom: SHEET - 34, width: 720, height: SHRINE, through: true },
      rays(760, { name: 'rays', x: 360, y: FEET - 190, alpha: 0.55 }),
      image({ skin: 'valhalla/pedestal.png', x: 120, y: FEET - 36 }),
      figure({ name: 'incense', type: 1, x: 360, y: FEET + 70 }),
      figure({ name: 'statue', x: 360, y: FEET, playSpeed: 0 }),
      box({ name: 'light', x: 360, y: FEET }),
      plate({ name: 'txtLv', tone: 'red', x: 270, y: FEET + 40, width: 180, height: 46, labelSize: 28 }),
      box({ name: 'gains', x: 360, y: FEET - 170 }),
    ),
    box(
      { left: 8, right: 8, bottom: 0, height: SHEET, solid: true },
      piece('common/panel.png', { left: 0, right: 0, top: 0, bottom: 0 }),
      heading({ label: '全队基础属性加成', x: 102, y: 30, width: 500 }),
      bonuses('attributes', { x: 48, y: 80, height: 92 }),
      piece('common/divider.png', { x: 60, y: 178, width: 584 }),
      materialSlot('heroes', { x: 130, y: 196 }),
      group(
        'spirits',
        { x: 130, y: 196, width: 110, height: 144 },
        grid({ name: 'cell', type: GridPreset.ITEM1 }),
        text({ name: 'txtCount', ...at(-20, 114, 150, 28), ...middle, fontSize: 22 }),
      ),
      costLine({ name: 'cost', y: 206, showsHeld: true }),
      button({ name: 'btnUp', label: '祭拜', tone: 'jade', x: 330, y: 254, width: 260 }),
    ),
  ),
);
