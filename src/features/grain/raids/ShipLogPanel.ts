/*
 * Lists the news of the player's ships and raids, and lets him answer some of them with a fight.
 * The log is asked for on opening, kept when it comes, and each line turned into text, age and
 * perhaps a deed.
 */
import { clock } from '../../../engine/clock';
import { escapeText } from '../../../engine/text/markup';
import { showNews } from '../../../gamekit/contests/showNews';
import { BasePanel, type CaoyunLogInfo, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { deedOf, logText } from './logLine';
import { ShipLogPanelScene } from './ShipLogPanel.scene';

/** What has happened to the player's ships, and to those that he went after. */
export class ShipLogPanel extends BasePanel<typeof ShipLogPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShipLogPanelScene;
  private logs: readonly CaoyunLogInfo[] = [];

  protected override query() {
    return Msg.CG_CAOYUN_LOG();
  }
  GC_CAOYUN_LOG({ logs }: ReceivedFields['GC_CAOYUN_LOG']) {
    this.logs = logs;
    this.answered();
  }

  override onShow() {
    showNews(this.ui, this.logs, (line) => {
      const deed = deedOf(line);
      // Text is escaped because it holds names of players. The age is in seconds: a clock at
      // 1000000 ms and a line of 940 give 60.
      return {
        text: escapeText(logText(line)),
        age: clock.now / 1000 - line.logTime,
        deed: deed && { label: deed.label, press: () => LineupPanel.instance.show(deed.type, deed.target) },
      };
    });
  }
}
