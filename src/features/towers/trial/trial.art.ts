import { banner, circle, goldDown, inside, line, type Pictures, picture, torch, view } from '../../../../art/draw';
import { storey } from './keep.draw';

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
