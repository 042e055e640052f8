import { cityEntered } from '../../boot/cityEntry';
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Scene } from '../../engine/scene';
import { onReset } from '../../engine/store';
import type { Label } from '../../engine/text/Label';
import { after } from '../../engine/timers';
import { turnForever } from '../../uikit/motion';
import { BasePanel, Lang, set } from '../../uikit/panel';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import type { Grid } from '../cells/Grid';
import { coinsIn, fillPurse } from '../widgets/fillPurse';
import { Gains } from './Gains';
import { revealCells } from './revealCells';
import { asItem, isItem, type Reward, showReward } from './reward';
import { greatest, shineAbove } from './splendour';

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
  /** Light bursts from the title. */
  titleY: number;
}

const IN_ROW = 5;
const ROWS_IN_SIGHT = 4;
const BELOW_CELLS = 100;
/** From this rarity on, light stays behind the title. */
const RARE = 5;

export const gainedTitle = () => Lang.getPath('commonpanel/font_gongxihuode.png');

/** What a player has gained at one time. */
interface Gain {
  rewards: readonly Reward[];
  /** Path of the picture above them. */
  title: string;
  desc: string;
  /** Below them. */
  note?: string;
  callback?: () => void;
}

/** Those that have had something to show. */
const used = new Set<{ showNext(): void }>();
onReset(() => used.clear());
// What waits behind one that a battle has closed comes when the player is back.
cityEntered.add(() => {
  for (const popup of used) popup.showNext();
});

/**
 * Rewards that have been gained: they burst open one after another. A touch anywhere closes it, and brings what has been
 * gained meanwhile.
 */
export abstract class RewardPopup<V extends PopupView = PopupView> extends BasePanel<Scene<V>> {
  override showLoading = false;
  protected abstract readonly layout: Layout;
  /** From `show` until it has closed. */
  showFlag = false;
  /** Runs when it closes. */
  callback?: () => void;
  protected gain: Gain = { rewards: [], title: '', desc: '' };
  private readonly waiting: Gain[] = [];

  protected add(gain: Gain) {
    used.add(this);
    this.waiting.push({ ...gain, rewards: [...gain.rewards] });
    this.showNext();
  }

  showNext() {
    const items = this.waiting.flatMap(({ rewards }) => rewards.flatMap(asItem));
    // It shall be there in the moment when purses tell as well.
    if (items.length && Gains.isAwaited) this.fetch();
    Gains.show(this, items, () => this.openNext());
  }

  private openNext() {
    const next = this.showFlag ? undefined : this.waiting.shift();
    if (!next) return;
    this.gain = next;
    this.callback = next.callback;
    this.showFlag = true;
    this.open();
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.gain.title;
  }

  protected override onFirst() {
    this.setDialog(true, 0.9);
    this.closeOnTap();
    this.press(this.ui.btnGuide, () => this.close());
  }

  override onShow() {
    const { box, imgTitle, txtDesc, rays } = this.ui;
    const best = greatest(this.gain.rewards);
    // Also when it comes back from under another panel.
    this.showFlag = true;
    imgTitle.skin = this.gain.title;
    txtDesc.text = this.gain.desc;
    rays.visible = best >= RARE;
    turnForever(this.shown, rays);
    shineAbove(box, box.width / 2, this.layout.titleY, best);
    this.showCells();
  }

  protected override onHide(fromClose: boolean) {
    this.over(fromClose);
  }

  /** Also when it never came, because its files did not. What is money goes into the purse. */
  override close() {
    const coins = this.inStage() ? coinsIn(this.ui.panel) : [];
    super.close();
    fillPurse(coins);
    this.over(true);
  }

  private over(isClosed: boolean) {
    if (!this.showFlag) return;
    const { callback } = this;
    this.showFlag = false;
    this.callback = undefined;
    callback?.();
    if (isClosed) after(this, 'next', 1, () => this.showNext());
  }

  private showCells() {
    const { box, panel, iconOne } = this.ui;
    const { stepX, stepY, size, rowY, rowsY, itemScale, heroScale } = this.layout;
    const { rewards } = this.gain;
    const count = rewards.length;
    const rows = Math.min(Math.ceil(count / IN_ROW), ROWS_IN_SIGHT);
    panel.y = rows > 1 ? rowsY : rowY;
    panel.height = rows * stepY + 6;
    box.height = panel.y + panel.height + (panel.y - rowsY) + BELOW_CELLS;
    iconOne.visible = count === 1;
    iconOne.y = panel.y + 6 + (size - iconOne.height) / 2;
    set(panel, { cellWidth: size, cellHeight: size, spacingX: stepX - size, spacingY: stepY - size });
    revealCells(this.shown, panel, rewards, (cell, reward) => {
      showReward(cell, reward);
      cell.scale = isItem(reward) ? itemScale : heroScale;
    });
  }
}
