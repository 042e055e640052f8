import type { Button } from '../../engine/controls/Button';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { RichText } from '../../engine/text/RichText';
import type { Wording } from '../../engine/text/written';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import { toClockHMSBefore } from '../../uikit/times';

interface News {
  /** As markup: what players have written is escaped in it. */
  text: string;
  /** Seconds since then. */
  age: number;
  /** What the player can do about it; without `press` it is done. */
  deed?: { label: Wording; press?: () => void };
}

/** Fills a `newsScene`, from the top. */
export function showNews<T>(
  { empty, list }: { empty: Node; list: ScrollViewRoll<Node & { txtDesc: RichText; txtTime: Label; btnDeed: Button }> },
  all: readonly T[],
  tell: (one: T) => News,
) {
  empty.visible = !all.length;
  list.show(
    all,
    ({ txtDesc, txtTime, btnDeed }, one) => {
      const { text, age, deed } = tell(one);
      txtDesc.text = text;
      txtTime.rawText = toClockHMSBefore(age);
      btnDeed.visible = !!deed;
      btnDeed.disabled = !deed?.press;
      btnDeed.label = deed?.label ?? '';
      btnDeed.on('tap', list, () => deed?.press?.());
    },
    'top',
  );
}
