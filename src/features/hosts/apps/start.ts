import { Global } from '../../../base/Global';
import { Lang } from '../../../base/Lang';
import { offered } from '../../../base/offered';
import { ResLoader } from '../../../base/ResLoader';
import { fail, first } from '../../../boot/entry';
import { GameWorld } from '../../../boot/GameWorld';
import { LoadingScreen } from '../../../boot/LoadingScreen';
import { PlatformManager } from '../../../boot/PlatformManager';
import { publish } from '../../../boot/publish';
import { type App, withoutPage } from '../../../engine/app';
import { reportFailure } from '../../../engine/errors';
import { loader } from '../../../engine/loader';
import { surround } from '../../../engine/surroundings';
import { after, stop } from '../../../engine/timers';
import { fieldsOf } from '../answers';
import { wayOut } from '../appLogin';
import { appObject, inApp } from '../inApp';
import { keepStartFiles } from './startFiles';

/** The publisher's login has answered by then, or the player may try again. */
const PATIENCE = 15_000;
/** Who can read this can read all pictures that are packed like it. */
const SAMPLE = 'images/sample.avif';

const state = { turn: 0 };

/** Begins in an app without a page, whose object is there. The publisher's own script says who he is and who plays. */
export function startInApp() {
  Global.GLOBAL_PF = import.meta.env.VITE_APP;
  Global.CHANNEL_ID = Number(import.meta.env.VITE_APP_CHANNEL);
  const app = (globalThis as unknown as Record<string, App>)[appObject()];
  const { files, surroundings } = withoutPage(app);
  surround({ ...surroundings, leave: () => wayOut()?.({}) });
  publish({ gameFiles: files });
  takeInvitation();
  void logIn();
  ResLoader.init();
  // The first picture waits for no network.
  ResLoader.load(keepStartFiles());
  const lists: Readonly<Record<string, string>> = JSON.parse(import.meta.env.VITE_LISTS);
  Lang.brought = Object.keys(lists);
  loader.listPaths = () => {
    const language = Lang.nearest(Lang.getAssetsLang());
    // The package may be older than what lies there, and takes what fits it as long as that is there.
    return [lists[language], `files.${language}.json`];
  };
  loader.readsTight = surroundings.source.picture(SAMPLE).then(
    () => true,
    () => false,
  );
  GameWorld.instance.firstShow();
  followApp();
}

/** Whoever has followed a friend's card brings along what stands on it. */
function takeInvitation() {
  const { openid, sid } = fieldsOf(fieldsOf(inApp('getLaunchOptionsSync')?.()).query);
  if (!openid) return;
  Global.ownerOpenID = String(openid);
  Global.ownerShareSid = String(sid ?? '');
}

async function logIn() {
  const turn = ++state.turn;
  after(state, 'patience', PATIENCE, () => fail('登录服务没有回应，请检查网络后重试', logIn));
  try {
    await offered('beforeGame')?.();
  } catch (error) {
    reportFailure(error);
    if (turn !== state.turn) return;
    stop(state, 'patience');
    fail('登录已失效，请重新登录', logIn);
    return;
  }
  if (turn !== state.turn) return;
  stop(state, 'patience');
  LoadingScreen.instance.recover();
  await first();
  if (Global.GLOBAL_OPENID) PlatformManager.onOpenID();
}

function followApp() {
  inApp('onShow')?.((info: unknown) => PlatformManager.onShow(info));
  inApp('onHide')?.((info: unknown) => PlatformManager.onHide(info));
  inApp('showShareMenu')?.({ menus: ['shareAppMessage', 'shareTimeline'] });
  inApp('onShareAppMessage')?.(() => PlatformManager.onShareAppMessage());
  inApp('onShareTimeline')?.(() => PlatformManager.onShareTimeline());
}
