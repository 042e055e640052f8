import { showMark } from '../../../../gamekit/contests/showMark';
import type { UnionWarFinalRecordInfo } from '../../../../net/records';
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

  show(stage: number) {
    this.stage = stage;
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

  override onShow() {
    const { ui, stage, matches } = this;
    ui.txtTitle.text = stageNames[stage - 1] ?? '';
    ui.box.height = heightOf(stage);
    ui.type1Box.visible = stage === FIRST;
    if (stage === FIRST) this.showList();
    const places = placesOf(stage);
    ui.brackets.forEach((bracket, i) => {
      const match = matches[i];
      const place = places[i];
      bracket.visible = !!match && !!place;
      if (!match || !place) return;
      Object.assign(bracket, place);
      const { winner, entrants } = outcomeOf(match);
      bracket.crown.visible = stage === FINAL;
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
    this.ui.type1Box.list.show(
      this.matches,
      (row, match) => {
        const { ourUnion, enemyUnion, vestId } = match;
        const { winner } = outcomeOf(match);
        showGuild(row.own, ourUnion);
        showGuild(row.rival, enemyUnion);
        row.ownResult.visible = !!winner && ourUnion.bannerID > 0;
        row.rivalResult.visible = !!winner && enemyUnion.bannerID > 0;
        showMark(row.ownResult, winner === ourUnion);
        showMark(row.rivalResult, winner === enemyUnion);
        row.btnVideo.visible = vestId !== '' && ourUnion.bannerID > 0 && enemyUnion.bannerID > 0;
        this.press(row.btnVideo, () => GuildBattleDetailPanel.instance.show(vestId, this.stage));
      },
      'top',
    );
  }
}
