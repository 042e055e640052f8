import { at, bodyNamed, dice, down, headOf, line, type Pictures, picture, range } from '../../../../art/draw';

const CELLS = 25;
const CELL = 14;

/** One of the three corners by which a camera finds the code. */
const corner = (x: number, y: number) =>
  at(
    x * CELL,
    y * CELL,
    `<rect width="${7 * CELL}" height="${7 * CELL}" fill="#4a2f22"/><rect x="${CELL}" y="${CELL}" width="${5 * CELL}" height="${5 * CELL}" fill="#fff9ea"/><rect x="${2 * CELL}" y="${2 * CELL}" width="${3 * CELL}" height="${3 * CELL}" fill="#c8402f"/>`,
  );
const isCorner = (x: number, y: number) => ((x < 8 || x > CELLS - 9) && y < 8 ? true : x < 8 && y > CELLS - 9);

/** Looks like a code, and leads nowhere: the real ones come from whoever publishes the game. */
function sampleCode() {
  const chance = dice('code');
  const dots = range(CELLS * CELLS).flatMap((i) => {
    const [x, y] = [i % CELLS, Math.floor(i / CELLS)];
    const isDark = chance() < 0.5 && !isCorner(x, y);
    return isDark ? [`M${x * CELL} ${y * CELL}h${CELL}v${CELL}h${-CELL}z`] : [];
  });
  const last = CELLS - 7;
  return `<path d="${dots.join('')}" fill="#4a2f22"/>${corner(0, 0)}${corner(last, 0)}${corner(0, last)}`;
}

export const pictures: Pictures = {
  'cn/kpkf/1.png': picture(440, 520, (width, height) =>
    [
      `<rect x="4" y="4" width="${width - 8}" height="${height - 8}" rx="22" fill="${down('#ffe3b0', '#f2b45e')}" ${line(5, '#8b4a1c')}/>`,
      `<rect x="30" y="124" width="380" height="366" rx="14" fill="#fff9ea" ${line(4, '#8b4a1c')}/>`,
      at(45, 132, sampleCode()),
      `<circle cx="${width / 2}" cy="66" r="54" fill="${down('#8a5cc0', '#553080')}" ${line(5, '#8b4a1c')}/>`,
      at(width / 2 - 50, 14, headOf(bodyNamed('小乔'), 100)),
    ].join(''),
  ),
};
