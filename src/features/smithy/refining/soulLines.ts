import type { Node } from '../../../engine/Node';
import {
  at,
  box,
  group,
  image,
  note,
  type Part,
  type Props,
  piece,
  several,
  skillGrid,
  text,
} from '../../../gamekit/kit';

/** Triangles, squares and circles, in this order everywhere. */
const SHAPES = ['sanjiao', 'fang', 'yuan'];
const shape = (i: number) =>
  box(
    { x: 96 + 59 * i },
    image({ name: 'sign', skin: `common/img_${SHAPES[i]}.png`, y: 5, width: 34, height: 34 }),
    text({ name: 'count', ...at(37, 0, 22, 44), valign: 'middle', fontSize: 24 }),
  );

const needs = <const N extends string>(name: N, y: number) =>
  group(
    name,
    { x: 36, y, width: 268, height: 44 },
    note({ ...at(0, 0, 92, 44), text: '激活条件：', valign: 'middle' }),
    several('shapes', SHAPES.length, shape),
  );

/** What a soul brings with the right gems, 550 by 130: `soulLines('soul', { x: 60, y: 90 })`. `showSoul` fills it. */
export const soulLines = <const N extends string>(name: N, props: Props<Node>) =>
  group(
    name,
    { width: 550, height: 130, ...props },
    piece('common/spark.png', { name: 'imgDian1', x: -2, y: 8, width: 34, height: 34 }),
    needs('need1', 3),
    text({ name: 'txtBaoshiAttrKey', ...at(318, 0, 124, 50), valign: 'middle' }),
    text({ name: 'txtBaoshiAttrValue', ...at(446, 0, 104, 50), valign: 'middle', fontSize: 24 }),
    piece('common/line.png', { y: 51, width: 550 }),
    piece('common/spark.png', { name: 'imgDian2', x: -2, y: 74, width: 34, height: 34 }),
    needs('need2', 69),
    note({ text: '技能：', ...at(318, 69, 56, 44), valign: 'middle' }),
    skillGrid({ name: 'skillBaoshi', x: 372, y: 56, scale: 0.8 }),
    text({ name: 'txtSkillName', ...at(450, 60, 100, 62), valign: 'middle', fontSize: 20, wrap: true }),
  );

type ViewIn<P> = P extends Part<infer C> ? C[keyof C] : never;
export type SoulView = ViewIn<ReturnType<typeof soulLines<'soul'>>>;
