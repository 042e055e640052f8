import { BODY_LIMIT } from './sending';
import { Writer } from './Writer';

const scale = new Writer(0);

/** The bytes that texts take in a message. */
export function textSize(...texts: string[]) {
  scale.size = 0;
  for (const text of texts) scale.writeString(text);
  return scale.size;
}

/** Cuts a long text into messages of its own, never inside a character. */
export function textPieces(text: string, longest: number) {
  const pieces: string[] = [];
  let piece = '';
  for (const character of text) {
    if (piece.length + character.length > longest || textSize(piece + character) > BODY_LIMIT) {
      pieces.push(piece);
      piece = '';
    }
    piece += character;
  }
  if (piece) pieces.push(piece);
  return pieces;
}
