// What the dialogs of all buildings have in common.
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  button,
  group,
  heading,
  image,
  lineGrids,
  mark,
  middle,
  note,
  piece,
  progress,
  text,
} from '../../../gamekit/kit';
import { buffItem } from '../buffs/buffItemPart';

export const WIDTH = 640;
const INNER = WIDTH - 76;

/** The building before its land. */
export const view = (skin: string, height: number) =>
  [
    image({ skin, ...at(38, 62, INNER, height) }),
    image({ name: 'imgBuild', x: WIDTH / 2, y: 62 + height + 4, anchorX: 0.5, anchorY: 1 }),
  ] as const;

/** How much of it is taken, or is left of it. */
export const taking = (y: number) =>
  [
    piece('common/row.png', at(38, y, INNER, 64)),
    text({ name: 'txtJinDu', ...at(54, y, 156, 62), valign: 'middle' }),
    progress({ name: 'bar', tone: 'red', ...at(216, y + 15, 366, 34) }),
    mark({ name: 'txtBar', ...at(216, y + 15, 366, 32), ...middle }),
  ] as const;

/** Who may fight there. */
export const limits = (y: number) =>
  [
    piece('common/row.png', at(38, y, INNER, 64)),
    note({ name: 'txtLimit', text: '特殊限制', ...at(54, y, 120, 62), valign: 'middle', fontSize: 20 }),
    text({ name: 'txtDes', ...at(180, y, 404, 62), valign: 'middle', wrap: true }),
  ] as const;

/** What it brings: things, and strength for some time. `showGains` fills it. */
export const gains = (y: number) =>
  [
    heading({ name: 'txtReward', label: '占领奖励', ...at((WIDTH - 480) / 2, y, 480, 40) }),
    group(
      'gains',
      { ...at(38, y + 48, INNER, 100), through: true },
      lineGrids({ name: 'rewards', scale: 0.86, y: 2, room: INNER - 200, type: GridPreset.ITEM1 }),
      buffItem({ name: 'buff', y: 20 }),
    ),
  ] as const;

/** What can be done there: only one of these can be seen at a time. */
export const deed = <const N extends string>(name: N, label: string, y: number) =>
  button({ name, label, x: (WIDTH - 220) / 2, y, width: 220 });

/** The claim, and why nothing can be done yet: `showEnd` chooses. */
export const end = (y: number) =>
  [
    deed('btnGet', '领取', y),
    note({ name: 'txtShut', text: '攻下相邻的城池后开放', ...at(60, y, WIDTH - 120, 76), ...middle, fontSize: 22 }),
  ] as const;
