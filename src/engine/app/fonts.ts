import type { Source } from '../source';
import { type FontPart, fontParts, fonts, fontsChanged } from '../text/fonts';
import { textDefaults } from '../textDefaults';
import type { App } from './App';
import type { Files } from './files';

/**
 * Apps set a text in one typeface, and know nothing of parts that complete each other. So each part comes with all before it,
 * and takes their place.
 */
export function typefacesOf(app: App, files: Files): Source['font'] {
  const best = new Map<string, { family: string; rank: number }>();
  fonts.partOf = (font, part) => `${font}.to-${part}`;
  fonts.stackOf = (own, texts) => {
    const { family } = best.get(own) ?? best.get(texts) ?? {};
    return family ? `"${family}"` : 'sans-serif';
  };
  return async (url, name) => {
    const [font, part] = name.split('.to-');
    // Where letters alone say little, they come with the next part.
    if (part === 'letters' && !textDefaults.wordLanguage) return;
    const rank = fontParts.indexOf(part as FontPart);
    const family = await files.read(url, async (path) => app.loadFont?.(path));
    if (!family || rank < (best.get(font)?.rank ?? 0)) return;
    best.set(font, { family, rank });
    fontsChanged();
  };
}
