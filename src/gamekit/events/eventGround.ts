import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import { box, image } from '../../engine/parts';
import { type Held, type Part, widget } from '../../engine/scene';
import type { Label } from '../../engine/text/Label';
import { piece } from '../../uikit/kit/frames';
import { freesPicture } from '../../uikit/kit/living';
import { at, middle } from '../../uikit/kit/sizes';
import { mark } from '../../uikit/kit/texts';
import type { EventPlace } from './EventPlace';

const place = widget<EventPlace>('gamekit/events/EventPlace');

export interface EventLook {
  /** The place, 720 by 1200: `eventView('market', { hero: '小乔' })`. Without it the page has a `picturesOf` each event. */
  ground?: string;
  /** Painted words at the top left, 420 by 110. Without them the page has a head of its own. */
  title?: string;
  /** Nobody lives there: a `view` is enough. */
  isEmpty?: boolean;
  /** A few words on a strip above the content; `ui.txtAbout` for those that change, `ui.boxAbout` for all of it. */
  about?: string;
}

type Head = { imgTitle: Image; txtEnd: Label };
type HeadOf<L> = L extends { title: string } ? Head : L extends { ground: string } ? object : Head;
type AboutOf<L> = L extends { about: string } ? { txtAbout: Label; boxAbout: Node } : object;

const TITLE = at(14, 12, 420, 110);

/**
 * What event pages stand on: a picture of their own, their name in golden letters, and below it the time that is left, which
 * `this.showEnd(ui.txtEnd)` fills. Their content stands from the top left corner, 720 wide and at least 940 high, and
 * begins below 200.
 */
export const eventGround = <const C extends Part[], const L extends EventLook>(
  { ground = '', title = '', isEmpty, about }: L,
  ...content: C
): Part<Held<C> & { ground: Image } & HeadOf<L> & AboutOf<L>> =>
  box(
    { left: 0, right: 0, top: 0, bottom: 0 },
    (isEmpty ? (image as typeof place) : place)(
      { name: 'ground', skin: ground, width: 720, height: 1200 },
      ...(ground ? [] : [freesPicture()]),
    ),
    ...(title || !ground
      ? [
          piece('common/toast.png', { name: 'behindEnd', ...at(4, 124, 440, 42), visible: false }),
          image({ name: 'imgTitle', skin: title, ...TITLE }),
          mark({ name: 'txtEnd', ...at(14, 124, 420, 40), ...middle, fontSize: 26, color: '#9dffc4' }),
        ]
      : []),
    ...(about === undefined
      ? []
      : [
          box(
            { name: 'boxAbout', ...at(-20, 246, 560, 44), through: true },
            piece('common/toast.png', { width: 560, height: 44 }),
            mark({ name: 'txtAbout', text: about, ...at(50, 4, 460, 36), ...middle, color: '#ffef91' }),
          ),
        ]),
    ...content,
  ) as never;
