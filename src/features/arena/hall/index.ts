import { System } from '../../../data/System';
import { Panel, panel } from '../../../uikit/panel';
import { BuildingOrder, buildingEntered } from '../../../uikit/panels/buildings';
import { JingJiDoor } from './JingJiDoor';

panel(JingJiDoor, {
  [Panel.ARENA](hall) {
    if (hall.hall_enter_flag) hall.open();
  },
});
buildingEntered.add((id) => {
  if (id === System.ARENA) JingJiDoor.instance.hall_enter_flag = true;
}, BuildingOrder.PREPARATION);
