import { across, circle, down, glow, inside, line, picture, range, rect, tint } from '../../../../art/draw';
import { STOREY } from '../../../gamekit/towers/sizes';

const { width: WIDTH, height: HEIGHT } = STOREY;
const MIDDLE = WIDTH / 2;
/** From the middle to the edge of the wall, and of the gate. */
const WALL = 178;
const GATE = 74;

const stone = '#a9a49c';
const rows = range(18);

/** One storey of the grey keep, under its battlements. */
export const storey = (lit: boolean) =>
  picture(WIDTH, HEIGHT, () => {
    const bricks = rows.flatMap((r) =>
      range(7).map((c) => {
        const x = MIDDLE - WALL - 26 + c * 62 + (r % 2) * 31;
        return rect(x, 96 + r * 24, 58, 20, 4, ((r * 7 + c * 3) % 5) / 5 > 0.5 ? '#ffffff1c' : '#00000012');
      }),
    );
    const wall = `<path d="M${MIDDLE - WALL} 90 h${2 * WALL} v${HEIGHT} h${-2 * WALL}z"/>`;
    const slit = (x: number) =>
      [
        `<path d="M${x - 17} 262 V206 Q${x - 17} 182 ${x} 182 Q${x + 17} 182 ${x + 17} 206 V262z" fill="${lit ? down('#ffe9a8', '#ff9a3c') : '#3b3a48'}" ${line(4.4)}/>`,
        `<path d="M${x} 184 V262 M${x - 17} 224 h34" ${line(3)}/>`,
        lit ? circle(x, 222, 74, glow('#ffb04a77', '#ffb04a00')) : '',
      ].join('');
    const merlon = (x: number) => rect(x, 8, 50, 40, 4, down(tint(stone, 0.34), stone), line(4.4));
    return [
      rect(MIDDLE - WALL, 90, 2 * WALL, HEIGHT, 0, across(tint(stone, 0.2), stone, tint(stone, -0.26)), line(4.6)),
      inside(wall, bricks.join('')),
      inside(wall, rect(MIDDLE - WALL, 96, 2 * WALL, 66, 0, down('#1c101488', '#1c101400'))),
      `<path d="M${MIDDLE - GATE - 14} ${326} V226 Q${MIDDLE - GATE - 14} 138 ${MIDDLE} 138 Q${MIDDLE + GATE + 14} 138 ${MIDDLE + GATE + 14} 226 V326z" fill="${down(tint(stone, 0.36), tint(stone, -0.1))}" ${line(4.6)}/>`,
      `<path d="M${MIDDLE - GATE} ${326} V226 Q${MIDDLE - GATE} 152 ${MIDDLE} 152 Q${MIDDLE + GATE} 152 ${MIDDLE + GATE} 226 V326z" fill="${down('#160f1c', '#382a44')}" ${line(4)}/>`,
      slit(MIDDLE - 128),
      slit(MIDDLE + 128),
      // Between the battlements stands the wall of the storey above.
      rect(MIDDLE - WALL, 0, 2 * WALL, 44, 0, across(tint(stone, 0.1), tint(stone, -0.1), tint(stone, -0.34))),
      // What juts out below the battlements.
      ...range(9).map((i) => rect(MIDDLE - WALL - 12 + i * 45, 84, 22, 26, 5, tint(stone, -0.2), line(4))),
      ...range(6).map((i) => merlon(MIDDLE - WALL - 30 + i * 73)),
      rect(MIDDLE - WALL - 34, 40, 2 * WALL + 68, 48, 6, down(tint(stone, 0.3), tint(stone, -0.08)), line(4.6)),
      `<path d="M${MIDDLE - WALL - 24} 52 h${2 * WALL + 48}" ${line(3, tint(stone, 0.55))}/>`,
    ].join('');
  });
