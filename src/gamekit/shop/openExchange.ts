import type { Shop } from '../../data/Shop';
import { entry } from '../../uikit/entry';

/** Changes what was earned somewhere for other things: `openExchange(Shop.GUILD)`. `closed` runs when the player leaves. */
export const openExchange = entry<[shop: Shop, closed?: () => void]>();
