// Contact sheets of what the workshop draws, to look at: `node tools/run.mjs art/sheet.ts [sheet ...]`.
import { writeFileSync } from 'node:fs';
import { drawHead } from './heads';
import { bodyOf, lookOf } from './looks';
import { rasterize } from './render';
import { at, svg } from './svg';

const sheets: Record<string, () => string> = {
  heads() {
    let body = '<rect width="1600" height="1700" fill="#d9c9a4"/>';
    for (let i = 0; i < 48; i++) {
      const look = lookOf(bodyOf(1 + (i % 7), 1 + (i % 5), 1 + i));
      body += at(100 + (i % 8) * 200, 230 + Math.floor(i / 8) * 280, drawHead(look, i % 11 === 0 ? 'fierce' : 'calm'));
    }
    return svg(1600, 1700, body);
  },
};

const wanted = process.argv.slice(2);
for (const [name, draw] of Object.entries(sheets)) {
  if (wanted.length && !wanted.includes(name)) continue;
  writeFileSync(`/tmp/art-${name}.png`, (await rasterize(draw())).asPng());
  console.log(`/tmp/art-${name}.png`);
}
