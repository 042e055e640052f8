// Other players of the server: nobody real, but somebody to talk to, to rank with and to look at.
import { heroes } from '../../art/people';
import type { HeroBriefInfo, RoleBaseInfo } from '../../src/net/records';
import type { Given } from '../frame/wire';

const names = ['清风徐来', '长坂坡小卒', '江东周郎', '卧龙先生', '铜雀春深', '一骑当千', '桃花依旧', '虎牢关守将'];
const guilds = ['青龙会', '赤兔营'];

export interface Neighbour {
  role: Given<RoleBaseInfo> & { uuid: string; name: string };
  unionName: string;
  /** Who defends, in their places from 1 on. */
  defence: readonly Given<HeroBriefInfo>[];
}

export const neighbours: readonly Neighbour[] = names.map((name, i) => {
  const lv = 28 + ((i * 13) % 40);
  const defence = Array.from({ length: 3 + (i % 4) }, (_, place): Given<HeroBriefInfo> => {
    const { body: id, name: hero, camp, job } = heroes[(i * 17 + place * 11) % heroes.length];
    return {
      uuid: `neighbour${i}.${place}`,
      id,
      index: place + 1,
      icon: id,
      body: String(id),
      name: hero,
      camp,
      job,
      lv: lv + place,
      star: 4 + ((i + place) % 8),
      rank: place === 0 ? i + 1 : 0,
    };
  });
  return {
    role: {
      uuid: `neighbour${i}`,
      name,
      lv,
      maxLv: lv,
      identity: String(20010 + i * 7),
      zhandouli: lv * 4321,
      head: heroes[(i * 7) % heroes.length].body,
      headFrame: i,
      unionUuid: `guild${i % 2}`,
    },
    unionName: guilds[i % 2],
    defence,
  };
});
