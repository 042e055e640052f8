import { circle, down, line, type Pictures, picture, view } from '../../../../art/draw';

/** Silk that sags between two pendants, with a golden bead where it is tied. */
const cord = (width: number, height: number, path: string, beads: readonly (readonly [number, number])[]) =>
  picture(width, height, () =>
    [
      `<path d="${path}" fill="none" ${line(11)}/>`,
      `<path d="${path}" fill="none" ${line(6, '#3f9c7f')}/>`,
      `<path d="${path}" fill="none" ${line(2.2, '#b8f0d8')}/>`,
      ...beads.map(([x, y]) => circle(x, y, 7, down('#fff0b8', '#d9982c'), line(3))),
    ].join(''),
  );

export const pictures: Pictures = {
  'smithy/tjp_ps_bg.jpg': view('altar', { light: 'dawn', tone: 'jade' }),
  'smithy/cord_outer.png': cord(134, 90, 'M4 4 Q40 78 130 80', [[62, 62]]),
  'smithy/cord_inner.png': cord(143, 50, 'M4 4 Q66 44 139 38', [[72, 33]]),
};
