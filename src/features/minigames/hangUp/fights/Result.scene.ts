/*
 * Lays out the dialog after a fight: a place for the verdict, three big stars, the total cost,
 * three limits and three buttons. Texts and pictures that depend on the attempt stay empty here
 * and are filled by name or index.
 */
import { at, box, button, image, middle, piece, scene, several, text } from '../../../../gamekit/kit';
import { FOLDER } from '../tables';

/**
 * Big stars are anchored in their middle, so they can swell in place; the second stands 16 higher
 * than its neighbours. Row `i` shows 3 - `i` stars, so the limits must be filled in from `star3`
 * down to `star1`, and each `hook` marks a limit that was kept.
 */
export const ResultScene = scene(
  `${FOLDER}/pages/Result`,
  box(
    { name: 'box', width: 640, height: 800, centerX: 0, centerY: 0, solid: true },
    piece('common/panel.png', { y: 110, width: 640, height: 690 }),
    box({ name: 'banner', x: 320, y: 90, ghost: true }),
    several('stars', 3, (i) =>
      image({ x: 196 + i * 124, y: i === 1 ? 246 : 262, width: 116, height: 116, anchorX: 0.5, anchorY: 0.5 }),
    ),
    text({
      name: 'allText',
      text: '总花费元宝',
      ...at(100, 336, 230, 52),
      align: 'right',
      valign: 'middle',
      fontSize: 26,
    }),
    image({ skin: `${FOLDER}/common/img_gold.png`, x: 346, y: 336, width: 52, height: 52 }),
    text({ name: 'allCost', ...at(406, 336, 160, 52), valign: 'middle', fontSize: 34, color: '#a35610' }),
    several('rows', 3, (i) =>
      box(
        { x: 80, y: 410 + i * 68, width: 480, height: 60 },
        piece('common/row.png', { width: 480, height: 60 }),
        ...Array.from({ length: 3 - i }, (_, k) =>
          piece('common/star.png', { x: 18 + k * 32, y: 14, width: 32, height: 32 }),
        ),
        text({ text: '过关花费不超过', ...at(130, 0, 190, 58), valign: 'middle' }),
        text({ name: 'cost', ...at(324, 0, 80, 58), ...middle, fontSize: 26, color: '#a35610' }),
        piece('common/tick.png', { name: 'hook', x: 420, y: 12, width: 42, height: 36 }),
      ),
    ),
    button({ name: 'exitBtn', label: '退出', tone: 'blue', x: 46, y: 658, width: 172 }),
    button({ name: 'refreshBtn', label: '重来', tone: 'gold', x: 234, y: 658, width: 172 }),
    button({ name: 'nextBtn', label: '下一关', x: 422, y: 658, width: 172 }),
  ),
);
