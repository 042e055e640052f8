// The page around the game in which one chooses a host, sees what the game calls there, and says how the host answers.
import { settings } from '../../src/boot/platform/settings';
import { openCashier } from './cashierFrame';
import { type GamePage, type Ground, givenIn, Host, type HostPlan, type Mood, moods } from './Host';
import type { Holder, Phone } from './pageless/screen';
import { plans } from './plans';

/** Apps have no page. There is one all the same, where their games are easier to look into. */
const hosts: readonly { plan: HostPlan; isPageless?: true; name: string }[] = plans.flatMap((plan) => [
  ...(plan.object ? [{ plan, isPageless: true as const, name: plan.name }] : []),
  { plan, name: plan.object ? `${plan.name}, in a page` : plan.name },
]);
const PRACTICE = `${location.origin}/`;

const form = document.forms[0];
const part = (id: string) => document.getElementById(id) as HTMLElement;
const field = (name: string) => form.elements.namedItem(name) as HTMLInputElement;

function make<E extends HTMLElement>(name: string, props: Partial<E>, ...held: Node[]): E {
  const element = Object.assign(document.createElement(name), props) as E;
  element.append(...held);
  return element;
}
const option = (value: string | number, text = String(value)) =>
  make<HTMLOptionElement>('option', { value: String(value), textContent: text });

/** How the functions answer, by their names, whichever host they belong to. */
const chosen = new Map<string, Mood>();
/** What hosts know of players, by their accounts. */
const known: Record<string, Record<string, number>> = {};
function knownOf(account: string) {
  known[account] ??= {};
  return known[account];
}

const chosenHost = () => hosts[Number(field('host').value)];
const plan = () => chosenHost().plan;

function open(page: GamePage) {
  const ground: Ground = {
    page,
    server: PRACTICE,
    get account() {
      return field('account').value;
    },
    set account(name) {
      field('account').value = name;
    },
    known: knownOf(field('account').value),
    channel: field('channel').value,
    app: field('app').value,
    lang: field('lang').value,
    after: (ms, run) => setTimeout(run, ms),
    tellServer: (path) => fetch(PRACTICE + path),
    openCashier: payHere,
  };
  return new Host(plan(), ground, (call) => noteCall(call.name, givenIn(call)), chosen);
}

const payHere: Ground['openCashier'] = (...how) => openCashier(part('game'), ...how);

const noteCall = (name: string, what: string) =>
  part('calls').prepend(make('li', {}, make('b', { textContent: name }), document.createTextNode(`(${what})`)));

/** A game without a page that is running now. */
let phone: Phone | undefined;

/** Before it runs, nobody knows what such an app offers. */
const showHost = () => showOffers(chosenHost().isPageless ? [] : open({} as GamePage).offers);

function showOffers(offers: readonly string[]) {
  part('functions').replaceChildren(
    ...['beforeGame', ...offers].map((name) => {
      const select = make<HTMLSelectElement>('select', {}, ...moods.map((mood) => option(mood)));
      const show = () => {
        select.dataset.mood = select.value;
      };
      select.value = chosen.get(name) ?? 'agrees';
      select.onchange = () => {
        chosen.set(name, select.value as Mood);
        phone?.setMood(name, select.value as Mood);
        show();
      };
      show();
      return make('label', {}, make('span', { textContent: name }), select);
    }),
  );
  part('reports').replaceChildren();
}

function choosePlan() {
  field('channel').replaceChildren(...plan().channels.map((channel) => option(channel)));
  showHost();
}

function start() {
  const { kind } = plan();
  const [channel, account, lang] = ['channel', 'account', 'lang'].map((name) => field(name).value);
  const beginning = { 'newcomers.rich': String(field('rich').checked) };
  const login = { host: location.origin, pf: kind ?? '', platform: channel, account, lang, ...beginning };
  const begin = { plan: plan().name, channel, account, lang, app: field('app').value, ...beginning };
  const address = chosenHost().isPageless
    ? `${PRACTICE}practice/hosts/pageless/?${new URLSearchParams(begin)}`
    : kind
      ? `/?${new URLSearchParams(login)}`
      : `/?${new URLSearchParams(beginning)}`;
  phone = undefined;
  part('calls').replaceChildren();
  part('game').replaceChildren(make<HTMLIFrameElement>('iframe', { src: address }));
}

const showReports = (names: readonly string[], report: (name: string) => void) =>
  part('reports').replaceChildren(
    ...names.map((name) => make('button', { textContent: name, onclick: () => report(name) })),
  );

/** The game's page asks for its host before anything else there, also when it is loaded again. */
Object.assign(globalThis, {
  practiceHost: {
    enter(page: GamePage) {
      const host = open(page);
      host.enter();
      showReports(Object.keys(host.reports), (name) => host.reports[name]());
    },
    /** The same for a game without a page. */
    hold(held: Phone): Holder {
      phone = held;
      return {
        moods: chosen,
        known: knownOf(field('account').value),
        heard: (name, given) => noteCall(name, given),
        failed: (trace) => noteCall('Failed', trace),
        offer(functions, reports) {
          showOffers(functions);
          showReports(reports, held.report);
        },
        openCashier: payHere,
      };
    },
  },
});

field('host').append(...hosts.map(({ name }, i) => option(i, name)));
field('app').append(
  option('', 'none of them'),
  ...Object.entries(settings.appIds).map(([name, id]) => option(id, name)),
);
field('host').onchange = choosePlan;
field('channel').onchange = showHost;
form.onsubmit = (event) => {
  event.preventDefault();
  start();
};
choosePlan();
