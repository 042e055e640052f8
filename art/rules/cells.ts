// What cells are decorated with, by the words of its path.
import { glyph, solid, text } from '../glyphs';
import { controls } from '../kit/controls';
import { campColours, cellGround, drawMark, rarityOf } from '../kit/marks';
import { circle, edge, rect } from '../kit/shapes';
import { at, down, fade, line, rarityColours, tint } from '../svg';
import { type Rule, rule } from './rule';

/**
 * The digit in the picture's name is the index: image_equip2 shows the chest armour. Moving an
 * entry therefore changes the pictures of others. Digits past 6 have no entry and get the dice.
 */
const slots = ['', 'broadsword', 'chest-armor', 'boots', 'ring', 'crystal-cluster', 'magic-lamp'];

/**
 * Digits caught by a pattern reach the drawing as text, hence the Number calls. A job is held
 * between 1 and 5, so 9 draws job 5. Among the bars the order matters: the jade pattern also fits
 * jindutiaodi and jindutiao_hong, so the ground and the red bar must come before it.
 */
export const cells: readonly Rule[] = [
  rule(/(?:grid|common)\/image_(?:gridBg|heroBg|itemBg)(\d*)$/, [110, 110], (_, [, tier]) =>
    tier === '0' || !tier ? drawMark('common/cell_empty.png') : cellGround(rarityOf(Number(tier))),
  ),
  rule(/(?:icon_zhiye|unionTec\/zhiye)(\d)/, [58, 58], (_, [, job]) =>
    at(0, 0, drawMark(`common/job_${Math.max(1, Math.min(5, Number(job))) as 1}.png`), 58 / 50),
  ),
  rule(/image_lock(\d*)$|btn_lock$|icon_suo/, [44, 50], () => drawMark('common/lock.png')),
  rule(/btn_unlock$/, [44, 50], () => fade(0.85, drawMark('common/lock.png'))),
  rule(/frame_jindutiaodi|jingdutiao\d$|_jindudi|jindutiao_?di|progress_?bg/i, [110, 20], ({ width, height }) =>
    controls['common/progress.png'](width, height),
  ),
  rule(/dr_progressbar_hong|jindu.*hong/, [106, 16], ({ width, height }) =>
    controls['common/progress_red.png'](width, height),
  ),
  rule(/frame_jindutiao\d?$|jdt_on|gh_jindu\d$|jing?dutiao\w*$/, [106, 16], ({ width, height }) =>
    controls['common/progress_jade.png'](width, height),
  ),
  rule(
    /cm_icon_jia\d?$|image_tianjia$|btn_tianjia$/,
    [50, 50],
    () =>
      `<path d="M25 8 V42 M8 25 H42" ${line(15, '#6b4e2d')}/><path d="M25 8 V42 M8 25 H42" ${line(8.5, '#fff3d0')}/>`,
  ),
  rule(/frame_tishi\d?$/, [28, 28], () => drawMark('common/dot.png')),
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
  rule(/[Tt]ips_bg_(\d)$/, [560, 150], ({ width, height }, [, tier]) => {
    // Ground, outline and inner edge are all tints of this one colour, so a rarity needs a single
    // entry. The exclamation mark only quiets the type check: every result of rarityOf must have
    // its colour.
    const colour = rarityColours[rarityOf(Number(tier))]!;
    // The frame lies 2 inside the picture so that its stroke isn't cut off. The pale ring keeps to
    // the right end, from 410 to 550 in a width of 560, and its 140 just fit into a height of 150.
    return `${rect(2, 2, width - 4, height - 4, 14, down(tint(colour, 0.18), colour, tint(colour, -0.45)), line(3, tint(colour, -0.65)))}${edge(7, 7, width - 14, height - 14, 10, tint(colour, 0.55), 2)}${fade(0.2, at(width - 150, 6, glyph('swirl-ring', 140, { fill: '#fff', width: 0 })))}`;
  }),
  rule(/(?:weapon|shenbing)\/.*kuang|common\/frame_shenbingjinengdi$/, [188, 42], ({ width, height }) =>
    rect(2, 2, width - 4, height - 4, 12, down('#5d3a8f', '#2c1a4a'), line(2.6, '#f3cb66')),
  ),
  rule(/heroSystem\/img_kuilei(\d)$/, [110, 110], (_, [, camp]) =>
    at(15, 15, solid('totem-head', 80, campColours[Number(camp)] || '#8a7a66')),
  ),
];
