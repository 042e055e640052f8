import { Msg } from '../../net/Msg';
import { opened, passed, shots, until } from '../../uikit/shots';
import { CaveDoorDetailDialog } from './doors/CaveDoorDetailDialog';
import { CaveDoorPanel } from './doors/CaveDoorPanel';
import { CaveMap } from './scene/CaveMap';
import { CavePanel } from './scene/CavePanel';

const doors = () => opened(CaveDoorPanel.instance, (door) => door.open(), 800);
const inside = (copy: number) => async () => {
  Msg.CG_CAVE_COPY_ENTER(copy);
  await until(() => CavePanel.instance.inStage() && CaveMap.instance.isBuilt);
  await passed(2500);
};

shots({
  caveDoors: doors,
  async caveDetail() {
    await doors();
    await opened(CaveDoorDetailDialog.instance, () => Msg.CG_CAVE_COPY_DETAIL(1), 600);
  },
  caveValley: inside(1),
});
