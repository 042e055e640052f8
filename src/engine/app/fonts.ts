import type { Source } from '../source';
import { fonts, fontsChanged } from '../text/fonts';
import { textDefaults } from '../textDefaults';
import type { App } from './App';
import type { Files } from './files';
import { type Part, partOf, typefaceOf } from './typeface';

const LETTERS = 'letters';

/** Of which parts a typeface has come, and the family that the app has last made of them. */
interface Face {
  parts: Part[];
  family?: string;
}

/** Apps set a text in one typeface, which they take as a file: whenever another part has come, there is a new one. */
export function typefacesOf(app: App, files: Files): Source['font'] {
  const faces = new Map<string, Face>();
  fonts.partOf = (font, part) => `${font}.app-${part}`;
  fonts.stackOf = (own, texts) => {
    const family = faces.get(own)?.family ?? faces.get(texts)?.family;
    return family ? `"${family}"` : 'sans-serif';
  };

  return async (url, name) => {
    const [font, part] = name.split('.app-');
    const face = faces.get(font) ?? { parts: [] };
    faces.set(font, face);
    let family: string | null | undefined;
    if (part) {
      const count = face.parts.push(partOf(await files.bytes(url)));
      // Where letters alone say little, they come with the next part.
      if (part === LETTERS && !textDefaults.wordLanguage) return;
      const own = `${font} ${count}`;
      const path = await files.write(`${font}-${count}.ttf`, typefaceOf(face.parts, own));
      // By now there may be a better one.
      if (path && count === face.parts.length) family = await app.loadFont?.(path, own);
    } else {
      family = await files.read(url, async (path) => app.loadFont?.(path, font));
    }
    if (!family) return;
    face.family = family;
    fontsChanged();
  };
}
