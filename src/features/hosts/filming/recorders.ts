import { offered } from '../../../base/offered';
import { ChannelTests } from '../../../boot/platform/ChannelTests';
import { settings } from '../../../boot/platform/settings';
import { guard } from '../../../engine/errors';
import { Lang, RoleData, Toast } from '../../../uikit/panel';
import { fieldsOf } from '../answers';
import { inApp } from '../inApp';
import { shareVideo, startVideo, stopVideo } from './zuVideos';

/** What the host tells of a film. */
interface FilmTold {
  begun(): void;
  /** It is whole, and can be shared. */
  done(): void;
  failed(): void;
}

/** Films what the player sees, by the host. */
export interface Recorder {
  /** Seconds after which a film has to be ended, if it does not end by itself ... */
  longest: number;
  /** ... and those that it needs to be shared. */
  shortest: number;
  start(): void;
  stop(): void;
  share(): void;
}

/** It answers each call, perhaps so late that there is another film by now. */
function zu({ begun, done }: FilmTold): Recorder {
  let film = 0;
  const told =
    (run: () => void, meant = film) =>
    () => {
      if (meant === film) run();
    };
  return {
    longest: 20,
    shortest: 5,
    start: () => startVideo(told(begun, ++film)),
    stop: () => stopVideo(told(done)),
    share: () => shareVideo(),
  };
}
const FROM_LEVEL = 8;

// Douyin's own recorder

interface HostRecorder {
  start(how: { duration: number }): void;
  stop(): void;
  onStart(run: () => void): void;
  onStop(run: (film: unknown) => void): void;
  onError(run: (error: unknown) => void): void;
}
const TOO_SHORT = 21105;

function explain(error: unknown) {
  const { errNo, errMsg } = fieldsOf(error);
  console.log('recorder', errNo, errMsg);
  if (errNo !== TOO_SHORT) return;
  const show = inApp('showModal');
  const [title, content] = ['录屏失败', '录屏时长低于3秒'].map((text) => Lang.getLang(text));
  if (show) show({ title, content, showCancel: false });
  else Toast.show('录屏时长低于3秒');
}

/** It tells of each film by itself, also when that has become too long. */
function douyin(recorder: HostRecorder, { begun, done, failed }: FilmTold): Recorder {
  let videoPath: unknown;
  recorder.onStart(begun);
  recorder.onStop((film) => {
    ({ videoPath } = fieldsOf(film));
    if (videoPath) done();
    else failed();
  });
  recorder.onError((error) => {
    failed();
    explain(error);
  });
  return {
    longest: Number.POSITIVE_INFINITY,
    shortest: 0,
    start: () => guard(() => recorder.start({ duration: 180 })),
    stop: () => guard(() => recorder.stop()),
    share: () =>
      inApp('shareAppMessage')?.({
        channel: 'video',
        title: Lang.getLang('限时活动火热进行中'),
        templateId: settings.videoTemplate,
        extra: { videoPath, withVideoId: true },
        fail: explain,
      }),
  };
}

/** What the player's host has for that. */
export function recorderHere(told: FilmTold): Recorder | undefined {
  if (ChannelTests.isDYXYX()) {
    const isThere = RoleData.roleBase.lv >= FROM_LEVEL && offered('wolquatSdk.startRecordVideo');
    return isThere ? zu(told) : undefined;
  }
  const recorder = ChannelTests.isDYGame() && inApp('getGameRecorderManager')?.();
  return recorder ? guard(() => douyin(recorder as HostRecorder, told)) : undefined;
}
