import { block, INNER, skillRows, X } from '../../../gamekit/itemInfo/infoBlocks';
import { HEAD, SKILL, WIDTH } from '../../../gamekit/itemInfo/itemInfoSizes';
import {
  attrItem,
  button,
  cellsOf,
  dialog,
  gain,
  image,
  list,
  type Part,
  piece,
  plainButton,
  press,
  scene,
  text,
  thingCard,
} from '../../../gamekit/kit';

const SLOT = 250;

/** What the player still has to choose. */
const openSlot = (width: number, height: number, ...more: Part[]) =>
  plainButton(
    {
      name: 'btnOpen',
      skin: 'common/row_gold.png',
      slice: '24,24,24,24',
      width,
      height,
      labelColor: gain,
      labelSize: 22,
    },
    press(),
    image({ skin: 'grid/cm_icon_jia.png', x: 12, y: (height - 36) / 2, width: 36, height: 36 }),
    ...more,
  );

export const FuwenCustomizePanelScene = scene(
  'bag/FuwenCustomizePanel',
  dialog(
    '定制兵符',
    WIDTH,
    700,
    thingCard(X, 64, INNER),
    block(
      'attributes',
      '基础属性',
      list(
        {
          name: 'slots',
          x: 8,
          y: HEAD + 8,
          width: INNER - 16,
          ...cellsOf(SLOT, 60, 2),
          spacingX: 12,
          spacingY: 8,
          pullsWhenFits: false,
        },
        piece('common/row.png', { width: SLOT, height: 60 }),
        attrItem({ name: 'attr', x: 12, y: 10 }),
        openSlot(SLOT, 60),
      ),
    ),
    block('abilities', '兵符技能', skillRows(openSlot(INNER - 32, SKILL - 10))),
    text({
      name: 'txtHint',
      text: '点击空位选择属性与技能',
      x: X,
      width: INNER,
      height: 30,
      align: 'center',
      fontSize: 20,
    }),
    button({ name: 'btnSure', label: '确定', x: 200 }),
  ),
);
