import { SoundManager } from '../../../base/SoundManager';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { changesOf, riseText } from '../../../gamekit/growth/gains';
import { showNeededItems } from '../../../gamekit/growth/neededItems';
import { attributeGrowth, showGrowth } from '../../../gamekit/growth/showGrowth';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { Question } from '../../../uikit/Question';
import { setDot } from '../../../uikit/rewards';
import { showConstellation } from './showConstellation';
import { WuHunLvUpPanelScene } from './WuHunLvUpPanel.scene';
import { WuHunTip } from './WuHunTip';
import { canRefine, WarSouls } from './warSouls';

type Told = ReceivedFields['GC_WUHUN_LV_QUERY'];

/** How the level stands: it can rise, waits for the next star, or is at its end. */
const Level = { CAN_RISE: 1, WAITS: 2 } as const;
const MOST_ATTRIBUTES = 2;
const REFINED = 10457;

/** Refines a whole war soul, level by level. */
export class WuHunLvUpPanel extends BasePanel<typeof WuHunLvUpPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = WuHunLvUpPanelScene;
  private readonly hero = this.subject<DataHero>();
  private told!: Told;
  /** The answer does not say whose soul it is. */
  private readonly question = new Question(({ index }: DataHero) => Msg.CG_WUHUN_LV_QUERY(index));

  show(hero: DataHero) {
    this.hero.wanted = hero;
    this.present();
  }
  protected override query() {
    return this.question.ask(this.hero.wanted);
  }

  GC_WUHUN_LV_QUERY(told: Told) {
    const { wanted, shown } = this.hero;
    if (!wanted || this.question.answered() !== wanted) return;
    const isSame = this.inStage() && wanted === shown;
    const gains = isSame ? changesOf(this.told.attrs, told.attrs) : [];
    this.told = told;
    this.answered();
    if (gains.length) riseText(this.ui.gains, gains);
  }

  GC_WUHUN_LV_UP({ heroIndex }: ReceivedFields['GC_WUHUN_LV_UP']) {
    if (!this.inStage() || heroIndex !== this.hero.shown.index) return;
    this.refresh();
    SoundManager.playUISound('heroUp');
    const { box } = this.ui;
    playMagicOnce(box, box.width / 2, box.height / 3, REFINED);
  }
  GC_WUHUN_JUEXING_UP() {
    this.refresh();
  }

  protected override onFirst() {
    this.ui.stars.nodes.forEach((node, i) => {
      this.press(node, () => {
        const soul = WarSouls.of(this.hero.shown);
        if (soul) WuHunTip.instance.show(soul, soul.stars[i]);
      });
    });
    this.ask('btnUp', () => Msg.CG_WUHUN_LV_UP(this.hero.shown.index));
  }

  override onShow() {
    const { ui, told } = this;
    const { lv, maxLv, attrs, nextAttrs, status, costs } = told;
    const soul = WarSouls.of(this.hero.shown);
    if (soul) {
      ui.bg.skin = `wuhun/image_wuhunbg${soul.look}.jpg`;
      showConstellation(ui.stars, soul);
    }
    const canRise = status === Level.CAN_RISE;
    const isCapped = lv >= maxLv;
    const levels = isCapped
      ? { now: Lang.getLang(status === Level.WAITS ? '当前已满级' : '已满级') }
      : { now: lv, next: lv + 1 };
    ui.txtLv.rawText = `Lv.${lv}`;
    showGrowth(ui.growth, [
      { name: '等级：', icon: 'common/icon_exp.png', ...levels },
      ...attributeGrowth(attrs, isCapped ? [] : nextAttrs).slice(0, MOST_ATTRIBUTES),
    ]);
    ui.boxCost.visible = ui.btnUp.visible = canRise;
    ui.txtFull.visible = !canRise;
    ui.txtFull.text = status === Level.WAITS ? '觉醒下一颗武魂可提升等级上限' : '已升至最高等级，人力终有穷时';
    const [material, money] = costs;
    showNeededItems([ui.slot1], material ? [material] : []);
    ui.money.visible = !!money;
    if (money) ui.money.setCost(money.id, money.cnt);
    setDot(ui.btnUp, !!soul && canRefine(soul));
  }
}
