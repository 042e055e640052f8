/*
 * Lays out the dialog in which one of the put-aside groups is chosen: a row of cards for the
 * groups above, the members of the chosen one below. The button and the text for a taken reward
 * share one place, and the panel shows one of them at a time.
 */
import { GridPreset } from '../../../data/GridPreset';
import { at, box, button, dialog, grid, inset, middle, piece, press, scene, several, text } from '../../../gamekit/kit';
import { GROUPS, MEMBERS } from './groups';

const WIDTH = 690;
const CHOICE = 200;
const IN_ROW = 5;

const choice = (i: number) =>
  box(
    { x: 42 + i * (CHOICE + 3), y: 78, width: CHOICE, height: 150 },
    press({ sound: 'page' }),
    piece('common/card.png', { width: CHOICE, height: 150 }),
    piece('common/card_on.png', { name: 'chosen', width: CHOICE, height: 150, visible: false }),
    grid({ name: 'cell', x: 45, y: 20, type: GridPreset.ITEM2, through: true }),
  );
/**
 * Five cells fill a row, so member 7 lands in the second row, third column: x 54 + 2 * 118 = 290,
 * y 262 + 150 = 412.
 */
const member = (i: number) =>
  grid({ x: 36 + 18 + (i % IN_ROW) * 118, y: 262 + Math.floor(i / IN_ROW) * 150, type: GridPreset.ITEM1 });

export const qianchouSuccessPanelScene = scene(
  'qianchou/qianchouSuccessPanel',
  dialog(
    '从下列三组中选一组奖励',
    WIDTH,
    690,
    several('choices', GROUPS, choice),
    inset(36, 240, WIDTH - 72, 320),
    several('members', MEMBERS, member),
    text({ name: 'txtTaken', text: '已领取', ...at(100, 590, WIDTH - 200, 50), ...middle, fontSize: 26 }),
    button({ name: 'btnGet', label: '领取', x: (WIDTH - 200) / 2, y: 574 }),
  ),
);
