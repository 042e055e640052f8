import type { Image } from '../../../engine/Image';
import { set } from '../../../engine/set';
import { buildImgMap, buildingPicture, buildPosMap, gradeOf } from './buildings';

/** Of what lies around a building, by how wide that is. */
const YARD = { width: 1.22, height: 0.48 };
const LARGEST = 1.25;

/** Shows a building as large as its room allows, and what lies around it. False when nobody knows what it looks like. */
export function showStanding(building: Image, body: number, room?: { width: number; height: number }, yard?: Image) {
  const standing = buildPosMap[buildImgMap(body)];
  building.visible = !!standing;
  if (yard) yard.visible = !!standing;
  if (!standing) return false;
  const { width, height } = standing;
  const size = room ? Math.min(LARGEST, room.width / width, room.height / height) : 1;
  set(building, { skin: buildingPicture(body), width: width * size, height: height * size });
  if (yard) {
    set(yard, { skin: `fief/terrace${gradeOf(body)}.png` });
    set(yard, { width: building.width * YARD.width, height: building.width * YARD.height });
  }
  return true;
}
