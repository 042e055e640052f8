import { HostKind } from '../../../src/boot/platform/codes';

/** A part of a package, as its list of contents has it. */
interface Part {
  name: string;
  root: string;
}

/** How an app wants its packages. */
export interface Wishes {
  /** Its function that loads a part. Where parts are uncertain there are none: all scripts have room in the start. */
  loads?: string;
  /** What its own tool reads, by the names of the files. */
  papers(parts: readonly Part[]): Readonly<Record<string, object>>;
}

const UPRIGHT = { deviceOrientation: 'portrait' };
const project = { compileType: 'game', appid: '', setting: { es6: false } };

const usual: Wishes = {
  loads: 'loadSubpackage',
  papers: (subpackages) => ({ 'game.json': { ...UPRIGHT, subpackages }, 'project.config.json': project }),
};
const inOnePart: Wishes = {
  papers: () => ({ 'game.json': UPRIGHT, 'project.config.json': project }),
};

/** The makers of phones have other papers. */
const quickGame: Wishes = {
  papers: () => ({
    'manifest.json': {
      package: '',
      name: '三国',
      icon: '/images/icon.png',
      versionName: '1.0.0',
      versionCode: 1,
      minPlatformVersion: 1308,
      // Otherwise it would be taken for an app. One maker has a word of its own for that.
      type: 'game',
      appType: 'fastgame',
      orientation: 'portrait',
      ...UPRIGHT,
      config: { logLevel: 'off' },
      display: { fullScreen: true, orientation: 'portrait' },
    },
  }),
};

/** Those that differ, by their kinds or by the objects that they give to the game. */
const wishes: Readonly<Record<string, Wishes>> = {
  tt: {
    ...usual,
    papers: (subPackages) => ({ 'game.json': { ...UPRIGHT, subPackages }, 'project.config.json': project }),
  },
  bl: {
    ...usual,
    papers: (subpackages) => ({
      'game.json': { appId: '', version: '1.0.0', ...UPRIGHT, subpackages },
      'project.config.json': project,
    }),
  },
  [HostKind.ALIPAY_GAME]: {
    ...usual,
    papers: (subpackages) => ({
      'game.json': { ...UPRIGHT, showStatusBar: false, subpackages },
      'project.config.json': { setting: { transpile: false, minify: false } },
    }),
  },
  [HostKind.TAOBAO_GAME]: {
    loads: 'loadSubPackage',
    papers: (subpackages) => ({ 'game.json': { ...UPRIGHT, subpackages }, 'mini.project.json': {} }),
  },
  mt: inOnePart,
  uc: inOnePart,
  qg: quickGame,
};

export const wishesOf = (kind: string, object: string): Wishes => wishes[kind] ?? wishes[object] ?? usual;

export const json = (value: object) => `${JSON.stringify(value, null, 2)}\n`;

/** What stands in these lists belongs to the build. */
const partLists = ['subpackages', 'subPackages'];

/** Of a file that is there from an earlier build: what the publisher has entered stays his. */
export function keepOwn(path: string, made: string | Uint8Array, own: string): string | Uint8Array {
  if (path === 'game.js') return own;
  if (!path.endsWith('.json')) return made;
  const his = Object.entries(JSON.parse(own)).filter(([name]) => !partLists.includes(name));
  return json({ ...JSON.parse(String(made)), ...Object.fromEntries(his) });
}
