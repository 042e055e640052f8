/*
 * Shows one boat of bandits and starts fights against it. show sets the place that is wanted,
 * query asks for it, and the answer is drawn together with what Sea holds for the same place: the
 * answer says who is aboard and what can be won, Sea says whether they are beaten.
 */
import { Combat } from '../../../data/Combat';
import { Money } from '../../../gamekit/widgets/moneySources';
import { showDrops } from '../../../gamekit/widgets/showDrops';
import { momentIn } from '../../../uikit/countdown';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { Question } from '../../../uikit/Question';
import { showFoes } from '../showFoes';
import { KING } from './FiefBossPanel';
import { FiefEnemyPanelScene } from './FiefEnemyPanel.scene';
import { fight, sweep } from './raids';
import { isBeaten, Sea } from './Sea';
import { HULL, showHull } from './showBoat';
import { showRefresh } from './showRefresh';

const GROUP = 2;

/** A boat of bandits: who is in it, and what they have to lose. */
export class FiefEnemyPanel extends BasePanel<typeof FiefEnemyPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FiefEnemyPanelScene;
  private readonly city = this.subject<number>();
  /** The answer may number them in another way. */
  private readonly foes = new Question((city: number) => Msg.CG_GARDEN_COPY_INFO(GROUP, city));
  private told!: ReceivedFields['GC_GARDEN_COPY_INFO'];
  private end = 0;

  /** By its place on the sea. */
  show(city: number) {
    // Set before present, since query reads it.
    this.city.wanted = city;
    this.present();
  }

  protected override query() {
    return this.foes.ask(this.city.wanted);
  }
  GC_GARDEN_COPY_INFO(told: ReceivedFields['GC_GARDEN_COPY_INFO']) {
    // The order matters: the king's answers share this message, and must be dropped before
    // answered() is called, or one could pass for the answer to this question.
    if (told.kind === KING || !this.foes.answered()) return;
    this.told = told;
    this.end = momentIn(told.leftTime);
    this.answered();
  }
  /** They may have been beaten meanwhile, or have come back. */
  GC_GARDEN_COPY() {
    this.refresh();
  }

  protected override onFirst() {
    this.ui.orders.setType(Money.ZILUOLAN);
    // Read at the press, as told changes with the boat. It is the index from the answer, which
    // need not be the place on the sea.
    const copy = () => String(this.told.index);
    this.press('btnFight', () => fight(this, Combat.FIEF_ENEMY, copy()));
    this.press('btnSweep', () => sweep(this, Combat.FIEF_ENEMY, copy()));
  }

  override onShow() {
    const { ui } = this;
    const { heros, rewards, probableRewards } = this.told;
    const city = Sea.cityAt(this.city.shown);
    // A place that Sea does not list counts as not beaten, and the buttons stay enabled.
    const isOver = !!city && isBeaten(city);
    showHull(ui, HULL, isOver);
    ui.btnFight.disabled = ui.btnSweep.disabled = isOver;
    showFoes(ui.foes, heros);
    showDrops(ui.rewards, rewards, probableRewards);
    showRefresh(this.shown, ui.txtRefresh, this.end);
  }
}
