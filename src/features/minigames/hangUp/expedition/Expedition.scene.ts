/*
 * Lays out the expedition page: five rows, one per episode, and two boxes above them, one for
 * choosing the party and one for the reward. Every row holds the parts for all of its states at
 * once, and Expedition switches them by visibility, so a part added here needs its own rule there.
 * The names are the keys by which that class finds the parts.
 */
import {
  at,
  box,
  button,
  cells,
  emptyState,
  image,
  mark,
  middle,
  piece,
  press,
  scene,
  several,
  text,
} from '../../../../gamekit/kit';
import { cover, ground, heroItem, over, topRow } from '../parts';
import { FOLDER } from '../tables';
import { PARTY } from './missions';

/**
 * The length sets the number of rows, and Expedition fills row i from the stage and the mission at
 * the same index, so the three have to match.
 */
const episodes = ['第一回', '第二回', '第三回', '第四回', '第五回'] as const;

/**
 * Rows are 210 high and 224 apart, so the fifth begins at 1024 and ends at 1234, inside the box of
 * 1280. The clock, the button and the lock share the right side of a row, since they belong to
 * different states. In the hero list, five cells of 110 with four gaps of 8 take 582 of 584
 * pixels. The reward of 100-200 and the ten minutes are plain texts here and do not follow the
 * values used by the code.
 */
export const ExpeditionScene = scene(
  `${FOLDER}/pages/Expedition`,
  box(
    { ...cover, solid: true },
    ground('expedition/img_bg.jpg'),
    ...topRow(),
    box(
      { width: 720, height: 1280, centerX: 0, centerY: 0, through: true },
      several('expeditionList', episodes.length, (i) =>
        box(
          { x: 30, y: 128 + i * 224, width: 660, height: 210 },
          press(),
          image({ name: 'itemBg', skin: `${FOLDER}/expedition/img_item_bg${i + 1}.png` }),
          mark({
            name: 'boutText',
            text: episodes[i],
            ...at(24, 16, 130, 34),
            valign: 'middle',
            fontSize: 22,
            color: '#ffe07a',
          }),
          mark({ name: 'nameText', ...at(24, 48, 300, 54), valign: 'middle', fontSize: 34 }),
          image({ skin: `${FOLDER}/common/img_gold.png`, x: 20, y: 106, width: 40, height: 40 }),
          mark({ text: '100-200', ...at(64, 106, 120, 40), valign: 'middle', fontSize: 24 }),
          image({ name: 'coin', skin: `${FOLDER}/common/img_coin.png`, x: 20, y: 150, width: 40, height: 40 }),
          mark({ name: 'copperNum', ...at(64, 150, 200, 40), valign: 'middle', fontSize: 24 }),
          piece('common/toast.png', { name: 'dim', x: 420, y: 84, width: 230, height: 116 }),
          mark({ name: 'timeTips', text: '任务时间：', ...at(430, 96, 210, 34), ...middle, fontSize: 22 }),
          mark({ name: 'timeText', ...at(430, 130, 210, 56), ...middle, fontSize: 40, color: '#ffe07a' }),
          button({ name: 'state', x: 450, y: 118, width: 176, ghost: true }),
          piece('common/lock.png', { name: 'lock', x: 512, y: 116, width: 56, height: 64 }),
        ),
      ),
    ),
    over(
      'dispatchBox',
      { title: '', width: 680, height: 1010, closes: 'closeBtn' },
      text({ name: 'dispatchTitle', ...at(120, 40, 440, 56), ...middle, fontSize: 34, color: '#a35610' }),
      several('disHeroList', PARTY, (i) => box({ x: 46 + i * 120, y: 116, width: 110, height: 122 }, ...heroItem())),
      piece('common/inset.png', { x: 36, y: 256, width: 608, height: 592 }),
      cells(
        'heroList',
        { x: 48, y: 268, width: 584, height: 568, cellWidth: 110, cellHeight: 124, spacingX: 8, spacingY: 8 },
        box({ name: 'place', width: 110, height: 124 }, press(), ...heroItem()),
      ),
      emptyState('nobody', '没有空闲的英雄，去招募吧', { x: 140, y: 460 }),
      text({ text: '派出后十分钟回来', ...at(50, 874, 300, 76), valign: 'middle', wrap: true }),
      button({ name: 'expditionBtn', label: '出发', x: 430, y: 874 }),
    ),
    over(
      'eAwardBox',
      { title: '任务完成!', width: 520, height: 430, closes: 'eCloseBtn' },
      image({ skin: `${FOLDER}/common/img_gold.png`, x: 195, y: 116, width: 130, height: 130 }),
      text({ text: '元宝 100-200', ...at(100, 246, 320, 40), ...middle, fontSize: 26 }),
      button({ name: 'eOkBtn', label: '领取', x: 160, y: 308 }),
    ),
  ),
);
