import { at, box, champion, dialog, giftRanking, inset, raceBoard, scene, tabRow } from '../../../gamekit/kit';

const WIDTH = 704;
const HEIGHT = 1100;
const SIDE = 36;
const INNER = WIDTH - 2 * SIDE;
const BOARD = at(SIDE, 136, INNER, HEIGHT - 180);
/** Below the best of all. */
const LIST = 244;

export const BattleFieldRankPanelScene = scene(
  'battlefield/BattleFieldRankPanel',
  dialog(
    '战场排行',
    WIDTH,
    HEIGHT,
    tabRow('tabs', { x: 42, y: 66 }, '战场排行', '排行奖励'),
    box(
      { name: 'boxRanks', ...BOARD },
      champion('best', '战场之神', 'res/image/com/battlefield/shrine.jpg', {}),
      inset(-4, LIST, INNER + 8, BOARD.height - LIST),
      giftRanking('ranks', INNER - 8, { x: 4, y: LIST + 8, height: BOARD.height - LIST - 16 }),
    ),
    box(
      { name: 'boxTiers', ...BOARD },
      inset(-4, 0, INNER + 8, BOARD.height),
      raceBoard('tiers', INNER - 8, { x: 4, y: 8, height: BOARD.height - 16 }),
    ),
  ),
);
