import { SoundManager } from '../../../base/SoundManager';
import { Attr } from '../../../data/Attr';
import type { Node } from '../../../engine/Node';
import { tween } from '../../../engine/tweens';
import { celebrate, unveil } from '../../../gamekit/growth/celebrate';
import { growthOf, showGrowth } from '../../../gamekit/growth/showGrowth';
import type { HeroBriefInfo, HeroDynamicInfo, SkillInfo } from '../../../net/records';
import { BasePanel, only, type ReceivedFields } from '../../../uikit/panel';
import { HeroStarSuccessDialogScene } from './HeroStarSuccessDialog.scene';

const EMPOWERED = 10;
/** Between the skills, when they are there. */
const ARROW = { after: 200, ms: 200 };
/** Without skills the board ends below what has grown. */
const HEIGHT = { plain: 390, withSkills: 570 };

/** A hero has got one star more. */
export class HeroStarSuccessDialog extends BasePanel<typeof HeroStarSuccessDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroStarSuccessDialogScene;
  private dataOld!: HeroDynamicInfo;
  private dataNew!: HeroDynamicInfo;
  private oldSimple!: HeroBriefInfo;
  private newSimple!: HeroBriefInfo;
  private skill: readonly SkillInfo[] = [];

  show({ oldDynamic, newDynamic, oldHero, newHero, skills }: ReceivedFields['GC_HERO_JUEXING_DO']) {
    this.dataOld = oldDynamic;
    this.dataNew = newDynamic;
    this.oldSimple = oldHero;
    this.newSimple = newHero;
    this.skill = skills;
    this.present();
  }

  protected override onFirst() {
    this.closeOnTap();
    this.setBlackMask(0.9);
  }

  /** Before and after, or the empowerment that has opened. */
  private get news() {
    const { star } = this.newSimple;
    return star > EMPOWERED ? this.skill.slice(star - EMPOWERED - 1, star - EMPOWERED) : this.skill.slice(0, 2);
  }

  override onShow() {
    const { ui, dataOld, dataNew, news } = this;
    SoundManager.playUISound('breakout');
    ui.before.setItemData(this.oldSimple);
    ui.after.setItemData(this.newSimple);
    showGrowth(ui.growth, [
      { name: '等级上限：', icon: 'common/icon_exp.png', now: dataOld.maxLv, next: dataNew.maxLv },
      growthOf('血量：', Attr.HP, dataOld.attrs, dataNew.attrs),
      growthOf('攻击力：', Attr.ATK, dataOld.attrs, dataNew.attrs),
    ]);
    const [first, second] = news;
    ui.boxSkill.visible = !!first;
    ui.board.height = first ? HEIGHT.withSkills : HEIGHT.plain;
    ui.skill1.visible = ui.skill2.visible = ui.arrow.visible = false;
    celebrate(this.shown, ui, ui.growth, () => {
      for (const [cell, skill] of [
        [ui.skill1, second && first],
        [ui.skill2, second ?? first],
      ] as const) {
        if (!skill) continue;
        cell.setSource(skill);
        cell.setName(skill.name, '#fff6dc');
        unveil(this.shown, cell);
      }
      ui.arrow.visible = !!second;
      ui.arrow.alpha = 0;
      tween<Node>(this.shown, ui.arrow, { alpha: 1 }, ARROW.ms, { delay: ARROW.after });
    });
  }
}
