/*
 * Brings the game into chosen states for its shots, from the start scene to home and lost, and
 * waits after each change until it can be seen.
 */
import { opened, passed, shots } from '../../../uikit/shots';
import { BearGameMain } from './BearGameMain';
import { jump, step } from './climb';
import { steerWell } from './steerWell';

const begun = () => opened(BearGameMain.instance, (game) => game.show(), 500);
const playing = async () => {
  await begun();
  BearGameMain.instance.createGameMain();
  await passed(600);
  return BearGameMain.instance.play!;
};

shots({
  bearStart: begun,
  bearPlay: playing,
  async bearLeap() {
    jump((await playing()).climb);
    await passed(500);
  },
  async bearHome() {
    const { climb } = await playing();
    jump(climb);
    // Runs without a pause, so the view only meets the final phase.
    while (climb.phase !== 'won' && climb.phase !== 'lost') {
      steerWell(climb);
      step(climb);
    }
    await passed(2300);
  },
  async bearLost() {
    // Enough for a loss, as the next step notices the changed phase.
    (await playing()).climb.phase = 'lost';
    await passed(2000);
  },
});
