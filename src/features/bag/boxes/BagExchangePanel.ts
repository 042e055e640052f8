import { SoundManager } from '../../../base/SoundManager';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import type { GridData } from '../../../gamekit/cells/GridData';
import { TipRouter } from '../../../gamekit/tips/TipRouter';
import { BasePanel, type ItemInfo, Msg, only, Toast } from '../../../uikit/panel';
import { BagExchangePanelScene } from './BagExchangePanel.scene';
import { offersOf, showCamps } from './boxChoice';
import { showOffer } from './offerCells';

/** Where the offers begin, without and with camps to choose from. */
const TOP = 70;
const BELOW_CAMPS = 142;
const BOTTOM = 222;
/** Of the offers: two lines at least, and three and a half for whoever scrolls. */
const LINES = { least: 324, most: 546 };

const IN_TWO_LINES = 8;

/** The player chooses one of the things that a box offers, and how many boxes to open for it. */
export class BagExchangePanel extends BasePanel<typeof BagExchangePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BagExchangePanelScene;
  private box?: GridData;
  /** What that box offers, in the server's order. */
  private datas: readonly ItemInfo[] = [];

  show(box: GridData, offers: readonly ItemInfo[]) {
    this.box = box;
    this.datas = offers;
    this.present();
  }

  /** Before the server has told what the box offers there is nothing to choose, unless it is the same box as before. */
  openFor(box = this.box) {
    this.show(box!, box?.id === this.box?.id ? this.datas : []);
  }

  protected override onFirst() {
    const { btnSubTab, list } = this.ui;
    btnSubTab.on('choose', this, () => this.showOffers());
    list.on('choose', this, () => SoundManager.playOnClickSound());
    this.ask('btnExcange', () => this.exchange());
  }

  private get isForHeroes() {
    return this.box?.isHeroZX === 1;
  }

  override onShow() {
    const { btnSubTab, ground, list, empty, stepper, txtTitle, box } = this.ui;
    if (this.box) txtTitle.text = this.box.name;
    btnSubTab.visible = this.isForHeroes;
    ground.y = this.isForHeroes ? BELOW_CAMPS : TOP;
    ground.height = this.datas.length > IN_TWO_LINES ? LINES.most : LINES.least;
    box.height = ground.y + ground.height + BOTTOM;
    list.y = ground.y + 4;
    list.height = ground.height - 8;
    empty.visible = !this.datas.length;
    if (this.isForHeroes) showCamps(btnSubTab, this.datas);
    else btnSubTab.selected = -1;
    this.showOffers();
    stepper.setMaxCount(this.box ? ItemBag.getCountByID(this.box.id) : 0);
    stepper.setCount(1);
  }

  private showOffers() {
    const { list, btnSubTab } = this.ui;
    list.selected = -1;
    list.show(
      offersOf(btnSubTab, this.datas),
      (row, offer, i) => {
        showOffer(row, offer);
        row.cell.setChoose(i === list.selected);
        // The first tap chooses it.
        row.cell.setClick(() => {
          if (i === list.selected) TipRouter.show(offer);
        });
      },
      'top',
    );
  }

  private exchange() {
    const { list, stepper } = this.ui;
    const choice = this.datas.indexOf(list.items[list.selected] as ItemInfo) + 1;
    if (!this.box || !choice) {
      Toast.show(this.isForHeroes ? '未选择兑换武将' : '未选择兑换物品');
      return;
    }
    Msg.CG_BOX_GET_ITEM(this.box.id, choice, stepper.getCount());
    this.close();
  }
}
