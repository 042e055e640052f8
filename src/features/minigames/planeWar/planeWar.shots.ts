import { storage } from '../../../engine/storage';
import { opened, shots } from '../../../uikit/shots';
import { Outcome } from './flight';
import { PlaneWarMapPanel } from './PlaneWarMapPanel';
import { PlaneWarPanel } from './PlaneWarPanel';
import { PlaneWarResultPanel } from './PlaneWarResultPanel';

const flying = (level: number, ms: number) => () => opened(PlaneWarPanel.instance, (flight) => flight.show(level), ms);
const ended = (outcome: Outcome) => async () => {
  await flying(2, 1500)();
  await opened(PlaneWarResultPanel.instance, (result) => result.show(outcome), 900);
};

shots({
  planeWarMap: () => opened(PlaneWarMapPanel.instance, (map) => map.show(), 300),
  async planeWarMapLater() {
    storage.set('planeWarId', '6');
    await opened(PlaneWarMapPanel.instance, (map) => map.show(), 300);
  },
  planeWarLesson: flying(1, 2500),
  planeWarFlight: flying(9, 2600),
  planeWarEnd: flying(2, 3000),
  planeWarWon: ended(Outcome.CLEARED),
  planeWarLost: ended(Outcome.FAILED),
});
