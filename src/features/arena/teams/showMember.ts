import type { Node } from '../../../engine/Node';
import { showLine } from '../../../gamekit/contests/showLine';
import type { JjcCrossMemberDefenceInfo } from '../../../net/records';
import { numberFix } from '../../../uikit/numbers';

type Line = Node & Parameters<typeof showLine>[0] & { leader: Node };

/** Fills a `memberLine`; nobody may stand there. */
export function showMember(line: Line, member: JjcCrossMemberDefenceInfo | undefined, i: number) {
  line.visible = !!member;
  if (!member) return;
  const { roleBase, defence, isMaster } = member;
  showLine(line, defence, i);
  line.txtNo.rawText = `${line.txtNo.text}   ${roleBase.name}`;
  line.txtZdl.rawText = numberFix(roleBase.zhandouli);
  line.leader.visible = isMaster === 1;
}
