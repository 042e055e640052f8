import {
  at,
  circle,
  clouds,
  down,
  drawFigure,
  each,
  glow,
  goldDown,
  heroes,
  type IconName,
  icons,
  line,
  type Pictures,
  picture,
  range,
  solid,
  tint,
  view,
} from '../../../../art/draw';
import { JOBS, TIERS } from './jobs';

const colours = ['#d8543c', '#5a7fd0', '#3f9c7f', '#7a5ab0', '#d89a2c'];
/** By their numbers within a job. */
const signs: readonly IconName[] = ['attack', 'armour', 'life', 'speed', 'target', 'shield', 'crit', 'sun'];

const emblem = (job: number, tier: number) => {
  const colour = colours[job - 1];
  return picture(
    90,
    90,
    () =>
      `${circle(45, 45, 42, goldDown, line(3.6))}${circle(45, 45, 35, glow(tint(colour, 0.35), colour, tint(colour, -0.45)), line(2.6))}${at(17, 17, solid(icons[signs[tier - 1]], 56, '#fff0c4'))}`,
  );
};

/** Somebody of that job, in the light of his colour. */
const master = (job: number) =>
  picture(230, 290, (w, h) => {
    const { body } = heroes.filter((hero) => hero.job === job)[2];
    const colour = colours[job - 1];
    return `${circle(w / 2, h * 0.55, 112, glow(`${tint(colour, 0.5)}cc`, `${colour}44`, `${colour}00`))}${at(w / 2 + 10, h - 14, drawFigure(body), 0.9)}`;
  });

const mark = (fill: string) => picture(20, 20, () => circle(10, 10, 7.6, fill, line(2.6)));

const sky = (w: number, h: number) =>
  [
    `<rect width="${w}" height="${h}" fill="${down('#1a2146', '#35407e', '#6a5a98')}"/>`,
    range(60)
      .map((i) =>
        circle((i * 137) % w, (i * 71) % h, 1 + (i % 3) * 0.8, '#fff4d0', `opacity="${0.4 + (i % 5) * 0.12}"`),
      )
      .join(''),
    clouds(w, h - 90, 80, 4, 3, '#8a86c4', 0.5),
  ].join('');

export const pictures: Pictures = {
  'unionTec/Bg_gonghuijineng.png': picture(608, 310, sky),
  'unionTec/ghkj_BG2.png': view('study', { light: 'night', width: 608, height: 310 }),
  ...each('unionTec/bicon*.png', JOBS, master),
  ...Object.fromEntries(
    JOBS.flatMap((job) =>
      range(TIERS).map((i) => [`unionTec/guildskill/guildskill_${job}_${i + 1}.png`, emblem(job, i + 1)] as const),
    ),
  ),
  'unionTec/gh_jindu1.png': mark('#6b5a50'),
  'unionTec/gh_jindu2.png': mark('#ffd24a'),
};
