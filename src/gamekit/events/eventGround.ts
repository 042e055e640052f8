import type { Image } from '../../engine/Image';
import { box, image } from '../../engine/parts';
import type { Held, Part } from '../../engine/scene';
import type { Label } from '../../engine/text/Label';
import { piece } from '../../uikit/kit/frames';
import { freesPicture } from '../../uikit/kit/living';
import { at, middle } from '../../uikit/kit/sizes';
import { mark } from '../../uikit/kit/texts';

interface Look {
  /** The place, 720 by 1200: `eventView('market', { hero: '小乔' })`. */
  ground: string;
  /** Painted words at the top left, 420 by 110. Without them the page has a head of its own. */
  title?: string;
}

const TITLE = at(14, 12, 420, 110);
const timeLeft = () => mark({ name: 'txtEnd', ...at(14, 124, 420, 40), ...middle, fontSize: 26, color: '#9dffc4' });

/**
 * What event pages stand on: a picture of their own, their name in golden letters, and below it the time that is left, which
 * `this.showEnd(ui.txtEnd)` fills. Their content stands from the top left corner, 720 wide and at least 940 high, and
 * begins below 200.
 */
export const eventGround = <const C extends Part[], const L extends Look>(
  { ground, title }: L,
  ...content: C
): Part<Held<C> & { ground: Image } & (L extends { title: string } ? { imgTitle: Image; txtEnd: Label } : object)> =>
  box(
    { left: 0, right: 0, top: 0, bottom: 0 },
    image({ name: 'ground', skin: ground, width: 720, height: 1200 }),
    ...(title ? [image({ name: 'imgTitle', skin: title, ...TITLE }), timeLeft()] : []),
    ...content,
  ) as never;

/**
 * The same for events that come each time with other pictures: the page gives them to `ui.ground` and `ui.imgTitle`. A line
 * above the content tells what it is about.
 */
export const changingGround = <const C extends Part[]>(
  about: string,
  ...content: C
): Part<Held<C> & { ground: Image; imgTitle: Image; txtEnd: Label }> =>
  box(
    { left: 0, right: 0, top: 0, bottom: 0 },
    image({ name: 'ground', width: 720, height: 1200 }, freesPicture()),
    image({ name: 'imgTitle', ...TITLE }),
    timeLeft(),
    piece('common/toast.png', at(-20, 246, 560, 44)),
    mark({ text: about, ...at(30, 250, 460, 36), ...middle, color: '#ffef91' }),
    ...content,
  ) as never;
