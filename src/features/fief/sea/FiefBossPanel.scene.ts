/*
 * Lays out the dialog of the king: his figure at the top, the strip with the clock and the defeats
 * below it, then the rewards, the raid buttons and the call for friends. FiefBossPanel fills the
 * parts by their names.
 */
import { at, bossOnRock, button, clockLine, dialog, image, note, piece, scene } from '../../../gamekit/kit';
import { drops, raids } from './raidParts';

const WIDTH = 680;

export const FiefBossPanelScene = scene(
  'fief/FiefBossPanel',
  dialog(
    '流寇大王',
    WIDTH,
    1096,
    image({ skin: 'fief/kingDeck.jpg', ...at(38, 58, 604, 590) }),
    bossOnRock('boss', { x: 100, y: 76 }),
    piece('common/plate.png', at(38, 610, 604, 38)),
    clockLine({ name: 'txtRefresh', ...at(56, 614, 290, 30), color: '#ffe9b8' }),
    note({
      name: 'txtDefeats',
      ...at(346, 614, 280, 30),
      align: 'right',
      valign: 'middle',
      fontSize: 20,
      color: '#ffe9b8',
    }),
    ...drops('通关奖励', WIDTH, 660),
    ...raids(WIDTH, 834),
    button({ name: 'btnHelp', label: '挑战好友', tone: 'blue', x: 190, y: 984, width: 300 }),
  ),
);
