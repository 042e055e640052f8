import { getAngle, getLength } from '../../../uikit/places';
import type { ConstellationView } from './constellation';
import { Star, type WarSoul } from './warSouls';

export const wuhunPicture = (name: string) => `wuhun/${name}.png`;

/** Where the stars stand, by the look of the soul. */
const places = [
  [522, 322, 381, 236, 244, 381, 218, 154, 502, 106],
  [516, 352, 359, 451, 357, 251, 207, 352, 359, 81],
  [516, 257, 360, 442, 360, 251, 207, 258, 361, 81],
  [516, 363, 276, 434, 357, 265, 195, 189, 447, 92],
  [516, 257, 359, 441, 207, 258, 360, 254, 357, 79],
];
/** They keep to the middle. */
const SHIFT = -50;
const HALF = 50;

/** `selected` is the number of the chosen star, and 0 none: then the levels are left out, too. */
export function showConstellation({ lines, nodes }: ConstellationView, { look, stars }: WarSoul, selected = 0) {
  const spots = places[look - 1] ?? places[0];
  nodes.forEach((node, i) => {
    const star = stars[i];
    node.visible = !!star;
    node.x = spots[2 * i] + SHIFT;
    node.y = spots[2 * i + 1];
    if (!star) return;
    const isDestiny = i === nodes.length - 1;
    const isSelected = star.id === selected;
    node.frame.skin = wuhunPicture(`${isDestiny ? 'icon_max' : 'icon_bg'}${look}`);
    node.icon.skin = `skill/${star.icon}.png`;
    node.frame.grey = node.icon.grey = star.status !== Star.CURRENT && star.status !== Star.FULL;
    node.txtLv.rawText = selected && star.lv ? `+${star.lv}` : '';
    node.txtFate.visible = isDestiny;
    node.glow.visible = node.plate.visible = isSelected;
    node.plate.txtName.text = star.name;
  });
  lines.forEach((line, i) => {
    const [from, to] = [nodes[i], nodes[i + 1]];
    line.visible = to.visible;
    line.x = from.x + HALF;
    line.y = from.y + HALF;
    line.width = getLength(from.x, from.y, to.x, to.y);
    line.rotation = getAngle(from.x, from.y, to.x, to.y);
    line.skin = wuhunPicture(stars[i]?.status === Star.FULL ? 'line' : 'line_bg');
  });
}
