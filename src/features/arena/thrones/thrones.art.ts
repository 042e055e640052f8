import { at, dais, type Pictures, picture, throne, view } from '../../../../art/draw';

/** On its steps, 220 by 270. */
const seat = (tone: 'gold' | 'purple' | 'jade') =>
  picture(220, 270, () =>
    at(110, 232, at(0, 0, dais(tone === 'gold' ? 'purple' : tone), 0.48) + at(0, -24, throne(tone), 0.7)),
  );

export const pictures: Pictures = {
  'jingji/bg_wangzhezhengba.jpg': view('hall', { tone: 'purple', light: 'dusk' }),
  'thrones/throne1.png': seat('gold'),
  'thrones/throne2.png': seat('purple'),
  'thrones/throne3.png': seat('jade'),
};
