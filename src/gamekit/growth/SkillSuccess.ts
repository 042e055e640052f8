/*
 * Presents a skill that was just gained until the player taps it away. show keeps the skill and
 * presents the panel, onShow fills the card and plays the sound, and onAppear turns the rays and
 * bursts the skill into view.
 */
import { SoundManager } from '../../base/SoundManager';
import { turnForever } from '../../uikit/motion';
import { BasePanel, type SkillInfo } from '../../uikit/panel';
import { unveil } from './celebrate';
import { showSkillCard } from './showSkillCard';
import type { skillTriumph } from './skillTriumph';

/** Somebody has gained a skill. Its scene is a `skillTriumph`. */
export abstract class SkillSuccess extends BasePanel<ReturnType<typeof skillTriumph>> {
  protected gained!: SkillInfo;

  show(skill: SkillInfo) {
    // Kept before present, because onShow reads it from here.
    this.gained = skill;
    this.present();
  }

  protected override onFirst() {
    const { skill } = this.ui;
    this.closeOnTap();
    this.setBlackMask(0.9);
    // What it does can be read below.
    skill.isTip = false;
    this.press(skill, () => this.close());
  }

  override onShow() {
    const { ui } = this;
    showSkillCard(ui, this.gained);
    SoundManager.playUISound('breakout');
  }

  protected override onAppear() {
    turnForever(this.shown, this.ui.rays);
    unveil(this.shown, this.ui.skill);
  }
}
