import type { Plugin } from 'vite';
import { forgetFiles } from '../project';
import { allScenes } from './scenes';

/** Leaves only the paths of scenes in the client's modules; the scenes themselves are files that it loads. */
export const scenePlugin = (): Plugin => ({
  name: 'scenes',
  enforce: 'pre',
  applyToEnvironment: (environment) => environment.name === 'client',
  async load(id) {
    if (!id.endsWith('.scene.ts')) return null;
    const { exportsOf } = await allScenes();
    return Object.entries(exportsOf.get(id) ?? {})
      .map(([name, path]) => `export const ${name} = { path: ${JSON.stringify(path)} };`)
      .join('\n');
  },
  async hotUpdate({ file }) {
    forgetFiles();
    // Furniture is in no module of the page, but in its scenes.
    const known = await allScenes().catch(() => undefined);
    if (!known || known.sources.includes(file)) this.environment.hot.send({ type: 'full-reload' });
  },
});
