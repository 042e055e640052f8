import { button, costLine, dialog, middle, moneyItem, note, scene } from '../../../gamekit/kit';
import { crystalPair } from './crystalCard';
import { CHANGE_HEIGHT } from './sizes';

export const ShuiJingChangeScene = scene(
  'heroSystem/ShuiJingChange',
  dialog(
    '饰品转换',
    660,
    CHANGE_HEIGHT,
    moneyItem({ name: 'money1', x: 130, y: 70, width: 190 }),
    moneyItem({ name: 'money2', x: 340, y: 70, width: 190 }),
    ...crystalPair(208),
    note({ text: '所需材料：', x: 40, width: 580, bottom: 170, height: 30, ...middle, fontSize: 20 }),
    costLine({ name: 'gold', bottom: 128 }),
    costLine({ name: 'stone', bottom: 128 }),
    button({ name: 'btnSave', label: '保存', tone: 'gold', bottom: 36 }),
    button({ name: 'btnTrans', label: '转换', tone: 'red', bottom: 36 }),
  ),
);
