import { between, type Kept, storedRecord } from '../stored';
import { type Item, type ItemId, items } from './tables';

/** An item with how many of it the player has. */
type HeldItem = Item & { num: number };

interface Role {
  gold: number;
  sp: number;
  itemList: HeldItem[];
}

const MOST = 1e9;

const fresh: HeldItem[] = items.map((item) => ({ ...item, num: 0 }));
const isItem = (value: unknown) => {
  const item: Partial<HeldItem> = Object(value);
  return Object.entries(fresh[0]).every(([key, like]) => typeof item[key as keyof HeldItem] === typeof like);
};
const itemList: Kept<HeldItem[]> = {
  first: fresh,
  isValid: (value): value is HeldItem[] => Array.isArray(value) && value.every(isItem),
};
const record = storedRecord<Role>('Three_Role', {
  gold: between(0, MOST, 1200),
  sp: between(0, MOST, 60),
  itemList,
});

function change(alter: (role: Role) => void) {
  const role = record.read();
  alter(role);
  record.write(role);
}

const inRange = (value: number) => Math.min(Math.max(value, 0), MOST);

/** What the player of this game has, kept on the device with every change. */
export const ThreeEliminateData = {
  get gold() {
    return record.read().gold;
  },
  set gold(value) {
    change((role) => {
      role.gold = inRange(value);
    });
  },

  /** Each game takes some of it. */
  get SP() {
    return record.read().sp;
  },
  set SP(value) {
    change((role) => {
      role.sp = inRange(value);
    });
  },

  get ItemList(): readonly HeldItem[] {
    return record.read().itemList;
  },
  countOf: (id: ItemId) => record.read().itemList.find(({ ID }) => ID === id)?.num ?? 0,

  /** So many more of it, or fewer. */
  addItem(id: number, delta: number) {
    change(({ itemList }) => {
      let held = itemList.find(({ ID }) => ID === id);
      if (!held) {
        const item = items.find(({ ID }) => ID === id);
        if (!item) return;
        held = { ...item, num: 0 };
        itemList.push(held);
      }
      held.num = inRange(held.num + delta);
    });
  },
};
