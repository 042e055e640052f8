import { expect, test } from 'vitest';
import { withoutStandIns } from './standIns';

test('a picture that a publisher brings is shown, and no longer the one that stood in for it', () => {
  const bg = [0, 0, 720, 1575, '', 'assets/image/login1.jpg'];
  const frames = { 'server/bg.jpg': bg, 'server/my.jpg': bg, 'server/new.png': [0, 0, 9, 9] };
  const atlas = Buffer.from(JSON.stringify({ image: 'server.sheet.png', frames }));
  const own = new Set(['res/image/com/server/bg.jpg', 'res/image/com/server/new.png']);
  const said = withoutStandIns('res/image/com/server.atlas', atlas, own);
  expect(Object.keys(JSON.parse(said.toString()).frames)).toEqual(['server/my.jpg', 'server/new.png']);
});
