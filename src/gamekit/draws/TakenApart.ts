import { store } from '../../engine/store';
import { ItemInfo, set } from '../../uikit/panel';
import { awaitServer, unlockOf } from '../../uikit/waiting';
import { RewardCommonPanel } from '../dialogs/RewardCommonPanel';

/** One of each kind, in the order in which they came, with the count of all. */
export function merged(items: readonly ItemInfo[]): ItemInfo[] {
  const all = new Map<number, ItemInfo>();
  for (const item of items) {
    const cnt = (all.get(item.id)?.cnt ?? 0) + item.cnt;
    all.set(item.id, set(new ItemInfo(), { ...(all.get(item.id) ?? item), cnt }));
  }
  return [...all.values()];
}

/** The server takes weak heroes apart as they are drawn. What they leave is shown once the player has seen all cards. */
export const TakenApart = store(
  class {
    private readonly items: ItemInfo[] = [];

    add(items: readonly ItemInfo[]) {
      unlockOf(this);
      this.items.push(...items);
    }

    /** More cards are coming, unless the server says no. */
    wait() {
      if (this.items.length) awaitServer(this, (isAnswered) => isAnswered || this.show());
    }

    show() {
      const items = merged(this.items.splice(0));
      if (items.length) RewardCommonPanel.instance.show(items, undefined, '1-3星武将自动分解');
    }
  },
);
