/*
 * Shows eight rankings, chosen by two rows of tabs: whose deeds are compared, and which kind of
 * deed. Scope and kind together give the number of one billboard, which is asked for and compared
 * with the answer. The entries are read from BillboardData when drawing, and only the player's own
 * rank is kept here.
 */
import { BillboardType } from '../../../../data/billboard';
import { Help } from '../../../../data/Help';
import { BillboardData } from '../../../../gamekit/bags/BillboardData';
import { CommonHelpPanel } from '../../../../gamekit/tips/CommonHelpPanel';
import { showPodium, showRanking } from '../../../../gamekit/widgets/showRanking';
import type { BillboardEntryInfo, BillboardGroupInfo } from '../../../../net/records';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../../uikit/panel';
import { FamilyMjRankListScene } from './FamilyMjRankList.scene';

const { ROLE_SELF_UNION_GRIDNUM: TYPE_GUILD, ROLE_ALL_UNION_GRIDNUM: TYPE_ALL } = BillboardType;
/**
 * Indexed by the scope's tab. The kind is added to the base, so the four billboards of a scope
 * must have consecutive numbers in the order of the tabs.
 */
const bases = [TYPE_GUILD, TYPE_ALL];
/**
 * Indexed by kind, in the order of the scene's second row of tabs. With kind 0 an arg of 12 reads
 * 翻开12格.
 */
const values = ['翻开{1}格', '击杀{1}只', '助战{1}次', '击杀{1}人'];

/** Who has done most in the relic this week, in the player's guild and among all. */
export class FamilyMjRankList extends BasePanel<typeof FamilyMjRankListScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjRankListScene;
  /** The own guild, or all. */
  private readonly scope = this.subject(0);
  private readonly kind = this.subject(0);
  private own?: BillboardGroupInfo;

  override open() {
    // Starts from the first tabs when the panel is not on the stage; opening it again while it is
    // there keeps the player's choice.
    if (!this.inStage()) this.scope.wanted = this.kind.wanted = 0;
    super.open();
  }

  private get wanted() {
    return bases[this.scope.wanted] + this.kind.wanted;
  }
  protected override query() {
    return Msg.CG_BILLBOARD_QUERY(this.wanted);
  }
  GC_BILLBOARD_QUERY({ type, ownRank, isEnd }: ReceivedFields['GC_BILLBOARD_QUERY']) {
    // Answers for another billboard are ignored, as are those not marked as the end, so the panel
    // is not drawn before the list is complete.
    if (type !== this.wanted || !isEnd) return;
    this.own = ownRank;
    this.answered();
  }

  protected override onFirst() {
    const { tabs, kinds } = this.ui;
    this.press('btnRule', () => CommonHelpPanel.instance.show(Help.RELIC_RANKING));
    tabs.on('choose', this, () => {
      // Both choices are set before present(), so that a single request goes out for the new
      // scope's first kind.
      this.scope.wanted = tabs.selected;
      this.kind.wanted = 0;
      this.present();
    });
    this.askByTab(kinds, this.kind);
  }

  override onShow() {
    const { tabs, kinds, podium, ranks } = this.ui;
    // Drawing goes by what is shown, not by what is wanted, so tabs, wording and entries belong
    // together even while another ranking is on its way.
    const [scope, kind] = [this.scope.shown, this.kind.shown];
    tabs.selected = scope;
    kinds.selected = kind;
    const value = ({ arg }: BillboardEntryInfo) => Lang.getLangArg(values[kind], [arg]);
    // Takes the first entry of each group; an empty group adds nothing, where indexing it would
    // leave a hole in the list.
    const all = BillboardData.getBillboardDataByType(bases[scope] + kind).flatMap(({ group }) => group.slice(0, 1));
    showPodium(podium, all, { role: ({ roleBase }) => roleBase, value });
    showRanking(ranks, all, this.own?.group[0], { value });
  }
}
