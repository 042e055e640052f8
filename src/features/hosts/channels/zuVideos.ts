import { Global } from '../../../base/Global';
import { Lang } from '../../../base/Lang';
import { HostChannelId } from '../../../boot/platform/codes';
import { epicTitles, oneOf } from './cards';
import { ANSWER, sdk, type Told } from './sdk';

/** Only one app of the zu family films the game. `done` runs when its program has done its part. */
function filming(name: string, told: Told<[]> = {}) {
  const film = sdk(`wolquatSdk.${name}`, told, ANSWER);
  return async (done = () => {}) => {
    if (Global.CHANNEL_ID !== HostChannelId.zu_dy || !film.isThere()) return;
    await film();
    done();
  };
}

export const startVideo = filming('startRecordVideo');
export const stopVideo = filming('stopRecordVideo');
export const shareVideo = filming('shareVideo', {
  imageUrl: '',
  templateId: '',
  title: () => Lang.getLang(oneOf(epicTitles)),
});
