/*
 * Lays out six slots over a picture of the vault, with one light for all of them, a counter, a
 * text and a button. The slots get their places from `placeOf`, which the panel also uses to move
 * the light, so the two stay aligned.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  dialog,
  grid,
  image,
  mark,
  middle,
  piece,
  scene,
  several,
  stamp,
  story,
} from '../../../gamekit/kit';
import { placeOf, SLOT } from './places';

/**
 * Three slots of 136 with gaps of 20 take 448, which leaves the 96 on either side where `placeOf`
 * begins.
 */
const WIDTH = 640;

export const WarBaoKuPanelScene = scene(
  'copy/worldwar/WarBaoKuPanel',
  dialog(
    '宝库',
    WIDTH,
    830,
    image({ skin: 'worldwar/vault.jpg', ...at(38, 62, WIDTH - 76, 540) }),
    several('slots', 6, (i) =>
      box(
        { ...placeOf(i), width: SLOT, height: SLOT },
        piece('common/card.png', { name: 'di', width: SLOT, height: SLOT }),
        grid({ name: 'item', x: 13, y: 13, type: GridPreset.ITEM1 }),
        stamp({ name: 'taken', label: '已领取', x: SLOT / 2, y: SLOT / 2, visible: false }),
      ),
    ),
    box(
      { name: 'light', width: SLOT, height: SLOT, visible: false, ghost: true },
      piece('common/glow.png', { ...at(-52, -52, SLOT + 104, SLOT + 104), alpha: 0.6 }),
      piece('common/cell_on.png', { ...at(-5, -5, SLOT + 10, SLOT + 10) }),
    ),
    mark({ name: 'txtCnt', ...at(120, 90, 400, 40), ...middle, fontSize: 26 }),
    story({ name: 'txtDesc', ...at(60, 622, 520, 60), ...middle }),
    button({ name: 'btnGo', label: '抽取', x: 210, y: 706, width: 220 }),
  ),
);
