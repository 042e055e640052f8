import { expect, test } from 'vitest';
import { charsOf } from './fonts';
import { breakLines, type Joins, latinValues, latinWords, wholeWords } from './lines';

/** Latin letters are one wide, all else two. */
const broken = (text: string, room: number, joins: Joins) => {
  const chars = charsOf(text);
  const widths = chars.map((char) => (char === '\n' ? 0 : char < '\u0100' ? 1 : 2));
  return breakLines(chars, widths, room, joins).map(({ from, to, width }) => {
    const line = chars.slice(from, to).join('');
    expect(width).toBe(widths.slice(from, to).reduce((sum: number, one) => sum + one, 0));
    return line;
  });
};

test.each<[string, Joins, number, string, string[]]>([
  [
    'between any two characters, also after a comma',
    latinWords,
    8,
    '天下大势，分久必合',
    ['天下大势', '，分久必', '合'],
  ],
  ['before a whole name', latinWords, 9, '攻击AT-K_2提升', ['攻击', 'AT-K_2提', '升']],
  ['after a name that still fits', latinWords, 6, '攻击AB提升', ['攻击AB', '提升']],
  ['inside a run that fills a line', latinWords, 4, '攻abcdefghi', ['攻', 'abcd', 'efgh', 'i']],
  ['inside a value only where it may', latinWords, 8, '造成了12.5%', ['造成了12', '.5%']],
  ['before a whole value in rich text', latinValues, 8, '造成了12.5%', ['造成了', '12.5%']],
  ['before no closing mark in rich text', latinValues, 8, '天下大势，分久必合。', ['天下大', '势，分久', '必合。']],
  ['after no opening mark in rich text', latinValues, 8, '请阅读《协议》', ['请阅读', '《协议》']],
  ['not inside Russian words', latinWords, 14, 'Новая игра', ['Новая', 'игра']],
  ['before the last word that does not fit', wholeWords, 9, 'say hello, world', ['say', 'hello,', 'world']],
  ['inside a single long word', wholeWords, 4, 'abcdefghij kl', ['abcd', 'efgh', 'ij', 'kl']],
  ['without the blanks at the break', wholeWords, 5, 'hello   world ', ['hello', 'world ']],
  ['never to an empty line', wholeWords, 4, '  abcdef', ['  ab', 'cdef']],
  ['where the text says so', wholeWords, 9, 'one\n\ntwo\n', ['one', '', 'two', '']],
  ['one character a line at least', latinWords, 1, '三国', ['三', '国']],
  ['not inside a joined picture', latinWords, 2, '👨‍👩‍👧好', ['👨‍👩‍👧', '好']],
  ['not at all', latinWords, Number.POSITIVE_INFINITY, '', ['']],
])('breaks %s', (_, joins, room, text, lines) => {
  expect(broken(text, room, joins)).toEqual(lines);
});
