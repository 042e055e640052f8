import { store } from './store';

/** What every text control goes by when it has nothing of its own. */
export const textDefaults = store(
  class {
    font = 'Arial';
    /** Texts that controls show in another language: what was set -> what is shown. Has no inherited names. */
    words: Readonly<Record<string, string>> = Object.create(null);
  },
);
