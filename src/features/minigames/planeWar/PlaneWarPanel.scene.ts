/*
 * Lays out the flight from back to front: land, finish, then one layer each for enemies, finds,
 * arrows and hero, with the teaching hand and the level's name on top. Later children cover
 * earlier ones. The finish is END.width wide at x 211, which centres it on a stage of 720.
 */
import { at, box, image, mark, middle, scene } from '../../../gamekit/kit';
import { END } from './flight';

export const PlaneWarPanelScene = scene(
  'planeWar/PlaneWarPanel',
  box(
    { name: 'sky', left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ name: 'bg', skin: 'planeWar/bg.jpg', width: 720, pattern: true }),
    box(
      { name: 'boxEnd', x: 211, width: END.width, height: END.height },
      image({ skin: 'planeWar/imageEnd2.png', x: -151, y: 150, width: 600 }),
      image({ skin: 'planeWar/imageEnd1.png', x: -130, y: 20 }),
      image({ skin: 'planeWar/imageEnd1.png', x: 364, y: 20 }),
      image({ skin: 'planeWar/imageEnd.png' }),
    ),
    box({ name: 'enemyNode' }),
    box({ name: 'buffNode' }),
    box({ name: 'bulletNode' }),
    box({ name: 'heroNode' }),
    box({ name: 'hand' }),
    mark({ name: 'labName', ...at(160, 70, 400, 70), fontSize: 48, stroke: 8, ...middle }),
  ),
);
