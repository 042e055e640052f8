import type { Image } from '../../engine/Image';
import { box, image } from '../../engine/parts';
import { group, type Props, several, widget } from '../../engine/scene';
import { inkSoft } from '../../uikit/kit/colours';
import { piece } from '../../uikit/kit/frames';
import { middle } from '../../uikit/kit/sizes';
import { mark, storyTitle, text } from '../../uikit/kit/texts';
import { skillGrid, starRow } from '../cells/parts';
import type { HeroStand } from './HeroStand';
import type { Poser } from './Poser';

// What is said of a hero again and again. `show...` of the same name fills it.

/** A hero on the dais of a camp: `heroStand({ name: 'stand', width: 720, height: 600 })`, `ui.stand.show(hero)`. */
export const heroStand = widget<HeroStand>('gamekit/heroes/HeroStand');

/** Somebody who strikes a pose when he comes, from his feet up: `poser({ name: 'guard' })`, `ui.guard.greet(body)`. */
export const poser = widget<Poser>('gamekit/heroes/Poser');

/** Camp, name and grade, the stars, and the power: on pictures, 480 by 126. */
export const heroHead = <const N extends string>(name: N, props: Props<Image>) =>
  group(
    name,
    { width: 480, height: 126, through: true, ...props },
    image({ name: 'imgCamp', y: -2, width: 50, height: 55 }),
    mark({ name: 'txtCamp', y: -2, width: 50, height: 50, ...middle, fontSize: 24, stroke: 4 }),
    storyTitle({ name: 'txtName', height: 50, valign: 'middle', fontSize: 40 }),
    image({ name: 'weightLv', y: 3, width: 80, height: 44 }),
    box({ x: 240, y: 52, scale: 1.3 }, starRow({ name: 'stars' })),
    piece('common/icon_power.png', { name: 'iconPower', y: 84, width: 42, height: 42 }),
    mark({ name: 'txtZdl', y: 84, height: 42, valign: 'middle', fontSize: 34, color: '#ffe07a' }),
  );

/** The great skill and those that come with the grades, with their names, in the middle of the width. 114 high. */
export const heroSkills = <const N extends string>(name: N, props: Props<Image>) =>
  group(
    name,
    { height: 114, through: true, ...props },
    several('cells', 4, () => skillGrid({})),
  );

const LINE = 40;
const line = { height: LINE, valign: 'middle' } as const;

/** Attack, armour, health and speed side by side. */
export const heroAttributes = <const N extends string>(name: N, props: Props<Image>) =>
  group(
    name,
    { width: 580, height: LINE, ...props },
    several('places', 4, () =>
      box(
        { height: LINE },
        image({ name: 'icon', width: 38, height: 38 }),
        text({ name: 'value', x: 44, fontSize: 24, ...line }),
      ),
    ),
  );

/** The job, and whether it fights with magic. 200 by 40. */
export const heroJob = <const N extends string>(name: N, props: Props<Image>) =>
  group(
    name,
    { width: 200, height: LINE, ...props },
    image({ name: 'imgJob', width: LINE, height: LINE }),
    text({ name: 'txtJob', x: 46, ...line }),
    text({ name: 'txtKind', fontSize: 18, color: inkSoft, ...line }),
  );
