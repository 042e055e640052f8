import type { Image } from '../../../engine/Image';
import type { Label } from '../../../engine/text/Label';
import type { Written } from '../../../engine/text/written';
import { flagPicture } from '../../../uikit/pictures';

interface Guild {
  bannerID: number;
  name: Written;
  svrName: string;
}

/** Fills `bothGuilds`, with something more of each. */
export const showGuilds = <G extends Guild>(
  { sides }: { sides: readonly { flag: Image; txtName: Label; txtServer: Label; txtMore: Label }[] },
  guilds: readonly G[],
  more: (guild: G) => string = () => '',
) =>
  sides.forEach(({ flag, txtName, txtServer, txtMore }, i) => {
    flag.skin = flagPicture(guilds[i].bannerID);
    txtName.rawText = guilds[i].name;
    txtServer.rawText = guilds[i].svrName;
    txtMore.rawText = more(guilds[i]);
  });
