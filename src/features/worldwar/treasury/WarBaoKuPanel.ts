/*
 * Shows the treasures of one vault and plays the draw. The button asks the server; its answer is
 * written into `told` at once, while a light steps along the path from `pathTo`. When the path is
 * used up the draw is told so, and its `show` puts out the light, redraws the slots and opens the
 * reward.
 */
import { SoundManager } from '../../../base/SoundManager';
import type { Node } from '../../../engine/Node';
import { every } from '../../../engine/timers';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { LuckyDraw } from '../../../gamekit/draws/LuckyDraw';
import { gain } from '../../../uikit/kit/colours';
import { font } from '../../../uikit/markup';
import { BasePanel, type ItemInfo, Lang, Msg, only, type ReceivedFields, set } from '../../../uikit/panel';
import { WorldWarData } from '../WorldWarData';
import { pathTo } from './lights';
import { placeOf } from './places';
import { WarBaoKuPanelScene } from './WarBaoKuPanel.scene';

/**
 * The pause between two slots: six untouched slots with the last one won make twelve steps.
 */
const STEP = 200;
const LIFTED = 1.12;

/** Six treasures. A light runs over them and stops at what the player has drawn. */
export class WarBaoKuPanel extends BasePanel<typeof WarBaoKuPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = WarBaoKuPanelScene;
  private told!: ReceivedFields['GC_WORLDWAR_BUILD_BAOKU'];
  private readonly draw = new LuckyDraw<{ items: readonly ItemInfo[] }>(this, {
    pause: 0,
    show: ({ items }) => {
      this.light();
      this.refresh();
      RewardCommonPanel.instance.show(items);
    },
  });

  GC_WORLDWAR_BUILD_BAOKU(told: ReceivedFields['GC_WORLDWAR_BUILD_BAOKU']) {
    const isVisited = WorldWarData.isVisited(told.buildId);
    if (!isVisited && told.buildId !== this.told?.buildId) return;
    this.told = told;
    if (isVisited) this.present();
  }

  GC_WORLDWAR_BAOKU_GET({ buildId, index, items, leftCnt }: ReceivedFields['GC_WORLDWAR_BAOKU_GET']) {
    // The drawn items are still shown when another vault, or none, is held, but no light runs and
    // `told` stays as it is.
    if (buildId !== this.told?.buildId) {
      this.draw.begin({ items });
      return;
    }
    const { items: slots } = this.told;
    // Must come before the slot is marked below, as `pathTo` leaves out taken slots. With 2 and 5
    // taken and 4 won, marking first would end the path at 3.
    const path = pathTo(slots, index);
    this.told.leftCnt = leftCnt;
    if (slots[index - 1]) slots[index - 1].isGet = 1;
    this.draw.begin({ items }, () => this.run(path));
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.told;
  }

  protected override onFirst() {
    this.ui.txtDesc.text = Lang.getLangArg('每位玩家有{1}保底抽奖机会', [font(Lang.getLang('3次'), gain, 24)]);
    this.press('btnGo', () => this.draw.ask(() => Msg.CG_WORLDWAR_BAOKU_GET(this.told.buildId)));
  }

  private run(path: number[]) {
    const step = () => {
      const slot = path.shift();
      // Slots count from 1, so a missing value can serve as the end of the path. An empty path
      // ends at once.
      if (slot) this.light(slot);
      else this.draw.reach();
    };
    every(this.draw.turning, 'light', STEP, step);
    // Lights the first slot right away instead of leaving it to the timer.
    step();
  }

  /** A slot, from 1 on, or none. */
  private light(slot = 0) {
    if (!this.inStage()) return;
    const { light, slots } = this.ui;
    light.visible = slot > 0;
    slots.forEach((one, i) => {
      // With slot 0 no index matches, so all slots go back to their usual size.
      one.swell = i === slot - 1 ? LIFTED : 1;
    });
    if (!slot) return;
    set<Node>(light, placeOf(slot - 1));
    SoundManager.playUISound('click');
  }

  protected override onAppear() {
    this.light();
  }

  override onShow() {
    const { items, leftCnt } = this.told;
    this.ui.txtCnt.text = Lang.getLangArg('剩余次数：{1}', [leftCnt]);
    // The won slot is already marked in `told`; drawing it now would give the result away before
    // the light arrives.
    if (this.draw.isSecret) return;
    this.ui.slots.forEach((slot, i) => {
      const treasure = items[i];
      // Slots beyond the end of the list are hidden.
      slot.visible = !!treasure;
      if (!treasure) return;
      const isTaken = treasure.isGet === 1;
      slot.item.setItemData(treasure.item);
      slot.item.setGray(isTaken);
      slot.di.grey = slot.taken.visible = isTaken;
    });
  }
}
