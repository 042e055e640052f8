import { PopupQueue } from '../../../data/PopupQueue';
import { System } from '../../../data/System';
import type { ValhallaQiwuInfo } from '../../../net/records';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { turnForever } from '../../../uikit/motion';
import { BasePanel, Global, Lang, only, type ReceivedFields, RoleData, Toast } from '../../../uikit/panel';
import { SystemOpen } from '../../../uikit/panels/SystemOpen';
import { headPicture, itemPicture } from '../../../uikit/pictures';
import { HallTab, ValhallaMainPanel } from '../ValhallaMainPanel';
import { QwzActivePanelScene } from './QwzActivePanel.scene';
import { CurioKind } from './ValhallaQWZ';

const LIGHT = 7000027;
const HALL_LEVEL = 50;

/** The player has found a new curio. Several come one after another. */
export class QwzActivePanel extends BasePanel<typeof QwzActivePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = QwzActivePanelScene;
  override showLoading = false;
  private curio!: ValhallaQiwuInfo;

  GC_VALHALLA_QIWU_FIRST_GET({ qiwu }: ReceivedFields['GC_VALHALLA_QIWU_FIRST_GET']) {
    PopupQueue.push(this, PopupQueue.GAIN, () => {
      this.curio = qiwu;
      this.open();
    });
  }

  protected override onFirst() {
    this.setDialog();
    this.press('btnGo', () => this.goThere());
  }

  override onShow() {
    const { ui } = this;
    const { icon, name, rare, forHero } = this.curio;
    const [hero] = forHero;
    ui.icon.skin = itemPicture(icon);
    ui.txtName.text = name;
    ui.txtName.color = Global.color2[rare];
    ui.txtOwner.text = hero ? Lang.getLangArg('{1}专属', [hero.name]) : '通用';
    ui.head.visible = !!hero;
    if (hero) ui.head.skin = headPicture(hero.icon);
    keepMagic(ui.effBox, 0, 0, LIGHT);
    turnForever(this.shown, ui.rays);
  }

  /** First to the next one that was found; after the last, to the hall. */
  private goThere() {
    if (RoleData.roleBase.lv < HALL_LEVEL && !SystemOpen.isOpen(System.HALL_OF_HEROES, false)) {
      Toast.show(Lang.getLangArg('等级达到{1}级解锁', [HALL_LEVEL]));
      return;
    }
    const isLast = !PopupQueue.awaits(this);
    const kind = this.curio.forHero.length ? CurioKind.EXCLUSIVE : CurioKind.COMMON;
    this.close();
    if (isLast) ValhallaMainPanel.instance.show(HallTab.ZHENQIGE, kind);
  }
}
