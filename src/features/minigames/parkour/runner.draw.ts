// What both worlds of the runner draw, each in its own colours.
import {
  at,
  ball,
  circle,
  dice,
  down,
  glow,
  line,
  type Pictures,
  picture,
  range,
  things,
  tint,
  title,
  turn,
  type Words,
} from '../../../../art/draw';
import type { World } from './pages';
import { ARROW, FIND, FINISH, MONSTER } from './run';

/**
 * Taken from picture itself, so that the two cannot drift apart.
 */
type Drawing = ReturnType<typeof picture>;

/**
 * The mist is drawn as wide as this.
 */
export const WIDTH = 720;
/** The road comes back after so many pixels. */
export const ROAD = 1280;
/** The strips on which one runs, each as wide as a monster and a little more. */
export const ROADS = [106, 426] as const;
/**
 * A monster is 160 wide, which leaves 14 on either side. The strip from 106 has its middle at 106
 * + 94 = 200, the other one at 520.
 */
export const ROAD_WIDTH = 188;

/**
 * The colours of one archer. Light and dark shades are worked out from these by tint, so a world
 * gives only the plain ones.
 */
export interface Archer {
  robe: string;
  /**
   * For the hem, the bands of the quiver and the headband.
   */
  trim: string;
  hair: string;
  bow: string;
  /** Her hair flies behind her. */
  hasTail?: boolean;
}

/** From behind, on the left foot or on the right one; the bow points up the road. */
export function archer({ robe, trim, hair, bow, hasTail }: Archer, foot: 0 | 1): string {
  // The hem shifts by this much and a tail by twice as much, so the two pictures shown in turn
  // look like running.
  const sway = foot ? 5 : -5;
  // The foot that is behind shows its sole and reaches lower, to 146 instead of 136. With foot 0
  // that is the left leg, at 56.
  const leg = (x: number, isBack: boolean) =>
    isBack
      ? `<path d="M${x} 126 V146" ${line(22)}/><path d="M${x} 126 V146" ${line(14, tint(robe, -0.45))}/><ellipse cx="${x}" cy="151" rx="12" ry="14" fill="#6b4526" ${line(4)}/><ellipse cx="${x}" cy="152" rx="6" ry="8" fill="#a8773f"/>`
      : `<path d="M${x} 124 V136" ${line(22)}/><path d="M${x} 124 V136" ${line(14, tint(robe, -0.45))}/><ellipse cx="${x}" cy="138" rx="12" ry="8" fill="#6b4526" ${line(4)}/>`;
  // The same path twice: the wide line below leaves a rim of 4 on each side of the narrow one.
  const sleeve = (from: string, to: string) =>
    `<path d="M${from} L${to}" ${line(22)}/><path d="M${from} L${to}" ${line(14, tint(robe, 0.14))}/>`;
  // Later parts cover earlier ones, so the order is from far to near: shadow, legs, arrow and bow
  // first, then robe and quiver, and the head with its hair and band last.
  return [
    `<ellipse cx="70" cy="156" rx="44" ry="10" fill="#000" opacity=".25"/>`,
    leg(56, foot === 0),
    leg(84, foot === 1),
    `<path d="M70 62 V8" ${line(8)}/><path d="M70 62 V8" ${line(3.6, '#f3e2b0')}/><path d="M70 -2 l-8 17 h16z" fill="#e6eef6" ${line(3)}/>`,
    `<path d="M12 50 Q30 18 70 20 Q110 18 128 50" fill="none" ${line(13)}/><path d="M12 50 Q30 18 70 20 Q110 18 128 50" fill="none" ${line(6.5, bow)}/><path d="M12 50 L70 60 L128 50" fill="none" ${line(2.4, '#fff8e0')}/>`,
    sleeve('46 96', '52 34'),
    sleeve('94 96', '92 62'),
    `<path d="M42 88 Q70 74 98 88 L${108 + sway} 132 Q${88 + sway} 142 ${70 + sway} 134 Q${50 + sway} 142 ${32 + sway} 132z" fill="${down(tint(robe, 0.2), robe, tint(robe, -0.25))}" ${line(4.6)}/>`,
    `<path d="M${34 + sway} 126 Q${52 + sway} 135 ${70 + sway} 128 Q${88 + sway} 135 ${106 + sway} 126" fill="none" ${line(4, trim)}/>`,
    turn(
      24,
      `<path d="M66 84 l-3 -17 M74 84 v-19 M82 84 l3 -17" ${line(6)}/><path d="M66 84 l-3 -17 M74 84 v-19 M82 84 l3 -17" ${line(3, '#fffdf0')}/><rect x="60" y="82" width="28" height="46" rx="7" fill="${down('#c98a4f', '#7d5029')}" ${line(4)}/><path d="M61 94 H87 M61 116 H87" ${line(3, trim)}/>`,
      74,
      104,
    ),
    circle(41, 76, 7, '#f6cfa4', line(4)) + circle(99, 76, 7, '#f6cfa4', line(4)),
    circle(70, 68, 29, ball(tint(hair, 0.35), hair, tint(hair, -0.3)), line(4.6)),
    hasTail
      ? `<path d="M58 52 Q${50 + sway * 2} 90 ${64 + sway * 2} 124 Q${80 + sway * 2} 98 82 52z" fill="${down(tint(hair, 0.3), hair)}" ${line(4.2)}/>`
      : circle(70, 42, 13, ball(tint(hair, 0.35), hair), line(4.2)),
    `<path d="M43 60 Q70 74 97 60" fill="none" ${line(10)}/><path d="M43 60 Q70 74 97 60" fill="none" ${line(5.4, trim)}/><path d="M94 62 q${14 + sway} 4 ${20 + sway} 18" fill="none" ${line(7)}/><path d="M94 62 q${14 + sway} 4 ${20 + sway} 18" fill="none" ${line(3.4, trim)}/>`,
  ].join('');
}

/**
 * One thing beside the road, with y counted within a single length of ROAD. At y 1250 it is drawn
 * a second time at -30, so that the picture joins on to itself; the copy at 2530 is too far down
 * and falls away.
 */
interface Standing {
  x: number;
  y: number;
  body: string;
  size?: number;
}
/** What lies along the road: the nearer stands in front, and what reaches over an edge goes on at the other one. */
export const along = (all: readonly Standing[]) =>
  all
    .flatMap((one) => [-ROAD, 0, ROAD].map((by) => ({ ...one, y: one.y + by })))
    .filter(({ y }) => y > -60 && y < ROAD + 420)
    .sort((a, b) => a.y - b.y)
    .map(({ x, y, body, size }) => at(x, y, body, size))
    .join('');

/** Small marks all over a strip. */
export const strewn = (seed: string, count: number, left: number, wide: number, mark: (chance: number) => string) => {
  // A die of its own for each seed: the same seed strews the same marks whenever the picture is
  // drawn.
  const next = dice(seed);
  // Each mark takes three throws, for x, for y and for its look; one throw more or less would move
  // all marks after it. The places stay 16 away from both ends, because marks are not repeated
  // over the edge as things in along are.
  return range(count)
    .map(() => at(Math.round(left + next() * wide), Math.round(16 + next() * (ROAD - 32)), mark(next())))
    .join('');
};

/**
 * Each arrow leans by 0.6 degrees for each pixel it stands off the middle, so the outer ones lean
 * 15.6 degrees apart from it and the three open like a fan.
 */
const threeArrows = [-26, 0, 26]
  .map((x) =>
    turn(
      x * 0.6,
      `<path d="M${50 + x} 90 V30" ${line(10)}/><path d="M${50 + x} 90 V30" ${line(4.6, '#e9b949')}/><path d="M${50 + x} 8 l-13 27 h26z" fill="#e6eef6" ${line(4)}/>`,
      50,
      96,
    ),
  )
  .join('');
/**
 * Drawn for a field of 100 by 100, as the pictures of the finds are.
 */
const farArrow = `<path d="M16 84 L70 30" ${line(12)}/><path d="M16 84 L70 30" ${line(6, '#e9b949')}/><path d="M90 10 L58 22 L78 42z" fill="#e6eef6" ${line(4.4)}/><path d="M10 60 L30 40 M40 90 L60 70" ${line(5, '#ffffff')} opacity=".8"/>`;

export interface Palette {
  /** Of plates, light and dark. */
  plate: readonly [string, string];
  trim: string;
  /**
   * Has to be # with six hex digits, as two more are put behind it for how opaque it is; the same
   * goes for shine.
   */
  mist: string;
  /** Around what helps. */
  shine: string;
  /**
   * The first colours the shaft and the feathers, the second is the rim around shaft and head.
   */
  arrow: readonly [string, string];
  hero: Archer;
  name: Words;
}

/**
 * Without a radius of its own a plate gets nearly round ends: 60 high gives 60 / 2 - 4 = 26. The
 * inner line lies 5 further in and its radius is smaller by 5, which keeps the rim even.
 */
const plate = (w: number, h: number, { plate: [light, dark], trim }: Palette, round = h / 2 - 4) =>
  `<rect x="3" y="3" width="${w - 6}" height="${h - 6}" rx="${round}" fill="${down(light, dark)}" ${line(5)}/><rect x="8" y="8" width="${w - 16}" height="${h - 16}" rx="${round - 5}" fill="none" ${line(2.4, trim)}/>`;

/**
 * Placed around x 150, the middle of a chapter card of 300. The body comes after the bow of the
 * lock and hides its open ends.
 */
const lock = `<path d="M126 104 V82 Q126 54 150 54 Q174 54 174 82 V104" fill="none" ${line(20)}/><path d="M126 104 V82 Q126 54 150 54 Q174 54 174 82 V104" fill="none" ${line(10, '#c8d2de')}/><rect x="108" y="96" width="84" height="64" rx="12" fill="${down('#ffe48a', '#d8922c')}" ${line(5)}/>${circle(150, 120, 8, '#4a2a12')}<path d="M150 122 V142" ${line(7, '#4a2a12')}/>`;

/** What a world shows in its own colours, beside what is only there. */
export function worldPictures(world: World, palette: Palette, own: Record<string, Drawing>): Pictures {
  const { mist, shine, arrow, hero, name } = palette;
  // In the order of Buff: attack, speed, range, bows. The files count from one, so kind 2 is found
  // in FightBuff_3.png; a new kind needs its thing at the same place here.
  const finds = [things.sword('#c8402f', '#ffc53a'), things.boots('#3f7fb5', '#ffd76c'), farArrow, threeArrows];
  // The world's own drawings are spread in last, so one with the same file name takes the place of
  // a shared one.
  const drawings: Record<string, Drawing> = {
    'Role_1.png': picture(140, 170, () => archer(hero, 0)),
    'Role_2.png': picture(140, 170, () => archer(hero, 1)),
    'Role_Attack.png': picture(ARROW.width, ARROW.height, (w, h) =>
      [
        `<path d="M${w / 2} 12 V${h - 4}" ${line(7, arrow[1])}/><path d="M${w / 2} 12 V${h - 4}" ${line(3, arrow[0])}/>`,
        `<path d="M${w / 2} 1 L${w - 1} 19 L${w / 2} 15 L1 19z" fill="#ffffff" ${line(2.4, arrow[1])}/>`,
        `<path d="M${w / 2} ${h - 14} l-6 10 M${w / 2} ${h - 14} l6 10" ${line(3.4, arrow[0])}/>`,
      ].join(''),
    ),
    'Range.png': picture(
      FINISH.width,
      24,
      (w) =>
        `<path d="M4 12 H${w - 4}" ${line(9, shine)} opacity=".3"/><path d="M8 12 H${w - 8}" ${line(4, '#ffffff')} stroke-dasharray="16 14" opacity=".75"/>`,
    ),
    'Mist.png': picture(
      WIDTH,
      360,
      (w, h) => `<rect width="${w}" height="${h}" fill="${down(mist, mist, mist, `${mist}cc`, `${mist}00`)}"/>`,
    ),
    'Time.png': picture(170, 60, (w, h) =>
      [
        plate(w, h, palette),
        circle(34, 30, 16, '#fffdf0', line(4)),
        `<path d="M34 20 V31 L41 35" fill="none" ${line(3.6)}/>`,
      ].join(''),
    ),
    'Power.png': picture(130, 64, (w, h) => plate(w, h, palette)),
    'Buff_Bg.png': picture(FIND.width, FIND.height, (w) =>
      [
        circle(w / 2, w / 2, 64, glow(`${shine}00`, `${shine}88`, `${shine}00`)),
        circle(w / 2, w / 2 - 6, 52, ball('#ffffff', tint(shine, 0.45), shine), line(4.6)),
        circle(w / 2, w / 2 - 6, 46, 'none', line(3, '#ffffff')),
      ].join(''),
    ),
    'Chapter_Lock.png': picture(
      300,
      220,
      (w) => `<rect x="6" y="6" width="${w - 12}" height="160" rx="26" fill="#120c1c" opacity=".62"/>${lock}`,
    ),
    'FightPopBg.png': picture(600, 560, (w, h) =>
      [plate(w, h, palette, 34), circle(w / 2, 248, 150, glow(`${shine}aa`, `${shine}33`, `${shine}00`))].join(''),
    ),
    ...Object.fromEntries(finds.map((thing, i) => [`FightBuff_${i + 1}.png`, picture(100, 100, () => thing)])),
    ...own,
  };
  // Adds the folder of the world to each file name; pictures with words in them go below cn
  // instead. The names are put together while running, so the type has to be asserted.
  return {
    ...Object.fromEntries(Object.entries(drawings).map(([file, drawing]) => [`MiniGame/${world}/${file}`, drawing])),
    [`cn/MiniGame/${world}/title.png`]: title(name, 600, 140),
    [`cn/MiniGame/${world}/ResultTitleWin.png`]: title(['闯关成功', 'You made it!'], 480, 120),
    [`cn/MiniGame/${world}/ResultTitleLose.png`]: title(['闯关失败', 'Stopped!'], 480, 120),
  } as Pictures;
}

/** A picture of a chapter in its frame, with room for its name below. */
export const chapterCard = (trim: string, ground: string, scene: string) =>
  picture(
    300,
    220,
    (w) =>
      `<clipPath id="card"><rect x="8" y="8" width="${w - 16}" height="156" rx="24"/></clipPath><g clip-path="url(#card)"><rect width="${w}" height="170" fill="${ground}"/>${scene}</g><rect x="7" y="7" width="${w - 14}" height="158" rx="25" fill="none" ${line(10)}/><rect x="7" y="7" width="${w - 14}" height="158" rx="25" fill="none" ${line(5, trim)}/>`,
  );

/** Who stands in the way: he fills the place above his number. */
export const enemy = (body: string) => picture(MONSTER.width, MONSTER.height, () => body);
