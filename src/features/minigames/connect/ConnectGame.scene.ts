/*
 * Describes what the line-drawing game shows, as one tree of boxes that ConnectGame fills and
 * switches by name. The ground and the area for the finger come first, then the level with homes,
 * lines and heroes, then title, clock and buttons, and at the end the help and the result.
 * ConnectGame reads the names through its ui, so a name changed here has to change there too.
 */
import {
  at,
  backdrop,
  box,
  button,
  cream,
  image,
  label,
  largeButton,
  line,
  mark,
  middle,
  piece,
  plate,
  scene,
  several,
  smallButton,
  strokeDark,
} from '../../../gamekit/kit';
import { skipButton } from '../skipButton';

const FOLDER = 'MiniGame/connectGame';
/**
 * One for each slot: the line in lines[i] belongs to the hero in Role[i] and the home in Home[i].
 */
const colours = ['#00ff00', '#ffff00', '#c100ff'] as const;
/**
 * Held to all four edges, a box fills the stage however high it is.
 */
const cover = { left: 0, right: 0, top: 0, bottom: 0 } as const;
/**
 * Spread into both kinds of name label. The home's label sets its width of 200 after the spread,
 * which replaces the 150 here; the hero's keeps 150. Each is centred on its picture: -25 + 100 =
 * 75 and -15 + 75 = 60.
 */
const name = { width: 150, height: 34, ...middle, color: cream, stroke: 5, strokeColor: strokeDark } as const;

/**
 * Homes and heroes have their pivot in the middle, so a layout's point is their centre and they
 * scale and turn around it. Each line is drawn twice, 18 thick in dark and 10 in colour, which
 * leaves a rim of 4 on both sides; both must get the same points. The two result groups share a
 * place, so only one may be visible at a time.
 */
export const ConnectGameScene = scene(
  'MiniGame/connectGame/ConnectGame',
  box(
    { ...cover, solid: true },
    image({ name: 'currBg', skin: `${FOLDER}/bg/bg_1.jpg`, centerX: 0, centerY: 0 }),
    box({ name: 'ctrArea', ...cover, solid: true }),
    box(
      { name: 'Level', width: 720, height: 1280, centerX: 0, centerY: 0, ghost: true },
      several('Home', 3, () =>
        box(
          { width: 150, height: 150, pivotX: 75, pivotY: 75 },
          image({ name: 'picture' }),
          label({ name: 'txtName', fontSize: 20, ...name, x: -25, y: 132, width: 200 }),
        ),
      ),
      several('lines', 3, (i) =>
        box(
          {},
          line({ name: 'edge', thickness: 18, fill: '#2b1d1a' }),
          line({ name: 'core', thickness: 10, fill: colours[i] }),
        ),
      ),
      several('Role', 3, () =>
        box(
          { width: 120, height: 120, pivotX: 60, pivotY: 60 },
          image({ name: 'picture' }),
          label({ name: 'txtName', x: -15, y: 104, fontSize: 22, ...name }),
        ),
      ),
      image({ name: 'bump', skin: `${FOLDER}/gameUI/bump.png`, anchorX: 0.5, anchorY: 0.5, visible: false }),
    ),
    box(
      { width: 720, height: 1280, centerX: 0, centerY: 0, through: true },
      image({ skin: `cn/${FOLDER}/title.png`, x: 20, y: 20, width: 340, ghost: true }),
      plate({ name: 'currLevel', x: 24, y: 132, width: 150, height: 48, labelSize: 26 }),
      plate({ name: 'timeText', x: 186, y: 132, width: 130, height: 48, labelSize: 26 }),
      largeButton({ name: 'startBtn', label: '开始', x: 210, y: 1140 }),
      smallButton({ name: 'restartBtn', label: '重来', tone: 'gold', x: 285, y: 1160, width: 150 }),
    ),
    skipButton(),
    box(
      { name: 'TipBox', ...cover, solid: true },
      backdrop('#99000000'),
      box(
        { width: 600, height: 560, centerX: 0, centerY: 0 },
        piece('common/panel_slim.png', { width: 600, height: 560 }),
        image({ skin: `${FOLDER}/gameUI/tip.png`, x: 50, y: 44 }),
        label({
          text: '从每位武将画一条线到他自己的家。三条线都画好后，他们同时出发，路上别让他们相撞！',
          ...at(50, 306, 500, 120),
          ...middle,
          fontSize: 24,
          color: '#4a2f22',
          wrap: true,
          leading: 8,
        }),
        button({ name: 'closeTip', label: '继续游戏', x: 190, y: 446, width: 220 }),
      ),
    ),
    box(
      { name: 'result', ...cover, solid: true },
      backdrop('#99000000'),
      box(
        { width: 720, height: 700, centerX: 0, centerY: 0 },
        box({ name: 'banner', x: 360, y: 260 }),
        box(
          { name: 'result_win' },
          button({ name: 'btn_back', label: '返回', tone: 'blue', x: 100, y: 520, width: 240 }),
          button({ name: 'btn_next', label: '下一关', x: 380, y: 520, width: 240 }),
        ),
        box(
          { name: 'result_fail' },
          mark({ text: '武将们在路上撞到了一起！', ...at(60, 420, 600, 50), ...middle, fontSize: 28 }),
          button({ name: 'btn_back1', label: '返回', tone: 'blue', x: 100, y: 520, width: 240 }),
          button({ name: 'btn_continue', label: '再来一次', x: 380, y: 520, width: 240 }),
        ),
      ),
    ),
  ),
);
