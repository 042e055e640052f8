import { at } from '../../../uikit/kit/sizes';

/** Where the player stands, and below that what there is to choose from. */
export const STAGE = at(34, 134, 612, 380);
export const LIST = { top: 526, bottom: 996, underCamps: 598 };
