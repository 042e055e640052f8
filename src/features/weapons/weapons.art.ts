import { divine, hallBodyOf } from '../../../art/divine';
import { livingWeapon } from '../../../art/divine/living';
import {
  ball,
  circle,
  cloud,
  drawPlace,
  each,
  edge,
  type Figures,
  glow,
  inside,
  type LightName,
  line,
  type Pictures,
  type PlaceName,
  picture,
  rarityColours,
  slant,
  tint,
} from '../../../art/draw';
import { type Weapon, weaponKinds } from '../../../art/looks';
import { at, down } from '../../../art/svg';

export const figures: Figures = Object.fromEntries(
  weaponKinds.map((kind) => [String(hallBodyOf(kind)), () => livingWeapon(kind)]),
);

/** Where each of them belongs. */
const realms: Readonly<Record<Weapon, readonly [PlaceName, LightName]>> = {
  spear: ['mountain', 'dawn'],
  halberd: ['camp', 'fire'],
  glaive: ['river', 'night'],
  hammer: ['mountain', 'spirit'],
  sword: ['heaven', 'dawn'],
  daggers: ['city', 'fire'],
  fan: ['heaven', 'spirit'],
  staff: ['plain', 'autumn'],
  lute: ['garden', 'dusk'],
  bow: ['plain', 'dusk'],
};

const [WIDTH, HEIGHT] = [720, 1100];
const GROUND = 0.5;

/** Dark towards the edges, so that the weapon shines. */
function realm(kind: Weapon) {
  const [place, light] = realms[kind];
  const { edge: colour, body } = divine[kind].light;
  const dark = tint(colour, -0.82);
  const middle = HEIGHT * 0.3;
  return [
    drawPlace(place, { width: WIDTH, height: HEIGHT, horizon: GROUND, light, seed: weaponKinds.indexOf(kind) + 3 }),
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="${down(`${dark}e6`, `${dark}80`, `${dark}70`, `${dark}e6`)}"/>`,
    circle(WIDTH / 2, middle, 420, glow(`${body}a0`, `${colour}60`, `${colour}00`)),
    at(-60, HEIGHT * 0.5, `<g opacity=".5">${cloud(body)}</g>`, 2.4),
    at(520, HEIGHT * 0.48, `<g opacity=".4">${cloud(body)}</g>`, 1.9),
  ].join('');
}

const pearl = (colour: string) =>
  circle(15, 15, 12, ball('#ffffff', tint(colour, 0.3), colour, tint(colour, -0.5)), line(3)) +
  circle(11, 10, 3, '#ffffff');

const tipHead = (rarity: number) =>
  picture(608, 140, (width, height) => {
    const colour = rarityColours[rarity - 1]!;
    const plate = `<rect x="3" y="3" width="${width - 6}" height="${height - 6}" rx="14"/>`;
    return [
      `<g fill="${slant(tint(colour, 0.25), tint(colour, -0.25), tint(colour, -0.6))}">${plate}</g>`,
      inside(plate, at(width - 230, 60, `<g opacity=".22">${cloud('#ffffff')}</g>`, 2)),
      edge(3, 3, width - 6, height - 6, 14, '#5d360d', 6),
      edge(3, 3, width - 6, height - 6, 14, '#f3c75a', 3),
    ].join('');
  });

export const pictures: Pictures = {
  // Servers number them from 1.
  ...each(
    'shenbing/*.png',
    weaponKinds.map((_, i) => i + 1),
    (id) => picture(WIDTH, HEIGHT, () => realm(weaponKinds[Number(id) - 1])),
  ),
  'weapons/frame.png': picture(616, 298, (width, height) =>
    [
      edge(5, 5, width - 10, height - 10, 12, '#5d360d', 9),
      edge(5, 5, width - 10, height - 10, 12, '#f3c75a', 5),
      edge(5, 5, width - 10, height - 10, 12, '#fff0b8', 1.6),
    ].join(''),
  ),
  'weapons/pearl.png': picture(30, 30, () => pearl('#8d857b')),
  'weapons/pearl_on.png': picture(30, 30, () => pearl('#f0842c')),
  ...each('common/Tips_bg_*.png', [4, 5, 6], (rarity) => tipHead(Number(rarity))),
};
