/*
 * Lays out the resonance tab: the shared level on a crystal, the six best heroes below it, and a
 * sheet with the slots, their count and a button for more. The sheet begins at 372, just under the
 * level plates of the heroes, whose lowest edge is at 364.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  cells,
  figure,
  grid,
  heading,
  image,
  insetDown,
  mark,
  middle,
  note,
  piece,
  plate,
  rays,
  scene,
  several,
  signButton,
  text,
} from '../../../gamekit/kit';

/** Where the six best ones stand, in an arc around the light. */
const HALL = 372;
/**
 * Where the feet stand. The first box begins at 15 and 120, and its figure at 55 and 170 inside,
 * which brings it back to 70 and 290.
 */
const places = [
  [70, 290],
  [186, 314],
  [302, 326],
  [418, 326],
  [534, 314],
  [650, 290],
] as const;

/**
 * Five cells of 110, four gaps of 14 and the left padding of 12 make 618 in a row. The label ends
 * at 142, within the cell height of 144.
 */
export const ValhallaGongmingPanelScene = scene(
  'valhalla/ValhallaGongmingPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    rays(620, { name: 'rays', x: 360, y: 100, alpha: 0.7 }),
    image({ skin: 'valhalla/crystal.png', x: 280, y: 6 }),
    piece('common/plate.png', at(290, 116, 140, 46)),
    mark({ name: 'txtLv', ...at(296, 114, 128, 46), ...middle, fontSize: 30, color: '#ffe9a0' }),
    several('best', 6, (i) =>
      box(
        { x: places[i][0] - 55, y: places[i][1] - 170, width: 110, height: 200 },
        image({ skin: 'valhalla/stand.png', x: -1, y: 148 }),
        figure({ name: 'hero', x: 55, y: 170 }),
        plate({ name: 'lv', x: 10, y: 176, width: 90, height: 32 }),
      ),
    ),
    box(
      { left: 8, right: 8, top: HALL, bottom: 0, solid: true },
      piece('common/panel.png', { left: 0, right: 0, top: 0, bottom: 0 }),
      heading({ label: '共鸣槽位', x: 162, y: 28, width: 380 }),
      text({ name: 'txtCount', ...at(470, 30, 130, 40), align: 'right', valign: 'middle', fontSize: 24 }),
      signButton('plus', { name: 'btnAdd', x: 612, y: 22 }),
      insetDown(34, 82, 34, 42),
      cells(
        'list',
        {
          left: 38,
          right: 38,
          top: 86,
          bottom: 46,
          cellWidth: 110,
          cellHeight: 144,
          columns: 5,
          spacingX: 14,
          spacingY: 6,
          paddingLeft: 12,
          paddingTop: 14,
          paddingBottom: 12,
        },
        grid({ name: 'cell', type: GridPreset.HERO2 }),
        note({ name: 'label', ...at(-6, 112, 122, 30), ...middle, fontSize: 18 }),
      ),
    ),
  ),
);
