import { run } from '../../../practice/fogwar/run';
import { playerOf } from '../../../practice/frame/server';
import type { Node } from '../../engine/Node';
import { Touch } from '../../engine/Touch';
import { Msg, RoleData } from '../../uikit/panel';
import { hold, opened, passed, shots, until } from '../../uikit/shots';
import { FogBattlefield } from './FogBattlefield';
import { FogFailHeroPanel } from './FogFailHeroPanel';
import { FogInfoPanel } from './FogInfoPanel';
import { FogMatchingPanel } from './FogMatchingPanel';
import { FogRankPanel } from './FogRankPanel';
import { FogRecordPanel } from './FogRecordPanel';
import { FogTeamPanel } from './FogTeamPanel';

const ANSWER = 300;

const enter = () => opened(FogBattlefield.instance, (field) => field.open(), ANSWER);

/** A touch on the card of somebody who is offered. */
const mark = (place: number) => FogBattlefield.instance.ui.spTeam.list.rowOf(place)?.emit('tap', new Touch());

/** So many are drafted; the last of them is the beast. */
async function draft(picks: number) {
  await enter();
  Msg.CG_HEROWAR_CHOOSE_HERO_QUERY();
  await passed(ANSWER);
  for (let pick = 0; pick < picks; pick++) {
    mark(pick % 4);
    press(FogBattlefield.instance.ui.btnGo);
    await passed(ANSWER);
  }
}

const press = (control?: Node) => control?.emit('tap', new Touch());

async function meet() {
  await draft(7);
  await opened(FogMatchingPanel.instance, () => press(FogBattlefield.instance.ui.btnMatch), ANSWER);
  await opened(FogTeamPanel.instance, () => press(FogMatchingPanel.instance.ui.screen), 2000);
}

/** Somebody whose fights have ended like that. */
async function lose(losses: number) {
  await draft(7);
  Object.assign(run(playerOf(RoleData.uuid)), { wins: 4, losses, opened: [1, 2] });
  Msg.CG_HEROWAR_WINS_QUERY();
  await passed(ANSWER);
}

shots({
  fogNew: enter,
  async fogDraft() {
    await draft(3);
    mark(1);
  },
  fogBeast: () => draft(6),
  fogReady: () => draft(7),
  async fogLook() {
    await draft(6);
    await opened(FogInfoPanel.instance, () => press(FogBattlefield.instance.ui.spTeam.list.rowOf(0)?.btnLook), ANSWER);
  },
  async fogFaceOff() {
    await draft(7);
    await opened(FogMatchingPanel.instance, () => press(FogBattlefield.instance.ui.btnMatch), 900);
    hold();
  },
  fogTeam: meet,
  async fogNewcomer() {
    await lose(1);
    await until(() => FogFailHeroPanel.instance.inStage());
    await passed(ANSWER);
  },
  fogOver: () => lose(3),
  async fogRecords() {
    await lose(3);
    await opened(FogRecordPanel.instance, (dialog) => dialog.open(), ANSWER);
  },
  fogHall: () => opened(FogRankPanel.instance, (hall) => hall.open(), 1500),
});
