import { ItemConst } from '../../../data/ItemConst';

/** The dragon rune's last stage. */
export const LAST_STAGE = ItemConst.ITEM_DRAGON_RUNE + 3;

export const canRefine = (rune = 0) => rune >= ItemConst.ITEM_DRAGON_RUNE && rune < LAST_STAGE;
