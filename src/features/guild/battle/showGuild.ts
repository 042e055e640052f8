import type { Image } from '../../../engine/Image';
import type { Label } from '../../../engine/text/Label';
import type { Written } from '../../../engine/text/written';
import { flagPicture } from '../../../uikit/pictures';

interface Guild {
  bannerID: number;
  name: Written;
  server?: string;
  srvName?: string;
}

/** Fills a `guildPlace`. Nobody stands where there is no flag. */
export function showGuild(
  { flag, txtName, txtServer }: { flag: Image; txtName: Label; txtServer: Label },
  guild: Guild | undefined,
) {
  const isThere = !!guild && guild.bannerID > 0;
  flag.visible = isThere;
  flag.skin = isThere ? flagPicture(guild.bannerID) : '';
  txtName.rawText = isThere ? guild.name : '';
  txtServer.rawText = isThere ? (guild.server ?? guild.srvName ?? '') : '';
}
