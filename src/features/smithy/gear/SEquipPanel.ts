import { Attr } from '../../../data/Attr';
import { Help } from '../../../data/Help';
import { ItemConst } from '../../../data/ItemConst';
import { after } from '../../../engine/timers';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import type { EquipHechengInfo, ItemInfo } from '../../../net/records';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { BasePanel, Lang, Msg, only, type ReceivedFields, RoleData, Toast } from '../../../uikit/panel';
import { setDot } from '../../../uikit/rewards';
import { EquipHechengDialog } from './EquipHechengDialog';
import { isAffordable, stockFor } from './recipes';
import { SEquipPanelScene } from './SEquipPanel.scene';

const ALL = 0;
const TYPES = [1, 2, 3, 4];
const ONE_KEY = { level: 50, vip: 2 };

/** Makes equipment out of lesser pieces. */
export class SEquipPanel extends BasePanel<typeof SEquipPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SEquipPanelScene;
  /** By types of equipment: the places where it is worn. */
  private readonly recipes = new Map<number, readonly EquipHechengInfo[]>();
  private type = TYPES[0];
  private chosen = 0;

  protected override query() {
    return Msg.CG_EQUIP_HECHENG_QUERY(this.recipes.size < TYPES.length ? ALL : this.type);
  }

  GC_EQUIP_HECHENG_QUERY({ type, recipes }: ReceivedFields['GC_EQUIP_HECHENG_QUERY']) {
    // One without a product or its material can't be shown.
    this.recipes.set(
      type,
      recipes.filter(({ itemData }) => itemData.length > 1),
    );
    if (type === this.type) this.answered();
    else if (this.inStage()) this.showDots();
  }

  protected override onFirst() {
    const { ui } = this;
    ui.tabEquit.selected = 0;
    this.press(ui.tabEquit, () => this.turnTo(TYPES[ui.tabEquit.selected]));
    ui.stepper.change = (count) => this.showPrice(count);
    this.press('btnRule', () => CommonHelpPanel.instance.show(Help.GEAR));
    this.ask('btnHecheng', () => this.make());
    this.press('btnAutoHecheng', () => this.makeAll());
  }

  protected override onLeft() {
    [this.type] = TYPES;
    this.chosen = 0;
    this.ui.tabEquit.selected = 0;
    this.ui.stepper.about = undefined;
  }

  override onShow() {
    this.showDots();
    this.showList();
    this.showRecipe();
  }

  private get list() {
    return this.recipes.get(this.type) ?? [];
  }
  private get recipe(): EquipHechengInfo | undefined {
    return this.list[this.chosen];
  }

  private turnTo(type: number) {
    if (type === this.type) return;
    this.type = type;
    this.chosen = 0;
    this.ui.list.toTop();
    this.refresh();
    this.query();
  }

  private showDots() {
    for (const type of TYPES) {
      setDot(this.ui.tabEquit.item(type - 1)!, (this.recipes.get(type) ?? []).some(isAffordable));
    }
  }

  private showList() {
    const products = this.list.map(({ itemData: [product] }) => product);
    this.ui.list.show(products, ({ bg, info, anim }, _product, i) => {
      info.showRedPoint(isAffordable(this.list[i]));
      anim.setSelect(i === this.chosen);
      bg.setClickCallFun(() => {
        this.chosen = i;
        this.showList();
        this.showRecipe();
      });
    });
  }

  private showRecipe() {
    const { ui, recipe } = this;
    ui.bench.visible = !!recipe;
    if (!recipe) return;
    const [product, material] = recipe.itemData;
    const { held, products } = stockFor(recipe);
    ui.material.setItemData(material);
    ui.material.setCount(0);
    ui.product.setItemData(product);
    ui.product.grey = !products;
    ui.barEquipGrid1.value = Math.min(1, held / recipe.cnt);
    const most = Math.max(1, products);
    // Whoever comes back from another page goes on with the number that he has chosen.
    if (ui.stepper.about !== product.id || ui.stepper.getMaxCount() !== most) ui.stepper.setMaxCount(most);
    ui.stepper.about = product.id;
    this.showPrice(ui.stepper.getCount());
  }

  private showPrice(count: number) {
    const { ui, recipe } = this;
    if (!recipe) return;
    ui.equipCost.setCost(ItemConst.ITEM_GOLD, count * recipe.price);
    ui.txtEquipGrid1Cnt.rawText = `${stockFor(recipe).held}/${count * recipe.cnt}`;
  }

  private make() {
    const { recipe } = this;
    if (!recipe) return false;
    const [product, material] = recipe.itemData;
    if (!stockFor(recipe).products) {
      Toast.show(Lang.getLangArg('您的{1}不足', [material.name]));
      return false;
    }
    return Msg.CG_EQUIP_HECHENG_DO(product.id, this.ui.stepper.getCount());
  }

  private makeAll() {
    if (RoleData.getAttr(Attr.LEVEL) < ONE_KEY.level && RoleData.vipLv < ONE_KEY.vip) {
      Toast.show('vip2或者等级≥50级开启');
    } else EquipHechengDialog.instance.show(this.type);
  }

  /** The material flies over, and becomes something better. */
  GC_EQUIP_HECHENG_DO({ item }: { item: ItemInfo }) {
    if (this.inStage()) {
      const { bench } = this.ui;
      playMagicOnce(bench, 155, 65, 10483);
      playMagicOnce(bench, 360, 65, 10485);
      after(this.shown, 'made', 200, () => playMagicOnce(bench, 565, 65, 10484, { action: 'animation1' }));
    }
    after(item, 'gained', 1000, () => {
      RewardCommonPanel.instance.show([item]);
      this.renewRecipes();
    });
  }

  /** Something was made of what the player had. */
  renewRecipes() {
    if (this.inStage()) this.query();
  }
}
