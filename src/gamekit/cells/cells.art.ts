// What item cells and heads are made of, and the marks on them.
import {
  at,
  badge,
  blur,
  cellGround,
  circle,
  down,
  drawMark,
  each,
  edge,
  fromTo,
  glow,
  inside,
  line,
  type Pictures,
  picture,
  piece,
  rarityOf,
  rect,
  solid,
  stampOfClaim,
  star,
  text,
  tint,
} from '../../../art/draw';

const small = (fill: string, edgeColour: string, size = 20) =>
  picture(
    size,
    size,
    () =>
      `<path d="${star(size / 2, size / 2 + 0.6, size / 2 - 1.2, size / 4.1)}" fill="${fill}" ${line(2, edgeColour)}/>`,
  );

/** A hero's rank from ten stars on: as many jewels as ranks before a light. */
function greatStar(width: number, height: number, jewels: number): string {
  const size = height - 4;
  const gap = jewels > 1 ? (width - size) / (jewels - 1) : 0;
  const from = jewels > 1 ? size / 2 : width / 2;
  const jewel = (i: number) =>
    `<path d="${star(from + i * gap, height / 2 + 1, size / 2 - 1, size / 4.2)}" fill="${down('#fff3c0', '#ff7a4c', '#c8283c')}" ${line(2.6, '#5d0f18')}/>`;
  const light = glow('#ffe9a0cc', '#ff8a3c44', '#ff8a3c00');
  return `<ellipse cx="${width / 2}" cy="${height / 2}" rx="${width / 2}" ry="${height / 2}" fill="${light}"/>${fromTo(
    0,
    jewels - 1,
  )
    .map(jewel)
    .join('')}`;
}
const greatWidths: Record<number, number> = { 7: 76, 8: 88 };

const gradeColours: Record<string, string> = { D: '#9b9b93', C: '#5fae57', B: '#4a8fd6', A: '#9a62cf', S: '#f0982a' };
const grade = (letters: string) => {
  const colour = gradeColours[letters[0]!]!;
  const style = {
    size: 32,
    fill: down('#fffbe0', tint(colour, 0.15)),
    stroke: tint(colour, -0.6),
    width: 7,
    spacing: -2,
  };
  return picture(26 + letters.length * 18, 40, (width) => text(width / 2, 32, letters, style));
};
const grades = ['D', 'C', 'B', 'A', 'S', 'SS', 'SSS'];

const ground = (rarity: number) => picture(110, 110, () => cellGround(rarity));

export const pictures: Pictures = {
  ...each('grid/image_gridBg*.png', fromTo(1, 8), (tier) => ground(rarityOf(tier))),
  ...each('grid/image_heroBg*.png', fromTo(1, 8), (tier) => ground(rarityOf(tier))),
  'grid/image_gridBgGray.png': ground(0),
  'grid/image_gridBgKong.png': picture(110, 110, () => drawMark('common/cell_empty.png')),
  ...each('grid/camp*.png', [1, 2, 3, 4, 5, 6, 7] as const, (camp) =>
    picture(60, 66, () => drawMark(`common/camp_${camp}.png`)),
  ),
  ...each('grid/icon_zhiye*.png', [1, 2, 3, 4, 5] as const, (job) =>
    picture(58, 58, (size) => at(0, 0, drawMark(`common/job_${job}.png`), size / 50)),
  ),

  'grid/image_xingxing.png': small(down('#fff6b0', '#ffcf3c', '#ee8f1c'), '#7a3d0c'),
  'grid/image_xingxing0.png': small(down('#8d8073', '#b3a592'), '#5a4c3f'),
  'grid/image_xingxing2.png': small(down('#ffe0ff', '#d06af0', '#8a2cc0'), '#451060'),
  'grid/image_xingxingV.png': small(down('#e6fbff', '#5fc8f0', '#2a78c8'), '#123a66', 18),
  ...each('grid/image_xingxing*.png', fromTo(3, 8), (tier) =>
    picture(greatWidths[tier] ?? 56, 26, (width, height) => greatStar(width, height, tier - 2)),
  ),
  ...each('grid/*.png', grades, grade),
  ...each('grid/*2.png', grades, grade),

  ...each('grid/image_lock*.png', [1, 2, 3], () => picture(44, 50, () => drawMark('common/lock.png'))),
  ...each('grid/image_mask*.png', [1, 2, 3], (kind) =>
    picture(kind === 2 ? 102 : 110, kind === 2 ? 102 : 110, (size) =>
      rect(3, 3, size - 6, size - 6, 15, '#1a0d06', 'opacity=".58"'),
    ),
  ),
  'grid/frame_select.png': picture(
    110,
    110,
    () =>
      edge(5, 5, 100, 100, 17, '#1d4a36', 8) +
      edge(5, 5, 100, 100, 17, '#7df0b4', 4) +
      at(28, 32, drawMark('common/tick.png')),
  ),
  // Around a round head: its middle is free.
  'grid/head_on.png': picture(
    150,
    150,
    () =>
      circle(75, 75, 58, 'none', `stroke="#ffd24a" stroke-width="16" opacity=".75" ${blur(6)}`) +
      circle(75, 75, 57, 'none', 'stroke="#7c4f14" stroke-width="7"') +
      circle(75, 75, 57, 'none', 'stroke="#fff0a8" stroke-width="3.6"'),
  ),
  'grid/frame_tishi.png': picture(28, 28, () => drawMark('common/dot.png')),
  'grid/frame_shuliang.png': picture(100, 22, (width, height) =>
    inside(
      // As the tile's own ground ends below.
      `<path d="M4 0 H${width - 4} V${height - 17} Q${width - 4} ${height - 5} ${width - 16} ${height - 5} H16 Q4 ${height - 5} 4 ${height - 17}z"/>`,
      rect(0, 0, width, height, 0, down('#1a0d0600', '#1a0d0699')),
    ),
  ),
  'grid/frame_jindutiaodi1.png': piece('common/progress.png', 110, 20),
  'grid/frame_jindutiao1.png': piece('common/progress_jade.png', 106, 16),
  'grid/cm_icon_jia.png': picture(
    50,
    50,
    () =>
      `<path d="M25 8 V42 M8 25 H42" ${line(15, '#6b4e2d')}/><path d="M25 8 V42 M8 25 H42" ${line(8.5, '#fff3d0')}/>`,
  ),
  'grid/bg_bannerzi.png': picture(130, 24, (width, height) => rect(0, 0, width, height, 8, '#1a0d06')),
  'grid/image_suipian.png': picture(46, 46, (size) => solid('jigsaw-piece', size, '#ffc53a')),

  'common/cm_frame_cz.png': picture(
    66,
    30,
    (width, height) =>
      `<path d="M2 2 H${width - 4} L${width - 14} ${height / 2} L${width - 4} ${height - 2} H2z" fill="${down('#f2664c', '#b32e1e')}" ${line(2.6, '#4a0f08')}/>`,
  ),
  'cn/common/image_xiyou.png': badge(['稀有', 'Rare']),
  'cn/common/img_yilingqu.png': stampOfClaim(['已领取', 'Claimed']),
  'cn/mail/icon_yilingqu.png': stampOfClaim(['已领取', 'Claimed']),
};
