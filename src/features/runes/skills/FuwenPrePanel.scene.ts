import { INNER, runeBlocks, X } from '../../../gamekit/itemInfo/infoBlocks';
import { WIDTH } from '../../../gamekit/itemInfo/itemInfoSizes';
import { button, dialog, gold, group, image, note, scene, story, text, thingCard } from '../../../gamekit/kit';

const line = { height: 34, valign: 'middle' } as const;

export const FuwenPrePanelScene = scene(
  'fuwen/FuwenPrePanel',
  dialog(
    '兵符信息',
    WIDTH,
    760,
    thingCard(
      X,
      64,
      INNER,
      text({ text: '价值评分', x: 138, y: 84, width: 110, ...line }),
      text({ name: 'txtScore', x: 252, y: 84, width: 200, fontSize: 26, color: gold, ...line }),
    ),
    ...runeBlocks(),
    group(
      'boxRandom',
      { x: X, width: INNER, height: 34 },
      text({ text: '随机稀有属性', x: 62, color: gold, ...line }),
      image({ skin: 'cn/common/image_xiyou.png', x: 390 }),
    ),
    note({ name: 'txtPossible', text: '可能出现的兵符技能组合:', x: X + 12, width: INNER - 24, ...line }),
    story({ name: 'txtDesc2', x: X + 12, width: INNER - 24 }),
    button({ name: 'btnSkill', label: '技能预览', tone: 'blue', x: 190, width: 220 }),
  ),
);
