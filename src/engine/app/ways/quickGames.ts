// Quick games: the makers of phones share the name of the object, `qg`, and little of what is in there.
import {
  type Answers,
  type App,
  type Download,
  type FileSystem,
  type SystemInfo,
  type Task,
  type Touched,
  withOwn,
} from '../App';
import { withDrawing } from './withDrawing';

type Read = { filePath: string; encoding?: string } & Answers<{ data: ArrayBuffer }>;
/** As far as it is not like others. Only some makers have it. */
type Own = Omit<App, 'login' | 'request' | 'loadFont' | 'getStorageSync' | 'setStorageSync' | 'getSystemInfoSync'> & {
  getProvider?(): string | undefined;
  login?(how: object): void;
  gameLogin?(how: object): void;
  gameLoginWithReal?(how: object): void;
  request?(
    how: {
      url: string;
      method?: string;
      data?: string;
      header?: object;
      dataType: 'string' | 'arraybuffer';
    } & Answers<{
      statusCode: number;
      data: unknown;
    }>,
  ): Task | undefined;
  createWebSocket?(how: { url: string }): WebSocket;
  download?: App['downloadFile'];
  moveFile?(how: { srcUri: string; dstUri: string } & Answers): void;
  deleteStorageSync?(how: { key: string }): void;
  getStorageSync?(how: { key: string }): unknown;
  setStorageSync?(how: { key: string; value: string }): void;
  loadFont?(...how: string[]): string | null;
  getSystemInfoSync?(): Partial<SystemInfo> & { screenWidth?: number; screenHeight?: number };
  showDialog?(how: { title: string; message: string }): void;
};

interface Maker {
  /** With which files are read as bytes. */
  encoding?: string;
  /** Typefaces are told their names, and before their places. */
  namesFonts?: true;
  /** What its login wants to know. */
  login?: object;
}
const xiaomi: Maker = { encoding: '' };
const makers: Readonly<Record<string, Maker>> = {
  XIAOMI: xiaomi,
  REDMI: xiaomi,
  OPPO: { encoding: '' },
  VIVO: { encoding: 'binary', namesFonts: true },
  HONOR: { encoding: 'binary', login: { needAuthCode: true, isProfileRequired: false } },
};
/** It does not say its name. */
const huawei: Maker = { namesFonts: true, login: { forceLogin: 1 } };

/** Where the game may keep files. */
const HOME = 'internal://files';

export function quickGames(qg: Own): App {
  const logIn = qg.gameLoginWithReal ?? qg.gameLogin;
  const { encoding, namesFonts, login } = logIn ? huawei : (makers[qg.getProvider?.()?.toUpperCase() ?? ''] ?? xiaomi);
  const download = qg.downloadFile ?? qg.download;
  return {
    login: ({ success, ...how }) =>
      (logIn ?? qg.login)?.call(qg, {
        ...login,
        ...how,
        success: (answer: { data?: object }) => success?.(answer.data ?? answer),
      }),
    request: ({ responseType, ...how }) =>
      qg.request
        ? qg.request({ ...how, dataType: responseType === 'arraybuffer' ? 'arraybuffer' : 'string' })
        : ask({ responseType, ...how }),
    connectSocket: ({ url }) =>
      lineOf(typeof WebSocket === 'function' ? new WebSocket(url) : qg.createWebSocket!({ url })),
    downloadFile:
      download &&
      (({ url, success, fail }) =>
        download.call(qg, {
          url,
          success: ({ statusCode, tempFilePath, filePath = tempFilePath }: Download & { filePath?: string }) =>
            success?.({ statusCode, tempFilePath: filePath }),
          fail,
        })),
    env: { USER_DATA_PATH: qg.env?.USER_DATA_PATH ?? HOME },
    getFileSystemManager: qg.getFileSystemManager && (() => filesOf(qg, encoding)),
    ...storageOf(qg),
    loadFont(path, name) {
      if (!qg.loadFont) return fontAt(path, name);
      if (!namesFonts) return qg.loadFont(path);
      qg.loadFont(name, path);
      return name;
    },
    getSystemInfoSync() {
      const { screenWidth: windowWidth, screenHeight: windowHeight, ...more } = qg.getSystemInfoSync?.() ?? {};
      // Who tells only the screen's size tells it in its own points.
      return windowWidth ? { windowWidth, windowHeight, pixelRatio: 1, ...more } : more;
    },
    setClipboardData:
      qg.setClipboardData &&
      (({ data, ...answers }) => qg.setClipboardData?.({ data, text: data, ...answers } as { data: string })),
    showModal: (how) =>
      qg.showModal ? qg.showModal(how) : qg.showDialog?.({ title: how.title, message: how.content }),
    createCanvas: () => withDrawing(qg.createCanvas!(), drawData),
    ...(qg.onTouchStart ? {} : touches),
  };
}

function filesOf(qg: Own, encoding?: string): FileSystem {
  const disk = qg.getFileSystemManager!();
  const { moveFile } = qg;
  return withOwn<FileSystem>(disk, {
    readFile: (how: Read) => disk.readFile(encoding === undefined ? how : Object.assign(how, { encoding })),
    ...(moveFile && {
      saveFile: ({ tempFilePath: srcUri, filePath: dstUri, success, fail }) =>
        moveFile.call(qg, { srcUri, dstUri, success: () => success?.({ savedFilePath: dstUri }), fail }),
    }),
  });
}

async function fontAt(path: string, name: string) {
  document.fonts.add(await new FontFace(name, `url('${path}')`).load());
  return name;
}

/** As browsers do it. */
const ask: NonNullable<App['request']> = ({
  url,
  method = 'GET',
  data,
  header = {},
  responseType = 'text',
  ...answers
}) => {
  const question = new XMLHttpRequest();
  question.open(method, url);
  question.responseType = responseType;
  for (const [name, value] of Object.entries(header)) question.setRequestHeader(name, value);
  question.onload = () => answers.success?.({ statusCode: question.status, data: question.response });
  question.onerror = () => answers.fail?.(new Error('No answer has come'));
  question.send(data);
  return question;
};

function lineOf(socket: WebSocket): ReturnType<NonNullable<App['connectSocket']>> {
  socket.binaryType = 'arraybuffer';
  return {
    onOpen(run) {
      socket.onopen = run;
    },
    onMessage(run) {
      socket.onmessage = run;
    },
    onClose(run) {
      socket.onclose = run;
    },
    onError(run) {
      socket.onerror = run;
    },
    send: ({ data }) => socket.send(data),
    close: () => socket.close(),
  };
}

/** One maker wants to be asked by records, and answers all other questions with words that nobody has kept. */
function storageOf(qg: Own): App {
  if (qg.deleteStorageSync) {
    return {
      getStorageSync: (key) => qg.getStorageSync?.({ key }),
      setStorageSync: (key, value) => qg.setStorageSync?.({ key, value }),
      removeStorageSync: (key) => qg.deleteStorageSync?.({ key }),
    };
  }
  if (typeof localStorage === 'undefined') return {};
  return {
    getStorageSync: (key) => localStorage.getItem(key),
    setStorageSync: (key, value) => localStorage.setItem(key, value),
    removeStorageSync: (key) => localStorage.removeItem(key),
  };
}

/** Where the object says nothing of fingers, the world around it does. */
const touchedBy =
  (name: string) =>
  (run: (event: Touched) => void): void => {
    const { jsb } = window as { jsb?: Record<string, unknown> };
    if (jsb) jsb[`onTouch${name}`] = (changedTouches: Touched['changedTouches']) => run({ changedTouches });
    else window.addEventListener(`touch${name.toLowerCase()}`, (event) => run(event as unknown as Touched));
  };
const touches: App = Object.fromEntries(
  ['Start', 'Move', 'End', 'Cancel'].map((name) => [`onTouch${name}`, touchedBy(name)]),
);

/** Pictures of some makers can't be drawn as they are, only the points that they hold. */
interface Held {
  width: number;
  height: number;
  _data?: ArrayBufferView;
  _glFormat: number;
}

function drawData(gl: WebGLRenderingContext) {
  for (const name of ['texImage2D', 'texSubImage2D'] as const) {
    const draw = gl[name].bind(gl) as (...given: unknown[]) => void;
    gl[name] = (...given: unknown[]) => {
      const picture = given.at(-1) as Held | undefined;
      if (!picture?._data) {
        draw(...given);
        return;
      }
      const { width, height, _glFormat: format, _data: data } = picture;
      const [target, level, ...place] = given;
      const type = given.at(-2);
      if (name === 'texImage2D') draw(target, level, format, width, height, 0, format, type, data);
      else draw(target, level, ...place.slice(0, 2), width, height, format, type, data);
    };
  }
}
