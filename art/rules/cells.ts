// What item cells and figures are decorated with.
import { glyph, solid, text } from '../glyphs';
import { controls } from '../kit/controls';
import { campBadge, campColours, cellGround, drawMark } from '../kit/marks';
import { circle, edge, goldDown, rect, star } from '../kit/shapes';
import { at, down, fade, glow, line, rarityColours, tint } from '../svg';
import { type Rule, rule } from './rule';

/** Tiers count from 1 and go on where the colours end. */
const rarityOf = (tier: number) => Math.max(0, Math.min(rarityColours.length, tier) - 1);
const scaled = (body: string, from: number, to: number) => at(0, 0, body, to / from);

const gradeColours: Record<string, string> = { D: '#9b9b93', C: '#5fae57', B: '#4a8fd6', A: '#9a62cf', S: '#f0982a' };
const slots = ['', 'broadsword', 'chest-armor', 'boots', 'ring', 'crystal-cluster', 'magic-lamp'];

/** A hero's rank from ten stars on: as many jewels as ranks under a crown of light. */
function highStar(width: number, height: number, jewels: number): string {
  const size = height - 4;
  const gap = jewels > 1 ? (width - size) / (jewels - 1) : 0;
  const shine = `<ellipse cx="${width / 2}" cy="${height / 2}" rx="${width / 2}" ry="${height / 2}" fill="${glow('#ffe9a0cc', '#ff8a3c44', '#ff8a3c00')}"/>`;
  const from = jewels > 1 ? size / 2 : width / 2;
  return (
    shine +
    Array.from(
      { length: jewels },
      (_, i) =>
        `<path d="${star(from + i * gap, height / 2 + 1, size / 2 - 1, size / 4.2)}" fill="${down('#fff3c0', '#ff7a4c', '#c8283c')}" ${line(2.6, '#5d0f18')}/>`,
    ).join('')
  );
}
const highWidths = [56, 56, 56, 56, 56, 56, 56, 76, 88];
const highStarsOf = (tier: number) => Math.max(1, tier - 2);

const smallStar =
  (fill: string, edgeColour: string): ((size: { width: number }) => string) =>
  ({ width }) =>
    `<path d="${star(width / 2, width / 2 + 0.6, width / 2 - 1.2, width / 4.1)}" fill="${fill}" ${line(2, edgeColour)}/>`;

/** First, second and third of three rankings: their metal, and where the name stands. */
const titles: Record<number, [metal: string, nameY: number]> = {
  91001: ['#f0b32e', 78],
  91002: ['#a9b9d0', 70],
  91003: ['#d08a55', 68],
  7000029: ['#f0b32e', 73],
  7000030: ['#a9b9d0', 78],
  7000031: ['#d08a55', 79],
  8101: ['#f0b32e', 64],
  8102: ['#a9b9d0', 66],
  8103: ['#d08a55', 66],
};

const lockedShade = (size: number) => rect(3, 3, size - 6, size - 6, 15, '#1a0d06', 'opacity=".58"');

export const cells: readonly Rule[] = [
  rule(/(?:grid|common)\/image_(?:gridBg|heroBg|itemBg)(\d*)$/, [110, 110], (_, [, tier]) =>
    tier === '0' || !tier ? drawMark('common/cell_empty.png') : cellGround(rarityOf(Number(tier))),
  ),
  rule(/grid\/image_gridBg(Gray|BF)$/, [110, 110], () => cellGround(0)),
  rule(/grid\/image_gridBgKong$|common\/wujiang_zhanwei$|grid.*kong/, [110, 110], () =>
    drawMark('common/cell_empty.png'),
  ),
  rule(/grid\/camp(\d)$/, [60, 66], (_, [, camp]) => at(1, 2, campBadge(Math.min(7, Number(camp)) || 1, false), 1.06)),
  rule(/ck_zhenrong(\d)$/, [60, 66], (_, [, camp]) => at(1, 2, campBadge(Math.min(7, Number(camp)) || 1, false), 1.06)),
  rule(/(?:icon_zhiye|unionTec\/zhiye)(\d)/, [58, 58], (_, [, job]) =>
    scaled(drawMark(`common/job_${Math.max(1, Math.min(5, Number(job))) as 1}.png`), 50, 58),
  ),
  rule(
    /image_xingxing0$|xingxingweixuan$|xing.*(?:_an|_off|hui)$/,
    [20, 20],
    smallStar(down('#8d8073', '#b3a592'), '#5a4c3f'),
  ),
  rule(/image_xingxing$|icon_xingxing$/, [20, 20], smallStar(down('#fff6b0', '#ffcf3c', '#ee8f1c'), '#7a3d0c')),
  rule(/image_xingxing2$/, [20, 20], smallStar(down('#ffe0ff', '#d06af0', '#8a2cc0'), '#451060')),
  rule(/image_xingxingV$/, [18, 18], smallStar(down('#e6fbff', '#5fc8f0', '#2a78c8'), '#123a66')),
  rule(
    /image_xingxing(\d+)$/,
    ([, tier]) => [highWidths[Number(tier)] ?? 88, 26],
    ({ width, height }, [, tier]) => highStar(width, height, highStarsOf(Number(tier))),
  ),
  rule(
    /grid\/(S{1,3}|[ABCD])(\d*)$/,
    ([, grade]) => [26 + grade!.length * 18, 40],
    ({ width }, [, grade]) =>
      text(width / 2, 32, grade!, {
        size: 32,
        fill: down('#fffbe0', tint(gradeColours[grade![0]!]!, 0.15)),
        stroke: tint(gradeColours[grade![0]!]!, -0.6),
        width: 7,
        spacing: -2,
      }),
  ),
  // The colour of a rarity, to choose by
  rule(/ck_pinzhi(\d)$/, [60, 60], ({ width }, [, tier]) =>
    at(8, 8, solid('cut-diamond', width - 16, rarityColours[rarityOf(Number(tier))]!)),
  ),
  rule(/image_lock(\d*)$|btn_lock$|icon_suo/, [44, 50], () => drawMark('common/lock.png')),
  rule(/btn_unlock$/, [44, 50], () => fade(0.85, drawMark('common/lock.png'))),
  rule(
    /grid\/image_mask(\d)$/,
    ([, kind]) => (kind === '2' ? [102, 102] : [110, 110]),
    ({ width }) => lockedShade(width),
  ),
  rule(
    /(?:^|\/)(?:grid|common)\/frame_select$/,
    [110, 110],
    () =>
      edge(5, 5, 100, 100, 17, '#1d4a36', 8) +
      edge(5, 5, 100, 100, 17, '#7df0b4', 4) +
      at(28, 32, drawMark('common/tick.png')),
  ),
  rule(/frame_jindutiaodi|jingdutiao\d$|_jindudi|jindutiao_?di|progress_?bg/i, [110, 20], ({ width, height }) =>
    controls['common/progress.png'](width, height),
  ),
  // As wide as the screen: it is cut, not stretched.
  rule(/LOADING_jingdutiao2bar$/, [720, 20], ({ width, height }) =>
    controls['common/progress_jade.png'](width, height),
  ),
  rule(/dr_progressbar_hong|jindu.*hong/, [106, 16], ({ width, height }) =>
    controls['common/progress_red.png'](width, height),
  ),
  rule(/frame_jindutiao\d?$|jdt_on|gh_jindu\d$|jing?dutiao\w*$/, [106, 16], ({ width, height }) =>
    controls['common/progress_jade.png'](width, height),
  ),
  rule(/grid\/frame_shuliang$/, [100, 22], ({ width, height }) =>
    rect(0, 0, width, height, 9, down('#1a0d0600', '#1a0d06a0')),
  ),
  rule(
    /cm_icon_jia\d?$|image_tianjia$|btn_tianjia$/,
    [50, 50],
    () =>
      `<path d="M25 8 V42 M8 25 H42" ${line(15, '#6b4e2d')}/><path d="M25 8 V42 M8 25 H42" ${line(8.5, '#fff3d0')}/>`,
  ),
  rule(/frame_tishi\d?$/, [28, 28], () => drawMark('common/dot.png')),
  // A star between laurels, and a plate for the name
  rule(/roleInfo\/(91\d{3}|70000\d\d|81\d\d)$/, [200, 116], (_, [, id]) => {
    const [metal, y] = titles[Number(id)] ?? ['#c0b8a8', 70];
    return [
      at(46, y - 72, solid('laurels', 108, metal)),
      `<path d="${star(100, y - 32, 26)}" fill="${down('#fffbe0', tint(metal, 0.2))}" ${line(4, tint(metal, -0.7))}/>`,
      rect(14, y - 2, 172, 34, 14, down(tint(metal, -0.35), tint(metal, -0.7)), line(3, '#2b120a')),
      edge(18, y + 2, 164, 26, 10, tint(metal, 0.3), 1.8),
    ].join('');
  }),
  rule(/grid\/bg_bannerzi$/, [130, 24], ({ width, height }) => rect(0, 0, width, height, 8, '#1a0d06')),
  rule(/image_suipian$/, [46, 46], () => solid('jigsaw-piece', 46, '#ffc53a')),
  rule(/grid\/image_equip(\d)$/, [70, 70], (_, [, slot]) =>
    fade(
      0.6,
      glyph(slots[Number(slot)] || 'perspective-dice-six', 70, { fill: '#8f6c40', outline: '#8f6c40', width: 0 }),
    ),
  ),
  rule(/grid\/image_unknowncat$|wenhao$/, [60, 60], () =>
    text(30, 48, '?', { size: 54, fill: '#fff3c0', stroke: '#5a2c12', width: 10 }),
  ),
  rule(/common\/mask$/, [91, 91], ({ width }) => circle(width / 2, width / 2, width / 2, '#ffffff')),
  rule(
    /cm_frame_cz$/,
    [66, 30],
    ({ width, height }) =>
      `<path d="M2 2 H${width - 4} L${width - 14} ${height / 2} L${width - 4} ${height - 2} H2z" fill="${down('#f2664c', '#b32e1e')}" ${line(2.6, '#4a0f08')}/>`,
  ),
  rule(/[Tt]ips_bg_(\d)$/, [560, 150], ({ width, height }, [, tier]) => {
    const colour = rarityColours[rarityOf(Number(tier))]!;
    return `${rect(2, 2, width - 4, height - 4, 14, down(tint(colour, 0.18), colour, tint(colour, -0.45)), line(3, tint(colour, -0.65)))}${edge(7, 7, width - 14, height - 14, 10, tint(colour, 0.55), 2)}${fade(0.2, at(width - 150, 6, glyph('swirl-ring', 140, { fill: '#fff', width: 0 })))}`;
  }),
  rule(/(?:weapon|shenbing)\/.*kuang|common\/frame_shenbingjinengdi$/, [188, 42], ({ width, height }) =>
    rect(2, 2, width - 4, height - 4, 12, down('#5d3a8f', '#2c1a4a'), line(2.6, '#f3cb66')),
  ),
  rule(
    /common\/frame_title$/,
    [54, 190],
    ({ width, height }) =>
      `<path d="M27 2 V14" ${line(6)}/><path d="M6 14 H48 V${height - 22} L27 ${height - 6} L6 ${height - 22}z" fill="${goldDown}" ${line(3.6)}/><path d="M11 19 H43 V${height - 25} L27 ${height - 13} L11 ${height - 25}z" fill="${down('#fffaf0', '#f3e2bd')}" ${line(1.8, '#a8701e')}/>${circle(27, 12, 6, goldDown, line(2.8))}<path d="M${width / 2} ${height - 8} v6" ${line(4, '#c8402f')}/>`,
  ),
  rule(/common\/sai$/, [34, 34], () => circle(17, 17, 15, down('#f2664c', '#b32e1e'), line(2.4, '#fff3d0'))),
  rule(/heroSystem\/img_kuilei(\d)$/, [110, 110], (_, [, camp]) =>
    at(15, 15, solid('totem-head', 80, campColours[Number(camp)] || '#8a7a66')),
  ),
];
