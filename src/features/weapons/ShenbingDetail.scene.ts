import { GridPreset } from '../../data/GridPreset';
import {
  at,
  button,
  cream,
  dialog,
  grid,
  heading,
  image,
  scene,
  story,
  storyTitle,
  strokeDark,
} from '../../gamekit/kit';
import { skillLines } from './skillLines';

export const ShenbingDetailScene = scene(
  'weapons/ShenbingDetail',
  dialog(
    '神兵',
    680,
    560,
    image({ name: 'imgHead', ...at(36, 56, 608, 140) }),
    grid({ name: 'weapon', x: 54, y: 70, type: GridPreset.ITEM2 }),
    storyTitle({ name: 'txtName', ...at(182, 72, 320, 52), valign: 'middle', fontSize: 38 }),
    grid({ name: 'hero', x: 524, y: 70, type: GridPreset.HERO2 }),
    story({ name: 'txtHero', ...at(184, 128, 330, 40), color: cream, stroke: 4, strokeColor: strokeDark }),
    heading({ label: '神兵技能', x: 100, y: 208 }),
    skillLines('panel', { x: 40, y: 256, height: 180 }),
    button({ name: 'btnPutOn', label: '装 备', x: 230, bottom: 38, width: 220 }),
  ),
);
