import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  costLine,
  grid,
  group,
  image,
  mark,
  middle,
  note,
  numberStepper,
  piece,
  plainButton,
  plate,
  press,
  progress,
  rays,
  scene,
  several,
  signButton,
  text,
} from '../../../gamekit/kit';

const PAPER = 404;
const RING = 400;
/** Around the melting pot: above, and lower towards the middle. */
const places = [
  { x: 40, y: 26 },
  { x: 96, y: 196 },
  { x: 305, y: 268 },
  { x: 514, y: 196 },
  { x: 570, y: 26 },
];

export const SFuwenPanelScene = scene(
  'smithy/SFuwenPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    box(
      { left: 0, right: 0, top: 0, bottom: PAPER, through: true },
      box(
        { width: 720, height: RING, centerY: 0, through: true },
        image({ skin: 'smithy/rune_ring.png', x: 60, y: 10, width: 600, height: 370 }),
        rays(400, { name: 'rays', x: 360, y: 130 }),
        grid({ name: 'product', type: GridPreset.ITEM2, scale: 1.4, x: 283, y: 53 }),
        mark({ name: 'txtWenHao', text: '?', ...at(283, 53, 154, 154), ...middle, fontSize: 84, font: 'title' }),
        plate({ name: 'txtFuwenSucc', tone: 'red', x: 250, y: 216, width: 220, labelSize: 22 }),
        several('runes', places.length, (i) => grid({ type: GridPreset.ITEM1, ...places[i] })),
        box({ name: 'fuwenEff', x: 310, y: 80, width: 100, height: 100, through: true }),
      ),
    ),
    box(
      { name: 'bench', left: 0, right: 0, bottom: 0, height: PAPER, solid: true },
      piece('common/page.png', { left: 0, right: 0, top: 0, bottom: -20 }),
      group(
        'btnSmelt',
        { x: 60, y: 26, width: 400, height: 64 },
        press(),
        note({ text: '熔炼值', ...at(0, 0, 106, 64), valign: 'middle', fontSize: 20 }),
        progress({ name: 'smelt', tone: 'red', x: 112, y: 18, width: 280, height: 28 }),
        mark({ name: 'txtSmelt', ...at(112, 16, 280, 30), ...middle, fontSize: 18, stroke: 4 }),
      ),
      plainButton(
        {
          name: 'btnSkillPre',
          label: '技能预览',
          labelSize: 22,
          labelColor: '#24774b',
          x: 476,
          y: 28,
          width: 126,
          height: 60,
        },
        press(),
      ),
      signButton('help', { name: 'btnRule', x: 616, y: 28 }),
      text({
        text: '设置自动放入数量',
        ...at(40, 114, 180, 60),
        align: 'right',
        valign: 'middle',
        wrap: true,
        fontSize: 20,
      }),
      numberStepper({ name: 'fuwenStepper', scale: 0.92, x: 232, y: 116 }),
      costLine({ name: 'price', y: 206 }),
      button({ name: 'btnAutoAdd', label: '一键添加', tone: 'gold', x: 110, y: 272, width: 230 }),
      button({ name: 'btnFuwenHecheng', label: '合成', x: 380, y: 272, width: 230 }),
    ),
  ),
);
