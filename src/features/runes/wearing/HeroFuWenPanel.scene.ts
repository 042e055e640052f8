import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  grid,
  group,
  middle,
  note,
  piece,
  plainButton,
  press,
  scene,
  several,
  signButton,
} from '../../../gamekit/kit';
import { runeLines, runeSkills } from '../runeParts';

const WIDE = 336;

/** A slot, and what its rune brings, or how it comes to one. */
const half = (i: number) =>
  box(
    { x: 18 + 348 * i, y: 36, width: WIDE, height: 262, through: true },
    piece('common/inset.png', { width: WIDE, height: 262 }),
    grid({ name: 'cell', type: GridPreset.ITEM2, scale: 0.86, x: 12, y: 18 }),
    note({ name: 'txtLock', ...at(20, 130, WIDE - 40, 28), ...middle }),
    note({ name: 'txtHint', ...at(20, 160, WIDE - 40, 70), ...middle, wrap: true, fontSize: 20 }),
    group(
      'boxRune',
      { width: WIDE, height: 262, through: true },
      runeLines('attributes', 226, { x: 108, y: 18 }, 18),
      runeSkills('skills', WIDE - 12, 2, { x: 12, y: 130 }),
    ),
  );

export const HeroFuWenPanelScene = scene(
  'heroSystem/HeroFuWenPanel',
  box(
    { width: 720, height: 424, through: true },
    several('runes', 2, half),
    plainButton(
      {
        name: 'btnSkillPre',
        label: '技能预览',
        labelSize: 22,
        labelColor: '#24774b',
        x: 128,
        y: 322,
        width: 120,
        height: 64,
      },
      press(),
    ),
    button({ name: 'btnPut', label: '一键穿戴', x: 262, y: 314, width: 190 }),
    button({ name: 'btnYangcheng', label: '养成', x: 262, y: 314, width: 190 }),
    button({ name: 'btnMix', label: '兵符合成', tone: 'gold', x: 464, y: 314, width: 170 }),
    signButton('help', { name: 'btnRule', x: 646, y: 322 }),
  ),
);
