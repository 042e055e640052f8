/*
 * Lays out a framed board with a scrolling text at the left and a button at the right, both
 * measured from its size.
 */
import type { Node } from '../../engine/Node';
import { scrollPanel } from '../../engine/parts';
import { group, type Props } from '../../engine/scene';
import { smallButton } from '../../uikit/kit/buttons';
import { piece } from '../../uikit/kit/frames';
import { at } from '../../uikit/kit/sizes';
import { story } from '../../uikit/kit/texts';

/**
 * Kept free at the right: of a width of 660 the text gets 660 - 156 - 24 = 480, and the button
 * runs from 504 to 646.
 */
const BUTTON = 156;

/** What players win in an event, line by line: `winsBoard('wins', 660, { x: 30, bottom: 14 })`, and a `WinsLog`. 120 high. */
export const winsBoard = <const N extends string>(name: N, width: number, { height = 120, ...place }: Props<Node>) =>
  group(
    name,
    { ...place, width, height },
    piece('common/inset.png', { width, height }),
    scrollPanel(
      { name: 'records', ...at(18, 12, width - BUTTON - 24, height - 24), elastic: 100, pullsWhenFits: false },
      story({ name: 'lines', width: width - BUTTON - 24, fontSize: 20, leading: 12 }),
    ),
    smallButton({ name: 'btnWhose', tone: 'blue', x: width - BUTTON, y: (height - 60) / 2, width: 142 }),
  );
