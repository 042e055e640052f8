/*
 * Lays out the full-size page on which a goddess is chosen: a background picture, a title bar, one
 * pressable box for each entry of goddesses, and a foot bar with the way back and the ticket
 * balance. Title, words and position of each box come from that list, so its order is also the
 * order by which the panel ties actions and figures to the boxes.
 */
import {
  at,
  box,
  button,
  footBar,
  freesPicture,
  image,
  middle,
  moneyItem2,
  press,
  scene,
  several,
  signButton,
  storyTitle,
  text,
  titleBar,
} from '../../../gamekit/kit';
import { goddesses } from './goddesses';

const BAR = 96;

export const GgSsPanelScene = scene(
  'copy/guoguan/GgSsPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: 'guoguan/shennv_bg.jpg', centerY: 0, width: 720, height: 1575 }, freesPicture()),
    titleBar(),
    storyTitle({ text: '请选择神女助战', fontSize: 38, ...at(140, 14, 440, 60), ...middle }),
    signButton('help', { name: 'btnWenhao', x: 640, y: 14 }),
    box(
      { centerX: 0, centerY: 60, width: 720, height: 860, through: true },
      several('goddesses', goddesses.length, (i) => {
        // Here x is the middle of a goddess: her box is 300 wide and starts at x - 150, and light
        // and figure stand at 150 within it. An x of 360 gives a box from 210 to 510.
        const { title, does, x, y } = goddesses[i];
        return box(
          { x: x - 150, y, width: 300, height: 420 },
          press({ downscale: 1.02 }),
          box({ name: 'light', x: 150, y: 170, ghost: true }),
          box({ name: 'place', x: 150, y: 300, ghost: true }),
          text({ text: does, ...at(0, 382, 300, 34), ...middle }),
          button({ name: 'btnSelect', label: title, tone: 'jade', x: 40, y: 302, width: 220 }),
        );
      }),
    ),
    footBar(BAR),
    signButton('back', { name: 'btnBack', x: 24, bottom: 10 }),
    moneyItem2({ name: 'tickets', right: 24, bottom: 14, width: 210 }),
  ),
);
