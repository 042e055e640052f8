import { at, image, rect, text } from '../../gamekit/kit';

const WIDTH = 520;
const PICTURE = 64;
/** Behind each of them. */
export const stepGround = { fill: '#f7e3bd', radius: 12 };

/** What there is to do in the host, line by line, each with the sign that the player will find there: 520 wide. */
export const steps = (y: number, ...lines: readonly (readonly [what: string, sign: string])[]) =>
  lines.flatMap(([what, skin], i) => {
    const top = y + i * 84;
    return [
      rect({ ...at(50, top, WIDTH, 76), ...stepGround }),
      text({ text: what, ...at(70, top, WIDTH - PICTURE - 50, 76), valign: 'middle', fontSize: 24 }),
      image({ skin, ...at(50 + WIDTH - PICTURE - 16, top + 6, PICTURE, PICTURE) }),
    ];
  });
