/*
 * Lays out the fireworks dialog: a picture, one line of rewards for the whole server, one for
 * whoever lights them, and the button. The reward lines get no x here, because the panel centres
 * them once it knows its box.
 */
import { GridPreset } from '../../../../data/GridPreset';
import { at, button, dialog, heading, image, lineGrids, middle, note, scene } from '../../../../gamekit/kit';

const WIDTH = 620;

export const KWDFYanhuaDialogScene = scene(
  'jingji/kingWar/KWDFYanhuaDialog',
  dialog(
    '燃放烟花',
    WIDTH,
    720,
    image({ skin: 'jingji/kingWarDF/fireworks.png', ...at(40, 64, WIDTH - 80, 190) }),
    heading({ label: '全服玩家可获得', ...at(70, 266, 480, 40) }),
    lineGrids({ name: 'rewards1', y: 314, scale: 0.86, room: WIDTH - 100, type: GridPreset.ITEM1 }),
    heading({ label: '本人可获得', ...at(70, 420, 480, 40) }),
    lineGrids({ name: 'rewards2', y: 468, scale: 0.86, room: WIDTH - 100, type: GridPreset.ITEM1 }),
    button({ name: 'btnDFEnter', label: '燃放', x: (WIDTH - 220) / 2, y: 580, width: 220 }),
    note({ text: '点击任意位置关闭', ...at(100, 656, WIDTH - 200, 30), ...middle, fontSize: 20 }),
  ),
);
