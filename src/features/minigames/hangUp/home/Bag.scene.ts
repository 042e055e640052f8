/*
 * Lays out the page of the heroes one owns: a title, a grid of cells named heroList, a hint named
 * empty that invites to recruit, and the ways back and out.
 */
import { at, box, cells, emptyState, middle, scene, storyTitle } from '../../../../gamekit/kit';
import { cover, ground, heroItem, wayBack, wayOut } from '../parts';
import { FOLDER } from '../tables';

export const BagScene = scene(
  `${FOLDER}/pages/Bag`,
  box(
    { ...cover, solid: true },
    ground('bag/img_bg.jpg'),
    storyTitle({ text: '英雄', ...at(210, 22, 300, 70), ...middle, fontSize: 46 }),
    cells(
      'heroList',
      { left: 52, right: 52, top: 140, bottom: 70, cellWidth: 116, cellHeight: 126, spacingX: 9, spacingY: 10 },
      ...heroItem(),
    ),
    emptyState('empty', '还没有英雄，去招募吧', { centerX: 0, centerY: -40 }),
    wayBack(),
    wayOut(),
  ),
);
