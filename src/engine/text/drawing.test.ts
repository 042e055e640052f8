import { Texture, type WebGLRenderer } from 'pixi.js';
import { beforeEach, expect, onTestFinished, test } from 'vitest';
import { afterimage, takeAfterimagesWith } from '../afterimage';
import { Node } from '../Node';
import { set } from '../set';
import { stage } from '../stage';
import { Label } from './Label';
import { RichText } from './RichText';
import { drawTextsWith } from './TextNode';

/** The pictures of texts that went to the graphics card. */
const sent: { data: Uint8Array; width: number; height: number }[] = [];
const renderer = {
  texture: { initSource() {} },
  context: { webGLVersion: 1 },
  runners: { contextChange: { add() {} } },
  gl: {
    texSubImage2D(...given: unknown[]) {
      const [width, height] = given.slice(4) as number[];
      sent.push({ data: given.at(-1) as Uint8Array, width, height });
    },
  },
} as unknown as WebGLRenderer;

const frame = (ms = 16) => {
  sent.length = 0;
  stage.tick(ms, 0);
  return sent.length;
};
const label = (props: Partial<Label>): Label => stage.add(set(new Label(), { text: '三国', ...props }));

beforeEach(() => {
  stage.removeChildren();
  drawTextsWith(renderer, 1);
  frame();
});

test('a text is drawn once for all changes of a frame, and only while it is seen', () => {
  const box = stage.add(new Node());
  const text = box.add(new Label());
  text.text = '三';
  text.fontSize = 30;
  text.color = '#ff0000';
  expect([frame(), frame()]).toEqual([1, 0]);
  text.text = '三';
  text.x = 50;
  text.width = 200;
  text.align = 'right';
  expect(frame()).toBe(1);
  text.width = 300;
  expect(frame()).toBe(0);
  box.visible = false;
  text.text = '国';
  expect([frame(), frame()]).toEqual([0, 0]);
  box.visible = true;
  expect(frame()).toBe(1);
  box.remove();
  text.text = '演义';
  expect(frame()).toBe(0);
});

test('an image of the stage has its texts as they are by then', () => {
  const text = label({});
  frame();
  sent.length = 0;
  let drawn = 0;
  onTestFinished(() => takeAfterimagesWith());
  takeAfterimagesWith({
    generateTexture() {
      drawn = sent.length;
      return new Texture();
    },
  });
  text.color = '#ff0000';
  afterimage(stage);
  expect(drawn).toBe(1);
});

test('it is still there when its panel opens again soon, and leaves memory later', () => {
  const text = label({});
  expect(frame()).toBe(1);
  text.remove();
  frame(20_000);
  stage.add(text);
  expect(frame()).toBe(0);
  // Also when it had just asked to be drawn.
  text.width = 500;
  text.remove();
  frame();
  frame(40_000);
  stage.add(text);
  expect(frame()).toBe(1);
});

test('of a long text only what the screen shows is drawn', () => {
  const text = stage.add(set(new RichText(), { text: '三国<br/>'.repeat(1000) }));
  const first = frame();
  expect(first).toBeGreaterThan(1);
  expect(first).toBeLessThan(8);
  text.y = -10_000;
  expect(frame()).toBeLessThan(8);
  expect(text.view.children.length).toBeLessThan(8);
});

test.each<[string, Partial<Label>]>([
  ['high and low letters', { text: 'ẾgjpÅ|(三' }],
  ['a thick stroke', { stroke: 12 }],
  ['leaning letters', { text: 'f国f', italic: true, slant: -7, stroke: 4 }],
  ['several lines', { text: 'gy\n三国\nỂ', align: 'center', underline: true }],
  ['a text that had to shrink', { text: 'gẾ三国演义三国演义', width: 61, stroke: 5 }],
])('no letter is cut off: %s', (_, props) => {
  label({ fontSize: 40, ...props });
  frame();
  const { data, width, height } = sent[0];
  const inked = (x: number, y: number) => data[(y * width + x) * 4 + 3] > 0;
  let ink = 0;
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (!inked(x, y)) continue;
      ink++;
      expect(x > 0 && y > 0 && x < width - 1 && y < height - 1).toBe(true);
    }
  }
  expect(ink).toBeGreaterThan(100);
});
