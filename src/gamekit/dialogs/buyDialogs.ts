import { gold, group, image, note, text } from '../../uikit/kit';

export const WIDTH = 600;

/** What it costs, under a word of its own. */
export const price = <const N extends string>(name: N, label: string, y: number) =>
  group(
    name,
    { x: 60, y, width: 480, height: 44 },
    note({ text: label, width: 200, height: 44, align: 'right', valign: 'middle', fontSize: 22 }),
    image({ name: 'icon', x: 214, width: 44, height: 44 }),
    text({ name: 'count', x: 266, width: 210, height: 44, valign: 'middle', fontSize: 24, color: gold }),
  );
