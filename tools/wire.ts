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

const sources = () => filesEnding('.ts', FROM).filter((file) => !/(\.test|\/schema)\.ts$/.test(file));

/** All records and messages by their names, without a fault. */
async function readSchemas() {
  const modules: Record<string, Schema>[] = await Promise.all(
    sources().map((file) => import(`${pathToFileURL(file)}?${changed(file)}`)),
  );
  const all = modules.flatMap((module) => Object.entries(module));
  const schemas = new Map(all);
  const twice = all.filter(([name], i) => all.findIndex((other) => other[0] === name) !== i);
  const faults = [...twice.map(([name]) => `${name} is written twice`), ...faultsOf(schemas)];
  if (faults.length) throw new Error(`The schema in ${FROM} has faults:\n${faults.join('\n')}`);
  return schemas;
}

/** Only when the schema has changed since the last time. */
export async function writeWire() {
  const makers = [FROM, `${FROM}/schema.ts`, 'tools/client/wireCode.ts'].map((file) => join(root, file));
  const newest = Math.max(...[...makers, ...sources()].map(changed));
  if (wireFiles.every((file) => changed(join(TO, file)) > newest)) return;

  const started = new Date();
  const schemas = await readSchemas();
  mkdirSync(TO, { recursive: true });
  const code = wireCode(
    schemas,
    sources().map((file) => basename(file, '.ts')),
  );
  for (const file of wireFiles) {
    const draft = join(TO, `${file}.${process.pid}`);
    writeFileSync(draft, code[file]);
    utimesSync(draft, started, started);
    renameSync(draft, join(TO, file));
  }
  console.log(`Wrote the code of ${schemas.size} records and messages.`);
}

/** Before tests. */
export const setup = writeWire;

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  await writeWire();
  console.log(`The next message is number ${freeId(await readSchemas())}.`);
}
