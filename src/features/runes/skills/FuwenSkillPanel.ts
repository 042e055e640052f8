import { System } from '../../../data/System';
import type { SkillGrid } from '../../../gamekit/cells/SkillGrid';
import type { FuwenSkillInfo, ZhanfaSkillViewInfo } from '../../../net/records';
import { fitTabs } from '../../../uikit/fitTabs';
import { BasePanel, Msg, only, Panel, type ReceivedFields } from '../../../uikit/panel';
import { isPanelClosed } from '../../../uikit/panels/registry';
import { SystemOpen } from '../../../uikit/panels/SystemOpen';
import { FuwenSkillPanelScene } from './FuwenSkillPanel.scene';

/** Whose skills they are: those of runes, or of heroes' tactics. */
type Kind = typeof FuwenSkillPanel.FUWEN | typeof FuwenSkillPanel.ZHANFA;
interface Entry {
  name: string;
  show(cell: SkillGrid): void;
}

/** All skills that runes or tactics can have, tier by tier: `FuwenSkillPanel.instance.show(FuwenSkillPanel.FUWEN)` */
export class FuwenSkillPanel extends BasePanel<typeof FuwenSkillPanelScene> {
  static readonly FUWEN = 1;
  static readonly ZHANFA = 2;
  static readonly LOW = 1;
  static readonly MIDDLE = 2;
  static readonly HEIGHT = 3;
  static readonly SUPER = 4;

  static get instance() {
    return only(this);
  }
  readonly scene = FuwenSkillPanelScene;
  /** Whose skills, and of which tier. */
  private readonly page = this.subject<{ main: Kind; type: number }>();
  private skills: readonly Entry[] = [];

  show(main: Kind, type: number = FuwenSkillPanel.LOW) {
    this.page.wanted = { main, type };
    this.present();
  }

  protected override query() {
    const { main, type } = this.page.wanted;
    return main === FuwenSkillPanel.FUWEN ? Msg.CG_FUWEN_RARE_SKILL_QUERY(type) : Msg.CG_ZHANFA_SKILL_VIEW(type);
  }
  GC_FUWEN_RARE_SKILL_QUERY({ rare, skills }: ReceivedFields['GC_FUWEN_RARE_SKILL_QUERY']) {
    this.learn(FuwenSkillPanel.FUWEN, rare, skills.toSorted(rareFirst).map(ofRunes));
  }
  GC_ZHANFA_SKILL_VIEW({ type, skills }: ReceivedFields['GC_ZHANFA_SKILL_VIEW']) {
    this.learn(FuwenSkillPanel.ZHANFA, type, skills.toSorted((a, b) => a.skill.id - b.skill.id).map(ofTactics));
  }
  private learn(main: Kind, type: number, skills: readonly Entry[]) {
    const { wanted } = this.page;
    if (main !== wanted?.main || type !== wanted.type) return;
    this.skills = skills;
    this.answered();
  }

  protected override onFirst() {
    const { btnTab } = this.ui;
    this.press(btnTab, () => this.show(this.page.shown.main, btnTab.selected + 1));
  }

  override onShow() {
    const { txtTitle, btnTab, list } = this.ui;
    const { main, type } = this.page.shown;
    const hasSuper = SystemOpen.isOpen(System.RUNE_REFINING, false) && !isPanelClosed(Panel.RUNE_REFINING);
    txtTitle.text = main === FuwenSkillPanel.FUWEN ? '兵符技能' : '技能预览';
    fitTabs(btnTab, (tab) => tab + 1 < FuwenSkillPanel.SUPER || hasSuper);
    btnTab.selected = type - 1;
    list.toTop();
    list.show(this.skills, ({ skill, txtName }, { name, show }) => {
      show(skill);
      skill.setLv(0);
      txtName.text = name;
    });
  }
}

const rareFirst = (a: FuwenSkillInfo, b: FuwenSkillInfo) => b.isRare - a.isRare || a.skillID - b.skillID;
const ofRunes = (skill: FuwenSkillInfo): Entry => ({
  name: skill.skillName,
  show: (cell) => cell.setSource(skill),
});
const ofTactics = ({ skill, special, rare }: ZhanfaSkillViewInfo): Entry => ({
  name: skill.name,
  show(cell) {
    cell.setSource(skill);
    cell.setZhanfaVis(special === 1);
    cell.showIsRare(rare !== 0);
  },
});
