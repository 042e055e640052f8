import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import { Lang, type ShenbingInfo } from '../../uikit/panel';
import { stack } from '../../uikit/places';
import { opensAt } from './weapons';

type Line = Node & { txtName: Label; txtDesc: Label };
interface Lines {
  skills: Node;
  lines: readonly Line[];
}

const GAP = 10;
/** The last letters reach below their line. */
const TAIL = 6;

/** Says how high they are. */
export function showSkillLines({ skills, lines }: Lines, { skill, skillStar, star }: ShenbingInfo) {
  lines.forEach((line, i) => {
    const known = skill[i];
    line.visible = !!known;
    if (!known) return;
    const opening = opensAt(skillStar[i], star);
    const name = Lang.getLang(known.name);
    line.txtName.rawText = opening ? name + Lang.getLangArg('（{1}星解锁）', [opening]) : name;
    line.txtDesc.text = known.desc;
    line.height = line.txtDesc.y + line.txtDesc.textHeight;
  });
  skills.height = stack(lines, 0, GAP) + TAIL;
  return skills.height;
}
