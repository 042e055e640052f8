/*
 * Lays out a dialog with one list of rewards, 8 inside its inset on all sides.
 */
import { dialog, inset, rewardRows, scene } from '../../../gamekit/kit';

const WIDTH = 680;
const HEIGHT = 940;

export const HuanjingRewardPanelScene = scene(
  'huanjing/HuanjingRewardPanel',
  dialog(
    '爬塔奖励',
    WIDTH,
    HEIGHT,
    inset(36, 72, WIDTH - 72, HEIGHT - 116),
    rewardRows('list', { x: 44, y: 80, width: WIDTH - 88, height: HEIGHT - 132 }),
  ),
);
