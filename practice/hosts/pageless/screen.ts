// The phone around an app without a page. The app runs in a worker; here are the screen, the fingers, the keyboard and the
// sounds. The desk opens it. Without one it plays `/practice/hosts/pageless/?plan=WeChat&kbps=1600`.
// `&mood=wx.loadFont=is missing` makes the app lack something.
import { openCashier } from '../cashierFrame';
import type { Mood } from '../Host';
import { plans } from '../plans';
import { bridge, type ForApp, type ForPage } from './bridge';

/** Who holds the phone: the practice host's desk, or nobody but a test. */
export interface Holder {
  moods: ReadonlyMap<string, Mood>;
  known: Record<string, number>;
  heard(name: string, given: string): void;
  failed(trace: string): void;
  offer: ForPage['offer'];
  openCashier(purchase: object, done: (isPaid: boolean) => void): void;
}

/** What the game stores, apart from all that pages of this address do. */
const KEPT = 'phone.';

const query = new URLSearchParams(location.search);
const value = (name: string, usual = '') => query.get(name) ?? usual;
const canvas = document.createElement('canvas');
document.body.prepend(canvas);
const form = document.forms[0];
const field = form.querySelector('textarea')!;
const answers: ((value: unknown) => void)[] = [];
const players = new Map<number, HTMLAudioElement>();

const held = {
  /** What the game has called, what went wrong, and what sounds now. */
  calls: [] as string[],
  errors: [] as string[],
  /** Bytes, the package among them. */
  received: 0,
  sounds: () => [...players.values()].filter(({ paused }) => !paused).map(({ src }) => src),
  report: (name: string) => app.report(name),
  setMood: (name: string, mood: Mood) => app.setMood(name, mood),
  /** What an expression is worth where the game runs. */
  ask: (expression: string) => new Promise((done) => app.ask(answers.push(done) - 1, expression)),
};
export type Phone = typeof held;

const alone: Holder = {
  moods: new Map(query.getAll('mood').map((mood) => mood.split('=') as [string, Mood])),
  known: {},
  heard: (name) => held.calls.push(name),
  failed: (trace) => held.errors.push(trace),
  offer() {},
  openCashier: (...how) => openCashier(document.body, ...how),
};
const holder = (parent !== window && parent.practiceHost?.hold(held)) || alone;

const worker = new Worker('/practice/hosts/pageless/app.js');
worker.onerror = ({ message }) => holder.failed(message);

const app: ForApp = bridge<ForApp>(worker, {
  heard: holder.heard,
  failed: holder.failed,
  offer: holder.offer,
  receive(bytes) {
    held.received += bytes;
  },
  know: (known) => void Object.assign(holder.known, known),
  store(key, text) {
    if (text === undefined) localStorage.removeItem(KEPT + key);
    else localStorage.setItem(KEPT + key, text);
  },
  play(id, { from, loop, volume, rate }) {
    const player = players.get(id) ?? new Audio();
    players.set(id, player);
    const src = typeof from === 'string' ? from : URL.createObjectURL(new Blob([from]));
    if (typeof from !== 'string' || player.src !== src) player.src = src;
    player.onended = () => app.soundEnded(id);
    Object.assign(player, { loop, volume, playbackRate: rate });
    player.play().catch(() => {});
  },
  hush: (id) => players.get(id)?.pause(),
  hushAll() {
    for (const player of players.values()) player.pause();
  },
  showKeyboard(text, isLong) {
    form.hidden = false;
    field.value = text;
    field.rows = isLong ? 3 : 1;
    field.focus();
  },
  setWriting(text) {
    field.value = text;
  },
  hideKeyboard() {
    form.hidden = true;
  },
  openCashier: (id, purchase) => holder.openCashier(purchase, (isPaid) => app.paid(id, isPaid)),
  answer: (id, answer) => answers[id](answer),
  exit() {
    worker.terminate();
    document.body.replaceChildren(Object.assign(document.createElement('p'), { textContent: 'The game has ended' }));
  },
} satisfies ForPage);

field.oninput = () => app.write(field.value);
form.onsubmit = (event) => {
  event.preventDefault();
  app.endWriting();
};
field.onkeydown = (event) => {
  if (event.key === 'Enter' && field.rows === 1) form.requestSubmit();
};

for (const [event, name] of [
  ['pointerdown', 'onTouchStart'],
  ['pointermove', 'onTouchMove'],
  ['pointerup', 'onTouchEnd'],
  ['pointercancel', 'onTouchCancel'],
] as const) {
  canvas.addEventListener(event, ({ pointerId: identifier, clientX, clientY, buttons }) => {
    if (event !== 'pointermove' || buttons) app.touch(name, [{ identifier, clientX, clientY }]);
  });
}

const size = () => ({ width: innerWidth, height: innerHeight, ratio: devicePixelRatio });
addEventListener('resize', () => app.resize(size()));

const plan = plans.find(({ name }) => name === value('plan', 'WeChat'))!;
app.begin({
  canvas: canvas.transferControlToOffscreen(),
  size: size(),
  plan: plan.name,
  account: value('account', 'test'),
  channel: value('channel', plan.channels[0]),
  app: value('app'),
  lang: value('lang', 'cn'),
  kbps: Number(value('kbps')),
  server: `${location.origin}/`,
  search: location.search,
  folder: `${location.origin}/packages/${plan.kind}-${plan.number ?? 0}/`,
  known: { ...holder.known },
  moods: [...holder.moods],
  storage: Object.fromEntries(
    Object.entries(localStorage).flatMap(([key, text]) =>
      key.startsWith(KEPT) ? [[key.slice(KEPT.length), text]] : [],
    ),
  ),
});

globalThis.phone = held;

declare global {
  var phone: Phone;
  interface Window {
    practiceHost?: { hold(phone: Phone): Holder };
  }
}
