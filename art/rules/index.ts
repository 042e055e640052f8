// Which drawing answers a path: the kit and what features bring by name, then the first rule that matches.
import { brought } from '../features';
import { kitPicture } from '../kit';
import { svg } from '../svg';
import { battle } from './battle';
import { words } from './captions';
import { cells } from './cells';
import { general } from './general';
import { faces } from './people';
import { type Picture, type Rule, type Wanted, wantedOf } from './rule';
import { signs } from './signs';
import { town } from './town';
import { views } from './views';

const rules: readonly Rule[] = [...town, ...battle, ...cells, ...faces, ...words, ...views, ...signs, ...general];
const found = new Map<string, Picture>();

function broughtPicture(path: string, { language }: Wanted): Picture | undefined {
  const name = path.replace(/^res\/image\/(?:com\/)?/, '').replace(/^(?:tw|en|vi|kr|ru)\//, 'cn/');
  const drawing = brought.pictures.get(name);
  if (!drawing) return undefined;
  const { width, height } = drawing;
  return { width, height, draw: () => svg(width, height, drawing.body(width, height, language)) };
}

/** The same path always gives the same picture. */
export function pictureOf(path: string): Picture | undefined {
  let picture = found.get(path);
  if (!picture) {
    const wanted = wantedOf(path);
    if (!wanted) return undefined;
    picture = kitPicture(`${wanted.name}.png`) ?? broughtPicture(path, wanted);
    for (let i = 0; !picture && i < rules.length; i++) picture = rules[i]!(wanted);
    if (picture) found.set(path, picture);
  }
  return picture;
}
