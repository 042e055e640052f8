import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { expect, test } from 'vitest';
import { filesEnding, inProject } from '../project';
import { resourceAt } from './resources';
import { allScenes } from './scenes';

const read = async (path: string) =>
  JSON.parse(Buffer.from((await (await resourceAt(path))!.bytes()) as Uint8Array).toString());

test('scenes are files for the client, and their small pictures lie on sheets', async () => {
  const { files, exportsOf } = await allScenes();
  for (const [module, names] of exportsOf) expect(Object.keys(names), `${module} exports no scene`).not.toEqual([]);
  const [path, scene] = [...files][0];
  expect(await read(`res/image/com/config/${path}.json`)).toEqual(JSON.parse(JSON.stringify(scene)));
  expect((await read('res/image/com/common.atlas')).frames).toHaveProperty(['common/panel.png']);
  expect(await resourceAt('res/image/com/config/nobody/Knows.json')).toBeUndefined();
});

test('the client takes nothing but scenes from their modules: all else is left out there', async () => {
  const { exportsOf } = await allScenes();
  const lost = filesEnding('.ts', 'src')
    .filter((file) => !/\.(scene|test|art|draw)\.ts$/.test(file))
    .flatMap((file) =>
      [...readFileSync(file, 'utf8').matchAll(/^import \{([^}]*)\} from '(\.[^']*\.scene)';/gm)].flatMap(
        ([, names, from]) => {
          const there = exportsOf.get(`${join(dirname(file), from)}.ts`) ?? {};
          const taken = names.split(',').map((name) => name.trim());
          return taken
            .filter((name) => name && !name.startsWith('type ') && !there[name])
            .map((name) => `${inProject(file)} ${name}`);
        },
      ),
    );
  expect(lost).toEqual([]);
});
