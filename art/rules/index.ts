// Which drawing answers a path: the kit by name, then the first rule that matches.
import { kitPicture } from '../kit';
import { battle } from './battle';
import { words } from './captions';
import { cards } from './cards';
import { cells } from './cells';
import { general } from './general';
import { faces } from './people';
import { type Picture, type Rule, wantedOf } from './rule';
import { signs } from './signs';
import { town } from './town';
import { views } from './views';

const rules: readonly Rule[] = [
  ...town,
  ...battle,
  ...cards,
  ...cells,
  ...faces,
  ...words,
  ...views,
  ...signs,
  ...general,
];
const found = new Map<string, Picture>();

/** The same path always gives the same picture. */
export function pictureOf(path: string): Picture | undefined {
  let picture = found.get(path);
  if (!picture) {
    const wanted = wantedOf(path);
    if (!wanted) return undefined;
    picture = kitPicture(`${wanted.name}.png`);
    for (let i = 0; !picture && i < rules.length; i++) picture = rules[i]!(wanted);
    if (picture) found.set(path, picture);
  }
  return picture;
}
