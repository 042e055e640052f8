import {
  at,
  banner,
  bodyNamed,
  circle,
  down,
  drawHero,
  headOf,
  inside,
  line,
  medallion,
  type Pictures,
  picture,
  things,
} from '../../../../art/draw';
import { appSign } from '../appSigns.draw';

/** What a friend gets to see in his chat. */
const card = picture(400, 230, (width, height) => {
  const scene = banner('mountain', { width: 290, height: 150, hero: '吕布', light: 'dusk' });
  return [
    circle(44, 52, 38, down('#ffe3b0', '#f2b45e'), line(4)),
    inside('<circle cx="44" cy="52" r="36"/>', at(6, 14, headOf(bodyNamed('小乔'), 78))),
    `<path d="M84 52 L100 40 V20 a14 14 0 0 1 14 -14 H${width - 18} a14 14 0 0 1 14 14 V${height - 20} a14 14 0 0 1 -14 14 H114 a14 14 0 0 1 -14 -14 V64z" fill="#fffdf6" ${line(4)}/>`,
    at(
      104,
      14,
      inside(
        `<rect width="${scene.width}" height="${scene.height}" rx="12"/>`,
        scene.body(scene.width, scene.height, 'cn'),
      ),
    ),
    `<rect x="116" y="178" width="190" height="12" rx="6" fill="#8a6a52"/><rect x="116" y="200" width="120" height="10" rx="5" fill="#d8bd98"/>`,
    at(350, 176, things.gift('#d8432f', '#ffc53a'), 0.4),
  ].join('');
});

/** Three who have sworn to stay together. */
const friends = picture(548, 200, (width, height, language) =>
  [
    banner('garden', { width, height, light: 'dawn' }).body(width, height, language),
    inside(
      `<rect x="6" y="6" width="${width - 12}" height="${height - 12}" rx="9"/>`,
      ['关羽', '刘备', '张飞']
        .map((name, i) => at(134 + i * 140, i === 1 ? 226 : 234, drawHero(name, { shadow: false }), 0.8))
        .join(''),
    ),
  ].join(''),
);

export const pictures: Pictures = {
  'wxshare/friends.png': friends,
  'wxshare/card.png': card,
  'wxshare/menu.png': appSign('#dfe8f2', [-15, 0, 15].map((x) => circle(x, 0, 5.5, '#3b4656')).join('')),
  'wxshare/moments.png': appSign(
    '#dff3d8',
    [0, 60, 120, 180, 240, 300]
      .map(
        (angle, i) =>
          `<path d="M0 -21 L13 -8 L0 -6z" fill="${['#e2452a', '#ffb43a', '#5fae57'][i % 3]}" transform="rotate(${angle})"/>`,
      )
      .join(''),
  ),
  'wxshare/post.png': appSign('#d6efd0', `<path d="M-20 2 L20 -18 L8 19 L0 6z" fill="#3f9c57" ${line(3)}/>`),
  'yunying/main/147.png': medallion(things.peach('#ff9a8c', '#5fae57'), '#b8452f'),
};
