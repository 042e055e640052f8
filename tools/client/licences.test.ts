import { createRequire } from 'node:module';
import { expect, test } from 'vitest';
import type { ClientFiles } from './client';
import { licencesOf } from './licences';

test('a build names whose work it contains, once each, with their licences', () => {
  const library = createRequire(import.meta.url).resolve('pixi.js');
  const scripts = [[library, '/src/main.ts'], [library]].map((moduleIds) => ({ type: 'chunk', moduleIds }));
  const text = licencesOf(scripts as unknown as ClientFiles);
  for (const part of ['Delapouite', 'ZCOOL XiaoWei Project Authors', 'SIL OPEN FONT LICENSE', 'Adobe']) {
    expect(text).toContain(part);
  }
  expect(text.match(/^pixi\.js [\d.]+\n\nThe MIT License\n\nCopyright/gm)).toHaveLength(1);
});
