/*
 * Stores the number of levels already won before opening the page, so level(3) writes "2" and the
 * picture shows the third.
 */
import { storage } from '../../../engine/storage';
import { opened, shots } from '../../../uikit/shots';
import { ConnectGame } from './ConnectGame';

const level = (number: number) => () => {
  storage.set('Level', String(number - 1));
  return opened(ConnectGame.instance, (game) => game.show(), 300);
};

shots({ connect: level(1), connect2: level(2), connect3: level(3), connect4: level(4), connect5: level(5) });
