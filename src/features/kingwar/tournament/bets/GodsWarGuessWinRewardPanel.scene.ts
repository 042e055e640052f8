/*
 * Lays out the result of a bet: a title that rises 36 above the frame, a sentence, the item and
 * its number. The item starts at 600 / 2 - 55 = 245, and the number below is centred on 300, the
 * middle of the width.
 */
import { GridPreset } from '../../../../data/GridPreset';
import { at, grid, mark, middle, note, piece, scene, text, tip } from '../../../../gamekit/kit';

const WIDTH = 600;

export const GodsWarGuessWinRewardPanelScene = scene(
  'jingji/godsWar/godsWarDetail/GodsWarGuessWinRewardPanel',
  tip(
    WIDTH,
    420,
    piece('common/title.png', { name: 'imgTitle', x: 90, y: -36, width: 420 }),
    mark({ name: 'txtResult', ...at(175, -28, 250, 50), ...middle, fontSize: 34, stroke: 6 }),
    text({ name: 'txtState', ...at(44, 64, WIDTH - 88, 90), ...middle, wrap: true, leading: 8, fontSize: 24 }),
    grid({ name: 'reward', x: WIDTH / 2 - 55, y: 170, type: GridPreset.ITEM1 }),
    text({ name: 'txtCnt', ...at(150, 290, 300, 50), ...middle, fontSize: 34 }),
    note({ text: '点击任意位置关闭', ...at(100, 356, 400, 34), ...middle, fontSize: 20 }),
  ),
);
