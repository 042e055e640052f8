/*
 * Turns a chat message that asks for support into the data of a card. supportIn checks the kind of
 * message, unpacks its JSON and copies the known keys into fresh records, so that what the sender
 * wrote reaches the panel only under expected names and as numbers or text. The talk rows draw the
 * result, and its help() sends the player's answer.
 */
import { set } from '../../engine/set';
import { type Content, contentOf, repeatSeparator, textIn as text } from '../../gamekit/chatText';
import { helpInRelic, Support, type SupportType } from '../../gamekit/helpInRelic';
import { type ChatMsgInfo, HeroBriefInfo, ItemInfo } from '../../net/records';
import { Link } from './chatLinks';

/** The card of somebody who needs help. */
export interface SupportCard {
  thing?: HeroBriefInfo | ItemInfo;
  /** For monsters, which the server does not describe. */
  picture: string;
  title: string;
  name: string;
  status: number;
  help(): void;
}

const HERO_CELL = 1;
const STRONG = 5;
const heroKeys = ['id', 'icon', 'body', 'lv', 'cnt', 'fatherID', 'hpMax', 'camp', 'star'] as const;
const itemKeys = ['id', 'mainType', 'subType', 'icon', 'iconEffect', 'cnt', 'name', 'rare', 'desc1', 'desc2'] as const;

const objectOf = (value: unknown) => (value && typeof value === 'object' ? (value as Content) : undefined);

/** Takes from what somebody has sent only what belongs there, and as what it should be. */
function filled<T extends object>(record: T, keys: readonly (keyof T & string)[], given: Content): T {
  for (const key of keys) {
    const value = given[key];
    // A key that was not sent keeps the default of the new record.
    if (value === undefined) continue;
    // The default's type decides: for a number field "12" becomes 12 and "abc" becomes 0.
    set(record, { [key]: typeof record[key] === 'number' ? Number(value) || 0 : text(value) } as Partial<T>);
  }
  return record;
}

export function supportIn(message: ChatMsgInfo): SupportCard | undefined {
  const content = message.isJson === Link.SUPPORT ? contentOf(message) : undefined;
  const support = objectOf(content?.support);
  // Callers take undefined as the sign of an ordinary talk.
  if (!content || !support) return undefined;
  // Without a grid the record below stays at its defaults.
  const grid = objectOf(support.grid) ?? {};
  const type = Number(content.supportType) as SupportType;
  const isHero = Number(support.gridType) === HERO_CELL;
  // Only a cell without an id counts, since talkRow hides the item wherever there is a picture.
  const isMonster = !Number(grid.id) && (type === Support.MONSTER || type === Support.HERO);
  const request = { uuid: text(content.uuid), gridId: Number(content.gridId) || 0, slot: Number(grid.index) || 0 };
  return {
    thing: isHero ? filled(new HeroBriefInfo(), heroKeys, grid) : filled(new ItemInfo(), itemKeys, grid),
    picture: isMonster ? `equipment/${Number(grid.star) >= STRONG ? 801005 : 801004}.png` : '',
    title: repeatSeparator(support.title),
    name: repeatSeparator(support.name),
    status: Number(support.status) || 0,
    help: () => helpInRelic(type, request),
  };
}

const statusTexts = ['', '已击杀', '已收集'] as const;
/**
 * A status beyond the list, such as 3, gets the fallback, not undefined.
 */
export const getSupportStatusText = (status: number) => statusTexts[status] ?? '';
