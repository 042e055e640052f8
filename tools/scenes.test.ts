import { expect, test } from 'vitest';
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
