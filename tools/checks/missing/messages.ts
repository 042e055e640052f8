import { readFileSync } from 'node:fs';
import { answerTo } from '../../../practice/frame/answer';
import { schema } from '../../../src/net/generated/schema';
import { isReceived } from '../../../src/net/receive';
import type { Missing } from '../../missing';
import { filesEnding } from '../../project';

/** Servers confirm something by them that the client knows by then. */
const CONFIRMATIONS = `
  ABS_ACT_SMASH_EGG CAOYUN_JITAN_DO CAOYUN_LANJIE_REFRESH CAVE_BUFFER_SELECT FRIEND_ADD_NOTIFY ITEM_COMMON_BUY ITEM_QUERY
  LIANBAO_GEM_FENJIE_DO LIFE_ACTIVE LONGXUE_BUYCNT NOTICE_QUERY PEISHI_HOLE_WEAR_DO PEISHI_HOLE_WEAR_OFF PET_SOUL_USE
  SEVENDAYTARGET_AIM_GET SEVENDAYTARGET_LIBAO_BUY UNION_TECHNOLOGY_RESET UNION_TERR_RELIC_HELP_INDEX_QUERY WORLDWAR_BUYCNT`;

/** Clients report something by them, and wait for nothing; the last one pays in an app that nothing here plays. */
const REPORTS = 'CLIENT_ERROR CLIENT_LOAD_ERROR MIDDLE_PLAYING_STATUS TIPS_SEND BUY_TOKEN';

/** Messages that the code of one side names. Servers know many more than are spoken here. */
function named(side: string, prefix: string, except: string) {
  const files = filesEnding('.ts', side).filter((file) => !/\.(test|shots)\.ts$|\/src\/net\//.test(file));
  const names = files.flatMap((file) => readFileSync(file, 'utf8').match(/\b[CG][CG]_[A-Z\d_]+/g) ?? []);
  const known = new Set(except.trim().split(/\s+/));
  return [...new Set(names)].filter(
    (name) => name.startsWith(prefix) && name in schema && !known.has(name.slice(prefix.length)),
  );
}

export const missing: Missing = () => ({
  'Messages of the practice server that nobody receives': named('practice', 'GC_', CONFIRMATIONS).filter(
    (name) => !isReceived(name),
  ),
  'Messages of the client that the practice server does not answer': named('src', 'CG_', REPORTS).filter(
    (name) => !answerTo(name),
  ),
});
