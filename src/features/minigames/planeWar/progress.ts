import { between, storedNumber } from '../stored';
import { PlaneWarConfig } from './PlaneWarConfig';

/** The highest level that was cleared. */
export const cleared = storedNumber('planeWarId', between(0, PlaneWarConfig.CONFIG_LIST.length));
/** 1 once nobody has to show how it is played any more. */
export const guided = storedNumber('planeWarGuide', between(0, 1));
