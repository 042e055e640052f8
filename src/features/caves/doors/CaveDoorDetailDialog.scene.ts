/*
 * Lays out the dialog for one campaign: a picture with the name over it, a long description, two
 * chests and three buttons on one row. The dialog's code shows either the enter button alone or
 * the pair for ending and continuing, so the places of the two sets may overlap.
 */
import {
  at,
  box,
  button,
  dialog,
  heading,
  image,
  longText,
  mark,
  middle,
  press,
  progress,
  scene,
  storyTitle,
} from '../../../gamekit/kit';

const WIDTH = 640;

/**
 * The number goes into the part names, so chest 1 yields boxReward1, imgBar1 and txtReward1. The
 * dialog's code binds its presses to boxReward1 and boxReward2, so a changed prefix has to change
 * there too.
 */
const chest = <const N extends 1 | 2>(number: N, x: number) =>
  box(
    { name: `boxReward${number}`, ...at(x, 582, 250, 92) },
    press(),
    image({ skin: `caves/chest${number}.png`, width: 92, height: 86 }),
    progress({ name: `imgBar${number}`, tone: number === 1 ? 'gold' : 'purple', x: 84, y: 34, width: 168, height: 28 }),
    mark({ name: `txtReward${number}`, ...at(84, 32, 168, 32), ...middle, fontSize: 20 }),
  );

export const CaveDoorDetailDialogScene = scene(
  'cave/CaveDoorDetailDialog',
  dialog(
    '经典战役',
    WIDTH,
    820,
    image({ name: 'bg', ...at(34, 64, 572, 189) }),
    storyTitle({ name: 'txtName', ...at(60, 92, 300, 60), valign: 'middle', fontSize: 40 }),
    longText(56, 272, 528, 236),
    heading({ label: '副本奖励', x: 80, y: 526, width: 480 }),
    chest(1, 56),
    chest(2, 334),
    button({ name: 'btnEnter', label: '进入冒险', x: 220, y: 710 }),
    button({ name: 'btnEnd', label: '结束冒险', tone: 'gold', x: 100, y: 710 }),
    button({ name: 'btnContinue', label: '继续冒险', x: 340, y: 710 }),
  ),
);
