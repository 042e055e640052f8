import {
  at,
  box,
  champion,
  dialog,
  giftRanking,
  grandPrize,
  inset,
  rewardRows,
  scene,
  tabRow,
} from '../../../gamekit/kit';

const WIDTH = 704;
const HEIGHT = 1100;
const TOP = 136;
const SIDE = 36;
const INNER = WIDTH - 2 * SIDE;
/** Below the best of all, and below the grand prize. */
const LIST = 244;

const place = at(SIDE, TOP, INNER, HEIGHT - TOP - 44);
const ground = inset(-4, LIST, INNER + 8, place.height - LIST);
const list = { x: 4, y: LIST + 8, height: place.height - LIST - 16 };

export const WarRewardPanelScene = scene(
  'copy/worldwar/WarRewardPanel',
  dialog(
    '奖励',
    WIDTH,
    HEIGHT,
    tabRow('btnMainType', { x: 42, y: 66 }, '战神奖励', '攻城奖励'),
    box(
      { name: 'box1', ...place },
      champion('best', '上周战神', 'res/image/com/worldwar/shrine.jpg', {}),
      ground,
      giftRanking('ranks', INNER - 8, list),
    ),
    box(
      { name: 'box2', ...place },
      grandPrize('great', { deed: '攻破皇城', hint: '占领后在皇宫领取奖励', y: 12 }),
      ground,
      rewardRows('listRewardPanel', { ...list, width: INNER - 8 }),
    ),
  ),
);
