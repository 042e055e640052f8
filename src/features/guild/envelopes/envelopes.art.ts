/*
 * Draws the envelope artwork as SVG text and lists it under the skin paths that scenes ask for.
 * envelope() makes the paper in a given size and colour, open or closed, and treasure() puts a
 * glowing medallion with a thing on a closed one.
 */
import {
  at,
  badge,
  circle,
  down,
  fade,
  glow,
  goldDown,
  line,
  type Pictures,
  picture,
  things,
  tint,
} from '../../../../art/draw';

/** Paper folded into an envelope, with a seal. */
function envelope(w: number, h: number, colour: string, isOpen: boolean): string {
  // An open flap arches above the body, while a closed one hangs down to about the middle.
  const flap = isOpen
    ? `<path d="M8 52 Q${w / 2} -26 ${w - 8} 52z" fill="${down(tint(colour, 0.1), tint(colour, -0.25))}" ${line(4.4)}/>`
    : `<path d="M8 30 V56 Q${w / 2} ${h * 0.52} ${w - 8} 56 V30z" fill="${down(tint(colour, 0.32), tint(colour, 0.05))}" ${line(4.4)}/>`;
  // SVG paints later shapes over earlier ones, so an open flap goes first, behind the body, and a
  // closed one last, over it. Both bodies end 8 above the lower edge: at height 250, 48 + 194 and
  // 14 + 228 both give 242.
  return [
    isOpen ? flap : '',
    `<rect x="6" y="${isOpen ? 48 : 14}" width="${w - 12}" height="${h - (isOpen ? 56 : 22)}" rx="14" fill="${down(tint(colour, 0.12), colour, tint(colour, -0.3))}" ${line(4.6)}/>`,
    `<rect x="15" y="${isOpen ? 58 : 24}" width="${w - 30}" height="${h - (isOpen ? 76 : 42)}" rx="8" fill="none" ${line(2.6, '#f3cb66')} opacity=".7"/>`,
    isOpen ? '' : flap,
  ].join('');
}

/** Offers for tycoons, with what lies in them. */
const treasure = (colour: string, thing: string, size: number) =>
  picture(250, 320, (w, h) =>
    [
      envelope(w, h, colour, false),
      circle(w / 2, h * 0.47, 62, glow('#fff2b4ee', '#ffd25a88', '#ffd25a00')),
      circle(w / 2, h * 0.47, 50, goldDown, line(4.4)),
      at(w / 2 - 36 * size, h * 0.47 - 36 * size, thing, 0.72 * size),
    ].join(''),
  );

export const pictures: Pictures = {
  'familyRed/gh_frame_hb2.png': picture(184, 250, (w, h) => envelope(w, h, '#d8402c', false)),
  'familyRed/gh_frame_hb3.png': picture(184, 250, (w, h) => fade(0.92, envelope(w, h, '#c98a6a', true))),
  'familyRed/seal.png': picture(76, 76, () => circle(38, 38, 34, goldDown, line(4.2))),
  'familyRed/tuhao1.png': treasure('#d8402c', things.coins('#ffc53a', '#ffd76c'), 1),
  'familyRed/tuhao2.png': treasure('#8a4cc0', things.ingot('#ffc53a'), 1.06),
  'familyRed/tuhao3.png': treasure('#d8962a', things.brilliant('#5ec8f0', '#ffc53a'), 1.1),
  'cn/main/image_hongbaorukou.png': badge(['抢红包', 'Grab it!']),
};
