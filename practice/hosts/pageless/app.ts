// An app with mini-games, in a worker: it runs the package as it is, and gives the game its object and nothing else.
import { type GamePage, type Ground, givenIn, Host } from '../Host';
import { plans } from '../plans';
import { bridge, type Finger, type ForApp, type ForPage, type Start } from './bridge';
import { type Device, pageless } from './device';
import { PhoneFiles } from './files';
import { Line } from './line';
import { machine, takeAway } from './machine';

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
    .replace('const { code }', 'await fill();\n  const { code }');

async function begin(start: Start) {
  const { plan: name, known, kbps, lang, server, folder, storage, moods } = start;
  const packed = async (path: string) => {
    const reply = await machine.fetch(folder + path);
    if (!reply.ok) throw new Error(`There is no ${path} in the package`);
    return reply.arrayBuffer();
  };
  const files = new PhoneFiles();
  await files.wake();
  let fill: Fill = async () => {};
  const line = new Line(kbps, page.receive);
  const runPart = async (part: string) => {
    await line.fetch(`${folder}${part}/game.js`);
    load(`${part}/game.js`, start, fill);
  };
  device = { ...start, page, files, line, packed, runPart, heard, tell, storage: new Map(Object.entries(storage)) };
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
  host = new Host(pageless(plan, device), ground, (call) => page.heard(call.name, givenIn(call)), new Map(moods));
  host.enter();
  const publish = world.beforeGame!;
  fill = () => {
    world.Global.GLOBAL_LANG = lang;
    return publish();
  };
  // The package comes before the game begins.
  for (const path of ['scripts/start.js', 'assets/image/login1.jpg']) await line.fetch(folder + path);
  page.offer(host.offers, Object.keys(host.reports));
  load('game.js', start, fill);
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
