/*
 * Shows what the player owns and leads on to the board, the shop and the bag. Each showing reads
 * gold and stamina afresh, starts the music and the moving title, and a little later fetches the
 * game panel. A press on the start button only checks the stamina; the game panel takes it when it
 * is shown.
 */
import { SoundManager } from '../../../base/SoundManager';
import { after } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { BasePanel, only, Toast } from '../../../uikit/panel';
import { fallingPetals } from '../fallingPetals';
import { ThreeEliminateBagPanel } from './ThreeEliminateBagPanel';
import { ThreeEliminateData } from './ThreeEliminateData';
import { ThreeEliminateGamePanel } from './ThreeEliminateGamePanel';
import { ThreeEliminateLoginPanelScene } from './ThreeEliminateLoginPanel.scene';
import { ThreeEliminateShopPanel } from './ThreeEliminateShopPanel';
import { COST, FOLDER, Said } from './tables';

/** The player looks at the page for so long at least. */
const LOOK = 800;
/**
 * The same y as in the scene.
 */
const TITLE_Y = 130;

/** Where the game begins, and where its other pages lead back to. */
export class ThreeEliminateLoginPanel extends BasePanel<typeof ThreeEliminateLoginPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ThreeEliminateLoginPanelScene;
  /**
   * Holds the game's own folder as well, though this page shows nothing from it.
   */
  override res = [`${FOLDER}/Game`, `${FOLDER}/Public`, `cn/${FOLDER}/Login`];

  show() {
    this.open();
  }

  protected override onFirst() {
    this.setFull();
    this.press('btn_login', () => this.onClickLogin());
    this.press('btn_shop', () => ThreeEliminateShopPanel.instance.open());
    this.press('btn_add', () => ThreeEliminateShopPanel.instance.open());
    this.press('btn_bag', () => ThreeEliminateBagPanel.instance.open());
    this.ui.cost.text = `-${COST}`;
  }

  override onShow() {
    const { dp_num, sp_num, title, petals } = this.ui;
    dp_num.text = String(ThreeEliminateData.gold);
    sp_num.text = String(ThreeEliminateData.SP);
    SoundManager.playLoginMusic();
    fallingPetals(this.shown, petals);
    // There at once when the player begins.
    after(this.shown, 'ahead', LOOK, () => ThreeEliminateGamePanel.instance.fetch());
    // An earlier showing may have left the title halfway, and the new tween should start from its
    // resting place.
    title.y = TITLE_Y;
    // Floats without end between 130 and 116.
    tween(this.shown, title, { y: TITLE_Y - 14 }, 2200, {
      times: Number.POSITIVE_INFINITY,
      back: true,
      ease: 'sineInOut',
    });
  }

  private onClickLogin() {
    // Exactly COST is enough, and leaves 0.
    if (ThreeEliminateData.SP < COST) Toast.show(Said.not_enough_sp);
    else ThreeEliminateGamePanel.instance.open();
  }
}
