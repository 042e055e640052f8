import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Scene } from '../../engine/scene';
import type { Label } from '../../engine/text/Label';
import { every, stop } from '../../engine/timers';
import { playMagicOnce } from '../../uikit/figures/playMagic';
import { turnForever } from '../../uikit/motion';
import { BasePanel, EventBus, Lang, set } from '../../uikit/panel';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import type { Grid } from '../cells/Grid';
import { isItem, type Reward, showReward } from './reward';

export interface PopupView {
  box: Node;
  rays: Image;
  imgTitle: Image;
  txtDesc: Label;
  iconOne: Image;
  panel: ScrollViewRoll<Node & { grid: Grid }>;
  btnGuide: Node;
}

interface Layout {
  /** From one cell to the next. */
  stepX: number;
  stepY: number;
  size: number;
  itemScale: number;
  heroScale: number;
  /** Where the cells begin: a single row, and more. */
  rowY: number;
  rowsY: number;
}

const IN_ROW = 5;
const ROWS_IN_SIGHT = 4;
const BELOW_CELLS = 100;

const REVEAL_MS = 80;
const REVEAL = 10211;

export const gainedTitle = () => Lang.getPath('commonpanel/font_gongxihuode.png');

/** Rewards that have been gained: they burst open one after another. A touch anywhere closes it. */
export abstract class RewardPopup<V extends PopupView = PopupView> extends BasePanel<Scene<V>> {
  protected abstract readonly layout: Layout;
  protected datas: readonly Reward[] = [];
  protected imgTitlePath = '';
  protected desc = '';
  /** The cell that was revealed last. */
  private nowIndex = 0;

  protected fill(rewards: readonly Reward[], title: string, desc: string) {
    this.datas = [...rewards];
    this.imgTitlePath = title;
    this.desc = desc;
    this.open();
  }

  protected override onFirst() {
    this.setDialog(true, 0.9);
    this.closeOnTap();
    this.press(this.ui.btnGuide, () => {
      this.close();
      EventBus.event('nextStep');
    });
  }

  override onShow() {
    const { imgTitle, txtDesc, rays } = this.ui;
    imgTitle.skin = this.imgTitlePath;
    txtDesc.text = this.desc;
    turnForever(this.shown, rays);
    this.showCells();
  }

  private showCells() {
    const { box, panel, iconOne } = this.ui;
    const { stepX, stepY, size, rowY, rowsY } = this.layout;
    const count = this.datas.length;
    const rows = Math.min(Math.ceil(count / IN_ROW), ROWS_IN_SIGHT);
    const inFirst = Math.min(count, IN_ROW);
    panel.y = rows > 1 ? rowsY : rowY;
    panel.height = rows * stepY + 6;
    box.height = panel.y + panel.height + (panel.y - rowsY) + BELOW_CELLS;
    iconOne.visible = count === 1;
    iconOne.y = panel.y + 6 + (size - iconOne.height) / 2;
    set(panel, { cellWidth: size, cellHeight: size, spacingX: stepX - size, spacingY: stepY - size });
    panel.paddingLeft = (panel.width - inFirst * stepX + stepX - size) / 2;
    this.nowIndex = 0;
    panel.show(this.datas, (row, reward, i) => this.fillCell(row.grid, reward, i), 'top');
    this.burst(0);
    every(this.shown, 'reveal', REVEAL_MS, () => this.revealNext());
  }

  private fillCell(cell: Grid, reward: Reward, index: number) {
    const { itemScale, heroScale } = this.layout;
    showReward(cell, reward);
    cell.scale = isItem(reward) ? itemScale : heroScale;
    cell.visible = index <= this.nowIndex;
  }

  private revealNext() {
    const { panel } = this.ui;
    const next = this.nowIndex + 1;
    if (panel.rowOf(next)) {
      this.nowIndex = next;
      this.burst(next);
      return;
    }
    // The player comes to the others by scrolling; they need not wait.
    this.nowIndex = panel.items.length;
    stop(this.shown, 'reveal');
  }

  private burst(index: number) {
    const row = this.ui.panel.rowOf(index);
    if (!row) return;
    row.grid.visible = true;
    row.grid.playAni();
    playMagicOnce(row, this.layout.size / 2, this.layout.size / 2, REVEAL);
  }
}
