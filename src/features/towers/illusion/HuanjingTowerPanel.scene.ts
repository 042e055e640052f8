/*
 * Adds to the common `towerPage` what the towers with a single guardian need: keys, fights left,
 * rewards, rankings and the quick fight. Fields such as `list`, `sky` and `btnReturn`, which the
 * panel also uses, come from `towerPage`.
 */
import { at, box, button, entryButton, mark, middle, moneyItem2, piece, scene } from '../../../gamekit/kit';
import { doors, towerPage } from '../../../gamekit/towers/towerPage';

/**
 * `boxYaoshi` and `boxCount` share one corner; the panel shows just one of them, by the kind of
 * tower.
 */
export const HuanjingTowerPanelScene = scene(
  'huanjing/HuanjingTowerPanel',
  towerPage(
    '通天塔',
    {
      guards: 1,
      guardScale: 0.55,
      gate: doors(),
      more: [],
    },
    box(
      { name: 'boxYaoshi', ...at(6, 100, 190, 100), through: true },
      moneyItem2({ name: 'keys', width: 180 }),
      piece('common/tip.png', { name: 'imgTimeDi', ...at(22, 54, 140, 38) }),
      mark({ name: 'txtTime', ...at(22, 54, 140, 38), ...middle, fontSize: 20 }),
    ),
    box(
      { name: 'boxCount', ...at(12, 104, 340, 44), through: true },
      piece('common/tip.png', { width: 340, height: 44 }),
      mark({ name: 'txtCount', ...at(8, 0, 324, 44), ...middle, fontSize: 20 }),
    ),
    entryButton('btnReward', 'treasure', '奖励', { x: 622, y: 104 }),
    entryButton('btnPaihang', 'rank', '排行', { x: 622, y: 204 }),
    button({ name: 'btnSkip', label: '快速战斗', tone: 'gold', x: 496, bottom: 12 }),
  ),
);
