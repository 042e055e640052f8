/*
 * Lays out the enemies' dialog, with the row of monsters in the inset and the rewards beneath.
 * Neither row has an x of its own, as the panel centres both.
 */
import { GridPreset, GridType } from '../../../../data/GridPreset';
import { button, dialog, inset, lineGrids, scene } from '../../../../gamekit/kit';
import { spoils, WIDTH } from './parts';

export const MonsterDialogScene = scene(
  'family/familyMj/MonsterDialog',
  dialog(
    '敌人阵容',
    WIDTH,
    560,
    inset(40, 76, WIDTH - 80, 176),
    lineGrids({ name: 'monsters', y: 92, scale: 0.9, spaceX: -5, type: GridPreset.HERO1 | GridType.GRID_TYPE7 }),
    ...spoils(272),
    button({ name: 'btnHelp', label: '助战', tone: 'jade', x: 90, y: 444 }),
    button({ name: 'btnFight', label: '挑战', x: 350, y: 444 }),
  ),
);
