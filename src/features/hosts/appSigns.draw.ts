import { down, line, picture } from '../../../art/draw';

/** A button of an app, as its players know it: the drawing stands around 0,0 and is some 40 wide. */
export const appSign = (colour: string, drawing: string) =>
  picture(64, 64, () =>
    [
      `<rect x="3" y="3" width="58" height="58" rx="16" fill="${down('#ffffff', colour)}" ${line(3)}/>`,
      `<g transform="translate(32 32)">${drawing}</g>`,
    ].join(''),
  );
