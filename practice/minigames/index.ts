// Small games are played without a server. One of them it can open in the city.
import './board';
import { playersHere, switches } from '../kit';

const series = { score: 0, use: 0, have: 10, useTime: 0, isFeng: 0, isMove: 0, fengLv: 0, boxGet: [], boxNeed: [] };

switches('minigames', {
  archery: {
    about: 'Opens the archery for everybody',
    run() {
      for (const player of playersHere()) player.send.GC_MINI_ARROW_QUERY(series);
    },
  },
});
