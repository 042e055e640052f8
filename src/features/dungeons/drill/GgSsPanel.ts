/*
 * Leads from the map to the three kinds of help. Each goddess's box opens the panel for her deed:
 * the first two share GgLifePanel and differ only in the Aid they pass, the third opens
 * GgWishPanel. Showing the page brings the ticket balance up to date and puts light and figure in
 * place.
 */
import { Help } from '../../../data/Help';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { BasePanel, only } from '../../../uikit/panel';
import { Aid, DrillData } from './DrillData';
import { GgLifePanel } from './GgLifePanel';
import { GgSsPanelScene } from './GgSsPanel.scene';
import { GgWishPanel } from './GgWishPanel';
import { goddesses } from './goddesses';
import { holdTickets } from './tickets';

const LIGHT = 'GuoGuan_ShenGuang';

/** Three goddesses: one revives, one heals, one blesses. */
export class GgSsPanel extends BasePanel<typeof GgSsPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GgSsPanelScene;

  protected override onFirst() {
    const { ui } = this;
    this.setFull();
    holdTickets(this, ui.tickets);
    // Joined to the boxes by index, so the order must be that of goddesses, which supplies the
    // titles and figures; a swap in one place alone would put a deed under the wrong name.
    const ways = [
      () => GgLifePanel.instance.show(Aid.REVIVE),
      () => GgLifePanel.instance.show(Aid.HEAL),
      () => GgWishPanel.instance.open(),
    ];
    ui.goddesses.forEach((goddess, i) => {
      this.press(goddess, ways[i]);
    });
    this.press('btnWenhao', () => CommonHelpPanel.instance.show(Help.DRILL_GODDESSES));
    this.press('btnBack', () => this.close());
  }

  updateNeedNum() {
    this.ui.tickets.updateMoney(DrillData.tickets);
  }

  override onShow() {
    this.updateNeedNum();
    this.ui.goddesses.forEach(({ light, place }, i) => {
      keepMagic(light, 0, 0, LIGHT);
      keepMagic(place, 0, 0, goddesses[i].body);
    });
  }
}
