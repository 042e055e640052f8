/*
 * Writes a curio's bonuses into two headed lists and then stacks them. The first list always holds
 * attributes; the second holds skills if the curio has a hero, and more attributes if not. The
 * texts come from bonusRows and needOf, and write gives both kinds of row the same look.
 */
import { Attr } from '../../../data/Attr';
import type { Button } from '../../../engine/controls/Button';
import type { List } from '../../../engine/controls/List';
import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import { gain, inkSoft } from '../../../uikit/kit/colours';
import { Lang, type ValhallaQiwuDetailInfo } from '../../../uikit/panel';
import { attributePicture } from '../../../uikit/pictures';
import { bonusRows, type CurioBonus, needOf } from './curioRules';

type Row = Node & { icon: Image; txtWhat: Label; txtNote: Label };
type BonusView = Node & { txtFirst: Button; txtSecond: Button; first: List<Row>; second: List<Row> };

const FADED = 0.5;
const ABOVE = 44;
const BETWEEN = 10;

/** Either for all heroes and with something special, or for one of them with his own skills. */
export function showCurioBonuses(view: BonusView, detail: ValhallaQiwuDetailInfo) {
  // The lists must be filled first, because the heights below are counted from their items.
  fill(view, detail);
  const { first, second, txtSecond } = view;
  // Each list becomes as high as its rows, so that the second heading can follow 10 below the
  // first list, and the second list 44 below the top of that heading.
  for (const list of [first, second]) list.height = list.items.length * list.cellHeight;
  txtSecond.y = first.y + first.height + BETWEEN;
  second.y = txtSecond.y + ABOVE;
  view.height = second.y + second.height;
}

function fill(view: BonusView, detail: ValhallaQiwuDetailInfo) {
  const { qiwuSimple, skills } = detail;
  const [hero] = qiwuSimple.forHero;
  view.txtFirst.label = hero ? Lang.getLangArg('武将专属 {1}', [hero.name]) : '全体加成';
  view.txtSecond.label = hero ? '技能加成' : '特殊加成';
  showRows(view.first, bonusRows(detail.attr1Now, detail.attr1Next, detail.attr1Preview));
  if (!hero) {
    showRows(view.second, bonusRows(detail.attr2Now, detail.attr2Next, detail.attr2Preview));
    return;
  }
  // Four skills at most, the same limit that bonusRows has by default.
  view.second.show(skills.slice(0, 4), (row, skill) => {
    // With 10 stars at most, a skill that needs 7 is noted as star 2 after awakening, one that
    // needs 3 as star 3.
    const need = needOf(skill, qiwuSimple.maxStar);
    write(row, skill.skillDesc, need ? Lang.getLangArg(need.words, [need.star]) : '', !!need);
    row.icon.skin = 'common/icon_skill.png';
  });
}

const showRows = (list: List<Row>, bonuses: readonly CurioBonus[]) =>
  list.show(bonuses, (row, { key, value, more, isToCome }) => {
    // No note when the next star adds nothing: a bonus of 100 that becomes 120 gets +20, an
    // unchanged one an empty text.
    const grown = more ? `+${Attr.formatAttrValue(key, more)}` : '';
    write(
      row,
      `${Attr.getAttrNameByKey(key)} ${Attr.formatAttrValue(key, value)}`,
      isToCome ? Lang.getLang('(觉醒激活)') : grown,
      isToCome,
    );
    row.icon.skin = attributePicture(key);
  });

function write({ icon, txtWhat, txtNote }: Row, what: string, more: string, isOff: boolean) {
  txtWhat.text = what;
  txtNote.rawText = more;
  // The note follows the text, so its place can be measured only after the text is set.
  txtNote.x = txtWhat.x + txtWhat.textWidth + 12;
  txtNote.color = isOff ? inkSoft : gain;
  icon.grey = isOff;
  icon.alpha = txtWhat.alpha = isOff ? FADED : 1;
}
