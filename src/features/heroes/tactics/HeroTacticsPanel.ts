import { Help } from '../../../data/Help';
import { HeroWatch } from '../../../gamekit/bags/HeroWatch';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { BasePanel, Lang, only, Panel, PanelManager, type ZhanfaInfo } from '../../../uikit/panel';
import { centerRow } from '../../../uikit/places';
import { FuwenSkillPanel } from '../../runes/skills/FuwenSkillPanel';
import { HeroTacticsPanelScene } from './HeroTacticsPanel.scene';
import { LOCKED, Tactics, TouchedSlot } from './tactics';

const READY = '#a8f59a';
const CLOSED = '#e6dccb';

/** The tactics of the hero in the hero window: up to three. */
export class HeroTacticsPanel extends BasePanel<typeof HeroTacticsPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroTacticsPanelScene;

  protected override onFirst() {
    this.ui.slots.forEach((slot, i) => {
      slot.skill.isTip = false;
      this.press(slot, () => TouchedSlot.ask({ heroIndex: HeroWatch.herIndex, pos: i + 1 }));
    });
    this.press('btnView', () => FuwenSkillPanel.instance.show(FuwenSkillPanel.ZHANFA));
    this.press('btnShop', () => PanelManager.open(Panel.TACTICS_SHOP));
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.TACTICS));
  }

  override onShow() {
    const { slots, width } = this.ui;
    const { hero } = HeroWatch;
    const told = Tactics.of(hero)?.slots;
    slots.forEach((view, i) => {
      const slot = told?.[i];
      // The last one is not even talked of before the hero is near it.
      const isFar = i === 2 && slot?.status === LOCKED && hero!.star < slot.star;
      view.visible = !!slot && !isFar;
      if (slot) showSlot(view, slot, hero!);
    });
    centerRow(slots, width, 22);
  }
}

type SlotView = HeroTacticsPanel['ui']['slots'][number];

function showSlot(
  { skill, plus, lock, txtName }: SlotView,
  { status, star, skill: [tactic] }: ZhanfaInfo,
  hero: DataHero,
) {
  const isLocked = status === LOCKED;
  const isReady = hero.star >= star;
  lock.visible = isLocked;
  plus.visible = !isLocked && !tactic;
  skill.visible = !isLocked && !!tactic;
  if (tactic) skill.setSource(tactic);
  if (isLocked) txtName.rawText = isReady ? Lang.getLang('可解锁') : Lang.getLangArg('{1}星解锁', [star]);
  else txtName.text = tactic?.name ?? '可领悟';
  txtName.color = isLocked && !isReady ? CLOSED : tactic ? '#fff6dc' : READY;
}
