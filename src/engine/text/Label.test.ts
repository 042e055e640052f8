import { beforeEach, expect, test } from 'vitest';
import { Node } from '../Node';
import { set } from '../set';
import { resetStores } from '../store';
import { textDefaults } from '../textDefaults';
import { fontFor } from './fonts';
import { Label } from './Label';
import { cutLines, layOut, measureText } from './layout';

beforeEach(resetStores);

const label = (props: Partial<Label>): Label => set(new Label(), props);

test('its size is right at once, and follows the text', () => {
  const text = label({ text: '三国', fontSize: 20 });
  expect([text.width, text.height]).toEqual([40, 20]);
  text.text = '三国演义\n三国';
  expect([text.textWidth, text.textHeight]).toEqual([80, 44]);
  expect(measureText('三国演义\n三国', 20)).toMatchObject({ width: 80, height: 44 });
  text.letterSpacing = 5;
  expect(text.textWidth).toBe(95);
  text.italic = true;
  expect(text.textWidth).toBeGreaterThan(95);
});

test('it stays in its place when its text grows', () => {
  const box = set(new Node(), { width: 300, height: 100 });
  const text = box.add(label({ text: '三国', fontSize: 20, centerX: 0 }));
  expect(text.x).toBe(130);
  text.text = '三国演义';
  expect(text.x).toBe(110);
});

test('it shrinks, is cut or runs over when it is too long', () => {
  const long = { text: '天下大势，分久必合', fontSize: 20, width: 100 };
  expect(label({ ...long, width: 140 }).textWidth).toBeCloseTo(140);
  // Beside other texts it stays on their line.
  expect(label({ ...long, width: 140 }).textHeight).toBe(20);
  expect(label({ ...long, overflow: 'clip' }).textWidth).toBe(100);
  expect(label({ ...long, overflow: 'visible' }).textWidth).toBe(180);
  const wrapped = { ...long, wrap: true };
  expect(label(wrapped).textHeight).toBe(44);
  expect(label({ ...wrapped, height: 40 }).textHeight).toBeLessThanOrEqual(40);
});

test('a name is one line that can be read, however it was written', () => {
  const name = label({ fontSize: 20, width: 150 });
  name.rawText = 'Tom\n\n Thumb';
  expect([name.textHeight, name.text]).toEqual([20, 'Tom\n\n Thumb']);
  name.rawText = 'W'.repeat(68);
  expect(name.shownSize).toBe(16);
  expect(name.textWidth).toBeLessThanOrEqual(150);
  expect(name.textWidth).toBeGreaterThan(130);
  name.rawText = 'W'.repeat(14);
  expect(name.shownSize).toBe(16);
  // Nobody guesses how much he pays.
  name.rawText = '8'.repeat(20);
  expect(name.textWidth).toBeCloseTo(150);
  // Mails have their lines, as many as there is room for.
  set(name, { wrap: true, height: 60 });
  name.rawText = 'one\ntwo\n'.repeat(100);
  expect(name.textHeight).toBeLessThanOrEqual(60);
});

test('the last line with room ends in dots when there are more', () => {
  const look = { font: 'text', size: 20, color: '', bold: false, italic: false, underline: false };
  const room = { width: 100, leading: 4, letterSpacing: 0, align: 'center', joins: () => false } as const;
  const block = layOut([{ text: '天下大势分久必合合久必分', look }], room);
  cutLines(block, 50, room);
  expect(block.lines.map(({ runs }) => runs[0].chars.join(''))).toEqual(['天下大势分', '久必合合…']);
  expect(block.lines[1].width).toBeLessThanOrEqual(100);
});

test('letters in a row are as large as the smallest of them, and a line is broken before it gets too small', () => {
  const row = new Node();
  const captionOf = (text: string) => {
    const button = row.add(set(new Node(), { width: 100, height: 60 }));
    return button.add(label({ text, fontSize: 20, even: true, width: 80, height: 60 }));
  };
  const [short, long] = [captionOf('Go'), captionOf('Strengthened')];
  const size = long.shownSize;
  expect(size).toBeLessThan(20);
  expect(short.shownSize).toBe(size);
  long.text = 'Get them all back';
  expect(long.textHeight).toBeGreaterThan(30);
  expect(long.textWidth).toBeLessThanOrEqual(80);
  expect(short.shownSize).toBe(long.shownSize);
  expect(short.shownSize).toBeGreaterThan(size);
  // Who is not seen has no say.
  long.parent!.visible = false;
  short.text = 'Stop';
  expect(short.shownSize).toBe(20);
});

test('it shows what is set in the language of the player, but names as they are', () => {
  textDefaults.words = { 攻击: 'Attack', 攻击力: 'Attack power' };
  const text = label({ text: '攻击' });
  expect(text.text).toBe('Attack');
  text.text = '攻击\n力';
  expect(text.text).toBe('Attack power');
  text.text = 12;
  expect(text.text).toBe('12');
  text.rawText = '攻击';
  expect(text.text).toBe('攻击');
});

test('a language with blanks breaks lines at them', () => {
  textDefaults.wordLanguage = true;
  const text = label({ text: 'a new day', fontSize: 20, wrap: true, width: 75 });
  expect(text.textHeight).toBe(44);
  expect(text.textWidth).toBeCloseTo(label({ text: 'a new', fontSize: 20 }).textWidth);
});

test('a word that is a little too long makes the text smaller, and stays whole', () => {
  textDefaults.wordLanguage = true;
  const whole = label({ text: "Conqueror's", fontSize: 20 }).textWidth;
  const text = label({ text: "Conqueror's axe", fontSize: 20, wrap: true, width: whole - 5, height: 60 });
  expect(text.shownSize).toBeLessThan(20);
  expect(text.textWidth).toBeCloseTo((whole * text.shownSize) / 20);
});

test('a text is set in the other font as a whole when one of its signs is not there', () => {
  expect(['夏侯', '夏侯惇', 'Dun'].map((name) => fontFor(name, 'title'))).toEqual(['title', 'text', 'title']);
});
