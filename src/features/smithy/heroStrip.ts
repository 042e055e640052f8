import { GridPreset } from '../../data/GridPreset';
import { cellLayers } from '../../gamekit/cells/layers';
import { cells, piece, signButton } from '../../gamekit/kit';

const CELL = 110;

/** The heroes along the top of a page, 128 high. `HeroPage` fills it. */
export const heroStrip = [
  piece('common/inset_dark.png', { left: 62, right: 62, top: 0, height: 128, alpha: 0.8 }),
  cells(
    'heroList',
    { direction: 'horizontal', x: 72, y: 9, width: 576, height: CELL, cellWidth: CELL, cellHeight: CELL, spacingX: 6 },
    ...cellLayers(GridPreset.HERO2),
  ),
  signButton('left', { name: 'btnLeft', x: 6, y: 26 }),
  signButton('right', { name: 'btnRight', x: 654, y: 26 }),
] as const;
