// The divine weapons, one for each kind that heroes fight with, and the light that each of them gives.
import { type Weapon, weaponKinds } from '../looks';
import { type Palette, palettes } from '../skeletons/effects/kit';
import { at, glow, inside, line, slant, tint, turn } from '../svg';
import { daggers, sword } from './blades';
import { glaive, halberd, spear, staff } from './polearms';
import { bow, fan, hammer, zither } from './wonders';

interface Divine {
  draw(): string;
  light: Palette;
  /** How it hangs in the air. */
  lean: number;
  /** What a small picture shows of it: what lies in the middle, how it is turned, and how large. */
  closeUp: readonly [x: number, y: number, lean: number, scale: number];
}

const violet: Palette = { core: '#ffffff', body: '#c9b2ff', edge: '#6a4ad8' };
const noon: Palette = { core: '#ffffff', body: '#ffeaa0', edge: '#4a8ff0' };
const yellow: Palette = { core: '#fffde0', body: '#f5d04a', edge: '#b08a1c' };
const dusk: Palette = { core: '#fffbe0', body: '#ffb84a', edge: '#e2502a' };

export const divine: Readonly<Record<Weapon, Divine>> = {
  spear: { draw: spear, light: palettes.wind, lean: 24, closeUp: [0, -150, 34, 0.36] },
  halberd: { draw: halberd, light: palettes.fire, lean: 0, closeUp: [0, -158, 30, 0.32] },
  glaive: { draw: glaive, light: palettes.ice, lean: 16, closeUp: [14, -150, 26, 0.32] },
  hammer: { draw: hammer, light: palettes.thunder, lean: -20, closeUp: [0, -130, 30, 0.32] },
  sword: { draw: sword, light: noon, lean: 0, closeUp: [0, 40, 36, 0.3] },
  daggers: { draw: daggers, light: palettes.blood, lean: 0, closeUp: [0, -70, 0, 0.27] },
  fan: { draw: fan, light: violet, lean: 0, closeUp: [0, 40, 0, 0.27] },
  staff: { draw: staff, light: yellow, lean: -14, closeUp: [0, -150, 24, 0.36] },
  lute: { draw: zither, light: palettes.heal, lean: 18, closeUp: [0, -150, 30, 0.4] },
  bow: { draw: bow, light: dusk, lean: -18, closeUp: [44, 0, -20, 0.3] },
};

/** In a square of 100. */
function closeUpOf(kind: Weapon) {
  const { draw, light, closeUp } = divine[kind];
  const [x, y, lean, scale] = closeUp;
  const shine = `<circle cx="50" cy="50" r="58" fill="${glow(`${light.core}e0`, `${light.body}90`, `${light.edge}00`)}"/>`;
  return shine + at(50, 50, turn(lean, at(-x * scale, -y * scale, draw(), scale)));
}

export const drawDivineIcon = (kind: Weapon) =>
  inside('<rect x="2" y="2" width="96" height="96" rx="12"/>', closeUpOf(kind));

/** A piece of the stone in which it sleeps. */
export function drawDivinePiece(kind: Weapon): string {
  const { light } = divine[kind];
  const stone = '<path d="M12 22 L40 4 L72 10 L96 36 L84 62 L92 84 L56 96 L26 88 L4 60 L16 42z"/>';
  return [
    `<g fill="${slant(light.body, light.edge, tint(light.edge, -0.6))}">${stone}</g>`,
    inside(stone, closeUpOf(kind)),
    `<g fill="none" ${line(5)}>${stone}</g>`,
    `<path d="M17 24 L40 9 L70 15" fill="none" ${line(3.4, '#ffffff')} opacity=".85"/>`,
  ].join('');
}

// Their numbers: of their bodies in the hall, and of the icons of the weapons and of the pieces that they are made of.
const [BODIES, ICONS, PIECES] = [21950, 67000, 67100];
const place = (kind: Weapon) => weaponKinds.indexOf(kind);
export const hallBodyOf = (kind: Weapon) => BODIES + place(kind);
export const divineIconOf = (kind: Weapon) => ICONS + place(kind);
export const divinePieceOf = (kind: Weapon) => PIECES + place(kind);
/** The weapon whose icon it is. */
export const divineByIcon = (icon: number) => weaponKinds[icon - ICONS];
export const divineByPiece = (icon: number) => weaponKinds[icon - PIECES];
