import { toPercent } from '../data/Attr';
import { randomInt } from '../engine/clock';
import { isTAMRIK } from './edition';
import * as magic from './figures/playMagic';
import * as markup from './markup';
import * as motion from './motion';
import * as names from './names';
import * as numbers from './numbers';
import * as places from './places';
import * as times from './times';

/** The small tools in one object, for the pages around the game. The game's own code imports what it needs. */
export const Utils = {
  ...magic,
  ...markup,
  ...motion,
  ...names,
  ...numbers,
  ...places,
  ...times,
  toClockHMS1: times.toClockHMS,
  toPercent,
  random: randomInt,
  isTAMRIK,
};
