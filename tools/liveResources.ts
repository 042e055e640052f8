import { join } from 'node:path';
import type { ViteDevServer } from 'vite';
import { inProject, root } from './project';

const DRAWINGS = /^art\/|\.art\.ts$/;
/** It loads the features' drawings, and Vite does not know that. */
const LOADS_ALL = join(root, 'art/features.ts');

/** All that the client loads, drawn as the drawing code is now. Open pages load themselves again after a change. */
export function liveResources(vite: ViteDevServer): typeof import('./resources').resourceAt {
  vite.watcher.on('all', (_, file) => {
    const path = inProject(file);
    if (!DRAWINGS.test(path) || path.endsWith('.test.ts')) return;
    for (const module of vite.moduleGraph.getModulesByFile(LOADS_ALL) ?? []) vite.moduleGraph.invalidateModule(module);
    vite.environments.client.hot.send({ type: 'full-reload' });
  });
  return async (path) => {
    const { resourceAt } = (await vite.ssrLoadModule('/tools/resources.ts')) as typeof import('./resources');
    return resourceAt(path);
  };
}
