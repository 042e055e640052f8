import { join } from 'node:path/posix';
import type { ViteDevServer } from 'vite';
import { forgetFiles, inProject, root } from '../project';

const DRAWINGS = /^art\/|\.(art|draw)\.ts$/;
/** It loads the features' drawings, and Vite does not know that. */
const LOADS_ALL = join(root, 'art/features.ts');

/** All that the client loads, drawn as the drawing code is now. Open pages load themselves again after a change. */
export function liveResources(vite: ViteDevServer): typeof import('../client/resources').resourceAt {
  let haveChanged = false;
  vite.watcher.on('all', (_, file) => {
    forgetFiles();
    haveChanged = true;
    const path = inProject(file);
    if (!DRAWINGS.test(path) || path.endsWith('.test.ts')) return;
    for (const module of vite.moduleGraph.getModulesByFile(LOADS_ALL) ?? []) vite.moduleGraph.invalidateModule(module);
    vite.environments.client.hot.send({ type: 'full-reload' });
  });
  const load = <M>(module: string) => vite.ssrLoadModule(module) as Promise<M>;
  return async (path) => {
    // The drawing code has its own.
    if (haveChanged) (await load<typeof import('../project')>('/tools/project/index.ts')).forgetFiles();
    haveChanged = false;
    const { resourceAt } = await load<typeof import('../client/resources')>('/tools/client/resources.ts');
    return resourceAt(path);
  };
}
