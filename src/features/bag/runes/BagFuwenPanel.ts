import { Attr } from '../../../data/Attr';
import type { DataFuwen } from '../../../gamekit/cells/GridData';
import { showOnCard } from '../../../gamekit/cells/showOnCard';
import { skillInk } from '../../../gamekit/itemInfo/infoBlocks';
import { detailsOf } from '../../../gamekit/itemInfo/itemDetails';
import { showRows } from '../../../gamekit/itemInfo/showDetails';
import { BasePanel, Lang, only } from '../../../uikit/panel';
import { stack } from '../../../uikit/places';
import { BagFuwenPanelScene } from './BagFuwenPanel.scene';

const GAP = 12;
const BLOCKS = 210;
const BOTTOM = 46;

/** Its third attribute stays open until it is refined. */
const UNREFINED = 80008;
const MOST_ATTRIBUTES = 3;

/** Explains a rune: its attributes, its skills and what it is worth. */
export class BagFuwenPanel extends BasePanel<typeof BagFuwenPanelScene> {
  static get instance() {
    return only(BagFuwenPanel);
  }
  readonly scene = BagFuwenPanelScene;
  private data?: DataFuwen;
  private showWenHaoIn3rd = false;

  /** The flag is for what refining will give: nobody knows its third attribute yet. */
  show(rune: DataFuwen, showWenHaoIn3rd = false) {
    this.data = rune;
    this.showWenHaoIn3rd = showWenHaoIn3rd;
    this.present();
  }

  override onShow() {
    const { data, ui } = this;
    if (!data) return;
    showOnCard(ui, data);
    ui.txtScore.rawText = data.zhandouli;
    this.showAttributes(data);
    this.showSkills(data);
    ui.box.height = stack([ui.attributes, ui.abilities], BLOCKS, GAP) + BOTTOM;
  }

  private showAttributes(rune: DataFuwen) {
    const { attributes } = this.ui;
    const lines = detailsOf(rune).attributes?.lines.slice(0, MOST_ATTRIBUTES) ?? [];
    showRows(attributes, '兵符属性', attributes.lines, lines, ({ icon, txtKey, txtValue, imgRare }, line, i) => {
      const isOpen = this.showWenHaoIn3rd && rune.id === UNREFINED && i === MOST_ATTRIBUTES - 1;
      icon.skin = isOpen ? '' : line.icon;
      txtKey.rawText = isOpen ? Lang.getLang('随机稀有属性') : line.name;
      txtValue.rawText = isOpen ? '' : line.value;
      imgRare.visible = !isOpen && rune.attrs[i].key > Attr.SPEED;
    });
  }

  private showSkills({ skills }: DataFuwen) {
    const { abilities } = this.ui;
    showRows(abilities, '兵符技能', abilities.skills, skills, ({ skill, txtName, txtDesc }, source) => {
      skill.setSource(source);
      skill.setLv(0);
      txtName.text = source.skillName;
      txtName.color = skillInk(source.lv);
      txtDesc.text = source.skillDesc;
    });
  }
}
