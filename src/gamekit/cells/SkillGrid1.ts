import { Skill1TipPanel } from '../tips/Skill1TipPanel';
import type { DataSkill } from './GridData';
import { SkillCell, skillName, skillOpening } from './SkillCell';

const SIZE = 90;

/** The cell for skills of pets and divine weapons. */
export class SkillGrid1 extends SkillCell {
  constructor() {
    super({
      size: SIZE,
      name: { ...skillName, y: 98, width: SIZE },
      openStar: { ...skillOpening, x: 10, y: SIZE + 2, color: '#a44a4a', stroke: 3, strokeColor: '#fffaee' },
    });
  }

  protected explain(skill: DataSkill) {
    const tip = Skill1TipPanel.instance;
    tip.show(skill, this.isLock);
  }
}
