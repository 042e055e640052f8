/*
 * Describes the page where a level is chosen, as a tree of named parts that ChoLvScene fills and
 * switches through its `ui`. The level board and the hall of fame share one space between the
 * title and the tabs, and neither is hidden here: the page's code shows one of them at most.
 * Pictures that differ between the two picture sets have no skin here and get it from that code.
 */
import {
  at,
  box,
  image,
  label,
  largeButton,
  mark,
  middle,
  piece,
  plainButton,
  press,
  scene,
  several,
  tabs,
} from '../../../gamekit/kit';
import { skipButton } from '../skipButton';

/**
 * The labels of the level buttons. Their number is also the number of buttons, so a name added
 * here adds a button to the grid.
 */
const names = ['第一关', '第二关', '第三关', '第四关', '第五关', '第六关'] as const;

/**
 * The levels lie in two columns, 312 by 212 apart: index 5 comes to x 58 + 312 = 370 and y 2 * 212
 * = 424, and ends at 620, above the start button at 664. Each painting is 173 high behind a window
 * of 112 and begins at -20, so the strip from 20 to 132 is seen. The tabs are named item0 to item2
 * in the order that `Tab` in ChoLvScene counts on.
 */
export const ChoLvSceneScene = scene(
  'MiniGame/ptyx/ChoLvScene',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ name: 'bg', centerX: 0, centerY: 0 }),
    box(
      { width: 720, height: 1280, centerX: 0, centerY: 0 },
      box(
        { name: 'coinFrame', x: 24, y: 28, width: 190, height: 52 },
        piece('common/money.png', { width: 190, height: 52 }),
        image({ name: 'coin', x: 4, y: 2, width: 48, height: 48 }),
        mark({ name: 'txtCoins', ...at(58, 0, 122, 52), fontSize: 26, ...middle }),
      ),
      box(
        { name: 'title', x: 150, y: 120, width: 420, height: 110 },
        image({ name: 'scroll' }),
        label({ name: 'titleText', ...at(60, 14, 300, 76), ...middle, fontSize: 42, color: '#5b2a12' }),
      ),
      box(
        { name: 'lvPop', width: 720, height: 800, y: 270 },
        several('lv', names.length, (i) =>
          plainButton(
            {
              x: 58 + (i % 2) * 312,
              y: Math.floor(i / 2) * 212,
              width: 292,
              height: 196,
              label: names[i],
              labelSize: 32,
              labelColor: '#5b2a12',
              labelY: 56,
            },
            box(
              { name: 'window', x: 16, y: 14, width: 260, height: 112, clip: true },
              image({ name: 'painting', y: -20, width: 260, height: 173 }),
            ),
            press(),
          ),
        ),
        largeButton({ name: 'startBtn', label: '开始拼图', x: 210, y: 664 }),
      ),
      box(
        { name: 'rankPop', x: 60, y: 280, width: 600, height: 640 },
        piece('common/panel_slim.png', { width: 600, height: 640 }),
        label({ text: '荣耀', ...at(100, 34, 400, 56), ...middle, font: 'title', fontSize: 44, color: '#a35610' }),
        several('ranks', 5, (i) =>
          box(
            { x: 44, y: 112 + i * 98, width: 512, height: 86 },
            piece('common/row.png', { width: 512, height: 86 }),
            image({ name: 'place', x: 18, y: 13, width: 60, height: 60 }),
            label({ name: 'txtName', ...at(100, 0, 220, 86), fontSize: 26, color: '#4a2f22', valign: 'middle' }),
            label({ name: 'txtLevel', ...at(320, 0, 170, 86), fontSize: 24, color: '#24774b', ...middle }),
          ),
        ),
      ),
      tabs(
        { name: 'botton', x: 0, y: 1120, width: 720, height: 160 },
        ...['城镇', '闯关', '排行'].map((name, i) =>
          plainButton(
            {
              name: `item${i}`,
              x: 22 + i * 230,
              width: 216,
              height: 136,
              label: name,
              labelSize: 28,
              labelColor: '#fff6dc',
              labelStroke: 6,
              labelStrokeColor: '#3b2118',
              labelY: 34,
            },
            press({ sound: 'page' }),
          ),
        ),
      ),
    ),
    skipButton(),
  ),
);
