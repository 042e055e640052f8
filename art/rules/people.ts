// Faces and figures of heroes and players.
import { drawBust, drawFigure } from '../figure';
import { glyph, solid, text, textWidth } from '../glyphs';
import { drawItem } from '../items';
import { circle, goldDown } from '../kit/shapes';
import { lookOf } from '../looks';
import { heroes } from '../people';
import { beastHead, isBeast } from '../skeletons/beast';
import { across, at, choose, dice, down, glow, inside, line, mix, rarityColours, tint, turn } from '../svg';
import { type Rule, rule, type Wanted } from './rule';

/** Heads are cut to a circle or lie on a cell, so the ground stays free. */
const head = (body: number | string, size: number) =>
  inside(
    `<rect x="0" y="0" width="${size}" height="${size}" rx="${size / 9}"/>`,
    isBeast(body)
      ? at(size * 0.48, size * 0.6, beastHead(String(body)), size / 165)
      : at(size * 0.5, size * 0.82, drawBust(body), size / 172),
  );

const nameOf = (body: number, { language }: Wanted) => {
  const hero = heroes.find((one) => one.body === body);
  return hero && (language === 'cn' || language === 'tw' ? hero.name : hero.english);
};

/** A golden ring; the higher the number, the richer it is. */
function frame(number: number): string {
  const next = dice(`frame ${number}`);
  const colour = choose(rarityColours.slice(1), next());
  const ring = (r: number, fill: string, width: number) => circle(60, 60, r, 'none', line(width, fill));
  const gem = (angle: number, size: number) =>
    turn(
      angle,
      `<path d="M60 ${8 - size} l${size} ${size} l${-size} ${size * 1.3} l${-size} ${-size * 1.3}z" fill="${down(tint(colour, 0.6), colour)}" ${line(3)}/>`,
      60,
      60,
    );
  const leaf = (angle: number) =>
    turn(
      angle,
      `<path d="M60 12 Q70 -2 84 8 Q78 18 60 17z M60 12 Q50 -2 36 8 Q42 18 60 17z" fill="${goldDown}" ${line(3)}/>`,
      60,
      60,
    );
  const corners = [[0], [0, 180], [0, 120, 240], [0, 90, 180, 270]][Math.floor(next() * 4)]!;
  return [
    ring(51, '#2b1d1a', 15),
    ring(51, '#e2a83c', 9.5),
    ring(54, '#fff0b0', 2),
    ring(47, tint(colour, -0.1), 3),
    corners.map(leaf).join(''),
    corners.map((a) => gem(a, 8)).join(''),
  ].join('');
}

const flagColours = ['#c8402f', '#3f7fb5', '#3f9c7f', '#8a5cc0', '#d89a26'];
const flagSigns = ['dragon-head', 'tiger-head', 'eagle-emblem', 'wolf-head', 'lotus'];

export const faces: readonly Rule[] = [
  rule(/(?:^|\/)head\/(\w+)$/, [94, 94], ({ width }, [, body]) => head(body!, width)),
  rule(/headBg\/(\d+)$/, [120, 120], (_, [, id]) => frame(Number(id))),
  rule(/equipment\/(\d+)$/, [100, 100], (_, [, id]) => drawItem(Number(id))),
  rule(/familyFlag\/.*?(\d+)$/, [120, 140], (_, [, id]) => {
    const n = (Number(id) + 4) % 5;
    return `<path d="M8 8 H112" ${line(12)}/><path d="M8 8 H112" ${line(6, '#e9b949')}/><path d="M16 12 H104 V108 L60 134 L16 108z" fill="${down(tint(flagColours[n]!, 0.2), flagColours[n]!, tint(flagColours[n]!, -0.3))}" ${line(4.6)}/><path d="M25 20 H95 V103 L60 123 L25 103z" fill="none" ${line(3, '#f3cb66')}/>${at(29, 32, solid(flagSigns[n]!, 62, '#f3c24a'))}`;
  }),
  // A hero rushes across the screen.
  rule(/battleSkillHero\/(\w+)$/, [720, 360], ({ width, height }, [, body]) => {
    const look = lookOf(body!);
    const streaks = Array.from(
      { length: 16 },
      (_, i) =>
        `<path d="M${(i * 97) % width} ${20 + ((i * 53) % (height - 40))} h${110 + ((i * 61) % 160)}" ${line(3 + (i % 3) * 2, i % 2 ? '#fff6dc' : tint(look.cape, 0.4))} opacity=".55"/>`,
    ).join('');
    const band = `<path d="M0 70 L${width} 20 V${height - 70} L0 ${height - 20}z"/>`;
    return `<g fill="${across(tint(look.main, -0.2), look.cape, tint(look.main, -0.35))}">${band}</g>${inside(band, streaks + circle(width * 0.62, height / 2, 250, glow('#ffffffaa', '#ffffff00')) + at(width * 0.6, height * 0.74, drawBust(body!, 'fierce'), 1.75))}<path d="M0 70 L${width} 20 M${width} ${height - 70} L0 ${height - 20}" ${line(7, '#f3cb66')}/>`;
  }),
  rule(/nicehero\/name\d?\/(\d+)$|limitHero\/w_(\d+)$|img_minzi(\d+)$/, [260, 90], ({ width }, found, wanted) => {
    const name = nameOf(Number(found[1] ?? found[2] ?? found[3]), wanted);
    if (!name) return at(width / 2 - 36, 8, glyph('swords-emblem', 72, { fill: '#f3cb66' }));
    const size = Math.min(66, (66 * 230) / textWidth(name, 66));
    return text(width / 2, 66, name, {
      size,
      title: true,
      fill: down('#fffbe0', '#ffd76c', '#e8902a'),
      stroke: '#4a0f08',
      width: 11,
    });
  }),
  rule(/ui\/guide\/(\w+)$|streetHeroIcon\/(\w+)$|bigHero\/(\w+)$|hero\/big-hero-(\d+)$/, [420, 560], (_, found) =>
    at(196, 506, drawFigure(found.slice(1).find(Boolean)!, { shadow: false }), 1.62),
  ),
  rule(/hero\/hero-(\d+)$|roleHead\/role_(\d+)$/, [120, 120], ({ width }, found) => head(found[1] ?? found[2]!, width)),
  rule(/cave\/(\d+)$/, [200, 260], (_, [, body]) => at(96, 236, drawFigure(body!), 0.8)),
  // Skills: a sign on a ground in its element's colours.
  rule(/(?:^|\/)skill\/(\w+)$|guildskill_(\d+)$|battleSkill\/(\w+)$/, [100, 100], (_, found) =>
    skill(found.slice(1).find(Boolean)!),
  ),
  rule(/(?:^|\/)buff\/(\w+)$|FightBuff_(\d+)$|buffType(\d+)$/, [34, 34], (_, found) =>
    buff(found.slice(1).find(Boolean)!),
  ),
  rule(
    /familyRed|hongbao/,
    [120, 150],
    () =>
      `<rect x="10" y="6" width="100" height="138" rx="12" fill="${down('#ef5a44', '#b32618')}" ${line(4.6)}/><path d="M10 14 Q60 78 110 14" fill="${down('#f97a5e', '#d8402c')}" ${line(4)}/>${circle(60, 62, 22, goldDown, line(4))}${text(60, 72, '福', { size: 26, fill: '#a83220' })}`,
  ),
  rule(
    /shenbing\/(\d+)$/,
    [200, 200],
    (_, [, id]) =>
      circle(100, 100, 98, glow('#ffe9a0aa', '#ffe9a000')) + at(20, 20, drawItem(21000 + (Number(id) % 24)), 1.6),
  ),
  rule(/qiwu\/(\w+)$/, [140, 140], (_, __, { number }) => at(10, 10, drawItem(26000 + (number % 100)), 1.2)),
];

const skillSigns = [
  'sword-slice',
  'crossed-slashes',
  'fire-ring',
  'lightning-storm',
  'ice-spear',
  'healing',
  'shield-reflect',
  'wind-slap',
  'heavy-rain',
  'dragon-breath',
  'tiger-head',
  'sword-array',
  'arrow-cluster',
  'poison-cloud',
  'burning-meteor',
  'whirlwind',
  'spinning-blades',
  'fist',
  'eagle-emblem',
  'sun-spear',
  'quake-stomp',
  'lotus',
  'moon',
  'thrown-daggers',
  'striking-arrows',
  'sonic-shout',
  'power-lightning',
  'enrage',
  'aura',
  'bright-explosion',
  'sword-spin',
  'wave-strike',
  'fire-breath',
  'music-spell',
] as const;
const elements = ['#e0522c', '#3f8fd8', '#48a05a', '#8a5cd0', '#e0a02a', '#38a8a8', '#d0487a'];

function skill(id: string): string {
  const next = dice(`skill ${id}`);
  const sign = choose(skillSigns, next());
  const colour = choose(elements, next());
  const beams = Array.from(
    { length: 9 },
    (_, i) =>
      `<path d="M50 50 L${120} 42 V58z" transform="rotate(${i * 40 + next() * 20} 50 50)" fill="#fff" opacity=".12"/>`,
  ).join('');
  const tile = '<rect x="5" y="5" width="90" height="90" rx="14"/>';
  return `<g fill="${glow(tint(colour, 0.5), colour, tint(colour, -0.55))}">${tile}</g>${inside(tile, beams)}${at(14, 14, glyph(sign, 72, { fill: down('#ffffff', mix('#ffffff', colour, 0.35)), outline: tint(colour, -0.72) }))}<g fill="none" ${line(7)}>${tile}</g><g fill="none" ${line(3, '#f3cb66')}>${tile}</g>`;
}

const buffSigns = [
  'upgrade',
  'shield',
  'small-fire',
  'poison-bottle',
  'snowflake-1',
  'broken-heart',
  'heart-plus',
  'stoned-skull',
  'lightning-trio',
  'wingfoot',
  'broadsword',
  'sleepy',
  'silence',
  'chained-heart',
  'eye-shield',
  'drop',
];
/** What everybody should know at a glance. */
const knownBuffs: Readonly<Record<string, readonly [sign: string, colour: string]>> = {
  xuanyun: ['knocked-out-stars', '#e0a02a'],
  shihua: ['stoned-skull', '#8d8578'],
  bingdong: ['snowflake-1', '#3f8fd8'],
  jinmo: ['silence', '#8a5cd0'],
  kongju: ['terror', '#6a4a8c'],
  yinji: ['archery-target', '#d8432f'],
  ranshao: ['small-fire', '#e0522c'],
  zhongdu: ['poison-bottle', '#6f9a3a'],
  liuxue: ['drop', '#c0303c'],
  huifu: ['heart-plus', '#48a05a'],
  hudun: ['shield', '#e0a02a'],
  gongji: ['broadsword', '#e0522c'],
  fanshang: ['spiked-shield', '#a8693a'],
  tuteng: ['totem', '#48a05a'],
};
function buff(id: string): string {
  const next = dice(`buff ${id}`);
  const [sign, colour] = knownBuffs[id] ?? [
    choose(buffSigns, next()),
    choose(['#e0522c', '#48a05a', '#3f8fd8', '#8a5cd0', '#e0a02a'], next()),
  ];
  return `<rect x="1.5" y="1.5" width="31" height="31" rx="8" fill="${down(tint(colour, 0.1), tint(colour, -0.4))}" ${line(2.4, '#1a0d06')}/>${at(5, 5, glyph(sign, 24, { width: 2 }))}`;
}
