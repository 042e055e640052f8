import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';
import type { Plugin } from 'vite';
import { root } from '../project';

/**
 * Puts the game of the tests into the page. There `x.page.ts` stands in for a file `x.ts` that asks for more than a page has.
 */
export const shotPlugin: Plugin = {
  name: 'shots',
  enforce: 'pre',
  resolveId(name, importer = '') {
    if (!importer.startsWith(join(root, 'test')) || !name.startsWith('.')) return null;
    const file = join(dirname(importer), `${name}.page.ts`);
    return existsSync(file) ? file : null;
  },
  transformIndexHtml: {
    order: 'pre',
    handler: (html) => html.replace('/src/page.ts', '/test/page/index.ts'),
  },
};
