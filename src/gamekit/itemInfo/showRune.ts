/*
 * Fills the two blocks of a rune, attributes above and skills below. The texts of the attributes
 * come from `detailsOf`, while their rarity is read from the rune itself; `showRows` sets the
 * height of each block and hides an empty one.
 */
import { Attr } from '../../data/Attr';
import type { List } from '../../engine/controls/List';
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { RichText } from '../../engine/text/RichText';
import { gain, gold } from '../../uikit/kit/colours';
import { Lang } from '../../uikit/panel';
import type { DataFuwen } from '../cells/GridData';
import type { SkillGrid } from '../cells/SkillGrid';
import { skillInk } from './infoBlocks';
import { detailsOf } from './itemDetails';
import { type Block, showRows } from './showDetails';

const MOST = 3;

type LineRow = Node & { icon: Image; txtKey: Label; txtValue: Label; imgRare: Image };
type SkillRow = Node & { skill: SkillGrid; txtName: Label; txtDesc: RichText };
interface RuneView {
  attributes: Block & { lines: List<LineRow> };
  abilities: Block & { skills: List<SkillRow> };
}

/** Fills `runeBlocks`. The place of an attribute that is left to chance stays open. */
export function showRune({ attributes, abilities }: RuneView, rune: DataFuwen, open = -1) {
  // Cut from the front without reordering, so that line `i` still belongs to `rune.attrs[i]`
  // below.
  const lines = detailsOf(rune).attributes?.lines.slice(0, MOST) ?? [];
  showRows(attributes, '兵符属性', attributes.lines, lines, ({ icon, txtKey, txtValue, imgRare }, line, i) => {
    // The default of -1 matches no row, so nothing is left open.
    const isOpen = i === open;
    // Keys above `SPEED` count as rare.
    const isRare = rune.attrs[i].key > Attr.SPEED;
    icon.skin = isOpen ? '' : line.icon;
    txtKey.rawText = isOpen ? Lang.getLang('随机稀有属性') : line.name;
    txtValue.rawText = isOpen ? '' : line.value;
    txtValue.color = isRare ? gold : gain;
    imgRare.visible = !isOpen && isRare;
  });
  showRows(abilities, '兵符技能', abilities.skills, rune.skills.slice(0, MOST), (row, source) => {
    row.skill.setSource(source);
    row.skill.setLv(0);
    row.txtName.text = source.skillName;
    // The skill's level picks the ink: level 3 takes `rarityInk[5]`, and a level outside 0 to 4
    // falls back to the first.
    row.txtName.color = skillInk(source.lv);
    row.txtDesc.text = source.skillDesc;
  });
}
