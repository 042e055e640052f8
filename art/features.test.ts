import { expect, test } from 'vitest';
import { allFiles, drawPicture, pictureSize, resource } from '.';
import { each, picture } from './draw';
import { bring } from './features';
import { hoveringWeapon } from './skeletons/effects/weapon';

test('a feature brings pictures, figures, sounds and data, and words in every language', async () => {
  bring('a.art.ts', {
    pictures: {
      ...each('tests/icon_*.png', ['a', 'b'], (name) => picture(30, 20, () => `<g id="${name}"/>`)),
      'cn/tests/title.png': picture(90, 20, (_width, _height, language) => `<text>${language}</text>`),
    },
    figures: { 'tests/sword': () => hoveringWeapon(21000) },
    sounds: { 'tests/bell': [0.2, (track) => track.bell(0, 440)] },
    files: {
      'res/tests/levels.json': () => ({ enemies: [3, 5] }),
      'res/tests/levels.xml': () => '<level/>',
      'res/tests/1.bin': () => Uint8Array.of(0, 7),
    },
  });
  expect(pictureSize('res/image/com/tests/icon_b.png')).toEqual({ width: 30, height: 20 });
  expect(drawPicture('res/image/com/tests/icon_b.png')).toContain('<g id="b"/>');
  expect(drawPicture('res/image/en/tests/title.png')).toContain('<text>en</text>');
  const figure = JSON.parse(new TextDecoder().decode(await resource('res/spine/tests/sword.sk')!.bytes()));
  expect(figure.sheet.SubTexture.map(({ name }: { name: string }) => name)).toContain('thing');
  const SAMPLES = 0.32 * 22050;
  expect((await resource('res/sound/tests/bell.wav')!.bytes()).length).toBeCloseTo(44 + SAMPLES * 2, -1);
  const data = ['levels.json', 'levels.xml', '1.bin'].map((name) => resource(`res/tests/${name}`)!);
  expect(data.map(({ type }) => type)).toEqual(['application/json', 'application/xml', 'application/octet-stream']);
  const bytes = await Promise.all(data.map((one) => one.bytes()));
  expect(bytes.map((one) => new TextDecoder().decode(one))).toEqual(['{"enemies":[3,5]}', '<level/>', '\0\x07']);
  expect(allFiles([])).toContain('res/tests/1.bin');
});

test('two that answer the same name are told, and so is a misspelt export', () => {
  const pictures = { 'tests/once.png': picture(1, 1, () => '') };
  bring('b.art.ts', { pictures });
  expect(() => bring('c.art.ts', { pictures })).toThrow('tests/once.png is made in b.art.ts and in c.art.ts');
  expect(() => bring('c.art.ts', { pictures: { 'common/panel.png': picture(1, 1, () => '') } })).toThrow('the kit');
  expect(() => bring('d.art.ts', { picture: pictures } as object)).toThrow('d.art.ts exports picture');
});
