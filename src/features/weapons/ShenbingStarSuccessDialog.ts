import { celebrate } from '../../gamekit/growth/celebrate';
import { attributeGrowth, showGrowth } from '../../gamekit/growth/showGrowth';
import { type AttrInfo, BasePanel, only, type SkillInfo } from '../../uikit/panel';
import { ShenbingStarSuccessDialogScene } from './ShenbingStarSuccessDialog.scene';

interface Step {
  star: number;
  attrs: readonly AttrInfo[];
}

const MOST = 5;
const EDGE = 30;

/** A divine weapon has got one star more. */
export class ShenbingStarSuccessDialog extends BasePanel<typeof ShenbingStarSuccessDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShenbingStarSuccessDialogScene;
  private before!: Step;
  private now!: Step;
  private skill?: SkillInfo;

  /** With the skill that has come with it, if there is one. */
  show(before: Step, now: Step, skill?: SkillInfo) {
    this.before = before;
    this.now = now;
    this.skill = skill;
    this.present();
  }

  protected override onFirst() {
    this.closeOnTap();
    this.setBlackMask(0.9);
  }

  override onShow() {
    const { ui, before, now, skill } = this;
    ui.starBefore.setCount(before.star, true);
    ui.starNow.setCount(now.star, true);
    showGrowth(ui.growth, attributeGrowth(before.attrs, now.attrs).slice(0, MOST));
    const { boxSkill, growth, board } = ui;
    boxSkill.visible = !!skill;
    boxSkill.y = growth.y + growth.height + 12;
    board.height = skill ? boxSkill.y + boxSkill.height + EDGE : boxSkill.y + EDGE;
    if (skill) {
      boxSkill.skill.setSource(skill);
      boxSkill.txtName.text = skill.name;
      boxSkill.txtDesc.text = skill.desc;
    }
    celebrate(this.shown, ui, growth);
  }
}
