/*
 * Lays out the heroes a statue wants to see, with the rewards and the button to confirm below
 * them. FamilyMjHeroCollect hides the slots that have no condition and centres the row.
 */
import { GridPreset } from '../../../../data/GridPreset';
import {
  at,
  box,
  button,
  clockLine,
  dialog,
  grid,
  group,
  heading,
  image,
  inset,
  lineGrids,
  middle,
  note,
  piece,
  plate,
  scene,
  several,
  signButton,
  smallButton,
} from '../../../../gamekit/kit';
import { WIDTH } from '../statues/parts';

/**
 * The parts of a slot are placed for this width: the plus, 60 wide at 45, has its middle at 75,
 * and the help mark ends at 94 + 44 = 138.
 */
const SLOT = 150;

/** Somebody whom the statue wants to see: the player brings him, or asks for him. */
const seekHelpItem = () =>
  box(
    at(0, 0, SLOT, 240),
    grid({ name: 'hero1', x: 20, type: GridPreset.HERO1 }),
    image({ name: 'plusImg', skin: 'common/btn_plus.png', ...at(45, 25, 60, 60), ghost: true }),
    plate({ name: 'helpMark', label: '助', tone: 'jade', ...at(94, -8, 44, 36), labelSize: 20 }),
    smallButton({ name: 'btnAsk1', label: '求助', tone: 'jade', x: 9, y: 134 }),
    clockLine({ name: 'txtTime', ...at(0, 198, SLOT, 30), ...middle }),
  );

/**
 * The number of slots has to agree with MOST_SLOTS in FamilyMjHeroCollect, which makes one
 * cooldown for each; a fourth view with a condition would find no cooldown.
 */
export const FamilyMjHeroCollectScene = scene(
  'family/familyMj/FamilyMjHeroCollect',
  dialog(
    '武将派遣',
    WIDTH,
    740,
    inset(40, 76, WIDTH - 80, 274),
    group(
      'dropBox',
      at(40, 100, WIDTH - 80, 240),
      several('slots', 3, () => seekHelpItem()),
    ),
    note({ text: '被派遣的武将不会被消耗', ...at(60, 358, WIDTH - 120, 32), ...middle, fontSize: 20 }),
    heading({ label: '完成奖励', x: (WIDTH - 480) / 2, y: 402 }),
    lineGrids({ name: 'rewards', y: 454, scale: 0.9, type: GridPreset.ITEM1 }),
    piece('common/divider.png', { x: 60, y: 574, width: WIDTH - 120 }),
    signButton('help', { name: 'btnHelp', x: 60, y: 618 }),
    button({ name: 'btnSure', label: '确定', x: (WIDTH - 200) / 2, y: 612 }),
  ),
);
