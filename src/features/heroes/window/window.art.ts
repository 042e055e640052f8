// What the hero window has of its own: grades, the lock, and the place for a divine weapon.
import {
  at,
  circle,
  colours,
  down,
  each,
  fade,
  glyph,
  goldDown,
  line,
  type Pictures,
  picture,
  solid,
  tint,
} from '../../../../art/draw';

const jewel = (fill: string, edge: string, shine: boolean) =>
  `<path d="M14 2 L25 14 L14 26 L3 14z" fill="${fill}" ${line(2.6, edge)}/>${shine ? '<path d="M14 5.5 L8 12.5 H14z" fill="#ffffff" opacity=".75"/>' : ''}`;

const SIZE = 64;
const plate = (colour: string) =>
  circle(32, 32, 29, goldDown, line(3)) + circle(32, 32, 23.5, down(tint(colour, 0.2), tint(colour, -0.3)), line(2));

/** A padlock whose bow is closed, or turned aside. */
const padlock = (isOpen: boolean) =>
  `<path d="${isOpen ? 'M39 30 V22 a8 8 0 0 1 16 0 V25' : 'M24 30 V23 a8 8 0 0 1 16 0 V30'}" fill="none" ${line(8)}/><path d="${isOpen ? 'M39 30 V22 a8 8 0 0 1 16 0 V25' : 'M24 30 V23 a8 8 0 0 1 16 0 V30'}" fill="none" ${line(4, '#dfe6ec')}/><rect x="19" y="28" width="26" height="20" rx="4" fill="${isOpen ? down('#cfd6dc', '#8f99a3') : goldDown}" ${line(3)}/>${circle(32, 36, 3, '#3b2118')}<path d="M32 37 V43" ${line(3, '#3b2118')}/>`;

/** What belongs into the places on a hero, from 1 on. */
const slots = ['broadsword', 'chest-armor', 'boots', 'ring', 'crystal-cluster', 'magic-lamp'];

/** None, and by rarity. */
const weapons = ['#8d857b', '#8a5cc0', '#e0913c', '#d8432f'];

export const pictures: Pictures = {
  'heroSystem/frame_jinjie.png': picture(28, 28, () => jewel(down('#ffd98a', '#f0982a', '#c8561f'), '#6b2a0c', true)),
  'heroSystem/frame_jinjie1.png': picture(28, 28, () => jewel(down('#b8fbff', '#3fc0d8', '#1f7a9c'), '#0f3a4c', true)),
  'heroSystem/frame_jinjiedi.png': picture(28, 28, () => jewel('#c9b48c', '#8a6f4a', false)),
  'heroSystem/btn_lock.png': picture(SIZE, SIZE, () => plate(colours.red) + padlock(false)),
  'heroSystem/btn_unlock.png': picture(SIZE, SIZE, () => plate('#5a6a76') + padlock(true)),
  ...each('grid/image_equip*.png', [1, 2, 3, 4, 5, 6], (slot) =>
    picture(74, 74, (size) => fade(0.62, glyph(slots[slot - 1]!, size, { fill: '#6f5a44', width: 0 }))),
  ),
  ...each('heroSystem/icon_shenbing*.png', [0, 1, 2, 3], (tier) =>
    picture(90, 90, () =>
      [
        circle(45, 45, 42, goldDown, line(3)),
        circle(45, 45, 36, down(tint(weapons[tier]!, 0.1), tint(weapons[tier]!, -0.45)), line(2.4)),
        at(15, 15, solid('sword-brandish', 60, tier ? '#fff0c0' : '#b5ada2')),
      ].join(''),
    ),
  ),
};
