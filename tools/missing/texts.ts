/*
 * Lists Chinese texts of the client and the practice server for which the `en.json` files and the
 * hero names have no English, each with its place.
 */
import { chineseTexts, serverTexts } from '../chineseTexts';
import { englishTexts } from '../languages';
import type { Missing } from '../missing';

/** Some texts are put together, and looked up as a whole: "1. ...<br/>2. ...". */
const piecesOf = (text: string) => text.split(/<[^>]*>|[\s\d.|]+/).filter((piece) => /\p{Script=Han}/u.test(piece));

export const missing: Missing = async () => {
  const { client, server } = englishTexts();
  const known = new Set(Object.keys({ ...client, ...server }).flatMap((text) => [text, ...piecesOf(text)]));
  // "1. 攻击<br/>2. 防御" passes if 攻击 and 防御 are both known, even when the whole is not.
  const without = (texts: ReadonlyMap<string, string>) =>
    [...texts]
      .filter(([text]) => !known.has(text.replace(/[\r\n]/g, '')) && !piecesOf(text).every((piece) => known.has(piece)))
      .map(([text, place]) => `${text.trim()} (${place})`);
  return {
    'Chinese texts without English': without(await chineseTexts()),
    'Texts of the practice server without English': without(serverTexts()),
  };
};
