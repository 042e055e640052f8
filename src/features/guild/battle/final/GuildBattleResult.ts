import { ResLoader } from '../../../../base/ResLoader';
import type { ViewOf } from '../../../../engine/scene';
import { showMark } from '../../../../gamekit/contests/showMark';
import { fireworksFiles, letOff } from '../../../../gamekit/fireworks/letOff';
import type { UnionWarFinalRecordInfo } from '../../../../net/records';
import { turnForever } from '../../../../uikit/motion';
import { BasePanel, Msg, only, type ReceivedFields, Toast } from '../../../../uikit/panel';
import { stageNames } from '../campaign/stageNames';
import { GuildBattleDetailPanel } from '../fights/GuildBattleDetailPanel';
import { showGuild } from '../showGuild';
import { outcomeOf } from './bracket';
import { GuildBattleResultScene } from './GuildBattleResult.scene';
import { heightOf, placesOf } from './places';

const FIRST = 1;
const FINAL = 4;

/** The matches of one stage of the final, and who has won them. */
export class GuildBattleResult extends BasePanel<typeof GuildBattleResultScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GuildBattleResultScene;
  private stage = FIRST;
  private matches: readonly UnionWarFinalRecordInfo[] = [];
  /** The player has just asked for it, and does not come back from a fight. */
  private isNew = false;

  show(stage: number) {
    this.stage = stage;
    this.isNew = true;
    if (stage === FINAL) ResLoader.preLoad(fireworksFiles());
    this.present();
  }

  protected override query() {
    return Msg.CG_UNION_WAR_FINAL_RECORD_QUERY(this.stage);
  }

  GC_UNION_WAR_FINAL_RECORD_QUERY({ stage, matches }: ReceivedFields['GC_UNION_WAR_FINAL_RECORD_QUERY']) {
    if (stage !== this.stage) return;
    this.matches = matches;
    if (matches.length) this.answered();
    else {
      Toast.show('结算中');
      this.close();
    }
  }

  /** The page below asks when the next stage begins. */
  GC_UNION_WAR_FINAL_MATCH() {
    this.renew();
  }

  override onShow() {
    const { ui, stage, matches } = this;
    ui.txtTitle.text = stageNames[stage - 1] ?? '';
    ui.box.height = heightOf(stage);
    ui.type1Box.visible = stage === FIRST;
    ui.type4Box.visible = stage === FINAL;
    if (stage === FIRST) this.showList();
    if (stage === FINAL) this.showChampion(matches[0]);
    const places = placesOf(stage);
    ui.brackets.forEach((bracket, i) => {
      const match = matches[i];
      const place = places[i];
      bracket.visible = !!match && !!place;
      if (!match || !place) return;
      Object.assign(bracket, place);
      const { winner, entrants } = outcomeOf(match);
      bracket.unknown.visible = !winner;
      bracket.winner.visible = !!winner;
      showGuild(bracket.winner, winner);
      showGuild(bracket.first, entrants[0]);
      showGuild(bracket.second, entrants[1]);
      bracket.btnDetail.visible = match.vestId !== '';
      this.press(bracket.btnDetail, () => GuildBattleDetailPanel.instance.show(match.vestId, stage));
    });
  }

  private showList() {
    this.ui.type1Box.list.show(this.matches, (row, match) => this.showDuel(row, match));
  }

  private showDuel(view: Duel, match: UnionWarFinalRecordInfo) {
    const { ourUnion, enemyUnion, vestId } = match;
    const { winner } = outcomeOf(match);
    showGuild(view.own, ourUnion);
    showGuild(view.rival, enemyUnion);
    view.ownResult.visible = !!winner && ourUnion.bannerID > 0;
    view.rivalResult.visible = !!winner && enemyUnion.bannerID > 0;
    showMark(view.ownResult, winner === ourUnion);
    showMark(view.rivalResult, winner === enemyUnion);
    view.btnVideo.visible = vestId !== '' && ourUnion.bannerID > 0 && enemyUnion.bannerID > 0;
    this.press(view.btnVideo, () => GuildBattleDetailPanel.instance.show(vestId, this.stage));
  }

  private showChampion(match: UnionWarFinalRecordInfo) {
    const { type4Box: view } = this.ui;
    const { winner } = outcomeOf(match);
    showGuild(view, winner);
    view.unknown.visible = !winner;
    view.rays.visible = !!winner;
    view.vs.visible = !winner;
    turnForever(this.shown, view.rays);
    this.showDuel(view.duel, match);
  }

  /** Whoever comes to see the champion sees the fireworks as well. */
  protected override onAppear() {
    const { isNew, ui, stage, matches } = this;
    this.isNew = false;
    if (isNew && stage === FINAL && outcomeOf(matches[0]).winner) {
      letOff(ui, { x: ui.width / 2, y: ui.height - 60, count: 7 });
    }
  }
}

type Duel = ViewOf<typeof GuildBattleResultScene>['type4Box']['duel'];
