import {
  across,
  rays as beams,
  colours,
  down,
  edge,
  type Figures,
  figure,
  hoop,
  inside,
  line,
  loop,
  type Pictures,
  palettes,
  picture,
  range,
  rect,
  spin,
  still,
  tint,
} from '../../../art/draw';

/** A banner on its pole, 56 by 66. */
const banner = (colour: string) =>
  picture(
    56,
    66,
    () =>
      `<path d="M6 8 H50 V60 L28 48 L6 60z" fill="${down(tint(colour, 0.25), colour, tint(colour, -0.35))}" ${line(3.6)}/><path d="M12 14 H44 V50 L28 41.5 L12 50z" fill="none" ${line(2, '#f3cb66')}/><path d="M2 8 H54" ${line(8)}/><path d="M3.500 8 H52.500" ${line(4, '#edbf52')}/>`,
  );

/** For one of the three best to stand on, 224 by 284: its upper side lies at 24. */
const step = (metal: string) =>
  picture(224, 284, (width) =>
    [
      rect(12, 26, width - 24, 250, 10, across(tint('#7a4a34', -0.1), '#8f5a40', tint('#7a4a34', -0.25)), line(5)),
      edge(24, 52, width - 48, 212, 8, tint(metal, -0.15), 4),
      `<path d="M22 6 H${width - 22} L${width - 4} 44 H4z" fill="${down(tint(metal, 0.5), metal)}" ${line(5)}/>`,
      `<path d="M4 44 H${width - 4} V60 H4z" fill="${down(metal, tint(metal, -0.35))}" ${line(5)}/>`,
    ].join(''),
  );

/** Two sides of a match, 560 by 330, each with the edge that meets the other. */
const side = (colour: string, isLeft: boolean) =>
  picture(560, 330, (width, height) => {
    const shape = isLeft
      ? `M-10 6 H${width - 6} L${width - 96} ${height - 6} H-10z`
      : `M96 6 H${width + 10} V${height - 6} H6z`;
    const rays = range(9).map(
      (i) => `<path d="M${i * 90 - 60} 0 h34 l-90 ${height} h-34z" fill="#ffffff" opacity=".07"/>`,
    );
    return [
      `<path d="${shape}" fill="${across(...(isLeft ? [tint(colour, -0.45), colour] : [colour, tint(colour, -0.45)]))}" ${line(8)}/>`,
      inside(`<path d="${shape}"/>`, rays.join('')),
      `<path d="${shape}" fill="none" ${line(4, '#f3cb66')}/>`,
    ].join('');
  });

/** Light behind the head of somebody who is about to fight. */
const aura = (colour: keyof typeof palettes) => () =>
  figure(
    { rays: beams(palettes[colour], 120, 14), ring: hoop(palettes[colour], 62, 9) },
    { animation: loop(6000, spin('rays'), still('ring')) },
  );

export const pictures: Pictures = {
  'contests/side_red.png': side('#c8402f', true),
  'contests/side_blue.png': side('#3f6fb5', false),
  'contests/step1.png': step('#f0c24a'),
  'contests/step2.png': step('#c3ced8'),
  'contests/step3.png': step('#d0935a'),
  'jingji/image_win.png': banner(colours.red),
  'jingji/image_lose.png': banner('#4a6d9c'),
};

export const figures: Figures = {
  toukuanghou1: aura('fire'),
  toukuanghou2: aura('ice'),
};
