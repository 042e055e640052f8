import {
  at,
  box,
  button,
  costLine,
  group,
  heading,
  image,
  lineGrids,
  mark,
  middle,
  piece,
  plate,
  ribbon,
  smallButton,
  stamp,
} from '../../../gamekit/kit';

// Pages of the hub of privileges: 618 by 832.
const WIDTH = 618;
const HEIGHT = 832;
const LINE = 148;
const BELOW = 148;

const rewardLine = <const N extends string>(name: N, label: string, y: number) =>
  group(
    name,
    at(0, y, WIDTH, LINE),
    heading({ name: 'title', label, x: (WIDTH - 460) / 2, width: 460 }),
    lineGrids({ name: 'items', y: 44, scale: 0.88, room: WIDTH - 40 }),
  );

interface Look {
  /** 618 by 832, with room for the title at the top left. */
  ground: string;
  title: string;
  /** What the card is good for, besides what it brings. */
  perks?: readonly string[];
  /** What stands above each row of rewards. */
  lines: readonly [string, string?];
}

/** A card with one offer: what it is, what it brings, and the button that gets it. */
export function cardPage({ ground, title, perks = [], lines }: Look) {
  const top = HEIGHT - 12 - BELOW - 28 - LINE * (lines[1] ? 2 : 1);
  const perk = (place: number) => ({ ...at(14, 120 + 50 * place, 340, 44), labelSize: 22, labelMargin: 14 });
  return box(
    { width: WIDTH, height: HEIGHT },
    // It ends behind the card, which has round corners.
    box({ width: WIDTH, height: top + 40, clip: true }, image({ skin: ground, width: WIDTH, height: HEIGHT })),
    image({ skin: title, ...at(6, 12, 360, 94) }),
    ...perks.map((label, i) => plate({ label, ...perk(i) })),
    plate({ name: 'daily', ...perk(perks.length), visible: false }),
    smallButton({ name: 'btnVip', tone: 'gold', ...perk(perks.length + 1), height: 60, visible: false }),
    piece('common/card.png', { y: top, width: WIDTH, height: HEIGHT - top }),
    rewardLine('first', lines[0], top + 22),
    rewardLine('second', lines[1] ?? '', top + 22 + LINE),
    plate({ name: 'exp', tone: 'red', ...at((WIDTH - 250) / 2, HEIGHT - BELOW - 6, 250, 38) }),
    costLine({ name: 'cost', x: 262, y: HEIGHT - BELOW - 8 }),
    box(
      { name: 'old', ...at(30, HEIGHT - 98, 150, 60) },
      mark({ name: 'txtOld', width: 150, height: 60, ...middle, fontSize: 26 }),
      piece('common/line.png', { name: 'strike', ...at(20, 28, 110, 4) }),
    ),
    button({ name: 'btnDeed', ...at((WIDTH - 250) / 2, HEIGHT - 104, 250, 76) }),
    ribbon({ name: 'discount', ...at(442, HEIGHT - 92, 110, 48) }),
    stamp({ name: 'done', label: '已购买', x: WIDTH / 2, y: HEIGHT - 68, scale: 1.2 }),
  );
}
