import {
  button,
  checkBox,
  costLine,
  dialog,
  middle,
  moneyItem,
  note,
  scene,
  smallButton,
  text,
} from '../../../gamekit/kit';
import { crystalPair } from './crystalCard';
import { UP_HEIGHT } from './sizes';

export const ShuiJingUpPanelScene = scene(
  'heroSystem/ShuiJingUpPanel',
  dialog(
    '饰品进阶',
    660,
    UP_HEIGHT,
    moneyItem({ name: 'money1', x: 38, y: 70, width: 186 }),
    moneyItem({ name: 'money2', x: 237, y: 70, width: 186 }),
    moneyItem({ name: 'money3', x: 436, y: 70, width: 186 }),
    ...crystalPair(328),
    smallButton({ name: 'btnBest', label: '查看终极形态', tone: 'blue', x: 210, bottom: 260, width: 240 }),
    checkBox({ name: 'btnSelect', x: 190, bottom: 208 }),
    text({
      name: 'txtSelect',
      text: '锁定当前属性类别',
      x: 246,
      bottom: 202,
      width: 260,
      height: 60,
      valign: 'middle',
    }),
    note({ text: '所需材料：', x: 40, width: 580, bottom: 174, height: 30, ...middle, fontSize: 20 }),
    costLine({ name: 'gold', bottom: 132 }),
    costLine({ name: 'stone', bottom: 132 }),
    costLine({ name: 'diamonds', bottom: 132 }),
    button({ name: 'btnUp', label: '进阶', tone: 'jade', x: 230, bottom: 40 }),
  ),
);
