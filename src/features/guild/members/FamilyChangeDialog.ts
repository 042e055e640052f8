import { checkWritten, dropWritten } from '../../../boot/checkWritten';
import { PlatformManager } from '../../../boot/PlatformManager';
import { ItemConst } from '../../../data/ItemConst';
import { nameIn } from '../../../engine/text/written';
import { Alert, BasePanel, Lang, Msg, only, Toast, type Written } from '../../../uikit/panel';
import { flagPicture } from '../../../uikit/pictures';
import { GuildData, Post } from '../GuildData';
import { FamilyLogo } from '../hall/FamilyLogo';
import { DEFAULT_NOTICE } from '../hall/founding';
import { FamilyChangeDialogScene } from './FamilyChangeDialog.scene';

/** Another name or flag for the guild, or its end. */
export class FamilyChangeDialog extends BasePanel<typeof FamilyChangeDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyChangeDialogScene;
  private flag = 1;

  protected override onFirst() {
    const { btnNotice, price } = this.ui;
    const isGorv = PlatformManager.isGorv();
    btnNotice.visible = !isGorv;
    price.setCost(ItemConst.ITEM_ZUANSHI, isGorv ? 20_000 : 1000);
    this.ask('btnName', () => this.rename());
    this.press('btnFlag', () => FamilyLogo.instance.show(this.flag, (flag) => this.setGuildFlag(flag)));
    this.ask('btnNotice', () => this.save());
    this.press('btnDismiss', () => this.dismiss());
  }

  override onShow() {
    const { bannerID = 1, notice } = GuildData.unionData ?? {};
    // It is saved together with the flag.
    this.ui.txtNotice.text = notice || Lang.getLang(DEFAULT_NOTICE);
    this.setGuildFlag(bannerID);
  }

  protected override onHide() {
    dropWritten(this);
  }

  private setGuildFlag(flag: number) {
    this.flag = flag;
    this.ui.imgFlag.skin = flagPicture(flag);
  }

  /** What others will read, if an officer has written it. */
  private write(text: string, isMissing: string, send: (checked: Written) => boolean) {
    if (!GuildData.isOfficer) Toast.show('你没有这个权限');
    else if (!text.trim()) Toast.show(isMissing);
    else checkWritten(this, 'guild', text.trim(), send);
  }

  private rename() {
    this.write(nameIn(this.ui.txtName.text), '输入不能为空', (name) => Msg.CG_UNION_CHANGE_NAME(name));
  }

  private save() {
    const { flag } = this;
    this.write(this.ui.txtNotice.text, '公告不能为空', (notice) => Msg.CG_UNION_CHANGE_MSG(notice, flag));
  }

  private dismiss() {
    const isLeader = () => {
      if (GuildData.userPost === Post.LEADER) return true;
      Toast.show('你没有这个权限');
      return false;
    };
    if (!isLeader()) return;
    Alert.show('公会解散后将不可恢复，是否确定？', (answer) => {
      if (answer === Alert.CONFIRM && isLeader()) Msg.CG_UNION_DISMISS();
    });
  }
}
