import { circle, down, drawSunrise, each, line, logo, type Pictures, picture, piece, tint } from '../../art/draw';

const serverColours = { 0: '#9b9b93', 1: '#4fb35c', 2: '#e8503c', 3: '#9b9b93' };
const sunrise = picture(720, 1575, drawSunrise);

export const pictures: Pictures = {
  'assets/image/login1.jpg': sunrise,
  // Of channels that have pictures of their own. Whoever publishes there brings them.
  ...each('assets/image/*.jpg', ['vo', 'Selvane', 'pelv5', 'pelv7', 'pelv8_1', 'pelv8_2'], () => sunrise),
  ...each('assets/image/logo_*.png', ['dy_pelv8', 'Selvane', 'dombiwx', 'pelv2', 'pelv10'], () => logo),
  'assets/image/LOADING_jingdutiao2.png': piece('common/progress.png', 110, 20),
  // As wide as the screen: it is cut, not stretched.
  'assets/image/LOADING_jingdutiao2bar.png': piece('common/progress_jade.png', 720, 20),
  'server/bg.jpg': sunrise,
  'cn/server/logo.png': logo,
  // Unknown, smooth, busy, closed
  ...each('server/icon*.png', [0, 1, 2, 3] as const, (state) => {
    const colour = serverColours[state];
    const ball = circle(18, 18, 15, down(tint(colour, 0.3), tint(colour, -0.25)), line(3, tint(colour, -0.6)));
    return picture(36, 36, () => `${ball}<ellipse cx="18" cy="11" rx="8" ry="4.5" fill="#fff" opacity=".55"/>`);
  }),
};
