import { store } from './store';
import { surroundings } from './surroundings';

/** Keeps texts on the device. */
export type Disk = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>;

/**
 * Texts that outlive the page. Where the host forbids it or has no room left, they last as long as the page does, and
 * the game goes on.
 */
export const storage = store(
  class {
    private readonly kept = new Map<string, string>();

    get(key: string): string | undefined {
      return this.kept.get(key) ?? onDisk((disk) => disk.getItem(key)) ?? undefined;
    }

    set(key: string, value: string) {
      const written = onDisk((disk) => {
        disk.setItem(key, value);
        return true;
      });
      if (written) this.kept.delete(key);
      else this.kept.set(key, value);
    }

    remove(key: string) {
      this.kept.delete(key);
      onDisk((disk) => disk.removeItem(key));
    }
  },
);

function onDisk<T>(use: (disk: Disk) => T): T | undefined {
  try {
    const disk = surroundings.disk?.();
    return disk && use(disk);
  } catch {
    return undefined;
  }
}
