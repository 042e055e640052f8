import { expect, test } from 'vitest';
import { languagePack } from '../../tools/languages';
import { charactersOf } from '.';

test.each(['tw', 'hk'] as const)('nothing that players in %s read needs a second typeface', (language) => {
  const { lang, svr } = languagePack(language);
  const known = new Set(charactersOf('text', 'traditional'));
  const texts = Object.values({ ...lang, ...svr })
    .join('')
    .replace(/\s/g, '');
  expect([...new Set(texts)].filter((char) => !known.has(char))).toEqual([]);
});
