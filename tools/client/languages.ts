import { readFileSync } from 'node:fs';
import { Converter } from 'opencc-js/cn2t';
import { costumes } from '../../art/costumes';
import { heroes } from '../../art/people';
import type { LangPack } from '../../src/base/Lang';
import { filesEnding, inProject, remembered } from '../project';
import { earlier, type Stage, stages, textsOf } from './stages';

type Words = Record<string, string>;

/** Languages that have a pack. Those without translations get an empty one, and their players read Chinese. */
export const packLanguages = ['en', 'tw', 'hk', 'vi', 'kr', 'ru'] as const;
export type PackLanguage = (typeof packLanguages)[number];

/**
 * The English of all texts, from the files beside the features and beside the practice server's families. `login` has what
 * the server says by then.
 */
export const englishTexts = remembered(() => {
  const clashes: string[] = [];
  const collect = (folder: string, words: Words, heard: Map<string, string>) => {
    for (const file of filesEnding('/en.json', folder)) {
      for (const [chinese, english] of Object.entries(JSON.parse(readFileSync(file, 'utf8')) as Words)) {
        const place = `${inProject(file)}: ${english}`;
        const other = heard.get(chinese);
        if (other && !other.endsWith(`: ${english}`)) clashes.push(`${chinese} | ${other} | ${place}`);
        heard.set(chinese, place);
        words[chinese] = english;
      }
    }
    return words;
  };
  const heard = new Map<string, string>();
  const client = collect('src', {}, heard);
  const heroNames = Object.fromEntries([...heroes, ...costumes].map(({ name, english }) => [name, english]));
  const server = collect('practice', heroNames, heard);
  return { client, server, login: collect('practice/servers', {}, new Map()), clashes };
});

/** Texts of the server reach the screen through either table. */
export function languagePack(language: PackLanguage): LangPack {
  const { client, server } = englishTexts();
  return { lang: written(language, { ...client, ...server }), svr: written(language, server) };
}

const isIn = remembered((stage: Stage, text: string) => textsOf(stage).includes(text));

/** What comes with a part of the code, and with none before it. */
export function packPart(language: PackLanguage, part: Stage): LangPack {
  const { client, server, login } = englishTexts();
  const isKnown = (text: string, some: readonly Stage[]) => some.some((stage) => isIn(stage, text));
  const isNew = (text: string) => isKnown(text, [part]) && !isKnown(text, earlier[part]);
  // What code puts together stands nowhere as a whole.
  const isHere = (text: string) => isNew(text) || (part === 'more' && !isKnown(text, stages));
  const only = (words: Words, isMeant: (text: string) => boolean) =>
    written(language, Object.fromEntries(Object.entries(words).filter(([text]) => isMeant(text))));
  return {
    lang: only(client, isHere),
    svr: {},
    both: only(server, (text) => (text in login ? 'first' : 'more') === part),
  };
}

function written(language: PackLanguage, words: Words): Words {
  const translate = translators[language];
  if (!translate) return {};
  return Object.fromEntries(Object.entries(words).map(([chinese, english]) => [chinese, translate(chinese, english)]));
}

const traditional = (to: 'tw' | 'hk') => {
  let convert: ((text: string) => string) | undefined;
  return (chinese: string) => {
    convert ??= Converter({ from: 'cn', to });
    return convert(chinese);
  };
};

const translators: Partial<Record<PackLanguage, (chinese: string, english: string) => string>> = {
  en: (_, english) => english,
  tw: traditional('tw'),
  hk: traditional('hk'),
};
