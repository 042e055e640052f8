import {
  at,
  box,
  button,
  buttonRow,
  dialog,
  gain,
  group,
  growth,
  heading,
  image,
  mark,
  middle,
  piece,
  plate,
  progress,
  scene,
  several,
  signButton,
  smallButton,
  text,
} from '../../../gamekit/kit';
import { materials } from './materials';
import { VIEW } from './upgradeSizes';

const WIDTH = 660;

export const FiefUpgradePanelScene = scene(
  'fief/FiefUpgradePanel',
  dialog(
    '升级',
    WIDTH,
    1060,
    image({ skin: 'fief/site.jpg', ...VIEW }),
    several('looks', 2, () =>
      box(
        { width: 280, height: VIEW.height },
        image({ name: 'terrace', x: 140, y: 214, anchorX: 0.5, anchorY: 0.5 }),
        image({ name: 'building', x: 140, y: 226, anchorX: 0.5, anchorY: 1 }),
        plate({ name: 'txtLv', ...at(80, VIEW.height - 46, 120, 38) }),
      ),
    ),
    piece('common/arrow_right.png', { name: 'arrow', x: WIDTH / 2 - 22, y: VIEW.y + 110 }),
    box({ name: 'spSuccess', x: WIDTH / 2, y: VIEW.y + VIEW.height - 20, ghost: true }),
    signButton('info', { name: 'btnAttr', x: WIDTH - 112, y: VIEW.y + 12 }),
    group(
      'store',
      { ...at(40, 0, 580, 70) },
      piece('common/row.png', { width: 580, height: 70 }),
      image({ name: 'icon', ...at(14, 10, 50, 50) }),
      progress({ name: 'bar', tone: 'gold', ...at(74, 20, 344, 30) }),
      mark({ name: 'count', ...at(74, 19, 344, 30), ...middle, fontSize: 20 }),
      smallButton({ name: 'btnHarvest', label: '收获', tone: 'gold', x: 434, y: 5 }),
    ),
    growth('growth', 540, { x: 66 }),
    group(
      'needs',
      { y: 0, width: WIDTH, height: 214, through: true },
      heading({ label: '升级材料', x: 90 }),
      materials('materials', 200, 48),
      text({ name: 'txtNeedLv', ...at(40, 184, 580, 30), ...middle, color: gain }),
    ),
    heading({ name: 'txtTop', label: '等级已达上限', labelSize: 28, x: 90 }),
    group(
      'deeds',
      { width: WIDTH, height: 76, through: true },
      ...buttonRow(
        0,
        WIDTH,
        button({ name: 'btnDismantle', label: '拆除', tone: 'blue' }),
        button({ name: 'btnUpgrade', label: '升级' }),
      ),
    ),
  ),
);
