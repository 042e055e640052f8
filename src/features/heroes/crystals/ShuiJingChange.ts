import { ItemConst } from '../../../data/ItemConst';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { Money } from '../../../gamekit/widgets/moneySources';
import { Alert, BasePanel, Global, type ItemInfo, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { centerRow } from '../../../uikit/places';
import { Question } from '../../../uikit/Question';
import { lock } from '../../../uikit/waiting';
import { isBeingPolished, polish } from './polish';
import { ShuiJingChangeScene } from './ShuiJingChange.scene';
import { roomLeft, showCrystal } from './showCrystal';
import { CHANGE_HEIGHT } from './sizes';

/** From this rarity on the player is asked first. */
const PRECIOUS = 4;

/** One crystal that is worked on, from its first roll until one is kept or the dialog closes. */
interface Work {
  hero: DataHero;
}

/** Rolls other attributes for a crystal. The player keeps them, or rolls again, or leaves the crystal as it was. */
export class ShuiJingChange extends BasePanel<typeof ShuiJingChangeScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShuiJingChangeScene;
  protected override readonly showsAtOnce = true;
  private oldData!: ItemInfo;
  private newData?: ItemInfo;
  private costs?: ReceivedFields['GC_SHUIJING_TRANS_QUERY'];
  /** Whether the player wants to be asked. */
  private alert = true;
  private work!: Work;
  private readonly roll = new Question(({ hero }: Work) => Msg.CG_SHUIJING_TRANS_DO(hero.id, hero.index));

  show(crystal: ItemInfo, hero: DataHero) {
    this.oldData = crystal;
    this.newData = this.costs = undefined;
    this.work = { hero };
    this.present();
  }

  protected override query() {
    const { id, index } = this.work.hero;
    return Msg.CG_SHUIJING_TRANS_QUERY(id, index);
  }
  GC_SHUIJING_TRANS_QUERY(costs: ReceivedFields['GC_SHUIJING_TRANS_QUERY']) {
    if (costs.heroIndex !== this.work?.hero.index) return;
    this.costs = costs;
    this.answered();
  }

  protected override onFirst() {
    const { ui } = this;
    ui.money1.setType(Money.JINBI);
    ui.money2.setType(Money.SHUIJING);
    // The money tree stands below dialogs.
    this.press(ui.money1, () => this.close());
    this.press('btnTrans', () => {
      // Nothing is bought whose price can't be seen.
      if (!this.costs) this.askForRest();
      else this.ifSure(() => this.send(() => this.roll.ask(this.work)));
    });
    this.press('btnSave', () => {
      const { id, index } = this.work.hero;
      if (this.newData) this.send(() => Msg.CG_SHUIJING_TRANS_SAVE(id, index));
    });
  }

  override onShow() {
    const { ui, oldData, newData, costs } = this;
    showCrystal(ui.now, oldData);
    showCrystal(ui.next, newData ?? oldData, !newData);
    ui.box.height = CHANGE_HEIGHT - roomLeft(oldData, newData);
    ui.gold.visible = ui.stone.visible = !!costs;
    ui.gold.setCost(ItemConst.ITEM_GOLD, costs?.needJinbi ?? 0);
    ui.stone.setCost(ItemConst.ITEM_SHUIJING_UPLEVEL_ID, costs?.needItemCnt ?? 0);
    centerRow([ui.gold, ui.stone], ui.box.width, 40);
    ui.btnSave.visible = !!newData;
    centerRow([ui.btnSave, ui.btnTrans], ui.box.width);
  }

  private ifSure(run: () => void) {
    if (this.oldData.rare < PRECIOUS || !this.alert) {
      run();
      return;
    }
    const { work } = this;
    const question = Global.isFlindor() ? '确定要转换通行证吗？' : '确定要转换饰品吗？';
    const answered = (answer: 0 | 1, ticked: boolean) => {
      this.alert = !ticked;
      if (answer === Alert.CONFIRM && work === this.work && this.inStage()) run();
    };
    Alert.show(question, answered, Alert.TWO, true);
  }

  /** While one thing is on its way, or its outcome not in sight yet, neither can be asked for. */
  private send(ask: () => boolean) {
    if (!isBeingPolished(this.shown) && ask()) for (const button of [this.ui.btnTrans, this.ui.btnSave]) lock(button);
  }

  GC_SHUIJING_TRANS_DO({ item }: ReceivedFields['GC_SHUIJING_TRANS_DO']) {
    const work = this.roll.answered();
    if (!this.inStage() || work !== this.work) return;
    polish(this.shown, this.ui, () => {
      this.newData = item;
      this.refresh();
    });
  }

  GC_SHUIJING_TRANS_SAVE() {
    if (this.inStage() && this.newData) this.show(this.newData, this.work.hero);
  }
}
