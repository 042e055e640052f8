/*
 * Lays out the list of ships to attack, adding loot and a picture of the ship to each row of the
 * shared layout.
 */
import { GridPreset } from '../../../data/GridPreset';
import { targetsScene } from '../../../gamekit/contests/targetsScene';
import { at, image, lineGrids } from '../../../gamekit/kit';

export const ShipPlayerListPanelScene = targetsScene(
  'ship/ShipPlayerListPanel',
  { none: '该河道暂无可拦截船只', fight: '挑战' },
  lineGrids({ name: 'rewards', x: 134, y: 54, scale: 0.8, spaceX: -12, room: 282, type: GridPreset.ITEM2 }),
  image({ name: 'ship', ...at(426, 8, 160, 134) }),
);
