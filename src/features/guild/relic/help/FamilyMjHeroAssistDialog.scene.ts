/*
 * Lays out the choice of a hero to lend: rewards on top, the heroes below, one button to confirm.
 */
import { GridPreset, GridType } from '../../../../data/GridPreset';
import { heroChoice } from '../../../../gamekit/growth/heroChoice';
import { at, button, dialog, lineGrids, middle, note, scene } from '../../../../gamekit/kit';

const WIDTH = 660;

/**
 * The list and empty parts that the panel fills come out of heroChoice. The button's x of 230
 * centres a width of 200 in 660.
 */
export const FamilyMjHeroAssistDialogScene = scene(
  'family/familyMj/FamilyMjHeroAssistDialog',
  dialog(
    // The blank tells it from the choice of somebody to carry a weapon.
    '武将选择 ',
    WIDTH,
    960,
    lineGrids({ name: 'rewards', y: 76, scale: 0.9, type: GridPreset.ITEM1 }),
    note({ text: '武将仅用于帮助完成收集，不会消耗', ...at(40, 186, WIDTH - 80, 32), ...middle, fontSize: 20 }),
    ...heroChoice(224, 600, GridType.GRID_TYPE2 | GridType.GRID_TYPE3),
    button({ name: 'btnSure', label: '确定', x: 230, y: 846 }),
  ),
);
