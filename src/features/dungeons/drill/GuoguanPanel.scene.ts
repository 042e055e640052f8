/*
 * Lays out the page with the map of gates. Gates, clouds and the marker of the current gate are
 * children of the map's own box, so they share its coordinates and stay in place on it whatever
 * the size of the screen. Title, remaining time, blessings and buttons lie outside that box, tied
 * to the page or its lower edge.
 */
import {
  at,
  box,
  button,
  entryButton,
  footBar,
  freesPicture,
  image,
  mark,
  middle,
  piece,
  plate,
  press,
  scene,
  several,
  signButton,
  storyTitle,
  titleBar,
} from '../../../gamekit/kit';
import { GATE, GATES, gates, MAP } from './gates';

const BAR = 96;
/**
 * The room above the foot bar. The lower box is 96 + 150 = 246 high; the goddess banner in it
 * starts at -24 and is 164 high, so it ends at 140, 10 short of the bar.
 */
const HELP = 150;

/**
 * A point in gates is the middle of a gate's foot, hence half the width and the whole height are
 * taken off to place its box. Indexes start at 0 and the plates at 1, so the last gate is the one
 * where i + 1 equals GATES; it gets its own picture and a red plate. The four blessings stand 88
 * apart, at 20, 108, 196 and 284.
 */
export const GuoguanPanelScene = scene(
  'copy/guoguan/GuoguanPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    box(
      { centerX: 0, centerY: 0, ...MAP },
      image({ skin: 'guoguan/ditu.jpg', ...MAP }, freesPicture()),
      box({ name: 'boxSky', x: MAP.width / 2, ghost: true }),
      several('btnCity', GATES, (i) =>
        box(
          { x: gates[i].x - GATE.width / 2, y: gates[i].y - GATE.height, ...GATE },
          press(),
          image({ name: 'imgGate', skin: `guoguan/gate${i + 1 === GATES ? '_last' : ''}.png`, ...GATE }),
          plate({ tone: i + 1 === GATES ? 'red' : 'blue', label: String(i + 1), ...at(38, 94, 56, 34) }),
        ),
      ),
      box({ name: 'boxHere', ghost: true }),
    ),
    titleBar(),
    storyTitle({ text: '过关斩将', fontSize: 40, ...at(160, 14, 400, 60), ...middle }),
    signButton('help', { name: 'btnWenhao', x: 640, y: 14 }),
    mark({ name: 'txtTime', ...at(24, 100, 420, 34), valign: 'middle', fontSize: 20 }),
    several('buffs', 4, (i) =>
      box(
        { x: 20 + i * 88, y: 140, width: 78, height: 92 },
        press(),
        image({ name: 'icon', width: 78, height: 78 }),
        mark({ name: 'txtLevel', ...at(0, 56, 78, 34), ...middle, fontSize: 24 }),
      ),
    ),
    entryButton('btnReward', 'gift', '奖励', { x: 508, y: 104 }),
    entryButton('btnShop', 'shop', '兑换', { x: 622, y: 104 }),

    box(
      { left: 0, right: 0, bottom: 0, height: BAR + HELP, through: true },
      box(
        { name: 'btnShenxiang', x: 8, y: -24, width: 490, height: HELP + 14 },
        press({ downscale: 1.02 }),
        piece('common/panel_dark.png', { x: 4, y: 48, width: 486, height: 116 }),
        image({ skin: 'guoguan/shenxiang.png', ...at(8, -8, 150, 170) }),
        mark({ text: '选择助战女神 过关轻轻松松！', ...at(216, 58, 200, 92), ...middle, wrap: true, fontSize: 28 }),
      ),
      button({ name: 'btnOnekey', label: '一键扫荡', tone: 'gold', x: 510, y: 46 }),
      footBar(BAR),
      signButton('back', { name: 'btnBack', x: 24, bottom: 10 }),
    ),
  ),
);
