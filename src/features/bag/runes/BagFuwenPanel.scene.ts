import { INNER, runeBlocks, X } from '../../../gamekit/itemInfo/infoBlocks';
import { WIDTH } from '../../../gamekit/itemInfo/itemInfoSizes';
import { dialog, gold, scene, text, thingCard } from '../../../gamekit/kit';

export const BagFuwenPanelScene = scene(
  'bag/BagFuwenPanel',
  dialog(
    '兵符信息',
    WIDTH,
    600,
    thingCard(
      X,
      64,
      INNER,
      text({ text: '价值评分', x: 138, y: 84, width: 110, height: 36, valign: 'middle' }),
      text({ name: 'txtScore', x: 252, y: 84, width: 200, height: 36, valign: 'middle', fontSize: 26, color: gold }),
    ),
    ...runeBlocks(),
  ),
);
