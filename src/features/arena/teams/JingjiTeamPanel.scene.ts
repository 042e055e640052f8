/*
 * Lays out the main screen of the team arena: the ranking on a board, and below it a row about the
 * player's own team. That row holds two groups in the same place, `ranked` and `alone`, and the
 * panel shows one of them at a time.
 */
import {
  at,
  faces,
  figure,
  gold,
  group,
  mark,
  middle,
  note,
  ownRow,
  piece,
  place,
  signButton,
  teamRanking,
  text,
} from '../../../gamekit/kit';
import { BOARD, contestScene } from '../contestScene';

const WIDTH = 644;
/**
 * Height of the own row. The ranking ends 10 units above it: the row's top lies at `BOARD.bottom`
 * + 20 + 132, the end of the list at `BOARD.bottom` + 162.
 */
const OWN = 132;
/**
 * Left edge of the column with name, power, score and attempts. The name ends at 568, just before
 * the settings button at 574; the line of attempts may be wider because it lies below that button.
 */
const COLUMN = 386;

export const JingjiTeamPanelScene = contestScene(
  'jingji/team/JingjiTeamPanel',
  'jingji/bg_team.jpg',
  '组队竞技场',
  figure({ name: 'petals', y: 92, type: 1, body: 'jingji/petals', action: 'animation', through: true }),
  piece('common/panel_slim.png', { left: 16, right: 16, ...BOARD }),
  teamRanking('ranks', WIDTH, { x: 38, top: BOARD.top + 20, bottom: BOARD.bottom + OWN + 30 }),
  ownRow(
    'own',
    { x: 38, bottom: BOARD.bottom + 20, width: WIDTH, height: OWN },
    group(
      'ranked',
      { width: WIDTH, height: OWN },
      place('place', WIDTH, OWN),
      faces('faces', 3, { x: 100, y: 10, scale: 0.78 }),
      note({ name: 'txtID', ...at(100, 100, 270, 26), ...middle }),
      text({ name: 'txtName', ...at(COLUMN, 8, 182, 34), valign: 'middle', fontSize: 24 }),
      piece('common/icon_power.png', at(COLUMN - 2, 42, 28, 28)),
      text({ name: 'txtZdl', ...at(COLUMN + 32, 41, 150, 30), valign: 'middle', color: gold }),
      note({ name: 'txtJiFen', ...at(COLUMN, 71, 182, 26), valign: 'middle', fontSize: 20 }),
      note({ name: 'txtTili', ...at(COLUMN, 98, 250, 26), valign: 'middle', fontSize: 20 }),
      signButton('swap', { name: 'btnSetting', ...at(574, 18, 60, 60) }),
    ),
    group(
      'alone',
      { width: WIDTH, height: OWN },
      figure({ name: 'brothers', type: 1, action: 'animation', x: 130, y: 112, scale: 0.27 }),
      text({ name: 'txtAlone', ...at(260, 22, 364, 40), valign: 'middle', fontSize: 26 }),
      note({ name: 'txtHint', ...at(260, 62, 364, 60), fontSize: 20, wrap: true, leading: 4 }),
    ),
  ),
  mark({ name: 'txtWait', text: '由队长发起挑战', x: 408, bottom: 14, width: 300, height: 92, ...middle, wrap: true }),
);
