/*
 * Lays out the shop: a purse and a way back on the page, and a centred box with rows for the
 * goods. The rows are built alike by their index and carry the same names, so the panel can fill
 * them in a loop.
 */
import { at, box, image, mark, middle, scene, several, signButton } from '../../../gamekit/kit';
import { skipButton } from '../skipButton';
import { plank, purse } from './parts';
import { FOLDER } from './tables';

/**
 * To be spread into a mark. What is written after it wins, as the lighter colour of desc does.
 */
const plain = { stroke: 0, color: '#6b3a2c', valign: 'middle' } as const;

/**
 * Rows are 156 high and begin every 172, which leaves gaps of 16. The fifth goes from 988 to 1144,
 * within the 1280 of its box.
 */
export const ThreeEliminateShopPanelScene = scene(
  `${FOLDER}/ThreeEliminateShopPanel`,
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: `${FOLDER}/Shop/shop_bg.jpg`, centerX: 0, centerY: 0 }),
    signButton('back', { name: 'btn_back', x: 16, y: 16 }),
    purse('dp_num', 'gold', { x: 270, top: 24 }),
    box(
      { width: 720, height: 1280, centerX: 0, centerY: 0, through: true },
      image({ skin: `cn/${FOLDER}/Login/shop.png`, x: 160, y: 130 }),
      several('itemList', 5, (i) =>
        box(
          { x: 40, y: 300 + i * 172, width: 640, height: 156 },
          image({ skin: `${FOLDER}/Shop/item_content.png` }),
          image({ name: 'icon', x: 22, y: 22, width: 108, height: 108 }),
          mark({ name: 'txtName', ...at(150, 16, 290, 40), fontSize: 30, ...plain }),
          mark({ name: 'desc', ...at(150, 58, 300, 80), fontSize: 22, wrap: true, ...plain, color: '#94624c' }),
          image({ skin: `${FOLDER}/Public/gold.png`, x: 490, y: 14, width: 40, height: 40 }),
          mark({ name: 'title', ...at(536, 14, 70, 40), fontSize: 28, ...plain }),
          plank({ name: 'btnBuy', size: 'small', label: '购买', x: 466, y: 66 }),
          mark({ name: 'num', ...at(88, 104, 56, 36), fontSize: 24, ...middle }),
        ),
      ),
    ),
    skipButton(),
  ),
);
