import { join } from 'node:path';
import { build, type InlineConfig, type Rolldown } from 'vite';
import { root } from './project';
import { scenePlugin } from './scenePlugin';
import { shotPlugin } from './shotPlugin';

/** How the client's own code is put together, for play and for the build. */
export const clientConfig = {
  root,
  configFile: false,
  publicDir: false,
  base: './',
  clearScreen: false,
  logLevel: 'warn',
  plugins: [scenePlugin(), shotPlugin()],
} satisfies InlineConfig;

/** Writes the client as players get it, and gives its scripts. */
export async function buildClient(folder: string) {
  const { output } = (await build({
    ...clientConfig,
    build: { outDir: join(root, folder), emptyOutDir: true, chunkSizeWarningLimit: 5000 },
  })) as Rolldown.RolldownOutput;
  return output.filter((file) => file.type === 'chunk');
}
