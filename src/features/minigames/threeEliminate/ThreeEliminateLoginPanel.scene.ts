/*
 * Lays out the start page as a tree of nodes, whose names are how the panel reaches them. The
 * background, the petals and the two purses hang on the page itself, while the title and the
 * buttons share a box of 720 by 1280 centred on it, and so keep their places to each other on any
 * page.
 */
import { at, box, image, mark, plainButton, press, scene } from '../../../gamekit/kit';
import { skipButton } from '../skipButton';
import { petals, plank, purse } from './parts';
import { FOLDER } from './tables';

/**
 * The title's y is also TITLE_Y in the panel, which sets it on each showing: change both together.
 */
export const ThreeEliminateLoginPanelScene = scene(
  `${FOLDER}/ThreeEliminateLoginPanel`,
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: `${FOLDER}/Login/login_bg.jpg`, centerX: 0, centerY: 0 }),
    petals(14),
    purse('dp_num', 'gold', { left: 20, top: 24 }),
    plainButton({ name: 'btn_add', skin: `${FOLDER}/Public/add.png`, x: 188, y: 24, width: 56, height: 56 }, press()),
    purse('sp_num', 'stamina', { left: 264, top: 24 }),
    box(
      { width: 720, height: 1280, centerX: 0, centerY: 0, through: true },
      image({ name: 'title', skin: `cn/${FOLDER}/Login/title.png`, x: 60, y: 130, ghost: true }),
      plank({ name: 'btn_login', size: 'start', label: '开始', x: 190, y: 980 }),
      box(
        { x: 265, y: 1098, ghost: true },
        image({ skin: `${FOLDER}/Public/stamina.png`, width: 44, height: 44 }),
        mark({ name: 'cost', ...at(50, 0, 140, 44), fontSize: 28, valign: 'middle' }),
      ),
      plank({ name: 'btn_shop', label: '商店', x: 100, y: 1160 }),
      plank({ name: 'btn_bag', label: '背包', x: 380, y: 1160 }),
    ),
    skipButton(),
  ),
);
