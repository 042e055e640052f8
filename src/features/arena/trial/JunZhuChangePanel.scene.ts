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
  teamLine,
  text,
} from '../../../gamekit/kit';

const WIDTH = 700;
const TOP = 160;
const END = TOP + 3 * TEAM_STEP;

export const JunZhuChangePanelScene = scene(
  'jingji/junzhu/JunZhuChangePanel',
  dialog(
    '防守阵容',
    WIDTH,
    END + 116,
    piece('common/icon_power.png', at(46, 72, 40, 40)),
    text({ name: 'txtZDL', ...at(94, 70, 300, 44), valign: 'middle', fontSize: 30, color: gold }),
    note({ text: '各队依次出战，可以交换顺序', ...at(46, 116, 600, 34), valign: 'middle', fontSize: 20 }),
    several('lines', 3, (i, name) =>
      teamLine(
        name,
        { x: 40, y: TOP + i * TEAM_STEP },
        signButton('swap', { name: 'btnChange', x: 546, y: 62, width: 60, height: 60 }),
      ),
    ),
    button({ name: 'btnAllChange', label: '编辑队伍', tone: 'blue', y: END + 10 }),
    button({ name: 'btnComfire', label: '确定', y: END + 10 }),
  ),
);
