import {
  at,
  dialog,
  head,
  inset,
  piece,
  plate,
  resultMark,
  rows,
  scene,
  signButton,
  teamCells,
  text,
} from '../../../gamekit/kit';

const WIDTH = 700;
const ROW = 284;
const HEIGHT = 80 + 3 * (ROW + 10) + 44;
const NAME = 98;

export const JJTeamFightDetailPanelScene = scene(
  'jingji/team/JJTeamFightDetailPanel',
  dialog(
    '战斗详情',
    WIDTH,
    HEIGHT,
    inset(30, 70, WIDTH - 60, HEIGHT - 118),
    rows(
      'scroll',
      { x: 40, y: 80, width: WIDTH - 80, height: HEIGHT - 138, rowHeight: ROW },
      resultMark('result1', { x: 8, y: 10 }),
      head({ name: 'head1', x: 66, y: 6, scale: 0.8 }),
      text({ name: 'txtName1', ...at(170, 8, NAME, 80), valign: 'middle', fontSize: 20, wrap: true, overflow: 'clip' }),
      teamCells('team1', { x: 8, y: 100, scale: 0.74, perRow: 3 }),
      plate({ name: 'txtNo', ...at(264, 102, 92, 36) }),
      piece('common/vs.png', at(270, 14, 80, 64)),
      signButton('play', { name: 'btnRecord', x: 275, y: 168, width: 70, height: 70 }),
      resultMark('result2', { x: 556, y: 10 }),
      head({ name: 'head2', x: 466, y: 6, scale: 0.8 }),
      text({
        name: 'txtName2',
        ...at(450 - NAME, 8, NAME, 80),
        valign: 'middle',
        align: 'right',
        fontSize: 20,
        wrap: true,
        overflow: 'clip',
      }),
      teamCells('team2', { x: 358, y: 100, scale: 0.74, perRow: 3 }),
    ),
  ),
);
