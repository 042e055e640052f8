import { GridPreset } from '../../../../data/GridPreset';
import {
  at,
  box,
  button,
  dialog,
  grid,
  image,
  inset,
  mark,
  middle,
  note,
  progress,
  ribbon,
  scene,
  several,
  signButton,
  text,
} from '../../../../gamekit/kit';
import { MOST_ITEMS, roads } from './roads';

const WIDTH = 680;
const COLUMN = 196;

export const FamilyMjTreasureDialogScene = scene(
  'family/familyMj/FamilyMjTreasureDialog',
  dialog(
    '公会宝藏',
    WIDTH,
    1010,
    image({ skin: 'familyMj/treasury.jpg', ...at(36, 60, WIDTH - 72, 330) }),
    box({ name: 'speff', x: WIDTH / 2, y: 200, ghost: true }),
    image({ skin: 'familyMj/treasure.png', ...at(WIDTH / 2 - 140, 96, 280, 221) }),
    several('stars', 4, (i) => image({ skin: 'common/star.png', ...at(WIDTH / 2 - 104 + i * 54, 72, 46, 46) })),
    image({ skin: 'familyMj/icon_shandianqiu.png', ...at(122, 326, 56, 56) }),
    progress({ name: 'jindu', tone: 'gold', x: 176, y: 336, width: 368, height: 36 }),
    mark({ name: 'txtCnt', ...at(176, 336, 368, 34), ...middle, fontSize: 22 }),
    text({
      text: '公会成员通关探索遗迹第1层 可为公会宝藏提供1点能量，',
      ...at(50, 402, WIDTH - 100, 32),
      ...middle,
      fontSize: 20,
    }),
    text({ text: '宝藏能量达到一星即可获得对应的星级奖励', ...at(50, 434, WIDTH - 100, 32), ...middle, fontSize: 20 }),
    several('roads', roads.length, (c) =>
      box(
        at(36 + c * 206, 476, COLUMN, 368),
        inset(0, 0, COLUMN, 368),
        ribbon({ label: roads[c].treasure, x: 8, y: 8, width: COLUMN - 16, height: 46, labelSize: 22 }),
        several('items', MOST_ITEMS, (r) => grid({ x: 53, y: 66 + r * 98, scale: 0.82, type: GridPreset.ITEM1 })),
      ),
    ),
    note({ name: 'txtSend', ...at(50, 852, WIDTH - 100, 34), ...middle, fontSize: 20 }),
    signButton('help', { name: 'btnRule', x: 60, y: 902 }),
    button({ name: 'btnCheck', label: '宝藏一览', tone: 'gold', x: (WIDTH - 250) / 2, y: 896, width: 250 }),
  ),
);
