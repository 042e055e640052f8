/*
 * Lays out five estates that climb the page and a dialog to unlock the next one. It holds the
 * places and fixed names. Manor.ts fills in incomes, prices and times and decides which lights,
 * locks and buttons are seen.
 */
import { at, box, button, image, mark, middle, piece, scene, several, text } from '../../../../gamekit/kit';
import { cover, ground, over, topRow } from '../parts';
import { FOLDER } from '../tables';

/**
 * The length sets how many estates there are. Each also needs its picture img_item_1.png and so
 * on, and a numeral in Manor.ts.
 */
const names = ['一级封地', '二级封地', '三级封地', '四级封地', '五级封地'] as const;

/**
 * Title, icon and text of unlockBox carry no content here, as the estate on offer changes.
 */
export const ManorScene = scene(
  `${FOLDER}/pages/Manor`,
  box(
    { ...cover, solid: true },
    ground('manor/img_bg.jpg'),
    ...topRow(),
    box(
      { width: 720, height: 1280, centerX: 0, centerY: 0, through: true },
      // The way leads up, from side to side.
      several('manorList', names.length, (i) => {
        // Even ones have the picture at x 20 and the tip at 344, odd ones the picture at 360 and
        // the tip at 46.
        const isLeft = i % 2 === 0;
        // The first estate stands lowest, at y 1016, and the fifth at 1016 - 4 * 220 = 136.
        return box(
          { x: 20, y: 1016 - i * 220, width: 680, height: 230 },
          piece('common/glow.png', { name: 'light', x: isLeft ? 0 : 340, y: -40, width: 340, height: 300 }),
          image({ name: 'itemIcon', skin: `${FOLDER}/manor/img_item_${i + 1}.png`, x: isLeft ? 20 : 360, y: 0 }),
          box(
            { name: 'tipBox', x: isLeft ? 344 : 46, y: 40, width: 290, height: 150 },
            piece('common/tip.png', { name: 'ground', width: 290, height: 150 }),
            mark({
              name: 'lvText',
              text: names[i],
              ...at(20, 10, 250, 38),
              valign: 'middle',
              fontSize: 26,
              color: '#ffe07a',
            }),
            mark({ name: 'copperTip', ...at(20, 50, 250, 32), valign: 'middle', fontSize: 21 }),
            mark({ name: 'goldTip', ...at(20, 80, 250, 32), valign: 'middle', fontSize: 21 }),
            mark({ name: 'tipText', ...at(20, 110, 250, 32), valign: 'middle', fontSize: 22, color: '#9be8c0' }),
          ),
          button({ name: 'clickItem', label: '解封', tone: 'jade', x: isLeft ? 92 : 432, y: 150, width: 180 }),
          piece('common/lock.png', { name: 'lock', x: isLeft ? 154 : 494, y: 90, width: 56, height: 64 }),
        );
      }),
    ),
    over(
      'unlockBox',
      { title: '', width: 560, height: 560, closes: 'closeBtn' },
      image({ name: 'lvIcon', x: 130, y: 50 }),
      text({ name: 'desText', ...at(60, 296, 440, 100), ...middle, wrap: true, leading: 8, fontSize: 26 }),
      button({ name: 'okBtn', label: '解封', tone: 'jade', x: 180, y: 424 }),
    ),
  ),
);
