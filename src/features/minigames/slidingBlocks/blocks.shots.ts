import { storage } from '../../../engine/storage';
import { opened, shots } from '../../../uikit/shots';
import { CommonHelpHrdPanel } from './CommonHelpHrdPanel';
import { HRDGamePanel } from './HRDGamePanel';
import { HRDLoadPanel } from './HRDLoadPanel';
import { HRDResultPanel } from './HRDResultPanel';

const board = (solved: number) => () => {
  storage.set('hrdLevel', String(solved));
  return opened(HRDGamePanel.instance, (game) => game.show(), 300);
};

shots({
  blocksBegin: () => opened(HRDLoadPanel.instance, (begin) => begin.show(), 3800),
  blocksLesson: board(0),
  blocks: board(1),
  blocksLater: board(7),
  async blocksSolved() {
    await board(2)();
    await opened(HRDResultPanel.instance, (result) => result.show(), 900);
  },
  async blocksAllSolved() {
    await board(9)();
    await opened(HRDResultPanel.instance, (result) => result.show(true), 900);
  },
  async blocksHelp() {
    await board(2)();
    await opened(CommonHelpHrdPanel.instance, (help) => help.open(), 300);
  },
});
