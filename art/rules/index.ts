// Which drawing answers a path: the kit and what features bring, then what has a number, and for names that only a real
// server would send, a guess by their words.
import { brought } from '../features';
import { kitPicture } from '../kit';
import { battle } from './battle';
import { words } from './captions';
import { cells } from './cells';
import { families } from './families';
import { general } from './general';
import { people } from './people';
import { type Drawing, drawn, type Picture, type Rule, wantedOf } from './rule';
import { signs } from './signs';
import { views } from './views';

const guesses: readonly Rule[] = [...battle, ...cells, ...people, ...words, ...views, ...signs, ...general];

/** As scenes name it: 'shop/stall.png', and 'cn/shop/title.png' in all languages. */
export const skinOf = (path: string) =>
  path.replace(/^res\/image\/(?:com\/)?/, '').replace(/^(?:tw|en|vi|kr|ru)\//, 'cn/');

/** What somebody has drawn for this very name, or for all of its kind. */
export function drawingOf(skin: string): Drawing | undefined {
  const drawing = kitPicture(skin) ?? brought.pictures.get(skin);
  if (drawing) return drawing;
  for (const { answer } of families) {
    const one = answer(skin);
    if (one) return one;
  }
  return undefined;
}

const found = new Map<string, Picture>();

/** The same path always gives the same picture. */
export function pictureOf(path: string): Picture | undefined {
  let picture = found.get(path);
  if (!picture) {
    const wanted = wantedOf(path);
    if (!wanted) return undefined;
    const drawing = drawingOf(skinOf(path));
    picture = drawing && drawn(drawing, wanted.language);
    for (let i = 0; !picture && i < guesses.length; i++) picture = guesses[i]!(wanted);
    if (picture) found.set(path, picture);
  }
  return picture;
}
