import { circle, down, glow, goldDown, line, type Pictures, picture, rect } from '../../../../art/draw';

export const pictures: Pictures = {
  // Lacquered wood with a golden edge, along which the tabs stand.
  'events/rail.png': picture(720, 138, (w, h) =>
    [
      rect(0, h - 16, w, 16, 0, down('#1a0d0699', '#1a0d0600')),
      rect(0, 0, w, h - 14, 0, down('#6e3424', '#4a2018', '#33150f')),
      rect(0, h - 24, w, 10, 0, goldDown, 'stroke="#4b2e0a" stroke-width="1.6"'),
      rect(0, h - 27, w, 2, 0, '#f3cb66', 'opacity=".5"'),
      rect(0, 0, w, 4, 0, '#8f4d38', 'opacity=".7"'),
    ].join(''),
  ),
  'events/tab_on.png': picture(110, 110, () =>
    [
      circle(55, 50, 54, glow('#fff3b8', '#ffcf5c99', '#ffcf5c00')),
      circle(55, 46, 45, 'none', line(3, '#ffe9a8')),
    ].join(''),
  ),
};
