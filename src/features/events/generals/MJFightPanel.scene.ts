/*
 * Lays out the page of the famous generals: ground and title above, and a centred block with
 * stage, power, rewards and button. The panel fills it and decides which parts are visible.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  eventGround,
  heading,
  insetDown,
  largeButton,
  lineGrids,
  middle,
  piece,
  plate,
  scene,
  stamp,
  text,
} from '../../../gamekit/kit';

/**
 * With 30 on either side this fills a width of 720.
 */
const WIDTH = 660;
/**
 * Parts are centred by taking half their width from it: the plate of 280 starts at 330 - 140 =
 * 190.
 */
const MIDDLE = WIDTH / 2;

/**
 * Button and stamp overlap on purpose, since the panel shows only one of them. Icon and power get
 * their final x from the panel too, once the number is known.
 */
export const MJFightPanelScene = scene(
  'kaifu/MJFightPanel',
  eventGround(
    {
      ground: 'kaifu/bg_11609.jpg',
      title: 'cn/kaifu/img_11609.png',
      about: '路遥知马力，主公且让末将一试！',
    },
    insetDown(30, 300, 30, 24),
    box(
      { left: 30, right: 30, top: 300, bottom: 24 },
      box(
        { centerY: 0, width: WIDTH, height: 560 },
        plate({ name: 'txtStage', tone: 'red', ...at(MIDDLE - 140, 0, 280, 56), labelSize: 30 }),
        text({ text: '推荐战力', ...at(0, 84, WIDTH, 34), ...middle }),
        piece('common/icon_power.png', { name: 'iconPower', ...at(0, 126, 52, 52) }),
        text({ name: 'txtPower', y: 126, height: 52, valign: 'middle', fontSize: 44 }),
        heading({ label: '通关奖励', ...at(MIDDLE - 240, 208, 480, 40) }),
        lineGrids({ name: 'rewards', y: 268, type: GridPreset.ITEM1 }),
        largeButton({ name: 'btnFight', label: '挑战', x: MIDDLE - 150, y: 430 }),
        stamp({ name: 'cleared', label: '已通关', x: MIDDLE, y: 480, scale: 1.6 }),
      ),
    ),
  ),
);
