// Somebody who has never seen the game plays it for an hour: the real client, in memory.
import { campaign } from '../practice/campaign';
import { fight } from '../practice/fight';
import { watching } from '../practice/fight/play';
import { playerOf } from '../practice/frame';
import { Global } from '../src/base/Global';
import { CityState } from '../src/boot/cityEntry';
import { LogSwitch } from '../src/boot/LogSwitch';
import { Combat } from '../src/data/Combat';
import { ItemConst } from '../src/data/ItemConst';
import { clock } from '../src/engine/clock';
import { setSource } from '../src/engine/source';
import { ZhengZhanPanel } from '../src/features/campaign/page/ZhengZhanPanel';
import { ZzSdPanel } from '../src/features/campaign/sweep/ZzSdPanel';
import { ActivityIcons } from '../src/features/city/main/ActivityIcons';
import { MainScreen } from '../src/features/city/main/MainScreen';
import { MenuPanel } from '../src/features/city/main/MenuPanel';
import { DrawcardPanel } from '../src/features/draws/recruiting/DrawcardPanel';
import { CopyDailyPanel } from '../src/features/dungeons/daily/CopyDailyPanel';
import { GuideManager } from '../src/features/guide/GuideManager';
import { GuideOverlay } from '../src/features/guide/GuideOverlay';
import { HeroBagPanel } from '../src/features/heroes/list/HeroBagPanel';
import { HeroTrainPanel } from '../src/features/heroes/train/HeroTrainPanel';
import { canPay } from '../src/features/heroes/train/trainingState';
import { LineupPanel } from '../src/features/lineup/LineupPanel';
import { BattleEndPanel } from '../src/features/lineup/result/BattleEndPanel';
import { ChangeName1st } from '../src/features/profile/ChangeName1st';
import { SQianghuaPanel } from '../src/features/smithy/strengthening/SQianghuaPanel';
import { TaskMoshouPanel } from '../src/features/tasks/chapter/TaskMoshouPanel';
import { DailyTaskPanel } from '../src/features/tasks/DailyTaskPanel';
import { HuanjingTowerPanel } from '../src/features/towers/illusion/HuanjingTowerPanel';
import { PlayRecommendDialog } from '../src/features/unlocks/PlayRecommendDialog';
import { SystemOpenPanel } from '../src/features/unlocks/SystemOpenPanel';
import { betterGear } from '../src/gamekit/bags/betterGear';
import { HeroBag } from '../src/gamekit/bags/HeroBag';
import { HeroWatch } from '../src/gamekit/bags/HeroWatch';
import { ItemBag } from '../src/gamekit/bags/ItemBag';
import { type BasePanel, panelEvents } from '../src/uikit/BasePanel';
import { Panel, PanelManager } from '../src/uikit/panel';
import { topDialog } from '../src/uikit/topDialog';
import { startGame } from './game';
import { controlAt, followGuide, hold, isHeard, tap, textsIn, touch, touchAt } from './screen';
import { memorySource } from './source';
import { step } from './time';

/**
 * How somebody plays. Who is sensible goes where hands and red dots point, draws heroes, lets the strongest fight, trains
 * them all, and takes what is there to be taken. Who is led does nothing but follow the hands, who is stubborn only wants
 * to fight, and who is impatient has tapped away whatever comes before any hand can point at it.
 */
export const manners = ['sensible', 'led', 'stubborn', 'impatient'] as const;
export type Manner = (typeof manners)[number];

export interface Hour {
  lv: number;
  stage: number;
  won: number;
  lost: number;
  /** The most defeats one after another. */
  row: number;
  /** What was new, and after how many seconds: places, announcements, events. */
  news: readonly (readonly [seconds: number, what: string])[];
  /** The longest time without anything new, in seconds. */
  quiet: number;
}

/** Half an hour before much begins by the clock. */
const EVENING = new Date(2024, 4, 15, 18, 30).getTime();
/** From one touch to the next. */
const THINKING = 2000;
/** A finger that can't keep still: now it drums, now it rests. */
const IMPATIENT = [100, 100, 300, 900, 100, 600];
const HOLDING = 800;
/** Nothing that matters here needs all the frames that are drawn. */
const FRAME = 100;
const LONG_FRAME = 1000;
/** Of a fight at twice the speed. When the guide has gone, fights are not shown any more, but take their time all the same. */
const ACTION = 1000;
/** Until both sides stand there, and until the last one has fallen. */
const AROUND = 1500;
const DRAW = 10;

const isOpen = (panel: { readonly instance: BasePanel }) => panel.instance.inStage();

/** The first of these that hears a finger. */
function press(...paths: readonly string[]) {
  const path = paths.find(isHeard);
  if (path) tap(path);
  return !!path;
}

/** A finger that stays where it is. */
let finger: (() => void) | undefined;
function holds(path: string) {
  if (isHeard(path)) finger = hold(path);
  return !!finger;
}

/** Says whether it was the time for it, and does it. */
type Habit = () => boolean;

const readsAnnouncements: Habit = () => isOpen(SystemOpenPanel) && press('bg');
const hasAName: Habit = () => isOpen(ChangeName1st) && press('btnConfirm');
const watchesFights: Habit = () => {
  if (CityState.isInCity || isOpen(BattleEndPanel)) return false;
  if (Global.playSpeed < 2) press('btnSpeed');
  return true;
};
const followsHands: Habit = () => followGuide() !== undefined;
const leavesResults: Habit = () => {
  if (!isOpen(BattleEndPanel)) return false;
  if (!press('btnNext')) touchAt(3, 200);
  return true;
};
const closesDialogs: Habit = () => {
  if (!topDialog()) return false;
  if (!press('btnGuide', 'btnUp', 'btnOK', 'btnDrawOK', 'btnClose')) touchAt(3, 200);
  return true;
};
/** The next boss is out of reach, and the game says what to do until then: one thing after another is tried. */
const advice = { next: 0 };
const takesAdvice: Habit = () => {
  if (isOpen(PlayRecommendDialog)) return press(`ways[${advice.next++ % 3}]`);
  const isAdvised = advice.next > 0 && isOpen(ZhengZhanPanel) && ZhengZhanPanel.instance.ui.btnFightBoss.grey;
  if (topDialog()) return isOpen(ZzSdPanel) && isSweepFree() && press('btnSd');
  return isAdvised && ZhengZhanPanel.instance.ui.boxRedPoint.visible && press('baoxiangTx');
};
/** Beside the campaign everybody has a few fights, or one defeat, and then goes on with it. */
const elsewhere = { fights: 0 };
const FEW = 3;
const goesBack: Habit = () => {
  if (elsewhere.fights < FEW || topDialog()) return false;
  if (isOpen(ZhengZhanPanel)) elsewhere.fights = 0;
  return !isOpen(ZhengZhanPanel) && press('btnReturn', 'btnBack', 'btnClose', 'btnZhengZhan');
};
const isSweepFree = () => textsIn(ZzSdPanel.instance.ui.txtPrice)[0] === '本次免费';
const fights: Habit = () =>
  press('btnFight', 'btnSkip', 'btnFightBoss', 'btnNextChapter', 'btnZhengZhan', 'btnBack', 'btnReturn', 'btnClose');

// What comes with some sense

/** Heroes first, and whoever loses again tries the smithy. */
const growsAfterDefeat: Habit = () => {
  const { data } = BattleEndPanel.instance;
  if (!isOpen(BattleEndPanel) || !data || data.ret) return false;
  return press(data.param ? 'boxHero' : 'boxSmithy');
};
const forges: Habit = () => {
  if (!isOpen(SQianghuaPanel)) return false;
  const { redBtnStrength, txtLv, txtMaxLv } = SQianghuaPanel.instance.ui;
  const isAtEnd = textsIn(txtMaxLv)[0] === `/${textsIn(txtLv)[0]}`;
  return redBtnStrength.visible && !isAtEnd && press('btnAutoStrength');
};
const takesGifts: Habit = () => {
  const isFree = !isOpen(ZzSdPanel) || isSweepFree();
  if (topDialog()) return isFree && press('btnSd', 'list[0].btnGet');
  if (!isOpen(ZhengZhanPanel)) return false;
  const { btnSD, btnReward } = ZhengZhanPanel.instance.ui;
  const news = [btnSD, btnReward].find(({ dot }) => dot.visible);
  if (news) touch(news);
  return !!news || press('btnGet');
};
/** The weakest first, and each until he is ahead of all others. */
const trainsFighters: Habit = () => {
  const heroes = HeroBag.getActiveHerosInHeroBag();
  const fighters = heroes.filter(({ index }) => HeroBag.fightList.has(index)).sort((a, b) => a.lv - b.lv);
  const weakest = fighters.find(({ index }) => HeroBag.fightList.get(index)?.isDot);
  if (isOpen(HeroTrainPanel)) {
    const { now, hero } = HeroWatch;
    if (hero && betterGear(hero).size) return press('btnPut');
    const isBehind = hero && fighters.some((other) => other !== hero && other.lv >= hero.lv);
    const isNext = now && hero && (isBehind || hero === weakest) && canPay(now, hero.maxQuality);
    return (isNext && (press('btnJie') || holds('btnUp'))) || press('btnBack');
  }
  return isOpen(HeroBagPanel) && !!weakest && press(`HeroBagPanel.box[${heroes.indexOf(weakest)}]`);
};

/** Tasks that are done, and what it brings to stay. */
const cityGifts = ['imgHang', 'btnTask', 'onlineIconBox'] as const;
const claims = ['btnGet', ...[0, 1, 2, 3].map((i) => `tasks[${i}].btnGo`), 'list[0].claim.take'];
const takesRewards: Habit = () => {
  const isHere = isOpen(TaskMoshouPanel) || isOpen(DailyTaskPanel);
  return isHere && press(...claims.filter((path) => isHeard(path) && textsIn(controlAt(path))[0]?.startsWith('领取')));
};
/** With each new chapter he takes what has gathered, and goes where dots are: to his tasks and to his heroes. */
const round = { chapter: '', left: [] as Habit[] };
const places: readonly Habit[] = [
  () => press('baoxiangTx'),
  () => press('btnCity'),
  ...cityGifts.map((name) => () => MainScreen.instance.ui[name].dot.visible && press(name)),
  () => MenuPanel.instance.ui.btnHero.dot.visible && press('btnHero'),
];
const makesRounds: Habit = () => {
  if (topDialog() || !(isOpen(ZhengZhanPanel) || isOpen(MainScreen))) return false;
  const chapter = isOpen(ZhengZhanPanel) ? ZhengZhanPanel.instance.ui.txtStage.text : round.chapter;
  if (chapter !== round.chapter) Object.assign(round, { chapter, left: round.chapter ? [...places] : [] });
  while (round.left.length) if (round.left.shift()!()) return true;
  return false;
};
const drawsHeroes: Habit = () => {
  if (ItemBag.getCountByID(ItemConst.ITEM_ZHAOJINLIN) < DRAW || topDialog()) return false;
  return isOpen(DrawcardPanel) ? press('ten') : PanelManager.open(Panel.RECRUITING);
};
/** Where to grow while the next boss is out of reach, or when free fights wait there, and how often he tries. */
const errands = [Panel.ILLUSION_TOWER, Panel.SILVER_DUNGEON, Panel.ADVANCEMENT_DUNGEON, Panel.HERO_DUNGEON];
const TRIES = 8;
const REST = 600_000;
/** He leaves out so many of the hardest levels: those where he has lost. */
const errand = { next: 0, tries: 0, restsUntil: 0, below: 0 };
const levelsOfDungeon = Array.from({ length: 8 }, (_, i) => 7 - i);
const seeksMore: Habit = () => {
  const isWanted = () => ZhengZhanPanel.instance.ui.btnFightBoss.grey || MenuPanel.instance.ui.btnCopy.dot.visible;
  if (isOpen(ZhengZhanPanel) && !topDialog() && clock.time > errand.restsUntil && isWanted()) {
    const panel = errands[errand.next++ % errands.length];
    if (errand.next % errands.length === 0) errand.restsUntil = clock.time + REST;
    errand.tries = 0;
    return PanelManager.open(panel);
  }
  const isHere = isOpen(HuanjingTowerPanel) || isOpen(CopyDailyPanel);
  if (!isHere || topDialog()) return false;
  const fights = isOpen(HuanjingTowerPanel)
    ? ['btnSkip']
    : levelsOfDungeon.flatMap((i) => [`list[${i}].btnSweep`, `list[${i}].btnFight`]).filter(isHeard);
  const within = fights.slice(Math.min(errand.below, fights.length - 1));
  return (errand.tries++ < TRIES && press(...within)) || press('btnReturn', 'btnBack', 'btnClose', 'btnZhengZhan');
};
const choosesTheStrongest: Habit = () => {
  if (!isOpen(LineupPanel)) return false;
  press('btnOneKey');
  return press('btnFight');
};

const habits: Readonly<Record<Manner, readonly Habit[]>> = {
  sensible: [
    goesBack,
    growsAfterDefeat,
    forges,
    choosesTheStrongest,
    takesRewards,
    takesGifts,
    makesRounds,
    seeksMore,
    trainsFighters,
    followsHands,
    leavesResults,
    closesDialogs,
    drawsHeroes,
    fights,
  ],
  led: [takesAdvice, goesBack, followsHands, leavesResults, closesDialogs, fights],
  stubborn: [takesAdvice, goesBack, leavesResults, closesDialogs, fights],
  impatient: [takesAdvice, goesBack, leavesResults, closesDialogs, followsHands, fights],
};

/** Nobody looks at the figures: all heroes share one body, which is drawn once. */
const shareBodies = () =>
  setSource({
    ...memorySource,
    bytes: (url) => memorySource.bytes(url.replace(/^(res\/spine\/hero\/)[^.]+/, '$1201001')),
  });

/** Plays for so many minutes, and tells what has come of it. `tell` hears what happens meanwhile. */
export async function playAsNewcomer(manner: Manner, minutes = 60, tell: (line: string) => void = () => {}) {
  const game = await startGame({ isNewcomer: true, now: EVENING });
  shareBodies();
  LogSwitch.openLog(false);
  Object.assign(advice, { next: 0 });
  Object.assign(elsewhere, { fights: 0 });
  Object.assign(round, { chapter: '', left: [] });
  Object.assign(errand, { next: 0, tries: 0, restsUntil: 0, below: 0 });
  const player = playerOf('test');
  const isImpatient = manner === 'impatient';
  const begun = clock.time;
  const passed = () => Math.round((clock.time - begun) / 1000);
  const news = new Map<string, number>();
  const results = new Set<object>();
  let won = 0;
  let lostNow = 0;
  let row = 0;
  let watched = 0;
  let taps = 0;

  const whereabouts = () => `${clockOf(passed())}  level ${game.player.lv}, stage ${campaign(player).stage}:`;
  const meet = (what: string) => {
    if (!what || news.has(what)) return;
    news.set(what, passed());
    tell(`${whereabouts()} ${what}`);
  };
  const owner = {};
  panelEvents.on('shown', owner, (panel) => {
    meet(panel.constructor.name);
  });

  /** Each is read before anything is pressed. */
  const readsResult: Habit = () => {
    const { data: result } = BattleEndPanel.instance;
    if (!isOpen(BattleEndPanel) || !result || results.has(result)) return false;
    results.add(result);
    won += result.ret;
    if (result.type !== Combat.CAMPAIGN) elsewhere.fights += result.ret ? 1 : FEW;
    if (result.type === Combat.DAILY_DUNGEON && !result.ret) errand.below++;
    lostNow = result.ret ? 0 : lostNow + 1;
    row = Math.max(row, lostNow);
    const { last, quick } = watching(player);
    if (last && quick.includes(last.type)) watched = AROUND + fight(last).frames.length * ACTION;
    else if (last && !GuideManager.isRunning) quick.push(last.type);
    tell(`${whereabouts()} ${result.ret ? 'won' : 'lost'}`);
    return true;
  };
  /** Nothing else hears a finger while the guide shows something. Whoever has patience also waits for it. */
  const isGuided: Habit = () => {
    const { teaches } = GuideOverlay.instance;
    return teaches ? followsHands() : !isImpatient && GuideManager.isLeading && !topDialog();
  };
  const act = () => {
    if (isOpen(MainScreen)) for (const { name } of ActivityIcons.getDatas()) meet(name);
    if (isOpen(ZhengZhanPanel)) meet(ZhengZhanPanel.instance.ui.txtStage.text);
    if (isOpen(SystemOpenPanel)) meet(SystemOpenPanel.instance.ui.txtTitle.text);
    if (GuideOverlay.instance.teaches) meet(GuideOverlay.instance.ui.txtContent.text);
    [readsResult, hasAName, readsAnnouncements, isGuided, watchesFights, ...habits[manner]].some((habit) => habit());
  };
  while (passed() < minutes * 60) {
    act();
    await step(watched, LONG_FRAME);
    watched = 0;
    await step(finger ? HOLDING : isImpatient ? IMPATIENT[taps++ % IMPATIENT.length] : THINKING, FRAME);
    finger?.();
    finger = undefined;
    game.check();
  }
  const times = [0, ...news.values(), passed()];
  return {
    lv: game.player.lv,
    stage: campaign(player).stage,
    won,
    lost: results.size - won,
    row,
    news: [...news].map(([what, seconds]) => [seconds, what] as const),
    quiet: Math.max(...times.slice(1).map((time, i) => time - times[i])),
  } satisfies Hour;
}

export const clockOf = (seconds: number) =>
  [seconds / 60, seconds % 60].map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');
