import { SoundManager } from '../../../base/SoundManager';
import { celebrate, unveil } from '../../../gamekit/growth/celebrate';
import { showGrowth } from '../../../gamekit/growth/showGrowth';
import { BasePanel, type HeroDynamicInfo, only, type SkillInfo } from '../../../uikit/panel';
import { gradeGrowth } from './HeroUpgradePanel';
import { HeroUpgradeSuccessScene } from './HeroUpgradeSuccess.scene';

/** A hero has risen a grade. */
export class HeroUpgradeSuccess extends BasePanel<typeof HeroUpgradeSuccessScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroUpgradeSuccessScene;
  override showLoading = false;
  private told!: { old: HeroDynamicInfo; now: HeroDynamicInfo; skill?: SkillInfo };

  show(old: HeroDynamicInfo, now: HeroDynamicInfo, skill?: SkillInfo) {
    this.told = { old, now, skill };
    this.present();
  }

  protected override onFirst() {
    this.closeOnTap();
    this.setBlackMask(0.9);
  }

  override onShow() {
    const { ui } = this;
    const { old, now, skill } = this.told;
    SoundManager.playUISound('breakout');
    showGrowth(ui.growth, gradeGrowth(old, now));
    ui.boxSkill.visible = !!skill;
    ui.skill.visible = false;
    ui.board.height = skill ? 460 : 336;
    celebrate(this.shown, ui, ui.growth, () => {
      if (!skill) return;
      ui.skill.setSource(skill);
      ui.skill.setName(skill.name, '#fff6dc');
      unveil(this.shown, ui.skill);
    });
  }
}
