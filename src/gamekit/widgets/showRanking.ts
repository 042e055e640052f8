import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import { roleName } from '../../uikit/names';
import { type ItemInfo, Lang, type RoleBaseInfo, RoleData } from '../../uikit/panel';
import { flagPicture } from '../../uikit/pictures';
import { showPlace } from '../../uikit/rewards';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import type { Head } from '../cells/Head';
import { HeroInfoDialog } from '../dialogs/HeroInfoDialog';
import { previewRewards } from '../dialogs/previewRewards';

interface Line {
  place: { ground: Image; medal: Image; number: Label };
  txtName: Label;
  txtNote: Label;
  txtValue: Label;
  txtExtra: Label;
}
type WithHead = Node & { head: Head };
type PlayerRow = WithHead & Line & { gift?: Node };
type TeamRow = Node & Line & { team: Node & { head1: Head; head2: Head; head3: Head } };
interface View<Row extends Node> {
  list: ScrollViewRoll<Row>;
  own: Row;
}

interface Words<R> {
  value(one: R): string | number;
  /** Below the name, and below the value. */
  note?(one: R): string;
  extra?(one: R): string;
}
interface Columns<R, Row> extends Words<R> {
  name(one: R): string;
  face(row: Row, one: R): void;
}

/** A list, or what is found by its index because there is too much of it. */
interface Many<R> {
  readonly length: number;
  at(index: number): R | undefined;
}

/** Fills `ranks`: whoever they are, and whatever shows them. Without an own place there are only the others. */
export function showRanks<R extends { rank: number }, Row extends Node & Line>(
  { list, own }: View<Row>,
  ranked: Many<R>,
  mine: R | undefined,
  { name, face, value, note, extra }: Columns<R, Row>,
) {
  const fill = (row: Row, one: R) => {
    showPlace(row.place, one.rank);
    face(row, one);
    showTwo(row.txtName, name(one), row.txtNote, note?.(one));
    showTwo(row.txtValue, value(one), row.txtExtra, extra?.(one));
  };
  own.visible = !!mine;
  list.bottom = mine ? own.height + list.spacingY : 0;
  const items: readonly unknown[] = Array.isArray(ranked) ? ranked : new Array(ranked.length).fill(undefined);
  list.show(items, (row, _, i) => fill(row, ranked.at(i)!), 'top');
  if (mine) fill(own, mine);
}

/** What has nothing below it stands in the middle. */
function showTwo(above: Label, text: string | number, below: Label, more = '') {
  above.rawText = text;
  above.centerY = more ? -18 : 0;
  below.rawText = more;
}

/** Records of rankings have these, with fields of their own beside them. */
interface Ranked {
  rank: number;
  roleBase: RoleBaseInfo;
}

interface Presses<R> {
  /** On a head. */
  press?(one: R): void;
  /** What the place brings: a `giftRanking` shows it. Nothing when the server is asked for it. */
  gift?(one: R): readonly ItemInfo[] | undefined;
}

/**
 * Fills a `ranking`: `showRanking(ui.ranks, board.ranks, board.ownRank, { value: ({ jifen }) => jifen })`. A tap on a head
 * shows who that is, or does `press`.
 */
export function showRanking<R extends Ranked, Row extends PlayerRow>(
  view: View<Row>,
  ranked: readonly R[],
  mine: R | undefined,
  { press, gift, ...words }: Words<R> & Presses<R>,
) {
  // Servers may leave out who is asking.
  const roleOf = (one: R) => (one === mine ? RoleData.roleBase : one.roleBase);
  showRanks(view, ranked, mine, {
    ...words,
    name: (one) => roleName(roleOf(one)),
    face(row, one) {
      showFace(row.head, roleOf(one), press && (() => press(one)));
      if (gift) {
        row.gift?.on('tap', row, () => {
          const items = gift(one);
          if (items) previewRewards(items);
        });
      }
    },
  });
}

interface Guild {
  name: string;
  /** By number; 0 for whoever is in no guild. */
  flag: number;
  lv?: number;
}

/** Fills a `ranking` with guilds. */
export const showGuildRanking = <R extends { rank: number }, Row extends PlayerRow>(
  view: View<Row>,
  ranked: readonly R[],
  mine: R | undefined,
  { guild, ...words }: Words<R> & { guild: (one: R) => Guild },
) =>
  showRanks(view, ranked, mine, {
    note: (one) => levelOf(guild(one)),
    ...words,
    name: (one) => guild(one).name,
    face: ({ head }, one) => showFlag(head, guild(one)),
  });

const levelOf = ({ lv }: Guild) => (lv ? Lang.getLangArg('{1}级', [lv]) : '');

/** The flag of a guild where players have their faces; nothing for 0. */
export function showFlag(head: Head, { flag }: Pick<Guild, 'flag'>) {
  head.visible = flag > 0;
  // A player may have stood here.
  head.off('tap', head);
  head.setLv(-1);
  head.setHeadBg(-1);
  head.setHead1byUrl(flagPicture(flag));
}

interface Team {
  name: string;
  members: readonly RoleBaseInfo[];
}

/** Fills a `teamRanking`. */
export const showTeamRanking = <R extends { rank: number }, Row extends TeamRow>(
  view: View<Row>,
  ranked: readonly R[],
  mine: R | undefined,
  { team, press, ...words }: Words<R> & { team: (one: R) => Team; press?: (one: R) => void },
) =>
  showRanks(view, ranked, mine, {
    ...words,
    name: (one) => team(one).name,
    face({ team: faces, place: { number } }, one) {
      const { members } = team(one);
      // A place that nobody has taken has no number either.
      if (!members.length) number.rawText = '';
      [faces.head1, faces.head2, faces.head3].forEach((head, i) => {
        head.visible = i in members;
        if (!head.visible) return;
        head.setRoleBase(members[i]);
        head.setLv(-1);
      });
      if (press) faces.on('tap', faces, () => press(one));
      else faces.off('tap', faces);
    },
  });

/** A head that can be pressed, or none. */
export function showFace(
  head: Head,
  role: RoleBaseInfo | undefined,
  press = () => role && HeroInfoDialog.instance.show(role),
) {
  head.visible = !!role;
  if (!role) return;
  head.setRoleBase(role);
  head.on('tap', head, press);
}

const NOBODY = '虚位以待';

type Step = WithHead & { seat: Image; txtName: Label; txtValue: Label };
type Stands<R> = { guild(one: R): Guild } | { role(one: R): RoleBaseInfo | undefined; name?(one: R): string };

/** Fills a `podium` with the first three: players, guilds, or teams with a name and the face of their leader. */
export function showPodium<R>(
  { first, second, third }: { first: Step; second: Step; third: Step },
  ranked: readonly (R | undefined)[],
  who: Stands<R> & { value?(one: R): string | number; press?(one: R): void },
) {
  [first, second, third].forEach((step, i) => {
    const one = ranked[i];
    step.seat.visible = !one;
    step.head.visible = !!one;
    step.txtName.rawText = one ? standOn(step, one, who) : Lang.getLang(NOBODY);
    step.txtValue.rawText = one && who.value ? who.value(one) : '';
  });
}

/** Whose name it is. */
function standOn<R>({ head }: Step, one: R, who: Stands<R> & { press?(one: R): void }) {
  if ('guild' in who) {
    const guild = who.guild(one);
    showFlag(head, guild);
    return guild.name;
  }
  const role = who.role(one);
  showFace(head, role, who.press && (() => who.press?.(one)));
  return who.name?.(one) ?? (role ? roleName(role) : '');
}
