/*
 * Lays out the choice of a cheer: three cards side by side under a line of advice, and one button
 * to confirm. The icon, the count and the bonus on a card are filled in later from the server's
 * answer.
 */
import {
  at,
  button,
  dialog,
  group,
  image,
  middle,
  piece,
  press,
  scene,
  several,
  story,
  text,
} from '../../../../gamekit/kit';

const WIDTH = 640;
/**
 * Three cards with gaps of 16 start at 40, 232 and 424; the last ends at 600, which leaves 40 on
 * both sides of the 640.
 */
const CARD = { width: 176, height: 226 };

export const KWDFZhuweiDialogScene = scene(
  'jingji/kingWar/KWDFZhuweiDialog',
  dialog(
    '助威',
    WIDTH,
    520,
    story({
      text: '为你看好的选手助威吧! 不仅能为其增加增益同时还能获得丰厚奖励哦!',
      ...at(50, 62, WIDTH - 100, 70),
      align: 'center',
    }),
    several('kinds', 3, (i) =>
      group(
        `kind${i}`,
        { x: 40 + i * (CARD.width + 16), y: 150, ...CARD },
        press(),
        piece('common/card.png', { name: 'ground', ...CARD }),
        image({ name: 'icon', ...at(48, 26, 80, 80) }),
        text({ name: 'txtCnt', ...at(8, 112, 160, 36), ...middle, fontSize: 24 }),
        piece('common/plate_jade.png', { ...at(18, 160, 140, 42) }),
        text({ name: 'txtDes', text: `增益+${i + 1}`, ...at(20, 160, 136, 40), ...middle, color: '#fff6dc' }),
      ),
    ),
    button({ name: 'btnDFEnter', label: '确定', x: (WIDTH - 200) / 2, y: 404 }),
  ),
);
