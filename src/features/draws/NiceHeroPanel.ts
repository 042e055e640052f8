import { SoundManager } from '../../base/SoundManager';
import { ActionName } from '../../data/ActionName';
import { after } from '../../engine/timers';
import { tween } from '../../engine/tweens';
import type { MagicEffect } from '../../uikit/figures/MagicEffect';
import { playMagic, playMagicOnce } from '../../uikit/figures/playMagic';
import { SkeletonSprite } from '../../uikit/figures/SkeletonSprite';
import { turnForever } from '../../uikit/motion';
import { BasePanel, type DrawResultInfo, Lang, only } from '../../uikit/panel';
import { showCamp } from '../../uikit/rewards';
import { NiceHeroPanelScene } from './NiceHeroPanel.scene';

const UNVEILING = 10214;
const RADIANCE = 10215;
const GRADE = 10216;
const GROWTH = 300;
const STAMP = 150;

/** A great hero steps forward. A touch anywhere lets the player go on. */
export class NiceHeroPanel extends BasePanel<typeof NiceHeroPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = NiceHeroPanelScene;
  override showLoading = false;
  private data?: DrawResultInfo;
  private role?: MagicEffect;
  private radiance?: MagicEffect;

  show(result: DrawResultInfo) {
    this.data = result;
    this.present();
  }

  protected override onFirst() {
    this.setDialog(true, 0.8, 0);
    this.press('box', () => this.close());
  }

  override onShow() {
    const [hero] = this.data?.heroSimple ?? [];
    if (!hero) return;
    const { imgSeat, boxLight, band, imgName, boxCamp, rays } = this.ui;
    this.leave();
    SoundManager.playUISound('heroAdd');
    imgName.skin = Lang.getPath(`nicehero/name3/${hero.id}.png`);
    showCamp(boxCamp, hero.camp);
    band.visible = imgName.visible = boxCamp.visible = false;

    turnForever(this.shown, rays, 30_000);
    playMagicOnce(boxLight, 0, 0, UNVEILING);
    this.radiance = playMagic(boxLight, 0, 0, RADIANCE, { loop: true });

    const body = hero.body || String(hero.id);
    const role = playMagic(imgSeat, 0, 0, body, {
      type: SkeletonSprite.TYPE_ROLE_UI,
      action: ActionName.SHOW,
      autoDispose: false,
    });
    role.onEnd = () => role.play(ActionName.STAND);
    this.role = role;
    tween(this.shown, role, { scaleX: 1.8, scaleY: 1.8 }, GROWTH, { ease: 'quadOut', done: () => this.greet(body) });
  }

  protected override onHide() {
    this.leave();
  }

  private greet(body: string) {
    SoundManager.playCvSound(body.split('|')[0]);
    playMagicOnce(this.ui.sssBox, 0, 0, GRADE);
    after(this.shown, 'name', GROWTH, () => {
      this.ui.band.visible = true;
      this.stamp(this.ui.imgName, 1);
      this.stamp(this.ui.boxCamp, 1.1);
    });
  }

  /** Comes down like a seal. */
  private stamp(node: typeof this.ui.imgName | typeof this.ui.boxCamp, scale: number) {
    node.visible = true;
    node.scale = 2.5;
    tween(this.shown, node, { scaleX: scale, scaleY: scale }, STAMP, { ease: 'quadIn' });
  }

  private leave() {
    SoundManager.stopCvSound();
    this.role?.dispose();
    this.radiance?.dispose();
    this.role = this.radiance = undefined;
  }
}
