import { SoundManager } from '../../../base/SoundManager';
import { Attr } from '../../../data/Attr';
import { ItemConst } from '../../../data/ItemConst';
import { after } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { HeroWatch } from '../../../gamekit/bags/HeroWatch';
import type { DataHero } from '../../../gamekit/cells/GridData';
import type { HeroDynamicInfo } from '../../../net/records';
import { gain, lack } from '../../../uikit/kit/colours';
import { getJobStr } from '../../../uikit/names';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { attributePicture } from '../../../uikit/pictures';
import { centerRow } from '../../../uikit/places';
import { awaitServer, unlockOf } from '../../../uikit/waiting';
import { HeroAttrInfoDialog } from '../tips/HeroAttrInfoDialog';
import { HeroTrainPanelScene } from './HeroTrainPanel.scene';
import { HeroUpgradePanel } from './HeroUpgradePanel';
import { canPay, Next, nextFor } from './trainingState';

/** From an answer to the next request while the button is held. */
const AGAIN = 240;
const SWELL = 300;
const SKILL_GAP = 39;
const SKILLS_MIDDLE = 724;
/** Mages and priests fight with magic. */
const MAGIC: readonly number[] = [2, 5];
const grade = (name: string) => `heroSystem/frame_jinjie${name}.png`;

/** Levels and grades: a tap gives a level, holding the button one after another. */
export class HeroTrainPanel extends BasePanel<typeof HeroTrainPanelScene> {
  static get instance() {
    return only(HeroTrainPanel);
  }
  readonly scene = HeroTrainPanelScene;
  /** While the button is held: whom the levels are for. */
  private held?: DataHero;
  /** One level is asked for at a time. */
  private readonly levelling = {};
  private isAsked = false;

  protected override onFirst() {
    const { ui } = this;
    ui.btnUp.on('press', this, () => {
      this.held = HeroWatch.hero;
      this.levelUp();
    });
    for (const end of ['release', 'leave'] as const) {
      ui.btnUp.on(end, this, () => {
        this.held = undefined;
      });
    }
    this.press('btnJie', () => {
      if (HeroWatch.hero) HeroUpgradePanel.instance.show(HeroWatch.hero);
    });
    this.press('btnInfo', () => {
      if (HeroWatch.now) HeroAttrInfoDialog.instance.show(HeroWatch.now);
    });
  }

  override onShow() {
    const { ui } = this;
    const { hero, now } = HeroWatch;
    if (!hero) return;
    if (this.held !== hero) this.held = undefined;
    this.showJob(hero);
    ui.boxLv.txtLv.rawText = (now ?? hero).lv;
    ui.boxLv.txtMaxLv.rawText = now ? `/${now.maxLv}` : '';
    ui.pinjie.setSkins(grade(hero.isGongMing ? '1' : ''), grade('di'));
    ui.pinjie.setMaxCount(hero.maxQuality);
    ui.pinjie.setCount((now ?? hero).quality);
    this.showSkills(now);
    this.showAttributes(now);
    this.showNext(hero, now);
  }

  protected override onHide() {
    this.held = undefined;
  }

  private showJob({ job }: DataHero) {
    const { imgJob, txtJob, txtKind } = this.ui;
    const isMagic = MAGIC.includes(job);
    imgJob.skin = `res/image/com/grid/icon_zhiye${job}.png`;
    txtJob.rawText = getJobStr(job);
    txtKind.text = isMagic ? '（魔法）' : '（物理）';
    txtKind.color = isMagic ? gain : lack;
  }

  /** The great skill, and the first three of those that come with the grades. */
  private showSkills(now?: HeroDynamicInfo) {
    const { skill1, skill2, skill3, skill4 } = this.ui;
    const skills = now ? [now.skillID, ...now.beSkill] : [];
    const cells = [skill1, skill2, skill3, skill4];
    cells.forEach((cell, i) => {
      cell.visible = i in skills;
      if (!cell.visible) return;
      cell.setSource(skills[i]);
      cell.setName(skills[i].name, '#4a2f22');
      if (i && now) cell.unLock = now.quality;
    });
    centerRow(cells, SKILLS_MIDDLE, SKILL_GAP);
  }

  private showAttributes(now?: HeroDynamicInfo) {
    const { attr1, attr2, attr3, attr4 } = this.ui;
    const keys = [Attr.ATK, Attr.DEF, Attr.HP, Attr.SPEED];
    [attr1, attr2, attr3, attr4].forEach(({ icon, value }, i) => {
      icon.skin = attributePicture(keys[i]);
      value.rawText = now ? Math.round(now.attrs.find(({ key }) => key === keys[i])?.value ?? 0) : '';
    });
  }

  private showNext({ maxQuality }: DataHero, now?: HeroDynamicInfo) {
    const { boxLv, boxCost, txtFull, btnUp, btnJie, redUp, redJie } = this.ui;
    const next = now && nextFor(now, maxQuality);
    boxCost.visible = btnUp.visible = next === Next.LEVEL;
    btnJie.visible = next === Next.GRADE;
    txtFull.visible = next === Next.GRADE || next === Next.NOTHING;
    redUp.visible = btnUp.visible && !!now && canPay(now, maxQuality);
    redJie.visible = btnJie.visible && !!now && canPay(now, maxQuality);
    if (!now) return;
    if (next === Next.NOTHING) {
      boxLv.txtLv.rawText = now.maxLv;
      boxLv.txtMaxLv.rawText = '';
    }
    boxLv.txtMaxLv.x = boxLv.txtLv.textWidth + 4;
    btnUp.label = now.upLv > 1 ? Lang.getLangArg('升{1}级', [now.upLv]) : '升级';
    boxCost.soul.setCost(ItemConst.ITEM_YINGHUN, now.upLvSoul);
    boxCost.gold.setCost(ItemConst.ITEM_GOLD, now.upLvJinbi);
    centerRow([boxCost.soul, boxCost.gold], boxCost.width, 40);
  }

  // Levels

  private levelUp() {
    const { hero } = HeroWatch;
    if (!hero || this.isAsked || !Msg.CG_HERO_LEVEL_UP(hero.id, hero.index)) return;
    this.isAsked = true;
    awaitServer(this.levelling, this.levelling, (isAnswered) => {
      this.isAsked = false;
      if (!isAnswered) this.held = undefined;
    });
  }

  GC_HERO_LEVEL_UP({ heroIndex }: ReceivedFields['GC_HERO_LEVEL_UP']) {
    unlockOf(this.levelling);
    if (!this.inStage() || heroIndex !== HeroWatch.herIndex) return;
    SoundManager.playUISound('heroUp');
    const { boxLv, btnUp } = this.ui;
    boxLv.swell = 1;
    tween(this.shown, boxLv, { swell: 1.2 }, SWELL, {
      ease: 'quintIn',
      done: () => tween(this.shown, boxLv, { swell: 1 }, SWELL, { ease: 'quintIn' }),
    });
    after(this.shown, 'level', AGAIN, () => {
      // Whoever is led to the button by hand learns about single levels.
      const isLifted = btnUp.parent !== this.ui;
      if (this.held && this.held === HeroWatch.hero && !isLifted && btnUp.visible) this.levelUp();
    });
  }
}
