import { HeroBag } from '../../gamekit/bags/HeroBag';
import type { DataHero } from '../../gamekit/cells/GridData';
import { showOpenSlot } from '../../gamekit/cells/gearSlots';
import { ifSure } from '../../uikit/ifSure';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../uikit/panel';
import { DianJiangTaiPanel } from './DianJiangTaiPanel';
import { DianJiangTaiRetirePanelScene } from './DianJiangTaiRetirePanel.scene';
import { Fighters } from './fighters';
import { fightsSomewhere, isMissed, isPrecious } from './questions';
import { RetireRewardPanel } from './RetireRewardPanel';

const MOST = 10;
const MOST_STARS = 6;
/** Nobody with more of them leaves by himself. */
const COMMON_STARS = 5;

/** Heroes who are not needed leave, and leave behind what was spent on them. */
export class DianJiangTaiRetirePanel extends BasePanel<typeof DianJiangTaiRetirePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DianJiangTaiRetirePanelScene;
  private selectFenJie: readonly DataHero[] = [];
  /** Of whom the player knows that they fight, and has said that they may leave. */
  private readonly agreed = new Set<DataHero>();
  /** Who shall leave as soon as he is unlocked. */
  private unlocked?: DataHero;
  /** What waits until it is known who fights. */
  private next?: () => void;

  protected override onHosted() {
    this.selectFenJie = [];
    this.agreed.clear();
    this.unlocked = this.next = undefined;
  }

  protected override onFirst() {
    this.ui.leaving.forEach((cell, i) => {
      cell.setClick(() => this.take(this.selectFenJie[i]));
    });
    this.press('btnClear', () => this.select([]));
    this.ask('btnAuto', () =>
      this.whenFightersAreKnown(() =>
        this.select(this.whoCanLeave.filter((hero) => this.isCommon(hero)).slice(0, MOST)),
      ),
    );
    this.ask('btnRetire', () =>
      this.whenFightersAreKnown(() => {
        if (this.chosen.length) RetireRewardPanel.instance.show(this.chosen);
        else Toast.show('请选择武将');
      }),
    );
  }

  /** Says whether it has to wait. */
  private whenFightersAreKnown(run: () => void) {
    if (Fighters.areAsked) this.next = run;
    else run();
    return Fighters.areAsked;
  }
  /** One more line-up has come. */
  showFighters() {
    if (!this.inStage()) return;
    this.refresh();
    const { next } = this;
    if (!next || Fighters.areAsked) return;
    this.next = undefined;
    next();
  }

  /** Those with the fewest stars first. */
  private get whoCanLeave() {
    return HeroBag.getActiveHeros(false)
      .filter(({ star }) => star <= MOST_STARS)
      .sort((a, b) => a.star - b.star);
  }
  private isCommon(hero: DataHero) {
    return hero.star <= COMMON_STARS && !hero.isLock && !isPrecious(hero) && !Fighters.battleOf(hero);
  }

  /** Whoever has gone or was locked meanwhile is no longer among them, nor who turned out to fight. */
  private get chosen() {
    return this.selectFenJie.filter(
      (hero) => HeroBag.isStillHere(hero) && !hero.isLock && (this.agreed.has(hero) || !Fighters.battleOf(hero)),
    );
  }
  select(heroes: readonly DataHero[]) {
    this.next = undefined;
    this.selectFenJie = heroes;
    this.refresh();
  }

  override onShow() {
    const { ui, whoCanLeave } = this;
    const { chosen } = this;
    this.selectFenJie = chosen;
    DianJiangTaiPanel.instance.updateStaticData();
    ui.txtCount.rawText = Lang.getLang('可遣散的武将：') + whoCanLeave.length;
    ui.empty.visible = !whoCanLeave.length;
    ui.btnClear.visible = chosen.length > 0;
    ui.btnAuto.visible = !chosen.length;
    ui.list.show(whoCanLeave, ({ bg, info }, hero) => {
      info.setLock(hero.isLock === 1 || !!Fighters.battleOf(hero));
      info.setChoose(chosen.includes(hero));
      bg.setClickCallFun(() => this.touch(hero));
    });
    ui.leaving.forEach((cell, i) => {
      if (chosen[i]) cell.setData(chosen[i]);
      else showOpenSlot(cell);
    });
  }

  // Who leaves

  private take(hero: DataHero | undefined) {
    if (hero) this.select(this.selectFenJie.filter((one) => one !== hero));
  }

  private touch(hero: DataHero) {
    if (this.selectFenJie.includes(hero)) this.take(hero);
    else if (this.selectFenJie.length >= MOST) Toast.show('选择队列已满');
    else if (hero.isLock) {
      ifSure(['是否将该武将解锁？'], () => {
        this.unlocked = hero;
        Msg.CG_HERO_BAG_LOCK(0, hero.id, hero.index);
      });
    } else this.add(hero);
  }

  private add(hero: DataHero) {
    const battles = fightsSomewhere(hero);
    ifSure([...battles, ...isMissed(hero)], () => {
      const { selectFenJie } = this;
      if (battles.length) this.agreed.add(hero);
      if (!selectFenJie.includes(hero) && selectFenJie.length < MOST) this.select([...selectFenJie, hero]);
    });
  }

  GC_HERO_BAG_LOCK({ heroIndex, isLock }: ReceivedFields['GC_HERO_BAG_LOCK']) {
    if (!this.inStage()) return;
    const { unlocked } = this;
    this.refresh();
    if (unlocked?.index !== heroIndex || isLock) return;
    this.unlocked = undefined;
    this.add(unlocked);
  }
}
