import { GridPreset } from '../../data/GridPreset';
import {
  at,
  box,
  button,
  buttonRow,
  dialog,
  group,
  head,
  heading,
  lineGrids,
  middle,
  note,
  piece,
  scene,
  scrollPanel,
  showsMore,
  story,
  text,
} from '../../gamekit/kit';

const WIDTH = 548;
const WORDS = 400;

/** What somebody says, beside his head. */
const saying = <const N extends string>(name: N, ground: 'common/row.png' | 'common/row_on.png', isOwn: boolean) =>
  group(
    name,
    { width: WIDTH, height: 130 },
    head({ name: 'head', x: isOwn ? WIDTH - 100 : 0, y: 26, scale: 0.86 }),
    note({ name: 'txtWho', ...at(110, 0, WORDS - 72, 26), align: isOwn ? 'right' : 'left', valign: 'middle' }),
    piece(ground, { name: 'ground', x: isOwn ? 28 : 110, y: 30, width: WORDS + 10, height: 90 }),
    story({ name: 'txtContent', x: isOwn ? 48 : 130, y: 46, width: WORDS - 30 }),
    note({ name: 'txtTime', x: isOwn ? 28 : 110, width: WORDS + 10, align: isOwn ? 'right' : 'left' }),
  );

export const MailReadPanelScene = scene(
  'mail/MailReadPanel',
  dialog(
    '邮件',
    640,
    860,
    box(
      { name: 'info', width: 640, height: 700, through: true },
      text({ name: 'txtLetterTitle', ...at(46, 62, WIDTH, 44), ...middle, fontSize: 28 }),
      note({ name: 'txtName', ...at(46, 106, WIDTH, 30), ...middle, fontSize: 20, overflow: 'clip' }),
      piece('common/row.png', { name: 'sheet', x: 36, y: 144, width: 568, height: 200 }),
      scrollPanel(
        { name: 'panel', x: 60, y: 164, width: 520, height: 160, pullsWhenFits: false, ...showsMore },
        story({ name: 'txtContent', width: 520, leading: 10 }),
      ),
    ),
    box(
      { name: 'boxFujian', bottom: 136, width: 640, height: 168, through: true },
      heading({ label: '附件', x: 80, width: 480 }),
      scrollPanel(
        { name: 'testPanel', ...at(46, 50, 548, 110), direction: 'horizontal', pullsWhenFits: false },
        lineGrids({ name: 'items', x: 0, y: 6, scale: 0.86, type: GridPreset.ITEM1 }),
      ),
    ),
    scrollPanel(
      { name: 'boxGM', x: 46, y: 72, width: WIDTH, height: 646, pullsWhenFits: false },
      saying('mine', 'common/row_on.png', true),
      saying('reply', 'common/row.png', false),
    ),
    box(
      { bottom: 46, width: 640, height: 76 },
      button({ name: 'btnGet', label: '领取', x: 220 }),
      ...buttonRow(
        0,
        640,
        button({ name: 'btnUserDel', label: '删除', tone: 'blue' }),
        button({ name: 'btnUseWri', label: '回复' }),
      ),
    ),
  ),
);
