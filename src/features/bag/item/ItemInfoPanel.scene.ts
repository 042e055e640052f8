import {
  attributeBlock,
  block,
  deeds,
  descriptionBlock,
  INNER,
  skillRows,
  X,
} from '../../../gamekit/itemInfo/infoBlocks';
import { HEAD, WIDTH } from '../../../gamekit/itemInfo/itemInfoSizes';
import {
  box,
  dialog,
  gold,
  grid,
  group,
  image,
  list,
  mark,
  numberStepper1,
  piece,
  scene,
  several,
  signButton,
  smallButton,
  text,
  thingCard,
} from '../../../gamekit/kit';

export const ItemInfoPanelScene = scene(
  'bag/ItemInfoPanel',
  dialog(
    '物品详情',
    WIDTH,
    600,
    box(
      { name: 'card', height: 134 },
      thingCard(
        X,
        0,
        INNER,
        group(
          'power',
          { right: 14, y: 84, height: 36, width: 190 },
          piece('common/plate_red.png', { width: 190, height: 36 }),
          mark({ name: 'txtZdl', x: 10, width: 170, height: 34, align: 'center', valign: 'middle', fontSize: 20 }),
        ),
      ),
    ),
    descriptionBlock('itemDescBox'),
    attributeBlock('equipInfoBox', '装备属性'),
    attributeBlock('suit', '套装属性'),
    block(
      'boxXiangqian',
      '器灵镶嵌',
      several('sockets', 3, (i) => grid({ x: 70 + 144 * i, y: HEAD + 6, scale: 0.9 })),
    ),
    block('boxskill', '铸魂效果', skillRows()),
    group(
      'boxCount',
      { x: X, width: INNER },
      numberStepper1({ name: 'stepper', x: (INNER - 420) / 2 }),
      group(
        'reward',
        { centerX: 0, width: 200, height: 40 },
        image({ name: 'icon', width: 44, height: 44 }),
        text({ name: 'count', x: 54, width: 146, height: 44, valign: 'middle', fontSize: 26, color: gold }),
      ),
    ),
    box(
      { name: 'boxWorn', height: 60 },
      smallButton({ name: 'btnUp', width: 160, label: '升星', tone: 'jade' }),
      smallButton({ name: 'btnQianghua', width: 160, label: '强化', tone: 'jade' }),
      smallButton({ name: 'btnQiling', width: 160, label: '器灵', tone: 'jade' }),
    ),
    deeds(),
    group(
      'boxWays',
      { x: 20, width: WIDTH - 40 },
      piece('common/panel_slim.png', { width: WIDTH - 40, top: -12, bottom: -12 }),
      list(
        { name: 'list', x: 24, width: WIDTH - 88, cellWidth: 250, cellHeight: 70, columns: 2, spacingX: 12 },
        smallButton({ name: 'btnWay', y: 5, width: 250, tone: 'blue' }),
      ),
    ),
    signButton('help', { name: 'btnHelp', x: -8, y: -10 }),
  ),
);
