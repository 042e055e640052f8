import { statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path/posix';
import { rolldown } from 'rolldown';
import type { SceneFile } from '../../src/engine/scene';
import { filesEnding, remembered, root, withSlashes } from '../project';
import { skinsIn } from './skinsIn';

export interface Scenes {
  /** What the client loads, by the scenes' paths. */
  files: Map<string, SceneFile>;
  /** The scenes that a module exports, by its file: exported name -> path. */
  exportsOf: Map<string, Record<string, string>>;
  /** Every picture that scenes name, as they name it: "common/panel.png". */
  skins: string[];
  /** Every file that has a say in them, scenes and furniture. */
  sources: string[];
}

type SceneModule = Record<string, { path?: unknown; file?: unknown }>;

let latest: { scenes: Scenes; modules: string; started: number } | undefined;

/** All scenes of the project, evaluated again whenever one of their files has changed. */
export const allScenes = remembered(freshScenes);

async function freshScenes(): Promise<Scenes> {
  const modules = filesEnding('.scene.ts', 'src');
  const known = latest;
  if (known?.modules === modules.join() && known.scenes.sources.every((file) => changed(file) < known.started)) {
    return known.scenes;
  }
  const started = Date.now();
  const scenes = await evaluate(modules);
  latest = { scenes, modules: modules.join(), started };
  return scenes;
}

const changed = (file: string) => statSync(file, { throwIfNoEntry: false })?.ctimeMs ?? Number.POSITIVE_INFINITY;

/** Runs all scene modules as one script: hundreds of them take a fraction of a second. */
async function evaluate(modules: string[]): Promise<Scenes> {
  const entry = '\0scenes';
  const code = [
    ...modules.map((file, i) => `import * as m${i} from ${JSON.stringify(file)};`),
    `export { scenes } from ${JSON.stringify(join(root, 'src/engine/scene.ts'))};`,
    `export const modules = [${modules.map((_, i) => `m${i}`).join()}];`,
  ].join('\n');
  const bundle = await rolldown({
    input: entry,
    cwd: root,
    platform: 'node',
    logLevel: 'silent',
    external: /^(pixi|@pixi)/,
    treeshake: { moduleSideEffects: [{ external: true, sideEffects: false }] },
    plugins: [
      {
        name: 'scene-entry',
        resolveId: (id) => (id === entry ? id : null),
        load: (id) => (id === entry ? code : null),
      },
    ],
  });
  try {
    const { output } = await bundle.generate({ format: 'cjs' });
    // Furniture that shares files with panels brings the drawing library along, which is slow but does no harm.
    if (output[0].imports.length) await import('../../src/engine/headless');
    const result = run(output[0].code);
    const sources = (await bundle.watchFiles)
      .map(withSlashes)
      .filter((file) => !file.startsWith('\0') && !file.includes('node_modules'));
    const files = new Map(result.scenes);
    return {
      files,
      skins: skinsIn(files.values()),
      exportsOf: new Map(modules.map((file, i) => [file, scenesIn(result.modules[i])])),
      sources,
    };
  } finally {
    await bundle.close();
  }
}

function run(script: string) {
  const exported = {} as { scenes: Map<string, SceneFile>; modules: SceneModule[] };
  new Function('exports', 'require', script)(exported, createRequire(import.meta.url));
  return exported;
}

const scenesIn = (module: SceneModule): Record<string, string> =>
  Object.fromEntries(
    Object.entries(module).flatMap(([name, value]) =>
      typeof value?.path === 'string' && value.file ? [[name, value.path]] : [],
    ),
  );
