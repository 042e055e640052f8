/*
 * Shows the heroes a statue wants to see and lets the player bring his own or ask the guild for
 * them. show sets the cell, query asks about it, and each answer replaces told, from which onShow
 * draws the slots. Choosing a hero sends a message but does not touch told, so a slot changes only
 * when the next answer comes.
 */
import { Help } from '../../../../data/Help';
import { HeroBag } from '../../../../gamekit/bags/HeroBag';
import type { DataHero } from '../../../../gamekit/cells/GridData';
import { askFight } from '../../../../gamekit/fights/askFight';
import { CailiaoChoosePanel } from '../../../../gamekit/growth/CailiaoChoosePanel';
import { CommonHelpPanel } from '../../../../gamekit/tips/CommonHelpPanel';
import { BasePanel, Msg, only, type ReceivedFields, type UnionRelicHeroCondInfo } from '../../../../uikit/panel';
import { centerRow } from '../../../../uikit/places';
import { Question } from '../../../../uikit/Question';
import { Relic } from '../Relic';
import { Cooldown } from './Cooldown';
import { heroesFor, Wanted } from './conditions';
import { FamilyMjHeroCollectScene } from './FamilyMjHeroCollect.scene';
import { showWanted } from './wantedHero';

const LENT = { title: '武将派遣', note: '被派遣的武将不会被消耗' };
const SHOW_HEROES = 3;
const HEROES = 2;
const MOST_SLOTS = 3;
const Slot = { OPEN: 0, OWN: 1, LENT: 2 } as const;

type SlotView = FamilyMjHeroCollect['ui']['dropBox']['slots'][number];

/** The heroes whom a statue wants to see before it gives way. They are only shown to it. */
export class FamilyMjHeroCollect extends BasePanel<typeof FamilyMjHeroCollectScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjHeroCollectScene;
  private readonly gridId = this.subject(0);
  private readonly question = new Question((gridId: number) =>
    Msg.CG_UNION_TERR_RELIC_BOSS_FIGHT_INFO(gridId, SHOW_HEROES),
  );
  private told!: ReceivedFields['GC_UNION_TERR_RELIC_SJ_QUERY'];
  /** One for each slot. */
  private cooldowns: readonly Cooldown[] = [];

  show(gridId: number) {
    // Has to come before present(), as onShow takes one for each slot. Each call of show starts
    // with fresh ones, so no wait carries over from the cell shown before.
    this.cooldowns = Array.from({ length: MOST_SLOTS }, () => new Cooldown());
    this.gridId.wanted = gridId;
    this.present();
  }

  protected override query() {
    return this.question.ask(this.gridId.wanted);
  }
  /** It comes again whenever a slot has changed. */
  GC_UNION_TERR_RELIC_SJ_QUERY(told: ReceivedFields['GC_UNION_TERR_RELIC_SJ_QUERY']) {
    // An answer for a cell that is no longer wanted is dropped, so told fits the cell on show.
    if (this.question.answered() !== this.gridId.wanted) return;
    this.told = told;
    this.answered();
  }
  /** The statue has given way. */
  GC_UNION_TERR_RELIC_QUERY() {
    if (this.isOpened && Relic.changed.has(this.gridId.shown)) this.close();
  }

  protected override onFirst() {
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.RELIC_HELP));
    this.press('btnSure', () => {
      const confirm = () => Msg.CG_UNION_TERR_RELIC_SJ_CONFIRM(this.gridId.shown);
      askFight(confirm, { isQuick: true, orElse: () => {} });
    });
  }

  override onShow() {
    const { dropBox, rewards, btnSure, box } = this.ui;
    const { conditions, rewards: items, state } = this.told;
    dropBox.slots.forEach((view, i) => {
      // With two conditions, 0 and 1 are in the array and 2 is not: the third view is hidden and
      // no condition is read for it.
      view.visible = i in conditions;
      if (view.visible) this.showSlot(view, conditions[i], this.cooldowns[i]);
    });
    centerRow(dropBox.slots, dropBox.width, 20);
    rewards.setCenterX(box.width / 2);
    rewards.setDatas(items);
    btnSure.disabled = !state;
  }

  private showSlot(view: SlotView, condition: UnionRelicHeroCondInfo, cooldown: Cooldown) {
    const { status, index, type, star, oldStar } = condition;
    const isOpen = status === Slot.OPEN;
    // For a job, an open slot shows oldStar and a filled one star; otherwise star counts, and
    // oldStar only if that is 0. With star 6 and oldStar 5, an open job slot shows 5, any other
    // slot 6.
    const shown = type === Wanted.JOB ? (isOpen ? oldStar : star) : star || oldStar;
    showWanted(view.hero1, { ...condition, star: shown });
    view.hero1.setGray(isOpen);
    view.plusImg.visible = view.btnAsk1.visible = isOpen;
    view.helpMark.visible = status === Slot.LENT;
    view.hero1.setClick(() => this.touch(condition));
    cooldown.show(this.shown, view.txtTime, isOpen);
    this.press(view.btnAsk1, () => {
      // The wait of this slot begins only if the message reports true. The line is shown again
      // right after, so the clock starts without an answer from the server.
      cooldown.ask(() => Msg.CG_UNION_TERR_RELIC_HELP(HEROES, this.gridId.shown, index));
      cooldown.show(this.shown, view.txtTime);
    });
  }

  private heroIn({ bagIndex }: UnionRelicHeroCondInfo): DataHero[] {
    // A bagIndex of 0 stands for nobody from the player's own bag.
    return bagIndex ? HeroBag.getActiveHeros().filter(({ index }) => index === bagIndex) : [];
  }

  private touch(condition: UnionRelicHeroCondInfo) {
    const gridId = this.gridId.shown;
    const { status, index } = condition;
    if (status === Slot.LENT) {
      Msg.CG_UNION_TERR_RELIC_HELP_INDEX_QUERY(gridId, index);
      return;
    }
    const { conditions, submitted } = this.told;
    // Heroes standing in the other slots are left out, so that one cannot fill two. With 7, 12 and
    // 0 in the slots, a touch on the first gives 12 and 0, and hero 7 can still be chosen there.
    const elsewhere = conditions.flatMap((one) => (one.index === index ? [] : one.bagIndex));
    const heroes = heroesFor(HeroBag.getActiveHeros(), condition).filter((hero) => !elsewhere.includes(hero.index));
    const locked = submitted.map(({ bagIndex }) => bagIndex);
    const choice = { ...LENT, cnt: 1, heroes, chosen: this.heroIn(condition), locked };
    CailiaoChoosePanel.instance.show(choice, ([hero]) => {
      // Confirming with nobody chosen sends 0, which heroIn reads as an empty slot. The panel may
      // have gone by the time the choice is made, hence the test; gridId was taken at the touch,
      // so the hero goes to the statue he was chosen for.
      if (this.inStage()) Msg.CG_UNION_TERR_RELIC_SJ_SUBMIT(gridId, index, hero?.index ?? 0);
    });
  }
}
