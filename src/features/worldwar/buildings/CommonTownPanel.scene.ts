/*
 * Stacks the shared rows of a town around a line of its defenders. Three buttons and the note
 * share the height 744, and `txtJinDu1` covers the place of the bar, so the panel has to show one
 * of them at a time.
 */
import { GridType } from '../../../data/GridPreset';
import { dialog, lineGrids, middle, scene, text } from '../../../gamekit/kit';
import { deed, end, gains, limits, taking, view, WIDTH } from './townParts';

const { GRID_TYPE2, GRID_TYPE3, GRID_TYPE5, GRID_TYPE9 } = GridType;

export const CommonTownPanelScene = scene(
  'copy/worldwar/CommonTownPanel',
  dialog(
    '城池',
    WIDTH,
    868,
    ...view('worldwar/siege.jpg', 236),
    lineGrids({
      name: 'grids',
      y: 310,
      scale: 0.8,
      spaceX: -10,
      type: GRID_TYPE2 + GRID_TYPE3 + GRID_TYPE5 + GRID_TYPE9,
    }),
    ...taking(416),
    text({ name: 'txtJinDu1', x: 216, y: 416, width: 366, height: 62, ...middle, fontSize: 24 }),
    ...limits(488),
    ...gains(572),
    deed('btnCombat', '战斗', 744),
    deed('btnSao', '扫荡', 744),
    ...end(744),
  ),
);
