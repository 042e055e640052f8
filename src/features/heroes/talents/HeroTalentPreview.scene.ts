import { cells, cellsOf, dialog, inset, scene, skillCard } from '../../../gamekit/kit';

export const HeroTalentPreviewScene = scene(
  'heroSystem/HeroTalentPreview',
  dialog(
    '天赋预览',
    640,
    820,
    inset(26, 72, 588, 716),
    cells(
      'levels',
      { x: 36, y: 80, width: 568, height: 700, ...cellsOf(568, 124, 1), spacingY: 10, paddingTop: 4 },
      skillCard('talent', { width: 568 }),
    ),
  ),
);
