import {
  at,
  circle,
  down,
  goldDown,
  line,
  type Pictures,
  picture,
  range,
  star,
  tint,
  title,
  turn,
} from '../../../../art/draw';

const feather = (length: number) =>
  `<path d="M0 0 Q-17 ${-length * 0.5} 0 ${-length} Q17 ${-length * 0.5} 0 0z" fill="${down('#fff8dc', '#f0b93c', '#b5741c')}" ${line(4)}/>`;
const wing = range(6)
  .map((i) => at(0, 0, turn(34 + i * 15, at(0, -84, feather(88 - i * 8)))))
  .join('');

/** A round shield of red lacquer between golden wings, with free room for a number. */
const medal = () =>
  at(
    180,
    180,
    [
      wing + at(0, 0, wing, '-1 1'),
      `<path d="M-62 96 L-84 168 L-46 150 L-22 174 L-10 108z M62 96 L84 168 L46 150 L22 174 L10 108z" fill="${down('#e2523a', '#96281a')}" ${line(5)}/>`,
      circle(0, 0, 122, goldDown, line(6)),
      circle(0, 0, 101, down('#d8452f', '#8e2216', '#5d1009'), line(5)),
      circle(0, 0, 90, 'none', `stroke="#f3cb66" stroke-width="2.6" opacity=".8"`),
      range(12)
        .map((i) => turn(i * 30, circle(0, -111.5, 5.4, i % 3 ? tint('#f0b93c', 0.5) : '#3f9c7f', line(2.6))))
        .join(''),
      `<path d="${star(0, -128, 26)}" fill="${down('#fffbe0', '#ffc53a')}" ${line(4.4)}/>`,
    ].join(''),
  );

export const pictures: Pictures = {
  'rolelvup/medal.png': picture(360, 360, medal),
  'cn/rolelvup/title.png': title(['恭喜升级', 'Level up!']),
};
