import { pathToFileURL } from 'node:url';
import { allFiles } from '../../art';
import type { SceneFile } from '../../src/engine/scene';
import { skinPath } from '../../src/engine/skinPath';
import { filesEnding } from '../project';
import { packLanguages } from './languages';
import { skinsIn } from './skinsIn';
import { stages } from './stages';

const fontParts = ['letters', 'first', 'more', 'rest'];
const fonts = ['SOURCEHANSANSCN-HEAVY', 'fzy4jw', 'NotoSansTC-Bold', 'UVNVan', 'H-SiuNiu-Bold'];
/** The start asks for it, and so far nobody has drawn anything on it. */
const emptySheets = ['res/image/com/fontclip.atlas', 'res/image/com/fontclip.sheet.png'];

/** What servers name among all that the workshop draws by number, as the files say that end with `.files.ts`. */
async function filesOfServers(): Promise<string[]> {
  const modules = filesEnding('.files.ts', 'practice').map(
    (file) => import(/* @vite-ignore */ pathToFileURL(file).href),
  );
  return (await Promise.all(modules)).flatMap(({ files }: { files: string[] }) => files);
}

/** Apps take other font files than browsers. */
const appFonts = fonts.flatMap((name) => fontParts.map((part) => `${name}.app-${part}.ttf`));

/** Every file that a client may ask for while nobody draws for it. */
export async function bakedPaths(scenes: ReadonlyMap<string, SceneFile>): Promise<Set<string>> {
  return new Set([
    'version.json',
    ...[...scenes.keys()].map((path) => `res/image/com/config/${path}.json`),
    ...packLanguages.flatMap((language) =>
      ['', ...stages.map((part) => `.${part}`)].map((part) => `res/image/${language}/${language}${part}.json`),
    ),
    // Whoever can't put them together from parts loads the whole.
    ...fonts.flatMap((name) => ['', ...fontParts.map((part) => `.${part}`)].map((part) => `${name}${part}.ttf`)),
    ...appFonts,
    ...emptySheets,
    ...allFiles(skinsIn(scenes.values())),
    ...(await filesOfServers()).map(skinPath),
  ]);
}
