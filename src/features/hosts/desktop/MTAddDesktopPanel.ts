import { PlatformManager } from '../../../boot/PlatformManager';
import { serviceAt, withQuery } from '../../../boot/web';
import { PopupQueue } from '../../../data/PopupQueue';
import { http } from '../../../engine/http';
import { EventGroups } from '../../../gamekit/events/EventGroups';
import { EventPage, Global, Msg, only, Panel, type ReceivedFields } from '../../../gamekit/events/page';
import { showPerks } from '../showPerks';
import { MTAddDesktopPanelScene } from './MTAddDesktopPanel.scene';

const MISSING = 0;
const READY = 1;

/** Publishers count how far players come with it. */
const steps = { opened: 1, added: 2, taken: 3 };
function report(step: keyof typeof steps) {
  const told = { account: Global.GLOBAL_ACCOUNT, step: steps[step] };
  http.get(withQuery(serviceAt('api/add_desktop_step.php'), told));
}

/** A reward for those who put the game on their desktop, and start it from there. */
export class MTAddDesktopPanel extends EventPage<typeof MTAddDesktopPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = MTAddDesktopPanelScene;
  private reward!: ReceivedFields['GC_ADD_DESKTOP_QUERY']['reward'];
  /** What has followed from a start from there: the server is asked once, and what it has then comes by itself. */
  private start: 'none' | 'to ask' | 'asked' = 'none';

  override showGroup(group: number, page?: number) {
    report('opened');
    super.showGroup(group, page);
  }

  /** The player has come from his desktop. */
  changeReward() {
    this.start = 'to ask';
    Msg.CG_YUNYING_GROUP_LIST(Panel.DESKTOP_SHORTCUT);
  }

  override onListed(group: number) {
    super.onListed(group);
    const [event] = EventGroups.tabsOf(group);
    if (!event || this.start !== 'to ask') return;
    this.start = 'asked';
    this.want(event);
    Msg.CG_ADD_DESKTOP_CANGET(event.id);
  }

  GC_ADD_DESKTOP_QUERY({ reward }: ReceivedFields['GC_ADD_DESKTOP_QUERY']) {
    this.reward = reward;
    if (this.isOpened) this.answered();
    else if (this.start === 'asked' && reward.state === READY) PopupQueue.push(this, PopupQueue.OFFER, this.comeUp);
    // An answer to an earlier question leaves it to be asked.
    if (this.start === 'asked') this.start = 'none';
  }

  private readonly comeUp = () => super.showGroup(Panel.DESKTOP_SHORTCUT);

  protected override onFirst() {
    this.ask('btnDo', () => {
      if (this.reward.state !== MISSING) {
        report('taken');
        return this.claim(0);
      }
      report('added');
      const { tab } = this;
      PlatformManager.addDesktop(() => tab && Msg.CG_ADD_DESKTOP_CANGET(tab.id));
      return false;
    });
  }

  override onShow() {
    const { ui, reward } = this;
    const isTaken = reward.state !== MISSING && reward.state !== READY;
    showPerks(ui, reward.items, isTaken);
    ui.btnDo.label = reward.state === MISSING ? '添加桌面' : '领取奖励';
    ui.btnDo.disabled = isTaken;
  }
}
