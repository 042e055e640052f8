/*
 * Lays out the dialog of the fifty draws: a banner with its title above a list of tasks.
 */
import { at, dialog, image, inset, rewardRows, scene } from '../../../gamekit/kit';

/**
 * The banner is 704 - 72 = 632 wide, the width its picture is drawn at.
 */
const WIDTH = 704;

export const HaoQiPanelScene = scene(
  'haoqi/HaoQiPanel',
  dialog(
    '送五十抽',
    WIDTH,
    1000,
    image({ skin: 'haoqi/ground.jpg', ...at(36, 44, WIDTH - 72, 270) }),
    image({ skin: 'cn/haoqi/bg_hq50c.png', ...at(52, 120, 420, 110) }),
    inset(36, 322, WIDTH - 72, 634),
    rewardRows('tasks', { x: 46, y: 332, width: WIDTH - 92, height: 614 }),
  ),
);
