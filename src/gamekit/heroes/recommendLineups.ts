import { entry } from '../../uikit/entry';

/** Line-ups that the game recommends, and rewards for having their heroes. */
export const recommendLineups = entry();
