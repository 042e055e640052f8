import { dialog, gold, image, list, scene, text, thingCard } from '../../../gamekit/kit';
import { block, INNER, skillRows, X } from '../infoBlocks';
import { HEAD, LINE, WIDTH } from '../itemInfoSizes';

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
    block(
      'attributes',
      '兵符属性',
      list(
        {
          name: 'lines',
          x: 16,
          y: HEAD + 5,
          width: INNER - 32,
          cellWidth: INNER - 32,
          cellHeight: LINE,
          pullsWhenFits: false,
        },
        image({ name: 'icon', y: 4, width: 36, height: 36 }),
        text({ name: 'txtKey', x: 46, width: 210, height: LINE, valign: 'middle' }),
        text({ name: 'txtValue', x: 266, width: 110, height: LINE, valign: 'middle' }),
        image({ name: 'imgRare', skin: 'res/image/cn/common/image_xiyou.png', x: 390, y: 4 }),
      ),
    ),
    block('abilities', '兵符技能', skillRows()),
  ),
);
