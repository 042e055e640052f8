import type { SkillInfo } from '../../net/records';
import type { SkillCell } from './SkillCell';

/** Each skill in its place. Places without one are hidden. */
export function showSkills(places: readonly SkillCell[], skills: readonly SkillInfo[]) {
  places.forEach((place, i) => {
    place.visible = i in skills;
    if (place.visible) place.setSource(skills[i]);
  });
}
