import type { ViewOf } from '../../../../engine/scene';
import { showTeam } from '../../../../gamekit/contests/showTeam';
import type { UnionTerrWarSituationInfo } from '../../../../net/records';
import type { MagicEffect } from '../../../../uikit/figures/MagicEffect';
import { playMagic } from '../../../../uikit/figures/playMagic';
import { SkeletonSprite } from '../../../../uikit/figures/SkeletonSprite';
import { BasePanel, Msg, only, type ReceivedFields, Toast } from '../../../../uikit/panel';
import { showGuilds } from '../showGuilds';
import { Territory } from '../Territory';
import { FamilyMjWarSituationPanelScene } from './FamilyMjWarSituationPanel.scene';
import { MjFightDetail } from './MjFightDetail';

const VICTORY = 10100;
const DEFEAT = 10101;

type View = ViewOf<typeof FamilyMjWarSituationPanelScene>;

/** Both guilds on one road: who has fallen, who fights, and who still waits. */
export class FamilyMjWarSituationPanel extends BasePanel<typeof FamilyMjWarSituationPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjWarSituationPanelScene;
  /** From 0 on. */
  private readonly way = this.subject(0);
  private road?: ReceivedFields['GC_UNION_TERR_WAR_LOGBUCH_QUERY'];
  private banner?: MagicEffect;

  show(way = 0) {
    this.way.wanted = way;
    this.present();
  }

  protected override query() {
    return Msg.CG_UNION_TERR_WAR_LOGBUCH_QUERY(this.way.wanted + 1);
  }

  GC_UNION_TERR_WAR_LOGBUCH_QUERY(road: ReceivedFields['GC_UNION_TERR_WAR_LOGBUCH_QUERY']) {
    if (road.way !== this.way.wanted + 1) return;
    this.road = road;
    this.answered();
  }

  /** The page below asks when the next phase begins. */
  GC_UNION_TERR_WAR_QUERY() {
    this.renew();
  }

  /** Somebody has fallen on this road. */
  GC_UNION_TERR_WAR_ONLINE_MSG({ troops }: ReceivedFields['GC_UNION_TERR_WAR_ONLINE_MSG']) {
    const { shown } = this.way;
    const now = troops[shown];
    if (!this.road || !now) return;
    const { ourUnion, enemyUnion } = this.road;
    const isOld = ourUnion.teamCnt[shown] !== now.ourNowCnt || enemyUnion.teamCnt[shown] !== now.enemyNowCnt;
    if (isOld) this.renew();
  }

  protected override onFirst() {
    this.askByTab(this.ui.tabs, this.way);
    this.press('btnShiKuang', () => {
      const { ourUnion, enemyUnion } = this.road ?? {};
      if (ourUnion?.teamList.length && enemyUnion?.teamList.length) MjFightDetail.instance.show(this.way.shown);
      else Toast.show('此路无战斗');
    });
  }

  override onShow() {
    const { ui, road, way } = this;
    ui.tabs.selected = way.shown;
    if (!road) return;
    const { ourUnion, enemyUnion } = road;
    const [ours, enemies] = [ourUnion, enemyUnion].map(({ teamCnt }) => teamCnt[way.shown] ?? 0);
    const isDecided = ours > 0 !== enemies > 0 && enemyUnion.teamList.length > 0;
    showGuilds(ui.guilds, [ourUnion, enemyUnion], ({ teamCnt, teamList }) =>
      teamList.length ? `${teamCnt[way.shown] ?? 0}/${teamList.length}` : '',
    );
    // The front is where both meet.
    this.showTeams(ui.ours, ourUnion, (a, b) => b.index - a.index);
    this.showTeams(ui.enemies, enemyUnion, (a, b) => a.index - b.index);
    ui.enemies.visible = !isDecided;
    ui.empty.visible = !enemyUnion.teamList.length;
    this.showOutcome(isDecided, ours > 0);
  }

  private showTeams(
    list: View['ours'],
    { teamList, nowIndex }: UnionTerrWarSituationInfo,
    order: (a: { index: number }, b: { index: number }) => number,
  ) {
    const teams = teamList.toSorted(order);
    list.show(teams, (row, { index, heroInfo }) => {
      const hasFallen = index <= nowIndex;
      row.txtIndex.rawText = index;
      row.txtIndex.alpha = hasFallen ? 0.45 : 1;
      row.fights.visible = Territory.isFought && index === nowIndex + 1;
      showTeam(row.team, heroInfo);
      for (const { hero } of row.team.cells) hero.setGray(hasFallen);
    });
    list.scrollToItem(teams.findIndex(({ index }) => index === nowIndex + 1));
  }

  private showOutcome(isDecided: boolean, isWon: boolean) {
    const { outcome } = this.ui;
    outcome.visible = isDecided;
    this.banner?.dispose();
    this.banner = undefined;
    if (!isDecided) return;
    outcome.imgResult.skin = `familyMj/gh_img_${isWon ? 'shengli' : 'shibai'}.jpg`;
    this.banner = playMagic(outcome.banner, 0, 0, isWon ? VICTORY : DEFEAT, {
      type: SkeletonSprite.TYPE_LANG,
      scale: 0.8,
      autoDispose: false,
    });
  }

  protected override onHide() {
    this.banner?.dispose();
    this.banner = undefined;
  }
}
