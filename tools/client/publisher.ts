import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path/posix';
import { settings } from '../../src/boot/platform/settings';
import { filesBelow } from './OutputFolder';
import { wholeWords } from './ownLanguages';

/** From a publisher's folder: the page runs it before the game starts. */
export const OWN_SCRIPT = 'publisher.js';

function jsonIn(name: string, text: string) {
  try {
    return JSON.parse(text);
  } catch (error) {
    throw new Error(`${name} is not JSON: ${error instanceof Error ? error.message : error}`);
  }
}
const ownSettings = (): Partial<typeof settings> => jsonIn('VITE_SETTINGS', process.env.VITE_SETTINGS || '{}');

/** Before anything is built: mistakes that would keep every player out end the build. Tells what is not filled in. */
export function checkPublisher(folder?: string): string[] {
  const own = ownSettings();
  const unknown = Object.keys(own).filter((name) => !(name in settings));
  if (unknown.length) throw new Error(`VITE_SETTINGS: there is no setting called ${unknown.join(', ')}`);
  if (folder && !existsSync(folder)) throw new Error(`There is no folder ${folder}`);
  if (folder && existsSync(join(folder, 'index.html'))) {
    throw new Error(`${folder}/index.html: the build writes the page itself, and ${OWN_SCRIPT} can change it`);
  }
  for (const [path] of wholeWords(folder ? filesBelow(folder) : [])) {
    jsonIn(`${folder}/${path}`, readFileSync(join(folder!, path), 'utf8'));
  }
  const lacking = Object.entries({ ...settings.approval, ...own.approval }).flatMap(([name, value]) =>
    value ? [] : [name],
  );
  return lacking.length
    ? [`The login screen leaves out what "approval" in VITE_SETTINGS lacks: ${lacking.join(', ')}`]
    : [];
}
