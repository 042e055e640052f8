import { Attr } from '../../../data/Attr';
import type { Button } from '../../../engine/controls/Button';
import type { List } from '../../../engine/controls/List';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import type { RichText } from '../../../engine/text/RichText';
import { DataSkill } from '../../../gamekit/cells/GridData';
import { TipRouter } from '../../../gamekit/tips/TipRouter';
import { gain, ink, inkSoft } from '../../../uikit/kit/colours';
import { fontA, SPACE } from '../../../uikit/markup';
import { Lang, type WuhunJuexingInfo } from '../../../uikit/panel';

type Row = Node & { level: Button; txtKey: Label; txtValue: Label; txtSkill: Label };

/** What the star's last level brings. */
export const skillOf = ({ list }: WuhunJuexingInfo) => list.at(-1)?.skill[0];

export function showStarLines<R extends Row>(lines: List<R>, { lv, list }: WuhunJuexingInfo) {
  lines.show(list, (row, attribute, i) => {
    const { key, needLv, skill } = attribute;
    const isOpen = lv >= needLv;
    row.level.label = `+${i + 1}`;
    row.level.skin = `common/plate${isOpen ? '_jade' : ''}.png`;
    row.txtKey.rawText = key && !skill.length ? Attr.getAttrName(attribute) : '';
    row.txtValue.rawText = key && !skill.length ? Attr.getListValue(attribute) : '';
    row.txtSkill.text = skill[0]?.name ?? '';
    row.txtValue.color = row.txtSkill.color = isOpen ? gain : inkSoft;
    row.txtKey.color = isOpen ? ink : inkSoft;
  });
}

/** Which skill comes of it; a tap on its name explains that. */
export function showStarSkill(text: RichText, soul: string, star: WuhunJuexingInfo, isDestiny: boolean) {
  const skill = skillOf(star);
  const pattern = isDestiny ? "技能'{1}'" : "技能'{1}'获得增强";
  text.text = skill
    ? Lang.getLang(soul) + SPACE + SPACE + Lang.getLangArg(pattern, [fontA(Lang.getLang(skill.name), 'skill', gain)])
    : '';
  text.on('link', text, () => explainSkill(star));
}

export function explainSkill(star: WuhunJuexingInfo) {
  const skill = skillOf(star);
  if (skill) TipRouter.show(new DataSkill(skill), undefined, false, true);
}
