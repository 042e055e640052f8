/*
 * Draws the battle's pictures as SVG: rings on the ground, the signs of numbers, bars, camp
 * badges, buffer icons and worded badges. The pictures table maps each path to its drawing, and
 * each fills the star of a pattern with one name after another. The signs take their widths from
 * advances and SIGN_EDGE, so a change there changes the pictures as well.
 */
import {
  badge,
  down,
  drawBuff,
  drawMark,
  each,
  line,
  type Pictures,
  picture,
  rect,
  stateNames,
  text,
} from '../../../art/draw';
import { advances, SIGN_EDGE } from './damageSigns';

const signs = Object.keys(advances);
/**
 * Fill and outline of each style of numbers. The key becomes the first part of the file name, so 5
 * styles with 12 signs give 60 pictures.
 */
const styles: Record<string, [string, string]> = {
  n1: [down('#ffffff', '#ffe9a8', '#ffc04a'), '#4a1c0f'],
  n2: [down('#fff6a0', '#ff9a3c', '#f0401c'), '#5a0c08'],
  n3: [down('#f0ffd8', '#8ff08a', '#2fae5c'), '#0f3f24'],
  n4: [down('#ffe6ff', '#d89af6', '#8a4cd0'), '#2f1050'],
  n5: [down('#f0fcff', '#8fdcff', '#3f8fe8'), '#0f2c5a'],
};

function digit(glyph: string, style: string): string {
  const wide = advances[glyph]!;
  const [fill, stroke] = styles[style]!;
  const natural = glyph === '1' ? 23 : 29;
  // Fits the glyph to its advance but keeps it readable: "0" stays at 29 / 29 = 1, "1" would be 13
  // / 23 = 0.57 and is held at 0.7, "4" would be 1.28 and is held at 1.22.
  const squeeze = Math.max(0.7, Math.min(1.22, wide / natural));
  // Half the advance plus half the edge is the middle of the picture: for "0" it is 14.5 + 5 =
  // 19.5 of 39.
  return `<g transform="translate(${wide / 2 + SIGN_EDGE / 2} 0) scale(${squeeze.toFixed(2)} 1)">${text(0, 44, glyph, { size: 50, fill, stroke, width: 9 })}</g>`;
}

/**
 * The radius of half the height rounds the ends, and the pale strip on top is a gloss that leaves
 * 3 free on either side.
 */
const bar = (top: string, bottom: string) => (width: number, height: number) =>
  rect(0, 0, width, height, height / 2, down(top, bottom)) +
  rect(3, 1.4, width - 6, height * 0.34, height * 0.17, '#fff', 'opacity=".5"');

/** A ring on the ground, in the colour of a side. */
const ring = (light: string, dark: string) =>
  picture(
    128,
    64,
    () =>
      `<ellipse cx="64" cy="34" rx="58" ry="25" fill="${down(`${dark}66`, `${light}88`)}" ${line(3.4, dark)}/><ellipse cx="64" cy="33" rx="48" ry="19" fill="none" ${line(2.4, light)}/>`,
  );

export const pictures: Pictures = {
  'lineup/place.png': ring('#8ff0c8', '#1f6a54'),
  'lineup/place_other.png': ring('#ffb09a', '#8b2113'),
  ...each(
    'battle/firstBattle/*.png',
    Object.keys(styles).flatMap((style) => signs.map((sign) => `${style}_${sign}`)),
    (name) => {
      // The name parts cleanly at "_", because neither a style nor a sign contains one: "n1_+"
      // gives "n1" and "+".
      const [style, sign] = name.split('_') as [string, string];
      return picture(advances[sign] + SIGN_EDGE, 56, () => digit(sign, style));
    },
  ),
  'battle/firstBattle/bloodDi.png': picture(100, 24, (width) =>
    rect(0.8, 0.8, width - 1.6, 22.4, 7, down('#1c0e08', '#3f261a'), line(1.6, '#120805')),
  ),
  'battle/firstBattle/bloodR.png': picture(94, 9, bar('#ff9a80', '#d6301f')),
  'battle/firstBattle/bloodG.png': picture(94, 9, bar('#b4f59a', '#2fae4c')),
  'battle/firstBattle/bloodLoss.png': picture(94, 9, bar('#fffdf0', '#ffcf8a')),
  'battle/firstBattle/mpBar.png': picture(94, 6, bar('#ffe88a', '#e89a22')),
  ...each('common/ck_zhenrong*.png', [1, 2, 3, 4, 5, 6, 7] as const, (camp) =>
    picture(60, 66, () => drawMark(`common/camp_${camp}.png`)),
  ),
  ...each('buff/*.png', stateNames, (name) => picture(34, 34, () => drawBuff(name))),
  'cn/battle/zd_txt_baoji.png': badge(['暴击', 'Critical']),
  'cn/battle/zd_txt_gedang.png': badge(['格挡', 'Block']),
  'cn/battle/zd_txt_wushuanggedang.png': badge(['无双格挡', 'Peerless block'], 124),
};
