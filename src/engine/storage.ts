import { store } from './store';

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

function onDisk<T>(use: (disk: Storage) => T): T | undefined {
  if (typeof window === 'undefined') return undefined;
  try {
    return use(window.localStorage);
  } catch {
    return undefined;
  }
}
