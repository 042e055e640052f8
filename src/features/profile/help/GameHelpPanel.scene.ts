import {
  at,
  cells,
  dialog,
  emptyState,
  group,
  head,
  image,
  middle,
  note,
  piece,
  plainButton,
  press,
  rows,
  scene,
  scrollPanel,
  signButton,
  stamp,
  tabRow,
  text,
} from '../../../gamekit/kit';
import { articles } from '../articleParts';
import { effects } from './effects';

const ROOM = at(46, 150, 588, 790);
const ROW = 76;

/** What works on fighters, with its name. */
const effect = (name: string, i: number) => [
  piece('common/row.png', { x: (i % 2) * 298, y: Math.floor(i / 2) * (ROW + 8), width: 290, height: ROW }),
  image({
    skin: `roleInfo/buff_${i + 1}.png`,
    x: (i % 2) * 298 + 14,
    y: Math.floor(i / 2) * (ROW + 8) + 12,
    width: 52,
  }),
  text({ text: name, ...at((i % 2) * 298 + 80, Math.floor(i / 2) * (ROW + 8), 200, ROW), valign: 'middle' }),
];

const side = <const N extends string>(name: N, x: number) =>
  group(
    name,
    { x, y: 14, width: 190, height: 150 },
    head({ name: 'head', x: 40 }),
    text({ name: 'txtName', y: 116, width: 190, height: 32, ...middle }),
  );

export const GameHelpPanelScene = scene(
  'roleInfo/GameHelpPanel',
  dialog(
    '系统攻略',
    680,
    990,
    tabRow('tab', { x: 30, y: 64 }, '攻略', 'BUFF', '录像'),
    piece('common/inset.png', { x: 34, y: 138, width: 612, height: 814 }),
    group('spHelp', { width: 680, height: 990, through: true }, ...articles('helpList', 'spDetail', ROOM)),
    group(
      'spBuff',
      { ...ROOM },
      scrollPanel({ name: 'scroll', width: 588, height: 790, elastic: 100 }, ...effects.flatMap(effect)),
    ),
    group(
      'spRecord',
      { ...ROOM },
      rows(
        'listRecord',
        { width: 588, height: 790, rowHeight: 236 },
        side('attacker', 8),
        side('defender', 390),
        image({ skin: 'common/vs.png', x: 254, y: 34, width: 80, height: 64 }),
        stamp({ name: 'result', x: 294, y: 134 }),
        note({ name: 'txtDate', ...at(24, 180, 300, 40), valign: 'middle', fontSize: 20 }),
        signButton('delete', { name: 'btnDel', x: 424, y: 168 }),
        signButton('play', { name: 'btnPlay', x: 504, y: 168 }),
      ),
      emptyState('empty', '暂无录像', { x: 94, y: 280 }),
    ),
    group(
      'spRes',
      { ...ROOM },
      cells(
        'listRes',
        { width: 588, height: 790, cellWidth: 186, cellHeight: 150, spacingX: 15, spacingY: 15 },
        press(),
        plainButton({ name: 'btn', width: 186, height: 150, through: true }),
      ),
    ),
  ),
);
