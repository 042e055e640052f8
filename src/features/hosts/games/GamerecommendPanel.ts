import { PlatformManager } from '../../../boot/PlatformManager';
import { settings } from '../../../boot/platform/settings';
import { withQuery } from '../../../boot/web';
import { http } from '../../../engine/http';
import type { Node } from '../../../engine/Node';
import { tween } from '../../../engine/tweens';
import { BasePanel, Global, only } from '../../../uikit/panel';
import { inApp } from '../inApp';
import { GamerecommendPanelScene } from './GamerecommendPanel.scene';
import { type Game, gamesIn } from './gamesIn';

const SLIDE = 100;

/** Other games of the publisher, in a drawer at the edge of the city. */
export class GamerecommendPanel extends BasePanel<typeof GamerecommendPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GamerecommendPanelScene;
  override showLoading = false;
  private games: readonly Game[] = [];
  private isOut = false;

  /** It is a part of the city, and comes and goes with that. */
  onMainPanelOpen(city: Node) {
    if (!PlatformManager.isWxPdm() || !settings.recommendations) return;
    this.setParent(city);
    this.open();
  }

  /** Only the drawer closes. */
  override close() {
    if (this.inStage()) this.slide(false);
  }

  protected override onFirst() {
    const { drawer, btnShow, shade } = this.ui;
    drawer.x = -drawer.width;
    drawer.visible = shade.visible = false;
    btnShow.dot.visible = true;
    this.press(btnShow, () => {
      btnShow.dot.visible = false;
      this.slide(true);
    });
    this.press('btnHide', () => this.close());
    shade.on('tap', this, () => this.close());
    this.askForGames();
  }

  private async askForGames() {
    const address = withQuery(`${settings.recommendations}/adc/getAdexpInfo`, { appid: Global.GLOBAL_APPID });
    const reply = await http.get(address);
    this.games = reply.ok ? gamesIn(reply.text) : [];
    this.refresh();
  }

  override onShow() {
    const { ui, games } = this;
    ui.btnShow.visible = games.length > 0 && !this.isOut;
    ui.games.show(games, (cell, { picture, appId, path }) => {
      cell.icon.skin = picture;
      this.press(cell, () => inApp('navigateToMiniProgram')?.({ appId, path }));
    });
  }

  private slide(isOut: boolean) {
    const { drawer, btnShow, shade } = this.ui;
    this.isOut = isOut;
    if (isOut) {
      btnShow.visible = false;
      drawer.visible = shade.visible = true;
    }
    tween(this, drawer, { x: isOut ? 0 : -drawer.width }, SLIDE, {
      ease: 'strongInOut',
      done: () => {
        btnShow.visible = !isOut;
        drawer.visible = shade.visible = isOut;
      },
    });
  }
}
