import type { InlineConfig } from 'vite';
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
