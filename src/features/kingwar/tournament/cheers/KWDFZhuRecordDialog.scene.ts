/*
 * Lays out the record dialog: an inset frame around either a list of 76-pixel rows, each with one
 * line of text, or a notice in its place.
 */
import { at, dialog, emptyState, inset, rows, scene, story } from '../../../../gamekit/kit';

const WIDTH = 660;
const HEIGHT = 860;

export const KWDFZhuRecordDialogScene = scene(
  'jingji/kingWar/KWDFZhuRecordDialog',
  dialog(
    '助威记录',
    WIDTH,
    HEIGHT,
    inset(32, 70, WIDTH - 64, HEIGHT - 118),
    emptyState('empty', '还没有助威记录', { centerX: 0, y: 300 }),
    rows(
      'list',
      { x: 42, y: 80, width: WIDTH - 84, height: HEIGHT - 138, rowHeight: 76, spacingY: 8 },
      story({ name: 'txtDes', ...at(20, 22, WIDTH - 124, 40), fontSize: 22 }),
    ),
  ),
);
