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
  smallButton,
  tabRow,
} from '../../../gamekit/kit';

const WIDTH = 704;
const HEIGHT = 1100;
const TOP = 136;
const SIDE = 36;
const INNER = WIDTH - 2 * SIDE;
/** Below the best guild, and below the grand prize. */
const LIST = 244;

const place = at(SIDE, TOP, INNER, HEIGHT - TOP - 44);
const ground = inset(-4, LIST, INNER + 8, place.height - LIST);
const list = { x: 4, y: LIST + 8, height: place.height - LIST - 16 };

export const DragonLairRankPanelScene = scene(
  'dragonlair/DragonLairRankPanel',
  dialog(
    '公会排行',
    WIDTH,
    HEIGHT,
    tabRow('btnMainType', { x: 42, y: 66 }, '公会排行', '达标奖励'),
    box(
      { name: 'box1', ...place },
      champion('best', '龙脉之主', 'res/image/com/dragonlair/throne.jpg', {}),
      smallButton({ name: 'btnReward', label: '排行奖励', tone: 'blue', x: 12, y: 156, width: 150 }),
      ground,
      giftRanking('listPanel', INNER - 8, list),
    ),
    box(
      { name: 'box2', ...place },
      grandPrize('great', { deed: '', hint: '占领皇宫后即可领取奖励', y: 12 }),
      smallButton({ name: 'btnGet', label: '领取', x: INNER - 140, y: 112 }),
      ground,
      rewardRows('listRewardPanel', { ...list, width: INNER - 8 }),
    ),
  ),
);
