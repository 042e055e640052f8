import { Lang } from '../../../base/Lang';
import { ChannelTests } from '../../../boot/platform/ChannelTests';
import { epicTitles, oneOf } from '../cards';
import { ANSWER, sdk, type Told } from '../sdk';

/** Only one app of the zu family films the game. `done` runs when its program has done its part. */
function filming(name: string, told: Told<[]> = {}) {
  const film = sdk(`wolquatSdk.${name}`, told, ANSWER);
  return async (done = () => {}) => {
    if (!ChannelTests.isDYXYX() || !film.isThere()) return;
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
