import { box, button, dialog, growth, heading, inset, materialSlot, scene, several } from '../gamekit/kit';

export const SampleStarDialogScene = scene(
  'gallery/SampleStarDialog',
  dialog(
    '升星',
    600,
    640,
    inset(36, 74, 528, 152),
    growth('growth', 460, { x: 70, y: 84 }),
    heading({ label: '升星材料', x: 60, y: 240 }),
    several('slots', 2, (i, name) => materialSlot(name, { x: 170 + 150 * i, y: 300 })),
    box({ name: 'gains', x: 300, y: 200 }),
    button({ name: 'btnUp', label: '升星', tone: 'jade', x: 200, y: 500 }),
  ),
);
