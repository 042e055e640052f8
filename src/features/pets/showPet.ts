import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import { DataSkill } from '../../gamekit/cells/GridData';
import type { SkillGrid1 } from '../../gamekit/cells/SkillGrid1';
import { Skill1TipPanel } from '../../gamekit/tips/Skill1TipPanel';
import { Lang, type PetInfo, type SkillInfo } from '../../uikit/panel';

// What is said of a beast in several places.

interface SkillView {
  skillGrid1: SkillGrid1;
  txtSkillName: Label;
  txtSkillLv: Label;
  txtSkillDesc: Label;
}

/** The skill with which it helps in fights. */
export function showSkill({ skillGrid1, txtSkillName, txtSkillLv, txtSkillDesc }: SkillView, skill: SkillInfo) {
  skillGrid1.setSource(skill);
  skillGrid1.setLv(0);
  txtSkillName.text = skill.name;
  txtSkillLv.x = txtSkillName.x + txtSkillName.textWidth + 12;
  txtSkillLv.rawText = `Lv.${skill.lv}`;
  txtSkillDesc.text = skill.desc;
}

type Passive = Node & { icon: Image; words: Label };

/** Those that always work: with their names or, where `star` tells, with the stars that unlock them. A tap explains them. */
export function showPassives(places: readonly Passive[], { beSkills, beSkillsFlag }: PetInfo, star?: number) {
  places.forEach((place, i) => {
    const { icon, words } = place;
    const skill = beSkills[i];
    const opensAt = beSkillsFlag[i] ?? 0;
    const isOpen = star === undefined || star >= opensAt;
    place.visible = !!skill;
    icon.grey = !isOpen;
    if (!skill) return;
    if (star === undefined) words.text = skill.name;
    else words.rawText = isOpen ? '' : Lang.getLangArg('{1}星解锁', [opensAt]);
    icon.on('tap', place, () => {
      const data = new DataSkill(skill);
      data.lv = 0;
      Skill1TipPanel.instance.show(data, false);
    });
  });
}
