import { at, button, dialog, group, image, press, scene, story, text } from '../../../gamekit/kit';

const held = <const N extends string>(name: N, x: number) =>
  group(
    name,
    { x, y: 172, width: 120, height: 40 },
    image({ name: 'icon', width: 40, height: 40 }),
    text({ name: 'count', x: 46, height: 40, valign: 'middle', fontSize: 24 }),
  );

export const ValhallaOpenGridScene = scene(
  'valhalla/ValhallaOpenGrid',
  dialog(
    '解锁槽位',
    580,
    420,
    image({ name: 'icon', ...at(240, 66, 100, 100), solid: true }, press()),
    text({ name: 'txtHeld', text: '当前拥有', ...at(100, 172, 150, 40), align: 'right', valign: 'middle' }),
    held('stones', 262),
    held('ingots', 392),
    story({ name: 'txtContent', ...at(52, 224, 476, 80), align: 'center', fontSize: 24, leading: 5 }),
    button({ name: 'btnYes', label: '确定', x: 190, y: 312 }),
  ),
);
