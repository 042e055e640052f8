import { SoundManager } from '../../../base/SoundManager';
import { Help } from '../../../data/Help';
import type { Node } from '../../../engine/Node';
import { tween } from '../../../engine/tweens';
import { HeroWatch } from '../../../gamekit/bags/HeroWatch';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { riseText } from '../../../gamekit/growth/gains';
import { MaterialSlots } from '../../../gamekit/growth/MaterialSlots';
import { Materials } from '../../../gamekit/growth/materialRules';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { BasePanel, Lang, Msg, only, type ReceivedFields, type WuhunJuexingInfo } from '../../../uikit/panel';
import { centerRow } from '../../../uikit/places';
import { setDot } from '../../../uikit/rewards';
import { HeroWuHunPanelScene } from './HeroWuHunPanel.scene';
import { showConstellation, wuhunPicture } from './showConstellation';
import { explainSkill, showStarLines, showStarSkill, skillOf } from './showStarLines';
import { SKY } from './sizes';
import { WuHunJinJieSuccess } from './WuHunJinJieSuccess';
import { WuHunLvUpPanel } from './WuHunLvUpPanel';
import { canAwaken, canRefine, firstOpen, Star, type WarSoul, WarSouls } from './warSouls';

const FULL_LEVEL = 5;
const BREATH = 1300;

/** The war soul of the hero in the hero window: a constellation whose stars awaken one after the other. */
export class HeroWuHunPanel extends BasePanel<typeof HeroWuHunPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroWuHunPanelScene;
  /** The star that the player looks at; without one, it is the one to go on with. */
  private chosen?: { hero: DataHero; star: number };
  private readonly materials = new MaterialSlots(Materials.WAR_SOUL, () => this.ui.slots);

  protected override onFirst() {
    const { ui } = this;
    ui.stars.nodes.forEach((node, i) => {
      this.press(node, () => this.touch(i));
    });
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.WAR_SOULS));
    this.press('btnRefine', () => HeroWatch.hero && WuHunLvUpPanel.instance.show(HeroWatch.hero));
    this.ask('btnUnlock', () => !!HeroWatch.hero && Msg.CG_WUHUN_UNLOCK(HeroWatch.hero.index));
    this.ask('btnAwaken', () => {
      const { soul, materials } = this;
      const star = soul && this.starOf(soul);
      return !!star && Msg.CG_WUHUN_JUEXING_UP(HeroWatch.herIndex, star.id, materials.ids, materials.indexes);
    });
  }

  protected override onAppear() {
    // The chosen star breathes.
    for (const { glow } of this.ui.stars.nodes) {
      glow.alpha = 1;
      tween<Node>(this.shown, glow, { alpha: 0.45 }, BREATH, { times: Number.POSITIVE_INFINITY, back: true });
    }
  }

  private get soul() {
    return WarSouls.of(HeroWatch.hero);
  }
  private starOf(soul: WarSoul) {
    const { chosen } = this;
    const star = chosen?.hero === HeroWatch.hero && soul.stars.find(({ id }) => id === chosen?.star);
    return star || firstOpen(soul);
  }

  private touch(place: number) {
    const { soul } = this;
    const star = soul?.stars[place];
    if (!soul || !star) return;
    if (star === this.starOf(soul)) explainSkill(star);
    this.chosen = { hero: HeroWatch.hero!, star: star.id };
    this.refresh();
  }

  override onShow() {
    const { ui, soul } = this;
    const star = soul && this.starOf(soul);
    const isOpen = !!soul?.isUnlocked;
    ui.boxOpen.visible = ui.stars.visible = ui.boxName.visible = ui.btnRefine.visible = isOpen;
    ui.boxLocked.visible = !!soul && !isOpen;
    if (!soul || !star) return;
    // On tall screens the stars keep to the middle of the sky.
    ui.stars.bottom = ui.effects.bottom = SKY + Math.max(0, (ui.height - SKY - ui.stars.height) / 2);
    ui.bg.skin = `wuhun/image_wuhunbg${soul.look}.jpg`;
    ui.emblem.skin = wuhunPicture(`icon_wuhun${soul.look}`);
    ui.txtName.text = soul.name;
    ui.btnRefine.dot.visible = canRefine(soul);
    setDot(ui.btnAwaken, canAwaken(soul));
    showConstellation(ui.stars, soul, star.id);
    showStarLines(ui.lines, star);
    showStarSkill(ui.txtSkill, soul.name, star, star === soul.stars.at(-1));
    this.showNext(star);
  }

  private showNext({ status, star, upNeed }: WuhunJuexingInfo) {
    const { ui } = this;
    const isCurrent = status === Star.CURRENT;
    ui.txtStatus.visible = !isCurrent;
    if (status === Star.FULL) ui.txtStatus.text = '当前武魂已达满级';
    else if (status === Star.WAITING) ui.txtStatus.text = '需将前置武魂升至满级';
    else ui.txtStatus.rawText = Lang.getLangArg('武将星级达{1}星可继续觉醒武魂', [star]);
    ui.boxAwaken.visible = isCurrent && upNeed.heros.length + upNeed.items.length > 0;
    this.materials.show(upNeed.heros, HeroWatch.hero, upNeed.items);
    centerRow(ui.slots, ui.needs.width, 0);
  }

  // What the server tells. The store has heard it before.

  GC_WUHUN_JUEXING_UP({ heroIndex, stage }: ReceivedFields['GC_WUHUN_JUEXING_UP']) {
    const { soul, ui } = this;
    if (!this.inStage() || heroIndex !== HeroWatch.herIndex || !soul) return;
    const gained = stage.list[stage.lv - 1];
    const node = ui.stars.nodes[soul.stars.findIndex(({ id }) => id === stage.id)];
    const skill = skillOf(stage);
    if (stage.status === Star.FULL) this.chosen = undefined;
    this.refresh();
    SoundManager.playUISound('heroUp');
    playMagicOnce(ui.effects, 360, 300, 'whjihuobg', { action: `animation${soul.look}` });
    if (node) playMagicOnce(node, node.width / 2, node.height / 2, 'whjihuo');
    if (gained?.value) riseText(ui.gains, [gained]);
    if (stage.lv === FULL_LEVEL && skill) WuHunJinJieSuccess.instance.show(skill);
  }

  GC_WUHUN_UNLOCK({ heroIndex }: ReceivedFields['GC_WUHUN_UNLOCK']) {
    if (!this.inStage() || heroIndex !== HeroWatch.herIndex) return;
    this.refresh();
    SoundManager.playUISound('breakout');
    playMagicOnce(this.ui.effects, 360, 300, 'whjihuo2');
  }
}
