import { Combat } from '../../../../data/Combat';
import { askFight } from '../../../../gamekit/fights/askFight';
import type { HeroBriefInfo, ItemInfo } from '../../../../net/records';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../../uikit/panel';
import { Question } from '../../../../uikit/Question';
import { LineupPanel } from '../../../lineup/LineupPanel';
import { Cooldown } from '../help/Cooldown';
import { Relic } from '../Relic';
import { FamilyMjMonsterInfoScene } from './FamilyMjMonsterInfo.scene';
import { showGuards } from './showGuards';

/** Where somebody was found who needs help. */
export const FoundIn = { CHAT: 1, LIST: 2 } as const;

const FIGHT = 1;
const GUARDS = 1;
/** Where the only button stands, and where the second of two does. */
const ALONE = 220;
const BESIDE = 350;

interface Place {
  gridId: number;
  /** Whose statue it is, if not the player's own. */
  uuid?: string;
  type?: number;
}
interface Told {
  heros: readonly HeroBriefInfo[];
  rewards: readonly ItemInfo[];
  /** Of the player's own heroes nobody stands any more. */
  isLost?: boolean;
  /** How often the player can still help today. */
  leftCnt?: number;
}

/** The guards of a statue: the player's own, whom others can weaken, or those of somebody who has asked for help. */
export class FamilyMjMonsterInfo extends BasePanel<typeof FamilyMjMonsterInfoScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjMonsterInfoScene;
  private readonly place = this.subject<Place>();
  private told!: Told;
  private readonly help = new Cooldown();
  /** Answers don't say whose guards they tell of. */
  private readonly own = new Question((gridId: number) => Msg.CG_UNION_TERR_RELIC_BOSS_FIGHT_INFO(gridId, FIGHT));
  private readonly others = new Question(({ uuid = '', gridId }: Place) =>
    Msg.CG_UNION_TERR_RELIC_HELP_QUERY(uuid, gridId),
  );

  show(gridId: number) {
    this.place.wanted = { gridId };
    this.present();
  }
  /** Those of somebody else. */
  show2(place: Required<Place>) {
    this.place.wanted = place;
    this.present();
  }

  protected override query() {
    const { wanted } = this.place;
    return wanted.uuid ? this.others.ask(wanted) : this.own.ask(wanted.gridId);
  }

  /** It comes again whenever a member has helped. */
  GC_UNION_TERR_RELIC_BOSS_FIGHT_INFO({
    heros,
    rewards,
    state,
  }: ReceivedFields['GC_UNION_TERR_RELIC_BOSS_FIGHT_INFO']) {
    const gridId = this.own.answered();
    const { wanted } = this.place;
    if (wanted && !wanted.uuid && wanted.gridId === gridId) this.tell({ heros, rewards, isLost: state === 1 });
  }
  GC_UNION_TERR_RELIC_HELP_QUERY(told: ReceivedFields['GC_UNION_TERR_RELIC_HELP_QUERY']) {
    if (this.others.answered() === this.place.wanted) this.tell(told);
  }
  private tell(told: Told) {
    this.told = told;
    this.answered();
  }

  /** The statue is another thing now. */
  GC_UNION_TERR_RELIC_QUERY() {
    const { uuid, gridId } = this.place.shown ?? {};
    if (this.isOpened && !uuid && Relic.changed.has(gridId ?? 0)) this.close();
  }

  protected override onFirst() {
    this.press('btnAskHelp', () => {
      this.help.ask(() => Msg.CG_UNION_TERR_RELIC_HELP(GUARDS, this.place.shown.gridId, 0));
      this.help.show(this.shown, this.ui.txtTime);
    });
    this.press('btnFight', () => this.fight());
  }

  override onShow() {
    const { ui, told } = this;
    const isHelp = told.leftCnt !== undefined;
    showGuards(ui, told.heros, told.rewards);
    ui.btnAskHelp.visible = !isHelp;
    ui.btnFight.x = isHelp ? ALONE : BESIDE;
    ui.txtNote.visible = isHelp;
    ui.txtLeftCnt.rawText = isHelp ? `${Lang.getLang('剩余助战次数：')}${told.leftCnt}` : '';
    this.help.show(this.shown, ui.txtTime, !isHelp);
  }

  private fight() {
    const { uuid, gridId, type } = this.place.shown;
    const { isLost, leftCnt } = this.told;
    if (uuid) {
      if (leftCnt) LineupPanel.instance.show(Combat.RELIC_MONSTER, [uuid, gridId, type].join('|'));
      else Toast.show('您今日的助战次数已经用完');
    } else if (isLost) Toast.show('您的所有武将已全部阵亡，战斗无法开启');
    // The floor stays until the fight begins.
    else askFight(() => Msg.CG_COMBAT_BEGIN(String(gridId), Combat.RELIC_TREASURE));
  }
}
