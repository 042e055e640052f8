import { GridPreset } from '../../../data/GridPreset';
import {
  box,
  grid,
  heroAttributes,
  heroSkills,
  inset,
  note,
  scene,
  signButton,
  skillGrid,
  tip,
} from '../../../gamekit/kit';
import { tipHead } from './HeroInfoSimple.scene';

const title = (text: string, x: number, y: number, width = 92) =>
  note({ text, x, y, width, height: 28, valign: 'middle', fontSize: 20 });
const CELL = 90;
const worn = <const N extends string>(name: N, x: number, y: number) =>
  grid({ name, x, y, scale: 0.8, type: GridPreset.ITEM1 });

export const HeroShareTipPanelScene = scene(
  'heroSystem/HeroShareTipPanel',
  tip(
    600,
    820,
    ...tipHead(),
    signButton('chat', { name: 'btnComment', x: 500, y: 32 }),
    signButton('help', { name: 'btnInfo', x: 504, y: 106 }),
    heroAttributes('attributes', { x: 36, y: 174, width: 540 }),
    title('技能', 36, 220, 200),
    inset(30, 250, 540, 140),
    box({ x: 30, y: 262 }, heroSkills('skills', { width: 540 })),
    title('装备', 36, 400, 200),
    worn('equip1', 36, 430),
    worn('equip2', 36 + 98, 430),
    worn('equip3', 36 + 2 * 98, 430),
    worn('equip4', 36 + 3 * 98, 430),
    title('宝物', 36, 530),
    worn('equip6', 36, 560),
    title('饰品', 134, 530),
    worn('equip5', 134, 560),
    title('兵符', 232, 530),
    worn('rune1', 232, 560),
    worn('rune2', 330, 560),
    box(
      { name: 'boxPower', y: 660, width: 600, height: 130 },
      title('赋能', 36, 0, 200),
      skillGrid({ name: 'power1', x: 36, y: 30 }),
      skillGrid({ name: 'power2', x: 36 + CELL + 20, y: 30 }),
      skillGrid({ name: 'power3', x: 36 + 2 * (CELL + 20), y: 30 }),
    ),
  ),
);
