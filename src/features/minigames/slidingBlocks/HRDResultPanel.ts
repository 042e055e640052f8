import { SoundManager } from '../../../base/SoundManager';
import { ActionName } from '../../../data/ActionName';
import type { MagicEffect } from '../../../uikit/figures/MagicEffect';
import { playMagic } from '../../../uikit/figures/playMagic';
import { SkeletonSprite } from '../../../uikit/figures/SkeletonSprite';
import { BasePanel, only } from '../../../uikit/panel';
import { HRDGamePanel } from './HRDGamePanel';
import { HRDResultPanelScene } from './HRDResultPanel.scene';
import { BOSS } from './people';

const VICTORY = 10100;

/** The boss is out; the next board waits. */
export class HRDResultPanel extends BasePanel<typeof HRDResultPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HRDResultPanelScene;
  private banner?: MagicEffect;

  show() {
    this.open();
  }

  protected override onFirst() {
    this.setDialog(false, 0.6);
    this.press('btnGame', () => {
      HRDGamePanel.instance.startGame();
      this.close();
    });
  }

  override onShow() {
    const { boss, effect } = this.ui;
    boss.body = BOSS;
    boss.setScale(0.56);
    boss.play(ActionName.SUCCEED);
    this.banner?.dispose();
    this.banner = playMagic(effect, 0, 0, VICTORY, { type: SkeletonSprite.TYPE_LANG, autoDispose: false });
    SoundManager.playUISound('victory');
  }

  protected override onHide() {
    this.banner?.dispose();
    this.banner = undefined;
  }
}
