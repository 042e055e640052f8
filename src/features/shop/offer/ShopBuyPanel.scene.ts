import { attributeBlock, deeds, descriptionBlock, INNER, X } from '../../../gamekit/itemInfo/infoBlocks';
import { WIDTH } from '../../../gamekit/itemInfo/itemInfoSizes';
import { box, costLine, dialog, scene, thingCard } from '../../../gamekit/kit';

export const ShopBuyPanelScene = scene(
  'shop/ShopBuyPanel',
  dialog(
    '物品详情',
    WIDTH,
    600,
    box({ name: 'card', height: 134 }, thingCard(X, 0, INNER, costLine({ name: 'price', x: 134, y: 82 }))),
    descriptionBlock('boxDaoju'),
    attributeBlock('boxEquip', '装备属性'),
    attributeBlock('suit', '套装属性'),
    deeds(),
  ),
);
