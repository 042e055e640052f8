import { switches } from '../kit';

export const arena = switches('arena', {
  lv: { about: 'Level that the league wants', value: 10 },
  free: { about: 'Fights of a day that cost nothing in the league', value: 5 },
});
