import { daisView, medallion, type Pictures, things } from '../../../../art/draw';

export const pictures: Pictures = {
  'sevenpresent/h_frame_bg_qrdl.jpg': daisView('garden', { light: 'dawn', tone: 'red' }),
  'sevenpresent/wsjl_frame_bg.jpg': daisView('heaven', { light: 'dusk', tone: 'purple' }),
  'sevenpresent/h_frame_bg_xslb.jpg': daisView('market', { light: 'night', tone: 'gold' }),
  'yunying/main/102.png': medallion(things.lotus('#ff9ab8', '#ffc53a'), '#c8402f'),
  'yunying/main/178.png': medallion(things.gift('#8a5cc0', '#ffc53a'), '#b8452f'),
  'yunying/main/509.png': medallion(things.crown('#ffc53a', '#c8402f'), '#553080'),
};
