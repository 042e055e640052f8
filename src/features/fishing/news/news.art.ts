// The shore by evening, when everybody is called there, and by night, when all go home.
import {
  at,
  circle,
  down,
  drawHero,
  glow,
  lantern,
  line,
  lotus,
  mist,
  mountains,
  type Pictures,
  picture,
  range,
  skiff,
  sun,
} from '../../../../art/draw';

const shore = (w: number, h: number, sky: readonly string[], water: readonly string[], hill: string) =>
  [
    `<rect width="${w}" height="${h}" fill="${down(...sky)}"/>`,
    sun(w * 0.66, h * 0.42, 20, '#fff0b8'),
    mountains(w, h * 0.56, h * 0.42, hill, sky.at(-1)!, 9),
    `<rect y="${h * 0.56}" width="${w}" height="${h}" fill="${down(...water)}"/>`,
    range(12)
      .map(
        (i) =>
          `<path d="M${(i * 113) % w} ${h * 0.62 + ((i * 29) % (h * 0.36))} h44" ${line(2.6, '#ffe6c0')} opacity=".4"/>`,
      )
      .join(''),
    mist(w, h * 0.48, h * 0.16, sky.at(-1)!),
  ].join('');

export const pictures: Pictures = {
  'happyFish/invitation.jpg': picture(564, 210, (w, h) =>
    [
      shore(w, h, ['#5a3f8c', '#d8708a', '#ffc890'], ['#ffb890', '#a85f94', '#4a4080'], '#7a5aa0'),
      at(330, 176, skiff, 1.2),
      at(120, h + 66, drawHero('甘宁', { shadow: false }), 0.92),
      at(w - 70, h + 60, drawHero('小乔', { shadow: false }), 0.86),
      at(250, 196, lotus(0.8)),
    ].join(''),
  ),
  'happyFish/night.jpg': picture(564, 210, (w, h) =>
    [
      shore(w, h, ['#14143c', '#2f2f6a', '#5f5a94'], ['#4a4a84', '#23305c', '#141c40'], '#2f2f64'),
      ...[120, 290, 470].map((x, i) =>
        [
          circle(x + 26, 140 - (i % 2) * 16, 54, glow('#ffd98a88', '#ffb45a00')),
          at(x, 168 - (i % 2) * 16, skiff, 0.8),
          at(x + 26, 128 - (i % 2) * 16, lantern(0.7)),
        ].join(''),
      ),
      at(60, 192, lotus(0.7)),
    ].join(''),
  ),
};
