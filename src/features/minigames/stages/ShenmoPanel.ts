/*
 * Lets the player pick a map by tab and start the stage he has reached there.
 * GC_SHENMOHUANJING_MAIN brings the maps and opens the panel a frame later. From then on the
 * wanted tab decides which map query asks about, and the answer stores the stage numbers before
 * onShow draws the signs from them.
 */
import { CityState } from '../../../boot/cityEntry';
import { afterFrames } from '../../../engine/timers';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { BasePanel, EventBus, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { SmallGameLauncher } from '../SmallGameLauncher';
import { boardLook } from './looks';
import { ShenmoPanelScene } from './ShenmoPanel.scene';

const HAND = 10200;
const BIRDS = 2018;

/** A way of ten stages on each of three maps. */
export class ShenmoPanel extends BasePanel<typeof ShenmoPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShenmoPanelScene;
  private maps: ReceivedFields['GC_SHENMOHUANJING_MAIN']['maps'] = [];
  private readonly map = this.subject(0);
  private stage = 0;
  private stages = 0;

  GC_SHENMOHUANJING_MAIN({ maps }: ReceivedFields['GC_SHENMOHUANJING_MAIN']) {
    this.maps = maps;
    // Told to code that comes late, it is told as of then, and nobody would wait for an answer any more.
    afterFrames(this, 'opens', 1, () => CityState.isInCity && this.present());
  }

  protected override onInit() {
    this.res = ['shenmo', boardLook().map];
  }

  protected override query() {
    // Where the wanted index has no map, as while the list is still empty, the question goes out
    // with 0.
    return Msg.CG_SHENMOHUANJING_QUERY(this.maps[this.map.wanted]?.mapID ?? 0);
  }

  GC_SHENMOHUANJING_QUERY({ mapId, stageCnt, stage }: ReceivedFields['GC_SHENMOHUANJING_QUERY']) {
    if (mapId !== this.maps[this.map.wanted]?.mapID) return; // The answer to an earlier question.
    this.stage = stage;
    this.stages = stageCnt;
    this.answered();
  }

  protected override onFirst() {
    this.setFull();
    const { bg, tabs, birds, sign } = this.ui;
    const look = boardLook();
    bg.skin = look.map;
    for (const [i, name] of look.maps.entries()) tabs.item(i)!.label = name;
    this.askByTab(tabs, this.map);
    for (const [i, one] of sign.entries()) this.ask(one, () => this.choose(i + 1));
    this.press('btnBack', () => this.close());
    if (look.hasBirds) {
      keepMagic(birds, 0, 0, BIRDS);
    }
  }

  override onShow() {
    const { tabs, sign } = this.ui;
    tabs.selected = this.map.shown;
    sign.forEach((one, i) => {
      const stage = i + 1;
      one.visible = stage <= this.stages;
      // With stage 4 reached, signs 1 to 3 show as passed, 4 stays bright and has the hand, and
      // the later ones are grey. The tenth has a building of its own, but once passed it looks
      // like the others.
      one.sight.skin = `shenmo/${stage < this.stage ? 'passed' : stage === 10 ? 'bg_jianzhu2' : 'bg_jianzhu1'}.png`;
      one.sight.grey = stage > this.stage;
      one.txtStage.text = stage;
      keepMagic(one.hand, 0, 0, stage === this.stage ? HAND : 0);
    });
  }

  protected override onAppear() {
    EventBus.event('open_head', this);
    SmallGameLauncher.recordEnterGame();
  }

  private choose(stage: number) {
    // The map is the shown one, not the wanted one, since the signs on the screen belong to it.
    // Any other stage gets a word and sends nothing.
    if (stage === this.stage) return Msg.CG_SHENMOHUANJING_COPY_DO(this.maps[this.map.shown].mapID);
    Toast.show(stage < this.stage ? '已通关' : '先通关前置关卡');
    return false;
  }
}
