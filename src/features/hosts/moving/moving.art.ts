import { banner, medallion, type Pictures, things } from '../../../../art/draw';

const wide = { width: 548, height: 220 };

export const pictures: Pictures = {
  'platform/wx/move/bg.png': banner('hall', { ...wide, width: 588, hero: '吕布', light: 'fire' }),
  'platform/kr/community.png': banner('garden', { ...wide, hero: '大乔', light: 'dawn' }),
  'platform/kr/level.png': banner('mountain', { ...wide, hero: '孙策', light: 'day' }),
  'yunying/main/292.png': medallion(things.crown('#ffc53a', '#c8402f'), '#553080'),
  'yunying/main/520.png': medallion(things.drum('#3f9c7f', '#ffc53a'), '#3f5f9c'),
  'yunying/main/522.png': medallion(things.shield('#3f9c7f', '#ffc53a'), '#b8452f'),
};
