/*
 * Writes a skill, or an `Ability` in its place, into a card: the grid is filled in two ways, name
 * and description in one.
 */
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { RichText } from '../../engine/text/RichText';
import { SkillInfo } from '../../net/records';
import type { SkillGrid } from '../cells/SkillGrid';

type SkillCardView = Node & { skill: SkillGrid; txtName: Label; txtDesc: RichText };

/** What is no skill of a hero, but looks and reads like one. */
export interface Ability {
  skin: string;
  name: string;
  desc: string;
  lv: number;
}

export function showSkillCard({ skill: cell, txtName, txtDesc }: SkillCardView, skill: SkillInfo | Ability) {
  // The class decides, not the fields: a plain object shaped like a `SkillInfo` goes the other way
  // and needs a `skin`.
  if (skill instanceof SkillInfo) cell.setSource(skill);
  else {
    cell.setIcon(skill.skin);
    cell.setLv(skill.lv);
  }
  txtName.text = skill.name;
  txtDesc.text = skill.desc;
}
