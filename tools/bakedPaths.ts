import { atlas } from '../art';
import { heroes } from '../art/people';
import { packLanguages } from './languages';
import type { Scenes } from './scenes';

const pictureLanguages = ['cn', 'en', 'tw', 'vi', 'kr', 'ru'];
const fonts = ['SOURCEHANSANSCN-HEAVY', 'fzy4jw', 'NotoSansTC-Bold', 'UVNVan', 'H-SiuNiu-Bold'];
const interfaceSounds = ['click', 'get', 'page', 'tip', 'back', 'drawCard1', 'drawCard2', 'heroAdd'];

/** Pictures by their skins, or the sheets that hold them, in every language if they have text on them. */
function skinPaths(wanted: readonly string[], skins: readonly string[]): string[] {
  const paths = new Set<string>();
  for (const skin of wanted) {
    if (/^(res|assets)\//.test(skin)) {
      paths.add(skin);
      continue;
    }
    const [, own, path] = /^(cn\/)?(.+)$/.exec(skin)!;
    const folder = path.slice(0, path.lastIndexOf('/'));
    for (const home of own ? pictureLanguages : ['com']) {
      const onSheet = atlas(own ? `${home}/${folder}` : folder, skins).frames[path];
      const sheet = `res/image/${home}/${folder}`;
      for (const file of onSheet ? [`${sheet}.atlas`, `${sheet}.sheet.png`] : [`res/image/${home}/${path}`]) {
        paths.add(file);
      }
    }
  }
  return [...paths];
}

/** Whole paths that stand in the client's own code, in every language if they have text on them. */
function namedPaths(code: string, known: readonly string[]): string[] {
  const files = code.match(/(?<=["'`])(?:res|assets)\/[\w/.-]+\.(?:png|jpg|atlas|sk|mp3)(?=["'`])/g) ?? [];
  const skins = code.match(/(?<=["'`])(?!res\/|assets\/)[a-z]\w*\/[\w/-]+\.(?:png|jpg)(?=["'`])/g) ?? [];
  const sheets = files.filter((file) => file.endsWith('.atlas')).map((file) => file.replace('.atlas', '.sheet.png'));
  const figures = files.filter((file) => file.endsWith('.sk')).map((file) => file.replace('.sk', '.png'));
  return [...files, ...sheets, ...figures, ...skinPaths(skins, known)];
}

/** What a game has asked for, in every language. */
function askedPaths(asked: Iterable<string>, skins: readonly string[]): string[] {
  const all = [...asked];
  const pictures = all.flatMap((path) => /^res\/image\/(?:com\/)?(.+\.(?:png|jpg))$/.exec(path)?.[1] ?? []);
  const sheets = all.flatMap((path) => (path.endsWith('.atlas') ? [path, path.replace('.atlas', '.sheet.png')] : []));
  return [...all.filter((path) => !path.startsWith('res/image/')), ...sheets, ...skinPaths(pictures, skins)];
}

/** Everything that scenes, the client's code and the tables of the workshop name, and what a game has `asked` for. */
export function bakedPaths({ files, skins }: Scenes, code: string, asked: Iterable<string>): string[] {
  const all = [
    'version.json',
    ...[...files.keys()].map((path) => `res/image/com/config/${path}.json`),
    ...packLanguages.map((language) => `res/image/${language}/${language}.json`),
    ...pictureLanguages
      .flatMap((language) =>
        ['common', 'battle', 'server'].flatMap((name) => [
          `${language}/${name}.atlas`,
          `${language}/${name}.sheet.png`,
        ]),
      )
      .map((path) => `res/image/${path}`),
    ...fonts.map((name) => `${name}.ttf`),
    ...interfaceSounds.map((name) => `res/sound/ui/${name}.mp3`),
    'res/sound/bgm/login.mp3',
    ...heroes.flatMap(({ body }) => [
      `res/spine/hero/${body}.sk`,
      `res/spine/hero/${body}.png`,
      `res/image/com/head/${body}.png`,
    ]),
    ...skinPaths(skins, skins),
    ...namedPaths(code, skins),
    ...askedPaths(asked, skins),
  ];
  return [...new Set(all)].sort();
}
