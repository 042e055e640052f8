/*
 * Lays out the dialog after a flight: verdict picture, effect, countdown and two buttons. The x of
 * `btnIn` is just a start, as the panel places that button anew whenever it is shown.
 */
import { at, box, button, image, mark, middle, scene } from '../../../gamekit/kit';

export const PlaneWarResultPanelScene = scene(
  'planeWar/PlaneWarResultPanel',
  box(
    { name: 'box', width: 720, height: 760, centerX: 0, centerY: 0, solid: true },
    image({ name: 'bgResult2', x: 60, y: 250 }),
    box({ name: 'effect', x: 360, y: 320 }),
    mark({ name: 'labTime', ...at(100, 440, 520, 50), fontSize: 28, ...middle }),
    button({ name: 'btnIn', label: '进入三国战场', x: 247, y: 600, width: 260, tone: 'gold' }),
    button({ name: 'btnAgain', label: '重新开始', x: 392, y: 600, width: 260 }),
  ),
);
