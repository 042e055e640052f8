import { ItemBag } from '../../../gamekit/bags/ItemBag';
import type { GridData } from '../../../gamekit/cells/GridData';
import { showOnCard } from '../../../gamekit/cells/showOnCard';
import { showRows } from '../../../gamekit/itemInfo/showDetails';
import type { AttrInfo, FuwenSkillInfo } from '../../../net/records';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { stack } from '../../../uikit/places';
import { FuwenAttrSelect } from './FuwenAttrSelect';
import { FuwenCustomizePanelScene } from './FuwenCustomizePanel.scene';
import { FuwenSkillSelect } from './FuwenSkillSelect';

const MOST_ATTRIBUTES = 4;
const MOST_SKILLS = 3;
const BLOCKS = 210;
const BOTTOM = 34;

/** A rune that the player completes: some attributes and skills are given, the others are chosen one by one. */
export class FuwenCustomizePanel extends BasePanel<typeof FuwenCustomizePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FuwenCustomizePanelScene;
  private data?: GridData;
  private attrs: readonly AttrInfo[] = [];
  private skills: readonly FuwenSkillInfo[] = [];

  show(box: GridData) {
    this.data = box;
    this.present();
  }

  protected override onFirst() {
    this.ask('btnSure', () => !!this.data && Msg.CG_FUWEN_SELECT_SURE(this.data.id));
  }

  protected override query() {
    return !!this.data && Msg.CG_FUWEN_SELECT_QUERY(this.data.id);
  }

  GC_FUWEN_SELECT_QUERY({ item, attrs, skills }: ReceivedFields['GC_FUWEN_SELECT_QUERY']) {
    // It may be about the box that was open before.
    if (item.id !== this.data?.id) return;
    this.attrs = attrs.slice(0, MOST_ATTRIBUTES);
    this.skills = skills.slice(0, MOST_SKILLS);
    this.answered();
  }
  GC_FUWEN_SELECT_SURE() {
    this.close();
  }

  override onShow() {
    const { data, ui } = this;
    if (!data) return;
    showOnCard(ui, data, ItemBag.getCountByID(data.id));
    this.showAttributes(data.id);
    this.showSkills(data.id);
    ui.box.height = stack([ui.attributes, ui.abilities, ui.txtHint, ui.btnSure], BLOCKS, 12) + BOTTOM;
  }

  private showAttributes(item: number) {
    const { attributes } = this.ui;
    const { slots } = attributes;
    slots.columns = this.attrs.length > 2 ? 2 : 1;
    slots.paddingLeft = slots.columns === 1 ? (slots.width - slots.cellWidth) / 2 : 0;
    showRows(attributes, '基础属性', slots, this.attrs, ({ attr, btnOpen }, attribute, slot) => {
      attr.visible = attribute.key !== 0;
      btnOpen.visible = !attr.visible;
      if (attr.visible) attr.setData(attribute);
      btnOpen.label = Lang.getLangArg('自选属性{1}', [slot + 1]);
      this.press(btnOpen, () => FuwenAttrSelect.instance.show(item, slot));
    });
  }

  private showSkills(item: number) {
    const { abilities } = this.ui;
    showRows(
      abilities,
      '兵符技能',
      abilities.skills,
      this.skills,
      ({ skill, txtName, txtDesc, btnOpen }, source, slot) => {
        const isGiven = source.skillID > 0;
        skill.visible = isGiven;
        btnOpen.visible = !isGiven;
        if (isGiven) {
          skill.setSource(source);
          skill.setLv(0);
        }
        txtName.text = isGiven ? source.skillName : '';
        txtDesc.text = isGiven ? source.skillDesc : '';
        btnOpen.label = Lang.getLangArg('自选技能{1}', [slot + 1]);
        this.press(btnOpen, () => FuwenSkillSelect.instance.show(item, slot));
      },
    );
  }
}
