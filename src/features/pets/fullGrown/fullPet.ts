import {
  at,
  box,
  dialog,
  heroStand,
  image,
  inset,
  mark,
  middle,
  note,
  press,
  several,
  skillGrid1,
  starRow,
  text,
} from '../../../gamekit/kit';

/** Of what a beast can always do: the first, the second ... */
export const passivePicture = (i: number) => `moshou/ls_icon_jineng${i + 1}.png`;

const passive = (i: number) =>
  box(
    at(70 + i * 144, 702, 84, 84),
    image({ name: 'icon', skin: passivePicture(i), width: 84, height: 84 }, press()),
    text({ name: 'words', ...at(-22, 88, 128, 46), align: 'center', fontSize: 19, wrap: true, leading: 0 }),
  );

/** A beast with all that it can: large on its island, and its skills below. `FullPetDialog` fills it. */
export const fullPet = dialog(
  '神仙技能',
  660,
  870,
  heroStand({
    name: 'roleBox',
    ground: 'moshou/lingshou_bg.jpg',
    headroom: 66,
    holds: 'beasts',
    ...at(38, 50, 584, 480),
  }),
  mark({ name: 'txtName', ...at(130, 58, 400, 54), ...middle, fontSize: 36, stroke: 7 }),
  box({ x: 330, y: 470, scale: 1.3 }, starRow({ name: 'starBox' })),
  inset(40, 546, 580, 146),
  box(
    { name: 'bottomDesc', ...at(58, 562, 550, 120), through: true },
    skillGrid1({ name: 'skillGrid1', y: 8 }),
    text({ name: 'txtSkillName', x: 108, height: 34, valign: 'middle', fontSize: 26 }),
    note({ name: 'txtSkillLv', height: 34, valign: 'middle', fontSize: 20 }),
    note({ name: 'txtSkillDesc', ...at(108, 38, 436, 76), wrap: true, fontSize: 21 }),
  ),
  several('passives', 4, passive),
);
