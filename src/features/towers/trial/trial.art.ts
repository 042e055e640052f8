import {
  across,
  banner,
  circle,
  down,
  glow,
  goldDown,
  inside,
  line,
  type Pictures,
  picture,
  range,
  rect,
  tint,
  torch,
  view,
} from '../../../../art/draw';

const WIDTH = 600;
const HEIGHT = 498;
const MIDDLE = WIDTH / 2;
/** From the middle to the edge of the wall, and of the gate. */
const WALL = 178;
const GATE = 74;

const stone = '#a9a49c';
const rows = range(18);

/** One storey of the grey keep, under its battlements. */
const storey = (lit: boolean) =>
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
      rect(MIDDLE - WALL, 90, 2 * WALL, HEIGHT - 90, 0, across(tint(stone, 0.2), stone, tint(stone, -0.26)), line(4.6)),
      inside(wall, bricks.join('')),
      inside(wall, rect(MIDDLE - WALL, 96, 2 * WALL, 66, 0, down('#1c101488', '#1c101400'))),
      `<path d="M${MIDDLE - GATE - 14} ${326} V226 Q${MIDDLE - GATE - 14} 138 ${MIDDLE} 138 Q${MIDDLE + GATE + 14} 138 ${MIDDLE + GATE + 14} 226 V326z" fill="${down(tint(stone, 0.36), tint(stone, -0.1))}" ${line(4.6)}/>`,
      `<path d="M${MIDDLE - GATE} ${326} V226 Q${MIDDLE - GATE} 152 ${MIDDLE} 152 Q${MIDDLE + GATE} 152 ${MIDDLE + GATE} 226 V326z" fill="${down('#160f1c', '#382a44')}" ${line(4)}/>`,
      slit(MIDDLE - 128),
      slit(MIDDLE + 128),
      // What juts out below the battlements.
      ...range(9).map((i) => rect(MIDDLE - WALL - 12 + i * 45, 84, 22, 26, 5, tint(stone, -0.2), line(4))),
      ...range(6).map((i) => merlon(MIDDLE - WALL - 30 + i * 73)),
      rect(MIDDLE - WALL - 34, 40, 2 * WALL + 68, 48, 6, down(tint(stone, 0.3), tint(stone, -0.08)), line(4.6)),
      `<path d="M${MIDDLE - WALL - 24} 52 h${2 * WALL + 48}" ${line(3, tint(stone, 0.55))}/>`,
    ].join('');
  });

const gate = picture(148, 176, (width, height) => {
  const arch = `<path d="M2 ${height} V76 Q2 2 ${width / 2} 2 Q${width - 2} 2 ${width - 2} 76 V${height}z"/>`;
  const bars = [20, 47, 74, 101, 128].map((x) => `M${x} 0 V${height - 6}`).join('');
  const beams = [44, 84, 124, 160].map((y) => `M0 ${y} H${width}`).join('');
  const nails = [44, 84, 124, 160].flatMap((y) =>
    [20, 47, 74, 101, 128].map((x) => circle(x, y, 4.4, goldDown, line(1.8))),
  );
  return inside(
    arch,
    `<path d="${bars}" ${line(13)}/><path d="${bars}" ${line(7, '#8a8f9c')}/><path d="${beams}" ${line(11)}/><path d="${beams}" ${line(5, '#6a7080')}/>${nails.join('')}`,
  );
});

export const pictures: Pictures = {
  'shilian/tower_huibai.png': storey(false),
  'shilian/tower_huibai_1.png': storey(true),
  'shilian/gate.png': gate,
  'shilian/sky.jpg': view('mountain', {
    light: 'dusk',
    horizon: 0.7,
    things: [
      [0.06, 0.5, torch(), 0.8],
      [0.94, 0.5, torch(), 0.8],
    ],
  }),
  'shilian/ad0.png': banner('mountain', { width: 600, height: 220, light: 'dusk', hero: '赵云' }),
  'shilian/ad1.png': banner('treasure', { width: 600, height: 220, light: 'dusk', hero: '诸葛亮' }),
  'shilian/treasury.png': banner('treasure', { width: 636, height: 150, light: 'day', hero: '孙尚香' }),
  'shilian/ranks.jpg': view('mountain', { width: 632, height: 300, light: 'dusk' }),
};
