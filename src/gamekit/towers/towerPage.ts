import {
  at,
  box,
  cells,
  footBar,
  freesPicture,
  image,
  middle,
  type Part,
  piece,
  plate,
  poser,
  press,
  several,
  signButton,
  smallButton,
  storyTitle,
  titleBar,
} from '../kit';
import { DOOR, FOOT, ROW, SIDE, SIGN, SILL, STEP, STOREY } from './sizes';

const WIDTH = 720;
const MIDDLE = WIDTH / 2;
const BAR = 92;

interface Storey<G, M> {
  /** So many can stand in an open door, each of this size. */
  guards: number;
  guardScale: number;
  /** What closes the others. */
  gate: G;
  /** Besides that on each storey. */
  more: M;
}

const LEAF = { x: MIDDLE, y: 158, width: 74, height: 168 };

/** Both leaves of a wooden door. */
export const doors = () => [
  image({ skin: 'huanjing/door.png', ...LEAF, x: LEAF.x - LEAF.width }),
  image({ skin: 'huanjing/door.png', ...LEAF, x: LEAF.x + LEAF.width, scaleX: -1 }),
];

/**
 * A tower against the sky, from the bottom of the screen to the top: its title, its storeys, and the way back. `TowerPage`
 * fills it.
 */
export const towerPage = <const G extends Part[], const M extends Part[], const C extends Part[]>(
  title: string,
  { guards, guardScale, gate, more }: Storey<G, M>,
  ...controls: C
) =>
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ name: 'sky', centerY: 0, width: WIDTH, height: 1575 }, freesPicture()),
    box({ name: 'clouds', x: MIDDLE, centerY: 0, ghost: true }),
    cells(
      'list',
      {
        left: 0,
        right: 0,
        top: 0,
        bottom: 0,
        cellWidth: WIDTH,
        cellHeight: ROW,
        columns: 1,
        spacingY: STEP - ROW,
        paddingBottom: FOOT,
        elastic: 0,
        edgeSkin: '',
      },
      image({ name: 'imgTower', x: SIDE, ...STOREY }),
      box({ name: 'bgXuanwo', x: MIDDLE, y: 246, ghost: true }),
      box({ name: 'gate', ghost: true }, ...gate, piece('common/lock.png', { x: MIDDLE - 22, y: 216 })),
      box(
        { name: 'imgRole', ...DOOR, solid: true },
        press(),
        several('guards', guards, () => poser({ x: 90, y: SILL - DOOR.y, scale: guardScale })),
      ),
      box({ name: 'imgJian', ...at(MIDDLE - 50, 56, 100, 80), solid: true }, press()),
      plate({ name: 'txtName', ...at(MIDDLE - 80, SIGN.above, 160, 40), labelSize: 22 }),
      smallButton({ name: 'btnInfo', label: '查看', x: MIDDLE - 66, y: SILL + 50 }),
      ...more,
    ),
    box({ name: 'mist', x: MIDDLE, bottom: 0, height: 0, ghost: true }),
    titleBar(BAR),
    storyTitle({ name: 'txtTitle', text: title, ...at(160, 14, 400, 60), ...middle, fontSize: 40 }),
    signButton('help', { name: 'btnRule', x: 640, y: 14 }),
    footBar(96),
    signButton('back', { name: 'btnReturn', x: 24, bottom: 10 }),
    ...controls,
  );
