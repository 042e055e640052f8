import { GridPreset } from '../../../data/GridPreset';
import { at, cells, dialog, emptyState, grid, inset, scene, signButton, tabRow } from '../../../gamekit/kit';
import { TROPHY, trophyCard } from './trophyCard';

const LIST = at(42, 152, 636, 660);

export const CaveHouqinDialogScene = scene(
  'cave/CaveHouqinDialog',
  dialog(
    '后勤',
    720,
    860,
    tabRow('tabs', { x: 50, y: 80, width: 540 }, '策略', '物品'),
    signButton('help', { name: 'btnHelp', x: 618, y: 82 }),
    inset(36, 146, 648, 672),
    cells(
      'strategies',
      {
        ...LIST,
        cellWidth: TROPHY.width,
        cellHeight: TROPHY.height,
        spacingX: 14,
        spacingY: 12,
        paddingLeft: 4,
        paddingTop: 6,
      },
      trophyCard('card', {}),
    ),
    cells(
      'items',
      { ...LIST, cellWidth: 110, cellHeight: 110, spacingX: 14, spacingY: 14, paddingLeft: 12, paddingTop: 12 },
      grid({ name: 'grid', type: GridPreset.ITEM1 }),
    ),
    emptyState('empty', '', { x: 160, y: 380 }),
  ),
);
