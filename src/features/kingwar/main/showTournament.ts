/*
 * Fills the tournament box from the server's answer on the season: two figures face to face, the
 * stage with its dates, the hours for betting, and the row of buttons. It keeps nothing between
 * calls, so each answer can simply be shown over the last.
 */
import type { ViewOf } from '../../../engine/scene';
import { font } from '../../../uikit/markup';
import { Lang, type ReceivedFields } from '../../../uikit/panel';
import { toMonthAndDay } from '../../../uikit/times';
import type { KingWarMainPanelScene } from './KingWarMainPanel.scene';

type View = ViewOf<typeof KingWarMainPanelScene>['boxTournament'];

/** The lords who face each other before the palace. */
const rivals = ['404016', '105002'];
const BETTING = { colour: '#8dffb8', size: 20 };

/** How far the tournament has come. */
export function showTournament(view: View, { season, hasMingren }: ReceivedFields['GC_KINGWAR_GOD_DOOR_QUERY']) {
  const { stateName, stateDesc, stateStartTS, stateEndTS } = season;
  [view.hero1, view.hero2].forEach((hero, i) => {
    hero.scaleX = i ? -1 : 1;
    // The body is set only where it differs, so showing the same pair again doesn't set it anew.
    if (hero.bodyID !== rivals[i]) hero.body = rivals[i];
  });
  view.txtStage.text = stateName;
  view.txtStageDesc.text = stateDesc;
  view.txtStageDates.rawText = Lang.fill('{1}-{2}', [toMonthAndDay(stateStartTS), toMonthAndDay(stateEndTS)]);
  const { colour, size } = BETTING;
  view.txtBets.text = Lang.getLangArg('中午{1}为竞猜下注时间', [font(Lang.getLang('12点-21点'), colour, size)]);
  showWays(view, hasMingren === 1);
}

/** In the middle, however many there are. */
function showWays({ btnFamous, btnPrizes, btnExchange, btnSchedule }: View, hasFamous: boolean) {
  btnFamous.visible = hasFamous;
  // Has to follow the line above: the places are dealt out by what is visible now.
  const ways = [btnFamous, btnPrizes, btnExchange, btnSchedule].filter(({ visible }) => visible);
  ways.forEach((way, i) => {
    // The row is centred on 318, with steps of 132. Four buttons stand at 120, 252, 384 and 516;
    // three at 186, 318 and 450.
    way.x = 360 - 42 + (i - (ways.length - 1) / 2) * 132;
  });
}
