/*
 * Lets a player without a guild apply to one, search for one or found his own. Lists come in
 * through take(), which files them under the recommended or the search tab, and onShow() draws
 * whichever tab is shown. askFor() notes whether a request is a search, and take() uses that note
 * to decide where the next list belongs. Founding runs separately through create(), which checks
 * the name, the diamonds and the wording before it sends.
 */
import { checkWritten, dropWritten } from '../../../boot/checkWritten';
import { PlatformManager } from '../../../boot/PlatformManager';
import { ItemConst } from '../../../data/ItemConst';
import { nameIn } from '../../../engine/text/written';
import { owns } from '../../../gamekit/bags/owns';
import { playEntrance } from '../../../uikit/effects/playEntrance';
import { BasePanel, Lang, Msg, only, Toast, type UnionInfo } from '../../../uikit/panel';
import { flagPicture } from '../../../uikit/pictures';
import { awaitDeed, lock } from '../../../uikit/waiting';
import { MenuPanel } from '../../city/main/MenuPanel';
import { askHall } from '../guildQuestion';
import { FamilyJoinPanelScene } from './FamilyJoinPanel.scene';
import { FamilyLogo } from './FamilyLogo';
import { DEFAULT_NOTICE, LIST } from './founding';

/**
 * These are positions in the tab row, and they also index titles and unionMsg, so their order must
 * match the labels in the scene.
 */
const [TUIJIAN, BUILD, SEATCH] = [0, 1, 2];
const titles = ['推荐公会', '建立公会', '查找公会'];
/** The server's answer to a search. */
const FOUND = 2;
const FIRST_FLAG = 1;

/** For players without a guild: they join one, or found their own. */
export class FamilyJoinPanel extends BasePanel<typeof FamilyJoinPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyJoinPanelScene;
  private readonly tab = this.subject(TUIJIAN);
  /** The guilds of the first and of the last tab. */
  private readonly unionMsg: Record<number, readonly UnionInfo[]> = {};
  private isSearching = false;
  /** Guilds that have heard of the player since the list came. */
  private readonly applied = new Set<string>();
  private flagIndex = FIRST_FLAG;

  /** What was looked for here waits on its tab; what somebody else has found for the player is shown. */
  take(unions: readonly UnionInfo[], type: number) {
    // Read before it is cleared, because the lines below still need it. A list that comes during a
    // search goes to the search tab and waits there. One of type 2 without a search goes there
    // too, and also switches the tab.
    const { isSearching } = this;
    this.isSearching = false;
    // The marks belong to the list before, so the buttons of the new one start out as not applied.
    this.applied.clear();
    this.unionMsg[isSearching || type === FOUND ? SEATCH : TUIJIAN] = unions;
    if (type === FOUND && !isSearching) this.tab.wanted = SEATCH;
  }

  /** Before anything was recommended, the last page stays until something is. */
  protected override query() {
    // Asks just for the first recommended list; the other tabs have nothing to wait for.
    return this.tab.wanted === TUIJIAN && !this.unionMsg[TUIJIAN] ? askHall(Msg.CG_UNION_QUERY) : undefined;
  }

  private askFor(send: () => boolean, isSearching = false) {
    this.isSearching = askHall(send) && isSearching;
    // Also when it was refused: what comes after that is recommended.
    if (this.isSearching) {
      awaitDeed(this.applied, () => {
        this.isSearching = false;
      });
    }
  }

  /** Nobody without a guild stays in the hall. */
  override close() {
    super.close();
    MenuPanel.instance.onHomeClick();
  }

  protected override onFirst() {
    const { tabs, txtName, txtNotice } = this.ui;
    tabs.on('choose', this, () => {
      this.tab.wanted = tabs.selected;
      if (tabs.selected === BUILD) {
        // Emptied when the tab is chosen and not in onShow(), since choosing a flag draws the page
        // again and would wipe out what was typed.
        txtName.text = txtNotice.text = '';
        this.flagIndex = FIRST_FLAG;
      }
      // Renews a list that is already there while the old one stays in view. Without one, query()
      // sends the request, so the same click does not ask twice.
      if (tabs.selected === TUIJIAN && this.unionMsg[TUIJIAN]) this.askFor(Msg.CG_UNION_QUERY);
      if (tabs.selected === SEATCH) this.ui.txtSearch.text = '';
      this.present();
    });
    this.press('btnRefresh', () => this.askFor(Msg.CG_UNION_QUERY));
    this.press('btnFind', () => this.find());
    this.press('btnFlag', () => FamilyLogo.instance.show(this.flagIndex, (flag) => this.setGuildFlag(flag)));
    this.press('btnCreate', () => this.create());
  }

  override onShow() {
    const { tabs, txtTitle, listBox, createBox, findBox, ground, list, empty, btnRefresh, imgFlag, price } = this.ui;
    const tab = this.tab.shown;
    tabs.selected = tab;
    txtTitle.text = titles[tab];
    listBox.visible = tab !== BUILD;
    createBox.visible = tab === BUILD;
    findBox.visible = tab === SEATCH;
    btnRefresh.visible = tab === TUIJIAN;
    ground.y = tab === SEATCH ? LIST.belowSearch : LIST.top;
    // The lower edge stays where it is, so the ground gets shorter as it moves down below the
    // search field. The list keeps 10 free above and below, hence the 20.
    ground.height = LIST.bottom - ground.y;
    list.y = ground.y + 10;
    list.height = ground.height - 20;
    imgFlag.skin = flagPicture(this.flagIndex);
    // Takes the price from the same getter as the check in create(), so what is shown and what is
    // required agree.
    price.setCost(ItemConst.ITEM_ZUANSHI, this.price);
    const unions = this.unionMsg[tab];
    // A missing list means that no answer has come yet, and the message stays hidden; it shows for
    // a list that came with nothing in it.
    empty.visible = !!unions && !unions.length;
    if (tab !== BUILD) this.showUnions(unions ?? []);
  }

  protected override onAppear() {
    playEntrance(this.ui.list);
  }

  protected override onHide() {
    // create() starts its checks under this panel, and they are dropped together with it.
    dropWritten(this);
  }

  private showUnions(unions: readonly UnionInfo[]) {
    this.ui.list.show(
      unions,
      (row, { bannerID, name, lv, curCnt, maxCnt, unionUuid }) => {
        row.flag.skin = flagPicture(bannerID);
        row.txtName.rawText = name;
        row.txtLv.rawText = `Lv.${lv}`;
        row.txtCount.rawText = `${curCnt}/${maxCnt}`;
        // Runs when the row is drawn and again after a press, so one button changes without a new
        // drawing of the list.
        const showApplied = () => {
          const isApplied = this.applied.has(unionUuid);
          row.btnApply.disabled = isApplied;
          row.btnApply.label = isApplied ? '已申请' : '申请';
        };
        showApplied();
        this.press(row.btnApply, () => {
          // The guild is remembered only if the message went out; otherwise the button stays
          // usable.
          if (Msg.CG_UNION_APPLY_JOIN(unionUuid)) this.applied.add(unionUuid);
          showApplied();
        });
      },
      'top',
    );
  }

  private find() {
    const { text } = this.ui.txtSearch;
    // Blanks alone count as empty, and blanks around a name are cut off before it is sent.
    if (!text.trim()) Toast.show('输入不能为空');
    else this.askFor(() => Msg.CG_UNION_FIND(text.trim()), true);
  }

  // Founding

  private get price() {
    return PlatformManager.isGorv() ? 25_000 : 500;
  }

  private setGuildFlag(flag: number) {
    this.flagIndex = flag;
    this.refresh();
  }

  private create() {
    const { txtName, txtNotice } = this.ui;
    // Taken now, because the checks below answer through callbacks and another flag could be
    // chosen meanwhile.
    const { flagIndex } = this;
    const name = nameIn(txtName.text);
    if (!name) {
      Toast.show('公会名称不能为空');
      return;
    }
    if (!owns(ItemConst.ITEM_ZUANSHI, this.price)) {
      Toast.show('元宝不足');
      return;
    }
    // Blank text falls back to the default notice in the player's language.
    const notice = txtNotice.text.trim() || Lang.getLang(DEFAULT_NOTICE);
    // The notice is checked once the name has passed, and the message carries the checked wording
    // of both, not what was typed.
    checkWritten(this, 'guild', name, (checkedName) =>
      checkWritten(this, 'guild', notice, (checkedNotice) => {
        // Locks the button only when the message was sent, so a refused one can be tried again.
        if (Msg.CG_UNION_CREATE(checkedName, flagIndex, checkedNotice)) lock(this.ui.btnCreate);
      }),
    );
  }
}
