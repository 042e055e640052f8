export const FOLDER = 'MiniGame/threeEliminate';

/** What a game takes of the stamina. */
export const COST = 12;

/** What the items are good for, by their ids. */
export const ItemId = { STAMINA: 1, STACK: 2, UNDO: 3, SHUFFLE: 4, REVIVE: 5 } as const;
export type ItemId = (typeof ItemId)[keyof typeof ItemId];

export interface Item {
  ID: number;
  name: string;
  image: string;
  /** In gold. */
  cost: number;
  desc: string;
}

export const items: readonly Item[] = [
  { ID: ItemId.STAMINA, name: '体力', image: 'item1.png', cost: 20, desc: '恢复100体力值' },
  { ID: ItemId.STACK, name: '堆叠', image: 'item2.png', cost: 20, desc: '把前三张牌放入上方牌堆中' },
  // The blank tells it from what becomes of heroes.
  { ID: ItemId.UNDO, name: '回退 ', image: 'item3.png', cost: 20, desc: '回退到上一次操作' },
  { ID: ItemId.SHUFFLE, name: '洗牌', image: 'item4.png', cost: 20, desc: '获得一次洗牌机会' },
  { ID: ItemId.REVIVE, name: '复活', image: 'item5.png', cost: 20, desc: '获得一次复活机会' },
];

export const itemSkin = ({ image }: Item) => `${FOLDER}/Public/${image}`;

/** What the game says in passing. */
export const Said = {
  can_not_use_prop: '当前道具不可用！',
  zero_prop: '该道具数量不足，可在商店购买',
  not_enough_sp: '体力不足!',
  buy_item_success: '购买道具成功！',
  sp_add_success: '体力增加！',
} as const;
