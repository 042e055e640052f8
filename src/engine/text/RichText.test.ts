import { beforeEach, expect, test } from 'vitest';
import { set } from '../set';
import { stage } from '../stage';
import { resetStores } from '../store';
import { textDefaults } from '../textDefaults';
import type { Look } from './layout';
import { escapeText, parseMarkup } from './markup';
import { RichText } from './RichText';

beforeEach(resetStores);

const base: Look = { font: 'text', size: 20, color: '#fff', bold: false, italic: false, underline: false };
const read = (markup: string) =>
  parseMarkup(markup, base)
    .map((piece) => piece.text)
    .join('');

test.each([
  ['攻击<br/>防御<br/>', '攻击\n防御'],
  ['one<br><br>two', 'one\n\ntwo'],
  ['<p>one</p><p>two</p>\n<div>three</div>four', 'one\ntwo\nthree\nfour'],
  ['<p>one<br></p>\n  <p><br></p>\n  <p>two</p>', 'one\n\ntwo'],
  ['one\ntwo\n\nthree', 'one\ntwo\n\nthree'],
  ['a&nbsp;b &lt;b&gt; &amp;lt; &#20013;&#x56fd; &nope; &', 'a\u00a0b <b> &lt; 中国 &nope; &'],
  ['3 < 5 > 2 <武将> <b', '3 < 5 > 2 <武将> <b'],
  ['<img src=x onerror=alert(1)>a<blink>b</blink><!-- <p>no</p> -->c</p>', 'abc'],
  ['a<script>if (1 > 0) alert("<b>")</script>b<STYLE>p {}</STYLE>c<script>d', 'abc'],
])('reads %j', (markup, text) => {
  expect(read(markup)).toBe(text);
});

test("a player's text shows as it was typed", () => {
  const typed = `<a href='x'>&amp;</a> "1" < 2`;
  expect(read(`<span>${escapeText(typed)}</span>`)).toBe(typed);
  const [piece] = parseMarkup(`<a href='${escapeText("it's")}'>x</a>`, base);
  expect(piece.look.link).toBe("it's");
});

test.each<[string, Partial<Look> & { align?: string }]>([
  [`<span color='#42b272' style = 'font-size:24px'>x</span>`, { color: '#42b272', size: 24 }],
  ['<b><span style="color: rgb(1, 2, 3); font-weight: normal">x', { color: 'rgb(1, 2, 3)', bold: false }],
  ['<font color=red size=5><i>x', { color: 'red', size: 30, italic: true }],
  ['<font size="26" color="#red;">x', { color: '#fff', size: 26 }],
  ['<span style="font-size:9000pt">x', { size: 100 }],
  ['<b>y</b><u>x', { underline: true, bold: false }],
  ['<p style="text-align:center"><a href=" ">x', { underline: true, link: ' ', align: 'center' }],
])('gives the look of %s', (markup, look) => {
  const piece = parseMarkup(markup, base).at(-1)!;
  expect(piece.text).toBe('x');
  expect({ ...piece.look, align: piece.align }).toMatchObject(look);
});

const rich = (props: Partial<RichText>): RichText => set(new RichText(), props);

test('what is raw is neither translated nor full of empty lines', () => {
  textDefaults.words = { 攻击: 'Attack' };
  const text = rich({ fontSize: 20, leading: 0 });
  text.rawText = '攻击';
  expect(text.text).toBe('攻击');
  text.rawText = '攻\r\n \n\n\n\n击';
  expect(text.textHeight).toBe(60);
});

test('its lines are as high as their largest letters', () => {
  const text = rich({ text: `三国<span style='font-size:30px'>三国</span><br/>三国`, fontSize: 20, leading: 2 });
  expect([text.textWidth, text.textHeight]).toEqual([100, 52]);
  text.width = 80;
  expect([text.textWidth, text.textHeight]).toEqual([70, 84]);
});

test('a value is not torn apart, whatever its colours', () => {
  textDefaults.words = {};
  const text = rich({ text: `提升提升+<span color='#42b272'>12</span>%`, fontSize: 20, width: 110 });
  expect(text.textHeight).toBe(44);
  expect(text.textWidth).toBe(80);
});

test('a link can be touched, and the rest of the text lets touches through', () => {
  const told: string[] = [];
  stage.solid = true;
  const text = stage.add(rich({ text: `详情请看<a href='panel:12'>这里</a>`, fontSize: 20, x: 100, y: 100 }));
  stage.on('tap', told, () => told.push('stage'));
  text.on('link', told, (address) => told.push(address));
  const tap = (x: number, y: number) => {
    stage.pointer.press(x, y);
    stage.pointer.release(x, y);
  };
  tap(110, 110);
  tap(200, 110);
  expect(told).toEqual(['stage', 'panel:12']);
});
