/*
 * Lays out the bag: a background over the whole screen, six cells, and below them the words about
 * the chosen one with the button to use it. The names given here are those by which
 * ThreeEliminateBagPanel fills and presses the parts, so they have to change together.
 */
import { at, box, image, mark, middle, plainButton, press, scene, several, signButton } from '../../../gamekit/kit';
import { skipButton } from '../skipButton';
import { plank, purse } from './parts';
import { FOLDER } from './tables';

/**
 * The inner box keeps 720 by 1280 in the middle, whatever the size of the screen. Cells run in
 * rows of three, 200 apart: i = 4 stands at x 272, y 520. The place of empty overlaps that of
 * itemDesc, which works because the panel fills one just when the other is hidden.
 */
export const ThreeEliminateBagPanelScene = scene(
  `${FOLDER}/ThreeEliminateBagPanel`,
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: `${FOLDER}/Shop/shop_bg.jpg`, centerX: 0, centerY: 0 }),
    signButton('back', { name: 'btn_back', x: 16, y: 16 }),
    purse('sp_num', 'stamina', { x: 270, top: 24 }),
    box(
      { width: 720, height: 1280, centerX: 0, centerY: 0, through: true },
      image({ skin: `cn/${FOLDER}/Login/bag.png`, x: 160, y: 130 }),
      several('list', 6, (i) =>
        plainButton(
          {
            skin: `${FOLDER}/Shop/cell.png`,
            x: 72 + (i % 3) * 200,
            y: 320 + Math.floor(i / 3) * 200,
            width: 176,
            height: 176,
          },
          press(),
          image({ name: 'chosen', skin: `${FOLDER}/Shop/chosen.png` }),
          image({ name: 'icon', x: 28, y: 22, width: 120, height: 120 }),
          mark({ name: 'num', ...at(96, 128, 70, 36), fontSize: 26, ...middle }),
        ),
      ),
      image({ skin: `${FOLDER}/Shop/shop_box.png`, x: 40, y: 750 }),
      mark({ name: 'itemName', ...at(80, 780, 560, 56), fontSize: 36, stroke: 0, color: '#a83a58', ...middle }),
      mark({
        name: 'itemDesc',
        ...at(80, 840, 560, 70),
        fontSize: 26,
        stroke: 0,
        color: '#6b3a2c',
        wrap: true,
        ...middle,
      }),
      mark({
        name: 'empty',
        text: '这里还没有东西',
        ...at(80, 820, 560, 60),
        fontSize: 26,
        stroke: 0,
        color: '#94624c',
        ...middle,
      }),
      plank({ name: 'btn_use', label: '使用', x: 240, y: 926 }),
    ),
    skipButton(),
  ),
);
