import type { ReceivedFields } from '../../../../uikit/panel';

type Page = ReceivedFields['GC_UNION_TERR_WAR_RECORD_QUERY'];
type Fought = Page['records'][number];
type Side = Pick<Fought['ourTeam'], 'roleBase' | 'heroList'> & { isWon?: boolean };

export interface Duel {
  ours: Side;
  enemies: Side;
  /** From 1 on; nothing while it still goes on. */
  index?: number;
}

const sideOf = ({ result, ...side }: Fought['ourTeam']): Side => ({ ...side, isWon: result === 1 });

/** Each page begins with its oldest fight. */
export const newestFirst = (records: Page['records']): Duel[] =>
  records.toReversed().map(({ ourTeam, enemyTeam, index }) => ({
    ours: sideOf(ourTeam),
    enemies: sideOf(enemyTeam),
    index,
  }));

/** Both guilds have somebody left on the road. */
export const isContested = ({ way, ourUnion, enemyUnion }: Pick<Page, 'way' | 'ourUnion' | 'enemyUnion'>) =>
  [ourUnion, enemyUnion].every(({ teamCnt }) => (teamCnt[way - 1] ?? 0) > 0);

/** What is fought now stands above all that was. */
export function duelsOf(fought: readonly Duel[], last: Page): readonly Duel[] {
  if (!isContested(last)) return fought;
  const { ourMem, enemyMem, ourTeam, enemyTeam } = last.duel;
  return [
    { ours: { roleBase: ourMem, heroList: ourTeam }, enemies: { roleBase: enemyMem, heroList: enemyTeam } },
    ...fought,
  ];
}
