/*
 * Lists the campaigns, marks the one that the player is in and scrolls to the place that matters.
 * The server's list is stored together with the running campaign, which goes into the shared
 * Cave.playCopy, and onShow fills the cards from both. Pressing a card shows a toast or asks for
 * its details; CaveDoorDetailDialog handles that reply.
 */
import { BasePanel, type CaveCopyInfo, EventBus, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { MenuTab } from '../../../uikit/panels/menuTabs';
import { Cave } from '../scene/Cave';
import { CaveDoorPanelScene } from './CaveDoorPanel.scene';
import { CARD } from './sizes';

/** Of a campaign. */
const State = { LOCKED: 0, OPEN: 1, PASSED: 2, TO_COME: 3 } as const;

/** The classic campaigns, and which of them the player is in. */
export class CaveDoorPanel extends BasePanel<typeof CaveDoorPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CaveDoorPanelScene;
  private list: readonly CaveCopyInfo[] = [];
  private isNew = false;

  protected override query() {
    return Msg.CG_CAVE_COPY_LIST();
  }

  GC_CAVE_COPY_LIST({ copies, nowCopyId }: ReceivedFields['GC_CAVE_COPY_LIST']) {
    this.list = copies;
    // Set before answered(), because onShow and showFirst compare the cards with it.
    Cave.playCopy = nowCopyId;
    this.isNew = true;
    this.answered();
  }

  override onShow() {
    const { list, ui } = this;
    const { playCopy } = Cave;
    ui.list.show(list, ({ card }, copy) => {
      const { copyID, name, bg, state, desc } = copy;
      card.bg.skin = `cave/cavebg_${bg}.png`;
      card.txtName.text = name;
      card.cover.visible = state === State.LOCKED;
      card.txtDesc.text = desc;
      card.passed.visible = state === State.PASSED;
      card.playing.visible = copyID === playCopy;
      this.press(card, () => this.choose(copy));
    });
    // Scrolls once for each list that arrives. Showing the same list again leaves the position
    // where the player put it.
    if (this.isNew) this.showFirst();
  }

  protected override onAppear() {
    EventBus.event('open_head', this);
    EventBus.event('open_menu', this, MenuTab.ZZ);
  }

  /** The one that the player is in stands below the one before it; without one, the first that he can begin. */
  private showFirst() {
    this.isNew = false;
    const { list } = this.ui;
    const { playCopy } = Cave;
    // A falsy playCopy means that no campaign is running; then the first open one is wanted, and
    // passed ones are skipped.
    const isWanted = ({ copyID, state }: CaveCopyInfo) => (playCopy ? copyID === playCopy : state === State.OPEN);
    const place = this.list.findIndex(isWanted);
    // A row takes 214 + 14 = 228. For place 3 the offset is (3 - 1) * 228 = 456, which puts row 2
    // at the top and the wanted one below it. Place 0 would give a negative offset, hence the
    // limit at 0; if nothing matches, the list is not moved.
    if (place >= 0) list.scrollTo(0, Math.max(0, place - 1) * (CARD.height + CARD.gap));
  }

  /**
   * The text on a locked card's cover is also its toast. Open and passed campaigns both go on to
   * the details, so a passed one can be looked at again.
   */
  private choose({ copyID, state, desc }: CaveCopyInfo) {
    if (state === State.LOCKED) Toast.show(desc);
    else if (state === State.TO_COME) Toast.show('敬请期待');
    else Msg.CG_CAVE_COPY_DETAIL(copyID);
  }
}
