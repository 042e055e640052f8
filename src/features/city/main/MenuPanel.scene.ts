import { BEYOND, box, footBar, group, image, mark, middle, piece, press, redDot, scene } from '../../../gamekit/kit';

const HEIGHT = 136;
const WIDTH = 720 / 7;

const tab = <const N extends string>(name: N, place: number, icon: string, label: string) =>
  group(
    name,
    { x: Math.round(place * WIDTH), width: Math.round(WIDTH), height: HEIGHT },
    press({ sound: 'page', downscale: 1.06 }),
    piece('common/bar_bottom_on.png', { name: 'plate', x: -7, width: 117, height: HEIGHT + BEYOND, visible: false }),
    box({ name: 'light', x: WIDTH / 2, y: 62 }),
    image({ name: 'icon', skin: `menu/tab_${icon}.png`, centerX: 0, y: 28, width: 68, height: 68 }),
    mark({ name: 'label', text: label, centerX: 0, y: 95, width: 90, height: 32, ...middle, even: true }),
    group(
      'lock',
      { centerX: 0, y: 64, width: 90, height: 30, visible: false },
      piece('common/plate.png', { width: 90, height: 30 }),
      piece('common/lock.png', { x: 9, y: 3, width: 20, height: 23 }),
      mark({ name: 'when', x: 31, width: 52, height: 30, align: 'center', valign: 'middle', fontSize: 18 }),
    ),
    redDot({ name: 'dot', x: 72, y: 22 }),
  );

export const MenuPanelScene = scene(
  'main/MenuPanel',
  box(
    { name: 'box', left: 0, right: 0, bottom: 0, height: HEIGHT, solid: true },
    footBar(HEIGHT - 10, { name: 'imgBg' }),
    tab('btnCity', 0, 'city', '主城'),
    tab('btnCopy', 1, 'dungeon', '副本'),
    tab('btnFamily', 2, 'guild', '公会'),
    tab('btnZhengZhan', 3, 'campaign', '征战'),
    tab('btnBag', 4, 'bag', '仓库'),
    tab('btnHero', 5, 'hero', '武将'),
    tab('btnPet', 6, 'pet', '神仙'),
  ),
);
