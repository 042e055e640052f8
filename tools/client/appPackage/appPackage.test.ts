import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { root } from '../../project';
import { keepOwn } from './wishes';

type Script = (require: (name: string) => unknown, exports: Record<string, unknown>) => void;

/** The package's own script, in an app that loads parts in this way. What the game begins with asks for `late`. */
function begin(loadSubpackage: (add: (scripts: Record<string, Script>) => void) => void) {
  const asked = vi.fn();
  const world: Record<string, unknown> = {};
  const exports = {} as { add(scripts: Record<string, Script>): void; begin(beforeGame: () => void): void };
  const app = {
    load({ name, success }: { name: string; success(): void }) {
      asked(name);
      loadSubpackage(exports.add);
      success();
    },
  };
  const facts = { app, appName: 'app', loads: 'load', first: 'first', partOf: { late: 'part' }, packed: {} };
  const text = readFileSync(join(root, 'tools/client/appPackage/parts.js'), 'utf8');
  new Function('exports', 'GameGlobal', ...Object.keys(facts), text)(exports, world, ...Object.values(facts));
  return new Promise<unknown>((done) => {
    exports.add({
      first: (require, own) => {
        own.begin = () => done(Promise.resolve(require('late')).catch(({ message }: Error) => message));
      },
    });
    exports.begin(() => {});
  }).then((found) => [found, asked.mock.calls.length]);
}

test('a part is loaded when something in it is wanted, and one in which nothing has run is given up', async () => {
  const late: Script = (_, own) => {
    own.isHere = true;
  };
  expect(await begin((add) => add({ late }))).toEqual([{ isHere: true }, 1]);
  expect(await begin(() => {})).toEqual([expect.stringContaining('nothing in it has run'), 1]);
});

test('what a publisher has entered in the app’s papers stays his, and parts are listed anew', () => {
  const made = JSON.stringify({ appId: '', version: '1.0.0', subpackages: ['new'] });
  const own = JSON.stringify({ appId: 'mine', more: 1, subPackages: ['old'], subpackages: ['old'] });
  expect(JSON.parse(String(keepOwn('game.json', made, own)))).toEqual({
    appId: 'mine',
    version: '1.0.0',
    more: 1,
    subpackages: ['new'],
  });
  expect([keepOwn('game.js', 'new', 'his'), keepOwn('main.js', 'new', 'old')]).toEqual(['his', 'new']);
});
