import {
  at,
  box,
  button,
  dialog,
  gold,
  group,
  head,
  middle,
  note,
  piece,
  ribbon,
  scene,
  several,
  signButton,
  text,
} from '../../../../gamekit/kit';

const WIDTH = 680;
const CARD = { width: 190, height: 290 };
const TOP = 130;
const END = TOP + CARD.height + 26;

const slot = (i: number) =>
  box(
    { ...CARD, x: 40 + i * 205, y: TOP },
    piece('common/row.png', CARD),
    group(
      'body',
      { ...CARD },
      head({ name: 'head', x: 40, y: 56 }),
      ribbon({ name: 'leader', label: '队长', x: 25, y: 4, width: 140 }),
      piece('common/icon_power.png', at(20, 234, 30, 30)),
      text({ name: 'txtZdl', ...at(56, 232, 124, 34), valign: 'middle', color: gold }),
    ),
    group(
      'empty',
      { ...CARD },
      piece('common/head_empty.png', { x: 40, y: 56 }),
      signButton('plus', { name: 'btnAdd', ...at(65, 81, 60, 60) }),
      note({ text: '等待.....', ...at(10, 232, 170, 34), ...middle, fontSize: 20 }),
    ),
    text({ name: 'txtName', ...at(8, 184, 174, 40), ...middle }),
  );

export const JJMyTeamPanelScene = scene(
  'jingji/team/JJMyTeamPanel',
  dialog(
    '我的队伍',
    WIDTH,
    END + 106,
    text({ name: 'txtTeam', ...at(44, 72, 230, 44), valign: 'middle', fontSize: 26 }),
    note({ name: 'txtID', ...at(276, 72, 130, 44), valign: 'middle', fontSize: 20 }),
    piece('common/icon_power.png', at(414, 77, 34, 34)),
    text({ name: 'txtZdl', ...at(456, 72, 180, 44), valign: 'middle', fontSize: 26, color: gold }),
    several('slots', 3, slot),
    button({ name: 'btnDiss', label: '解散', tone: 'blue', y: END }),
    button({ name: 'btnApply', label: '申请 ', tone: 'gold', y: END }),
    button({ name: 'btnSubmit', label: '提交', y: END }),
  ),
);
