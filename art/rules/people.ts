// Faces, figures and skills by the words of their paths.
import { drawFigure } from '../figure';
import { text } from '../glyphs';
import { drawItem } from '../items';
import { circle, goldDown } from '../kit/shapes';
import { drawStanding, headOf } from '../portraits';
import { drawBuff, drawSkill } from '../skills';
import { at, down, glow, line } from '../svg';
import { type Rule, rule } from './rule';

export const people: readonly Rule[] = [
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
