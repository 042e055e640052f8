import type { Image } from '../../../engine/Image';
import { list, note, type Props, plate, text } from '../../../gamekit/kit';

const LINE = 42;
const line = { height: LINE, valign: 'middle' } as const;

/** What the levels of a star bring, one below the other: 300 by 210. `showStarLines` fills it. */
export const starLines = <const N extends string>(name: N, props: Props<Image>) =>
  list(
    { name, width: 300, height: 5 * LINE, cellWidth: 300, cellHeight: LINE, pullsWhenFits: false, ...props },
    plate({ name: 'level', tone: 'jade', y: 4, width: 52, height: 34 }),
    note({ name: 'txtKey', x: 62, width: 132, fontSize: 21, ...line }),
    text({ name: 'txtValue', x: 196, width: 104, ...line }),
    text({ name: 'txtSkill', x: 62, width: 238, ...line }),
  );
