import { GridPreset } from '../../../data/GridPreset';
import { at, box, button, entryButton, grid, image, mark, middle, piece, scene } from '../../../gamekit/kit';
import { towerPage } from '../../../gamekit/towers/towerPage';

export const ShilianTowerPanelScene = scene(
  'shilian/ShilianTowerPanel',
  towerPage(
    '试炼塔',
    {
      guards: 3,
      guardScale: 0.46,
      gate: [image({ name: 'imgMen', skin: 'shilian/gate.png', ...at(286, 152, 148, 176) })],
      more: [
        box(
          { name: 'boxReward', ...at(14, 176, 104, 104), through: true },
          grid({ name: 'reward', scale: 0.94, type: GridPreset.ITEM1 }),
        ),
      ],
    },
    entryButton('btnReward', 'treasure', '试炼奖励', { x: 622, y: 104 }),
    entryButton('btnShop', 'shop', '宝库兑换', { x: 622, y: 214 }),
    entryButton('btnStar', 'star', '筛选星级', { x: 622, y: 324 }),
    entryButton('btnPaihang', 'rank', '排行榜', { x: 622, y: 434 }),
    box(
      { name: 'boxCount', left: 190, right: 190, bottom: 106, height: 40, ghost: true },
      piece('common/tip.png', { width: 340, height: 40 }),
      mark({ name: 'txtBuyCnt', ...at(8, 0, 324, 40), ...middle, fontSize: 20 }),
    ),
    button({ name: 'btnSd', tone: 'gold', width: 230, bottom: 10 }),
    button({ name: 'btnSkip', label: '开始战斗', width: 230, bottom: 10 }),
  ),
);
