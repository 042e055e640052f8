import type { Button } from '../../engine/controls/Button';
import type { CheckBox } from '../../engine/controls/CheckBox';
import type { Tabs } from '../../engine/controls/Tabs';
import * as engine from '../../engine/parts';
import { type Named, type Part, type Props, script } from '../../engine/scene';
import { set } from '../../engine/set';
import type { Gleam } from '../scripts/Gleam';
import type { ScaleButton } from '../scripts/ScaleButton';
import { cream, ink, strokeDark } from './colours';
import { skins, sliceOf } from './skins';

/** Red: the one thing to do now. Gold: costs or gains. Jade: growth. Blue: neutral. Grey: not possible. */
export type Tone = 'red' | 'gold' | 'jade' | 'blue' | 'grey';

/** Swells under the finger and clicks. */
export const press = script<ScaleButton>('utils/script/ScaleButton');

const gleam = script<Gleam>('uikit/scripts/Gleam');

const captioned = <N extends string>(
  skin: keyof typeof skins,
  labelSize: number,
  props: Named<Button, N>,
  ...more: Part[]
) => {
  const [width, height] = skins[skin];
  return engine.plainButton(
    {
      skin,
      slice: sliceOf(skin),
      width,
      height,
      labelSize,
      labelColor: cream,
      labelStroke: 5,
      labelStrokeColor: strokeDark,
      labelY: -3,
      labelMargin: 8,
      ...props,
    },
    press(),
    ...more,
  );
};

/** 200 by 76. The main action stands at the bottom, in the middle or at the right. */
export const button = <const N extends string = ''>({ tone = 'red', ...props }: Named<Button, N> & { tone?: Tone }) =>
  captioned(`common/btn_${tone}.png`, 28, props as Named<Button, N>);

/** 132 by 60, for rows of lists. */
export const smallButton = <const N extends string = ''>({
  tone = 'red',
  ...props
}: Named<Button, N> & { tone?: Tone }) => captioned(`common/btn_${tone}_small.png`, 24, props as Named<Button, N>);

/** 300 by 100, for the main action of a whole screen. */
export const largeButton = <const N extends string = ''>({
  tone = 'red',
  ...props
}: Named<Button, N> & { tone?: 'red' | 'gold' }) =>
  captioned(`common/btn_${tone}_large.png`, 36, props as Named<Button, N>, gleam());

type Sign = Extract<keyof typeof skins, `common/btn_${string}`> extends `common/btn_${infer S}.png` ? S : never;

/** A button with a sign instead of a text: `signButton('help', { name: 'btnHelp' })`. */
export const signButton = <const N extends string = ''>(sign: Sign, props: Named<Button, N>) => {
  const skin = `common/btn_${sign}.png` as const;
  const [width, height] = skins[skin];
  return engine.plainButton({ skin, width, height, ...props }, press());
};

/** A tick and what it is for. */
export const checkBox = <const N extends string = ''>(props: Named<CheckBox, N>) =>
  engine.plainCheckBox(
    {
      skin: 'common/check.png',
      skinOn: 'common/check_on.png',
      width: 48,
      height: 48,
      labelSize: 22,
      labelColor: ink,
      ...props,
    },
    press(),
  );

export const tabLook = {
  skin: 'common/tab.png',
  skinOn: 'common/tab_on.png',
  slice: sliceOf('common/tab.png'),
  height: 62,
  labelSize: 25,
  labelColor: '#f0d3a0',
  labelColorOn: '#5b2a12',
};

/**
 * Tabs along the top of a content, named item0, item1 ...: `tabRow('tabs', { y: 90 }, '道具', '碎片')`. For few or many,
 * they share the width.
 */
export const tabRow = <const N extends string>(
  name: N,
  { width = 620, ...props }: Props<Tabs>,
  ...labels: string[]
): Part<{ [K in N]: Tabs }> => {
  const wide = Math.floor((width + 6) / labels.length) - 6;
  return engine.tabs(
    { ...props, name, width, height: 62 } as Props<Tabs> & { name: N },
    ...labels.map((label, i) =>
      engine.plainButton(
        { ...tabLook, name: `item${i}`, x: i * (wide + 6), width: wide, label },
        press({ sound: 'page' }),
      ),
    ),
  );
};

/** Buttons next to each other in the middle of a width, smaller if they must. */
export const buttonRow = <const C extends Part[]>(y: number, width: number, ...buttons: C): C => {
  const gap = 20;
  const sizes = buttons.map((part) => Number(part.props.width ?? 0));
  const room = width - 2 * 40 - gap * (buttons.length - 1);
  const fit = Math.min(1, room / sizes.reduce((sum, size) => sum + size, 0));
  let x = (width - sizes.reduce((sum, size) => sum + size * fit, gap * (buttons.length - 1))) / 2;
  buttons.forEach((part, i) => {
    set(part.props, { x: Math.round(x), y, width: Math.round(sizes[i] * fit) });
    x += sizes[i] * fit + gap;
  });
  return buttons;
};
