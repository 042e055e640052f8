import { MANY } from '../../../data/unread';
import {
  at,
  box,
  entryButton,
  image,
  mark,
  middle,
  piece,
  plate,
  press,
  progress,
  scene,
  signButton,
  storyTitle,
  titleBar,
} from '../../../gamekit/kit';

const CHEST = { width: 168, height: 62 };

/** What a chest still holds: a picture, a bar and a count. */
const chest = <const N extends 1 | 2>(number: N, x: number) =>
  box(
    { name: `boxReward${number}`, x, y: 92, ...CHEST },
    press(),
    piece('common/tip.png', { x: 30, y: 8, width: CHEST.width - 30, height: 46 }),
    progress({ name: `imgBar${number}`, tone: number === 1 ? 'gold' : 'purple', x: 52, y: 20, width: 111, height: 24 }),
    mark({ name: `txtReward${number}`, ...at(52, 16, 111, 30), ...middle, fontSize: 18 }),
    image({ skin: `caves/chest${number}.png`, x: -4, y: 0, width: 62, height: 58 }),
  );

export const CavePanelScene = scene('cave/CavePanel', {
  ...box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    box({ name: 'ground', left: 0, right: 0, top: 0, bottom: 0, through: true }),
    image({ name: 'shade', left: 0, right: 0, top: -160, bottom: -160, ghost: true }),
    box({ name: 'weather', x: 360, centerY: 0, height: 0, ghost: true }),
    titleBar(76),
    storyTitle({ name: 'txtTitle', ...at(150, 8, 420, 56), ...middle, fontSize: 36 }),
    chest(1, 18),
    chest(2, 200),
    box(
      { right: 14, bottom: 24, width: 84, height: 300, through: true },
      entryButton('btnTeam', 'team', '队伍', { y: 0 }),
      entryButton('btnHouqin', 'bag', '后勤', { y: 102 }),
      entryButton('btnChat', 'chat', '聊天', { y: 204 }),
      plate({ name: 'redChat', tone: 'red', x: 34, y: 196, width: 54, height: 30, labelSize: 18, label: `${MANY}+` }),
    ),
    signButton('back', { name: 'btnBack', left: 26, bottom: 30 }),
  ),
  kind: 'page',
});
