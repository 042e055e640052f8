import type { Part } from '../../engine/scene';
import { at, clockLine, dialog, image, inset, middle, note, tabRow } from '../../uikit/kit';
import { podium } from '../widgets/ranking';
import { raceBoard } from './raceBoard';

const WIDTH = 704;
const HEIGHT = 1120;
/** Between the steps and the list, with room for a button at the right. */
export const RACE_LINE = { y: 400, height: 60 };

const TOP = RACE_LINE.y + RACE_LINE.height;

/** Two sides of a race: the first three on their steps, and below them what the places bring, or who has them. */
export const raceTabs = <const C extends Part[]>(
  title: string,
  about: string,
  tabs: readonly [string, string],
  ...more: C
) =>
  dialog(
    title,
    WIDTH,
    HEIGHT,
    tabRow('tabs', { x: 42, y: 66 }, ...tabs),
    image({ skin: 'races/podium.jpg', ...at(36, 132, WIDTH - 72, 266) }),
    podium('podium', { x: 40, y: 128 }),
    note({ text: about, ...at(46, RACE_LINE.y, 340, RACE_LINE.height), valign: 'middle' }),
    clockLine({ name: 'txtEnd', ...at(390, RACE_LINE.y, 268, RACE_LINE.height), align: 'right' }),
    inset(32, TOP, WIDTH - 64, HEIGHT - TOP - 40),
    raceBoard('race', 624, { x: 40, y: TOP + 8, height: HEIGHT - TOP - 56 }),
    ...more,
  );

const LIST = 960;

/** Everybody who has a place, or what all places bring. */
export const racersDialog = (title = '排行榜', about = '活动结束后奖品邮件发放') =>
  dialog(
    title,
    WIDTH,
    LIST,
    note({ text: about, ...at(40, 62, WIDTH - 80, 30), ...middle }),
    inset(32, 98, WIDTH - 64, LIST - 140),
    raceBoard('race', 624, { x: 40, y: 106, height: LIST - 156 }),
  );
