// An app with mini-games, in a worker: it runs the package as it is, and gives the game its object and nothing else.
import { type GamePage, type Ground, givenIn, Host } from '../Host';
import { plans } from '../plans';
import { alipay, taobao } from './alipay';
import { bridge, type Finger, type ForApp, type ForPage, type Start } from './bridge';
import { type Device, type OwnWays, pageless } from './device';
import { PhoneFiles } from './files';
import { Line } from './line';
import { machine, takeAway } from './machine';
import { quickGames } from './quickGames';
import { rulesOf } from './rules';

type Require = (path: string) => unknown;
interface Module {
  exports: unknown;
}
/** The publisher's own part of the start. */
type Fill = () => Promise<void>;
type Script = (require: Require, module: Module, exports: unknown, fill: Fill) => void;

const world = globalThis as unknown as GamePage & { practice?: (value: unknown) => void; beforeGame?: Fill };
const heard: Device['heard'] = new Map();
const purchases: ((isPaid: boolean) => void)[] = [];
let host: Host;
let device: Device;

/** What the game wanted to hear. */
function tell(name: string, ...told: unknown[]) {
  for (const run of heard.get(name) ?? []) run(...told);
}

/** Only scripts can say what an expression is worth: there is nothing else that runs code. */
function worthOf<T>(expression: string): T {
  let result: T;
  world.practice = (value) => {
    result = value as T;
  };
  const address = machine.URL.createObjectURL(new machine.Blob([`practice(${expression}\n)`]));
  machine.importScripts(address);
  machine.URL.revokeObjectURL(address);
  delete world.practice;
  return result!;
}

/** Of a package, as its list of contents has it. */
interface Part {
  name: string;
  root: string;
}

const ownWays: Readonly<Record<string, OwnWays | undefined>> = { Alipay: alipay, Taobao: taobao, ...quickGames };

const modules = new Map<string, Module>();

/** As the app's own scripts do it: a file runs when it is first asked for. */
function load(path: string, own: Start, fill: Fill, from = ''): unknown {
  const { pathname } = new machine.URL(path, `http://package/${from}`);
  const file = pathname.slice(1);
  let module = modules.get(file);
  if (!module) {
    module = { exports: {} };
    modules.set(file, module);
    const request = new machine.XMLHttpRequest();
    request.open('GET', own.folder + file, false);
    request.send();
    if (request.status !== 200) throw new Error(`There is no ${file} in the package`);
    const text = file === 'game.js' ? filledIn(request.responseText, own) : request.responseText;
    const run = worthOf<Script>(`(require, module, exports, fill) => {${text}\n}`);
    run((next) => load(next, own, fill, file), module, module.exports, fill);
  }
  return module.exports;
}

/** The practice publisher says in the start script who he is, as any other would. */
const filledIn = (script: string, { server, channel }: Start) =>
  script
    .replace('https://play.example/', server)
    .replace("'tornveil'", JSON.stringify(channel))
    .replace('const player', 'await fill();\n  const player');

async function begin(start: Start) {
  const { plan: name, known, kbps, lang, server, folder, storage, moods } = start;
  const rules = rulesOf(name);
  const packed = async (path: string) => {
    if (!rules.takes.test(path)) throw new Error(`${path} was left out when the package was uploaded`);
    const reply = await machine.fetch(folder + path);
    if (!reply.ok) throw new Error(`There is no ${path} in the package`);
    return reply.arrayBuffer();
  };
  const paper = new machine.TextDecoder().decode(await packed(rules.paper));
  const missing = rules.needs.filter((one) => !paper.includes(one));
  if (missing.length) throw new Error(`${rules.paper} lacks ${missing}`);
  const parts: Part[] = (rules.parts && JSON.parse(paper)[rules.parts]) || [];
  const files = new PhoneFiles();
  await files.wake();
  let fill: Fill = async () => {};
  const line = new Line(kbps, page.receive);
  const runPart = async (part: string) => {
    const known = parts.find((one) => one.name === part);
    if (!known) throw new Error(`${rules.paper} says nothing of the part ${part}`);
    await line.fetch(`${folder}${known.root}game.js`);
    load(`${known.root}game.js`, start, fill);
  };
  const kept = new Map(Object.entries(storage));
  const keep = (key: string, text?: string) => {
    if (text === undefined) kept.delete(key);
    else kept.set(key, text);
    page.store(key, text);
  };
  device = { ...start, page, files, line, packed, runPart, heard, tell, storage: kept, keep };
  const plan = plans.find((one) => one.name === name)!;
  takeAway();
  const ground: Ground = {
    ...start,
    page: world,
    known: new Proxy(known, {
      set(...how) {
        const isSet = Reflect.set(...how);
        page.know({ ...known });
        return isSet;
      },
    }),
    after: (ms, run) => setTimeout(run, ms),
    tellServer: (path) => machine.fetch(server + path),
    openCashier(purchase, done = () => {}) {
      page.openCashier(purchases.push(done) - 1, purchase);
    },
  };
  host = new Host(
    pageless(plan, device, ownWays[name]),
    ground,
    (call) => page.heard(call.name, givenIn(call)),
    new Map(moods),
  );
  host.enter();
  const publish = world.beforeGame!;
  fill = () => {
    world.Global.GLOBAL_LANG = lang;
    return publish();
  };
  // The package comes before the game begins.
  for (const path of ['scripts/start.js', 'assets/image/login1.jpg']) await line.fetch(folder + path);
  page.offer(host.offers, Object.keys(host.reports));
  load(rules.begins, start, fill);
}

function failed(error: unknown) {
  const { message = String(error), stack = message } = Object(error) as Partial<Error>;
  tell('onError', { message, stack });
  page.failed(stack);
}
machine.listen('error', ({ error, message }: ErrorEvent) => failed(error ?? message));
machine.listen('unhandledrejection', ({ reason }: PromiseRejectionEvent) => {
  tell('onUnhandledRejection', { reason });
  page.failed(String(Object(reason).stack ?? reason));
});

const page = bridge<ForPage>(machine.port, {
  begin: (start: Start) => begin(start).catch(failed),
  touch: (event: string, changedTouches: readonly Finger[]) => tell(event, { changedTouches }),
  resize(size) {
    device.size = size;
    tell('onWindowResize');
  },
  write: (value) => tell('onKeyboardInput', { value }),
  endWriting: () => tell('onKeyboardConfirm'),
  soundEnded: (id) => tell(`onEnded ${id}`),
  paid: (id, isPaid) => purchases[id](isPaid),
  setMood: (name, mood) => void host.moods.set(name, mood),
  report: (name) => host.reports[name](),
  ask: (id, expression) => page.answer(id, worthOf(`(${expression})`)),
} satisfies ForApp);
