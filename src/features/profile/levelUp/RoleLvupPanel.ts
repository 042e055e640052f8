import { SoundManager } from '../../../base/SoundManager';
import { PopupQueue } from '../../../data/PopupQueue';
import { after } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { turnForever } from '../../../uikit/motion';
import { BasePanel, Lang, type LevelUpInfo, only, type ReceivedFields, set } from '../../../uikit/panel';
import { RoleLvupPanelScene } from './RoleLvupPanel.scene';

const BURST = 10162;
const SPARE_TIME = 3000;
const FIRST = 300;
const LEVEL_COMES = 200;
const FEATURE_COMES = 500;

/** The player has reached a new level: what it brings, and what comes next. */
export class RoleLvupPanel extends BasePanel<typeof RoleLvupPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = RoleLvupPanelScene;
  override showLoading = false;
  private data?: LevelUpInfo;

  /** Waits for its turn. */
  GC_LEVEL_UP({ levelUp }: ReceivedFields['GC_LEVEL_UP']) {
    this.data = levelUp;
    // It comes at once when its turn has come, but what the player looks at now comes first.
    after(this, 'files', SPARE_TIME, () => this.fetch());
    PopupQueue.push(this, PopupQueue.ROLE);
  }

  /** Asks nothing; without a new level there is nothing to show. */
  protected override query() {
    return this.data ? undefined : false;
  }

  protected override onFirst() {
    this.setBlackMask(0.9);
    this.closeOnTap();
    this.press('btnGuide', () => this.close());
  }

  override onShow() {
    const { txtNowLv, reward, boxOpen } = this.ui;
    const { newLv, items, dialog, dialogName, content, noticeLv } = this.data!;
    txtNowLv.rawText = newLv;
    reward.grid.setItemData(items[0]);
    boxOpen.icon.skin = dialog ? Lang.getPath(`rolelvup/${dialog}.png`) : '';
    boxOpen.txtName.text = dialogName;
    boxOpen.txtDesc.text = content;
    boxOpen.txtOpenLv.rawText = Lang.getLangArg('{1}级开放', [noticeLv]);
  }

  protected override onAppear() {
    SoundManager.playUISound('levelUp');
    const { shown } = this;
    const { rays, ani1, txtNowLv, reward, boxOpen } = this.ui;
    turnForever(shown, rays);
    boxOpen.visible = false;
    boxOpen.alpha = reward.alpha = 0;
    set(txtNowLv, { alpha: 0, scale: 1.8 });
    after(shown, 'begin', FIRST, () => {
      playMagicOnce(ani1, 0, 0, BURST, { action: 'animation_huang', scale: 1.4 });
      tween(shown, txtNowLv, { alpha: 1, scale: 1 }, LEVEL_COMES);
      tween(shown, reward, { alpha: 1 }, LEVEL_COMES, {
        done: () => {
          boxOpen.visible = !!this.data?.dialog;
          tween(shown, boxOpen, { alpha: 1 }, FEATURE_COMES);
        },
      });
    });
  }
}
