/*
 * Lays out the hall of towers: the great sky tower in the middle, three camp entrances on each
 * side, and the trial tower below. Measures come from `places`, which the pictures of the hall
 * share, so art and layout change together. Names given here are the fields through which
 * `HuanjingMainPanel` fills the parts in.
 */
import {
  at,
  box,
  dialog,
  image,
  mark,
  middle,
  piece,
  press,
  redDot,
  scene,
  several,
  signButton,
  storyTitle,
} from '../../../gamekit/kit';
import { ENTRANCE, entrances, HALL, KEEP, SKY_VIEW } from './places';

/**
 * Size of one entrance; the parts inside it are placed from its own upper left corner.
 */
const { width, height } = ENTRANCE;
/**
 * Must agree with the size of `great` in the art. Centred in a hall of 700 it spans 232 to 468,
 * which leaves 8 on both sides between entrances that end at 224 and begin at 476.
 */
const GREAT = { width: 236, height: 640 };
const MIDDLE = HALL.width / 2;

/** The tower of a camp: whose it is, how high the player has come, or when it opens. */
const entrance = (i: number) =>
  box(
    { ...entrances[i], width, height },
    press(),
    image({ name: 'picture', width, height: 170 }),
    box({ name: 'light', x: width / 2, y: 70, ghost: true }),
    piece('common/lock.png', { name: 'lock', x: width / 2 - 22, y: 70 }),
    piece('common/plate.png', at(12, 158, width - 24, 42)),
    storyTitle({ name: 'title', ...at(22, 156, width - 44, 42), ...middle, fontSize: 26, stroke: 5 }),
    mark({ name: 'text', ...at(0, 200, width, 30), ...middle, fontSize: 20 }),
    redDot({ name: 'red', x: width - 30, y: 146 }),
  );

/**
 * `txtDesc1` lies across the foot of the lowest entrances, whose `text` starts at 592 + 200 = 792.
 * They don't collide, because the panel shows this line only while the camps are shut, and leaves
 * the entrances' texts empty then.
 */
export const HuanjingMainPanelScene = scene(
  'huanjing/HuanjingMainPanel',
  dialog(
    '登塔',
    HALL.width,
    HALL.height,
    image({ skin: 'huanjing/ttt_frame_kaikuang.png', ...SKY_VIEW }),
    box(
      { name: 'imgTower', ...at(MIDDLE - GREAT.width / 2, 96, GREAT.width, GREAT.height) },
      press(),
      image({ skin: 'huanjing/great.png', ...GREAT }),
      piece('common/plate_red.png', at(18, 556, 200, 46)),
      storyTitle({ text: '通天塔', ...at(18, 554, 200, 46), ...middle, fontSize: 30 }),
      mark({ name: 'txtTowerCnt', ...at(18, 602, 200, 32), ...middle, fontSize: 24 }),
      redDot({ name: 'redTower', x: 196, y: 544 }),
    ),
    several('entrances', 6, entrance),
    mark({
      name: 'txtDesc1',
      text: '阵营塔在通关通天塔300层后开放',
      ...at(60, 796, HALL.width - 120, 36),
      ...middle,
      fontSize: 22,
    }),
    box(
      { name: 'btnShilian', x: MIDDLE - KEEP.width / 2, y: 836, ...KEEP },
      press(),
      image({ skin: 'huanjing/keep.png', ...KEEP }),
      piece('common/plate_blue.png', at(25, 176, 180, 42)),
      storyTitle({ text: '试炼塔', ...at(25, 174, 180, 42), ...middle, fontSize: 26, stroke: 5 }),
      redDot({ name: 'redShilian', x: 182, y: 166 }),
    ),
    signButton('help', { name: 'btnRule', x: 52, y: 980 }),
  ),
);
