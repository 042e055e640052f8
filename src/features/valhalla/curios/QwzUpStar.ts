import type { Label } from '../../../engine/text/Label';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import type { ItemInfo, QiwuUpNeedInfo, ValhallaQiwuInfo } from '../../../net/records';
import { heroWord } from '../../../uikit/edition';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { ink, lack } from '../../../uikit/kit/colours';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { centerRow } from '../../../uikit/places';
import { Question } from '../../../uikit/Question';
import { setDot } from '../../../uikit/rewards';
import { ValhallaHeroSelect } from '../ValhallaHeroSelect';
import { isAwakening } from './curioRules';
import { QWZTip } from './QWZTip';
import { QwzUpStarScene } from './QwzUpStar.scene';
import { showCurio } from './showCurio';
import { showCurioBonuses } from './showCurioBonuses';
import { CurioKind, ValhallaQWZ } from './ValhallaQWZ';

const STAR = 7000026;
/** How the hero of a curio stands. */
const STATES = ['您暂无该武将', '武将10星后生效', '技能加成生效中'];

/** A curio that the player has: what it gives, and what the next star takes. */
export class QwzUpStar extends BasePanel<typeof QwzUpStarScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = QwzUpStarScene;
  private id = 0;
  private detail!: ReceivedFields['GC_VALHALLA_QIWU_DETAIL']['detail'];
  private readonly raising = new Question(({ id }: ValhallaQiwuInfo) => Msg.CG_VALHALLA_QIWU_UP(id));

  show(id: number) {
    this.id = id;
    this.present();
  }

  protected override query() {
    return Msg.CG_VALHALLA_QIWU_DETAIL(this.id);
  }

  GC_VALHALLA_QIWU_DETAIL({ detail }: ReceivedFields['GC_VALHALLA_QIWU_DETAIL']) {
    if (detail.qiwuSimple.id !== this.id) return;
    this.detail = detail;
    this.answered();
  }

  protected override onFirst() {
    const { boxUp, owner } = this.ui;
    this.press(boxUp.copies, () => QWZTip.instance.show(this.id));
    this.press(owner.btnChoose, () => this.chooseHero());
    this.ask(boxUp.btnUp, () => !this.raising.open && this.raising.ask(this.detail.qiwuSimple));
  }

  protected override onHide() {
    if (this.detail.qiwuSimple.forHero.length) ValhallaQWZ.instance.beginWith(CurioKind.EXCLUSIVE);
    ValhallaQWZ.instance.askAgain();
  }

  override onShow() {
    const { ui, detail } = this;
    const { qiwuSimple: curio, nowHero, state, upNeed } = detail;
    const [hero] = curio.forHero;
    showCurio(ui.curio, curio);
    showCurioBonuses(ui.bonuses, detail);
    ui.bonuses.y = hero ? 284 : 262;
    ui.boxUp.y = ui.txtMax.y = ui.bonuses.y + ui.bonuses.height + 14;
    ui.box.height = ui.boxUp.y + (upNeed.length ? ui.boxUp.height : ui.txtMax.height) + 34;
    ui.owner.visible = ui.txtState.visible = !!hero;
    if (hero) {
      ui.txtState.text = STATES[state] ?? STATES[2];
      ui.owner.hero.setItemData(nowHero[0] ?? hero);
      ui.owner.hero.setGray(!nowHero.length);
    }
    const [need] = upNeed;
    ui.boxUp.visible = !!need;
    ui.txtMax.visible = !need;
    ui.boxUp.btnUp.label = isAwakening(curio) ? '觉醒' : '升星';
    setDot(ui.boxUp.btnUp, curio.isRed === 1);
    if (need) this.showNeeds(need, curio);
  }

  private showNeeds({ needItself, needItems }: QiwuUpNeedInfo, { icon, rare, cnt }: ValhallaQiwuInfo) {
    const { boxUp } = this.ui;
    const { copies, items } = boxUp;
    copies.visible = needItself > 0;
    copies.ground.skin = `grid/image_gridBg${rare}.png`;
    copies.icon.skin = `qiwu/${icon}.png`;
    count(copies.txtCount, cnt, needItself);
    const sorted: readonly ItemInfo[] = needItems.toSorted((a, b) => b.rare - a.rare);
    items.forEach((place, i) => {
      const item = sorted[i];
      place.visible = !!item;
      if (!item) return;
      place.cell.setItemData(item);
      place.cell.setCount(0);
      count(place.txtCount, ItemBag.getCountByID(item.id), item.cnt);
    });
    centerRow([copies, ...items], boxUp.width, 19);
  }

  /** It tells of the star before. */
  GC_VALHALLA_QIWU_UP({ isRed }: ReceivedFields['GC_VALHALLA_QIWU_UP']) {
    const curio = this.raising.answered();
    if (!curio || !this.inStage() || curio.id !== this.id) return;
    playMagicOnce(this.ui.magic, 0, 0, STAR);
    setDot(this.ui.boxUp.btnUp, isRed === 1);
    Toast.show(isAwakening(curio) ? '觉醒成功！' : '升星成功！');
  }

  // The hero on whom it works

  private chooseHero() {
    const { id, detail } = this;
    const [hero] = detail.qiwuSimple.forHero;
    const [now] = detail.nowHero;
    const heroes = HeroBag.getQWZHerosByID(hero?.fatherID ?? 0).sort((a, b) => b.zhandouli - a.zhandouli);
    if (!heroes.length) {
      Toast.show(Lang.getLangArg('暂无{1}', [heroWord()]));
      return;
    }
    const chosen = heroes.find(({ index }) => index === now?.index);
    ValhallaHeroSelect.instance.show({ title: '选择奇物生效的武将', heroes, chosen }, ({ index }) => {
      ValhallaHeroSelect.instance.close();
      return Msg.CG_VALHALLA_HERO_QIWU_SELECT(id, index);
    });
  }
}

function count(label: Label, held: number, needed: number) {
  label.rawText = `${numberFix(held)}/${numberFix(needed)}`;
  label.color = held < needed ? lack : ink;
}
