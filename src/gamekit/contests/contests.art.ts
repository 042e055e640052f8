import { colours, down, line, type Pictures, picture, tint } from '../../../art/draw';

/** A banner on its pole, 56 by 66. */
const banner = (colour: string) =>
  picture(
    56,
    66,
    () =>
      `<path d="M6 8 H50 V60 L28 48 L6 60z" fill="${down(tint(colour, 0.25), colour, tint(colour, -0.35))}" ${line(3.6)}/><path d="M12 14 H44 V50 L28 41.5 L12 50z" fill="none" ${line(2, '#f3cb66')}/><path d="M2 8 H54" ${line(8)}/><path d="M3.500 8 H52.500" ${line(4, '#edbf52')}/>`,
  );

export const pictures: Pictures = {
  'jingji/image_win.png': banner(colours.red),
  'jingji/image_lose.png': banner('#4a6d9c'),
};
