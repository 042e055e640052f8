import { box, image } from '../../engine/parts';
import { scene } from '../../engine/scene';
import { cream, ink, strokeDark } from '../../uikit/kit/colours';
import { piece } from '../../uikit/kit/frames';
import { mark, note, text } from '../../uikit/kit/texts';
import { grid } from '../grid/parts';

export const AttrItemScene = scene(
  'component/AttrItem',
  box(
    { width: 260, height: 40 },
    image({ name: 'iconAttr', width: 40, height: 40 }),
    note({ name: 'txtKey', x: 46, height: 40, valign: 'middle', fontSize: 22 }),
    text({ name: 'txtValue', x: 128, height: 40, valign: 'middle' }),
  ),
);

export const ChenghaoScene = scene(
  'component/Chenghao',
  box({ name: 'boxMagic', x: 100 }),
  image({ name: 'imgTitle', width: 200, height: 116 }),
  mark({ name: 'txtTitle', x: 22, width: 156, height: 30, align: 'center', fontSize: 24 }),
);

export const HeroRankItemScene = scene(
  'grid/HeroRankItem',
  grid({ name: 'grid' }),
  box(
    { name: 'box', x: -10, y: 96, width: 130, height: 48, visible: false },
    piece('common/plate_red.png', { name: 'rankBg', width: 130, height: 48 }),
    piece('common/plate_red.png', { name: 'infoRank', width: 130, height: 34 }),
    text({
      ...{ name: 'rankTxt', width: 130, height: 34, align: 'center', valign: 'middle' },
      ...{ color: cream, stroke: 4, strokeColor: strokeDark, leading: 0 },
    }),
  ),
);

export const ExchangeShopItemScene = scene(
  'commonpanel/ExchangeShopItem',
  box(
    { width: 110, height: 60 },
    box(
      { name: 'img1', width: 110, height: 60 },
      piece('common/pill.png', { width: 110, height: 60 }),
      text({ name: 'txt1', width: 110, height: 60, align: 'center', valign: 'middle', fontSize: 24, color: ink }),
    ),
    box(
      { name: 'img2', width: 110, height: 60 },
      piece('common/pill_on.png', { width: 110, height: 60 }),
      mark({ name: 'txt2', width: 110, height: 60, align: 'center', valign: 'middle', fontSize: 24 }),
    ),
    piece('common/line.png', { name: 'imgLine', x: 110, y: 28, width: 14 }),
  ),
);
