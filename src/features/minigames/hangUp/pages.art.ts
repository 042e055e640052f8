// What lies behind every page: a box of paper with a lamp in it.
import { at, circle, down, fade, glow, type Pictures, picture } from '../../../../art/draw';
import {
  banners,
  cloudy,
  folder,
  frame,
  HEIGHT,
  hills,
  lamp,
  type Papers,
  pagoda,
  papers,
  pine,
  sheet,
  WIDTH,
} from './lightBox.draw';

/**
 * Index 0 is the sheet in front and 5 the core of the lamp, so hills farther away take a higher
 * index.
 */
const { ember, valley, dawn, night } = papers;

const page = (draw: () => string) => picture(WIDTH, HEIGHT, draw);

/**
 * Painted from back to front: lamp, hills, then the frame over their edges. The plain colour lies
 * between ember[3] and ember[2], as its hill does. The second banners are mirrored: x 40 lands at
 * 700 - 40 = 660, so both sets blow inwards.
 */
const start = page(() =>
  [
    lamp(360, 800, 440, ember),
    hills(ember[4], 960, 150, 's1', pagoda(150, 890, 1.3) + pagoda(590, 880, 1, 5)),
    hills(ember[3], 1090, 120, 's2', pine(80, 1030, 1.8) + pine(640, 1020, 2.1) + pine(560, 1040, 1.4)),
    hills('#c4483a', 1150, 40, 's3'),
    hills(
      ember[2],
      1300,
      60,
      's4',
      banners(60, 1270, 1.5) + at(700, 0, `<g transform="scale(-1 1)">${banners(40, 1280, 1.3)}</g>`),
    ),
    frame(ember, 'start', 50, 90),
  ].join(''),
);

/**
 * The hole in the front sheet runs from about 240 + 84 = 324 down to 1760 - 240 - 150 = 1370.
 */
const home = page(() =>
  [
    lamp(360, 700, 460, ember),
    hills(ember[4], 820, 170, 'h1', pagoda(360, 700, 1.7, 5) + pagoda(120, 790, 1) + pagoda(610, 780, 1.1)),
    hills(ember[3], 1010, 110, 'h2', pine(60, 960, 1.5) + pine(130, 970, 1.1) + pine(660, 950, 1.7)),
    hills('#c4483a', 1170, 60, 'h3'),
    frame(ember, 'home', 84, 150),
  ].join(''),
);

/**
 * One faded hill and a wide lamp. The seed shapes both the hill and the frame, so pages with the
 * same paper still differ in outline.
 */
const quiet = (paper: Papers, seed: string, top = 110) =>
  page(() =>
    [
      lamp(360, 760, 560, paper),
      fade(0.7, hills(paper[4], 1180, 160, `${seed}h`, pagoda(560, 1080, 1.4))),
      frame(paper, seed, top, 30),
    ].join(''),
  );

/**
 * The way bends from side to side in steps of about 220, like the estates in Manor.scene.ts, and
 * must follow if they move.
 */
const manor = page(() =>
  [
    lamp(420, 430, 420, valley),
    hills(valley[4], 700, 220, 'm1', pine(120, 560, 1.2) + pine(620, 560, 1)),
    hills('#b9d58f', 920, 150, 'm2'),
    hills(valley[3], 1130, 120, 'm3', pine(60, 1060, 1.2)),
    hills('#66a97d', 1340, 100, 'm4', pine(660, 1270, 1.4)),
    // The way up, from one estate to the next.
    `<path d="M180 1430 Q560 1360 520 1210 Q300 1120 190 990 Q420 900 530 770 Q330 690 200 560" fill="none" stroke="#fff6c8" stroke-width="26" stroke-linecap="round" opacity=".5"/>`,
    frame(valley, 'manor', 96, 20),
  ].join(''),
);

/** Darkness, and one lamp over the cards. */
const award = page(() =>
  [
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="${down('#1a0c2c', '#3b1133', '#5c1c3c')}"/>`,
    circle(360, 820, 560, glow('#ffd98a99', '#f08a4a44', '#f08a4a00')),
    sheet('#2a0c2a', cloudy('award2', 20, 300, 300)),
    sheet('#1c0820', cloudy('award1', 4, 270, 270)),
  ].join(''),
);

/**
 * The keys are the paths under which scenes ask for these pictures, so a renamed key needs the
 * same change there.
 */
export const pictures: Pictures = {
  [`${folder}/start/bg.jpg`]: start,
  [`${folder}/home/m_bg.jpg`]: home,
  [`${folder}/home/img_award_bg.jpg`]: award,
  [`${folder}/bag/img_bg.jpg`]: quiet(ember, 'bag'),
  [`${folder}/expedition/img_bg.jpg`]: quiet(dawn, 'expedition', 70),
  [`${folder}/manor/img_bg.jpg`]: manor,
  [`${folder}/fight/img_fight.jpg`]: quiet(night, 'chapters'),
  [`${folder}/fight/img_bg.jpg`]: page(() => lamp(360, 760, 560, ember) + frame(ember, 'fight', 70, 320)),
};
