import type { Button } from './controls/Button';
import type { CheckBox } from './controls/CheckBox';
import type { Layer } from './controls/Layer';
import type { List } from './controls/List';
import type { ProgressBar } from './controls/ProgressBar';
import type { ScrollPanel } from './controls/ScrollPanel';
import type { Slider } from './controls/Slider';
import type { Line, Pie, Rect } from './controls/shapes';
import type { Tabs } from './controls/Tabs';
import type { Image } from './Image';
import type { Node } from './Node';
import { control, type Held, type Part, type Props, script } from './scene';
import type { Timeline } from './Timeline';
import type { Digits } from './text/Digits';
import type { Input } from './text/Input';
import type { Label } from './text/Label';
import type { RichText } from './text/RichText';

// The words of the scene language for the engine's controls. Scenes take most things from the kit, which is made of these.

export const box = control<Node>('Box');
export const image = control<Image>('Image');
export const rect = control<Rect>('Rect');
export const pie = control<Pie>('Pie');
export const line = control<Line>('Line');
export const label = control<Label>('Label');
export const richText = control<RichText>('RichText');
export const digits = control<Digits>('Digits');
export const input = control<Input>('Input');
export const plainButton = control<Button>('Button');
export const plainCheckBox = control<CheckBox>('CheckBox');
export const progressBar = control<ProgressBar>('ProgressBar');
export const slider = control<Slider>('Slider');
export const scrollPanel = control<ScrollPanel>('ScrollPanel');

/** A movement of the part that it stands in: `timeline({ name: 'ani1', steps: [{ y: 0 }, { y: 9 }] })`, `ui.ani1.play()`. */
export const timeline = script<Timeline>('Timeline');

/** Their buttons are named item0, item1 ... and known to them alone: `ui.tabs.item0`. */
export const tabs = <const N extends string, const C extends Part[]>(
  props: Props<Tabs> & { name: N },
  ...buttons: C
): Part<{ [K in N]: Tabs & Held<C> }, Tabs & Held<C>> => ({ type: 'Tabs', props, child: buttons }) as never;

/** Parts of a list's row that are drawn above other parts of all rows: `layer({ level: 2 }, image(...), label(...))`. */
export const layer = control<Layer>('Layer');

/** A list and the parts of one of its rows: `ui.goods.show(items, (row, item) => { row.price.text = item.price; })`. */
export const list = <const N extends string, const C extends Part[]>(
  props: Props<List> & { name: N },
  ...row: C
): Part<{ [K in N]: List<Node & Held<C>> }, List<Node & Held<C>>> =>
  ({ type: 'List', props, child: [{ type: 'Row', props: {}, child: row }] }) as never;
