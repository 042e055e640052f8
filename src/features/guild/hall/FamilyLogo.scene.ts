import { cells, cellsOf, dialog, image, piece, press, scene } from '../../../gamekit/kit';

const FLAG = { width: 150, height: 172 };

export const FamilyLogoScene = scene(
  'family/FamilyLogo',
  dialog(
    '选择会徽',
    600,
    520,
    cells(
      'flags',
      { x: 58, y: 88, width: 484, height: 384, ...cellsOf(FLAG.width, FLAG.height, 3), spacingX: 14, spacingY: 20 },
      press(),
      piece('common/row.png', { ...FLAG }),
      piece('common/row_on.png', { name: 'chosen', ...FLAG }),
      image({ name: 'flag', x: 21, y: 16, width: 108, height: 126 }),
    ),
  ),
);
