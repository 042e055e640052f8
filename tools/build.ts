// The client as any web server can serve it, with its resources drawn: `npm run build [-- FOLDER]`, into dist/. Files in that
// folder take the place of those that are drawn here.
import { join } from 'node:path';
import { LOGIN_LIMIT, loginSize } from './client';
import { writeDist } from './dist';
import { root } from './project';
import { checkPublisher } from './publisher';
import { writeWire } from './wire';

const own = process.argv[2];
const notes = checkPublisher(own);
await writeWire();
const { client, resources, missing } = await writeDist(join(root, 'dist'), own);
const size = loginSize(client);
console.log(`Scripts before the login: ${Math.round(size)} kB compressed, of ${LOGIN_LIMIT}`);
console.log(`Resources: ${resources} in dist/`);
for (const note of notes) console.log(note);
if (missing.length) console.log(`Nobody draws ${missing.join(', ')}`);
process.exit(size > LOGIN_LIMIT || missing.length ? 1 : 0);
