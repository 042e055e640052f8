import { Help } from '../../../data/Help';
import { HeroGear } from '../../../gamekit/bags/HeroGear';
import { HeroWatch } from '../../../gamekit/bags/HeroWatch';
import { RuneBag } from '../../../gamekit/bags/RuneBag';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { showEmptySlot, showOpenSlot } from '../../../gamekit/cells/gearSlots';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { setShake } from '../../../uikit/motion';
import { BasePanel, Msg, only, Panel, PanelManager } from '../../../uikit/panel';
import { setDot } from '../../../uikit/rewards';
import { canActivate, couldFill, RuneSlots, SLOTS, SlotState, slotState } from '../RuneSlots';
import { wornRune } from '../runePlace';
import { showRuneLines, showRuneSkills } from '../showRuneParts';
import { FuwenSkillPanel } from '../skills/FuwenSkillPanel';
import { FuWenPanel } from '../window/FuWenPanel';
import { HeroFuWenPanelScene } from './HeroFuWenPanel.scene';

const BESIDE_LINES = 12;
const LOCKS = ['100级解锁', '7星解锁'];
const CONDITIONS = ['武将达到100级\n解锁兵符', '武将达到七星\n解锁兵符'];

/** The hero's two slots for runes, in the hero window. */
export class HeroFuWenPanel extends BasePanel<typeof HeroFuWenPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroFuWenPanelScene;

  protected override onFirst() {
    for (const slot of SLOTS) this.ui.runes[slot - 1].cell.setClick(() => this.touch(slot));
    this.press('btnYangcheng', () => {
      const { hero } = HeroWatch;
      const worn = hero && SLOTS.find((slot) => wornRune(hero, slot));
      if (worn) this.touch(worn);
    });
    this.ask('btnPut', () => {
      const { hero } = HeroWatch;
      return !!hero && Msg.CG_FUWEN_PUTON_QUICK(hero.id, hero.index);
    });
    this.press('btnSkillPre', () => FuwenSkillPanel.instance.show(FuwenSkillPanel.FUWEN));
    this.press('btnMix', () => PanelManager.open(Panel.RUNE_SYNTHESIS));
    this.press('btnRule', () => CommonHelpPanel.instance.show(Help.RUNES));
  }

  override onShow() {
    const { btnPut, btnYangcheng } = this.ui;
    const { hero } = HeroWatch;
    if (!hero) return;
    for (const slot of SLOTS) this.showSlot(hero, slot);
    const states = SLOTS.map((slot) => slotState(hero, slot));
    btnYangcheng.visible = states.includes(SlotState.FULL);
    btnPut.visible = !btnYangcheng.visible;
    setDot(btnPut, states.includes(SlotState.EMPTY) && RuneBag.datas.size > 0);
  }

  private showSlot(hero: DataHero, slot: number) {
    const { cell, txtLock, txtHint, boxRune, width } = this.ui.runes[slot - 1];
    const rune = wornRune(hero, slot);
    const state = slotState(hero, slot);
    // Nothing is known of him yet.
    const isKnown = !!HeroGear.of(hero);
    if (rune) {
      cell.setData(rune);
      cell.setTopText(`+${rune.lv}`);
    } else if (state === SlotState.EMPTY) showOpenSlot(cell);
    else showEmptySlot(cell, 0, true);
    setShake(cell, isKnown && state === SlotState.OPEN);
    cell.showRedPoint(canActivate(hero, slot));
    cell.showBetter(couldFill(hero, slot));
    // An empty slot stands in the middle.
    cell.x = rune ? BESIDE_LINES : (width - cell.width * cell.scaleX) / 2;
    txtLock.visible = state === SlotState.CLOSED;
    txtLock.text = LOCKS[slot - 1];
    txtHint.visible = isKnown && !rune;
    txtHint.text = [CONDITIONS[slot - 1], '点击图标\n激活兵符', '点击图标\n选择携带兵符'][state] ?? '';
    boxRune.visible = !!rune;
    showRuneLines(boxRune.attributes, rune?.attrs ?? []);
    showRuneSkills(boxRune.skills, rune?.skills ?? []);
  }

  private touch(slot: number) {
    const { hero } = HeroWatch;
    const rune = hero && wornRune(hero, slot);
    if (rune) FuWenPanel.instance.show(rune, [], slot);
    else if (hero && HeroGear.of(hero)) RuneSlots.touchEmpty(hero, slot);
  }
}
