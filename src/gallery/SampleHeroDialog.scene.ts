import { button, costLine, dialog, growth, inset, scene, signButton, thingCard } from '../gamekit/kit';

export const SampleHeroDialogScene = scene(
  'gallery/SampleHeroDialog',
  dialog(
    '进阶',
    600,
    764,
    thingCard(90, 70, 420),
    signButton('left', { name: 'btnLeft', x: 22, y: 106 }),
    signButton('right', { name: 'btnRight', x: 518, y: 106 }),
    inset(36, 218, 528, 380),
    growth('growth', 460, { x: 70, y: 232 }),
    costLine({ name: 'gold', y: 610 }),
    costLine({ name: 'fruit', y: 610, showsHeld: true }),
    button({ name: 'btnUp', label: '进阶', tone: 'jade', x: 200, y: 660 }),
  ),
);
