// Faces, figures and skills by the words of their paths.
import { drawFigure } from '../figure';
import { solid, text } from '../glyphs';
import { drawItem } from '../items';
import { circle, goldDown } from '../kit/shapes';
import { drawStanding, headOf } from '../portraits';
import { drawBuff, drawSkill } from '../skills';
import { at, down, glow, line, tint } from '../svg';
import { type Rule, rule } from './rule';

const flagColours = ['#c8402f', '#3f7fb5', '#3f9c7f', '#8a5cc0', '#d89a26'];
const flagSigns = ['dragon-head', 'tiger-head', 'eagle-emblem', 'wolf-head', 'lotus'];

export const people: readonly Rule[] = [
  rule(/familyFlag\/.*?(\d+)$/, [120, 140], (_, [, id]) => {
    const n = (Number(id) + 4) % 5;
    return `<path d="M8 8 H112" ${line(12)}/><path d="M8 8 H112" ${line(6, '#e9b949')}/><path d="M16 12 H104 V108 L60 134 L16 108z" fill="${down(tint(flagColours[n]!, 0.2), flagColours[n]!, tint(flagColours[n]!, -0.3))}" ${line(4.6)}/><path d="M25 20 H95 V103 L60 123 L25 103z" fill="none" ${line(3, '#f3cb66')}/>${at(29, 32, solid(flagSigns[n]!, 62, '#f3c24a'))}`;
  }),
  rule(/ui\/guide\/(\w+)$|streetHeroIcon\/(\w+)$|bigHero\/(\w+)$|hero\/big-hero-(\d+)$/, [420, 560], (_, found) =>
    drawStanding(found.slice(1).find(Boolean)!),
  ),
  rule(/hero\/hero-(\d+)$|roleHead\/role_(\d+)$/, [120, 120], ({ width }, found) =>
    headOf(found[1] ?? found[2]!, width),
  ),
  rule(/cave\/(\d+)$/, [200, 260], (_, [, body]) => at(96, 236, drawFigure(body!), 0.8)),
  rule(/(?:^|\/)skill\/(\w+)$|guildskill_(\d+)$|battleSkill\/(\w+)$/, [100, 100], (_, found) =>
    drawSkill(found.slice(1).find(Boolean)!),
  ),
  rule(/(?:^|\/)buff\/(\w+)$|FightBuff_(\d+)$|buffType(\d+)$/, [34, 34], (_, found) =>
    drawBuff(found.slice(1).find(Boolean)!),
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
