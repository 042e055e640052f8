// Writes the code of the wire from its schema: `npm run wire`. Tools that need it call `writeWire` themselves.
import { mkdirSync, renameSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path/posix';
import { pathToFileURL } from 'node:url';
import type { Schema } from '../src/net/wire/schema';
import { faultsOf, freeId, wireCode, wireFiles } from './client/wireCode';
import { filesEnding, root } from './project';

const FROM = 'src/net/wire';
const TO = join(root, 'src/net/generated');

const changed = (file: string) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** Only when the schema has changed since the last time. */
export async function writeWire() {
  const sources = filesEnding('.ts', FROM).filter((file) => !file.endsWith('.test.ts'));
  const newest = Math.max(...[join(root, FROM), join(root, 'tools/client/wireCode.ts'), ...sources].map(changed));
  if (wireFiles.every((file) => changed(join(TO, file)) > newest)) return;

  const started = new Date();
  const families = sources.filter((file) => basename(file) !== 'schema.ts');
  const modules: Record<string, Schema>[] = await Promise.all(
    families.map((file) => import(`${pathToFileURL(file)}?${changed(file)}`)),
  );
  const all = modules.flatMap((module) => Object.entries(module));
  const schemas = new Map(all);
  const twice = all.filter(([name], i) => all.findIndex((other) => other[0] === name) !== i);
  const faults = [...twice.map(([name]) => `${name} is written twice`), ...faultsOf(schemas)];
  if (faults.length) throw new Error(`The schema in ${FROM} has faults:\n${faults.join('\n')}`);

  mkdirSync(TO, { recursive: true });
  const code = wireCode(
    schemas,
    families.map((file) => basename(file, '.ts')),
  );
  for (const file of wireFiles) {
    const draft = join(TO, `${file}.${process.pid}`);
    writeFileSync(draft, code[file]);
    utimesSync(draft, started, started);
    renameSync(draft, join(TO, file));
  }
  console.log(`Wrote the code of ${schemas.size} records and messages. The next message is number ${freeId(schemas)}.`);
}

/** Before tests. */
export const setup = writeWire;

if (import.meta.url === pathToFileURL(process.argv[1]).href) await writeWire();
