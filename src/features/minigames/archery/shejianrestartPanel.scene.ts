/*
 * Lays out the end of a series: turning rays behind a wreath, the rings and the time, and two
 * buttons. The buttons leave 60 free on either side of the 640 and 40 between them.
 */
import { at, box, button, image, mark, middle, rays, scene } from '../../../gamekit/kit';

export const shejianrestartPanelScene = scene(
  'shejian/shejianrestartPanel',
  box(
    { name: 'box', width: 640, height: 760, centerX: 0, centerY: 0 },
    rays(760, { name: 'rays', x: 320, y: 290 }),
    image({ skin: 'shejian/wreath.png', x: 170, y: 165 }),
    image({ skin: 'cn/shejian/success.png', x: 90, y: 20 }),
    mark({ name: 'scoreText', ...at(40, 440, 560, 60), fontSize: 44, stroke: 8, color: '#ffe08a', ...middle }),
    mark({ name: 'timeText', ...at(40, 506, 560, 40), fontSize: 26, ...middle }),
    button({ name: 'btnAgain', label: '继续挑战', x: 60, y: 600, width: 240 }),
    button({ name: 'btnRank', label: '查看排名', x: 340, y: 600, width: 240, tone: 'gold' }),
  ),
);
