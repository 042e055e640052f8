/*
 * Lays out the dialog that sells the pass, with two rows of items, a line of text and the price
 * below. The button and the stamp for a bought pass share one place, and the panel decides which
 * is seen.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  dialog,
  heading,
  image,
  inset,
  lineGrids,
  middle,
  priceButton,
  scene,
  stamp,
  text,
} from '../../../gamekit/kit';

const WIDTH = 640;

/** Things in a row, under what they are. */
const things = <const N extends string>(name: N, label: string, y: number) =>
  [
    heading({ label, x: 70, y, width: WIDTH - 140 }),
    inset(44, y + 48, WIDTH - 88, 134),
    lineGrids({ name, y: y + 62, scale: 0.96, room: WIDTH - 120, type: GridPreset.ITEM1 }),
  ] as const;

export const ThemeJHSPanelScene = scene(
  'yuying/themeToken/ThemeJHSPanel',
  dialog(
    '超级玩家',
    WIDTH,
    850,
    image({ skin: 'themeToken/super.png', ...at(36, 62, WIDTH - 72, 180) }),
    ...things('grids', '激活即可获得', 262),
    ...things('grids2', '累计点数共可获得', 462),
    text({
      text: '激活超级玩家，即可获得大量点数，更有丰厚激活奖励可领取',
      ...at(50, 656, WIDTH - 100, 64),
      ...middle,
      wrap: true,
      fontSize: 20,
    }),
    priceButton('buy', { x: (WIDTH - 200) / 2, y: 732, tone: 'red' }),
    stamp({ name: 'imgBuy', label: '已购买', x: WIDTH / 2, y: 768, scale: 1.4 }),
  ),
);
