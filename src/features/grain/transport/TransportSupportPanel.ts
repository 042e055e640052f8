/*
 * Gathers the friend list from replies that may come in several parts, lets the player mark one
 * friend, and sends the dragon ship with that friend's uuid. A tap on a row only changes the mark
 * and refreshes the rows; the button does the sending.
 */
import { Pieces } from '../../../net/Pieces';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, type CaoyunFriendInfo, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { DRAGON } from '../kinds';
import { showOwner } from '../showOwner';
import { TransportSupportPanelScene } from './TransportSupportPanel.scene';

const SAILS = 2;

/** Friends whose soldiers can guard the dragon ship. */
export class TransportSupportPanel extends BasePanel<typeof TransportSupportPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = TransportSupportPanelScene;
  private readonly friends = new Pieces<CaoyunFriendInfo>();
  private svrName = '';
  /** Who is marked. It counts only when the player confirms it. */
  private uuid = '';

  override open() {
    // Opening it while it is already on stage keeps the mark.
    if (!this.inStage()) this.uuid = '';
    super.open();
  }

  protected override query() {
    return Msg.CG_CAOYUN_FRIEND_QUERY();
  }
  GC_CAOYUN_FRIEND_QUERY({ friends, isEnd, svrName }: ReceivedFields['GC_CAOYUN_FRIEND_QUERY']) {
    this.svrName = svrName;
    // Nothing is shown until take reports that the list is complete.
    if (this.friends.take(friends, isEnd)) this.answered();
  }
  GC_CAOYUN_YUNSHU_DO() {
    this.close();
  }

  protected override onFirst() {
    this.ask('btnSure', () => {
      if (this.uuid) return Msg.CG_CAOYUN_YUNSHU_DO(this.uuid, DRAGON);
      Toast.show('未选择好友');
      return false;
    });
  }

  override onShow() {
    const { list, empty } = this.ui;
    // One row for each uuid: a repeated friend keeps the first place but shows the latest data, so
    // A1, B, A2 becomes A2, B.
    const friends = [...new Map(this.friends.all.map((friend) => [friend.roleBase.uuid, friend])).values()];
    empty.visible = !friends.length;
    list.show(friends, (row, { roleBase, heros, status }) => {
      const { uuid } = roleBase;
      const isBusy = status === SAILS;
      showOwner(row, roleBase, this.svrName);
      row.txtPower.rawText = numberFix(roleBase.zhandouli);
      row.heros.setDatas(heros);
      row.txtBusy.visible = isBusy;
      row.chosen.visible = row.imgChoose.visible = !isBusy && uuid === this.uuid;
      this.press(row, () => {
        if (isBusy) return;
        // A second tap on the marked friend takes the mark away.
        this.uuid = uuid === this.uuid ? '' : uuid;
        this.refresh();
      });
    });
  }
}
