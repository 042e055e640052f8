import { Attr, type Attribute } from '../../data/Attr';
import type { List } from '../../engine/controls/List';
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { SkillGrid } from '../../gamekit/cells/SkillGrid';
import { skillInk } from '../../gamekit/itemInfo/infoBlocks';
import type { FuwenSkillInfo } from '../../net/records';
import { gain, gold } from '../../uikit/kit/colours';

// Fills what runeParts.ts furnishes.

const MOST = 3;
const GAP = 6;
type LineRow = Node & { txtKey: Label; txtValue: Label; imgRare: Image };
type SkillRow = Node & { skill: SkillGrid; txtName: Label };

/** Immunities leave their lines empty. */
export function showRuneLines(list: List<LineRow>, attributes: readonly Attribute[]) {
  list.show(attributes.slice(0, MOST), ({ txtKey, txtValue, imgRare }, attribute) => {
    const isSeen = !Attr.mianyiList.has(attribute.key);
    const isRare = attribute.key > Attr.SPEED;
    txtKey.rawText = isSeen ? Attr.getKeyName(attribute.key) : '';
    txtValue.rawText = Attr.getGain(attribute);
    txtValue.color = isRare ? gold : gain;
    txtValue.x = txtKey.textWidth + GAP;
    imgRare.x = txtValue.x + txtValue.textWidth + GAP;
    imgRare.visible = isSeen && isRare;
  });
}

export function showRuneSkills(list: List<SkillRow>, skills: readonly FuwenSkillInfo[]) {
  list.show(skills.slice(0, MOST), ({ skill, txtName }, source) => {
    skill.setSource(source);
    skill.setLv(0);
    txtName.text = source.skillName;
    txtName.color = skillInk(source.lv);
  });
}
