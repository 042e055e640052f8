// A publisher may bring a language: `res/image/fr/fr.json` holds its words.
import { packLanguages } from './languages';

const known: readonly string[] = ['cn', ...packLanguages];
const folder = /^res\/image\/(?!com\/)([^/]+)\//;

/** Those that a build has with a publisher's files. */
export const languagesWith = (own: Iterable<string>) => [
  ...new Set([...known, ...[...own].flatMap((path) => folder.exec(path)?.[1] ?? [])]),
];

const words = /^(res\/image\/([^/]+)\/\2)\.json$/;
/** Where the game asks for the words that a publisher brings: it begins with the first part, which has all of them here. */
export const wholeWords = (own: Iterable<string>) =>
  [...own].flatMap((path) => (words.test(path) ? [[path, path.replace(words, '$1.first.json')] as const] : []));

const part = /^(res\/image\/([^/]+)\/\2)\.\w+\.json$/;
/** What a file of his takes the place of: words that come in one piece are in no parts besides. */
export const isReplaced = (path: string, own: ReadonlySet<string>) =>
  own.has(path) || own.has(path.replace(part, '$1.json'));

const withWords = /^(res\/(?:image|spine)\/)en(\/(?!en\.).+)/;
/** Where a picture lies in his languages: English stands on it until he draws it himself. */
export const inOwnLanguages = (path: string, own: ReadonlySet<string>) =>
  withWords.test(path)
    ? languagesWith(own)
        .filter((language) => !known.includes(language))
        .map((language) => path.replace(withWords, `$1${language}$2`))
        .filter((one) => !own.has(one))
    : [];
