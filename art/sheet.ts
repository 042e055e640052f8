// Contact sheets of what the workshop draws, to look at: `node tools/run.mjs art/sheet.ts [sheet ...]`.
import { writeFileSync } from 'node:fs';
import { text } from './glyphs';
import { drawHead } from './heads';
import { drawPicture, pictureSize } from './index';
import { lookOf } from './looks';
import { heroes } from './people';
import { rasterize } from './render';
import { icons, skins } from './skins';
import { at, svg } from './svg';

/** Lays pictures out in rows, each with its name beneath. */
function contact(paths: readonly string[], width = 1500, ground = '#c9b58c'): string {
  let x = 16;
  let y = 16;
  let row = 0;
  let body = '';
  for (const path of paths) {
    const size = pictureSize(path)!;
    const shrink = Math.min(1, 420 / size.width, 420 / size.height);
    const w = Math.max(size.width * shrink, 70);
    if (x + w > width - 10) {
      x = 16;
      y += row + 34;
      row = 0;
    }
    const picture = drawPicture(path)!.replace(
      /<svg ([^>]*)width="[\d.]+" height="[\d.]+"/,
      `<svg $1width="${size.width * shrink}" height="${size.height * shrink}"`,
    );
    body +=
      at(x, y, picture) +
      text(x, y + size.height * shrink + 16, path.replace(/^.*\//, '').replace(/\.\w+$/, ''), {
        size: 12,
        anchor: 'start',
      });
    x += w + 16;
    row = Math.max(row, size.height * shrink);
  }
  const height = Math.ceil(y + row + 40);
  return svg(width, height, `<rect width="${width}" height="${height}" fill="${ground}"/>${body}`);
}

const sheets: Record<string, () => string> = {
  kit: () => contact(Object.keys(skins)),
  icons: () => contact(Object.keys(icons).map((name) => `common/icon_${name}.png`)),
  heads() {
    let body = '<rect width="1600" height="1700" fill="#d9c9a4"/>';
    for (let i = 0; i < 48; i++) {
      const look = lookOf(heroes[i]!.body);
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
