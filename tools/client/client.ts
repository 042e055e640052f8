import { rmSync } from 'node:fs';
import { join } from 'node:path/posix';
import { pathToFileURL } from 'node:url';
import { gzipSync } from 'node:zlib';
import { build, type InlineConfig, type Plugin, type Rolldown } from 'vite';
import { shotPlugin } from '../browser/shotPlugin';
import { inProject, root } from '../project';
import { startPlugin } from '../server/startPlugin';
import { latePlugin } from './latePlugin';
import { type ListedFiles, unlisted } from './listedFiles';
import { scenePlugin } from './scenePlugin';
import { withoutAssets } from './withoutAssets';

/** On a busy machine everything takes long. Nobody who starts the game has to read of that. */
const calm: Plugin = {
  name: 'calm',
  config: () => ({ build: { rolldownOptions: { checks: { bundlerTimings: false } } } }),
};

/** The oldest browsers that players have. What they lack of functions is in `youngFunctions.ts`. */
const OLDEST = ['chrome107', 'ios15.4', 'safari15.4', 'firefox104'];

/** This library does nothing by itself, and does not say so: what the game doesn't use of it stays out. */
const withoutUnused: Plugin = {
  name: 'without-unused',
  apply: 'build',
  transform: (code, id) =>
    id.includes('/pixi-dragonbones-runtime/') ? { code, map: null, moduleSideEffects: false } : null,
};

/** How the client's own code is put together, for play and for the build. */
export const clientConfig = {
  root,
  configFile: false,
  publicDir: false,
  base: './',
  clearScreen: false,
  logLevel: 'warn',
  plugins: [calm, scenePlugin(), withoutAssets, withoutUnused],
} satisfies InlineConfig;

export type ClientFiles = readonly Rolldown.RolldownOutput['output'][number][];

/** The client as players get it, written beside its resources if there is a folder with them. */
export async function buildClient(folder?: string, resources: ListedFiles = unlisted): Promise<ClientFiles> {
  const { output } = (await build({
    ...clientConfig,
    plugins: [...clientConfig.plugins, latePlugin, startPlugin(resources)],
    build: {
      target: OLDEST,
      write: !!folder,
      outDir: folder,
      emptyOutDir: false,
      assetsDir: 'client',
      chunkSizeWarningLimit: 5000,
    },
  })) as Rolldown.RolldownOutput;
  return output;
}

/** Kilobytes of compressed script: the login has to come quickly ... */
export const LOGIN_LIMIT = 400;
/** ... and the rest before a player has looked around. */
export const GAME_LIMIT = 900;

export const loginSize = (files: ClientFiles) => sizeOf(files, ({ isEntry }) => isEntry);
export const gameSize = (files: ClientFiles) => sizeOf(files, ({ isEntry, name }) => isEntry || name === 'rest');

function sizeOf(files: ClientFiles, isWanted: (chunk: Rolldown.OutputChunk) => boolean) {
  const chunks = files.filter((file) => file.type === 'chunk');
  const needed = new Set(chunks.filter(isWanted));
  // Grows while it is gone through.
  for (const { imports } of needed) {
    for (const chunk of chunks) if (imports.includes(chunk.fileName)) needed.add(chunk);
  }
  return [...needed].reduce((sum, { code }) => sum + gzipSync(code).length, 0) / 1000;
}

/** The client for its developers: quicker to make, and the browser shows the files that it was made from. */
export async function buildToLookInto(...plugins: Plugin[]): Promise<ClientFiles> {
  const { output } = (await build({
    ...clientConfig,
    plugins: [...clientConfig.plugins, ...plugins],
    build: { write: false, minify: false, sourcemap: true, assetsDir: 'client', chunkSizeWarningLimit: 10_000 },
  })) as Rolldown.RolldownOutput;
  return output;
}

/** A file that is being written elsewhere keeps only those from being photographed who need it. */
const withoutMissing: Plugin = {
  name: 'without-missing',
  async resolveId(name, importer, options) {
    if (!name.startsWith('.') || name.startsWith('\0')) return null;
    const found = await this.resolve(name, importer, { ...options, skipSelf: true });
    return found ?? `\0missing:${name}`;
  },
  load: (id) =>
    id.startsWith('\0missing:') ? `module.exports = {}; console.error(${JSON.stringify(id.slice(1))});` : null,
};

/** Files that look for their neighbours find them from elsewhere too. */
const ownAddresses: Plugin = {
  name: 'own-addresses',
  enforce: 'pre',
  transform(code, id) {
    if (!code.includes('import.meta.url')) return null;
    return { code: code.replaceAll('import.meta.url', JSON.stringify(pathToFileURL(id).href)), map: null };
  },
};

let builds = 0;

/** Puts some files together as players get them, but for Node. */
export async function buildForNode(...files: string[]) {
  // Others may be doing the same, and Node never forgets what it has loaded from a place.
  const folder = join(root, '.cache/node', `${process.pid}-${builds++}`);
  const { output } = (await build({
    ...clientConfig,
    plugins: [ownAddresses, ...clientConfig.plugins],
    build: {
      ssr: true,
      outDir: folder,
      minify: false,
      sourcemap: true,
      rolldownOptions: {
        input: Object.fromEntries(files.map((file) => [file.replace(/\.ts$/, ''), join(root, file)])),
        output: { entryFileNames: '[name].mjs', chunkFileNames: 'shared/[name].mjs' },
      },
    },
  })) as Rolldown.RolldownOutput;
  const addressOf = (file: string) => pathToFileURL(join(folder, file.replace(/\.ts$/, '.mjs'))).href;
  return {
    /** All files that went into it, by their paths in the project. */
    sources: new Set(output.flatMap((file) => (file.type === 'chunk' ? file.moduleIds.map(inProject) : []))),
    addressOf,
    load: (file: string) => import(addressOf(file)),
    /** When nothing is to be loaded any more. */
    remove: () => rmSync(folder, { recursive: true, force: true }),
  };
}

/** The client with everything that can be photographed, and the practice server with it. */
export async function buildForShots(...plugins: Plugin[]): Promise<ClientFiles> {
  const { output } = (await build({
    ...clientConfig,
    logLevel: 'error',
    plugins: [shotPlugin, withoutMissing, ...clientConfig.plugins, ...plugins],
    build: {
      write: false,
      minify: false,
      assetsDir: 'shots',
      chunkSizeWarningLimit: 5000,
      // One file is there sooner than hundreds, of which nearly all are wanted.
      rolldownOptions: { shimMissingExports: true, output: { codeSplitting: false } },
    },
  })) as Rolldown.RolldownOutput;
  return output;
}
