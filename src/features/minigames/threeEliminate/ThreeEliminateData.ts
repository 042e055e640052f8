import { between, type Kept, storedRecord } from '../stored';
import type { Item, ItemId } from './names';
import { itemTable } from './tables';

/** An item with how many of it the player has. */
export type HeldItem = Item & { num: number };

interface Role {
  gold: number;
  sp: number;
  itemList: HeldItem[];
}

const MOST = 1e9;

const isItem = (value: Partial<HeldItem> | null) =>
  Number.isInteger(value?.ID) && Number.isInteger(value?.num) && Number(value?.num) >= 0;
const items: Kept<HeldItem[]> = {
  first: [],
  isValid: (value): value is HeldItem[] => Array.isArray(value) && value.every(isItem),
};
const record = storedRecord<Role>('Three_Role', {
  gold: between(0, MOST, 1200),
  sp: between(0, MOST, 60),
  itemList: items,
});

function read(): Role {
  const role = record.read();
  if (!role.itemList.length) role.itemList = itemTable().map((item) => ({ ...item, num: 0 }));
  return role;
}

function change(alter: (role: Role) => void) {
  const role = read();
  alter(role);
  record.write(role);
}

const inRange = (value: number) => Math.min(Math.max(value, 0), MOST);

/** What the player of this game has, kept on the device with every change. */
export const ThreeEliminateData = {
  get gold() {
    return read().gold;
  },
  set gold(value) {
    change((role) => {
      role.gold = inRange(value);
    });
  },

  /** Each game takes some of it. */
  get SP() {
    return read().sp;
  },
  set SP(value) {
    change((role) => {
      role.sp = inRange(value);
    });
  },

  get ItemList(): readonly HeldItem[] {
    return read().itemList;
  },
  countOf: (id: ItemId) => read().itemList.find(({ ID }) => ID === id)?.num ?? 0,

  /** So many more of it, or fewer. */
  addItem(id: number, delta: number) {
    change(({ itemList }) => {
      let held = itemList.find(({ ID }) => ID === id);
      if (!held) {
        const item = itemTable().find(({ ID }) => ID === id);
        if (!item) return;
        held = { ...item, num: 0 };
        itemList.push(held);
      }
      held.num = inRange(held.num + delta);
    });
  },
};
