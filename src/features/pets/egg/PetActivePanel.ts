/*
 * Plays the hatching of an egg and tells the server when the pet is out. `onAppear` sets up the
 * waiting egg, the first touch starts the opening and a timer, and `hatch` runs either from that
 * timer or from a second touch. `step` records how far it has come, so that each touch does only
 * what suits the moment.
 */
import { ResLoader } from '../../../base/ResLoader';
import { skeletonFiles } from '../../../base/SkeletonResource';
import { SoundManager } from '../../../base/SoundManager';
import { ActionName } from '../../../data/ActionName';
import { after, stop } from '../../../engine/timers';
import { turnForever } from '../../../uikit/motion';
import { BasePanel, Global, Msg, only, type PetInfo, set } from '../../../uikit/panel';
import { PetActivePanelScene } from './PetActivePanel.scene';

const EGG = '10082';
/** The first of all beasts. */
const FIRST = { petID: 1, body: 90000 };
const Step = { WAITS: 1, OPENS: 2, HATCHED: 3 } as const;
const OPENING = 1400;
/** Whoever can't wait sees it smaller. */
const SIZES = { waited: 1, hurried: 0.75 };
/** Large in the middle of the screen. */
const LARGE = 1.5;

/** An egg from which a beast hatches: a touch opens it, another one hurries. */
export class PetActivePanel extends BasePanel<typeof PetActivePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = PetActivePanelScene;
  private egg: Pick<PetInfo, 'petID' | 'body'> = FIRST;
  private step: number = Step.WAITS;

  show(pet: Pick<PetInfo, 'petID' | 'body'> = FIRST) {
    this.egg = pet;
    this.open();
  }

  protected override onFirst() {
    this.setDialog(false);
    this.ask('btnGuide', () => this.touch());
  }

  protected override onAppear() {
    const { ui } = this;
    // The same panel serves every egg, so what the last hatching left behind is reset: in the step
    // `HATCHED`, touches would do nothing.
    this.step = Step.WAITS;
    turnForever(this.shown, ui.rays);
    // It is there as soon as the egg breaks.
    ResLoader.preLoad(skeletonFiles(`res/spine/hero/${this.egg.body}`));
    ui.spEgg.setScale(LARGE);
    ui.spEgg.body = EGG;
    ui.spEgg.play('idle');
    ui.pet.visible = ui.btnClose.visible = false;
    ui.btnGuide.visible = true;
    ui.txtTip.text = Global.isFlindor() ? '点击守护蛋召唤守护' : '点击仙灵蛋召唤仙灵';
  }

  private touch() {
    // `hatch` moves the step on to `HATCHED`, so the next line returns and the egg isn't opened
    // anew.
    if (this.step === Step.OPENS) this.hatch(SIZES.hurried);
    if (this.step !== Step.WAITS) return;
    const { ui } = this;
    this.step = Step.OPENS;
    SoundManager.playOnClickSound();
    ui.spEgg.play('open', false);
    ui.txtTip.text = '';
    after(this.shown, 'hatch', OPENING, () => this.hatch(SIZES.waited));
  }

  private hatch(size: number) {
    const { spEgg, pet, btnGuide, btnClose, txtTip } = this.ui;
    // After a hurrying touch the timer is still running; left alone, it would hatch the pet a
    // second time and send the message again.
    stop(this.shown, 'hatch');
    this.step = Step.HATCHED;
    txtTip.text = '';
    SoundManager.playUISound('breakout');
    spEgg.play('idle2');
    pet.body = this.egg.body;
    // Gives 1.5 for whoever waited and 1.125 for whoever hurried.
    pet.setScale(size * LARGE);
    pet.play(ActionName.STAND);
    set(pet, { visible: true, scaleX: -1 });
    // The touch area gives way to the button, which appears only now that the pet is out.
    btnGuide.visible = false;
    btnClose.visible = true;
    // Sent at the hatching, not at the first touch.
    Msg.CG_PET_ACTIVE(this.egg.petID);
  }
}
