import type { Node } from '../../engine/Node';
import { group, type Part, type Props } from '../../engine/scene';
import { entryButton, image, mark, note, ownRow, place, rows, text } from '../../uikit/kit';
import { head } from '../cells/headPart';

const ROW = 104;
const GAP = 8;
const EDGE = 20;
const VALUE = 180;
/** Where faces begin, beside the place. */
const FACE = 104;

const line = <const C extends Part[]>(width: number, end: number, room: number, nameX: number, faces: C) => {
  const value = width - end - room;
  const name = { x: nameX, width: value - nameX - 8, valign: 'middle' } as const;
  const right = { x: value, width: room, align: 'right', valign: 'middle' } as const;
  return [
    place('place', width, ROW),
    ...faces,
    text({ name: 'txtName', height: 36, fontSize: 24, ...name }),
    note({ name: 'txtNote', y: 56, height: 30, ...name }),
    text({ name: 'txtValue', height: 36, fontSize: 24, ...right }),
    note({ name: 'txtExtra', y: 56, height: 30, ...right }),
  ] as const;
};

interface Room {
  faceWidth: number;
  valueWidth?: number;
  /** Behind the value. */
  end?: number;
}

/**
 * Whoever is ranked, in their places, and the player's own below them. `faces` stand beside the place, from x 104 on, and
 * take `faceWidth`; `showRanks` fills them.
 */
export const ranks = <const N extends string, const C extends Part[]>(
  name: N,
  width: number,
  { faceWidth, end = EDGE, valueWidth = VALUE, ...props }: Props<Node> & Room,
  ...faces: C
) => {
  const parts = line(width, end, valueWidth, FACE + faceWidth + 4, faces);
  return group(
    name,
    { ...props, width },
    rows('list', { width, top: 0, bottom: ROW + GAP, rowHeight: ROW, spacingY: GAP }, ...parts),
    ownRow('own', { bottom: 0, width, height: ROW }, ...parts),
  );
};

const face = head({ name: 'head', x: FACE + 4, y: 5, scale: 0.86 });

/**
 * Players, or guilds by their flags: `ranking('ranks', 624, { x: 48, top: 184, bottom: 144 })`. `showRanking` fills it, or
 * `showGuildRanking`. Without values, `valueWidth: 0` leaves their room to the names.
 */
export const ranking = <const N extends string>(
  name: N,
  width: number,
  props: Props<Node> & Pick<Room, 'valueWidth'>,
) => ranks(name, width, { ...props, faceWidth: 106 }, face);

const GIFT = 96;

/** The same with a gift on each row, for what its place brings: `showRanking(ui.ranks, ranks, own, { value, gift: ({ rewards }) => rewards })` */
export const giftRanking = <const N extends string>(name: N, width: number, props: Props<Node>) =>
  ranks(
    name,
    width,
    { ...props, faceWidth: 106, valueWidth: 104, end: GIFT + 10 },
    face,
    entryButton('gift', 'gift', '奖励预览', { x: width - GIFT, y: 6 }),
  );

/** Teams of up to three: `showTeamRanking`. */
export const teamRanking = <const N extends string>(name: N, width: number, props: Props<Node>) =>
  ranks(
    name,
    width,
    { ...props, faceWidth: 172 },
    group(
      'team',
      { x: FACE, y: 16, width: 164, height: 72 },
      head({ name: 'head1', scale: 0.64, through: true }),
      head({ name: 'head2', x: 46, scale: 0.64, through: true }),
      head({ name: 'head3', x: 92, scale: 0.64, through: true }),
    ),
  );

const step = <const N extends string>(name: N, medal: 1 | 2 | 3, x: number, y: number, size: number) =>
  group(
    name,
    { x, y, width: 196, height: 226 },
    image({ name: 'seat', skin: 'common/head_empty.png', x: 98 - size / 2, width: size, height: size }),
    head({ name: 'head', x: 98 - size / 2, scale: size / 110 }),
    image({ skin: `common/medal_${medal}.png`, x: 98 - size / 2 - 22, y: -6, width: 46, height: 52 }),
    mark({ name: 'txtName', x: 10, y: size + 14, width: 176, height: 30, align: 'center', valign: 'middle' }),
    mark({
      name: 'txtValue',
      x: 10,
      y: size + 43,
      width: 176,
      height: 28,
      align: 'center',
      valign: 'middle',
      fontSize: 20,
      color: '#ffe08a',
    }),
  );

/** The first three on their steps, 624 by 276: `podium('podium', { x: 48, y: 110 })`, `showPodium(ui.podium, ranked, ...)`. */
export const podium = <const N extends string>(name: N, props: Props<Node>) =>
  group(
    name,
    { width: 624, height: 276, ...props },
    image({ skin: 'ranks/podium.png' }),
    step('first', 1, 214, 38, 116),
    step('second', 2, 12, 76, 100),
    step('third', 3, 416, 92, 100),
  );
