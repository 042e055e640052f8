import { at, box, button, middle, piece, scene, storyTitle } from '../../../gamekit/kit';
import { heroCells } from '../events/heroCells';
import { trophyCard } from './trophyCard';

export const CaveTrophyDialogScene = scene('cave/CaveTrophyDialog', {
  ...box(
    { name: 'box', width: 720, height: 1060, centerX: 0, centerY: 0 },
    storyTitle({
      name: 'txtTitle',
      text: '选择一项策略',
      ...at(110, 10, 500, 70),
      ...middle,
      fontSize: 42,
      color: '#ffe58a',
    }),
    trophyCard('card0', { x: 15, y: 110 }),
    trophyCard('card1', { x: 260, y: 110 }),
    trophyCard('card2', { x: 505, y: 110 }),
    box(
      { name: 'below', y: 480, width: 720, height: 570 },
      piece('common/panel_slim.png', { x: 30, width: 660, height: 440 }),
      heroCells(at(62, 30, 600, 380)),
      button({ name: 'btnChoose', label: '选择', x: 260, y: 468 }),
    ),
  ),
  kind: 'dialog',
});
