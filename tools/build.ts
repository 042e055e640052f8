// The client as any web server can serve it, with its resources drawn: `npm run build [-- FOLDER]`, into dist/. Files in that
// folder take the place of those that are drawn here. `--app wx` makes a package for that app besides, into packages/.
import { join } from 'node:path/posix';
import { objectOf, PART_LIMIT, partSizes, writePackage } from './client/appPackage';
import { LOGIN_LIMIT, loginSize } from './client/client';
import { writeDist } from './client/dist';
import { checkPublisher } from './client/publisher';
import { fail, optionsOf } from './options';
import { inProject, root } from './project';
import { writeWire } from './wire';

const { values, positionals } = optionsOf(
  { allowPositionals: true, options: { app: { type: 'string' }, channel: { type: 'string' } } },
  'npm run build -- [FOLDER] [--app wx] [--channel NUMBER]',
);
const [own] = positionals;
const app = values.app ? { kind: values.app, channel: Number(values.channel ?? 0) } : undefined;
const notes = notesBefore();

await writeWire();
const { client, resources, missing, lists } = await writeDist(join(root, 'dist'), own, !!app);
const size = loginSize(client);
console.log(`Scripts before the login: ${Math.round(size)} kB compressed, of ${LOGIN_LIMIT}`);
console.log(`Resources: ${resources} in dist/`);
for (const note of notes) console.log(note);
if (missing.length) console.log(`Nobody draws ${missing.join(', ')}`);

let isTooLarge = size > LOGIN_LIMIT;
if (app) {
  const { folder, files } = await writePackage(app, lists, own);
  console.log(`The package for the app: ${inProject(folder)}/`);
  for (const [part, bytes] of partSizes(files)) {
    console.log(`  ${part}: ${Math.ceil(bytes / 1024)} kB, of ${PART_LIMIT / 1024}`);
    isTooLarge ||= bytes > PART_LIMIT;
  }
}
process.exit(isTooLarge || missing.length ? 1 : 0);

/** What is wrong is said before the work. */
function notesBefore(): string[] {
  try {
    if (app) objectOf(app);
    return checkPublisher(own);
  } catch (error) {
    return fail(error instanceof Error ? error.message : String(error));
  }
}
