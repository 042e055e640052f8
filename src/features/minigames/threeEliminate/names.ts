export const FOLDER = 'MiniGame/threeEliminate';

export interface Item {
  ID: number;
  name: string;
  image: string;
  /** In gold. */
  cost: number;
  desc: string;
}

/** What the items of the table are good for, by their ids. */
export const ItemId = { STAMINA: 1, STACK: 2, UNDO: 3, SHUFFLE: 4, REVIVE: 5 } as const;
export type ItemId = (typeof ItemId)[keyof typeof ItemId];

/** What the game says in passing. */
export type TextKey = 'can_not_use_prop' | 'zero_prop' | 'not_enough_sp' | 'buy_item_success' | 'sp_add_success';

const tableFile = (name: string) => `res/image/com/${FOLDER}/json/${name}.json` as const;
export const ITEMS = tableFile('Item');
export const TEXTS = tableFile('Text');

export const itemSkin = ({ image }: Item) => `${FOLDER}/Public/${image}`;
