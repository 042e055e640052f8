import {
  at,
  box,
  button,
  dialog,
  emptyState,
  group,
  image,
  inset,
  middle,
  piece,
  rows,
  scene,
  tabRow,
  teamCells,
  text,
} from '../../../../gamekit/kit';
import { bothGuilds } from '../bothGuilds';
import { wayNames } from '../Territory';

const WIDTH = 680;
const HEIGHT = 1120;
const LIST = 336;
const ROW = 92;
const TOP = 142;
const BAND = { y: TOP + LIST + 8, height: 118 } as const;

const teams = <const N extends string>(name: N, y: number) =>
  rows(
    name,
    { x: 44, y, width: WIDTH - 88, height: LIST - 16, rowHeight: ROW, spacingY: 4 },
    piece('common/row_on.png', { name: 'fights', width: WIDTH - 88, height: ROW }),
    text({ name: 'txtIndex', ...at(6, 0, 48, ROW), ...middle, fontSize: 28 }),
    teamCells('team', { x: 56, y: 5, scale: 0.74 }),
  );

export const FamilyMjWarSituationPanelScene = scene(
  'family/familyMj/FamilyMjWarSituationPanel',
  dialog(
    '战况',
    WIDTH,
    HEIGHT,
    tabRow('tabs', { x: 30, y: 70 }, ...wayNames),
    inset(34, TOP, WIDTH - 68, LIST),
    teams('ours', TOP + 8),
    bothGuilds('guilds', { x: 34, y: BAND.y, width: WIDTH - 68 }),
    piece('common/vs.png', at((WIDTH - 80) / 2, BAND.y + 26, 80, 64)),
    inset(34, BAND.y + BAND.height + 8, WIDTH - 68, LIST),
    teams('enemies', BAND.y + BAND.height + 16),
    emptyState('empty', '此路无战斗', { centerX: 0, y: BAND.y + BAND.height + 90 }),
    group(
      'outcome',
      at(34, BAND.y + BAND.height + 8, WIDTH - 68, LIST),
      image({ name: 'imgResult', width: WIDTH - 68, height: LIST }),
      box({ name: 'banner', x: (WIDTH - 68) / 2, y: 190, ghost: true }),
    ),
    button({ name: 'btnShiKuang', label: '实况', x: (WIDTH - 220) / 2, y: HEIGHT - 112, width: 220 }),
  ),
);
