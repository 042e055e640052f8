import { store } from './store';

/** What every text control goes by when it has nothing of its own. */
export const textDefaults = store(
  class {
    /** 'text', 'title' or a font family. Texts take it when they are made. */
    font = 'text';
    /** The language has blanks between its words, and lines break only there. */
    wordLanguage = false;
    /** Texts that controls show in another language: what was set -> what is shown. Has no inherited names. */
    words: Readonly<Record<string, string>> = Object.create(null);
  },
);
