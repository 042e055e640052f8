/*
 * Draws the fireworks page's pictures from code. A blossom is built of rings of trails, a rocket
 * stands beside it, and one table of kinds turns the pair into six reward pictures that grow from
 * first to last. The cell backgrounds come in a plain and a lit form, sized by the CELL that the
 * scene uses too.
 */
import {
  at,
  circle,
  dice,
  down,
  eventView,
  fade,
  glow,
  goldDown,
  line,
  medallion,
  type Pictures,
  picture,
  range,
  rect,
  tint,
  title,
  turn,
} from '../../../../art/draw';
import { CELL } from './sizes';

/** A rocket of red paper, as tall as what comes out of it is great. */
const rocket = (colour: string, height: number) =>
  [
    rect(-3, 0, 6, height * 0.9, 2, '#a8743f', line(2.4)),
    rect(-13, -height * 0.5, 26, height, 6, down(tint(colour, 0.25), colour, tint(colour, -0.3)), line(3.6)),
    rect(-13, -height * 0.16, 26, 9, 0, goldDown, line(2.2)),
    `<path d="M-15 ${-height * 0.5} L0 ${-height * 0.5 - 20} L15 ${-height * 0.5}z" fill="${goldDown}" ${line(3.2)}/>`,
  ].join('');

/** Trails that hang in the air, ring by ring. */
function blossom(colours: readonly string[], size: number, arms: number) {
  // The dice are started from size and number of arms, so blossoms that differ in these get
  // different trails.
  const chance = dice(`blossom${size}${arms}`);
  const ring = (colour: string, place: number) => {
    // Each further ring is smaller: with size 62 the three reach 62, 43.4 and 24.8. A fourth would
    // shrink to a tenth, and a fifth would turn negative.
    const reach = size * (1 - place * 0.3);
    return range(arms)
      .map((i) => {
        // Half a step per ring sets the second between the arms of the first. With 10 arms the
        // first starts at 0 degrees, the second at 18, and a third at 36, in line with the first
        // again.
        const angle = ((i + place / 2) / arms) * 360;
        // For a chance from 0 to 1 the tip lies between 0.9 and 1.1 of the reach, so the glow at
        // 1.1 of the size covers the longest trail.
        const tip = reach * (0.9 + 0.2 * chance());
        return turn(
          angle,
          `<path d="M0 ${-tip * 0.28} Q${tip * 0.05} ${-tip * 0.7} 0 ${-tip}" ${line(4.4 - place, colour)}/>${circle(0, -tip, 4.6 - place * 0.6, '#fff8de')}`,
        );
      })
      .join('');
  };
  // The glow comes first and so lies beneath the trails. Two hex digits of opacity are appended to
  // the first colour, which therefore has to be written as # and six digits.
  return circle(0, 0, size * 1.1, glow(`${colours[0]}aa`, `${colours[0]}00`)) + colours.map(ring).join('');
}

/**
 * The order matters: the position gives the picture its number and the rocket its height. Another
 * row would add another picture.
 */
const kinds: readonly (readonly [paper: string, colours: readonly string[], size: number, arms: number])[] = [
  ['#d8432f', ['#ffd45a'], 34, 8],
  ['#3f9c7f', ['#8ff0c0'], 40, 10],
  ['#3f7fb5', ['#8fd0ff', '#ffffff'], 46, 10],
  ['#8a5cc0', ['#d9a8ff', '#ffd45a'], 52, 12],
  ['#c8862f', ['#ffb04a', '#ff7a5c'], 56, 14],
  ['#c8402f', ['#ff7a8c', '#ffd45a', '#8fd0ff'], 62, 14],
];
/**
 * Rockets grow by 6 per place, from 46 for the first to 76 for the sixth. The picture's 180 by 150
 * are those of its place in the cell.
 */
const firework = ([paper, colours, size, arms]: (typeof kinds)[number], place: number) =>
  picture(180, 150, () =>
    [at(112, 74, blossom(colours, size, arms)), at(36, 98, turn(-14, rocket(paper, 46 + 6 * place)))].join(''),
  );

/** A piece of the night, with a golden edge when something can be taken out of it. */
const night = (isOn: boolean) =>
  picture(CELL.width, CELL.height, (w, h) => {
    // Both forms start from the same word and draw in the same order, so their stars agree and a
    // cell that lights up changes just its colours and edge.
    const chance = dice('night');
    const stars = range(12).map(() => circle(14 + chance() * (w - 28), 14 + chance() * 90, 1.6, '#fff6d8'));
    return [
      rect(4, 4, w - 8, h - 8, 18, down('#161c48', '#333a86', isOn ? '#a8643c' : '#54508e'), line(5)),
      fade(0.7, stars.join('')),
      rect(10, 10, w - 20, h - 20, 13, 'none', line(isOn ? 6 : 3, isOn ? '#ffd45a' : '#8d86c8')),
    ].join('');
  });

const sign = [at(50, 46, blossom(['#ffe07a', '#ff8a6a'], 40, 12)), fade(0.9, circle(50, 46, 7, '#ffffff'))].join('');

/**
 * Places count from 0 and names from 1, giving lihua1 to lihua6. The panel picks one by the
 * reward's id, so the ids must match these numbers.
 */
export const pictures: Pictures = {
  'nationalDay/fireworks.jpg': eventView('city', { hero: '孙尚香', light: 'night' }),
  'cn/nationalDay/fireworks.png': title(['制作烟花', 'Fireworks']),
  ...Object.fromEntries(kinds.map((kind, i) => [`nationalDay/lihua${i + 1}.png`, firework(kind, i)])),
  'nationalDay/night.png': night(false),
  'nationalDay/night_on.png': night(true),
  'yunying/sub/175.png': medallion(sign, '#22305c'),
};
