/*
 * Shows the six best heroes, the level they give and the slots that share it, and lets the player
 * fill, empty, speed up or buy slots. The full query sets the whole state; later answers change
 * one slot or the two counts and refresh. Slots are not stored as they are drawn: they are worked
 * out from the map, the counts and the present time whenever needed. What a tap does depends on
 * the kind of slot at that moment.
 */
import { SoundManager } from '../../../base/SoundManager';
import { clock } from '../../../engine/clock';
import { every, stop } from '../../../engine/timers';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import type { Grid } from '../../../gamekit/cells/Grid';
import { showEmptySlot, showOpenSlot } from '../../../gamekit/cells/gearSlots';
import type { HeroBriefInfo } from '../../../net/records';
import { ifSure } from '../../../uikit/ifSure';
import { gain } from '../../../uikit/kit/colours';
import { font } from '../../../uikit/markup';
import { turnForever } from '../../../uikit/motion';
import { BasePanel, Global, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { toClockHMS } from '../../../uikit/times';
import { ValhallaHeroSelect } from '../ValhallaHeroSelect';
import { HallTab, ValhallaMainPanel } from '../ValhallaMainPanel';
import { isOneOf, type Slot, slotsOf, type Told, toldOf } from './slots';
import { ValhallaGMPutoff } from './ValhallaGMPutoff';
import { ValhallaGongmingPanelScene } from './ValhallaGongmingPanel.scene';
import { ValhallaOpenGrid } from './ValhallaOpenGrid';

/** Heroes in slots share the level of the six best. */
export class ValhallaGongmingPanel extends BasePanel<typeof ValhallaGongmingPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ValhallaGongmingPanelScene;
  private topSix: readonly HeroBriefInfo[] = [];
  private gmLv = 0;
  private opened = 0;
  private total = 0;
  private cleanCDYuanBao = 0;
  /**
   * By the slot's own index from the server, which is also what the messages send back.
   */
  private readonly slots = new Map<number, Told>();
  /** The player wants to know what the next slot costs. */
  private isOpenAsk = false;

  protected override query() {
    return Msg.CG_VALHALLA_GONGMING_QUERY();
  }

  GC_VALHALLA_GONGMING_QUERY(told: ReceivedFields['GC_VALHALLA_GONGMING_QUERY']) {
    // Sorted into a new array, the highest level first, so the record itself stays as it came.
    this.topSix = told.topHeros.toSorted((a, b) => b.lv - a.lv);
    this.gmLv = told.lv;
    this.opened = told.openCnt;
    this.total = told.maxCnt;
    this.cleanCDYuanBao = told.cleanPrice;
    // Emptied first, or slots that the answer no longer names would remain.
    this.slots.clear();
    for (const grid of told.grids) this.slots.set(grid.index, toldOf(grid));
    this.answered();
  }

  protected override onFirst() {
    const { ui } = this;
    for (const { hero } of ui.best) hero.setScale(0.45);
    this.press('btnAdd', () => this.unlock());
  }

  protected override onAppear() {
    turnForever(this.shown, this.ui.rays, 60_000);
  }

  override onShow() {
    const { ui, topSix, gmLv, opened, total } = this;
    ui.txtLv.rawText = `Lv.${gmLv}`;
    ui.txtCount.rawText = `${opened}/${total}`;
    ui.btnAdd.visible = opened < total;
    ui.best.forEach(({ hero, lv }, i) => {
      const one = topSix[i];
      // With fewer than six heroes the remaining stands stay empty.
      hero.visible = lv.visible = !!one;
      if (!one) return;
      // A body of 0 falls back to the hero's id.
      hero.body = one.body || one.id;
      lv.label = `Lv.${one.lv}`;
    });
    this.showSlots();
  }

  /**
   * Worked out anew at each reading, because the clock alone can end a cooling.
   */
  private get all() {
    return slotsOf(this.slots, this.opened, this.total, clock.now);
  }
  private showSlots() {
    const { list } = this.ui;
    const slots = this.all;
    const canOpen = ValhallaMainPanel.instance.hasNews(HallTab.GONGMING);
    list.show(slots, ({ cell, label }, slot, i) => {
      label.text = this.show(cell, slot, canOpen);
      cell.setClick(() => this.touch(i));
    });
    const isCooling = slots.some(({ kind }) => kind === 'cooling');
    // As long as one slot cools, the list is drawn again each second. This moves the countdown and
    // lets the slot change its kind without an answer from the server; the first drawing without a
    // cooling slot stops the timer.
    if (isCooling) every(this.shown, 'cooling', 1000, () => this.showSlots());
    else stop(this.shown, 'cooling');
  }

  /** Fills a cell, and says what stands below it. */
  private show(cell: Grid, slot: Slot, canOpen: boolean): string {
    cell.showRedPoint(slot.kind === 'free' || (slot.kind === 'next' && canOpen));
    // Shake and centre text are set for some kinds only, so both are cleared first in case the
    // cell showed another kind before.
    cell.setLockShake(false);
    cell.setCenterText('');
    switch (slot.kind) {
      case 'hero':
        cell.setItemData(slot.hero);
        // A hero whose level differs from the shared one gets the note.
        return slot.hero.lv === this.gmLv ? '' : '最高等级';
      case 'free':
        showOpenSlot(cell);
        return '';
      case 'cooling':
        showEmptySlot(cell, 0, true);
        cell.setCenterText('冷却中');
        // Milliseconds become seconds: 90,000 left are given on as 90.
        return toClockHMS((slot.until - clock.now) / 1000);
      default:
        showEmptySlot(cell, 0, true);
        cell.setLockShake(slot.kind === 'next' && canOpen);
        return '';
    }
  }

  /** From 0. */
  touch(i: number) {
    SoundManager.playUISound('click');
    // It may have cooled down by now.
    const slot = this.all[i];
    switch (slot.kind) {
      case 'hero':
        ValhallaGMPutoff.instance.show(slot.told, slot.hero);
        break;
      case 'cooling': {
        // The currency has another name in one edition, so the question is chosen before the price
        // is filled in.
        const question = Global.isFlindor() ? '是否花费{1}钻石清除冷却时间？' : '是否花费{1}元宝清除冷却时间？';
        ifSure([Lang.fill(question, [font(this.cleanCDYuanBao, gain, 26)])], () =>
          Msg.CG_VALHALLA_GONGMING_CLEAN_CD(slot.index),
        );
        break;
      }
      case 'free':
        this.choose(slot.index);
        break;
      default:
        this.unlock();
    }
  }

  private unlock() {
    // Remembers whether the question went out; the price dialog waits for its answer.
    this.isOpenAsk = Msg.CG_VALHALLA_GONGMING_UNLOCK_QUERY();
  }

  private choose(index: number) {
    // Slots without a hero fall away: a hero, an empty slot and another hero give a list of two.
    const bound = [...this.slots.values()].flatMap(({ hero }) => hero ?? []);
    const taken = [...this.topSix, ...bound];
    // Neither the six best nor heroes already in a slot can be chosen.
    const heroes = HeroBag.getActiveHeros().filter((hero) => !isOneOf(taken, hero));
    ValhallaHeroSelect.instance.show({ title: '选择需要共享等级的武将', heroes }, (hero) =>
      Msg.CG_VALHALLA_GONGMING_PUTON_HERO(hero.id, hero.index, index),
    );
  }

  // What has become of a slot

  private changed(grid: ReceivedFields['GC_VALHALLA_GONGMING_CLEAN_CD']['grid']) {
    // Replaces just this slot; the others, the shared level and the six best stay as the last
    // query told them.
    this.slots.set(grid.index, toldOf(grid));
    this.refresh();
  }

  GC_VALHALLA_GONGMING_UNLOCK_QUERY({ cost, price }: ReceivedFields['GC_VALHALLA_GONGMING_UNLOCK_QUERY']) {
    // The price is shown only if the player asked and is still here. The mark is cleared either
    // way, so a later answer that nobody asked for opens nothing.
    if (this.isOpenAsk && this.inStage()) ValhallaOpenGrid.instance.show(cost, price);
    this.isOpenAsk = false;
  }
  GC_VALHALLA_GONGMING_UNLOCK_DO({ openCnt, maxCnt }: ReceivedFields['GC_VALHALLA_GONGMING_UNLOCK_DO']) {
    // Both counts are set before the refresh, since the number of slots and the add button depend
    // on them.
    this.opened = openCnt;
    this.total = maxCnt;
    ValhallaOpenGrid.instance.close();
    this.refresh();
  }
  GC_VALHALLA_GONGMING_PUTON_HERO({ grid }: ReceivedFields['GC_VALHALLA_GONGMING_PUTON_HERO']) {
    ValhallaHeroSelect.instance.close();
    this.changed(grid);
  }
  GC_VALHALLA_GONGMING_PUTOFF_HERO({ grid }: ReceivedFields['GC_VALHALLA_GONGMING_PUTOFF_HERO']) {
    ValhallaGMPutoff.instance.close();
    // The toast is only for a player who still sees the panel, but the slot is updated in any
    // case.
    if (this.inStage()) Toast.show('卸除成功');
    this.changed(grid);
  }
  GC_VALHALLA_GONGMING_CLEAN_CD({ grid }: ReceivedFields['GC_VALHALLA_GONGMING_CLEAN_CD']) {
    this.changed(grid);
  }
}
