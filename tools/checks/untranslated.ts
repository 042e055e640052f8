import { englishTexts } from '../client/languages';
import { chineseTexts, serverTexts } from './chineseTexts';

/** Some texts are put together, and looked up as a whole: "1. ...<br/>2. ...". */
const piecesOf = (text: string) => text.split(/<[^>]*>|\d+\.|[\s|]+/).filter((piece) => /\p{Script=Han}/u.test(piece));

/** One for those who can't be asked yet what they read. */
const isBilingual = (text: string) => /[a-z]{3,} [a-z]{3,} [a-z]{3,}/i.test(text.replace(/<[^>]*>/g, ''));

/** Chinese texts that have no English, each with the scene or the file in which it stands. */
export async function untranslated() {
  const { client, server } = englishTexts();
  const known = new Set(Object.keys({ ...client, ...server }).flatMap((text) => [text, ...piecesOf(text)]));
  const isKnown = (text: string) =>
    known.has(text.replace(/[\r\n]/g, '')) || isBilingual(text) || piecesOf(text).every((piece) => known.has(piece));
  const without = (texts: ReadonlyMap<string, string>) =>
    [...texts].filter(([text]) => !isKnown(text)).map(([text, place]) => `${text.trim()} (${place})`);
  return { client: without(await chineseTexts()), server: without(serverTexts()) };
}
