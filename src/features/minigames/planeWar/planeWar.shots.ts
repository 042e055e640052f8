/*
 * Registers named scenes of the plane game: its map, flights at several levels, and the result for
 * either outcome. Each one hands a panel, the call that shows it and a number of milliseconds to
 * opened; the result scenes go through a flight first.
 */
import { storage } from '../../../engine/storage';
import { opened, passed, shots } from '../../../uikit/shots';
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
  async planeWarEnd() {
    await flying(16, 700)();
    const { flight } = PlaneWarPanel.instance;
    // Emptied in place, so whoever else holds this array sees it empty too.
    flight.enemies.length = 0;
    flight.end.y = 220;
    flight.finds.forEach((find, i) => {
      // Three finds would stand at 100, 260 and 420.
      find.y = 100 + 160 * i;
    });
    flight.powers = { 1: 3, 2: 3, 3: 3, 4: 3 };
    await passed(700);
  },
  planeWarWon: ended(Outcome.CLEARED),
  planeWarLost: ended(Outcome.FAILED),
});
