/*
 * Lays out a 680 by 860 dialog: a button for all, a camp filter, a framed hero list and a note.
 * The filter is built from CAMPS, and CaveTeamDialog looks up the selected index in the same
 * array, so their order must stay equal.
 */
import { CAMPS } from '../../../data/camps';
import { allButton, at, campFilter, dialog, inset, middle, note, scene } from '../../../gamekit/kit';
import { heroCells } from './heroCells';

export const CaveTeamDialogScene = scene(
  'cave/CaveTeamDialog',
  dialog(
    '队伍',
    680,
    860,
    allButton('btnAll', { x: 48, y: 80 }),
    campFilter('camps', { x: 122, y: 80 }, ...CAMPS),
    inset(38, 156, 604, 590),
    heroCells(at(46, 162, 588, 578)),
    note({ text: '武将会带着伤势继续战斗', ...at(60, 762, 560, 36), ...middle, fontSize: 20 }),
  ),
);
