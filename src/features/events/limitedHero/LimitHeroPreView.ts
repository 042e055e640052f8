import { ActionName } from '../../../data/ActionName';
import { PopupQueue } from '../../../data/PopupQueue';
import { momentIn, showTimeLeft } from '../../../uikit/countdown';
import { turnForever } from '../../../uikit/motion';
import { BasePanel, Lang, only, PanelManager, type SummonElitePopoutInfo } from '../../../uikit/panel';
import { LimitHeroPreViewScene } from './LimitHeroPreView.scene';

const STATURE = 1.15;

interface Announced {
  body: string;
  panelID: number;
  end: number;
}

/** Announces the hero of an event, and leads there. Several come one after another. */
export class LimitHeroPreView extends BasePanel<typeof LimitHeroPreViewScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = LimitHeroPreViewScene;
  override showLoading = false;
  private list: readonly Announced[] = [];

  show(popouts: readonly SummonElitePopoutInfo[]) {
    this.list = popouts.map(({ leftTime, body, panelID }) => ({ body, panelID, end: momentIn(leftTime) }));
    if (this.list.length) PopupQueue.push(this, PopupQueue.OFFER);
  }

  protected override onFirst() {
    this.press('btnGo', () => {
      const [{ panelID }] = this.list;
      this.close();
      PanelManager.open(panelID);
    });
  }

  override onShow() {
    const { ui } = this;
    const [event] = this.list;
    if (!event) return;
    turnForever(this.shown, ui.rays, 60_000);
    ui.hero.setScale(STATURE);
    ui.hero.play(ActionName.STAND);
    ui.hero.body = event.body;
    ui.imgCaption.skin = Lang.getPath(`limitHero/${event.body}.png`);
    showTimeLeft(this.shown, ui.txtEnd, event.end, () => this.close());
  }

  protected override onLeft() {
    this.list = this.list.slice(1);
    if (this.list.length) PopupQueue.push(this, PopupQueue.OFFER);
  }
}
