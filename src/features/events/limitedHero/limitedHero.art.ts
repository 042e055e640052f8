import {
  at,
  circle,
  dais,
  down,
  drawPlace,
  each,
  fade,
  glow,
  type LightName,
  line,
  medallion,
  type Pictures,
  type PlaceName,
  picture,
  rect,
  rim,
  swirls,
  things,
  tint,
} from '../../../../art/draw';

/** Of the hero's feet on the page. */
const FLOOR = 596;

interface Stage {
  place: PlaceName;
  light: LightName;
  /** Falls on the hero. */
  shine: string;
  tone: 'red' | 'purple';
}
const byDay: Stage = { place: 'heaven', light: 'dawn', shine: '#ffe9a0', tone: 'red' };
const byNight: Stage = { place: 'altar', light: 'spirit', shine: '#e0b0ff', tone: 'purple' };

const stage = ({ place, light, shine, tone }: Stage) =>
  picture(720, 1200, (width, height) =>
    [
      drawPlace(place, { width, height, light, seed: 14, horizon: 0.36, tone }),
      fade(0.9, circle(360, FLOOR - 220, 430, glow(`${shine}ee`, `${shine}55`, `${shine}00`))),
      at(360, FLOOR + 52, dais(tone), 1.6),
      `<rect width="${width}" height="250" fill="${down('#1f0d08cc', '#1f0d0800')}"/>`,
      `<rect y="${height - 420}" width="${width}" height="420" fill="${down('#1f0d0800', '#1f0d08bb')}"/>`,
    ].join(''),
  );

const frame = (colour: string) =>
  picture(640, 96, (width, height) =>
    [
      rect(3, 3, width - 6, height - 6, 22, down(`${tint(colour, 0.1)}ee`, `${tint(colour, -0.4)}ee`), line(4)),
      rim(9, 9, width - 18, height - 18, 17, 2.6),
      swirls(width, 22, 28, 0.66, '#f3cb66', 2.2),
    ].join(''),
  );

export const pictures: Pictures = {
  'limitHero/xssjl_bg.jpg': stage(byDay),
  'limitHero/xssjl_bg2.jpg': stage(byNight),
  'limitHero/zj_frame_ggdi.png': frame('#8b2a18'),
  'limitHero/zj_frame_ggdi2.png': frame('#553080'),
  'limitHero/preview.jpg': picture(548, 786, (width, height) =>
    [
      drawPlace('heaven', { width, height, light: 'dawn', seed: 14, horizon: 0.4 }),
      circle(width / 2, 380, 330, glow('#fff6d0ee', '#ffe9a055', '#ffe9a000')),
      at(width / 2, 556, dais('red'), 1.15),
      `<rect y="${height - 260}" width="${width}" height="260" fill="${down('#1f0d0800', '#1f0d08cc')}"/>`,
    ].join(''),
  ),
  ...each('yunying/sub/*.png', [120, 4402], () => medallion(things.helmet('#c8402f', '#ffc53a'), '#8a5cc0')),
  ...each('yunying/sub/*.png', [3081, 4302], () => medallion(things.mask('#b284e0', '#ffc53a'), '#3c2382')),
};
