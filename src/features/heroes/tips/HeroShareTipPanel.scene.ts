import { GridPreset } from '../../../data/GridPreset';
import {
  box,
  grid,
  heroAttributes,
  heroSkills,
  inset,
  note,
  scene,
  several,
  signButton,
  skillGrid,
  tip,
} from '../../../gamekit/kit';
import { tipHead } from './HeroInfoSimple.scene';

const title = (text: string, x: number, y: number, width = 92) =>
  note({ text, x, y, width, height: 28, valign: 'middle', fontSize: 20 });
const STEP = 98;
const worn = (i: number, y: number) => grid({ x: 36 + STEP * i, y, scale: 0.8, type: GridPreset.ITEM1 });
/** Four pieces of equipment, and below them the ornament and the treasure. */
const equip = (i: number) => (i < 4 ? worn(i, 430) : worn(5 - i, 560));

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
    title('宝物', 36, 530),
    title('饰品', 36 + STEP, 530),
    several('equips', 6, equip),
    title('兵符', 36 + 2 * STEP, 530),
    several('runes', 2, (i) => worn(i + 2, 560)),
    box(
      { name: 'boxPower', y: 660, width: 600, height: 130 },
      title('赋能', 36, 0, 200),
      several('powers', 3, (i) => skillGrid({ x: 36 + 110 * i, y: 30 })),
    ),
  ),
);
