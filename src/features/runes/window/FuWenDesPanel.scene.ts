import { runeBlocks } from '../../../gamekit/itemInfo/infoBlocks';
import { at, box, button, gold, scene, text } from '../../../gamekit/kit';
import { ALTAR, PAGE } from '../sizes';

const FOOT = PAGE - 84;

export const FuWenDesPanelScene = scene(
  'fuwen/FuWenDesPanel',
  box(
    { width: 600, height: PAGE, through: true },
    text({ text: '价值评分', ...at(150, ALTAR, 140, 40), align: 'right', valign: 'middle' }),
    text({ name: 'txtScore', ...at(306, ALTAR, 200, 40), valign: 'middle', fontSize: 28, color: gold }),
    ...runeBlocks(),
    button({ name: 'btnOff', label: '卸下', tone: 'blue', x: 86, y: FOOT }),
    button({ name: 'btnChange', label: '更换', x: 314, y: FOOT }),
    button({ name: 'btnSplit', label: '分解', tone: 'blue', x: 86, y: FOOT }),
    button({ name: 'btnWear', label: '穿戴', x: 314, y: FOOT }),
  ),
);
