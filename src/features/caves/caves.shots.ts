import { Touch } from '../../engine/Touch';
import { type BasePanel, Msg } from '../../uikit/panel';
import { opened, passed, shots, until } from '../../uikit/shots';
import { CaveDoorDetailDialog } from './doors/CaveDoorDetailDialog';
import { CaveDoorPanel } from './doors/CaveDoorPanel';
import { CaveEndDialog } from './doors/CaveEndDialog';
import { CaveHelpHeroDialog } from './events/CaveHelpHeroDialog';
import { CaveMonsterDialog } from './events/CaveMonsterDialog';
import { CaveNpcDialog } from './events/CaveNpcDialog';
import { CaveQADialog } from './events/CaveQADialog';
import { CaveReatDialog } from './events/CaveReatDialog';
import { CaveTeamDialog } from './events/CaveTeamDialog';
import { CaveMap } from './scene/CaveMap';
import { CavePanel } from './scene/CavePanel';
import { CaveHouqinDialog } from './tactics/CaveHouqinDialog';
import { CaveTrophyDialog } from './tactics/CaveTrophyDialog';

const doors = () => opened(CaveDoorPanel.instance, (door) => door.open(), 800);
const inside = (copy: number) => async () => {
  Msg.CG_CAVE_COPY_ENTER(copy);
  await until(() => CavePanel.instance.inStage() && CaveMap.instance.isBuilt);
  await passed(2500);
};
/** What comes of touching somebody in the first campaign, when all has been said. */
const meeting = (place: string, dialog: { instance: BasePanel }) => async () => {
  await inside(1)();
  const { hero } = CaveMap.instance;
  const { instance: talk } = CaveNpcDialog;
  for (; !dialog.instance.inStage(); await passed(200)) {
    if (talk.inStage()) talk.ui.box.emit('tap', new Touch());
    else Msg.CG_CAVE_OBJ_TOUCH(place.charCodeAt(0), hero!.col, hero!.row, 1);
  }
  await passed(800);
};

shots({
  caveDoors: doors,
  async caveDetail() {
    await doors();
    await opened(CaveDoorDetailDialog.instance, () => Msg.CG_CAVE_COPY_DETAIL(1), 600);
  },
  caveValley: inside(1),
  caveSnow: inside(2),
  caveSiege: inside(3),
  caveFoes: meeting('H', CaveMonsterDialog),
  caveRiddle: meeting('E', CaveQADialog),
  caveWish: meeting('C', CaveQADialog),
  caveNectar: meeting('V', CaveReatDialog),
  caveCompanions: meeting('D', CaveHelpHeroDialog),
  caveStrategies: meeting('A', CaveTrophyDialog),
  async caveTeam() {
    await inside(1)();
    await opened(CaveTeamDialog.instance, (team) => team.open(), 600);
  },
  async caveSupplies() {
    await meeting('A', CaveTrophyDialog)();
    const { ui } = CaveTrophyDialog.instance;
    for (const part of [ui.card1, ui.btnChoose]) part.emit('tap', new Touch());
    await until(() => !CaveTrophyDialog.instance.inStage());
    await opened(CaveHouqinDialog.instance, (supplies) => supplies.open(), 600);
  },
  caveWon: () => opened(CaveEndDialog.instance, (end) => end.show(1001, '大破黄巾'), 1500),
});
