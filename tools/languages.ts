/*
 * Gathers the Chinese texts with their English from the `en.json` files under `src` and
 * `practice`, and turns them into the pack of one language. `languagePack` reads the files anew
 * with each call, then runs every pair through the language's entry in `translators`; a language
 * without an entry gets empty tables.
 */
import { readFileSync } from 'node:fs';
import { Converter } from 'opencc-js/cn2t';
import { costumes } from '../art/costumes';
import { heroes } from '../art/people';
import type { LangPack } from '../src/base/Lang';
import { filesEnding, inProject } from './project';

type Words = Record<string, string>;

/** Languages that have a pack. Those without translations get an empty one, and their players read Chinese. */
export const packLanguages = ['en', 'tw', 'hk', 'vi', 'kr', 'ru'] as const;
export type PackLanguage = (typeof packLanguages)[number];

/** The English of all texts, from the files beside the features and beside the practice server's families. */
export function englishTexts() {
  const clashes: string[] = [];
  const collect = (folder: string, words: Words, heard: Map<string, string>) => {
    for (const file of filesEnding('/en.json', folder)) {
      for (const [chinese, english] of Object.entries(JSON.parse(readFileSync(file, 'utf8')) as Words)) {
        const place = `${inProject(file)}: ${english}`;
        const other = heard.get(chinese);
        // `heard` is shared by both folders, so a text under `src` is also compared with its
        // double under `practice`. The same English twice is no clash, as the path before it does
        // not count. With different English both places are reported, and within one table the
        // later one stays.
        if (other && !other.endsWith(`: ${english}`)) clashes.push(`${chinese} | ${other} | ${place}`);
        heard.set(chinese, place);
        words[chinese] = english;
      }
    }
    return words;
  };
  const heard = new Map<string, string>();
  const client = collect('src', {}, heard);
  // These names are in the table before the files are read, so an entry for the same name in a
  // file replaces them.
  const heroNames = Object.fromEntries([...heroes, ...costumes].map(({ name, english }) => [name, english]));
  const server = collect('practice', heroNames, heard);
  return { client, server, clashes };
}

/** Texts of the server reach the screen through either table. */
export function languagePack(language: PackLanguage): LangPack {
  const { client, server } = englishTexts();
  const translate = translators[language];
  const pack = (words: Words) =>
    translate
      ? Object.fromEntries(Object.entries(words).map(([chinese, english]) => [chinese, translate(chinese, english)]))
      : {};
  return { lang: pack({ ...client, ...server }), svr: pack(server) };
}

const traditional = (to: 'tw' | 'hk') => {
  let convert: ((text: string) => string) | undefined;
  return (chinese: string) => {
    // The converter is made with the first text and then kept, so a pack that does not need it
    // does not pay for it.
    convert ??= Converter({ from: 'cn', to });
    return convert(chinese);
  };
};

const translators: Partial<Record<PackLanguage, (chinese: string, english: string) => string>> = {
  en: (_, english) => english,
  tw: traditional('tw'),
  hk: traditional('hk'),
};
