import { button, costLine, dialog, insetDown, middle, moneyItem, note, piece, scene } from '../../../gamekit/kit';
import { crystalCard } from './crystalCard';
import { CHANGE_HEIGHT } from './sizes';

export const ShuiJingChangeScene = scene(
  'heroSystem/ShuiJingChange',
  dialog(
    '饰品转换',
    660,
    CHANGE_HEIGHT,
    moneyItem({ name: 'money1', x: 130, y: 70, width: 190 }),
    moneyItem({ name: 'money2', x: 340, y: 70, width: 190 }),
    insetDown(36, 146, 344, 208),
    insetDown(344, 146, 36, 208),
    crystalCard('now', { x: 46, y: 170 }),
    crystalCard('next', { x: 354, y: 170 }),
    piece('common/arrow_right.png', { x: 308, y: 214 }),
    note({ text: '所需材料：', x: 40, width: 580, bottom: 170, height: 30, ...middle, fontSize: 20 }),
    costLine({ name: 'gold', bottom: 128 }),
    costLine({ name: 'stone', bottom: 128 }),
    button({ name: 'btnSave', label: '保存', tone: 'gold', bottom: 36 }),
    button({ name: 'btnTrans', label: '转换', tone: 'red', bottom: 36 }),
  ),
);
