import { pathToFileURL } from 'node:url';
import { allFiles } from '../art';
import type { SceneFile } from '../src/engine/scene';
import { packLanguages } from './languages';
import { filesEnding } from './project';
import { skinsIn } from './skinsIn';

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

/** Every file that a client may ask for while nobody draws for it. */
export async function bakedPaths(scenes: ReadonlyMap<string, SceneFile>): Promise<Set<string>> {
  return new Set([
    'version.json',
    ...[...scenes.keys()].map((path) => `res/image/com/config/${path}.json`),
    ...packLanguages.map((language) => `res/image/${language}/${language}.json`),
    // The characters of the first screens come before the rest.
    ...fonts.flatMap((name) => [`${name}.first.ttf`, `${name}.ttf`]),
    ...emptySheets,
    ...allFiles(skinsIn(scenes.values())),
    ...(await filesOfServers()),
  ]);
}
