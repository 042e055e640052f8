import { medallion, type Pictures, things, view } from '../../../../art/draw';

export const pictures: Pictures = {
  'trail/ground.jpg': view('dungeon', { horizon: 0.5, light: 'dusk' }),
  'yunying/main/270.png': medallion(things.mace('#8fa8c4', '#d8432f'), '#5a2c86'),
};
