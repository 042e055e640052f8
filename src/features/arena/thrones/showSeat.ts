import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import type { Chenghao } from '../../../gamekit/widgets/Chenghao';
import type { SkeletonSprite } from '../../../uikit/figures/SkeletonSprite';

interface Seat {
  imgRole: SkeletonSprite;
  chenghao: Chenghao;
  txtName: Label;
}
interface Holder {
  body: string;
  /** The number of the title that the throne gives. */
  title: number;
  name: string;
}

const SIZE = 0.62;

/** Fills a `seat`. Without a holder it stands empty, and can't be pressed. */
export function showSeat(seat: Node & Seat, holder?: Holder) {
  const { imgRole, chenghao, txtName } = seat;
  imgRole.visible = chenghao.visible = !!holder;
  seat.locked = !holder;
  if (holder) {
    imgRole.setScale(SIZE);
    imgRole.body = holder.body;
    chenghao.setData(holder.title);
    txtName.rawText = holder.name;
  } else txtName.text = '虚位以待';
}
