/*
 * Lays out the battlefield page as a scrolling grid whose cells hold a paper, a number and three
 * stars. The names given here are the keys by which Chapter reaches the parts.
 */
import { at, box, cells, image, mark, middle, press, scene, several, storyTitle } from '../../../gamekit/kit';
import { cover, ground, wayBack, wayOut } from './parts';
import { FOLDER } from './tables';

/**
 * On a page 720 wide, 624 pixels remain between the margins; four cells of 148 with three gaps of
 * 10 take 622.
 */
export const ChapterScene = scene(
  `${FOLDER}/pages/Chapter`,
  box(
    { ...cover, solid: true },
    ground('fight/img_fight.jpg'),
    storyTitle({ text: '战场', ...at(210, 22, 300, 70), ...middle, fontSize: 46 }),
    cells(
      'chapterList',
      {
        left: 48,
        right: 48,
        top: 140,
        bottom: 60,
        cellWidth: 148,
        cellHeight: 158,
        spacingX: 10,
        spacingY: 12,
        elastic: 50,
      },
      box(
        { name: 'place', width: 148, height: 158 },
        press(),
        image({ name: 'paper' }),
        mark({ name: 'level', ...at(14, 22, 120, 66), ...middle, fontSize: 46 }),
        several('stars', 3, (i) =>
          image({ x: 40 + i * 34, y: i === 1 ? 116 : 110, width: 36, height: 36, anchorX: 0.5, anchorY: 0.5 }),
        ),
      ),
    ),
    wayBack(),
    wayOut(),
  ),
);
