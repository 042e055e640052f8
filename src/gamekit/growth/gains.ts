import { Attr, type Attribute, valueIn } from '../../data/Attr';
import { Node } from '../../engine/Node';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import { tween } from '../../engine/tweens';
import { strokeDark } from '../../uikit/kit/colours';

// They stand out on a hero as well as in the light that falls on him.
const GAIN = '#b4f58c';
const LOSS = '#ffa08f';
const LINE = 34;
const RISE = { y: -40, ms: 600 };
/** Four lines take their time to be read. */
const REST = 500;
const FADE = 300;

/** What is different in the second list. */
export const changesOf = (before: readonly Attribute[], now: readonly Attribute[]): Attribute[] =>
  now.map(({ key, value }) => ({ key, value: value - valueIn(before, key) })).filter(({ value }) => value !== 0);

/**
 * Says what somebody has gained or lost: the lines rise around a point and fade. The next ones take their place.
 * `riseText(ui.gains, changesOf(before.attrs, now.attrs))`
 */
export function riseText(place: Node, changes: readonly Attribute[]) {
  for (const old of [...place.children]) old.destroy();
  // Two attributes may go by the same name.
  const lines = new Map(changes.map((one) => [Attr.toString(one), one.value]));
  lines.delete('');
  if (!lines.size) return;
  const text = place.add(set(new Node(), { y: 0 }));
  [...lines].forEach(([words, value], i) => {
    const look = { width: 400, align: 'center', fontSize: 27, stroke: 6, strokeColor: strokeDark } as const;
    const line = text.add(set(new Label(), { x: -200, y: (i - lines.size / 2) * LINE, ...look }));
    line.color = value > 0 ? GAIN : LOSS;
    line.rawText = words;
  });
  tween(text, text, { y: RISE.y }, RISE.ms, {
    done: () => tween(text, text, { alpha: 0 }, FADE, { delay: REST, done: () => text.destroy() }),
  });
}
