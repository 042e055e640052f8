/*
 * Draws the distant tower and the event's medallion, keyed by the file names under which they are
 * used.
 */
import {
  at,
  circle,
  glow,
  goldDown,
  house,
  line,
  medallion,
  type Pictures,
  picture,
  things,
} from '../../../../art/draw';

/** The whole tower from afar. Its foot stands in the mist. */
const tower = picture(400, 900, () => {
  const storeys = house({
    width: 170,
    floors: 7,
    storey: 62,
    roof: '#e0a03a',
    wall: '#fffaf0',
    taper: 11,
    steps: false,
  });
  // The pole runs from y 110 (96 + 14) up to 58. Later parts cover earlier ones, so the glow comes
  // first and the house last.
  const top = 96;
  return [
    circle(200, 190, 190, glow('#fff3c0cc', '#fff3c000')),
    `<path d="M200 ${top + 14} V58" ${line(8)}/><path d="M200 ${top + 14} V58" ${line(3.6, '#f3cb66')}/>`,
    circle(200, 66, 10, goldDown, line(3)),
    at(200, 880, storeys, 1.3),
  ].join('');
});

export const pictures: Pictures = {
  'fantasy/tower.png': tower,
  'yunying/main/4200.png': medallion(things.mask('#ffe9a8', '#d8432f'), '#c8862f'),
};
