import {
  at,
  button,
  dialog,
  gold,
  note,
  piece,
  scene,
  several,
  signButton,
  TEAM_STEP,
  text,
} from '../../../../gamekit/kit';
import { memberLine } from '../memberLine';

const WIDTH = 700;
const TOP = 160;
const END = TOP + 3 * TEAM_STEP;

export const JJTeamChangePanelScene = scene(
  'jingji/team/JJTeamChangePanel',
  dialog(
    '调整队伍',
    WIDTH,
    END + 116,
    piece('common/icon_power.png', at(46, 72, 40, 40)),
    text({ name: 'txtZdl', ...at(94, 70, 300, 44), valign: 'middle', fontSize: 30, color: gold }),
    note({ text: '各队依次出战，可以交换顺序', ...at(46, 116, 600, 34), valign: 'middle', fontSize: 20 }),
    several('lines', 3, (i, name) =>
      memberLine(name, i, TOP, signButton('swap', { name: 'btnChange', x: 546, y: 68, width: 60, height: 60 })),
    ),
    button({ name: 'btnComfire', label: '确认', x: WIDTH / 2 - 100, y: END + 10 }),
  ),
);
