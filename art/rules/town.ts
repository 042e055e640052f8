// What stands in and around the city: the menu's signs in colour, events on golden plates.
import { solid } from '../glyphs';
import { circle, cloud, goldDown, rect, star } from '../kit/shapes';
import { type IconName, icons } from '../skins';
import { at, down, fade, glow, inside, line, tint, turn } from '../svg';
import { type ThingName, things } from '../things';
import { type Rule, rule } from './rule';

const menu: Record<string, readonly [icon: IconName, colour: string]> = {
  city: ['city', '#f0785a'],
  dungeon: ['dungeon', '#9fb4cc'],
  guild: ['guild', '#e5533d'],
  campaign: ['campaign', '#dfe8f2'],
  bag: ['bag', '#d9a05c'],
  hero: ['hero', '#f3c24a'],
  pet: ['pet', '#ff9d52'],
};

type Event = readonly [thing: ThingName, colour: string, second: string, ground: string];
const events: readonly Event[] = [
  ['gift', '#d8432f', '#ffc53a', '#3f9c7f'],
  ['scroll', '#d8432f', '#ffc53a', '#3f7fb5'],
  ['helmet', '#8fa8c4', '#ffc53a', '#8a5cc0'],
  ['token', '#e9b949', '#c8402f', '#c8402f'],
  ['coins', '#ffc53a', '#ffd76c', '#b8452f'],
  ['brilliant', '#5ec8f0', '#ffc53a', '#c8402f'],
  ['chest', '#d99a4c', '#ffc53a', '#8a5cc0'],
  ['pouch', '#c8402f', '#ffc53a', '#3f9c7f'],
  ['sword', '#dfe8f2', '#c8402f', '#3f7fb5'],
  ['lantern', '#ef5a44', '#ffc53a', '#22527c'],
  ['ticket', '#ffc53a', '#c8402f', '#553080'],
  ['lotus', '#ff9ab8', '#ffc53a', '#1f6652'],
];

/** A thing in the light of a plate with a golden rim. */
function event([thing, colour, second, ground]: Event): string {
  const plate = circle(48, 48, 38, glow(tint(ground, 0.55), ground, tint(ground, -0.4)));
  const beam = (angle: number) => turn(angle, '<path d="M48 48 L41 -6 H55z" fill="#fff" opacity=".2"/>', 48, 48);
  const beams = Array.from({ length: 10 }, (_, i) => beam(i * 36)).join('');
  const jewel = (angle: number) =>
    turn(angle, `<path d="${star(48, 5.5, 6, 3, 4)}" fill="${down('#ff8a6c', '#c8402f')}" ${line(1.8)}/>`, 48, 48);
  return [
    circle(48, 48, 44, goldDown, line(4)),
    inside('<circle cx="48" cy="48" r="38"/>', plate + beams),
    circle(48, 48, 38, 'none', line(2.6, '#7c4f14')),
    [0, 90, 180, 270].map(jewel).join(''),
    at(19, 17, things[thing](colour, second), 0.58),
  ].join('');
}

/** Under the menu of the newer hall: glazed jade between gold and wood, with clouds. */
function newerGround(w: number, h: number): string {
  const wave = (x: number, y: number, size: number) => at(x, y, cloud('none', '#9fe0c4', 2.4), size);
  const clouds = Array.from({ length: 5 }, (_, i) => wave(i * 156 - 30, 62, 1.05) + wave(i * 156 + 56, 34, 0.8));
  return [
    rect(0, 0, w, 10, 0, down('#1a0d0600', '#1a0d0677')),
    rect(0, 10, w, h - 10, 0, down('#3f8f7c', '#24605a', '#173f40')),
    fade(0.26, clouds.join('')),
    rect(0, 10, w, 7, 0, goldDown, 'stroke="#4b2e0a" stroke-width="1.4"'),
    rect(0, 20, w, 2, 0, '#0d2a2a', 'opacity=".6"'),
    rect(0, h - 10, w, 10, 0, '#39201a'),
    rect(0, h - 11, w, 2.5, 0, goldDown),
  ].join('');
}

export const town: readonly Rule[] = [
  rule(/^main1\/dongbu_bg$/, [720, 126], ({ width, height }) => newerGround(width, height)),
  rule(/^menu\/tab_(\w+)$/, [72, 72], (_, [, name]) => {
    const [icon, colour] = menu[name!] ?? menu.city!;
    return at(2, 2, solid(icons[icon], 68, colour));
  }),
  rule(/^yunying\/main\/(\d+)$/, [96, 96], (_, [, id]) =>
    event(events[(Number(id) + events.length - 1) % events.length]!),
  ),
];
