/*
 * Lays out the list of four opposing teams on the shared opponents scene, adding a fight button to
 * the common team row.
 */
import { at, checkBox, note, smallButton, text } from '../../../gamekit/kit';
import { opponentsScene } from '../opponentsScene';
import { TEAM_ROW, teamRow } from './teamRow';

/**
 * `end` is handed in by `opponentsScene`; the checkbox and the countdown are placed relative to
 * it.
 */
export const JJTeamChallengePanelScene = opponentsScene(
  'jingji/team/JJTeamChallengePanel',
  { count: 4, rowHeight: TEAM_ROW },
  [...teamRow, smallButton({ name: 'btnFight', label: '挑战', x: 406, y: 60 })],
  (end) => [
    note({ name: 'txtTili', ...at(400, 70, 194, 50), valign: 'middle', align: 'right', fontSize: 22 }),
    checkBox({ name: 'checkQuick', x: 46, y: end - 12 }),
    text({ text: '跳过战斗', ...at(104, end - 12, 220, 48), valign: 'middle' }),
    note({ name: 'txtTime', ...at(46, end + 36, 330, 30), valign: 'middle', fontSize: 20 }),
  ],
);
