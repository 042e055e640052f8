import { PlatformManager } from '../../boot/PlatformManager';
import { AttrId } from '../../data/attributes';
import { System } from '../../data/System';
import { end } from '../../engine/owner';
import { EventBus, Global, RoleData, set } from '../../uikit/panel';
import { SystemOpen } from '../../uikit/panels/SystemOpen';
import { SceneWidget } from '../../uikit/SceneWidget';
import { Money } from '../widgets/moneySources';
import { MoneyBarPanelScene } from './MoneyBarPanel.scene';
import { openProfile } from './profile';

const GAP = 4;
const WIDEST = 180;
const EDGE = 8;
/** Small games have a button of their host in the corner. */
const HOST_BUTTON = 100;

/** A level that needs no more experience is the last one. */
const expShare = (exp: number, needed: number) => (needed > 0 ? Math.min(exp / needed, 1) : 1);

/** Who the player is and what money there is, kept current by itself. */
export class MoneyBarPanel extends SceneWidget<typeof MoneyBarPanelScene> {
  /** Where the money begins; there is room for more to the left of it. */
  moneyX = 268;
  private readonly shown = {};

  constructor() {
    super(MoneyBarPanelScene);
    this.width = Global.STAGE_WIGTH;
    this.height = 96;
    set(this.ui, { left: 0, right: 0, top: 0, bottom: 0 });
    this.ui.head.on('tap', this, openProfile);
    this.ui.head.setLv(-1);
  }

  /** How far the player's name and experience may reach. */
  setNameWidth(width: number) {
    this.ui.txtName.width = width;
    this.ui.exp.width = width - 8;
  }

  /** Up to four kinds of money share the width. */
  setMoneyTypes(types: readonly number[] = [Money.JINBI, Money.ZUANSHI, Money.YINHUN, Money.JINJIEGUO]) {
    const { box, money, redJinbi } = this.ui;
    const right = this.width - (PlatformManager.checkMinGamePlatform() ? HOST_BUTTON : EDGE);
    const width = Math.min(WIDEST, (right - this.moneyX + GAP) / types.length - GAP);
    box.x = right - (width + GAP) * types.length + GAP;
    money.forEach((item, i) => {
      item.visible = i < types.length;
      if (!item.visible) return;
      item.x = i * (width + GAP);
      item.width = width;
      item.setType(types[i]);
    });
    redJinbi.x = (types.indexOf(Money.JINBI) + 1) * (width + GAP) - 30;
    this.updateHeroData();
  }

  updateHeroData() {
    const { txtName, txtLv, txtZhanli, exp, head } = this.ui;
    const { name, head: face, headFrame } = RoleData.roleBase;
    txtName.rawText = name;
    txtLv.rawText = RoleData.getAttr(AttrId.LEVEL);
    txtZhanli.rawText = RoleData.getAttr(AttrId.ZHANDOULI);
    exp.value = expShare(RoleData.getAttr(AttrId.EXP), RoleData.getAttr(AttrId.EXP_MAX));
    head.setHead(face);
    head.setHeadBg(headFrame);
  }

  refreshRed() {
    this.ui.redHead.visible = SystemOpen.isRed(System.HEAD);
    this.ui.redJinbi.visible = SystemOpen.isRed(System.GOLD);
  }

  protected override onEnable() {
    for (const event of ['role_change', 'hero_change', 'refresh_head', 'refresh_name'] as const) {
      EventBus.on(event, this.shown, () => this.updateHeroData());
    }
    EventBus.on('refresh_red', this.shown, () => this.refreshRed());
    this.updateHeroData();
    this.refreshRed();
  }
  protected override onDisable() {
    end(this.shown);
  }
}
