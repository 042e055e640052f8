/*
 * Lays out the victory box, centred on the screen: rays, a picture and a title, then the
 * campaign's name and two buttons to stay or leave. It spreads a plain box and sets the dialog
 * kind itself instead of using the dialog helper with its title.
 */
import { at, box, button, image, mark, middle, rays, scene, storyTitle } from '../../../gamekit/kit';

export const CaveEndDialogScene = scene('cave/CaveEndDialog', {
  ...box(
    { name: 'box', width: 720, height: 700, centerX: 0, centerY: 0 },
    rays(720, { name: 'rays', x: 360, y: 220 }),
    image({ skin: 'caves/passed.png', x: 150, y: 34, width: 420, height: 320 }),
    storyTitle({ text: '完美通关', ...at(110, 330, 500, 90), ...middle, fontSize: 64, color: '#ffe58a' }),
    mark({ text: '恭喜您已通关', ...at(110, 430, 500, 40), ...middle, fontSize: 28 }),
    storyTitle({ name: 'txtName', ...at(60, 476, 600, 60), ...middle, fontSize: 40 }),
    button({ name: 'btnStay', label: '留下', tone: 'gold', x: 130, y: 580 }),
    button({ name: 'btnLeave', label: '离开', x: 390, y: 580 }),
  ),
  kind: 'dialog',
});
