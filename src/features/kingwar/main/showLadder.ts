/*
 * Fills the ladder box from one `KingBattleInfo`: rank, place, teams, score and idle income. Texts
 * and flags are written at once, while the celebration and the filling of the score bar wait for
 * the callback of `whenStageSeen`. Tweens and the timer are tied to `shown`; the idle clock runs
 * under the key 'idle', and each call stops the old one before it may start another. The rules on
 * scores, bouts and the chest are kept in `standing`.
 */
import { SoundManager } from '../../../base/SoundManager';
import { whenStageSeen } from '../../../boot/stageSeen';
import { clock } from '../../../engine/clock';
import type { Owner } from '../../../engine/owner';
import type { ViewOf } from '../../../engine/scene';
import { every, stop } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { burst } from '../../../gamekit/growth/celebrate';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { numberFix } from '../../../uikit/numbers';
import { type KingBattleInfo, Lang } from '../../../uikit/panel';
import { toClockHMS } from '../../../uikit/times';
import type { KingWarMainPanelScene } from './KingWarMainPanel.scene';
import { boutsOf, isChestReady, isProving, scoreBar } from './standing';

type View = ViewOf<typeof KingWarMainPanelScene>['boxLadder'];

const RUNNING = 1;
const STOPPED = -1;
const FILLING = 700;

/**
 * How the player stands on the ladder. `toldAt` is when the server has said so. What a match has changed happens before his
 * eyes.
 */
export function showLadder(view: View, info: KingBattleInfo, toldAt: number, shown: Owner, hasRisen: boolean) {
  view.txtRank.text = info.lvName;
  view.txtPlace.rawText = `${Lang.getLang('我的排名')} ${info.rank > 0 ? Lang.getLangArg('第{1}名', [info.rank]) : Lang.getLang('未上榜')}`;
  // `lvIcon` counts from 1 and the effects from 0, so 3 plays 7000102. Without an icon 0 is passed
  // instead of a name.
  keepMagic(view.emblem, 0, 0, info.lvIcon ? `700010${info.lvIcon - 1}` : 0);
  view.btnReward.dot.visible = info.rewardRed === 1;
  view.btnOrder.dot.visible = info.warOrderRed === 1;
  view.txtStrength.label = Lang.getLangArg('体力 {1}', [info.tiliCnt]);
  view.teams.forEach((team, i) => {
    // The first team is never grey, even if `teamCnt` is 0; with 2, grey begins at the third.
    team.grey = i >= Math.max(1, info.teamCnt);
  });
  showScore(view, info);
  whenStageSeen(shown, () => {
    // Goes before the tween, since it puts the bar at 0 for the tween to fill from there. Without
    // a rise the bar starts from the value it still has.
    if (hasRisen) showRise(view);
    tween(shown, view.boxScore.barScore, { value: scoreBar(info).now }, FILLING, { ease: 'quadOut' });
  });
  showIdle(view, info, toldAt, shown);
}

/** Another badge than at the last look: it comes with light, and its bar begins anew. */
function showRise({ emblem, boxScore }: View) {
  boxScore.barScore.value = 0;
  burst(emblem, { isGolden: true, scale: 1.2 });
  SoundManager.playUISound('heroUp');
}

function showScore({ boxScore, boxBouts }: View, info: KingBattleInfo) {
  const { before, text } = scoreBar(info);
  boxBouts.visible = isProving(info);
  boxScore.visible = !isProving(info);
  boxScore.barBefore.value = before;
  boxScore.txtScore.rawText = text;
  boutsOf(info).forEach((isWon, i) => {
    // `undefined` is a fight not fought yet and must not pass for a lost one: [1, 0] gives a tick,
    // a cross and an empty mark.
    boxBouts.bouts[i].mark.skin = isWon === undefined ? '' : `common/${isWon ? 'tick' : 'cross'}.png`;
  });
}

function showIdle(view: View, info: KingBattleInfo, toldAt: number, shown: Owner) {
  const { hangOutCnt, hangOutCntMax, hangOutPer, hangTime, state } = info;
  view.barIdle.value = hangOutCntMax > 0 ? hangOutCnt / hangOutCntMax : 0;
  view.txtPer.rawText = numberFix(hangOutPer) + Lang.getLang('/小时');
  view.bubble.visible = false;
  view.txtIdle.rawText = '';
  // Stopped before the return below, or a clock from an earlier call would go on writing its old
  // time.
  stop(shown, 'idle');
  if (state !== RUNNING || hangTime <= STOPPED) return;
  const show = () => {
    // `hangTime` was true at `toldAt`, so the time since then is added, from milliseconds to
    // seconds: 7200 told 90000 ms ago is 7290 now. `hangOutCnt` isn't counted on, so between two
    // answers only the time can bring the bubble.
    const seconds = hangTime + (clock.now - toldAt) / 1000;
    view.txtIdle.rawText = toClockHMS(seconds);
    view.bubble.visible = isChestReady(seconds, hangOutCnt);
  };
  show();
  every(shown, 'idle', 1000, show);
}
