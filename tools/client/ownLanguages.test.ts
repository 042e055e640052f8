import { expect, test } from 'vitest';
import { inOwnLanguages, isReplaced, wholeWords } from './ownLanguages';

test('a language that a publisher brings has his words, and English on pictures that he has not drawn', () => {
  const own = new Set(['res/image/fr/fr.json', 'res/image/fr/battle.atlas', 'res/image/kr/kr.json']);
  const built = ['kr/kr.first.json', 'ru/ru.first.json', 'fr/battle.atlas'].map((path) => `res/image/${path}`);
  expect(built.map((path) => isReplaced(path, own))).toEqual([true, false, true]);
  expect(wholeWords(own).map(([, first]) => first)).toEqual([
    'res/image/fr/fr.first.json',
    'res/image/kr/kr.first.json',
  ]);
  const drawn = [
    'res/image/en/battle.atlas',
    'res/image/en/mail/title.png',
    'res/spine/en/Win.sk',
    'res/image/en/en.json',
  ];
  expect(drawn.map((path) => inOwnLanguages(path, own))).toEqual([
    [],
    ['res/image/fr/mail/title.png'],
    ['res/spine/fr/Win.sk'],
    [],
  ]);
});
