import {
  at,
  box,
  button,
  dialog,
  emptyState,
  group,
  image,
  inset,
  mark,
  middle,
  piece,
  rows,
  scene,
  tabRow,
  teamCells,
  text,
} from '../../../../gamekit/kit';
import { wayNames } from '../Territory';

const WIDTH = 680;
const HEIGHT = 1120;
const LIST = 336;
const ROW = 78;
const TOP = 142;
export const BAND = { y: TOP + LIST + 8, height: 112 } as const;

const teams = <const N extends string>(name: N, y: number) =>
  rows(
    name,
    { x: 44, y, width: WIDTH - 88, height: LIST - 16, rowHeight: ROW, spacingY: 4 },
    text({ name: 'txtIndex', ...at(8, 0, 58, ROW), ...middle, fontSize: 28 }),
    teamCells('team', { x: 76, y: 6, scale: 0.6 }),
    piece('common/vs.png', { name: 'fights', ...at(520, 14, 62, 50) }),
  );

const guild = <const N extends string>(name: N, isOurs: boolean) => {
  const x = isOurs ? 84 : 0;
  const side = { x, width: 176, align: isOurs ? 'left' : 'right', valign: 'middle' } as const;
  return group(
    name,
    { x: isOurs ? 12 : WIDTH - 68 - 272, width: 260, height: BAND.height },
    image({ name: 'flag', ...at(isOurs ? 4 : 184, 10, 72, 84) }),
    mark({ name: 'txtName', ...side, y: 8, height: 34, fontSize: 24 }),
    mark({ name: 'txtServer', ...side, y: 42, height: 26, fontSize: 18, color: '#ffe6b8' }),
    mark({ name: 'txtLeft', ...side, y: 68, height: 34, fontSize: 26, color: '#fff283' }),
  );
};

export const FamilyMjWarSituationPanelScene = scene(
  'family/familyMj/FamilyMjWarSituationPanel',
  dialog(
    '战况',
    WIDTH,
    HEIGHT,
    tabRow('tabs', { x: 30, y: 70 }, ...wayNames),
    inset(34, TOP, WIDTH - 68, LIST),
    teams('ours', TOP + 8),
    group(
      'band',
      { ...at(34, BAND.y, WIDTH - 68, BAND.height) },
      image({ skin: 'familyMj/guilds.png', width: WIDTH - 68, height: BAND.height }),
      guild('own', true),
      guild('enemy', false),
      piece('common/vs.png', at(266, 24, 80, 64)),
    ),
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
