import { afterEach, expect, test } from 'vitest';
import { loader } from '../loader';
import type { Answers, App } from './App';
import { base64Of, bytesIn } from './base64';
import { Files } from './files';
import { decodeText, encodeText } from './texts';

afterEach(() => {
  loader.basePath = '';
});

/** An app with room for so many files, and what was fetched there. */
function makeApp(room = 9) {
  const disk = new Map<string, string>();
  const fetched: string[] = [];
  const telling =
    <H>(run: (how: H) => unknown) =>
    (how: H & Answers) => {
      try {
        how.success?.(run(how));
      } catch (error) {
        how.fail?.(error);
      }
    };
  const app = {
    env: { USER_DATA_PATH: 'usr' },
    downloadFile: telling(({ url }: { url: string }) => {
      fetched.push(url);
      return { statusCode: url.includes('gone') ? 404 : 200, tempFilePath: `tmp/${url}` };
    }),
    getFileSystemManager: () => ({
      mkdir: telling(() => {}),
      readdir: telling(() => ({ files: [...disk.keys()].map((path) => path.replace('usr/game/', '')) })),
      unlink: telling(({ filePath }: { filePath: string }) => disk.delete(filePath)),
      saveFile: telling(({ tempFilePath, filePath }: Record<string, string>) => {
        if (disk.size >= room) throw new Error('There is no room left');
        disk.set(filePath, tempFilePath);
      }),
    }),
  } as unknown as App;
  return { app, disk, fetched: () => fetched.splice(0) };
}
const place = async (path: string) => path;

test('files stay on the device until there is another version, and those without one until the next start', async () => {
  loader.basePath = 'https://play/';
  const { app, disk, fetched } = makeApp();
  const first = new Files(app);
  const wanted = ['client/res/a.1111.png', 'client/res/a.1111.png', 'res/b.json'];
  await Promise.all(wanted.map((file) => first.read(`https://play/${file}`, place)));
  expect(fetched()).toHaveLength(2);

  const second = new Files(app);
  await second.forgetAll();
  const places = [];
  for (const file of ['client/res/a.1111.png', 'res/b.json'])
    places.push(await second.read(`https://play/${file}`, place));
  expect(places.every((path) => disk.has(path))).toBe(true);
  expect(fetched()).toEqual(['https://play/res/b.json']);

  await second.read('https://play/client/res/a.2222.png', place);
  expect([fetched().length, disk.size]).toEqual([1, 2]);
});

test('a file that can not be read in its place is fetched anew, and one that is nowhere is missing', async () => {
  const { app, fetched } = makeApp();
  const files = new Files(app);
  files.takeFromPackage(['login.jpg']);
  const notPacked = async (path: string) => {
    if (path === 'login.jpg') throw new Error('There is no such file');
  };
  await files.read('login.jpg', notPacked);
  expect(fetched()).toEqual(['login.jpg']);
  await expect(files.read('gone.jpg', place)).rejects.toThrow(expect.objectContaining({ name: 'NoSuchFile' }));
});

test('a full device makes room of what nobody has used since the start', async () => {
  const { app, disk } = makeApp(2);
  const first = new Files(app);
  for (const file of ['a', 'b']) await first.read(file, place);
  const second = new Files(app);
  await second.read('a', place);
  // There was no room for this one yet, and there is for the next.
  expect(await second.read('c', place)).toBe('tmp/c');
  expect(disk.has(await second.read('d', place))).toBe(true);
  expect([...disk.values()]).toEqual(['tmp/a', 'tmp/d']);
});

test('texts become bytes and texts again, as browsers do it', () => {
  for (const text of ['Lü Bu', '三国，¥648', '🐉 and more', 'x'.repeat(10_000)]) {
    expect(encodeText(text)).toEqual(new TextEncoder().encode(text));
    expect(decodeText(encodeText(text))).toBe(text);
  }
  expect(decodeText(new Uint8Array([0x61, 0xe4, 0xb8, 0x62]))).toBe('a\ufffdb');
});

test('bytes become a text that apps can send, and bytes again', () => {
  for (const length of [0, 1, 2, 3, 4, 255]) {
    const bytes = Uint8Array.from({ length }, (_, i) => i * 7);
    expect(base64Of(bytes.buffer)).toBe(Buffer.from(bytes).toString('base64'));
    expect(new Uint8Array(bytesIn(base64Of(bytes.buffer)))).toEqual(bytes);
  }
});
