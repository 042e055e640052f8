import { EventPage, type EventTab, Lang, Msg, only, type ReceivedFields } from '../../../gamekit/events/page';
import { BR } from '../../../uikit/markup';
import { AbsHeroDetailPanelScene } from './AbsHeroDetailPanel.scene';

/** Who can be drawn in an event, and by which rules. */
export class AbsHeroDetailPanel extends EventPage<typeof AbsHeroDetailPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = AbsHeroDetailPanelScene;
  override res = ['grid'];
  private detail?: ReceivedFields['GC_ABS_ACT_SUMMON_ELITE_DETAIL_QUERY'];

  protected override askAbout(event: EventTab) {
    return Msg.CG_ABS_ACT_SUMMON_ELITE_DETAIL_QUERY(event.id);
  }

  GC_ABS_ACT_SUMMON_ELITE_DETAIL_QUERY(detail: ReceivedFields['GC_ABS_ACT_SUMMON_ELITE_DETAIL_QUERY']) {
    this.detail = detail;
    this.answered();
  }

  override onShow() {
    const { heroes, panel, txtRules, box } = this.ui;
    const { heros = [], rules = [] } = this.detail ?? {};
    heroes.setCenterX(box.width / 2);
    heroes.setDatas(heros);
    txtRules.text = rules.map(({ str }, i) => Lang.fill('{1}、{2}', [i + 1, str])).join(BR + BR);
    panel.toTop();
  }
}
