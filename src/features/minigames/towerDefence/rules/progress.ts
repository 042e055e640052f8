import { storage } from '../../../../engine/storage';
import { between, type Kept, storedNumber } from '../../stored';
import { TowerDefenceLevelTable } from './levels';

/** Of what is stored. What another one has left is forgotten. */
const VERSION = 1;
const MOST = 1_000_000;

const keyOf = (field: string) => `Grid____${field}`;
const kept = (field: string, values: Kept<number>) => storedNumber(keyOf(field), values);

/** How far the player is. Hints are 1 when nobody needs them any more. */
export const TowerDefenceStore = {
  VERSION: kept('VERSION', between(VERSION, VERSION)),
  CurLevelVal: kept('CurLevelVal', between(1, TowerDefenceLevelTable.length)),
  MoneyVal: kept('MoneyVal', between(0, MOST)),
  Guide_1: kept('Guide_1', between(0, 1)),
  Guide_2: kept('Guide_2', between(0, 1)),
};

/** Before the game begins. From then on all fields are stored. */
export function openProgress() {
  const isOurs = storage.get(keyOf('VERSION')) === String(VERSION);
  for (const [field, one] of Object.entries(TowerDefenceStore)) {
    if (!isOurs) storage.remove(keyOf(field));
    // What is missing or damaged is the first value again.
    one.value = Number(one.value);
  }
}
